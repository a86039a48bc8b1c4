import { type Body, type Value, lifeGet, lifePost } from './call';

export const getPurchaseNotes = (id: Value) => lifeGet('/api/merchant/purchaseNotes/detail', { id });
export const getPurchaseNotesQuery = () => lifeGet('/api/merchant/purchaseNotes/query');
export const getQueryListByMetId = (merchantId: Value) =>
  lifeGet('/api/merchant/serve/queryListByMetId', { merchantId });
export const getShopDetail = (id: Value) => lifeGet('/api/merchant/shop/detail', { id });
export const getNearbyListPage = (
  city: Value,
  latitude: Value,
  longitude: Value,
  page: Value,
  limit: Value,
  merchantId: Value,
) => lifeGet('/api/merchant/shop/nearbyListPage', { city, latitude, longitude, page, limit, merchantId });
export const postServeOrderDetail = (latitude: Value, longitude: Value, orderId: Value) =>
  lifeGet('/api/order/serveOrder/detail', { latitude, longitude, orderId });
export const getServeOrderQueryPage = (limit: Value, page: Value, queryAllCount: Value, orderStatus: Value) =>
  lifeGet('/api/order/serveOrder/queryPage', { limit, page, queryAllCount, orderStatus });
export const postServeOrder = (body: Body<'shopId' | 'serviceIds'>) =>
  lifePost('/api/order/serveOrder/save', body);
export const postPayInfo = (body: Body<'orderNo' | 'paymentType' | 'paymentPwd'>) =>
  lifePost('/api/pay/payInfo', body);
export const postPayPayInfo = (body: Body<'orderNo' | 'paymentType' | 'paymentPwd'>) =>
  lifePost('/api/pay/payInfo', body);
export const getTotalCityQueryList = (city: Value) => lifeGet('/api/system/totalCity/queryList', { city });
