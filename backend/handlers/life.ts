import type * as services from '@/services/life';
import { type Call, type Handlers, refuse } from '../core/call';
import { qrCodeUrl } from '../core/qrCode';
import { fingerprint } from '../core/session';
import { formatTime } from '../core/time';
import {
  createServiceOrder,
  payFromBalance,
  requireUnpaid,
  serviceOrdersOf,
  totalOf,
} from '../domain/serviceOrders';
import { cityGroups, distanceTo, nearbyShops, requireMerchant, requireShop } from '../domain/stores';
import { startAlipayPayment, startWeChatPayment } from '../domain/vendorPayments';
import { PURCHASE_NOTES, type ServiceOrder, type Shop } from '../records/stores';

const ANY_STATUS = '-2';

const yuan = (hundredths: number) => (hundredths / 100).toFixed(2);

const positionOf = ({ text }: Call<'latitude' | 'longitude'>) => ({
  latitude: text('latitude'),
  longitude: text('longitude'),
});

const shopFields = ({ shopName, shopPhone, merchant: { hours } }: Shop) => ({
  shopName,
  shopPhone,
  startTime: hours[0]!,
  endTime: hours[1]!,
});

function orderFields(order: ServiceOrder) {
  const { shopName, merchant } = requireShop(order.shopId);
  return {
    orderNo: order.orderNo,
    shopName,
    shopPicUrl: merchant.pictures[0]!,
    payTime: order.paidAt ? formatTime(order.paidAt) : null,
    detailsList: order.services.map(({ serveName, price }) => ({
      serviceName: serveName,
      amount: yuan(price),
    })),
  };
}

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
          amount: yuan(totalOf(order)),
        })),
    ),

  'GET /api/order/serveOrder/detail': (call) => {
    const user = call.user();
    const order =
      serviceOrdersOf(call.records, user).find(({ orderId }) => orderId === call.text('orderId')) ??
      refuse('该订单不存在');
    if (!order.paidAt) refuse('该订单未支付，没有券码');
    const shop = requireShop(order.shopId);
    return {
      ...orderFields(order),
      code: qrCodeUrl(`${order.orderNo}-${fingerprint(`voucher ${order.orderNo}`)}`),
      shopAddress: shop.city + shop.counties + shop.address,
      shopPhone: shop.shopPhone,
      distance: distanceTo(shop, positionOf(call)),
      latitude: shop.latitude,
      longitude: shop.longitude,
      userPhone: user.phoneNo,
      payAmount: yuan(totalOf(order)),
    };
  },

  'POST /api/pay/payInfo': (call) => {
    const order = requireUnpaid(serviceOrdersOf(call.records, call.user()), call.text('orderNo'));
    const payable = { purpose: 'serviceOrder', orderNo: order.orderNo } as const;
    switch (call.text('paymentType')) {
      case 'yue':
        payFromBalance(call, call.user(), order, call.text('paymentPwd'));
        return null;
      case 'weixin': {
        // This backend writes every key in lower case.
        const { nonceStr, timeStamp, ...rest } = startWeChatPayment(call, payable);
        return { ...rest, noncestr: nonceStr, timestamp: timeStamp };
      }
      case 'zhifubao':
        return { info: startAlipayPayment(call, payable, totalOf(order)) };
      default:
        return refuse('不支持该支付方式');
    }
  },
};
