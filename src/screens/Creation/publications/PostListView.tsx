/*
 * Shows the publications of one kind, with row actions, an add button and a loading cover for the
 * first request. The list reports through `onSettled` when a request ends; that lifts the cover
 * and, after a success, lets tab events reload the list. Deleting goes through `useChanges`, whose
 * `ChangeRefresh` event makes the list load again.
 */
import { useRef, useState } from 'react';
import { useEvent } from '@/base/events';
import { colors } from '@/base/theme';
import type { List } from '@/components/lists/PagedList';
import { Loading } from '@/components/Loading';
import { AUDIT_LABELS, AuditStatus, hasStatus } from '@/components/publications/audit';
import { idOf, type Kind, KINDS, openEditor, openPackage } from '@/components/publications/kinds';
import { PublicationList } from '@/components/publications/PublicationList';
import { track } from '@/platform/analytics';
import type { PublicationRow } from '@/services/publication';
import { passes } from '@/shell/access';
import { go } from '@/shell/go';
import { useOnMount } from '@/shell/useOnMount';
import { AddButton, RowAction } from '../buttons';
import { useChanges } from './useChanges';

/**
 * The later keys override the spread ones: saved rows get their own text and colour, and waiting
 * rows have no label.
 */
const LABELS = {
  ...AUDIT_LABELS,
  [AuditStatus.saved]: { text: '已保存', color: colors.deepBlue },
  [AuditStatus.waiting]: undefined,
};

/**
 * A package opens whatever its status. A course must be in review or approved and a note approved;
 * pressing other rows of these kinds does nothing.
 */
function open(kind: Kind, row: PublicationRow) {
  if (kind === 'package') openPackage(row);
  if (kind === 'course' && hasStatus(row, 'inReview', 'approved'))
    go.open('PostVideo', { courseId: idOf(row) });
  if (kind === 'note' && hasStatus(row, 'approved')) go.open('ArticleDetail', { comboId: idOf(row) });
}

interface Props {
  kind: Kind;
  /** The button of the empty list; without it there is none. */
  onStart?: () => void;
  onAdd: () => void;
}

/** One tab of `MyPost`. */
export function PostListView({ kind, onStart, onAdd }: Props) {
  const [isSettled, setSettled] = useState(false);
  const list = useRef<List<PublicationRow>>(null);
  // A ref is enough because nothing drawn depends on it; the event handlers read it when they run.
  // It is not set back to false, so a failure after one success does not stop later reloads.
  const hasLoaded = useRef(false);
  const { remove } = useChanges();
  useOnMount(() => track('PostListView'));

  // A list that never loaded keeps its failure view through a change of tab.
  const reloadIfLoaded = () => void (hasLoaded.current && list.current?.loadDataRef());
  // The list listens to the events of the three tabs, not just to that of its own kind.
  useEvent('ReloadCourse', reloadIfLoaded);
  useEvent('ReloadPackage', reloadIfLoaded);
  useEvent('NOTE', reloadIfLoaded);

  // Rejected notes can be edited, through a screen of their own. Courses and packages offer edit
  // and delete while saved or rejected; in other states the row shows no actions.
  const renderActions = (row: PublicationRow) => {
    if (kind === 'note') {
      const edit = () => passes('creator') && go.open('EditWatch', { id: idOf(row) });
      return hasStatus(row, 'rejected') && <RowAction name="编辑" onPress={edit} />;
    }
    return (
      hasStatus(row, 'saved', 'rejected') && (
        <>
          <RowAction name="编辑" onPress={() => openEditor(kind, row)} />
          <RowAction name="删除" onPress={() => passes('creator') && remove(kind, row)} />
        </>
      )
    );
  };

  // The title and the press handler of the empty list's button both hang on `onStart`, so they are
  // present or absent together.
  return (
    <>
      <PublicationList
        ref={list}
        reloadOn={['ChangeRefresh']}
        kind={kind}
        variant="brief"
        auditLabels={LABELS}
        type={onStart && `发布${KINDS[kind].label}`}
        blueBtn={onStart}
        renderActions={renderActions}
        onOpen={(row) => open(kind, row)}
        onNoPhone={() => go.replace('TouristNewBindPhone')}
        onSettled={(isLoaded) => {
          if (isLoaded) hasLoaded.current = true;
          // Set after a failure too, otherwise the loading cover would stay above the list's
          // failure view.
          setSettled(true);
        }}
      />
      <AddButton onPress={onAdd} />
      <Loading visible={!isSettled} />
    </>
  );
}
