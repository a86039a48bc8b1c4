/*
 * Prefills the search entry from the route and opens the results page with the submitted words.
 */
import { SearchEntry } from '@/components/search/SearchEntry';
import { go, useParams } from '@/shell/go';

export default function Search() {
  const { searchContent } = useParams<'Search'>();
  return <SearchEntry initial={searchContent} onSearch={(name) => go.open('SearchListView', { name })} />;
}
