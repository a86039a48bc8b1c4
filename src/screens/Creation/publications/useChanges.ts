/*
 * Sends the delete and hide requests for a row and announces the result. Both share one set of
 * options, so their messages match and both emit `ChangeRefresh`, on which listening lists load
 * again.
 */
import { sameCode } from '@/base/codes';
import { emit } from '@/base/events';
import { idOf, type Kind, KINDS } from '@/components/publications/kinds';
import { getUpdateHideStatus } from '@/services/information';
import type { PublicationRow } from '@/services/publication';
import { useSubmit } from '@/shell/useSubmit';

const reload = () => emit('ChangeRefresh');

/**
 * Deleting note 7 gives the key `删除 note 7`. An unknown outcome reloads as well, because the
 * server may have made the change; a refusal does not.
 */
const optionsOf = (verb: '设置' | '删除', kind: Kind, row: PublicationRow) => ({
  key: `${verb} ${kind} ${idOf(row)}`,
  done: `${verb}成功`,
  refused: `${verb}失败`,
  failed: `${verb}失败`,
  onSuccess: reload,
  onUnknownOutcome: reload,
});

/** The requests that change a publication from its row. */
export function useChanges() {
  const submit = useSubmit();
  return {
    remove: (kind: Kind, row: PublicationRow) =>
      void submit(() => KINDS[kind].remove(idOf(row)), optionsOf('删除', kind, row)),
    // Sends the opposite of the row's present state: 0 becomes 1, and 1 becomes 0.
    toggleHidden: (kind: Kind, row: PublicationRow) =>
      void submit(
        () => getUpdateHideStatus(idOf(row), sameCode(row.isHide, 0) ? 1 : 0),
        optionsOf('设置', kind, row),
      ),
  };
}
