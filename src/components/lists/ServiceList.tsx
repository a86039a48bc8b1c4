/*
 * Turns a service call that answers one page at a time into a paged list of cells. Each page is
 * unwrapped, reported through `onPage` and then wrapped with keys made from its page and position.
 * The list works on these wrapped rows, and they are unwrapped again before `cell` or
 * `onRowsChange` sees them.
 */
import { type ReactElement, useState } from 'react';
import { View } from 'react-native';
import { layout } from '@/base/theme';
import { Loading } from '@/components/Loading';
import type { Answer, Page } from '@/services/request';
import { pageOf } from '@/shell/pageOf';
import { AutoFlatList, type ListProps, MoreAutoFlatList } from './PagedList';
import { contentOf, type KeyedRow, withRowKeys } from './rowKeys';

export interface ServiceListProps<Row> extends Omit<
  ListProps<KeyedRow<Row>>,
  'fetchData' | 'keyExtractor' | 'identify' | 'renderItem' | 'onRowsChange'
> {
  /** One page of the rows, counted from 1. */
  fetch: (page: number) => Promise<Answer<Page<Row>>>;
  cell: (row: Row) => ReactElement | null;
  twoColumns?: boolean;
  /** Shows the loading cover until the first page arrives. */
  cover?: boolean;
  /** Called for every page that loads. */
  onPage?: (rows: Row[], page: number) => void;
  onRowsChange?: ListProps<Row>['onRowsChange'];
}

/** A paged list made from a service call and a cell. */
export function ServiceList<Row>({
  fetch,
  cell,
  twoColumns,
  cover,
  onPage,
  onRowsChange,
  ...list
}: ServiceListProps<Row>) {
  // Set once the first request settles, even by failing, and never reset, so the cover doesn't
  // return for later loads.
  const [isSettled, setSettled] = useState(false);

  // A failed request still lifts the cover, but its error goes on to the list and `onPage` isn't
  // called.
  const fetchData = async (page: number) => {
    const rows = await pageOf(fetch(page)).finally(() => setSettled(true));
    onPage?.(rows, page);
    return withRowKeys(rows, page);
  };
  const List = twoColumns ? MoreAutoFlatList : AutoFlatList;
  return (
    <View style={layout.fill}>
      <List
        {...list}
        fetchData={fetchData}
        onRowsChange={(rows) => onRowsChange?.(rows.map(({ row }) => row))}
        keyExtractor={({ key }) => key}
        identify={contentOf}
        renderItem={({ item }) => cell(item.row)}
      />
      <Loading visible={!!cover && !isSettled} />
    </View>
  );
}
