/*
 * Moves earned coins to the operating income, showing the available amount beside the label.
 */
import { COINS_TO_INCOME, MoveMoney } from './MoveMoney';

export default function TransferOut() {
  return (
    <MoveMoney
      {...COINS_TO_INCOME}
      title="转出"
      heading="转出到经营收益"
      label="转出金额"
      button="确认转出"
    />
  );
}
