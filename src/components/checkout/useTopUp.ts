/*
 * Buys a coin package in two steps: `topUp` gets an order number from the server, then `pay`
 * settles it by in-app purchase, from the operating income behind the payment password, or through
 * a vendor's app. The routes report through `onBalanceChange`, also when the outcome is unknown,
 * since money may have moved. Income orders without an answer sit in a map outside the hook, so a
 * later mount can pay the same order again instead of creating a second one.
 */
import { useEffect, useEffectEvent } from 'react';
import { identity } from '@/base/session';
import { Theme } from '@/base/theme';
import { type CoinRule, getAddOrderNew, postTopUpPayNew } from '@/services/topUp';
import { getCoinRecord } from '@/services/userAccount';
import { spinner, toast } from '@/shell/feedback';
import { pageOf } from '@/shell/pageOf';
import { REPEAT_TIME, sendOnce } from '@/shell/sendOnce';
import { setValue } from '@/shell/traces';
import { usePresence } from '@/shell/usePresence';
import { useSubmit } from '@/shell/useSubmit';
import { PAYMENT_TYPE, type PayMethod } from './payMethods';
import { buyInApp, resendReceipts } from './receipts';
import { usePaymentPassword } from './usePaymentPassword';
import { useVendorPayment } from './useVendorPayment';

const TOPPED_UP = '充值成功';
const IN_APP_TOASTS = { credited: TOPPED_UP, notCredited: '充值失败', notBought: '购买失败' };

/** Orders paid from the income without an answer, by buyer and rule. Buying the same again pays the same order. */
const unanswered = new Map<string, { orderNo: string; until: number }>();
const keyOf = (rule: CoinRule) => `${identity()} ${rule.id}`;

interface Options {
  /** The balance may have changed: read it again. */
  onBalanceChange: () => void;
  /** The toasts after WeChat and Alipay. */
  paid?: string;
  failed?: string;
}

/** Buys Quoricoin. Render `dialogs` last in the screen. */
export function useTopUp({ onBalanceChange, paid = TOPPED_UP, failed = '充值失败' }: Options) {
  const submit = useSubmit();
  const vendor = useVendorPayment();
  const password = usePaymentPassword();
  const { isFocused } = usePresence();

  // Lets the effect run once per mount and still call the callback of the latest render.
  const onLateCredit = useEffectEvent(onBalanceChange);
  useEffect(() => {
    if (Theme.isIOS) resendReceipts().then((isCredited) => isCredited && onLateCredit(), console.debug);
  }, []);

  const payInApp = async (orderNo: string, rule: CoinRule) => {
    // If the App Store step throws, the stored order survives, so `resendReceipts` can still match
    // a purchase that turns up later.
    const outcome = await spinner(buyInApp(orderNo, String(rule.id))).catch(() => 'notBought' as const);
    toast(IN_APP_TOASTS[outcome]);
    onBalanceChange();
  };

  const pay = (orderNo: string, rule: CoinRule, method: PayMethod) => {
    const body = { orderNo, paymentType: PAYMENT_TYPE[method] };
    if (method === 'apple') return payInApp(orderNo, rule);
    if (method === 'income') {
      const credit = setValue(async () => {
        const records = await pageOf(getCoinRecord(10, 1));
        return records.find((record) => record.orderNo === orderNo)?.orderNo ?? null;
      });
      const payFromIncome = async (paymentPwd: string) => {
        const key = keyOf(rule);
        const isRepeat = unanswered.get(key)?.orderNo === orderNo;
        // A repeat first looks for its order in the coin records. If it is there, the earlier try
        // went through, and a made-up success answer completes the dialog without paying again. If
        // the records can't be read, the payment is sent anyway.
        if (isRepeat && (await credit.read().catch(() => null))) {
          unanswered.delete(key);
          return { returnCode: '0000', message: '', data: {} };
        }
        const remember = () => unanswered.set(key, { orderNo, until: Date.now() + REPEAT_TIME });
        // Set before sending, so that a top-up begun while the answer is outstanding reuses this
        // order. An error sets it again and restarts the window: sent at 0 s and failed at 20 s,
        // it ends at 20 s plus `REPEAT_TIME`.
        if (!isRepeat) remember();
        const answer = await sendOnce(postTopUpPayNew, { ...body, paymentPwd }, credit).catch((error) => {
          remember();
          throw error;
        });
        // A refused second try doesn't say what became of the first.
        if (answer.returnCode === '0000' || !isRepeat) unanswered.delete(key);
        return answer;
      };
      return password.ask(payFromIncome, {
        done: TOPPED_UP,
        onSuccess: onBalanceChange,
        onUnknownOutcome: onBalanceChange,
      });
    }
    return vendor.pay(() => postTopUpPayNew(body), { paid, failed, onReturn: onBalanceChange });
  };

  const topUp = async (rule: CoinRule, method: PayMethod) => {
    // An expired entry is ignored here, and the next income payment under the same key overwrites
    // it.
    const earlier = method === 'income' && unanswered.get(keyOf(rule));
    if (earlier && Date.now() < earlier.until) return void pay(earlier.orderNo, rule, method);
    await submit(() => getAddOrderNew(rule.id), {
      spinner: true,
      failed: '系统异常',
      requires: ({ orderNo }) => orderNo,
      onSuccess: ({ orderNo }) => {
        // If the user has left by the time the order exists, it stays unpaid.
        if (isFocused()) void pay(orderNo, rule, method);
      },
    });
  };

  return {
    topUp,
    cancel: vendor.cancel,
    busy: submit.busy || vendor.busy,
    dialogs: password.dialogs,
  };
}
