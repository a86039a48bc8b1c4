import { useRef } from 'react';
import { AppState } from 'react-native';
import { alipay } from '@/platform/alipay';
import type { Outcome } from '@/platform/outcome';
import { wechat } from '@/platform/wechat';
import { type Answer, RequestFailure } from '@/services/request';
import type { VendorOrder } from '@/services/topUp';
import { Cancelled, UNEXPECTED_ANSWER } from '@/shell/failureText';
import { toast } from '@/shell/feedback';
import { useSubmit } from '@/shell/useSubmit';

/** The order's shape tells the vendor. */
const isForAlipay = (order: VendorOrder): order is string | { info: string } =>
  typeof order === 'string' || 'info' in order;

/** The text by which the vendor finds the payment. */
function paymentOf(order: VendorOrder) {
  if (!isForAlipay(order)) return order.prepayid;
  return typeof order === 'string' ? order : order.info;
}

/** Only in WeChat does cancelling not count as a failure. */
async function openVendor(order: VendorOrder): Promise<Outcome> {
  if (isForAlipay(order)) {
    const outcome = await alipay.pay(paymentOf(order));
    return outcome === 'done' ? outcome : 'failed';
  }
  return wechat.pay({
    partnerId: order.partnerid,
    prepayId: order.prepayid,
    nonceStr: order.nonceStr ?? order.noncestr ?? '',
    timeStamp: order.timeStamp ?? order.timestamp ?? '',
    package: order.package,
    sign: order.sign,
  });
}

/** An SDK never answers if the user switches back by hand, so coming to the foreground ends the wait too. */
const answerOrReturn = (answer: Promise<void>) =>
  new Promise<'answered' | 'returned'>((resolve) => {
    const end = (how: 'answered' | 'returned') => {
      subscription.remove();
      resolve(how);
    };
    const subscription = AppState.addEventListener(
      'change',
      (state) => state === 'active' && end('returned'),
    );
    void answer.then(() => end('answered'));
  });

interface Options {
  /** The toasts for the vendor's answer. */
  paid?: string;
  failed?: string;
  /** Closes the dialog that started the payment: before WeChat opens, or once Alipay has answered. */
  closeSheet?: () => void;
  onPaid?: () => void;
  /** After every outcome that may have moved money, whatever the SDK said: re-read the balance or order. */
  onReturn?: () => void;
}

/** Pays through WeChat or Alipay, one payment at a time. `request` gets the vendor's order from the server. */
export function useVendorPayment() {
  const submit = useSubmit();
  const isCancelled = useRef(false);

  const pay = (request: () => Promise<Answer<VendorOrder | null>>, options: Options = {}) => {
    const { paid = '支付成功', failed = '支付失败', closeSheet, onPaid, onReturn } = options;
    const report = (outcome: Outcome) => {
      if (outcome !== 'cancelled') toast(outcome === 'done' ? paid : failed);
      if (outcome === 'done') onPaid?.();
      onReturn?.();
    };
    const send = async () => {
      isCancelled.current = false;
      const answer = await request();
      if (answer.returnCode !== '0000') return answer;
      if (!answer.data || !paymentOf(answer.data)) throw new RequestFailure(UNEXPECTED_ANSWER);
      submit.cancelIfLeft();
      if (isCancelled.current) throw new Cancelled();
      const isAlipay = isForAlipay(answer.data);
      if (!isAlipay) closeSheet?.();
      const reported = openVendor(answer.data).then(
        (outcome) => {
          if (isAlipay) closeSheet?.();
          report(outcome);
        },
        () => report('failed'),
      );
      if ((await answerOrReturn(reported)) === 'returned') onReturn?.();
      return answer;
    };
    return submit(send, { onUnknownOutcome: onReturn });
  };

  /** For the dialog's `onClose`: the other app doesn't open any more. */
  const cancel = () => {
    isCancelled.current = true;
  };

  return { pay, cancel, busy: submit.busy };
}
