/*
 * Ties a message group's type code to its label, icon and route, and gives the group screens their
 * title and page loader. NewsCenter takes the route from here, and the opened screen looks up the
 * same entry by the type it receives.
 */
import type { Code } from '@/base/codes';
import { images } from '@/base/images';
import { getUserMsgListPage, type MessageDay, type UserMessage } from '@/services/message';
import { useParams } from '@/shell/go';
import { useOnLeave } from '@/shell/useOnLeave';

/**
 * The order is the key: type 1 is the first entry, so moving one changes what the codes mean.
 */
const GROUPS = [
  { label: '系统通知', icon: images.news.icon_system, route: 'SystemNotification' },
  { label: '活动优惠', icon: images.news.icon_activity, route: 'SystemNotification' },
  { label: '评论互动', title: '收到的评论和@', icon: images.news.icon_comment, route: 'NewsCenterDetail' },
  { label: '收藏和赞', title: '收到的收藏和赞', icon: images.news.icon_collect, route: 'NewsCenterDetail' },
  { label: '看点推送', icon: images.news.icon_watching, route: 'WatchPush' },
] as const;

/**
 * Code '3' becomes index 2. Codes such as 0 or 6 give undefined, which callers have to handle.
 */
export const groupOf = (type: Code) => GROUPS[Number(type) - 1];

/** What the screen of a group needs. `defaultType` serves an address without one. */
export function useGroup<Row extends UserMessage | MessageDay = UserMessage>(defaultType: number) {
  const params = useParams<'NewsCenterDetail'>();
  const type = params.type ?? defaultType;
  useOnLeave(params.callBack);
  const group = groupOf(type);
  // An entry's own title wins over its label, and an unknown type gives an empty title.
  return {
    type,
    title: (group && ('title' in group ? group.title : group.label)) ?? '',
    fetch: (page: number) => getUserMsgListPage<Row>(10, page, type),
  };
}
