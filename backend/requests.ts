import type { Call } from './core/call';
import { findCompanyOrders, requirePart } from './domain/companyOrders';
import { findStock } from './domain/gifts';
import type { Table } from './domain/items';
import { coursesFrom, requireDraft } from './domain/packageAuthoring';
import { publicationRows } from './domain/publications';
import { courseRow } from './domain/rows';
import { requirePhone } from './domain/users';
import type { PostType } from './records/information';

// Request readers that the handlers of several path families share.

/** Lists a creator's work of one kind: the named user's, or else the caller's. */
export const listPublications =
  (table: Table, postType?: PostType) => (call: Call<'userId' | 'isDrafts' | 'auditStatus'>) => {
    const { text } = call;
    if (!text('userId')) requirePhone(call.user());
    const userId = text('userId') || call.user().userId;
    return call.page(
      publicationRows(call, table, {
        userId,
        isDrafts: text('isDrafts'),
        auditStatus: text('auditStatus'),
        postType,
      }),
    );
  };

/** Lists the courses that a `COURSE_SOURCE` offers for a package. */
export const listCoursesFrom = (source: string) => (call: Call<never>) =>
  call.page(coursesFrom(call, call.user(), source).map((course) => courseRow(call.records, course)));

export const requestedDraft = ({ records, user, text }: Call<'comboId'>) =>
  requireDraft(records, user(), text('comboId'));

/** Until the user has chosen a subsidy, or none, the best one applies. */
export const requestedSubsidy = ({ text }: Call<'subsidyRecordId' | 'isOperateSubsidy'>) => ({
  subsidyRecordId: text('subsidyRecordId'),
  orBest: text('isOperateSubsidy') !== '1',
});

/** The organisation's orders of one category, in the state asked for. */
export const requestedCompanyOrders = (call: Call<'orderStatus'>, category: number) =>
  findCompanyOrders(call, call.user(), { category, status: call.text('orderStatus') });

/** A marketing order's summary, and its items with their amounts in yuan. */
export function requestedMarketingOrder(call: Call<'orderNo'>, category: number) {
  const { summary, part } = requirePart(call, call.user(), call.text('orderNo'), category);
  return { summary, items: part.items.map((item) => ({ ...item, amount: item.amount / 100 })) };
}

export const requestedStock = ({ records, user, text }: Call<'giveType' | 'id'>) =>
  findStock(records, user(), text('giveType'), text('id'));
