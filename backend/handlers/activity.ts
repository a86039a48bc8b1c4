import type { Activity as Shown } from '@/services/activity';
import { type Call, type Handlers, refuse } from '../core/call';
import { search } from '../domain/search';
import { type Activity, timesOf } from '../records/activities';

/** An activity as it stands at this moment, for this user. */
export function activityRow({ now, signedIn }: Call, activity: Activity): Shown {
  const nowTime = Math.floor(now / 1000);
  const { start, end } = timesOf(activity.time, nowTime);
  const { id, activTypeId, activTheme, activCover, styleUrl, isHot, takenOff, joined, others } = activity;
  return {
    ...{ id, activTypeId, activTheme, activCover, styleUrl, isHot },
    status: takenOff ? 3 : nowTime < start ? 0 : nowTime > end ? 2 : 1,
    startActivTime: start,
    endActivTime: end,
    nowTime,
    isJoin: signedIn && joined.includes(signedIn.userId) ? 1 : 0,
    joinUserNum: joined.length + others,
  };
}

export const activity: Handlers = {
  'GET /activ/manage/activeInfo': (call) => {
    const found = call.records.activities.find(({ id }) => id === call.text('activeId'));
    return activityRow(call, found ?? refuse('该活动不存在'));
  },

  'GET /activ/manage/listPageToApp': (call) => {
    const all = call.records.activities.map((one) => ({
      title: one.activTheme,
      text: one.labels.join(' '),
      row: activityRow(call, one),
    }));
    return call.page(search(call.text('name'), all));
  },
};
