/*
 * Connects the enterprise bar to two sheets, one for adding copies to the cart and one for
 * ordering them. The parent calls in through the ref; the cart path ends in useAddToCart, while
 * the order path goes from the amount sheet through a minimum check to the order page.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import type { Code } from '@/base/codes';
import { priceFor } from '@/components/cells/cards';
import type { OrderAmountArgs, OrderAmountProps } from '@/components/purchase/OrderAmountSheet';
import type { QuantityArgs } from '@/components/purchase/QuantitySheet';
import { EnterpriseOrderModal, MIN_COPIES } from '@/components/purchase/quantitySheets';
import { SecondEnterpriseOrderModal } from '@/components/purchase/SecondEnterpriseOrderModal';
import { useAddToCart } from '@/components/purchase/useAddToCart';
import { hasRight } from '@/shell/access';
import { toast } from '@/shell/feedback';
import { go } from '@/shell/go';
import type { Dialog } from '@/shell/Overlay';
import { user } from '@/shell/user';
import type { PackageDetails } from '../package/usePackage';

export interface ProcurementHandle {
  addToCart: () => void;
  order: () => void;
}

interface Props {
  ref?: Ref<ProcurementHandle>;
  comboId: Code;
  details: PackageDetails;
}

/** What the two buttons of the enterprise bar open. */
export function Procurement({ ref, comboId, details }: Props) {
  const quantitySheet = useRef<Dialog<QuantityArgs>>(null);
  const orderSheet = useRef<Dialog<OrderAmountArgs>>(null);
  const addToCart = useAddToCart(comboId, 'enterprise');
  const { cover, comboName } = details;
  // A function, so the price is worked out when a sheet opens. It is 0 if there is no price for
  // the user's level.
  const unitPrice = () => priceFor(details, user('userLevel')) ?? 0;

  const order = () => {
    // Checked before the sheet opens, so a user without the right never gets to enter amounts.
    if (!hasRight('purchaseOrder')) return;
    const line = {
      objName: comboName,
      scId: '',
      objId: comboId,
      goodsPicUrl: cover,
      demandUnitPrice: unitPrice(),
      count: String(MIN_COPIES),
    };
    orderSheet.current?.show([line], '采购课程');
  };
  // A single package below the minimum stops the whole order. Counts may be text, hence the
  // conversion. `priced` is spread last, so its values replace the defaults given before it.
  const confirm: OrderAmountProps['enterpriseAddCart'] = (priced) => {
    // Pricing may have changed the quantity.
    if (priced.packages.some(({ count }) => Number(count) < MIN_COPIES)) return toast('采购数量不能低于5');
    go.open('ConfirmOrder', {
      type: '套餐详情',
      goodsId: comboId,
      goodsCount: MIN_COPIES,
      sumNumber: 0,
      ...priced,
    });
  };
  // Has no dependency list, so the handle is renewed on each render and uses the current details.
  useImperativeHandle(ref, () => ({
    addToCart: () => quantitySheet.current?.show(cover, unitPrice(), '购物车'),
    order,
  }));
  return (
    <>
      <EnterpriseOrderModal
        ref={quantitySheet}
        enterpriseAddCart={(quantity) => addToCart(quantity, () => quantitySheet.current?.dismiss())}
      />
      <SecondEnterpriseOrderModal ref={orderSheet} enterpriseAddCart={confirm} />
    </>
  );
}
