/*
 * Runs the action sheet of a publication and carries out the chosen entry. `show` keeps the row in
 * state and opens the sheet; the sheet's choice then reaches `act` together with that row. Sharing
 * continues in a second sheet, which reads the same state, so the row must stay set after the
 * first one closes.
 */
import { useRef, useState } from 'react';
import type { Code } from '@/base/codes';
import type { PublicationAction } from '@/components/dialogs/choices/publicationActions';
import { CententModal } from '@/components/dialogs/choices/sheets';
import { idOf, type Kind, KINDS, nameOf, openEditor } from '@/components/publications/kinds';
import { sendShare } from '@/components/sharing/sendShare';
import type { ShareTarget } from '@/components/sharing/ShareSheet';
import { CreationShareModal } from '@/components/sharing/sheets';
import type { PublicationRow } from '@/services/publication';
import { passes } from '@/shell/access';
import { ask } from '@/shell/feedback';
import type { Dialog } from '@/shell/Overlay';
import { useChanges } from './useChanges';

interface Item {
  kind: Kind;
  row: PublicationRow;
}

function share(target: ShareTarget, { kind, row }: Item) {
  const what = {
    type: KINDS[kind].shareType,
    id: idOf(row),
    shareLink: row.shareLink ?? '',
    title: nameOf(row),
  };
  // Only a package brings a description; for other kinds the `&&` gives false, which becomes an
  // empty string.
  const description = (kind === 'package' && row.describes) || '';
  return sendShare(target, what, { description, cover: row.picUrlList?.[0] ?? '' });
}

/** The action sheet of a publication, and what its entries do. Render `dialogs` last. */
export function useItemActions() {
  const sheet = useRef<Dialog<[auditStatus: Code, row: { isHide?: Code }, kind: Code]>>(null);
  const shareSheet = useRef<Dialog>(null);
  const [item, setItem] = useState<Item>();
  const { remove, toggleHidden } = useChanges();

  // The item comes in as an argument, so the row that was asked about is the row deleted, even if
  // the state changes while the question is open.
  const act = async (action: PublicationAction, { kind, row }: Item) => {
    // The action sheet closes before the share sheet or the question appears.
    sheet.current?.dismiss();
    if (action === '分享') shareSheet.current?.show();
    if (action === '修改') openEditor(kind, row);
    if (action === '隐藏') toggleHidden(kind, row);
    // Access is checked before asking, and any answer but the confirming one leaves the row alone.
    if (action === '删除' && passes('creator')) {
      const answer = await ask('提示', '您是否确定删除选中的数据？', '取消', '确定');
      if (answer === '确定') remove(kind, row);
    }
  };

  return {
    // The sheet gets its row data as arguments, because the state set one line earlier is not
    // readable until the next render.
    show: (kind: Kind, row: PublicationRow) => {
      setItem({ kind, row });
      sheet.current?.show(row.auditStatus, row, KINDS[kind].code);
    },
    dialogs: (
      <>
        <CententModal ref={sheet} modalBtn={(action) => item && void act(action, item)} />
        <CreationShareModal ref={shareSheet} onPress={(target) => item && void share(target, item)} />
      </>
    ),
  };
}
