import { FlashList, type FlashListRef } from '@shopify/flash-list';
import type { ReactElement, Ref } from 'react';
import type { ScrollViewProps } from 'react-native';

export interface RowsViewProps<Row> extends Omit<ScrollViewProps, 'ref' | 'children'> {
  ref?: Ref<{ scrollToIndex: (to: { index: number; animated?: boolean }) => unknown }>;
  data: Row[];
  keyExtractor: (row: Row) => string;
  /** Rows are recycled, so give a `key` to anything in them that has state. */
  renderItem: (cell: { item: Row; index: number }) => ReactElement | null;
  /** A row is only recycled for another of the same type. */
  getItemType?: (row: Row, index: number) => string | number;
  numColumns?: number;
  /** Called whenever the end is near. */
  onEndReached?: () => void;
  ListHeaderComponent?: ReactElement | null;
  ListFooterComponent?: ReactElement | null;
}

/** A virtualised list: only rows near the viewport are mounted. */
export const RowsView = <Row,>({ ref, ...props }: RowsViewProps<Row>) => (
  <FlashList
    ref={ref as Ref<FlashListRef<Row>>}
    onEndReachedThreshold={0.1}
    {...props}
    // Keeps the scroll offset when rows change, instead of following the first visible row.
    maintainVisibleContentPosition={{ disabled: true }}
  />
);
