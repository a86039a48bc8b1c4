/*
 * Maps an order's category to its labels and to the detail screen that a tap opens. List screens
 * of one kind use CATEGORIES directly, while mixed lists go through categoryOf with the server's
 * code. The marketing entries pass the status on as text, the purchase entry as a code.
 */
import type { Code } from '@/base/codes';
import { go } from '@/shell/go';
import { type COMPOSITE, statusText } from './codes';

/**
 * For keyword orders the caller must put the batch number into orderNo.
 */
interface Target {
  orderNo: Code;
  orderStatus: Code;
  orderType: Code;
}

interface Category {
  quantityLabel: string;
  /** Its title as a part of a composite order. */
  childTitle: string;
  /** Missing for a composite order. */
  open?: (order: Target, type?: typeof COMPOSITE) => void;
}

const DEMAND = { quantityLabel: '需求数量', childTitle: '关键词营销订单详情' };

/**
 * With satisfies each entry keeps its own type, so CATEGORIES.keyword.open can be called without a
 * check for undefined.
 */
export const CATEGORIES = {
  purchase: {
    quantityLabel: '套餐数量',
    childTitle: '课程采购详情',
    open: ({ orderNo, orderStatus }, type?) => go.open('PurchaseDetails', { orderNo, orderStatus, type }),
  },
  advertising: {
    quantityLabel: '广告位数量',
    childTitle: '广告营销订单详情',
    open: ({ orderNo, orderStatus }, type?) =>
      go.open('AdvertisingOrderDetail', { orderNo, title: statusText(orderStatus), type }),
  },
  promotion: {
    quantityLabel: '推广数量',
    childTitle: '推广营销订单详情',
    // The orderType goes along because PromotionOrderDetail decides by it whether to show the
    // contract number.
    open: ({ orderNo, orderStatus, orderType }, type?) =>
      go.open('PromotionOrderDetail', { orderType, orderNo, orderStatusText: statusText(orderStatus), type }),
  },
  keyword: {
    ...DEMAND,
    open: ({ orderNo, orderStatus }, type?) =>
      go.open('MarketOrderDetail', { orderNo, title: statusText(orderStatus), type }),
  },
} satisfies Record<string, Category>;

const BY_CODE: Record<Code, Category> = {
  1: CATEGORIES.purchase,
  2: CATEGORIES.advertising,
  3: CATEGORIES.promotion,
  4: CATEGORIES.keyword,
};

/**
 * Any code but 1 to 4 falls back to DEMAND, which has labels but no open, so callers must check
 * open first.
 */
export const categoryOf = (orderCategory: Code): Category => BY_CODE[orderCategory] ?? DEMAND;
