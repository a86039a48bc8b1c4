/*
 * Offers the article categories in the shared picker, using their service call as loader.
 */
import { getInforCategoryDropDownBox } from '@/services/information';
import { CategoryColumnsPicker } from './CategoryColumnsPicker';

export default function ArticleCategary() {
  return <CategoryColumnsPicker title="资讯类型" load={getInforCategoryDropDownBox} />;
}
