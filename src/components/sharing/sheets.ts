import { images } from '@/base/images';
import { dialog, type Options } from '@/shell/Overlay';
import type { ShareTarget } from './ShareSheet';

const { logo_wechat, logo_friends, icon_micro_blog, icon_maillist, icon_friend, icon_poster, icon_link } =
  images.base;

const wechat = { label: '微信', icon: logo_wechat, code: '1' };
const moments = { label: '朋友圈', icon: logo_friends, code: '2' };
const weibo = { label: '微博', icon: icon_micro_blog, code: '微博' };
const contacts = { label: '通讯录', icon: icon_maillist, code: '通讯录' };
const friends = { label: '好友', icon: icon_friend, code: '好友' };
const poster = { label: '生成海报', icon: icon_poster, code: '3', isExtra: true };
const link = { label: '复制链接', icon: icon_link, code: '4', isExtra: true };

interface Given {
  /** Called with the code of the chosen target. */
  onPress?: (code: string) => void;
  /** Without poster and link; a pair of targets stands farther apart. */
  type?: '1';
}

const sheet = (targets: ShareTarget[], rank: Options['rank'] = 'sheet') =>
  dialog<Given, [], { targets: ShareTarget[] }>(
    () => import('./ShareSheet'),
    { place: 'bottom', fadeOut: 200, tap: 'close', rank },
    { targets },
  );

export const ShareModal = sheet([wechat, moments, weibo, contacts, friends, poster, link]);
export const ShareModal1 = sheet([wechat, moments]);
export const ShareModal2 = sheet([wechat, moments, weibo]);
export const ForwardShareModal = sheet([wechat, moments, weibo, contacts, friends]);
export const ActivityShareModal = sheet([wechat, moments], 'activityShare');
/** Its targets are numbered in their order. */
export const CreationShareModal = sheet(
  [wechat, moments, weibo, contacts, friends].map((target, index) => ({
    ...target,
    code: String(index + 1),
  })),
);
