import { Theme } from '@/base/theme';
import type { Routes } from '@/shell/routes';

type Shared = Routes['ShareFriends'];

/** By `type`: the server's code, and the type of the tasks that sharing may complete. */
const KINDS: Record<Shared['type'], { objType: number; task?: number; isComment?: true }> = {
  课程: { objType: 1, task: 9 },
  套餐: { objType: 2, task: 10 },
  文章: { objType: 3 },
  课程评论: { objType: 4, isComment: true },
  文章评论: { objType: 4, isComment: true },
};

/** What an in-app message or an SMS needs; undefined when the route's parameters are incomplete. */
export function sharedContent({ type, id, title, shareLink, contentObj, nickname = '' }: Shared) {
  const kind = KINDS[type];
  const objId = kind?.isComment ? contentObj?.id : id;
  if (!kind || !objId || !shareLink) return undefined;
  const introduction = kind.isComment
    ? `好友${nickname}向你推荐优质内容。${contentObj?.userName ?? ''}${Theme.isIOS ? '' : ':'}`
    : '';
  return {
    objId,
    objType: kind.objType,
    task: kind.task,
    smsShareBody: `【Quorilex】${introduction}${title}${shareLink}`,
  };
}
