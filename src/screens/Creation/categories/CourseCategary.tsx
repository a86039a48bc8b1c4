/*
 * Offers the course categories in the shared picker, wrapping the loader to supply its argument.
 */
import { getApiThreeSubsetList } from '@/services/homePage';
import { CategoryColumnsPicker } from './CategoryColumnsPicker';

export default function CourseCategary() {
  return <CategoryColumnsPicker title="课程类型" load={() => getApiThreeSubsetList('')} />;
}
