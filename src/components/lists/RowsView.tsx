import { FlashList, type FlashListRef } from '@shopify/flash-list';
import type { ReactElement, Ref } from 'react';
import type { ScrollViewProps } from 'react-native';

export interface RowsViewProps<Row> extends Omit<ScrollViewProps, 'ref' | 'children'> {
  ref?: Ref<{ scrollToIndex: (to: { index: number; animated?: boolean }) => unknown }>;
  data: Row[];
  keyExtractor: (row: Row) => string;
  /** A row that left the screen is used again for the next one: what keeps a state takes a `key`. */
  renderItem: (place: { item: Row; index: number }) => ReactElement | null;
  /** Only rows of the same type are used again for each other. */
  getItemType?: (row: Row, index: number) => string | number;
  numColumns?: number;
  /** Called whenever the end is near. */
  onEndReached?: () => void;
  ListHeaderComponent?: ReactElement | null;
  ListFooterComponent?: ReactElement | null;
}

/** Rows of which only those near the screen exist. */
export const RowsView = <Row,>({ ref, ...props }: RowsViewProps<Row>) => (
  <FlashList
    ref={ref as Ref<FlashListRef<Row>>}
    onEndReachedThreshold={0.1}
    {...props}
    // New rows are shown from where the list stands, whatever stood there before.
    maintainVisibleContentPosition={{ disabled: true }}
  />
);
