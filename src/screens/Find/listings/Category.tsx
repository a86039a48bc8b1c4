/*
 * Lets the user browse the categories and opens the chosen one's courses.
 */
import { CategoryBrowser } from '@/components/categories/CategoryBrowser';
import { go } from '@/shell/go';

export default function Category() {
  return <CategoryBrowser onChoose={(category) => go.open('CourseListView', category)} />;
}
