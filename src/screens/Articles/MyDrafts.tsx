/*
 * Lists the user's drafts in three tabs, one per kind, and lets the drafts of the shown tab be
 * selected and deleted. Each list reports its rows upwards, where a selection is kept for each
 * kind. `tab` and `isManaging` then decide which selection the check boxes, the bar and `remove`
 * work on. After a deletion, an event makes the lists load again.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { emit } from '@/base/events';
import { colors } from '@/base/theme';
import { BarLink } from '@/components/BarLink';
import { Check } from '@/components/forms/Check';
import { useSelection } from '@/components/forms/useSelection';
import { DRAFT_KINDS, idOf, type Kind, KINDS, nameOf } from '@/components/publications/kinds';
import { PublicationList } from '@/components/publications/PublicationList';
import { Screen } from '@/components/Screen';
import { BadgeTabBar } from '@/components/tabs/TabBars';
import { TabView } from '@/components/tabs/TabView';
import { postDeleteDrafts } from '@/services/information';
import type { PublicationRow } from '@/services/publication';
import { passes } from '@/shell/access';
import { toast } from '@/shell/feedback';
import { useSubmit } from '@/shell/useSubmit';
import { DeleteBar } from './DeleteBar';

/**
 * Rows travel up from `PublicationList` through `setRows`, and the selection is computed from
 * them, so both always belong to the same kind.
 */
function useDrafts(kind: Kind) {
  const [rows, setRows] = useState<PublicationRow[]>([]);
  return { kind, rows, setRows, selection: useSelection(rows, idOf) };
}

export default function MyDrafts() {
  // Written out one by one because hooks must run in the same order on each render. The positions
  // match the tabs, so `lists[tab]` is the shown one.
  const lists = [useDrafts(DRAFT_KINDS[0]), useDrafts(DRAFT_KINDS[1]), useDrafts(DRAFT_KINDS[2])];
  const [tab, setTab] = useState(0);
  const [isManaging, setManaging] = useState(false);
  const submit = useSubmit();
  const shown = lists[tab]!;

  // Ending with the link drops the ticks. Changing tabs only ends managing, so the ticks of the
  // tab left behind are still there when the user returns and presses 管理 again.
  const toggleManaging = () => {
    if (isManaging) shown.selection.clear();
    setManaging(!isManaging);
  };
  const remove = () => {
    const { ids, clear } = shown.selection;
    if (!ids.length) return toast('请选择');
    if (!passes('creator')) return;
    // The service counts the kinds from 1 where the tabs count from 0: deleting on the second tab,
    // index 1, sends a `typeId` of 2.
    void submit(() => postDeleteDrafts({ typeId: tab + 1, ids }), {
      done: '删除成功',
      refused: '删除失败',
      failed: '删除失败',
      onSuccess: () => emit('ChangeRefresh'),
      // Without an answer the drafts may still be gone on the server, so the lists are refreshed
      // here too. The ticks are cleared only after a confirmed success.
      onUnknownOutcome: () => emit('ChangeRefresh'),
      onSuccessIfMounted: clear,
    });
  };

  const tabs = lists.map(({ kind, setRows, selection }) => ({
    label: KINDS[kind].label,
    page: (
      <PublicationList
        kind={kind}
        variant="draft"
        isDrafts={1}
        onRowsChange={setRows}
        onOpen={(row) => passes('creator') && KINDS[kind].edit(idOf(row), row)}
        renderLeading={(row) =>
          isManaging &&
          kind === shown.kind && (
            <Check
              hideLabel
              size={18}
              label={`选择${nameOf(row)}`}
              checked={selection.has(row)}
              style={styles.check}
              onPress={() => selection.toggle(row)}
            />
          )
        }
      />
    ),
  }));
  const manage = isManaging ? (
    <BarLink framed title="管理x" onPress={toggleManaging} />
  ) : (
    <BarLink title="管理" color={colors.secondary} onPress={toggleManaging} />
  );

  return (
    <Screen title="草稿箱" rightElement={manage}>
      <TabView
        Bar={BadgeTabBar}
        tabs={tabs}
        onChange={(index) => {
          setTab(index);
          setManaging(false);
        }}
      />
      {isManaging && shown.rows.length > 0 && (
        <DeleteBar variant="outline" selection={shown.selection} busy={submit.busy} onDelete={remove} />
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  // Reaches into the row's padding, for a larger touch area.
  check: { alignSelf: 'stretch', marginLeft: -15, marginRight: -10, paddingLeft: 15, paddingRight: 10 },
});
