import type * as services from '@/services/userAccount';
import { type Handlers, refuse } from '../core/call';
import { balanceOf } from '../domain/ledger';

export const userAccount: Handlers<typeof services> = {
  'GET /user/account/getAccountDetailsByType': ({ records, text, user }) => {
    if (text('accountType') !== '2') refuse('该账户不存在');
    return { amount: balanceOf(records, user().userId, 'income') / 100 };
  },
};
