import { useRef, useState } from 'react';
import { View } from 'react-native';
import type { Code } from '@/base/codes';
import { layout } from '@/base/theme';
import { ChipBar, type ChipsProps } from '@/components/categories/Chips';
import type { Category } from '@/services/homePage';
import { getListPage } from '@/services/information';
import { pageOf } from '@/shell/pageOf';
import { WatchFeed } from './WatchFeed';

interface Props {
  /** None stands for all of them. */
  category?: Category;
  /** Shows chips that don't fit into their line. */
  showAll: (chips: ChipsProps) => void;
}

/** The page of a category, of which it shows one part at a time. */
export function WatchList({ category, showAll }: Props) {
  const parts = category?.children ?? [];
  const [part, setPart] = useState(parts[0]?.categoryId);
  const startPosition = useRef<Code>('0');
  const categoryId = part ?? category?.categoryId ?? '';

  const fetchPage = async (page: number) => {
    const answer = getListPage(10, page, categoryId, false, startPosition.current);
    const rows = await pageOf(answer);
    startPosition.current = (await answer).data.startPosition;
    return rows;
  };
  const chips: ChipsProps = {
    items: parts.map(({ categoryId: id, categoryName: label }) => ({ id, label })),
    chosen: part,
    onChoose: ({ id }) => setPart(id),
  };
  return (
    <View style={layout.fill}>
      {parts.length > 0 && <ChipBar {...chips} onMore={() => showAll(chips)} />}
      <WatchFeed key={categoryId} categoryId={categoryId} fetchPage={fetchPage} />
    </View>
  );
}
