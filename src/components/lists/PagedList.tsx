import {
  type ComponentRef,
  type ReactElement,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
} from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { Failure } from '@/shell/Failure';
import { Pressable } from '@/shell/Pressable';
import { Text } from '@/shell/Text';
import { EmptyList } from './EmptyList';
import type { Paging } from './paging';
import { PullToRefresh } from './PullToRefresh';
import { RowsView, type RowsViewProps } from './RowsView';
import { type PagingOptions, usePaging } from './usePaging';

/** The handle that a list gives through `ref`. */
export interface List<Row> {
  /** Reloads page 1 in the background, optionally with another fetch function. */
  loadDataRef: (fetchPage?: (page: number) => Promise<Row[]>) => Promise<void>;
  /** Replaces the row with the same key. */
  setData: (row: Row) => void;
  setAllData: (rows: Row[]) => void;
  deleteData: (key: string) => void;
  getItems: () => Row[];
  backFirst: (index: number) => void;
  /** Sets the number of the last loaded page, from which loading continues. */
  changePage: (page: number) => void;
}

export interface ListProps<Row>
  extends Omit<RowsViewProps<Row>, 'ref' | 'data'>, Partial<PagingOptions<Row>> {
  ref?: Ref<List<Row>>;
  fetchData: PagingOptions<Row>['fetchData'];
  enableRefresh?: boolean;
  /** Called on pull-to-refresh, to reload what surrounds the rows; an empty list can then be pulled too. */
  onRefresh?: () => void;
  /** Called with all loaded rows whenever they change, for a selection that is kept outside the list. */
  onRowsChange?: (rows: Row[]) => void;
  enableLoadMore?: boolean;
  headerElement?: ReactElement;
  /** Selects the empty view. */
  type?: string;
  /** Called by the empty view's button. */
  blueBtn?: (type: string) => void;
  /** "none" hides the footer's text. */
  setType?: 'none';
}

interface Variant {
  isGrid?: boolean;
  /** A page with fewer rows is the last one. */
  fullPage: number;
  empty?: { text: string; compact?: boolean };
}

/** A list that loads its rows page by page; its variants are exported below. */
function PagedList<Row>({
  variant,
  ref,
  fetchData,
  keyExtractor,
  renderItem,
  identify = keyExtractor,
  judgeNoMoreData,
  catchHandle,
  reloadOn,
  enableRefresh = true,
  onRefresh,
  onRowsChange,
  enableLoadMore = true,
  style,
  headerElement,
  type,
  blueBtn,
  setType,
  ...rest
}: Omit<ListProps<Row>, 'reloadKey'> & { variant: Variant }) {
  const list = useRef<ComponentRef<typeof RowsView>>(null);
  const { state, refresh, reload, more, change, changePage } = usePaging({
    fetchData,
    identify,
    judgeNoMoreData: judgeNoMoreData ?? ((rows) => rows.length < variant.fullPage),
    catchHandle,
    reloadOn,
  });

  const reportRows = useEffectEvent((rows: Row[]) => onRowsChange?.(rows));
  useEffect(() => reportRows(state.rows), [state.rows]);

  useImperativeHandle(ref, () => ({
    loadDataRef: reload,
    setData: (row) =>
      change((rows) => rows.map((one) => (keyExtractor(one) === keyExtractor(row) ? row : one))),
    setAllData: (rows) => change(() => rows),
    deleteData: (key) => change((rows) => rows.filter((one) => keyExtractor(one) !== key)),
    getItems: () => state.rows,
    backFirst: (index) => void list.current?.scrollToIndex({ index, animated: true }),
    changePage,
  }));

  const frame = [layout.fill, styles.background, style];
  if (state.failed === 'first') {
    return (
      <View style={frame}>
        <Failure text={state.reason!} retry={refresh} />
      </View>
    );
  }
  const refreshControl = enableRefresh ? (
    <PullToRefresh
      refreshing={state.loading === 'first'}
      onRefresh={() => {
        refresh();
        onRefresh?.();
      }}
    />
  ) : undefined;
  if (state.empty && state.loading !== 'first') {
    const empty = <EmptyList {...variant.empty} type={type} onPress={blueBtn} />;
    if (!onRefresh) return <View style={frame}>{empty}</View>;
    return (
      <ScrollView style={frame} contentContainerStyle={layout.fill} refreshControl={refreshControl}>
        {empty}
      </ScrollView>
    );
  }
  return (
    <RowsView
      ref={list}
      {...rest}
      numColumns={variant.isGrid ? 2 : 1}
      style={frame}
      data={state.rows}
      keyExtractor={keyExtractor}
      renderItem={
        variant.isGrid
          ? (cell) => <View style={cell.index % 2 ? styles.right : styles.left}>{renderItem(cell)}</View>
          : renderItem
      }
      refreshControl={refreshControl}
      onEndReached={() => {
        if (enableLoadMore && !state.failed) more();
      }}
      ListHeaderComponent={headerElement}
      ListFooterComponent={
        enableLoadMore && state.rows.length ? (
          <ListFooter state={state} more={more} hideText={setType === 'none'} />
        ) : null
      }
    />
  );
}

const LIST: Variant = { fullPage: 10 };
const GRID: Variant = { isGrid: true, fullPage: 7 };
const SEARCH_LIST: Variant = { ...LIST, empty: { text: '暂无数据', compact: true } };
const SEARCH_GRID: Variant = { ...GRID, empty: { text: '抱歉，没有相关的结果', compact: true } };

/** One column; `type` selects the empty view. In every variant, a new `reloadKey` drops the rows and scroll position. */
export const AutoFlatList = <Row,>({ reloadKey, ...props }: ListProps<Row>) => (
  <PagedList key={reloadKey} {...props} variant={LIST} />
);

/** Two columns, aligned to the left and right edges. */
export const MoreAutoFlatList = <Row,>({ reloadKey, ...props }: ListProps<Row>) => (
  <PagedList key={reloadKey} {...props} variant={GRID} />
);

/** Search results in one column. */
export const SearchAutoFlatList = <Row,>({ reloadKey, ...props }: ListProps<Row>) => (
  <PagedList key={reloadKey} {...props} variant={SEARCH_LIST} />
);

/** Search results in two columns. */
export const SearchMoreAutoFlatList = <Row,>({ reloadKey, ...props }: ListProps<Row>) => (
  <PagedList key={reloadKey} {...props} variant={SEARCH_GRID} />
);

interface FooterProps {
  state: Paging<unknown>;
  more: () => void;
  hideText?: boolean;
}

function footerLabel(busy: boolean, { failed, ended }: Paging<unknown>) {
  if (busy) return '正在加载中...';
  if (failed) return '出错了, 点击重新加载';
  return ended ? '----- 我是有底线的 -----' : '点击加载更多';
}

/** Shows the paging state below the rows; a tap loads more or retries. */
export function ListFooter({ state, more, hideText }: FooterProps) {
  const { loading, ended, failed } = state;
  const busy = loading === 'more' || loading === 'reload';
  return (
    <Pressable style={styles.footer} disabled={busy || (ended && !failed)} onPress={more}>
      {busy && <ActivityIndicator color={colors.secondary} />}
      {!hideText && <Text style={styles.label}>{footerLabel(busy, state)}</Text>}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  background: { backgroundColor: Theme.bgColor },
  left: { alignItems: 'flex-start' },
  right: { alignItems: 'flex-end' },
  footer: { ...layout.row, justifyContent: 'center', height: px2dp(60), gap: 8 },
  label: { fontSize: 13, color: colors.secondary },
});
