import { useState } from 'react';
import { type Code, sameCode } from '@/base/codes';
import { type Amount, covers } from '@/base/money';
import type { CoinRule } from '@/services/topUp';
import { toast } from '@/shell/feedback';
import { type PayMethod, TOP_UP_METHODS } from './payMethods';

/** The chosen coin package and pay method. `income` is the operating-income balance. */
export function useTopUpChoice(offered: CoinRule[] | null | undefined, income: Amount) {
  const [ruleId, setRuleId] = useState<Code>();
  const [wanted, setWanted] = useState<PayMethod>();
  const rules = offered ?? [];
  const rule = rules.find(({ id }) => sameCode(id, ruleId)) ?? rules[0];
  const isUnavailable = (one: PayMethod) => one === 'income' && !covers(income, rule?.coinPrice);
  // A top-up from the income may leave too little for the next one.
  const method = wanted && !isUnavailable(wanted) ? wanted : TOP_UP_METHODS[0];

  const chooseRule = ({ id, coinPrice }: CoinRule) => {
    if (method === 'income' && !covers(income, coinPrice)) return toast('经营账户余额不足！');
    setRuleId(id);
    setWanted(method);
  };
  return { rules, rule, method, income, isUnavailable, chooseRule, chooseMethod: setWanted };
}

export type TopUpChoice = ReturnType<typeof useTopUpChoice>;
