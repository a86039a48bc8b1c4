/*
 * Shows the user's collected items in three tabs and lets them be bought, shared or deleted in a
 * manage mode. Each list loads its own pages and reports its rows, which are kept by tab index;
 * the selection works on the rows of the current tab. The buttons of the bottom bar act on that
 * selection, and a deletion reloads the list it was made in. Switching tabs ends the manage mode.
 */
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { colors, layout } from '@/base/theme';
import { BarLink } from '@/components/BarLink';
import { BottomBar } from '@/components/forms/BottomBar';
import { Check } from '@/components/forms/Check';
import { useSelection } from '@/components/forms/useSelection';
import type { List } from '@/components/lists/PagedList';
import type { KeyedRow } from '@/components/lists/rowKeys';
import { MedalFloatIaImage } from '@/components/MedalFloatIaImage';
import { Screen } from '@/components/Screen';
import { ShareModal } from '@/components/sharing/sheets';
import { TabbedLists } from '@/components/tabs/TabbedLists';
import { type CollectRecord, getCollectListPage, postCollectDelAll } from '@/services/collect';
import { Button } from '@/shell/Button';
import { toast } from '@/shell/feedback';
import type { Dialog } from '@/shell/Overlay';
import { useSubmit } from '@/shell/useSubmit';
import { CollectedRow, describeCollected, openCollected, shareCollected } from './collected';
import { browseMore } from './emptyTargets';

/**
 * The position in this array is the tab index used for `rowsByTab` and `lists`, whereas
 * `collectType` is the value sent to the server: tab 0 asks for type 2. `canBuy` decides whether
 * the bottom bar offers 去购买.
 */
const TABS = [
  { label: '套餐', collectType: 2, empty: '收藏套餐', canBuy: true },
  { label: '课程', collectType: 1, empty: '收藏课程', canBuy: true },
  { label: '资讯', collectType: 3, empty: '收藏看点', canBuy: false },
];

export default function Collection() {
  const [tab, setTab] = useState(0);
  const [isManaging, setManaging] = useState(false);
  const [rowsByTab, setRowsByTab] = useState<Record<number, CollectRecord[]>>({});
  // Holds the item for the share sheet apart from the selection, so the sheet keeps its item even
  // if the selection changes.
  const [shared, setShared] = useState<CollectRecord>();
  const lists = useRef<(List<KeyedRow<CollectRecord>> | null)[]>([]);
  const shareSheet = useRef<Dialog>(null);
  const submit = useSubmit();
  const rows = rowsByTab[tab] ?? [];
  // Selects by the same id that is later sent as `objIds` when deleting.
  const selection = useSelection(rows, (row) => describeCollected(row).id);
  const { collectType, canBuy } = TABS[tab]!;
  // Buying and sharing take exactly one item. With none or two selected this is undefined, and
  // both actions answer with a toast.
  const only = selection.selected.length === 1 ? selection.selected[0] : undefined;

  const stopManaging = () => {
    setManaging(false);
    selection.clear();
  };
  // A tab that has reported no rows, whether empty or still loading, gets a toast instead of a
  // manage mode with nothing to choose.
  const startManaging = () => (rows.length ? setManaging(true) : toast('请先去收藏吧'));

  const buy = () => (only ? openCollected(only) : toast('请选择一条进行购买'));
  const share = () => {
    if (!only) return toast('请选择一条进行分享');
    setShared(only);
    shareSheet.current?.show();
  };
  const remove = () => {
    if (!selection.ids.length) return toast('请选择');
    // Type and ids go out together, since the ids belong to the type of the current tab.
    void submit(() => postCollectDelAll({ collectType, objIds: selection.ids }), {
      done: '删除成功',
      failed: '删除失败',
      // Clears the selection first, as the chosen rows no longer exist, and then reloads. `tab` is
      // the one from the moment of the press, so the right list is reloaded even if the user has
      // switched since. The manage mode stays on.
      onSuccessIfMounted: () => {
        selection.clear();
        void lists.current[tab]?.loadDataRef();
      },
    });
  };

  return (
    <Screen
      title="我的收藏"
      rightElement={
        isManaging ? (
          <BarLink title="完成" onPress={stopManaging} />
        ) : (
          <BarLink title="管理" color={colors.title} onPress={startManaging} />
        )
      }
    >
      <TabbedLists<CollectRecord>
        onChange={(index) => {
          setTab(index);
          // Without this, ids chosen in one tab could be sent with the `collectType` of the next.
          stopManaging();
        }}
        tabs={TABS.map(({ label, empty, ...kind }, index) => ({
          label,
          // Stores each list under its tab index for the reload after a deletion; `void` keeps the
          // callback from returning the assigned list.
          ref: (list) => void (lists.current[index] = list),
          cover: true,
          type: empty,
          blueBtn: browseMore,
          style: styles.list,
          fetch: (page) => getCollectListPage(10, page, false, kind.collectType),
          reloadOn: ['collectionChanged'],
          // Builds on the previous state because several lists can report before the next render,
          // and a plain object would drop the rows of the others.
          onRowsChange: (loaded) => setRowsByTab((before) => ({ ...before, [index]: loaded })),
          // Only rows of the current tab get the selected ids, and only in manage mode; otherwise
          // `ids` is undefined.
          cell: (item) => (
            <CollectedRow
              item={item}
              ids={isManaging && index === tab ? selection.ids : undefined}
              onToggle={() => selection.toggle(item)}
            />
          ),
        }))}
      />
      {isManaging && (
        <BottomBar style={styles.bar}>
          <Check
            label="全选"
            checked={selection.allSelected}
            style={layout.fill}
            onPress={selection.toggleAll}
          />
          {canBuy && (
            <Button size="small" variant="outline" title="去购买" style={styles.button} onPress={buy} />
          )}
          <Button size="small" variant="outline" title="分享" style={styles.button} onPress={share} />
          <Button size="small" title="删除" busy={submit.busy} style={styles.button} onPress={remove} />
        </BottomBar>
      )}
      <MedalFloatIaImage page="Collection" />
      <ShareModal ref={shareSheet} onPress={(target) => shared && void shareCollected(shared, target)} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  list: { backgroundColor: colors.white },
  bar: { gap: 8 },
  button: { minWidth: 66, height: 32 },
});
