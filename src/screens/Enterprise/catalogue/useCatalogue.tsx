import type { EventName } from '@/base/events';
import { CartButton } from '@/components/CartButton';
import { SetmealItem } from '@/components/cells/cards';
import { addToCart } from '@/components/purchase/addToCart';
import { getSpcCont } from '@/services/cart';
import type { Combo } from '@/services/combo';
import { go } from '@/shell/go';
import { useAnswer } from '@/shell/useAnswer';
import { useSubmit } from '@/shell/useSubmit';

/** Package cards that add to the cart, and the cart button that counts them. A null `payType` lets the server choose the section. */
export function useCatalogue(payType: 1 | null, reloadOn?: EventName[]) {
  const count = useAnswer(getSpcCont, { reloadOn, keepOnError: true });
  const submit = useSubmit();
  const add = ({ comboId }: Combo) =>
    submit(() => addToCart({ goodsId: comboId, payCount: 0, payType }), {
      spinner: true,
      done: '添加成功',
      onSuccess: count.reload,
      onUnknownOutcome: count.reload,
    });
  return {
    cartButton: <CartButton count={count.value} />,
    card: (combo: Combo) => (
      <SetmealItem
        key={combo.comboId}
        item={combo}
        shopAddBtn={add}
        onPress={({ comboId }) => go.open('PackageDetail', { comboId })}
      />
    ),
  };
}
