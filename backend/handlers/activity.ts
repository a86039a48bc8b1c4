import type * as services from '@/services/activity';
import { type Handlers, refuse } from '../core/call';
import { activityRow } from '../domain/activities';
import { questionsOf, submitAnswers } from '../domain/quizzes';
import { search } from '../domain/search';

export const activity: Handlers<typeof services> = {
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

  'GET /activ/manage/getUserAnswerRecord': ({ records, text, signedIn, now }) => ({
    ...questionsOf(records, text('id'), signedIn?.userId),
    openTime: String(now),
  }),

  'POST /activ/manage/userAnswer': (call) =>
    submitAnswers(call, call.user(), call.text('questionTemplateId'), call.body.questionList),
};
