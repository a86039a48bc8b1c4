/*
 * Holds the two enterprise sheets, one for adding copies to the cart and one for ordering, and
 * lets the parent open them through a ref. The parent's buttons call the handle, and each sheet
 * then hands its result to the cart or to the order confirmation page.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import type { Code } from '@/base/codes';
import { priceFor } from '@/components/cells/cards';
import { toast } from '@/shell/feedback';
import { go } from '@/shell/go';
import type { Dialog } from '@/shell/Overlay';
import { user } from '@/shell/user';
import { SecondEnterpriseOrderModal } from '../procurement/dialogs';
import type { OrderAmountArgs } from '../procurement/OrderAmountSheet';
import type { QuantityArgs } from './QuantitySheet';
import { EnterpriseOrderModal, MIN_COPIES } from './quantitySheets';
import { useAddToCart } from './useAddToCart';
import type { PackageDetails } from './usePackage';

export interface Procuring {
  addToCart: () => void;
  order: () => void;
}

interface Props {
  ref?: Ref<Procuring>;
  comboId: Code;
  details: PackageDetails;
}

/** What the two buttons of the enterprise bar open. */
export function Procurement({ ref, comboId, details }: Props) {
  const quantitySheet = useRef<Dialog<QuantityArgs>>(null);
  const orderSheet = useRef<Dialog<OrderAmountArgs>>(null);
  const addToCart = useAddToCart(comboId, 'enterprise');
  const { cover, comboName } = details;
  // A function, so the user's level is read when a sheet opens. Without a price it gives 0.
  const unitPrice = () => priceFor(details, user('userLevel')) ?? 0;

  // The permission is checked before the sheet opens, and only the string '1' passes. The single
  // line starts at the minimum number of copies.
  const order = () => {
    if (user('purchaseOrder') !== '1') return toast('暂无权限');
    const line = {
      objName: comboName,
      scId: '',
      objId: comboId,
      goodsPicUrl: cover,
      demandUnitPrice: unitPrice(),
      count: String(MIN_COPIES),
    };
    return orderSheet.current?.show([line], '采购课程');
  };
  // Has no dependency list, so the handle is renewed on each render and uses the current details.
  useImperativeHandle(ref, () => ({
    addToCart: () => quantitySheet.current?.show(cover, unitPrice(), '购物车'),
    order,
  }));
  // The sheet's values are spread last, so they replace any default of the same name.
  return (
    <>
      <EnterpriseOrderModal
        ref={quantitySheet}
        enterpriseAddCart={(quantity) => addToCart(quantity, () => quantitySheet.current?.dismiss())}
      />
      <SecondEnterpriseOrderModal
        ref={orderSheet}
        enterpriseAddCart={(priced) =>
          go.open('ConfirmOrder', {
            type: '套餐详情',
            goodsId: comboId,
            goodsCount: MIN_COPIES,
            sumNumber: 0,
            ...priced,
          })
        }
      />
    </>
  );
}
