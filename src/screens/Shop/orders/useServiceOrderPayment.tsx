/*
 * Reads the account, opens a sheet to choose the way of paying, and then pays with a password or
 * through a payment vendor. `start` stores the order number and whether a password exists; `pay`
 * reads both when the sheet is confirmed, so `start` must have run first. Outcomes that may have
 * changed the order emit `serviceOrdersChanged`, which reloads the list.
 */
import { useRef, useState } from 'react';
import { sameCode } from '@/base/codes';
import { emit } from '@/base/events';
import type { Amount } from '@/base/money';
import { PAYMENT_TYPES, PaymentModal } from '@/components/checkout/payMethodDialogs';
import { usePaymentPassword } from '@/components/checkout/usePaymentPassword';
import { useVendorPayment } from '@/components/checkout/useVendorPayment';
import { postPayPayInfo, type ServeOrderRecord } from '@/services/life';
import { getAccount } from '@/services/userAccount';
import type { Dialog } from '@/shell/Overlay';
import { useSubmit } from '@/shell/useSubmit';

const reloadList = () => emit('serviceOrdersChanged');

/** Pays a service order by balance, WeChat or Alipay. Render `dialogs` last in the screen. */
export function useServiceOrderPayment() {
  const sheet = useRef<Dialog<[balance: Amount, amount: Amount]>>(null);
  const [orderNo, setOrderNo] = useState('');
  const [hasPassword, setHasPassword] = useState(false);
  const password = usePaymentPassword({ onPasswordSet: () => setHasPassword(true) });
  const vendor = useVendorPayment();
  const readAccount = useSubmit();
  const closeSheet = () => sheet.current?.dismiss();

  const start = (order: ServeOrderRecord) => {
    // Set inside the call: a tap on another row is ignored while it runs, and must not swap the order.
    const call = () => {
      setOrderNo(order.orderNo);
      return getAccount();
    };
    void readAccount(call, {
      requires: (account) => account,
      onSuccessIfMounted: ({ balanceAmount, isPaymentPwd }) => {
        setHasPassword(sameCode(isPaymentPwd, 1));
        sheet.current?.show(balanceAmount, order.amount);
      },
    });
  };

  // `position` is an index into `PAYMENT_TYPES` and must lie within it; the `!` merely tells the
  // compiler so.
  const pay = (position: number) => {
    const paymentType = PAYMENT_TYPES[position]!;
    if (paymentType !== 'yue') {
      return void vendor.pay(() => postPayPayInfo({ orderNo, paymentType }), {
        closeSheet,
        onReturn: reloadList,
      });
    }
    // Without a password the sheet stays: the user sets one first, `onPasswordSet` records it, and
    // confirming the sheet again closes it and asks for the password to pay.
    if (hasPassword) closeSheet();
    password.ask((paymentPwd) => postPayPayInfo({ orderNo, paymentPwd, paymentType }), {
      hasPassword,
      keepDigits: true,
      done: '支付成功',
      onSuccess: reloadList,
      onUnknownOutcome: reloadList,
    });
  };

  // Closing the sheet calls `vendor.cancel`, so a payment still being prepared does not go on to
  // open the vendor's app.
  return {
    start,
    busyOrderNo: readAccount.busy ? orderNo : undefined,
    dialogs: (
      <>
        <PaymentModal ref={sheet} quite={pay} busy={vendor.busy} onClose={vendor.cancel} />
        {password.dialogs}
      </>
    ),
  };
}
