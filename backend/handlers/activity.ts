import type * as services from '@/services/activity';
import type { Handlers } from '../core/call';
import { activityRow, requireActivity } from '../domain/activities';
import {
  PRIZE_POOL,
  PRIZE_SIZE,
  claimPrizes,
  newbieTasksOf,
  prizeStatus,
  prizesFor,
} from '../domain/newbieTasks';
import { questionsOf, submitAnswers } from '../domain/quizzes';
import { search } from '../domain/search';

export const activity: Handlers<typeof services> = {
  'GET /activ/manage/activeInfo': (call) =>
    activityRow(call, requireActivity(call.records, call.text('activeId'))),

  // The shared address has no ticket.
  'GET /activ/manage/shareActivInfo': ({ records, text }) => {
    const { activTheme, intro, activCover, styleUrl } = requireActivity(records, text('activId'));
    return { shareTheme: activTheme, shareRemarks: intro, shareThumbnail: activCover, styleUrl };
  },

  'GET /activ/manage/getNewbieTask': ({ records, user }) => ({
    activGoodsList: newbieTasksOf(records, user()),
    isPrize: prizeStatus(records, user()),
    prizeSize: PRIZE_SIZE,
  }),

  'GET /activ/manage/newbieTaskLoad': ({ records, user }) => {
    const tasks = newbieTasksOf(records, user());
    return { completedTask: tasks.filter(({ isComplete }) => isComplete).length, totalTask: tasks.length };
  },

  'GET /activ/manage/newbieTaskRecord': ({ records, user }) =>
    newbieTasksOf(records, user())
      .filter(({ isComplete }) => isComplete)
      .sort((a, b) => b.completedTime.localeCompare(a.completedTime)),

  'GET /activ/manage/pagePrizePool': ({ records, user, page }) => ({
    ...PRIZE_POOL,
    prizePageInfo: page(prizesFor(records, user())),
  }),

  'POST /activ/manage/receivePrize': (call) => {
    const { prizeList } = call.body;
    const ids = Array.isArray(prizeList) ? prizeList.map(({ prizeInfoId }) => String(prizeInfoId)) : [];
    claimPrizes(call, call.user(), call.text('prizePoolId'), ids);
  },

  'GET /activ/manage/listPageToApp': (call) => {
    const all = call.records.activities.map((one) => ({
      title: one.activTheme,
      text: one.labels.join(' '),
      row: activityRow(call, one),
    }));
    return call.page(search(call.text('name'), all));
  },

  'GET /activ/manage/getUserAnswerRecord': ({ records, text, signedIn, now }) => ({
    ...questionsOf(records, text('id'), signedIn?.userId),
    openTime: String(now),
  }),

  'POST /activ/manage/userAnswer': (call) =>
    submitAnswers(call, call.user(), call.text('questionTemplateId'), call.body.questionList),
};
