import type { PurchaseOrderLine } from '@/services/cart';
import { type Context, listOf, refuse, type Sent, textOf } from '../core/call';
import { sumOf } from '../core/numbers';
import { MINUTE } from '../core/time';
import type { Records } from '../records';
import { CATEGORY, type CompanyOrder, paymentOf, type PurchasedLine, STATUS } from '../records/companyOrders';
import type { User } from '../records/users';
import { MIN_PURCHASE_COUNT, removeCartLines } from './cart';
import { requireContract } from './companyAccounts';
import { requireBuyer } from './companyOrders';
import { requirePackage } from './items';
import { balanceOf, debit, newOrderNo, parseAmount } from './ledger';
import { notify } from './messages';
import { MAX_COUNT, parseCount } from './pricing';

/** The threshold: the least that an order may pay, in percent of the list price. */
const LOWEST_PERCENT = 80;
const DATE = /^\d{4}-\d\d-\d\d$/;

export const listPriceOf = (lines: Pick<PurchasedLine, 'unitPrice' | 'count'>[]) =>
  sumOf(lines, ({ unitPrice, count }) => unitPrice * count);

/** Prices come from the catalogue, never from the request. */
function readLines(records: Records, sent?: Sent<PurchaseOrderLine[]>) {
  if (!listOf(sent).length) refuse('请选择要采购的套餐');
  return listOf(sent).map((line) => {
    const { comboId, comboName, picUrlList, originalPrice } = requirePackage(records, String(line.objId));
    const count = parseCount(String(line.count));
    if (count < MIN_PURCHASE_COUNT) refuse(`采购订单数量不可低于${MIN_PURCHASE_COUNT}`);
    return { comboId, name: comboName, picture: picUrlList[0], unitPrice: originalPrice, count };
  });
}

/**
 * Spreads an order amount over the lines. An amount that would pay the full list price buys more copies
 * instead; below the threshold nothing is taken off.
 */
export function pricePurchase(
  records: Records,
  user: User,
  orderAmount: string,
  sent?: Sent<PurchaseOrderLine[]>,
) {
  requireBuyer(user);
  const amount = parseAmount(orderAmount);
  const asked = readLines(records, sent);
  const threshold = (listPriceOf(asked) * LOWEST_PERCENT) / 100;
  const counted =
    amount < listPriceOf(asked)
      ? asked
      : asked.map((line) => ({
          ...line,
          count: Math.floor((line.count * amount) / threshold),
        }));
  if (counted.some(({ count }) => count > MAX_COUNT)) refuse('订单金额过大，请分多次采购');
  const listPrice = listPriceOf(counted);
  const payable = amount < threshold ? listPrice : amount;

  // Rounding the running sums makes the shares add up exactly.
  const shareOfFirst = (count: number) =>
    Math.round((payable * listPriceOf(counted.slice(0, count))) / listPrice);
  const lines = counted.map((line, index): PurchasedLine => ({
    ...line,
    amount: shareOfFirst(index + 1) - shareOfFirst(index),
  }));
  return { lines, listPrice, discount: listPrice - payable };
}

type Field =
  | 'contractId'
  | 'subject'
  | 'start'
  | 'end'
  | 'orderAmount'
  | 'ruleId'
  | 'fee'
  | 'feeRate'
  | 'totalAmount';
type Form = Record<Field, string> & { lines?: Sent<PurchaseOrderLine[]> };

/** Not rounded. A rate is a share of the deal amount, not of the order amount. */
function dealAmount(amount: number, { ruleId, fee, feeRate }: Form) {
  if (ruleId !== '1' && ruleId !== '2') refuse('请选择服务费规则');
  const text = ruleId === '1' ? fee : feeRate;
  if (!/^\d{1,9}(\.\d*)?$/.test(text)) refuse('服务费不正确');
  const value = Number(text);
  if (ruleId === '1') return amount + value * 100;
  return value > 0 && value < 100 ? (amount * 100) / (100 - value) : refuse('服务费率不正确');
}

const REPEAT_TIME = 5 * MINUTE;

const contentOf = ({ contractId, parts, fee, terms }: CompanyOrder) =>
  JSON.stringify([contractId, parts, fee, terms]);

/** An order carries no id of its own, so one that is sent again after a time-out is recognised by its content. */
const isRepeat = ({ companyOrders }: Records, order: CompanyOrder) =>
  companyOrders.some(
    (earlier) => order.createdAt - earlier.createdAt < REPEAT_TIME && contentOf(earlier) === contentOf(order),
  );

/** The organisation's balance pays at once if it can; otherwise the order is settled under its contract. */
export function placePurchaseOrder(context: Context, user: User, form: Form) {
  const { records, now } = context;
  const { contractId, subject, start, end } = form;
  const companyId = requireBuyer(user);
  requireContract(records, user, contractId);
  if (!records.invoiceSubjects[contractId]?.includes(subject)) refuse('该合同没有这个开票科目');
  if (!DATE.test(start) || !DATE.test(end) || end <= start) refuse('结束时间必须大于开始时间');

  const { lines: goods, listPrice, discount } = pricePurchase(records, user, form.orderAmount, form.lines);
  if (discount <= 0) refuse('订单金额未达到本次课程采购套餐门槛');
  const amount = listPrice - discount;
  const total = parseAmount(form.totalAmount);
  if (Math.abs(total - dealAmount(amount, form)) >= 1) refuse('成交金额有误，请重新确认');

  const isCovered = balanceOf(records, companyId, 'commonAccount') >= total;
  const order: CompanyOrder = {
    orderNo: newOrderNo(context),
    contractId,
    status: isCovered ? STATUS.running : STATUS.unpaid,
    parts: [{ category: CATEGORY.purchase, orderType: 1, goods, items: [] }],
    fee: total - amount,
    createdAt: now,
    terms: { start, end, subject },
  };
  if (isRepeat(records, order)) refuse('该订单已提交，请到订单管理查看');
  removeCartLines(
    records,
    user,
    listOf(form.lines).flatMap(({ scId }) => textOf(scId) || []),
  );
  if (isCovered) debit(context, paymentOf(companyId, order));
  records.companyOrders.unshift(order);
  notify(context, user.userId, 'purchaseOrder', {
    title: '采购订单已提交',
    content: `订单${order.orderNo}${isCovered ? '已从机构余额账户扣款' : '超出机构余额，请按合同约定付款'}。`,
  });
}

export const purchasedRow = ({ comboId, name, picture, unitPrice, count }: PurchasedLine) => ({
  goodsId: comboId,
  goodsName: name,
  goodsPicUrl: picture,
  price: unitPrice / 100,
  purchaseCount: count,
});

export const purchasedTotals = (line: PurchasedLine) => ({
  totalPrice: listPriceOf([line]) / 100,
  totalDiscountPrice: line.amount / 100,
});
