/*
 * Works in two steps: the typed amount becomes an order, then a sheet asks for the payment method.
 * The order number waits in state between them, and `pay` sends it along with the chosen method.
 * Once paid, the screen closes and the opener is called back.
 */
import { useEffect, useRef, useState } from 'react';
import type { Amount } from '@/base/money';
import { PAYMENT_TYPES, RechargeModal } from '@/components/checkout/payMethodDialogs';
import { useVendorPayment } from '@/components/checkout/useVendorPayment';
import { wechat } from '@/platform/wechat';
import { getOrderAddOrder, postTopUpPay } from '@/services/topUp';
import { ask, toast } from '@/shell/feedback';
import { useClose, useParams } from '@/shell/go';
import type { Dialog } from '@/shell/Overlay';
import { useSubmit } from '@/shell/useSubmit';
import { AmountPanel } from '../parts/AmountPanel';
import { MainButton, WalletPage } from '../parts/WalletPage';

/** Tops up the cash balance by a typed amount. */
export default function Recharge() {
  const { callBack } = useParams<'Recharge'>();
  const close = useClose();
  const [money, setMoney] = useState('');
  const [orderNo, setOrderNo] = useState('');
  const methods = useRef<Dialog<[amount: Amount]>>(null);
  const submit = useSubmit();
  const vendor = useVendorPayment();

  // The return value of `onRequest` becomes the effect's cleanup. The empty list registers the
  // listener once per mount, and each request is shown as JSON in a dialog.
  useEffect(() => wechat.onRequest((request) => void ask(JSON.stringify(request), undefined, '确定')), []);

  const order = () => {
    if (!money) return toast('请输入金额');
    return submit(() => getOrderAddOrder(money), {
      // Without a number the later payment couldn't name its order.
      requires: (created) => created.orderNo,
      onSuccessIfMounted: (created) => {
        setOrderNo(created.orderNo);
        methods.current?.show(money);
      },
    });
  };

  // Position 0 stands for entry 1 of `PAYMENT_TYPES`. The `!` relies on the sheet offering no
  // position without an entry, so the two must be changed together.
  const pay = (position: number) =>
    vendor.pay(() => postTopUpPay({ orderNo, paymentType: PAYMENT_TYPES[position + 1]! }), {
      closeSheet: () => methods.current?.dismiss(),
      onPaid: () => {
        close();
        callBack?.();
      },
    });

  return (
    <WalletPage
      title="充值"
      fixed={<RechargeModal ref={methods} busy={vendor.busy} quite={pay} onClose={vendor.cancel} />}
    >
      <AmountPanel label="充值金额" value={money} onChange={setMoney} />
      <MainButton title="确认充值" busy={submit.busy || vendor.busy} onPress={order} />
    </WalletPage>
  );
}
