/*
 * Keeps cart lines, prices them and turns gifts into orders. A line belongs to one of two sections
 * by `payType`, gift or enterprise purchase, and the same package may have a line in each. The
 * caller prices the selected lines first and passes the result to `cartDetails`, which shows the
 * whole cart beside those amounts. Prices are held in hundredths and divided by 100 only in the
 * returned rows.
 */
import type { CartDetails, CartLine as CartRow } from '@/services/cart';
import { type Context, refuse } from '../core/call';
import { sumOf } from '../core/numbers';
import type { Records } from '../records';
import type { CartLine, OrderLine, Price } from '../records/orders';
import type { User } from '../records/users';
import { requirePackage } from './items';
import { placeOrder } from './orders';
import { linesCoveredBy, lineTotal, parseCount, priceLine, reserve } from './pricing';
import { findSale, reductionText } from './sales';
import { findSubsidy } from './subsidies';
import { isOrganisation } from './users';

const ENTERPRISE = '1';
const GIFT = '2';
/** The fewest copies of a package in a purchase order. */
export const MIN_PURCHASE_COUNT = 5;

export const cartOf = ({ cartLines }: Records, userId?: string) =>
  cartLines.filter((line) => line.userId === userId);

export const requireCartLine = (records: Records, { userId }: User, scId: string) =>
  cartOf(records, userId).find((line) => line.scId === scId) ?? refuse('该商品已不在购物车中');

/** Without a section the account's kind decides; a count of 0 adds as few copies as can be ordered. */
export function addToCart(
  { records, newId }: Context,
  user: User,
  comboId: string,
  count: string,
  section: string,
) {
  requirePackage(records, comboId);
  const payType = section || (isOrganisation(user) ? ENTERPRISE : GIFT);
  if (payType !== ENTERPRISE && payType !== GIFT) refuse('提交的内容有误');
  const { userId } = user;
  const line = cartOf(records, userId).find((one) => one.comboId === comboId && one.payType === payType);
  // Matters only for a count of '0': a new purchase line then starts with 5 copies, while a gift
  // or an existing line gets 1 more.
  const fewest = payType === ENTERPRISE && !line ? MIN_PURCHASE_COUNT : 1;
  const added = count === '0' ? fewest : parseCount(count);
  // The sum goes through `parseCount` again, so repeated adding can't get past what it accepts for
  // a single count.
  if (line) line.count = parseCount(String(line.count + added));
  else records.cartLines.unshift({ scId: newId(), userId, comboId, count: added, payType });
}

export function removeCartLines(records: Records, user: User, scIds: string[]) {
  // Every id is looked up before anything is removed, so an unknown one leaves the cart untouched.
  // The next line assigns a new array; a reference to `cartLines` taken earlier still holds the
  // removed lines.
  const removed = scIds.map((scId) => requireCartLine(records, user, scId));
  records.cartLines = records.cartLines.filter((line) => !removed.includes(line));
}

/** Of all activities, only a full reduction applies in the cart, and only to gifts. */
function reductionOf(context: Context, { comboId, payType }: CartLine) {
  const sale = payType === GIFT ? findSale(context, comboId) : undefined;
  return sale?.offer.kind === 'reduction' ? sale : undefined;
}

const orderLineOf = (context: Context, user: User, line: CartLine): OrderLine =>
  priceLine(context.records, user, line.comboId, line.count, reductionOf(context, line));

/** The lines of these packages; with `scIds`, only those among them. Both lists are comma-separated. */
export function selectedLines(context: Context, user: User, comboIds: string, scIds: string) {
  // Ids that match nothing are skipped without a refusal, unlike in `settleCart`. A package with
  // lines in both sections yields both unless `scIds` narrows the choice.
  const selected = cartOf(context.records, user.userId).filter(
    ({ comboId, scId }) =>
      comboIds.split(',').includes(comboId) && (!scIds || scIds.split(',').includes(scId)),
  );
  const section = (payType: string) =>
    selected.filter((line) => line.payType === payType).map((line) => orderLineOf(context, user, line));
  return { gifts: section(GIFT), purchases: section(ENTERPRISE) };
}

function cartRow(context: Context, user: User, line: CartLine, giftPrice: Price): CartRow {
  const { records } = context;
  const { scId, comboId, count, payType } = line;
  const combo = requirePackage(records, comboId);
  const { unitPrice } = orderLineOf(context, user, line);
  const sale = reductionOf(context, line);

  // Spreads the subsidy over the covered lines by their totals. If a discount of 1000 covers 20000
  // and this line makes up 6000, its share is 300; over 3 copies that takes 100 off each, so a
  // unit price of 2000 is shown as 19. Purchases and gifts outside the priced selection have no
  // share.
  const subsidy = payType === GIFT ? findSubsidy(records, giftPrice.subsidyRecordId) : undefined;
  const covered = subsidy ? linesCoveredBy(records, subsidy, giftPrice.lines) : [];
  const own = covered.find((one) => one.comboId === comboId);
  const share = own ? (giftPrice.subsidyDiscount * lineTotal(own)) / sumOf(covered, lineTotal) : 0;
  return {
    scId,
    goodsId: comboId,
    goodsName: combo.comboName,
    goodsPicUrl: combo.picUrlList[0],
    payCount: count,
    comboType: payType === ENTERPRISE ? 2 : 1,
    goodsMoney: Math.round(unitPrice - share / count) / 100,
    basePrice: unitPrice / 100,
    subsidyId: (own && subsidy?.subsidyId) ?? null,
    activId: sale?.activId,
    activSign: sale && '满减',
    discountDesc: sale ? reductionText(sale) : '',
    originalPrice: combo.originalPrice / 100,
    comboTemplatePrice: combo.comboTemplatePrice / 100,
  };
}

/** Every line, and the amounts of the selected ones. Reserves the price of the gifts. */
export function cartDetails(
  context: Context,
  user: User,
  giftPrice: Price,
  purchases: OrderLine[],
): CartDetails {
  // The list holds all lines of the section, whereas the payable amount covers only the selected
  // ones.
  const section = (payType: string, payable: number) => ({
    list: cartOf(context.records, user.userId)
      .filter((line) => line.payType === payType)
      .map((line) => cartRow(context, user, line, giftPrice)),
    payableMoney: payable / 100,
  });
  const { lines, subsidyDiscount, subsidyRecordId } = giftPrice;
  const activDiscount = sumOf(lines, (line) => line.activDiscount);
  const payable = giftPrice.payable + sumOf(purchases, lineTotal);
  // The base total adds the discounts back: 9000 payable with 500 and 1000 off gives 105. Without
  // gift lines nothing is reserved and the reservation id is empty.
  return {
    purchaseCart: section(ENTERPRISE, sumOf(purchases, lineTotal)),
    goodsCart: section(GIFT, giftPrice.payable),
    payableMoney: payable / 100,
    totalDiscount: (activDiscount + subsidyDiscount) / 100,
    subsidyDiscount: subsidyDiscount / 100,
    activDiscount: activDiscount / 100,
    baseTotalMoney: (payable + activDiscount + subsidyDiscount) / 100,
    subsidyId: findSubsidy(context.records, subsidyRecordId)?.subsidyId ?? null,
    subsidyRecordId: subsidyRecordId ?? null,
    reservationOrderId: lines.length ? reserve(context, user, giftPrice) : '',
  };
}

/** Turns gift lines into one unpaid order. */
export function settleCart(context: Context, user: User, scIds: string[], reservationId: string) {
  // Repeated ids are merged, since otherwise the same line would be ordered twice.
  const lines = [...new Set(scIds)].map((scId) => requireCartLine(context.records, user, scId));
  if (lines.some(({ payType }) => payType !== GIFT)) refuse('企业定制课请发起采购单');
  const order = placeOrder(context, user, {
    lines: lines.map((line) => orderLineOf(context, user, line)),
    reservationId,
    asGift: true,
  });
  // Comes after `placeOrder`, so a refused order leaves the cart as it was.
  removeCartLines(context.records, user, scIds);
  return order;
}
