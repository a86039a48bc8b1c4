/*
 * Returns a function that requests an order's cancellation and calls `onChange` after success,
 * refusal or an unknown outcome.
 */
import type { Code } from '@/base/codes';
import { getOrderRevocation } from '@/services/goodsOrder';
import { UNEXPECTED_ANSWER } from '@/shell/failureText';
import { toast } from '@/shell/feedback';
import { useSubmit } from '@/shell/useSubmit';

/** `onChange` runs when the order was cancelled, or may have been. */
export function useCancelOrder(onChange: () => void) {
  const submit = useSubmit();
  return ({ orderId }: { orderId: Code }) =>
    submit(() => getOrderRevocation(orderId), {
      spinner: true,
      done: '取消成功',
      onSuccess: onChange,
      // A refusal also runs `onChange`, as the order may have changed state since it was shown.
      onRefused: ({ message }) => {
        toast(message || UNEXPECTED_ANSWER);
        onChange();
      },
      onUnknownOutcome: onChange,
    });
}
