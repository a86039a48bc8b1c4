/*
 * Shows one of two things under the amount due: a pay button, or the top-up packages and methods
 * with a confirm button. `useTopUpChoice` holds the choice, `TopUpOptions` displays and changes
 * it, and the confirm button hands it to `onTopUp`. The comparison runs on every render, so a new
 * `info` with enough coins turns the open sheet into a paying one.
 */
import { ScrollView } from 'react-native';
import type { Code } from '@/base/codes';
import { covers } from '@/base/money';
import type { CoinInfo, CoinRule } from '@/services/topUp';
import { Button } from '@/shell/Button';
import type { Shown } from '@/shell/Overlay';
import { AmountSheet } from './AmountSheet';
import type { PayMethod } from './payMethods';
import { TopUpOptions } from './TopUpOptions';
import { useTopUpChoice } from './useTopUpChoice';

export interface CoinSheetProps {
  info?: CoinInfo;
  /** The operating-income balance. */
  income?: Code;
  busy?: boolean;
  onPay: () => void;
  onTopUp: (rule: CoinRule, method: PayMethod) => void;
}

/** Offers to pay when the balance suffices, and a top-up until then. */
export default function CoinSheet(props: CoinSheetProps & Shown<[due: Code]>) {
  const { args, info, income, busy, onPay, onTopUp, dismiss } = props;
  const [due] = args;
  // Stands before the branch because hooks must run in each render, even when only the pay button
  // shows.
  const choice = useTopUpChoice(info?.repsList, income);
  // Without a `rule` the confirm button is disabled and its title has no price; with a `coinPrice`
  // of 10 it reads 确认充值¥10.
  const { rule, method } = choice;
  return (
    <AmountSheet balance={info?.coinAccountMoney} due={due} dismiss={dismiss}>
      {covers(info?.coinAccountMoney, due) ? (
        <Button title="立即支付" size="large" busy={busy} onPress={onPay} />
      ) : (
        <>
          <ScrollView showsVerticalScrollIndicator={false}>
            <TopUpOptions choice={choice} notes={info?.content} />
          </ScrollView>
          <Button
            title={rule ? `确认充值¥${rule.coinPrice}` : '确认充值'}
            size="large"
            disabled={!rule}
            busy={busy}
            onPress={() => rule && onTopUp(rule, method)}
          />
        </>
      )}
    </AmountSheet>
  );
}
