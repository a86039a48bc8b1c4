/*
 * Routes a share target to its action: the link is copied, while the poster, contacts and friends
 * targets each open a screen. What remains (wechat, moments and weibo) goes out through
 * `sharePage`, whose outcome may then be shown in a toast.
 */
import { SHARE_LOGO_URL } from '@/base/config';
import { toast } from '@/shell/feedback';
import { go } from '@/shell/go';
import type { Routes } from '@/shell/routes';
import { copyText } from './copyText';
import { sharePage } from './sharePage';
import type { ShareTarget } from './ShareSheet';

/** Acts on a share sheet's choice. Without `toastOutcome`, only a missing app is reported. */
export async function sendShare(
  target: ShareTarget,
  what: Routes['ShareFriends'],
  { description, cover }: { description: string; cover: string },
  { toastOutcome = true } = {},
) {
  const { title, shareLink } = what;
  if (target === 'link') return shareLink ? copyText(shareLink) : toast('复制失败');
  if (target === 'poster') return go.open('PosterCover', { shareLink, coverUrl: cover, title });
  if (target === 'contacts') return go.open('ShareMailListView', what);
  if (target === 'friends') return go.open('ShareFriends', what);
  const thumbImageUrl = cover || SHARE_LOGO_URL;
  const outcome = await sharePage(target, { title, description, thumbImageUrl, webpageUrl: shareLink });
  // `sharePage` has already shown its own toast for a missing app, so that outcome is left out
  // here.
  if (toastOutcome && outcome !== 'missing') toast(outcome === 'done' ? '分享成功' : '分享失败');
}
