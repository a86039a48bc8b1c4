import type * as services from '@/services/userShare';
import { type Handlers, refuse } from '../core/call';
import { findUser } from '../domain/accounts';
import { bindInviter } from '../domain/codes';
import { recordShare } from '../domain/engagement';

export const userShare: Handlers<typeof services> = {
  'GET /user/addInvitationCode': (call) => bindInviter(call, call.user(), call.text('invitationCode')),

  'GET /user/mySuperior': ({ records, user }) => {
    const { nickname, headUrl, phoneNo } =
      findUser(records, String(user().referrerId)) ?? refuse('您还没有上级好友');
    return { nickname, headUrl, phoneNo };
  },

  'POST /user/share': (call) => recordShare(call, call.user(), call.text('shareType'), call.text('objId')),
};
