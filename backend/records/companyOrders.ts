/*
 * Holds the constants and shapes of an organisation's orders and seeds a sample history with
 * hand-outs and ledger entries. rowsOf lists the orders, with package lines from purchase and
 * services from marketing; seedCompanyOrders gives each row an order number and a time. Running
 * and completed orders then go through paymentOf, whose positive amount becomes a negative ledger
 * entry. The packages must exist first, because purchase looks up names and prices in them.
 */
import { DAY, formatTime } from '../core/time';
import type { LedgerEntry } from './ledger';
import { orderNumber } from './orders';
import type { Package } from './packages';

export const STATUS = { unpaid: 1, running: 2, completed: 3, closed: 4 } as const;
/**
 * The seeded parts carry 1 to 4. An order is composite by having more than one part, not by a part
 * of category 5.
 */
export const CATEGORY = { purchase: 1, advert: 2, promotion: 3, keyword: 4, composite: 5 } as const;
export const STATUS_TABS = [
  { key: STATUS.unpaid, value: '待支付' },
  { key: STATUS.running, value: '进行中' },
  { key: STATUS.completed, value: '已完成' },
  { key: STATUS.closed, value: '已关闭' },
];
export const CATEGORY_NAMES: Record<number, string> = {
  [CATEGORY.purchase]: '课程采购',
  [CATEGORY.advert]: '广告位',
  [CATEGORY.promotion]: '推广营销',
  [CATEGORY.keyword]: '关键词引流',
  [CATEGORY.composite]: '综合服务',
};
export const FEE_RULES = [
  { key: 1, value: '按固定金额收取' },
  { key: 2, value: '按成交金额的比例收取' },
];

type Status = (typeof STATUS)[keyof typeof STATUS];

/** Copies of one package, as it was when ordered. Amounts are hundredths. */
export interface PurchasedLine {
  comboId: string;
  name: string;
  picture?: string;
  unitPrice: number;
  count: number;
  /** Its share of the order amount. */
  amount: number;
}

/** A keyword task, an advert or a promotion. */
interface MarketingItem {
  name: string;
  amount: number;
  /** 0 running, 1 completed, 2 to be paid out, 3 being processed, 4 not started, 5 closed. */
  status: number;
  /** How many people a keyword task asks for. */
  people?: number;
}

/** The goods or services of one category in an order. */
export interface OrderPart {
  category: number;
  /** 1 paid, 2 run by the platform itself. */
  orderType: number;
  /** Its own progress within a composite order; 1 is "not started". */
  progress?: number;
  goods: PurchasedLine[];
  items: MarketingItem[];
}

/** An organisation's order. With more than one part it is a composite order. */
export interface CompanyOrder {
  orderNo: string;
  /** The contract names both parties. */
  contractId: string;
  status: Status;
  parts: OrderPart[];
  /**
   * Hundredths, charged on top of the parts, so amountOf leaves it out and paymentOf adds it.
   */
  fee: number;
  /** Milliseconds. */
  createdAt: number;
  /** The service period and the invoice subject of an order placed in the app. */
  terms?: { start: string; end: string; subject: string };
}

export const amountOf = (parts: OrderPart[]) =>
  parts.flatMap(({ goods, items }) => [...goods, ...items]).reduce((sum, { amount }) => sum + amount, 0);

const COMPANY = '501';
const TRAINING = '801';
const BRAND = '802';

const INVOICE_SUBJECTS: Record<string, string[]> = {
  [TRAINING]: ['非学历教育服务*培训费', '信息技术服务*平台使用费', '鉴证咨询服务*安全咨询费'],
  [BRAND]: ['广告服务*广告发布费', '现代服务*推广服务费', '设计服务*广告设计费'],
};

type Item = [name: string, yuan: number, status: number, people?: number];

/**
 * Takes yuan and stores hundredths: 3600 becomes 360000. people stays undefined unless the item
 * gives it, as the keyword tasks do.
 */
const marketing = (category: number, orderType: number, ...items: Item[]): OrderPart => ({
  category,
  orderType,
  goods: [],
  items: items.map(([name, yuan, status, people]) => ({ name, amount: yuan * 100, status, people })),
});

/** Seeded purchases got a tenth off. */
const purchase = (packages: Package[], counts: Record<string, number>): OrderPart => ({
  category: CATEGORY.purchase,
  orderType: 1,
  items: [],
  goods: Object.entries(counts).map(([comboId, count]) => {
    // The lookup must succeed, since destructuring undefined throws. Object.entries lists
    // integer-like keys in ascending order, so { 5009: 20, 5007: 10 } yields the line for 5007
    // first.
    const {
      comboName: name,
      picUrlList,
      originalPrice: unitPrice,
    } = packages.find((one) => one.comboId === comboId)!;
    // unitPrice stays the full price and only amount has the discount, so amount isn't unitPrice
    // times count: 30 copies at 1500 give 40500, not 45000. Rounding keeps whole hundredths.
    return {
      comboId,
      name,
      picture: picUrlList[0],
      unitPrice,
      count,
      amount: Math.round(unitPrice * count * 0.9),
    };
  }),
});

/**
 * purchase isn't taken out here because the helper above already has that name.
 */
const { unpaid, running, completed, closed } = STATUS;
const { advert, promotion, keyword } = CATEGORY;

/**
 * The fee is in yuan here and is multiplied by 100 when the order is built. Everything after it is
 * collected as parts, so a row may have one part or several.
 */
type Row = [daysAgo: number, contractId: string, status: Status, feeYuan: number, ...parts: OrderPart[]];

// prettier-ignore
const rowsOf = (packages: Package[]): Row[] => [
  [2, TRAINING, unpaid, 60, purchase(packages, { 5011: 30 })],
  [3, BRAND, unpaid, 180, marketing(advert, 1, ['春季复工安全检查，安衡与你同行', 3600, 4])],
  [4, BRAND, unpaid, 75, marketing(keyword, 1, ['搜索“机床防护罩”并阅读文章', 1500, 4, 500])],
  [5, BRAND, unpaid, 100, marketing(promotion, 1, ['《一线员工的防护用品清单》图文推广', 2000, 4])],
  [8, BRAND, running, 420,
    { ...purchase(packages, { 5009: 20, 5007: 10 }), progress: 3 },
    { ...marketing(advert, 1, ['安全生产月主题横幅', 2800, 0]), progress: 2 },
    { ...marketing(promotion, 1, ['车间安全开放日短视频', 1800, 4]), progress: 1 },
    { ...marketing(keyword, 1, ['搜索“有限空间作业”并完成学习', 900, 5, 300]), progress: 4 }],
  [11, TRAINING, running, 200, purchase(packages, { 5006: 60, 5012: 15 })],
  [14, BRAND, running, 150, marketing(keyword, 1, ['搜索“机械伤害预防”并观看课程', 1800, 0, 600], ['搜索“上锁挂牌”并参与答题', 800, 2, 200], ['搜索“安衡精密”并收藏主页', 400, 3, 200])],
  [19, BRAND, running, 260, marketing(advert, 1, ['发现页横幅：守护每一双手', 3200, 0], ['看点信息流：安全光栅怎么选', 2000, 1])],
  [23, BRAND, running, 0, marketing(promotion, 2, ['园区消防宣传周公益推广', 600, 0])],
  [37, TRAINING, closed, 50, purchase(packages, { 5010: 25 })],
  [44, BRAND, completed, 130, marketing(promotion, 1, ['《冲压车间的十条铁律》图文推广', 1600, 1], ['班前会示范视频推广', 1000, 1])],
  [52, BRAND, closed, 90, marketing(advert, 1, ['开屏广告：夏季防暑', 1800, 5])],
  [58, BRAND, completed, 0, marketing(advert, 2, ['平台安全示范企业展示', 500, 1])],
  [63, BRAND, completed, 60, marketing(keyword, 1, ['搜索“叉车安全”并观看课程', 1200, 1, 400])],
  [66, BRAND, closed, 40, marketing(promotion, 1, ['高温作业提示海报推广', 800, 5])],
  [68, BRAND, closed, 30, marketing(keyword, 1, ['搜索“防暑降温”并阅读文章', 600, 5, 200])],
  [71, TRAINING, completed, 40, purchase(packages, { 5008: 6 })],
];

/** Newest first: the package, how many days ago, and who received a copy. */
// prettier-ignore
const HAND_OUTS: [comboId: string, daysAgo: number, names: string][] = [
  ['5009', 1, '顾海峰 陆文斌'],
  ['5006', 6, '沈佳怡 钱志远 朱晓彤 蒋一鸣 唐雪梅'],
  ['5012', 9, '吴国强 孙丽华'],
  ['5008', 69, '张永刚 王立新 李春生 赵明辉 徐建军 何俊'],
];

export const paymentOf = (ownerId: string, { orderNo, parts, fee }: CompanyOrder) => {
  // A single part of another category makes the whole payment marketing, so the composite order
  // counts as marketing although it contains packages.
  const isPurchase = parts.every(({ category }) => category === CATEGORY.purchase);
  return {
    ownerId,
    orderNo,
    account: 'commonAccount',
    kind: isPurchase ? 'procurement' : 'marketing',
    amount: amountOf(parts) + fee,
    describes: `订单${orderNo}`,
  } as const;
};

export function seedCompanyOrders(packages: Package[], now: number) {
  const companyOrders = rowsOf(packages).map(
    ([daysAgo, contractId, status, fee, ...parts], index): CompanyOrder => {
      // The 437 seconds per row vary the time of day. daysAgo rises down the list, so the orders
      // come out newest first.
      const createdAt = now - daysAgo * DAY - index * 437_000;
      return {
        orderNo: orderNumber(createdAt, String(9101 + index)),
        contractId,
        status,
        parts,
        fee: fee * 100,
        createdAt,
      };
    },
  );
  // Each name gets a record 83 seconds older than the one before. Hand-outs follow a paid order
  // for the same package and stay within its count: 6 copies of 5008 were bought 71 days ago and
  // went to 6 people 69 days ago.
  const handOuts = HAND_OUTS.flatMap(([comboId, daysAgo, names]) =>
    names.split(' ').map((userName, index) => ({
      companyId: COMPANY,
      comboId,
      userName,
      createTime: formatTime(now - daysAgo * DAY - index * 83_000),
    })),
  );
  // Unpaid and closed orders get no entry. The order from 19 days ago has items of 3200 and 2000
  // yuan and a fee of 260, so its payment is 546000 and its entry -546000.
  const entries = companyOrders
    .filter(({ status }) => status === running || status === completed)
    .map((order): LedgerEntry => {
      const payment = paymentOf(COMPANY, order);
      return { ...payment, amount: -payment.amount, createTime: formatTime(order.createdAt) };
    });
  return { tables: { companyOrders, handOuts, invoiceSubjects: INVOICE_SUBJECTS }, entries };
}
