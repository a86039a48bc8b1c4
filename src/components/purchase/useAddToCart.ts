import type { Code } from '@/base/codes';
import { emit } from '@/base/events';
import { useSubmit } from '@/shell/useSubmit';
import { addToCart } from './addToCart';

const PAY_TYPES = { enterprise: 1, gift: 2 };

/** Puts copies of a package into one section of the cart. */
export function useAddToCart(goodsId: Code, section: keyof typeof PAY_TYPES = 'gift') {
  const submit = useSubmit();
  return (payCount: number, onAdded?: () => void) => {
    // Even after a time-out the cart may have changed.
    const add = () =>
      addToCart({ goodsId, payCount, payType: PAY_TYPES[section] }).finally(() => emit('Count'));
    void submit(add, { spinner: true, done: '添加成功', onSuccessIfMounted: onAdded });
  };
}
