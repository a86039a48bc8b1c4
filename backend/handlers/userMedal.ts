import type * as services from '@/services/userMedal';
import type { Call, Handlers } from '../core/call';
import { medalsOf, setMedalWorn } from '../domain/medals';
import { requireUser } from '../domain/users';

/** Whose medals are asked for: the named user's, or else the caller's. */
const ownerOf = ({ records, text, user }: Call) =>
  text('userId') ? requireUser(records, text('userId')) : user();

export const userMedal: Handlers<typeof services> = {
  // Another user's list has only the medals that were earned.
  'GET /user/medal/userMedalList': (call) =>
    medalsOf(call.records, ownerOf(call)).filter(({ isHave }) => isHave || !call.text('userId')),

  'GET /user/medal/medalCategoryDetails': (call) =>
    medalsOf(call.records, ownerOf(call)).filter(
      ({ medalCategory }) => medalCategory === call.text('medalCategory'),
    ),

  'POST /user/medal/wear': ({ records, text, user }) =>
    setMedalWorn(records, user(), text('medalConfigId'), text('isWear') === '1'),
};
