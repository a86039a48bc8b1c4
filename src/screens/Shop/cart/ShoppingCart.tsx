/*
 * Shows the cart as an enterprise and a gift section, and lets the user change counts, select
 * lines, and delete or settle what is selected. One `useCart` result holds the lines, the
 * selection and the prices; the sections, both bottom bars, the discount sheet and `useSettlement`
 * work on it, so they act on the same selection. Count changes and deletions go to the server
 * first, and the shown cart is edited once the server accepts. After an unknown outcome the cart
 * is read again instead.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { emit } from '@/base/events';
import { colors } from '@/base/theme';
import { BarLink } from '@/components/BarLink';
import { BottomBar } from '@/components/forms/BottomBar';
import { Check } from '@/components/forms/Check';
import { EmptyList } from '@/components/lists/EmptyList';
import { Loading } from '@/components/Loading';
import { Screen } from '@/components/Screen';
import { type CartLine, getDelCartGoods, postUpdateCartGoodsCountReq } from '@/services/cart';
import { getCartGoodsSubsidys } from '@/services/subsidy';
import { Answered } from '@/shell/Answered';
import { Button } from '@/shell/Button';
import { toast } from '@/shell/feedback';
import { useParams } from '@/shell/go';
import { type Dialog, dialog } from '@/shell/Overlay';
import { isLoading } from '@/shell/useAnswer';
import { useOnLeave } from '@/shell/useOnLeave';
import { useSubmit } from '@/shell/useSubmit';
import { choiceOf } from '../subsidies/choice';
import { useSubsidySheet } from '../subsidies/useSubsidySheet';
import { CartSection } from './CartSection';
import type { DiscountSheetProps } from './DiscountSheet';
import { isAllSelected } from './selection';
import { TotalsBar } from './TotalsBar';
import { useCart } from './useCart';
import { useSettlement } from './useSettlement';

const DiscountModal = dialog<DiscountSheetProps>(() => import('./DiscountSheet'), {
  place: 'bottom',
  fadeOut: 200,
});

export default function ShoppingCart() {
  // These are goods ids, not line ids: with '12', each line of package 12 starts out selected, in
  // the gift section as well as the enterprise one.
  const { ids = '' } = useParams<'ShoppingCart'>();
  const cart = useCart(String(ids));
  const { answer, lines, selection } = cart;
  const [isManaging, setManaging] = useState(false);
  const discounts = useRef<Dialog>(null);
  const settlement = useSettlement(cart);
  const subsidies = useSubsidySheet({
    load: () => getCartGoodsSubsidys(cart.query.goodsIds, cart.query.scIds),
    onConfirm: cart.applySubsidy,
  });
  const submit = useSubmit();
  useOnLeave(() => emit('Count'));

  // After an unknown outcome the server may hold either count, so the cart is priced again with
  // the same selection rather than edited on a guess.
  const changeCount = ({ scId }: CartLine, payCount: number) =>
    submit(() => postUpdateCartGoodsCountReq({ payCount, scId }), {
      spinner: true,
      onSuccessIfMounted: () => cart.setCount(String(scId), payCount),
      onRefused: answer.onRefused,
      onUnknownOutcome: cart.reprice,
    });
  const remove = () => {
    if (!selection.length) return toast('请选择要删除的商品');
    return submit(() => getDelCartGoods(selection.join(',')), {
      spinner: true,
      // The closure keeps the selection that was sent, so the lines dropped here are the ones the
      // server deleted, even if the selection has changed meanwhile.
      onSuccessIfMounted: () => cart.removeLines(selection),
      onRefused: answer.onRefused,
      onUnknownOutcome: cart.reprice,
    });
  };
  // A partial selection is completed and a full one is cleared. Newly added gift lines come before
  // enterprise lines in the selection's order.
  const toggleAll = () => cart.toggle([...cart.gifts, ...cart.enterprise]);

  const bar = isManaging ? (
    <BottomBar>
      <Check label="全选" checked={isAllSelected(selection, lines)} onPress={toggleAll} />
      <Button title="删除" variant="outline" color={colors.alarm} style={styles.remove} onPress={remove} />
    </BottomBar>
  ) : (
    <TotalsBar
      cart={cart}
      onSelectAll={toggleAll}
      onDiscounts={() => discounts.current?.show()}
      onSettle={settlement.settle}
    />
  );
  return (
    <Screen
      grey
      title="购物车"
      rightElement={
        isManaging ? (
          <BarLink framed title="管理x" onPress={() => setManaging(false)} />
        ) : (
          <BarLink title="管理" color={colors.text} onPress={() => setManaging(true)} />
        )
      }
    >
      <Answered answer={answer}>
        {() =>
          lines.length ? (
            <ScrollView keyboardShouldPersistTaps="handled">
              <CartSection title="企业定制课" lines={cart.enterprise} cart={cart} onCount={changeCount} />
              <CartSection title="赠送课程" lines={cart.gifts} cart={cart} onCount={changeCount} />
            </ScrollView>
          ) : (
            <EmptyList />
          )
        }
      </Answered>
      {lines.length > 0 && bar}
      <DiscountModal
        ref={discounts}
        cart={cart}
        onSubsidy={() => subsidies.show(choiceOf(answer.value))}
        onSettle={settlement.settle}
      />
      {subsidies.dialogs}
      {settlement.dialogs}
      <Loading visible={isLoading(answer)} />
    </Screen>
  );
}

const styles = StyleSheet.create({ remove: { width: 92 } });
