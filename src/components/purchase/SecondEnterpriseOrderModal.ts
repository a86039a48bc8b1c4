/*
 * Makes the order amount sheet a dialog at the bottom, loaded by a dynamic import.
 */
import { dialog } from '@/shell/Overlay';
import type { OrderAmountArgs, OrderAmountProps } from './OrderAmountSheet';

export const SecondEnterpriseOrderModal = dialog<OrderAmountProps, OrderAmountArgs>(
  () => import('./OrderAmountSheet'),
  {
    place: 'bottom',
    fadeOut: 274,
    tap: 'hideKeyboard',
  },
);
