import { FlashList, type FlashListRef } from '@shopify/flash-list';
import type { ReactElement, Ref } from 'react';
import { type ScrollViewProps, View } from 'react-native';
import { useCoveredHeight } from '@/shell/useCoveredHeight';

export interface RowsViewProps<Row> extends Omit<ScrollViewProps, 'ref' | 'children' | 'onLayout'> {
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
export function RowsView<Row>({ ref, ListFooterComponent, ...props }: RowsViewProps<Row>) {
  const { covered, measure } = useCoveredHeight();
  return (
    <FlashList
      ref={ref as Ref<FlashListRef<Row>>}
      onEndReachedThreshold={0.1}
      keyboardShouldPersistTaps="handled"
      {...props}
      // Keeps the scroll offset when rows change, instead of following the first visible row.
      maintainVisibleContentPosition={{ disabled: true }}
      ListFooterComponent={
        <>
          {ListFooterComponent}
          <View style={{ height: covered }} />
        </>
      }
      onLayout={measure}
    />
  );
}
