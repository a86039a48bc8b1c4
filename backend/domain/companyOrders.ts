import { type Context, refuse } from '../core/call';
import { sumOf } from '../core/numbers';
import { formatDate, formatTime } from '../core/time';
import type { Records } from '../records';
import { amountOf, CATEGORY, type CompanyOrder, type OrderPart, STATUS } from '../records/companyOrders';
import type { User } from '../records/users';
import { contractsOf, requireCompany } from './companyAccounts';
import { requireRight } from './users';

/** Only an organisation's buyers may place and read its orders. */
export function requireBuyer(user: User) {
  requireRight(user, 'purchaseOrder');
  return requireCompany(user);
}

const categoryOf = ({ parts }: CompanyOrder) => (parts.length > 1 ? CATEGORY.composite : parts[0]!.category);

/** A running order is complete once its service period has ended. */
const statusOf = ({ status, terms }: CompanyOrder, now: number) =>
  status === STATUS.running && terms && formatDate(now) > terms.end ? STATUS.completed : status;

/** Copies of packages, people for keyword tasks, else the number of items. */
export const quantityOf = (parts: OrderPart[]) =>
  sumOf(
    parts,
    ({ goods, items }) => sumOf(goods, ({ count }) => count) + sumOf(items, ({ people = 1 }) => people),
  );

/** The orders of the user's organisation, newest first, with the fields that all answers share. */
function ordersOf({ records, now }: Context, user: User) {
  const contracts = contractsOf(records, user);
  return records.companyOrders.flatMap((order) => {
    const contract = contracts.find(({ id }) => id === order.contractId);
    if (!contract) return [];
    const { parts, fee } = order;
    const summary = {
      orderNo: order.orderNo,
      orderStatus: statusOf(order, now),
      orderCategory: categoryOf(order),
      orderType: parts[0]!.orderType,
      contractNo: contract.contractNo,
      companyNameA: contract.companyNameA,
      companyNameB: contract.companyNameB,
      createTime: formatTime(order.createdAt),
      orderAmount: amountOf(parts) / 100,
      fee: fee / 100,
      totalAmount: (amountOf(parts) + fee) / 100,
    };
    return { summary, parts };
  });
}

/** An empty value matches everything. */
interface Filter {
  category: string | number;
  status: string;
  /** Part of the number, of a party's name, or of the name of something that was ordered. */
  text?: string;
}

export function findCompanyOrders(context: Context, user: User, { category, status, text = '' }: Filter) {
  requireBuyer(user);
  return ordersOf(context, user).filter(({ summary, parts }) => {
    const names = parts.flatMap(({ goods, items }) => [...goods, ...items].map(({ name }) => name));
    return (
      (!category || summary.orderCategory === Number(category)) &&
      (!status || summary.orderStatus === Number(status)) &&
      [summary.orderNo, summary.companyNameA, summary.companyNameB, ...names].some((one) =>
        one.includes(text.trim()),
      )
    );
  });
}

export function requireCompanyOrder(context: Context, user: User, orderNo: string) {
  requireBuyer(user);
  return ordersOf(context, user).find(({ summary }) => summary.orderNo === orderNo) ?? refuse('该订单不存在');
}

/** A composite order's parts are asked for by the composite's own number. */
export function requirePart(context: Context, user: User, orderNo: string, category: number) {
  const { summary, parts } = requireCompanyOrder(context, user, orderNo);
  return { summary, part: parts.find((one) => one.category === category) ?? refuse('该订单不存在') };
}

export function handOutsOf({ handOuts }: Records, user: User) {
  const companyId = requireCompany(user);
  return handOuts.filter((one) => one.companyId === companyId);
}

/** Every package of the orders that aren't closed, at its latest price. Any member may see them. */
export function purchasedPackages(context: Context, user: User) {
  const handOuts = handOutsOf(context.records, user);
  const lines = ordersOf(context, user)
    .filter(({ summary }) => summary.orderStatus !== STATUS.closed)
    .flatMap(({ parts }) => parts.flatMap(({ goods }) => goods));
  return [...new Set(lines.map(({ comboId }) => comboId))].map((id) => {
    const own = lines.filter(({ comboId }) => comboId === id);
    const count = sumOf(own, (line) => line.count);
    return { ...own[0]!, count, left: count - handOuts.filter(({ comboId }) => comboId === id).length };
  });
}
