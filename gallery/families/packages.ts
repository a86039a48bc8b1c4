/*
 * Opens the quantity sheets with one product and one set of button callbacks, so that differences
 * between samples come from the sheets themselves.
 */
import {
  OrderModal,
  OrderModal1,
  PurchaseOrderFirstModal,
  PurchaseOrderModal,
  PurchaseOrderModal1,
} from '@/components/purchase/quantitySheets';
import { opened, toastCall } from '../opened';

/**
 * The const assertion keeps this a two-item tuple, so spreading it type-checks as separate picture
 * and price arguments to show.
 */
const goods = ['/media/cover/home.jpg', 9.9] as const;
const buttons = {
  addCarBtn: toastCall('addCarBtn'),
  purchaseOrderBtn: toastCall('purchaseOrderBtn'),
  purchaseOrderFirstBtn: toastCall('purchaseOrderFirstBtn'),
};
/**
 * The purchase limit of 2 is below the stock of 3, so the two limits can be told apart.
 */
const flashSale = { ...buttons, activTypeId: 5, surplusStock: 3, purchaseQuantityMax: 2 };

export const packages = {
  OrderModal: opened(OrderModal, buttons, ...goods),
  OrderModal1: opened(OrderModal1, flashSale, ...goods),
  PurchaseOrderModal: opened(PurchaseOrderModal, buttons, ...goods),
  PurchaseOrderModal1: opened(PurchaseOrderModal1, buttons, ...goods),
  PurchaseOrderFirstModal: opened(PurchaseOrderFirstModal, buttons, ...goods),
};
