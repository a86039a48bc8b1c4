/*
 * Answers sign-in requests from the domain's state and awards. The reward record is the award list
 * cut down to awards already had; the day list compares the first seven characters, so 2024-05-31
 * selects all recorded days of 2024-05.
 */
import type * as services from '@/services/signIn';
import type { Handlers } from '../core/call';
import { awardsOf, signIn as addSignIn, signInState } from '../domain/signIns';

export const signIn: Handlers<typeof services> = {
  'GET /signIn/signIn': (call) => signInState(call, call.user()),

  'GET /signIn/addSignIn': (call) => addSignIn(call, call.user()),

  'GET /signIn/signInAwardList': ({ records, user }) => awardsOf(records, user()),

  'GET /signIn/signInRewardRecord': ({ records, user }) =>
    awardsOf(records, user()).filter(({ isHave }) => isHave),

  'GET /signIn/signInRecordList': ({ records, text, user }) =>
    (records.signIns[user().userId] ?? []).filter((day) => day.slice(0, 7) === text('dateTimes').slice(0, 7)),
};
