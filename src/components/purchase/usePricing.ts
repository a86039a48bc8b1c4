import { useRef, useState } from 'react';
import { toCents } from '@/base/money';
import { postPurchaseCalculate, type PurchaseOrderLine, type PurchasePricing } from '@/services/cart';
import { UNEXPECTED_ANSWER } from '@/shell/failureText';
import { toast } from '@/shell/feedback';
import { useSubmit } from '@/shell/useSubmit';

/** An order amount and what the server makes of it. A pricing counts only for the amount it was asked for. */
export function usePricing(lines: PurchaseOrderLine[]) {
  const [amount, setAmount] = useState('');
  const [answered, setAnswered] = useState<{ amount: string; pricing?: PurchasePricing }>();
  const isAnswered = answered?.amount === amount;
  const pricing = isAnswered ? answered.pricing : undefined;
  const isEditing = useRef(false);
  const submit = useSubmit();

  const price = (onPriced?: (pricing?: PurchasePricing) => void) => {
    const orderDataList = lines.map(({ count, objId, scId, objName, demandUnitPrice }) => ({
      count,
      objId,
      scId,
      objName,
      demandUnitPrice,
    }));
    void submit(() => postPurchaseCalculate({ orderAmount: amount, orderDataList }), {
      spinner: true,
      requires: (data) => data.orderDataList?.length || !toCents(data.discount),
      onSuccessIfMounted: (data) => {
        const discounted = toCents(data.discount) ? data : undefined;
        setAnswered({ amount, pricing: discounted });
        onPriced?.(discounted);
      },
      onRefused: ({ message }) => {
        setAnswered({ amount });
        toast(message || UNEXPECTED_ANSWER);
      },
    });
  };
  const cancelEditing = () => {
    isEditing.current = false;
  };

  return {
    amount,
    /** Missing unless the amount earns a discount. */
    pricing,
    edit: (text: string) => {
      isEditing.current = true;
      setAmount(text.replace(/\D/g, ''));
    },
    /** Prices once, although a blur and the keyboard's closing both report the end. */
    endEditing: () => {
      if (!isEditing.current) return;
      cancelEditing();
      if (amount && !pricing) price();
    },
    cancelEditing,
    /** Hands over the pricing of the current amount, asking for it if need be. */
    withPricing: (then: (pricing?: PurchasePricing) => void) => (isAnswered ? then(pricing) : price(then)),
  };
}
