import { useRef, useState } from 'react';
import { type Code, sameCode } from '@/base/codes';
import { emit } from '@/base/events';
import type { PublicationAction } from '@/components/dialogs/choices/publicationActions';
import { CententModal } from '@/components/dialogs/choices/sheets';
import { idOf, type Kind, KINDS, nameOf, openEditor } from '@/components/publications/kinds';
import { sendShare } from '@/components/sharing/sendShare';
import type { ShareTarget } from '@/components/sharing/ShareSheet';
import { CreationShareModal } from '@/components/sharing/sheets';
import { getUpdateHideStatus } from '@/services/information';
import type { PublicationRow } from '@/services/publication';
import { passes } from '@/shell/access';
import { ask } from '@/shell/feedback';
import type { Dialog } from '@/shell/Overlay';
import { useSubmit } from '@/shell/useSubmit';

interface Item {
  kind: Kind;
  row: PublicationRow;
}

/** The toasts of an action that changes the lists. */
export const outcomeOf = (verb: '设置' | '删除') => ({
  done: `${verb}成功`,
  refused: `${verb}失败`,
  failed: `${verb}失败`,
  onSuccess: () => emit('ChangeRefresh'),
});

function share(target: ShareTarget, { kind, row }: Item) {
  const what = {
    type: KINDS[kind].shareType,
    id: idOf(row),
    shareLink: row.shareLink ?? '',
    title: nameOf(row),
  };
  const description = (kind === 'package' && row.describes) || '';
  return sendShare(target, what, { description, cover: row.picUrlList?.[0] ?? '' });
}

/** The action sheet of a publication, and what its entries do. Render `dialogs` last. */
export function useItemActions() {
  const sheet = useRef<Dialog<[auditStatus: Code, row: { isHide?: Code }, kind: Code]>>(null);
  const shareSheet = useRef<Dialog>(null);
  const [item, setItem] = useState<Item>();
  const submit = useSubmit();

  const act = async (action: PublicationAction, { kind, row }: Item) => {
    sheet.current?.dismiss();
    if (action === '分享') shareSheet.current?.show();
    if (action === '修改') openEditor(kind, row);
    if (action === '隐藏') {
      await submit(() => getUpdateHideStatus(idOf(row), sameCode(row.isHide, 0) ? 1 : 0), outcomeOf('设置'));
    }
    if (action === '删除' && passes('creator')) {
      const answer = await ask('提示', '您是否确定删除选中的数据？', '取消', '确定');
      if (answer === '确定') await submit(() => KINDS[kind].remove(idOf(row)), outcomeOf('删除'));
    }
  };

  return {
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
