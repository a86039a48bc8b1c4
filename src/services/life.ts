/*
 * Finds local shops and orders, pays for and shows their services, through `lifeGet` and
 * `lifePost` rather than the usual `get` and `post`. A shop's detail supplies the `merchantId`
 * that its service list needs. Placing an order answers with an id, the order's detail then gives
 * the `orderNo`, and payment goes by that number.
 */
import type { Code } from '@/base/codes';
import { type Value, lifeGet, lifePost } from './call';
import type { Page } from './request';
import type { VendorOrder } from './topUp';

export interface Position {
  latitude: Code;
  longitude: Code;
}

interface Shop {
  shopName: string;
  shopPhone: string | null;
  /** Opening hours. */
  startTime: string;
  endTime: string;
}

export interface ShopRecord extends Shop {
  shopId: Code;
  headImage: string | null;
  province: string;
  city: string;
  counties: string;
  address: string;
  /** Metres from the position of the request. */
  distance: number | null;
}

/**
 * Has no `shopId`, so keep the one used to load it: `postServeOrder` needs it.
 */
export interface ShopDetail extends Shop, Position {
  merchantId: Code;
  /** The least number of services in one order. */
  buyLimit: Code | null;
  detailsImages: string[] | null;
}

export interface ServeItem {
  serveId: Code;
  serveName: string;
  /** Yuan. */
  price: Code;
}

interface PurchaseNotes {
  title: string;
  /** HTML. */
  detail: string | null;
}

/**
 * Both the list row and the detail inherit `orderNo`, so either can start a payment. The detail
 * lacks `orderId`, which the caller must keep to load it again.
 */
interface ServeOrder {
  orderNo: string;
  shopName: string;
  shopPicUrl: string | null;
  payTime: string | null;
  detailsList: { serviceName: string; amount: Code }[] | null;
}

export interface ServeOrderRecord extends ServeOrder {
  orderId: Code;
  /** 1 unpaid, 2 paid, 4 used. */
  orderStatus: Code;
  amount: Code;
}

/** Its position is the shop's. */
export interface ServeOrderDetail extends ServeOrder, Position {
  /** The picture of the voucher code. */
  code: string | null;
  shopAddress: string;
  shopPhone: string | null;
  distance: number | null;
  userPhone?: string | null;
  payAmount: Code | null;
}

export interface CityRecord extends Position {
  city: string;
}

export interface CityGroup {
  /** The initial letter. */
  header: string;
  info: CityRecord[] | null;
}

interface Payment {
  orderNo: string;
  /** "yue" the balance, "weixin" WeChat, "zhifubao" Alipay. */
  paymentType: string;
  /** For the balance only. */
  paymentPwd?: string;
}

export const getPurchaseNotes = (id: Value) => lifeGet('/api/merchant/purchaseNotes/detail', { id });
export const getPurchaseNotesQuery = () =>
  lifeGet('/api/merchant/purchaseNotes/query').returns<PurchaseNotes>();
export const getQueryListByMetId = (merchantId: Value) =>
  lifeGet('/api/merchant/serve/queryListByMetId', { merchantId }).returns<ServeItem[] | null>();
export const getShopDetail = (id: Value) =>
  lifeGet('/api/merchant/shop/detail', { id }).returns<ShopDetail>();
/**
 * Takes `page` before `limit`, the reverse of `getServeOrderQueryPage`. Both are numbers, so the
 * compiler misses a swap: passing 10, 1 for ten rows of page 1 asks for page 10 with one row.
 */
export const getNearbyListPage = (
  city: Value,
  latitude: Value,
  longitude: Value,
  page: number,
  limit: number,
  merchantId: Value,
) =>
  lifeGet('/api/merchant/shop/nearbyListPage', {
    city,
    latitude,
    longitude,
    page,
    limit,
    merchantId,
  }).returns<Page<ShopRecord> & { total: number }>();
/**
 * Despite its name it sends a GET, and `orderId` comes last, after the coordinates.
 */
export const postServeOrderDetail = (latitude: Value, longitude: Value, orderId: Value) =>
  lifeGet('/api/order/serveOrder/detail', { latitude, longitude, orderId }).returns<ServeOrderDetail>();
export const getServeOrderQueryPage = (
  limit: number,
  page: number,
  queryAllCount: Value,
  orderStatus: Value,
) =>
  lifeGet('/api/order/serveOrder/queryPage', { limit, page, queryAllCount, orderStatus }).returns<
    Page<ServeOrderRecord>
  >();
/** Answers with the new order's id. */
export const postServeOrder = (body: { shopId: Code; serviceIds: string }) =>
  lifePost('/api/order/serveOrder/save', body).returns<Code>();
export const postPayPayInfo = (body: Payment) =>
  lifePost('/api/pay/payInfo', body).returns<VendorOrder | null>();
/**
 * Forwards to `postPayPayInfo` unchanged, so calling both sends the payment request twice.
 */
export const postPayInfo = (body: Payment) => postPayPayInfo(body);
/**
 * Cities come grouped by initial, and a group's `info` can be null even when the list itself is
 * not.
 */
export const getTotalCityQueryList = (city: Value) =>
  lifeGet('/api/system/totalCity/queryList', { city }).returns<CityGroup[] | null>();
