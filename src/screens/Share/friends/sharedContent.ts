/*
 * Turns route parameters into the message target and SMS text used by both sharing screens.
 */
import { Theme } from '@/base/theme';
import { SHARE_KINDS } from '@/components/sharing/kinds';
import type { Routes } from '@/shell/routes';

/** What an in-app message or an SMS needs; undefined when the route's parameters are incomplete. */
export function sharedContent({
  type,
  id,
  title,
  shareLink,
  contentObj,
  nickname = '',
}: Routes['ShareFriends']) {
  const kind = SHARE_KINDS[type];
  const isComment = type === '课程评论' || type === '文章评论';
  // A shared comment is identified by its own id in `contentObj`; the plain `id` isn't used for
  // it, even as a fallback.
  const objId = isComment ? contentObj?.id : id;
  if (!kind || !objId || !shareLink) return undefined;
  const introduction = isComment
    ? `好友${nickname}向你推荐优质内容。${contentObj?.userName ?? ''}${Theme.isIOS ? '' : ':'}`
    : '';
  return {
    objId,
    objType: kind.code,
    task: kind.task,
    smsShareBody: `【Quorilex】${introduction}${title}${shareLink}`,
  };
}
