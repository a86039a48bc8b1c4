import { useRef, useState } from 'react';
import type { Code } from '@/base/codes';
import { emit } from '@/base/events';
import type { GoodsOrder, PayableOrder, Payment } from '@/services/goodsOrder';
import { getCoinInfo, hasCoinInfo } from '@/services/topUp';
import { ACCOUNT_TYPE, getAccountDetailsByType } from '@/services/userAccount';
import { Cancelled, failureText } from '@/shell/failureText';
import { spinner, toast } from '@/shell/feedback';
import { go } from '@/shell/go';
import type { Dialog } from '@/shell/Overlay';
import { errorOf, useAnswer } from '@/shell/useAnswer';
import { usePresence } from '@/shell/usePresence';
import { ChargeGoldModal } from './dialogs';
import { hasPackage, payOrder, settlePayments } from './payments';
import { usePaymentPassword } from './usePaymentPassword';
import { useTopUp } from './useTopUp';

interface Options {
  /** Always runs after the payment, even if the user has left: callbacks and events go here. */
  onPaid?: (payment: Payment) => void;
  /** For navigation: a payment can be found late, when another screen has been opened above. */
  onPaidIfFocused?: (payment: Payment) => void;
  /** A payment was refused or got no answer. */
  onNotPaid?: () => void;
  /** The user closed the sheet; the order stays unpaid. */
  onClosed?: () => void;
  /** Leaves out the toast "支付成功", unless the user has left. */
  silent?: boolean;
}

/** Pays an order in Quoricoin, after a top-up if the balance is short. Render `dialogs` last in the screen. */
export function useCoinCheckout({ onPaid, onPaidIfFocused, onNotPaid, onClosed, silent }: Options = {}) {
  const sheet = useRef<Dialog<[due: Code]>>(null);
  const unpaidOrderNo = useRef<string>(undefined);
  const closings = useRef(0);
  const coins = useAnswer(getCoinInfo, { requires: hasCoinInfo, manual: true, keepPrevious: true });
  const income = useAnswer(() => getAccountDetailsByType(ACCOUNT_TYPE.operatingIncome), {
    manual: true,
    keepOnError: true,
  });
  const [isChecking, setChecking] = useState(false);
  const password = usePaymentPassword();
  const { isFocused } = usePresence();

  /** Resolves to whether the coin balance could be read. */
  const readBalances = async () => {
    void income.reload();
    const problem = errorOf(await coins.reload());
    if (problem && isFocused()) toast(problem);
    return !problem;
  };
  const topUp = useTopUp({ onBalanceChange: readBalances });

  /** Resolves to false if the sheet can't open, as the coin balance couldn't be read. */
  const start = async ({ orderNo, payableMoney }: PayableOrder) => {
    unpaidOrderNo.current = orderNo;
    go.preload('PaymentResult');
    // The spinner keeps the order from being changed or cancelled before its sheet opens.
    const isRead = await spinner(readBalances());
    if (isRead && isFocused()) sheet.current?.show(payableMoney);
    return isRead;
  };

  const complete = ({ collageGroupId }: Payment) => {
    const payment = { collageGroupId };
    unpaidOrderNo.current = undefined;
    sheet.current?.dismiss();
    onPaid?.(payment);
    if (isFocused()) onPaidIfFocused?.(payment);
  };

  const lookUpPayments = (reordered?: Code[]) => {
    setChecking(true);
    return settlePayments(reordered).finally(() => setChecking(false));
  };

  /** Completes the checkout if its order was paid although the answer got lost. */
  const wasPaid = async () => {
    const paid = await lookUpPayments();
    const order = paid.find(({ orderNo }) => orderNo === unpaidOrderNo.current);
    if (order) complete(order);
    else if (paid.length) await readBalances();
    // Having just learnt of another payment, the user may not want to make this one.
    return paid.length > 0;
  };

  const checkOutcome = async () => {
    if (await wasPaid().catch(() => false)) return;
    onNotPaid?.();
    await readBalances();
  };

  const askPassword = () => {
    const orderNo = unpaidOrderNo.current;
    if (!orderNo) return;
    password.ask((paymentPwd) => payOrder({ orderNo, paymentPwd }), {
      onSuccess: (payment) => {
        if (!silent || !isFocused()) toast('支付成功');
        emit('giftsChanged');
        emit('ordersChanged');
        complete(payment ?? {});
      },
      onRefused: onNotPaid,
      onUnknownOutcome: () => void checkOutcome(),
    });
  };
  /** Also does nothing if the sheet or the screen was closed during the look-up. */
  const unlessPaid = (action: () => unknown) => {
    const closingsBefore = closings.current;
    return wasPaid().then(
      (isPaid) => !isPaid && isFocused() && closings.current === closingsBefore && action(),
      (error) => toast(failureText(error)),
    );
  };
  const buyCoins = (...choice: Parameters<typeof topUp.topUp>) =>
    // After a failed reading, the coins of an earlier top-up may have arrived unseen.
    unlessPaid(() => (errorOf(coins) === undefined ? topUp.topUp(...choice) : readBalances()));

  /** Call it before ordering packages. Ends the call if one of them was paid already without the user knowing. */
  const cancelIfPaid = async (packageIds: Code[]) => {
    const paid = (await lookUpPayments(packageIds)).filter((order) => hasPackage(order, packageIds));
    const isWhole = (order: GoodsOrder) => packageIds.every((id) => hasPackage(order, [id]));
    const order = paid.find(isWhole);
    if (order) complete(order);
    if (paid.length || !isFocused()) throw new Cancelled();
  };

  const onSheetClose = () => {
    closings.current += 1;
    topUp.cancel();
    if (unpaidOrderNo.current) onClosed?.();
  };

  return {
    start,
    cancelIfPaid,
    dialogs: (
      <>
        <ChargeGoldModal
          ref={sheet}
          info={coins.value}
          income={income.value?.amount}
          busy={topUp.busy || isChecking}
          onPay={() => unlessPaid(askPassword)}
          onTopUp={buyCoins}
          onClose={onSheetClose}
        />
        {topUp.dialogs}
        {password.dialogs}
      </>
    ),
  };
}
