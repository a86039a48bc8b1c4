/*
 * Takes a search text and opens the results with it as `name`, passing the other params through
 * unchanged; without a comboId it shows NothingChosen instead.
 */
import { Screen } from '@/components/Screen';
import { SearchEntry } from '@/components/search/SearchEntry';
import { go, useParams } from '@/shell/go';
import { NothingChosen } from '../NothingChosen';
import { TITLE } from '../title';

export default function CombinedSearch() {
  const params = useParams<'CombinedSearch'>();
  if (!params.comboId) return <NothingChosen />;
  return (
    <Screen title={TITLE}>
      <SearchEntry belowTitle onSearch={(name) => go.open('CombinedSearchResult', { ...params, name })} />
    </Screen>
  );
}
