import { SHARE_LOGO_URL } from '@/base/config';
import { wechat } from '@/platform/wechat';
import { weibo } from '@/platform/weibo';
import { toast } from '@/shell/feedback';
import { go } from '@/shell/go';
import type { Routes } from '@/shell/routes';
import type { ShareTarget } from './ShareSheet';

/** Opens the contact or friend picker, or hands over to WeChat or Weibo. */
export async function sendShare(
  target: ShareTarget,
  what: Routes['ShareFriends'],
  { description, cover }: { description: string; cover: string },
  { toastOutcome = true } = {},
) {
  if (target === 'contacts') return go.open('ShareMailListView', what);
  if (target === 'friends') return go.open('ShareFriends', what);
  const thumbImageUrl = cover || SHARE_LOGO_URL;
  const page = { title: what.title, description, thumbImageUrl, webpageUrl: what.shareLink };
  const outcome =
    target === 'weibo'
      ? await weibo.share(page)
      : await wechat.sharePage({ ...page, scene: target === 'wechat' ? 0 : 1 });
  if (toastOutcome) toast(outcome === 'done' ? '分享成功' : '分享失败');
}
