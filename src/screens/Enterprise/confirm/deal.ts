import { sameCode } from '@/base/codes';
import { addMoney, type Amount, roundMoney } from '@/base/money';
import type { ServiceFeeRule } from '@/services/companyContract';

const RULES = { fee: 1, rate: 2 };
const DECIMAL = /^\d+(\.\d*)?$/;

export const isFee = (rule?: ServiceFeeRule) => sameCode(rule?.key, RULES.fee);
export const isRate = (rule?: ServiceFeeRule) => sameCode(rule?.key, RULES.rate);

/** Why the typed fee or rate can't be sent. */
export function feeProblem(text: string, asRate: boolean) {
  if (!DECIMAL.test(text)) return '只支持输入数字';
  if (!asRate) return undefined;
  if (Number(text) >= 100) return '费率不能超过100%';
  return Number(text) > 0 ? undefined : '费率必须大于0';
}

/** The order amount with its service fee; a rate is a share of the result. An unusable text adds nothing. */
export function dealAmount(orderPrice: Amount, text: string, asRate: boolean) {
  if (feeProblem(text, asRate)) return Number(roundMoney(orderPrice));
  return Number(
    asRate ? roundMoney((100 * Number(orderPrice)) / (100 - Number(text))) : addMoney(orderPrice, text),
  );
}
