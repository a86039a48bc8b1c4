import { type ComponentRef, type ReactElement, type Ref, useImperativeHandle, useRef } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { Failure } from '@/shell/Failure';
import { Text } from '@/shell/Text';
import { EmptyList } from './EmptyList';
import type { Paging } from './paging';
import { PullToRefresh } from './PullToRefresh';
import { RowsView, type RowsViewProps } from './RowsView';
import { type PagingOptions, usePaging } from './usePaging';

/** What a screen can ask of its list. */
export interface List<Row> {
  /** Loads page 1 anew behind the rows, from another source if one is given. */
  loadDataRef: (fetchPage?: (page: number) => Promise<Row[]>) => Promise<void>;
  /** Puts a row in place of the one with the same key. */
  setData: (row: Row) => void;
  setAllData: (rows: Row[]) => void;
  deleteData: (key: string) => void;
  getItems: () => Row[];
  backFirst: (index: number) => void;
}

export interface ListProps<Row>
  extends Omit<RowsViewProps<Row>, 'ref' | 'data'>, Partial<PagingOptions<Row>> {
  ref?: Ref<List<Row>>;
  fetchData: PagingOptions<Row>['fetchData'];
  enableRefresh?: boolean;
  enableLoadMore?: boolean;
  headerElement?: ReactElement;
  /** Chooses what stands in place of no rows. */
  type?: string;
  /** The button of the empty list. */
  blueBtn?: (type: string) => void;
  /** "none" leaves the words out below the rows. */
  setType?: 'none';
}

interface Look {
  isGrid?: boolean;
  /** Fewer rows than this are the last ones. */
  fullPage: number;
  empty?: { text: string; band?: boolean };
}

/** A list that loads its rows page by page, under one of the looks below. */
function PagedList<Row>({
  look,
  ref,
  fetchData,
  keyExtractor,
  renderItem,
  judgeNoMoreData = (rows) => rows.length < look.fullPage,
  reloadOn,
  enableRefresh = true,
  enableLoadMore = true,
  style,
  headerElement,
  type,
  blueBtn,
  setType,
  ...rest
}: Omit<ListProps<Row>, 'reloadKey'> & { look: Look }) {
  const list = useRef<ComponentRef<typeof RowsView>>(null);
  const { state, refresh, reload, more, change } = usePaging({ fetchData, judgeNoMoreData, reloadOn });

  useImperativeHandle(ref, () => ({
    loadDataRef: reload,
    setData: (row) =>
      change((rows) => rows.map((one) => (keyExtractor(one) === keyExtractor(row) ? row : one))),
    setAllData: (rows) => change(() => rows),
    deleteData: (key) => change((rows) => rows.filter((one) => keyExtractor(one) !== key)),
    getItems: () => state.rows,
    backFirst: (index) => void list.current?.scrollToIndex({ index, animated: true }),
  }));

  const frame = [layout.fill, styles.ground, style];
  if (state.failed === 'first') {
    return (
      <View style={frame}>
        <Failure text={state.reason!} retry={refresh} />
      </View>
    );
  }
  if (!state.rows.length && state.loading !== 'first') {
    return (
      <View style={frame}>
        <EmptyList {...look.empty} type={type} press={blueBtn} />
      </View>
    );
  }
  return (
    <RowsView
      ref={list}
      {...rest}
      numColumns={look.isGrid ? 2 : 1}
      style={frame}
      data={state.rows}
      keyExtractor={keyExtractor}
      renderItem={
        look.isGrid
          ? (place) => <View style={place.index % 2 ? styles.right : styles.left}>{renderItem(place)}</View>
          : renderItem
      }
      refreshControl={
        enableRefresh ? (
          <PullToRefresh refreshing={state.loading === 'first'} onRefresh={refresh} />
        ) : undefined
      }
      onEndReached={() => {
        if (enableLoadMore && !state.failed) more();
      }}
      ListHeaderComponent={headerElement}
      ListFooterComponent={
        enableLoadMore && state.rows.length ? (
          <Footer state={state} more={more} wordless={setType === 'none'} />
        ) : null
      }
    />
  );
}

interface FooterProps {
  state: Paging<unknown>;
  more: () => void;
  wordless?: boolean;
}

/** Tells below the rows whether there are more. */
export function Footer({ state: { loading, ended, failed }, more, wordless }: FooterProps) {
  const busy = loading === 'more' || loading === 'again';
  const words = busy
    ? '正在加载中...'
    : failed
      ? '出错了, 点击重新加载'
      : ended
        ? '----- 我是有底线的 -----'
        : '点击加载更多';
  return (
    <Pressable style={styles.footer} disabled={busy || (ended && !failed)} onPress={more}>
      {busy && <ActivityIndicator color={colors.secondary} />}
      {!wordless && <Text style={styles.words}>{words}</Text>}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  ground: { backgroundColor: Theme.bgColor },
  left: { alignItems: 'flex-start' },
  right: { alignItems: 'flex-end' },
  footer: { ...layout.row, justifyContent: 'center', height: px2dp(60), gap: 8 },
  words: { fontSize: 13, color: colors.secondary },
});

/** Another `reloadKey` has rows of its own, from the top. */
const listOf =
  (look: Look) =>
  <Row,>({ reloadKey, ...props }: ListProps<Row>) => <PagedList key={reloadKey} {...props} look={look} />;

/** One column; what stands in place of no rows is chosen by `type`. */
export const AutoFlatList = listOf({ fullPage: 10 });

/** Two columns, each along its side of the list. */
export const MoreAutoFlatList = listOf({ isGrid: true, fullPage: 7 });

/** Search results in one column. */
export const SearchAutoFlatList = listOf({ fullPage: 10, empty: { text: '暂无数据', band: true } });

/** Search results in two columns. */
export const SearchMoreAutoFlatList = listOf({
  isGrid: true,
  fullPage: 7,
  empty: { text: '抱歉，没有相关的结果', band: true },
});
