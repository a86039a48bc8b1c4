/*
 * Serves the local services: finding shops, ordering from them, paying, and showing the voucher.
 * An order is saved first, then paid through `payInfo`, and only after that can its detail be
 * opened. Shops are looked up by id whenever an order is shown. Stored prices are in hundredths;
 * they are divided or formatted as they leave.
 */
import type * as services from '@/services/life';
import type { Call, Handlers } from '../core/call';
import { formatAmount } from '../core/numbers';
import { qrCodeUrl } from '../core/qrCode';
import { formatTime } from '../core/time';
import {
  createServiceOrder,
  payFromBalance,
  requirePaid,
  requireUnpaid,
  serviceOrdersOf,
  totalOf,
  voucherOf,
} from '../domain/serviceOrders';
import { cityGroups, distanceTo, nearbyShops, requireMerchant, requireShop } from '../domain/stores';
import { startOlderPayment } from '../domain/vendorPayments';
import { PURCHASE_NOTES, type ServiceOrder, type Shop } from '../records/stores';

/**
 * As `orderStatus` this passes orders in any state, because the list filter accepts either this
 * value or the order's own status.
 */
const ANY_STATUS = '-2';

const positionOf = ({ text }: Call<'latitude' | 'longitude'>) => ({
  latitude: text('latitude'),
  longitude: text('longitude'),
});

/**
 * The `!` relies on each merchant having an opening and a closing time, in that order.
 */
const shopFields = ({ shopName, shopPhone, merchant: { hours } }: Shop) => ({
  shopName,
  shopPhone,
  startTime: hours[0]!,
  endTime: hours[1]!,
});

/**
 * The part that the order list and the order detail share. An order without `paidAt` gets a null
 * `payTime`, and the merchant needs at least one picture.
 */
function orderFields(order: ServiceOrder) {
  const { shopName, merchant } = requireShop(order.shopId);
  return {
    orderNo: order.orderNo,
    shopName,
    shopPicUrl: merchant.pictures[0]!,
    payTime: order.paidAt ? formatTime(order.paidAt) : null,
    detailsList: order.services.map(({ serveName, price }) => ({
      serviceName: serveName,
      amount: formatAmount(price),
    })),
  };
}

/**
 * In `save`, an empty `serviceIds` would split into one empty id; `filter(Boolean)` makes it an
 * empty list, which is then refused as too few services. In `queryPage`, "3" keeps only orders
 * with status 3, and an empty status matches none.
 */
export const life: Handlers<typeof services> = {
  'GET /api/system/totalCity/queryList': ({ text }) => cityGroups(text('city')),

  'GET /api/merchant/shop/nearbyListPage': (call) =>
    call.page(
      nearbyShops(call.text('city'), positionOf(call), call.text('merchantId')).map(({ shop, distance }) => {
        const { shopId, province, city, counties, address, merchant } = shop;
        const headImage = merchant.pictures[0]!;
        return { ...shopFields(shop), shopId, headImage, province, city, counties, address, distance };
      }),
    ),

  'GET /api/merchant/shop/detail': ({ text }) => {
    const shop = requireShop(text('id'));
    const { merchantId, buyLimit, pictures } = shop.merchant;
    const { latitude, longitude } = shop;
    return { ...shopFields(shop), latitude, longitude, merchantId, buyLimit, detailsImages: pictures };
  },

  'GET /api/merchant/serve/queryListByMetId': ({ text }) =>
    requireMerchant(text('merchantId')).services.map((item) => ({ ...item, price: item.price / 100 })),

  'GET /api/merchant/purchaseNotes/query': () => PURCHASE_NOTES,

  'POST /api/order/serveOrder/save': (call) =>
    createServiceOrder(
      call,
      call.user(),
      call.text('shopId'),
      call.text('serviceIds').split(',').filter(Boolean),
    ),

  'GET /api/order/serveOrder/queryPage': ({ records, text, user, page }) =>
    page(
      serviceOrdersOf(records, user())
        .filter(({ status }) => [ANY_STATUS, String(status)].includes(text('orderStatus')))
        .map((order) => ({
          ...orderFields(order),
          orderId: order.orderId,
          orderStatus: order.status,
          amount: formatAmount(totalOf(order)),
        })),
    ),

  'GET /api/order/serveOrder/detail': (call) => {
    const user = call.user();
    // Only a paid order of the caller gets past this step, so the voucher code below is never made
    // for an unpaid one.
    const order = requirePaid(call.records, user, call.text('orderId'));
    const shop = requireShop(order.shopId);
    return {
      ...orderFields(order),
      code: qrCodeUrl(voucherOf(order)),
      shopAddress: shop.city + shop.counties + shop.address,
      shopPhone: shop.shopPhone,
      distance: distanceTo(shop, positionOf(call)),
      latitude: shop.latitude,
      longitude: shop.longitude,
      userPhone: user.phoneNo,
      payAmount: formatAmount(totalOf(order)),
    };
  },

  'POST /api/pay/payInfo': (call) => {
    // The search covers the caller's orders only, so another user's number is reported as not
    // existing. Paid and closed orders stop here too, before either way of paying begins.
    const order = requireUnpaid(serviceOrdersOf(call.records, call.user()), call.text('orderNo'));
    const paymentType = call.text('paymentType');
    if (paymentType !== 'yue') {
      // `as const` keeps `purpose` as the exact literal type instead of a plain string. The price
      // is recalculated from the order, not taken from the request.
      const payable = { purpose: 'serviceOrder', orderNo: order.orderNo, price: totalOf(order) } as const;
      return startOlderPayment(call, paymentType, payable);
    }
    // A wrong password or a short balance ends the request here, so null is returned only after a
    // successful payment. The client needs no further data, unlike with the other payment types.
    payFromBalance(call, call.user(), order, call.text('paymentPwd'));
    return null;
  },
};
