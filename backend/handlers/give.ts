import type * as services from '@/services/give';
import type { postUrlInfo } from '@/services/media';
import type { Call, Handlers } from '../core/call';
import { findUser } from '../domain/accounts';
import {
  BOUGHT,
  RECEIVED,
  claimCopy,
  createGiftLink,
  findStock,
  giveCopy,
  stockOf,
  stockRow,
} from '../domain/gifts';

const stockList =
  (giveType: string) =>
  ({ records, user, page }: Call<'limit' | 'page'>) =>
    page(stockOf(records, user(), giveType).map((stock) => stockRow(records, stock)));

const chosenStock = ({ records, user, text }: Call<'giveType' | 'id'>) =>
  findStock(records, user(), text('giveType'), text('id'));

export const give: Handlers<typeof services & { postUrlInfo: typeof postUrlInfo }> = {
  'GET /give/pc/myGivePcListPage': stockList(BOUGHT),
  'GET /give/pc/myObtainListPage': stockList(RECEIVED),

  'GET /give/pc/myCourseRdListPage': ({ records, user, page }) => {
    const { userId } = user();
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
  'GET /give/pc/phoneGive': (call) => giveCopy(call, chosenStock(call), call.text('phone')),
  'POST /templateManage/getUrlInfo': (call) => createGiftLink(call, call.user(), chosenStock(call)),
};
