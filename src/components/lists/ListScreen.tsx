import { type ReactElement, type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, layout, px2dp } from '@/base/theme';
import { Loading } from '@/components/Loading';
import { NavBar } from '@/components/NavBar';
import type { Answer, Page } from '@/services/request';
import type { Dialog } from '@/shell/Overlay';
import { pageOf } from '@/shell/pageOf';
import { AutoFlatList, MoreAutoFlatList } from './PagedList';
import { withRowKeys } from './rowKeys';

interface Props<Row> {
  title: string;
  /** One page of the rows, counted from 1. */
  fetch: (page: number) => Promise<Answer<Page<Row>>>;
  cell: (row: Row) => ReactElement;
  /** Two columns, with this side padding in design units. */
  grid?: number;
  /** Shows the loading cover until the first page arrives. */
  cover?: boolean;
  /** At the right end of the title bar. */
  right?: ReactNode;
  /** Between the title bar and the rows. */
  bar?: ReactNode;
  /** Drawn over the rows. */
  panel?: ReactNode;
  /** The list starts over when this changes. */
  reloadKey?: string | number;
}

/** A screen that is nothing but a list. */
export function ListScreen<Row>({ title, fetch, cell, grid = 0, cover, reloadKey, ...slots }: Props<Row>) {
  const loading = useRef<Dialog>(null);
  useEffect(() => {
    if (cover) loading.current?.show();
  }, [cover]);

  const fetchData = async (page: number) => {
    const rows = await pageOf(fetch(page)).finally(() => loading.current?.dismiss());
    return withRowKeys(rows, page);
  };
  const List = grid ? MoreAutoFlatList : AutoFlatList;
  return (
    <View style={layout.fill}>
      <NavBar title={title} rightElement={slots.right} />
      {slots.bar}
      <View style={layout.fill}>
        <List
          reloadKey={reloadKey}
          fetchData={fetchData}
          keyExtractor={({ key }) => key}
          renderItem={({ item }) => cell(item.row)}
          style={grid ? styles.grid : styles.list}
          contentContainerStyle={{ paddingTop: px2dp(grid), paddingHorizontal: px2dp(grid) }}
        />
        <Loading ref={loading} />
        {slots.panel}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { backgroundColor: colors.white },
  grid: { backgroundColor: colors.ground },
});
