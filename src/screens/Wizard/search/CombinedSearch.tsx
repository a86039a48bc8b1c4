import { SearchEntry } from '@/components/search/SearchEntry';
import { go, useParams } from '@/shell/go';
import { NothingChosen, Page } from '../Page';

export default function CombinedSearch() {
  const params = useParams<'CombinedSearch'>();
  if (!params.comboId) return <NothingChosen />;
  return (
    <Page>
      <SearchEntry belowTitle onSearch={(name) => go.open('CombinedSearchResult', { ...params, name })} />
    </Page>
  );
}
