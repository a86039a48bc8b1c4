import { type ReactElement, type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, layout, px2dp } from '@/base/theme';
import { Loading } from '@/components/Loading';
import { NavBar } from '@/components/NavBar';
import type { Answer, Page } from '@/services/request';
import type { Dialog } from '@/shell/Overlay';
import { pageOf } from '@/shell/pageOf';
import { AutoFlatList, MoreAutoFlatList } from './PagedList';
import { placed } from './placed';

interface Props<Row> {
  title: string;
  /** One page of the rows, counted from 1. */
  fetch: (page: number) => Promise<Answer<Page<Row>>>;
  cell: (row: Row) => ReactElement;
  /** Two stand in a line, so far from the sides in units of the drawings. */
  grid?: number;
  /** Covers the list until it has its first rows. */
  cover?: boolean;
  /** Stands at the right end of the title bar. */
  right?: ReactNode;
  /** Stands between the title bar and the rows. */
  bar?: ReactNode;
  /** Lies over the rows. */
  panel?: ReactNode;
  /** The list begins anew when this changes. */
  reloadKey?: string | number;
}

/** A screen that is nothing but a list. */
export function ListScreen<Row>({ title, fetch, cell, grid = 0, cover, reloadKey, ...around }: Props<Row>) {
  const loading = useRef<Dialog>(null);
  useEffect(() => {
    if (cover) loading.current?.show();
  }, [cover]);

  const fetchData = async (page: number) => {
    try {
      return placed(await pageOf(fetch(page)), page);
    } finally {
      loading.current?.dismiss();
    }
  };
  const List = grid ? MoreAutoFlatList : AutoFlatList;
  return (
    <View style={layout.fill}>
      <NavBar title={title} rightElement={around.right} />
      {around.bar}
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
        {around.panel}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { backgroundColor: colors.white },
  grid: { backgroundColor: colors.ground },
});
