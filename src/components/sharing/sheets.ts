/*
 * Defines the app's share sheets as dialogs around the same `ShareSheet`, which is loaded by a
 * dynamic import. They differ in their targets and, in one case, in rank.
 */
import { images } from '@/base/images';
import { dialog, type Options } from '@/shell/Overlay';
import type { ShareOption, ShareTarget } from './ShareSheet';

const { logo_wechat, logo_friends, icon_micro_blog, icon_maillist, icon_friend, icon_poster, icon_link } =
  images.base;

const wechat: ShareOption = { label: '微信', icon: logo_wechat, target: 'wechat' };
const moments: ShareOption = { label: '朋友圈', icon: logo_friends, target: 'moments' };
const weibo: ShareOption = { label: '微博', icon: icon_micro_blog, target: 'weibo' };
const contacts: ShareOption = { label: '通讯录', icon: icon_maillist, target: 'contacts' };
const friends: ShareOption = { label: '好友', icon: icon_friend, target: 'friends' };
const poster: ShareOption = { label: '生成海报', icon: icon_poster, target: 'poster', isExtra: true };
const link: ShareOption = { label: '复制链接', icon: icon_link, target: 'link', isExtra: true };

interface Props {
  onPress?: (target: ShareTarget) => void;
  /** Hides poster and link, and spaces a pair of targets wider. */
  type?: '1';
}

/**
 * Fixes the targets when the sheet is defined, so a screen that renders it passes only `onPress`
 * and `type`. The options appear in the order of the array.
 */
const sheet = (targets: ShareOption[], rank: Options['rank'] = 'sheet') =>
  dialog<Props, [], { targets: ShareOption[] }>(
    () => import('./ShareSheet'),
    { place: 'bottom', fadeOut: 200, tap: 'close', rank },
    { targets },
  );

/**
 * The one set with extra targets: when `type` is set, its seven options shrink to five.
 */
export const ShareModal = sheet([wechat, moments, weibo, contacts, friends, poster, link]);
export const ShareModal1 = sheet([wechat, moments]);
export const ShareModal2 = sheet([wechat, moments, weibo]);
export const ForwardShareModal = sheet([wechat, moments, weibo, contacts, friends]);
/**
 * Has a rank of its own, where the other sheets take the default.
 */
export const ActivityShareModal = sheet([wechat, moments], 'activityShare');
export const CreationShareModal = sheet([wechat, moments, weibo, contacts, friends]);
