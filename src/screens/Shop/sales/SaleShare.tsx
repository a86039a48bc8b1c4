/*
 * Gives a page two commands, to invite to a group or to share a bargain, which both open one sheet
 * of share targets. The `invitation` ref remembers which command opened the sheet. A group's share
 * page is fetched before the sheet opens, a bargain's after the target is chosen; both then go
 * through send.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import type { Code } from '@/base/codes';
import { sharePage } from '@/components/sharing/sharePage';
import type { ShareTarget } from '@/components/sharing/ShareSheet';
import { ActivityShareModal } from '@/components/sharing/sheets';
import { type ActivityShare, getHitShareInfo, getShareActiv, getShareCollageInfo } from '@/services/activity';
import { dataOf } from '@/shell/dataOf';
import { toast } from '@/shell/feedback';
import type { Dialog } from '@/shell/Overlay';
import { usePresence } from '@/shell/usePresence';
import { useSubmit } from '@/shell/useSubmit';

export interface SaleShareHandle {
  inviteToGroup: (collageGroupId: Code) => void;
  shareBargain: () => void;
}

interface Props {
  ref?: Ref<SaleShareHandle>;
  activId: Code;
  comboId: Code;
  /** Doesn't toast whether WeChat has sent it. */
  quiet?: boolean;
}

/**
 * styleUrl becomes the shared link, so an answer without one is of no use.
 */
const requires = ({ styleUrl }: ActivityShare) => styleUrl;

/** Shares a group or a bargain through WeChat. */
export function SaleShare({ ref, activId, comboId, quiet }: Props) {
  const sheet = useRef<Dialog>(null);
  /** Undefined while a bargain is being shared. */
  const invitation = useRef<ActivityShare>(undefined);
  const submit = useSubmit();
  const { isFocused } = usePresence();

  // The ref is set before the sheet shows, and on every opening: calling it without a page clears
  // an earlier group, which a bargain would otherwise share.
  const open = (groupPage?: ActivityShare) => {
    invitation.current = groupPage;
    sheet.current?.show();
  };
  useImperativeHandle(ref, () => ({
    // The sheet opens on success and while this component is mounted, so a failed request shows no
    // targets.
    inviteToGroup: (id) => void submit(() => getShareCollageInfo(id), { requires, onSuccessIfMounted: open }),
    // Wrapped so that no argument from the caller can reach open and be taken for a group page.
    shareBargain: () => open(),
  }));

  const send = async (page: ActivityShare, target: ShareTarget) => {
    // Awaited for its outcome alone: the answer is unused, but a rejection ends the share here.
    await dataOf(getShareActiv(activId));
    // The user may have left during the request, and WeChat shouldn't open over another page.
    if (!isFocused()) return;
    const outcome = await sharePage(target, {
      title: page.shareTheme,
      description: page.shareRemarks,
      thumbImageUrl: page.shareThumbnail,
      webpageUrl: page.styleUrl,
    });
    // 'missing' gets no toast here even when quiet is off.
    if (!quiet && outcome !== 'missing') toast(outcome === 'done' ? '分享成功' : '分享失败');
  };
  // A ref rather than state suits this: the value is read at the press and never rendered.
  const share = (target: ShareTarget) =>
    invitation.current
      ? send(invitation.current, target)
      : submit(() => getHitShareInfo(activId, comboId), {
          requires,
          onSuccessIfMounted: (page) => void send(page, target),
        });

  return <ActivityShareModal ref={sheet} onPress={(target) => void share(target)} />;
}
