/*
 * Pays cash for coins under a stricter rule than `Exchange`, refusing an empty or zero amount.
 */
import { balancePayProblem } from '../parts/amountRules';
import { CASH_TO_COINS, MoveMoney } from './MoveMoney';

export default function BalancePay() {
  // `problemOf` must follow the spread, which brings `exchangeProblem` along.
  return (
    <MoveMoney
      {...CASH_TO_COINS}
      problemOf={balancePayProblem}
      title="支付"
      heading="钱包总资产支付"
      label="支付金额"
      button="立即支付"
    />
  );
}
