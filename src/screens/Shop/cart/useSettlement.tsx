/*
 * Splits the cart's selection into gifts and enterprise lines and settles each part in its own
 * way. `settle` is the entry: it goes straight to the one flow that applies, or opens a sheet with
 * a row for each when both parts are selected. Gifts are ordered on the server and then handed to
 * the coin checkout, while enterprise lines pass through an amount sheet to the order confirmation
 * screen. The caller must render `dialogs`, since the flows open their sheets through refs to
 * them.
 */
import { useRef } from 'react';
import { useCoinCheckout } from '@/components/checkout/useCoinCheckout';
import type { OrderAmountArgs } from '@/components/purchase/OrderAmountSheet';
import { SecondEnterpriseOrderModal } from '@/components/purchase/SecondEnterpriseOrderModal';
import { type CartDetails, postSettlement } from '@/services/cart';
import { hasRight } from '@/shell/access';
import { toast } from '@/shell/feedback';
import { go } from '@/shell/go';
import { type Dialog, dialog } from '@/shell/Overlay';
import type { Loaded } from '@/shell/useAnswer';
import { usePresence } from '@/shell/usePresence';
import { isOrganisation, user } from '@/shell/user';
import { useSubmit } from '@/shell/useSubmit';
import { idOf, purchaseOrderLine, sectionsOf, selectedOf } from './selection';
import type { SettlementSheetProps } from './SettlementSheet';
import type { Cart } from './useCart';

const GIFT_SECTION = 2;
const NOTHING_SELECTED = '请选择要结算的商品';

const SettlementModal = dialog<SettlementSheetProps>(() => import('./SettlementSheet'), {
  place: 'bottom',
  fadeOut: 200,
  tap: 'close',
});

/** Settles gifts as one order paid in coins, and enterprise lines as a purchase order. */
export function useSettlement(cart: Cart) {
  const sheet = useRef<Dialog>(null);
  const orderSheet = useRef<Dialog<OrderAmountArgs>>(null);
  const submit = useSubmit();
  // Set when a gift order ends without a known outcome, and cleared once a later cart read brings
  // a value. It is a ref because callbacks read it after an await and nothing on screen depends on
  // it.
  const hasLostAnswer = useRef(false);
  const { isFocused } = usePresence();
  const checkout = useCoinCheckout({
    silent: true,
    // Type 2 selects the payment wording on the result screen; 1 would show the purchase order
    // wording.
    onPaidIfFocused: () => go.replace('PaymentResult', { type: 2 }),
  });
  const enterprise = selectedOf(cart.selection, cart.enterprise);
  const gifts = selectedOf(cart.selection, cart.gifts);

  const giftIds = gifts.map(idOf);
  const showUnpaidOrder = () => {
    // The user may have moved on while the answer was pending, and must not be pulled to another
    // screen.
    if (isFocused()) go.open('MyOrder');
  };
  /** Lines that have left the cart are in an unpaid order, although its answer got lost. */
  const findOrder = async (reloading: Promise<Loaded<CartDetails>>) => {
    const { value } = await reloading;
    // A failed read proves nothing, so the flag stays set and a later refusal looks for the order
    // again.
    if (!value) return;
    hasLostAnswer.current = false;
    // One gift line still in the cart means that no order took them. With gifts 5 and 9, a cart
    // listing 5 and 7 ends here, while one listing just 7 leads to the order list.
    if (sectionsOf(value).lines.some((line) => giftIds.includes(idOf(line)))) return;
    sheet.current?.dismiss();
    showUnpaidOrder();
  };
  const orderGifts = async () => {
    // The reservation is awaited before the order is posted, so if this step or the reservation
    // fails, no order is created.
    await checkout.cancelIfPaid(gifts.map(({ goodsId }) => goodsId));
    return postSettlement({
      settlementId: giftIds.join(','),
      payType: GIFT_SECTION,
      reservationOrderId: await cart.reservation(),
    });
  };
  const settleGifts = () => {
    if (!gifts.length) return toast(NOTHING_SELECTED);
    return submit(orderGifts, {
      spinner: true,
      requires: ({ orderNo }) => orderNo,
      onSuccessIfMounted: async (order) => {
        sheet.current?.dismiss();
        // This clears the whole selection, so enterprise lines that were selected too stay in the
        // cart but have to be selected again.
        cart.removeLines(giftIds);
        if (!(await checkout.start(order))) showUnpaidOrder();
      },
      // After a lost answer, a refusal can mean that the earlier attempt did create the order, so
      // the reloaded cart is checked for the gift lines.
      onRefused: (answer) => {
        const reloading = cart.answer.onRefused(answer);
        if (hasLostAnswer.current) void findOrder(reloading);
      },
      onUnknownOutcome: () => {
        hasLostAnswer.current = true;
        void findOrder(cart.answer.reload());
      },
    });
  };

  const settleEnterprise = () => {
    if (!enterprise.length) return toast(NOTHING_SELECTED);
    // This flow can also start from a row of the settlement sheet, which has to close before the
    // amount sheet opens.
    sheet.current?.dismiss();
    const packages = enterprise.map((line) => purchaseOrderLine(line, isOrganisation(user('userLevel'))));
    orderSheet.current?.show(packages, '购物车');
  };

  /** Returns false, after saying why, when nothing can be settled. */
  const settle = () => {
    if (!cart.selection.length) {
      toast(NOTHING_SELECTED);
      return false;
    }
    if (!hasRight(isOrganisation(user('userLevel')) ? 'purchaseOrder' : 'generalOrder')) return false;
    // With 0 gifts and 2 enterprise lines the purchase order starts at once, with 1 of each the
    // sheet asks which to settle first, and with gifts alone they are ordered directly. True means
    // that a flow was started, not that it succeeded.
    if (!gifts.length) settleEnterprise();
    else if (enterprise.length) sheet.current?.show();
    else void settleGifts();
    return true;
  };

  // The counts are numbers of selected lines, not pieces. A section amount missing from the totals
  // shows as '--'.
  const { purchaseCart, goodsCart } = cart.answer.totals ?? {};
  const rows = [
    {
      label: '企业定制课程',
      goodsCount: enterprise.length,
      moneySum: purchaseCart?.payableMoney ?? '--',
      button: '发起采购单',
      onPress: settleEnterprise,
    },
    {
      label: '赠送课程',
      goodsCount: gifts.length,
      moneySum: goodsCart?.payableMoney ?? '--',
      button: '去支付',
      onPress: settleGifts,
    },
  ];
  return {
    settle,
    dialogs: (
      <>
        <SettlementModal ref={sheet} rows={rows} />
        <SecondEnterpriseOrderModal
          ref={orderSheet}
          enterpriseAddCart={(priced) => go.open('ConfirmOrder', { type: '购物车', ...priced })}
        />
        {checkout.dialogs}
      </>
    ),
  };
}
