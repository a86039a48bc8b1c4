/*
 * Serves the lists of copies a user can give away or has given, and the two actions that move a
 * copy: claiming one by id and giving one to a phone number. The lists read `giftStock` and build
 * their rows through `stockRow`; the actions pass the whole call on to the domain.
 */
import type * as services from '@/services/give';
import type { Call, Handlers } from '../core/call';
import { BOUGHT, claimCopy, giveCopy, RECEIVED, stockOf, stockRow } from '../domain/gifts';
import { findUser } from '../domain/users';
import { requestedStock } from '../requests';

/**
 * Takes the give type first and returns the handler, so the bought and received lists differ in
 * that argument alone.
 */
const stockList =
  (giveType: string) =>
  ({ records, user, page }: Call<'limit' | 'page'>) =>
    page(stockOf(records, user(), giveType).map((stock) => stockRow(records, stock)));

export const give: Handlers<typeof services> = {
  'GET /give/pc/myGivePcListPage': stockList(BOUGHT),

  'GET /give/pc/myObtainListPage': stockList(RECEIVED),

  'GET /give/pc/myCourseRdListPage': ({ records, user, page }) => {
    const { userId } = user();
    // `filter` makes a new array, so `reverse` puts the last added first without reordering the
    // stored records.
    const given = records.giftStock.filter(({ fromUserId }) => fromUserId === userId).reverse();
    return page(
      given.map((stock) => ({
        courseNameDesc: `赠送《${stockRow(records, stock).goodsName}》`,
        giveNum: stock.total,
        createTime: stock.createTime,
        userName: findUser(records, stock.userId)?.nickname ?? '已注销用户',
      })),
    );
  },

  'GET /give/pc/gain': (call) => claimCopy(call, call.user(), call.text('id')),

  'GET /give/pc/phoneGive': (call) => giveCopy(call, requestedStock(call), call.text('phone')),
};
