import { type SharedPage, wechat } from '@/platform/wechat';
import { weibo } from '@/platform/weibo';
import { toast } from '@/shell/feedback';
import { sceneOf } from './sceneOf';
import type { ShareTarget } from './ShareSheet';

/** Hands a page to Weibo or WeChat, and tells the user if that app can't be opened. */
export async function sharePage(target: ShareTarget, page: SharedPage) {
  const isWeibo = target === 'weibo';
  const outcome = await (isWeibo ? weibo.share(page) : wechat.sharePage({ ...page, scene: sceneOf(target) }));
  if (outcome === 'missing') toast(isWeibo ? '暂时无法打开微博' : '暂时无法打开微信');
  return outcome;
}
