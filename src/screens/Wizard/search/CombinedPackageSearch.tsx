/*
 * Lets the user choose a category, then opens the results with the incoming params plus its
 * categoryId; without a comboId it shows NothingChosen.
 */
import { CategoryBrowser } from '@/components/categories/CategoryBrowser';
import { go, useParams } from '@/shell/go';
import { NothingChosen } from '../NothingChosen';

export default function CombinedPackageSearch() {
  const params = useParams<'CombinedPackageSearch'>();
  if (!params.comboId) return <NothingChosen title="课程类目" />;
  return (
    <CategoryBrowser
      onChoose={({ categoryId }) => go.open('CombinedSearchResult', { ...params, categoryId })}
    />
  );
}
