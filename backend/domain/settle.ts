import type { Context } from '../core/call';
import { settleOfflineTopUps } from './companyAccounts';
import { settleComplaints } from './complaints';
import { settleOrders } from './orders';
import { settleReviews } from './review';
import { settleTaskGroups } from './taskGroups';
import { settleWithdrawals } from './withdrawals';

/** There are no timers: this runs before every request, and applies whatever has come due by `now`. */
export function settle(context: Context) {
  settleReviews(context);
  settleOrders(context);
  settleComplaints(context);
  settleTaskGroups(context);
  settleWithdrawals(context);
  settleOfflineTopUps(context);
}
