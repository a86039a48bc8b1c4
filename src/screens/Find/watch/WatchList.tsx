/*
 * Gives one category its chips and its feed. Choosing a chip changes both the category id and the
 * feed's key, so the feed is mounted anew and starts at page 1. The start position is kept here,
 * outside the feed, and so outlives that.
 */
import { useRef } from 'react';
import { View } from 'react-native';
import type { Code } from '@/base/codes';
import { layout } from '@/base/theme';
import { ChipBar, type ChipsProps } from '@/components/categories/Chips';
import type { Category } from '@/services/homePage';
import { getListPage } from '@/services/information';
import { dataOrThrow } from '@/shell/pageOf';
import { useFilter } from '@/shell/useFilter';
import { WatchFeed } from './WatchFeed';

interface Props {
  /** Undefined lists all categories. */
  category?: Category;
  /** Opens the sheet with all sub-categories. */
  showAll: (chips: ChipsProps) => void;
}

/** A category's page, which lists one sub-category at a time. */
export function WatchList({ category, showAll }: Props) {
  const subcategories = category?.children ?? [];
  // Starts with the first sub-category. The third value changes even when the current chip is
  // tapped, which is how such a tap reloads.
  const [chosen, setChosen, reloadKey] = useFilter(subcategories[0]?.categoryId);
  const startPosition = useRef<Code>('0');
  // A chosen sub-category wins, then the category itself if it has no children, then an empty text
  // for all.
  const categoryId = chosen ?? category?.categoryId ?? '';

  const fetchPage = async (page: number) => {
    const data = await dataOrThrow(getListPage(10, page, categoryId, false, startPosition.current));
    // An answer without a position leaves the last one in force.
    startPosition.current = data?.startPosition ?? startPosition.current;
    return data?.rows ?? [];
  };
  // The bar and the sheet get the same object, so a choice in either ends in `setChosen`.
  const chips: ChipsProps = {
    items: subcategories.map(({ categoryId: id, categoryName: label }) => ({ id, label })),
    chosen,
    onChoose: ({ id }) => setChosen(id),
  };
  return (
    <View style={layout.fill}>
      {subcategories.length > 0 && <ChipBar {...chips} onMore={() => showAll(chips)} />}
      <WatchFeed key={reloadKey} categoryId={categoryId} fetchPage={fetchPage} />
    </View>
  );
}
