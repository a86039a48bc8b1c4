import type * as advertServices from '@/services/advert';
import type * as services from '@/services/companyOrder';
import type * as orderServices from '@/services/goodsOrder';
import type * as companyServices from '@/services/userCompany';
import type { Call, Handlers } from '../core/call';
import { CATEGORY_NAMES, findOrders, quantityOf, requireOrder, requirePart } from '../domain/companyOrders';
import { amountOf, CATEGORY, STATUS } from '../records/companyOrders';

const STATUS_TABS = [
  { key: STATUS.unpaid, value: '待支付' },
  { key: STATUS.running, value: '进行中' },
  { key: STATUS.completed, value: '已完成' },
  { key: STATUS.closed, value: '已关闭' },
];

const rowsOf = (call: Call<'orderStatus'>, category: number) =>
  findOrders(call, call.user(), { category, status: call.text('orderStatus') }).map(({ summary, parts }) => ({
    ...summary,
    demandNum: quantityOf(parts),
  }));

function detailOf(call: Call<'orderNo'>, category: number) {
  const { summary, part } = requirePart(call, call.user(), call.text('orderNo'), category);
  return { summary, items: part.items.map((item) => ({ ...item, amount: item.amount / 100 })) };
}

type Services = typeof services & typeof advertServices & typeof orderServices & typeof companyServices;

export const companyOrder: Handlers<Services> = {
  'GET /goods/order/getOrderStatus': () => STATUS_TABS,

  'GET /user/company/orderCategoryList': () =>
    Object.entries(CATEGORY_NAMES).map(([orderCategory, orderCategoryName]) => ({
      orderCategory,
      orderCategoryName,
    })),

  'GET /integrateOrder/listPage': (call) => {
    const { text } = call;
    const filter = { category: text('orderCategory'), status: text('orderStatus'), text: text('inputBox') };
    return call.page(
      findOrders(call, call.user(), filter).map(({ summary, parts }) => ({
        ...summary,
        orderCategoryName: CATEGORY_NAMES[summary.orderCategory]!,
        demandNum: quantityOf(parts),
      })),
    );
  },

  'GET /integrateOrder/details': (call) => {
    const { summary, parts } = requireOrder(call, call.user(), call.text('orderNo'));
    return {
      ...summary,
      orderTime: summary.createTime,
      list: parts.map((part) => ({
        orderCategory: part.category,
        orderType: part.orderType,
        tabStatus: part.progress ?? summary.orderStatus,
        demandNum: quantityOf([part]),
        orderAmount: amountOf([part]) / 100,
      })),
    };
  },

  'GET /taskBatch/order/ListPage': (call) =>
    call.page(
      rowsOf(call, CATEGORY.keyword).map(({ orderNo, demandNum, ...row }) => ({
        ...row,
        batchNo: orderNo,
        peopleCount: demandNum,
      })),
    ),

  'GET /taskBatch/order/details': (call) => {
    const { summary, items } = detailOf(call, CATEGORY.keyword);
    const batchTaskList = items.map(({ name, amount, status }) => ({ name, amount, taskStatus: status }));
    return { ...summary, batchNo: summary.orderNo, batchTaskList };
  },

  'GET /advert/order/ListPage': (call) =>
    call.page(
      rowsOf(call, CATEGORY.advert).map(({ demandNum, ...row }) => ({ ...row, advertNum: demandNum })),
    ),

  'GET /advert/order/detail': (call) => {
    const { summary, items } = detailOf(call, CATEGORY.advert);
    return {
      ...summary,
      advertAppList: items.map(({ name, amount, status }) => ({ title: name, money: amount, status })),
    };
  },

  'GET /popularize/order/ListPage': (call) =>
    call.page(
      rowsOf(call, CATEGORY.promotion).map(({ demandNum, ...row }) => ({ ...row, detailsNumber: demandNum })),
    ),

  'GET /popularize/order/detail': (call) => {
    const { summary, items } = detailOf(call, CATEGORY.promotion);
    const contents = items.map(({ name, amount, status }) => ({
      promotionContent: name,
      money: amount,
      completeStatus: status,
    }));
    return { ...summary, popularizeOrderDetailList: contents };
  },
};
