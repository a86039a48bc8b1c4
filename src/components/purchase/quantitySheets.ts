/*
 * Makes several quantity dialogs out of one sheet, which is loaded by a dynamic import. What sets
 * them apart is the variant: minimum, start, chips, note and buttons.
 */
import { dialog } from '@/shell/Overlay';
import type { QuantityArgs, QuantityProps, QuantityVariant } from './QuantitySheet';

/**
 * A dialog with a minimum isn't remembered, in keeping with the rule that `min` is the quantity at
 * each opening.
 */
const sheet = (variant: QuantityVariant) =>
  dialog<QuantityProps, QuantityArgs, QuantityVariant>(
    () => import('./QuantitySheet'),
    { place: 'bottom', fadeOut: 274, tap: 'hideKeyboard', remembers: !variant.min },
    variant,
  );

const FROM_30 = [30, 100, 150, 200];
const FROM_50 = [50, 100, 150, 200];

/** The fewest copies of a package in a purchase order. */
export const MIN_COPIES = 5;

/**
 * The note is also the message for a quantity below the minimum, so both are built from the same
 * constant.
 */
export const EnterpriseOrderModal = sheet({ min: MIN_COPIES, note: `采购订单数量不可低于${MIN_COPIES}` });
export const OrderModal = sheet({ chips: FROM_30, buttons: ['加入购物车', '立即购买'] });
export const OrderModal1 = sheet({ buttons: ['立即购买'] });
export const PurchaseOrderModal = sheet({ chips: FROM_50, buttons: ['加入购物车', '立即购买'] });
export const PurchaseOrderModal1 = sheet({ chips: FROM_50, buttons: ['立即购买'] });
export const PurchaseOrderFirstModal = sheet({
  start: 30,
  chips: FROM_30,
  note: '采购订单数量不可低于 30',
  buttons: ['发起采购单'],
});
