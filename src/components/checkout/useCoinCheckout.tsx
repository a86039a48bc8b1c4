import { useRef, useState } from 'react';
import type { Code } from '@/base/codes';
import { emit } from '@/base/events';
import {
  getGoodsOrderListPage,
  type PayableOrder,
  type Payment,
  postGoodsOrderComboPay,
} from '@/services/goodsOrder';
import { getCoinInfo } from '@/services/topUp';
import { ACCOUNT_TYPE, getAccountDetailsByType } from '@/services/userAccount';
import { dataOf } from '@/shell/dataOf';
import { toast } from '@/shell/feedback';
import type { Dialog } from '@/shell/Overlay';
import { errorOf, useAnswer } from '@/shell/useAnswer';
import { usePresence } from '@/shell/usePresence';
import { ChargeGoldModal } from './dialogs';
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
  /** Leaves out the toast "支付成功". */
  silent?: boolean;
}

/** An order that can still be paid is minutes old, so the first page has it. */
async function findPaidOrder(orderNo: string) {
  const page = await dataOf(getGoodsOrderListPage(10, 1, ''));
  return page?.rows?.find((order) => order.orderNo === orderNo && Number(order.orderStatus) > 0);
}

/** Pays an order in Quoricoin, after a top-up if the balance is short. Render `dialogs` last in the screen. */
export function useCoinCheckout({ onPaid, onPaidIfMounted, onNotPaid, onClosed, silent }: Options = {}) {
  const sheet = useRef<Dialog<[due: Code]>>(null);
  const unpaidOrderNo = useRef<string>(undefined);
  // An order whose payment got no answer, so it may have been paid.
  const unconfirmedOrderNo = useRef<string>(undefined);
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
    unconfirmedOrderNo.current = undefined;
    sheet.current?.dismiss();
    if (!silent) toast('支付成功');
    emit('giftsChanged');
    onPaid?.(payment ?? {});
    if (isMounted()) onPaidIfMounted?.(payment ?? {});
  };

  /** Looks an unconfirmed order up, and completes the checkout if it was paid. */
  const wasPaid = async (orderNo: string) => {
    setChecking(true);
    const order = await findPaidOrder(orderNo);
    setChecking(false);
    if (order && unconfirmedOrderNo.current === orderNo) complete({ collageGroupId: order.collageGroupId });
    return !!order;
  };

  const checkOutcome = async (orderNo: string) => {
    unconfirmedOrderNo.current = orderNo;
    if (await wasPaid(orderNo)) return;
    onNotPaid?.();
    await readBalances();
  };

  const pay = async () => {
    const orderNo = unpaidOrderNo.current;
    if (!orderNo) return;
    // The first look-up may have failed along with the payment's answer.
    if (unconfirmedOrderNo.current === orderNo && (await wasPaid(orderNo))) return;
    password.ask((paymentPwd) => postGoodsOrderComboPay({ orderNo, paymentPwd }), {
      onSuccess: complete,
      onRefused: onNotPaid,
      onUnknownOutcome: () => void checkOutcome(orderNo),
    });
  };

  const onSheetClose = () => {
    if (unpaidOrderNo.current) onClosed?.();
  };

  return {
    start,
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
          onTopUp={topUp.topUp}
          onClose={onSheetClose}
        />
        {topUp.dialogs}
        {password.dialogs}
      </>
    ),
  };
}
