import { useRef, useState } from 'react';
import { type Code, sameCode } from '@/base/codes';
import { emit } from '@/base/events';
import type { GoodsOrder, PayableOrder, Payment } from '@/services/goodsOrder';
import { getCoinInfo } from '@/services/topUp';
import { ACCOUNT_TYPE, getAccountDetailsByType } from '@/services/userAccount';
import { Cancelled, failureText } from '@/shell/failureText';
import { toast } from '@/shell/feedback';
import type { Dialog } from '@/shell/Overlay';
import { errorOf, useAnswer } from '@/shell/useAnswer';
import { usePresence } from '@/shell/usePresence';
import { ChargeGoldModal } from './dialogs';
import { findPaidOrders, payOrder } from './payments';
import { usePaymentPassword } from './usePaymentPassword';
import { useTopUp } from './useTopUp';

interface Options {
  /** Always runs after the payment, even if the user has left: callbacks and events go here. */
  onPaid?: (payment: Payment) => void;
  /** For navigation. */
  onPaidIfMounted?: (payment: Payment) => void;
  /** A payment was refused or got no answer. */
  onNotPaid?: () => void;
  /** The user closed the sheet; the order stays unpaid. */
  onClosed?: () => void;
  /** Leaves out the toast "支付成功", unless the user has left. */
  silent?: boolean;
}

/** Pays an order in Quoricoin, after a top-up if the balance is short. Render `dialogs` last in the screen. */
export function useCoinCheckout({ onPaid, onPaidIfMounted, onNotPaid, onClosed, silent }: Options = {}) {
  const sheet = useRef<Dialog<[due: Code]>>(null);
  const unpaidOrderNo = useRef<string>(undefined);
  const coins = useAnswer(getCoinInfo, { manual: true, keepPrevious: true });
  const income = useAnswer(() => getAccountDetailsByType(ACCOUNT_TYPE.operatingIncome), {
    manual: true,
    keepOnError: true,
  });
  const [isOpening, setOpening] = useState(false);
  const [isChecking, setChecking] = useState(false);
  const password = usePaymentPassword();
  const { isMounted, isFocused } = usePresence();

  /** Resolves to whether the coin balance could be read. */
  const readBalances = async () => {
    void income.reload();
    const problem = errorOf(await coins.reload());
    if (problem && isFocused()) toast(problem);
    return !problem;
  };
  const topUp = useTopUp({ onBalanceChange: readBalances });
  const buyCoins = (...choice: Parameters<typeof topUp.topUp>) => {
    // After a failed reading, the coins of an earlier top-up may have arrived unseen.
    void (errorOf(coins) === undefined ? topUp.topUp(...choice) : readBalances());
  };

  const start = async ({ orderNo, payableMoney }: PayableOrder) => {
    unpaidOrderNo.current = orderNo;
    setOpening(true);
    const isRead = await readBalances();
    // A tap on another order has taken over meanwhile.
    if (unpaidOrderNo.current !== orderNo) return;
    setOpening(false);
    if (isRead && isFocused()) sheet.current?.show(payableMoney);
  };

  const complete = (payment: Payment | null) => {
    unpaidOrderNo.current = undefined;
    sheet.current?.dismiss();
    if (!silent || !isMounted()) toast('支付成功');
    emit('giftsChanged');
    onPaid?.(payment ?? {});
    if (isMounted()) onPaidIfMounted?.(payment ?? {});
  };

  /** Completes the checkout if such an order was paid by a payment whose answer got lost. */
  const wasPaid = async (isMatch: (order: GoodsOrder) => boolean) => {
    setChecking(true);
    const orders = await findPaidOrders().finally(() => setChecking(false));
    const order = orders.find(isMatch);
    if (order) complete({ collageGroupId: order.collageGroupId });
    return !!order;
  };
  const isCurrent = ({ orderNo }: GoodsOrder) => orderNo === unpaidOrderNo.current;

  const checkOutcome = async () => {
    if (await wasPaid(isCurrent).catch(() => false)) return;
    onNotPaid?.();
    await readBalances();
  };

  const askPassword = () => {
    const orderNo = unpaidOrderNo.current;
    if (!orderNo) return;
    password.ask((paymentPwd) => payOrder({ orderNo, paymentPwd }), {
      onSuccess: complete,
      onRefused: onNotPaid,
      onUnknownOutcome: () => void checkOutcome(),
    });
  };
  const pay = () =>
    wasPaid(isCurrent).then(
      (isPaid) => isPaid || askPassword(),
      (error) => toast(failureText(error)),
    );

  /** Call it before ordering packages. If they were paid already without the user knowing, it ends the call. */
  const cancelIfPaid = async (packageIds: Code[]) => {
    const hasAll = ({ goodsList }: GoodsOrder) =>
      packageIds.every((id) => goodsList?.some(({ goodsId }) => sameCode(goodsId, id)));
    const isPaid = await wasPaid(hasAll);
    if (isPaid) toast('该订单已支付');
    if (isPaid || !isFocused()) throw new Cancelled();
  };

  const onSheetClose = () => {
    topUp.cancel();
    if (unpaidOrderNo.current) onClosed?.();
  };

  return {
    start,
    cancelIfPaid,
    /** The balance is being read, before the sheet opens. */
    busy: isOpening,
    dialogs: (
      <>
        <ChargeGoldModal
          ref={sheet}
          info={coins.value}
          income={income.value?.amount}
          busy={topUp.busy || isChecking}
          onPay={pay}
          onTopUp={buyCoins}
          onClose={onSheetClose}
        />
        {topUp.dialogs}
        {password.dialogs}
      </>
    ),
  };
}
