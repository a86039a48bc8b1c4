import { type Context, refuse } from '../core/call';
import { sumOf } from '../core/numbers';
import { MINUTE } from '../core/time';
import type { Records } from '../records';
import type { OrderLine, Price } from '../records/orders';
import type { Package } from '../records/packages';
import type { Sale } from '../records/sales';
import type { HeldSubsidy } from '../records/subsidies';
import type { User } from '../records/users';
import { requirePackage } from './items';
import { saleDiscount } from './sales';
import { usableSubsidies } from './subsidies';
import { isOrganisation } from './users';

export const MAX_COUNT = 9999;
const RESERVATION_TIME = 30 * MINUTE;

export function parseCount(text: string) {
  if (!/^[1-9]\d*$/.test(text)) refuse('数量至少为1');
  return Number(text) > MAX_COUNT ? refuse(`数量不能超过${MAX_COUNT}`) : Number(text);
}

/** Organisations have a price of their own. */
export const unitPriceOf = ({ originalPrice, comboTemplatePrice }: Package, user?: User) =>
  user && isOrganisation(user) ? originalPrice : comboTemplatePrice;

/** A sale that takes nothing off, such as a sold-out bargain, leaves an ordinary line; a group buy founds its group. */
export function priceLine(
  records: Records,
  user: User,
  comboId: string,
  count: number,
  sale?: Sale,
): OrderLine {
  const unitPrice = unitPriceOf(requirePackage(records, comboId), user);
  const activDiscount = sale ? saleDiscount(sale, user, unitPrice, count) : 0;
  const isInSale = activDiscount || sale?.offer.kind === 'group';
  return {
    comboId,
    count,
    unitPrice,
    activDiscount,
    activGoodsId: isInSale ? sale?.activGoodsId : undefined,
  };
}

/** Before any subsidy. */
export const lineTotal = ({ unitPrice, count, activDiscount }: OrderLine) =>
  unitPrice * count - activDiscount;

export const linesCoveredBy = (records: Records, { label }: HeldSubsidy, lines: OrderLine[]) =>
  lines.filter(({ comboId }) => !label || requirePackage(records, comboId).labels.includes(label));

function discountOf(records: Records, subsidy: HeldSubsidy, lines: OrderLine[]) {
  const total = sumOf(linesCoveredBy(records, subsidy, lines), lineTotal);
  if (total < (subsidy.minimum ?? 0)) return 0;
  const value = Number(subsidy.subsidyValue);
  return Number(subsidy.subsidyType) === 2
    ? total - Math.round((total * value) / 10)
    : Math.min(total, Math.round(value * 100));
}

/** The user's subsidies that take something off these lines, the best first. */
export function applicableSubsidies(context: Context, user: User, lines: OrderLine[]) {
  const discount = (subsidy: HeldSubsidy) => discountOf(context.records, subsidy, lines);
  return usableSubsidies(context, user)
    .filter(discount)
    .sort((a, b) => discount(b) - discount(a));
}

interface SubsidyChoice {
  subsidyRecordId?: string;
  /** Falls back to the best subsidy instead of none. */
  orBest?: boolean;
}

/** The one price of quotes, carts and orders: activity discounts first, then at most one subsidy. */
export function priceOf(context: Context, user: User, lines: OrderLine[], choice: SubsidyChoice = {}): Price {
  const applicable = applicableSubsidies(context, user, lines);
  const subsidy =
    applicable.find(({ subsidyRecordId }) => subsidyRecordId === choice.subsidyRecordId) ??
    (choice.orBest ? applicable[0] : undefined);
  const subsidyDiscount = subsidy ? discountOf(context.records, subsidy, lines) : 0;
  return {
    lines,
    subsidyRecordId: subsidy?.subsidyRecordId,
    subsidyDiscount,
    payable: sumOf(lines, lineTotal) - subsidyDiscount,
  };
}

/** Returns the id with which the user can order at this price. */
export function reserve({ records, now, newId }: Context, { userId }: User, price: Price) {
  const id = newId();
  records.reservations = records.reservations.filter(({ validUntil }) => now < validUntil);
  records.reservations.push({ ...price, id, userId, validUntil: now + RESERVATION_TIME });
  return id;
}

export const requireReservation = ({ records, now }: Context, { userId }: User, id: string) =>
  records.reservations.find((one) => one.id === id && one.userId === userId && now < one.validUntil) ??
  refuse('价格已失效，请重新确认');
