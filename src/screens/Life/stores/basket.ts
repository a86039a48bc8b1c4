import type { Code } from '@/base/codes';
import { addMoney, subtractMoney } from '@/base/money';
import type { ServeItem } from '@/services/life';

/** The chosen services, in the order of choosing, and their sum as it is shown. */
export interface Basket {
  ids: Code[];
  sum: Code;
}

export const EMPTY_BASKET: Basket = { ids: [], sum: 0 };

const decimals = (amount: Code) => String(amount).split('.')[1]?.length ?? 0;

/** Adding drops the sum's trailing zeros; removing keeps the decimals of the longer operand. */
export function toggleService({ ids, sum }: Basket, { serveId, price }: ServeItem): Basket {
  if (!ids.includes(serveId)) return { ids: [...ids, serveId], sum: Number(addMoney(sum, price)) };
  return {
    ids: ids.filter((id) => id !== serveId),
    sum: Number(subtractMoney(sum, price)).toFixed(Math.max(decimals(sum), decimals(price))),
  };
}
