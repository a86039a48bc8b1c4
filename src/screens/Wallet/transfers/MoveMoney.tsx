/*
 * Provides one form for several moves of money. A `Move` brings the balance to read, the check,
 * the request and the messages, and each screen spreads a preset into the form with its own texts.
 * A press checks the text and sends it through `sendOnce`, together with a way to recognise the
 * move in the account records. Success calls the opener back and closes the form; an unknown
 * outcome keeps it open and locks the button until the balance has been read again.
 */
import { type ReactNode, useState } from 'react';
import type { Amount } from '@/base/money';
import type { Answer } from '@/services/request';
import {
  ACCOUNT_TYPE,
  getAccountByType,
  getBalanceToCoin,
  getManageCoinAccountRolloff,
  getWithdrawShowMsg,
} from '@/services/userAccount';
import { toast } from '@/shell/feedback';
import { useClose, useParams } from '@/shell/go';
import { mapData } from '@/shell/mapData';
import { sendOnce } from '@/shell/sendOnce';
import { useSubmit } from '@/shell/useSubmit';
import { type AmountLabels, AmountPanel } from '../parts/AmountPanel';
import { exchangeProblem, transferOutProblem } from '../parts/amountRules';
import { useBalances } from '../parts/balances';
import { MainButton, RetryPanel, WalletPage } from '../parts/WalletPage';
import { newMove, OPERATION } from '../records/records';

/** A way to move money between two of the user's accounts. */
interface Move {
  /** The balance of the account that pays. */
  readAvailable: () => Promise<Answer<{ amount: Amount } | null>>;
  /** "全部" shows the spinner. */
  spinnerOnAll?: boolean;
  /**
   * Returns the message to show, or undefined if the amount may be sent.
   */
  problemOf: (text: string) => string | undefined;
  send: (money: string) => Promise<Answer>;
  /** Its kind in the records. */
  operation: number;
  done: string;
  failed?: string;
}

export const COINS_TO_INCOME: Move = {
  readAvailable: () => getAccountByType(ACCOUNT_TYPE.earnedCoins),
  problemOf: transferOutProblem,
  send: getManageCoinAccountRolloff,
  operation: OPERATION.transferOut,
  done: '转出成功',
  failed: '转出失败',
};

export const CASH_TO_COINS: Move = {
  // Renames `balance` to `amount`, so that the form can read both presets alike.
  readAvailable: () => mapData(getWithdrawShowMsg(), ({ balance }) => ({ amount: balance })),
  spinnerOnAll: true,
  problemOf: exchangeProblem,
  send: getBalanceToCoin,
  operation: OPERATION.exchange,
  done: '兑换成功',
};

interface Props extends AmountLabels, Move {
  title: string;
  button: string;
  /** Below the button. */
  children?: ReactNode;
}

/** A transfer form. The available amount shows beside its `label`; without one, only after an unknown outcome. */
export function MoveMoney({ title, heading, label, coin, button, children, ...move }: Props) {
  // Typed after one route, though other routes render this form too; `callBack` is all that is
  // read.
  const { callBack } = useParams<'TransferOut'>();
  const close = useClose();
  const [money, setMoney] = useState('');
  const available = useBalances(move.readAvailable, !!label);
  const submit = useSubmit();
  const hint = `最多可转出${available.value?.amount ?? ''}元`;

  // Asks for the balance anew, since a form without a `label` may not have read it yet. `money`
  // keeps the text from the moment of the press: if the field was empty then and holds 50 when the
  // answer arrives, the two differ and 50 stays.
  const fillAll = () =>
    submit(move.readAvailable, {
      key: 'all',
      spinner: move.spinnerOnAll,
      keepKeyboard: true,
      requires: ({ amount }) => amount != null,
      // What was typed meanwhile stays.
      onSuccessIfMounted: (balance) =>
        setMoney((typed) => (typed === money ? String(balance?.amount) : typed)),
    });

  const send = () => {
    const problem = move.problemOf(money);
    if (problem) return toast(problem);
    // Recognises the record by its kind and its amount in cents, and yields its order number.
    const newRecord = newMove(move.operation, money, (orderNo) => orderNo);
    return submit(() => sendOnce(move.send, money, newRecord), {
      spinner: true,
      done: move.done,
      failed: move.failed,
      // Also runs when the user has already left, so the wallet behind can update; only closing
      // needs the form to be mounted.
      onSuccess: () => callBack?.(),
      onSuccessIfMounted: close,
      // The money may have moved, so the known balance no longer counts. `invalidate` makes it
      // stale, which disables the button until a new one is read, and the opener is called back as
      // after a success.
      onUnknownOutcome: () => {
        available.invalidate();
        callBack?.();
      },
    });
  };

  return (
    <WalletPage title={title}>
      <RetryPanel answer={available} />
      <AmountPanel
        heading={heading}
        label={label}
        coin={coin}
        hint={hint}
        footnote={!label && available.value ? hint : undefined}
        value={money}
        onChange={setMoney}
        onAll={fillAll}
      />
      <MainButton title={button} disabled={available.isStale} onPress={send} />
      {children}
    </WalletPage>
  );
}
