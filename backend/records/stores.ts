/*
 * Turns compact tables into the cities, shops and services of the local store section, plus sample
 * orders for those services. Cities and shops are expanded once, when the module loads, and shared
 * from then on; orders are built on each call, relative to `now`. Shop ids, service ids and order
 * ids all come from positions in the tables, and the order rows point back to shops by id and to
 * services by position. Inserting or moving an entry therefore changes what existing orders refer
 * to, while appending at the end does not.
 */
import type { CityRecord } from '@/services/life';
import { DAY, MINUTE } from '../core/time';
import { orderNumber } from './orders';
import { covers, htmlOf } from './seeding';

/**
 * The initial is the pinyin letter that the city is filed under: 重庆市 (Chongqing) is under C and
 * 厦门市 (Xiamen) under X. Coordinates are in degrees.
 */
type CityRow = [initial: string, city: string, latitude: number, longitude: number];

// prettier-ignore
const CITY_ROWS: CityRow[] = [
  ['A', '安庆市', 30.543, 117.064], ['A', '安阳市', 36.098, 114.393], ['A', '鞍山市', 41.108, 122.994],
  ['B', '保定市', 38.874, 115.465], ['B', '北京市', 39.904, 116.407],
  ['C', '长春市', 43.817, 125.324], ['C', '长沙市', 28.228, 112.939], ['C', '成都市', 30.657, 104.066],
  ['C', '重庆市', 29.563, 106.551], ['D', '大连市', 38.914, 121.615], ['D', '东莞市', 23.021, 113.752],
  ['F', '佛山市', 23.022, 113.122], ['F', '福州市', 26.074, 119.296],
  ['G', '广州市', 23.129, 113.264], ['G', '贵阳市', 26.647, 106.63],
  ['H', '哈尔滨市', 45.803, 126.535], ['H', '杭州市', 30.274, 120.155], ['H', '合肥市', 31.821, 117.227],
  ['J', '济南市', 36.652, 117.12], ['K', '昆明市', 24.88, 102.833], ['L', '兰州市', 36.061, 103.834],
  ['N', '南昌市', 28.683, 115.858], ['N', '南京市', 32.06, 118.797], ['N', '宁波市', 29.868, 121.544],
  ['Q', '青岛市', 36.067, 120.383], ['S', '上海市', 31.23, 121.474], ['S', '深圳市', 22.543, 114.058],
  ['S', '沈阳市', 41.806, 123.432], ['S', '苏州市', 31.299, 120.585],
  ['T', '太原市', 37.871, 112.549], ['T', '天津市', 39.085, 117.201],
  ['W', '温州市', 27.994, 120.699], ['W', '武汉市', 30.593, 114.305],
  ['X', '西安市', 34.342, 108.94], ['X', '厦门市', 24.48, 118.089], ['Y', '银川市', 38.487, 106.231],
  ['Z', '郑州市', 34.747, 113.625], ['Z', '珠海市', 22.271, 113.577],
];

/**
 * Keeps the order of the rows, which are grouped by initial from A to Z. The letter stays outside
 * `record`, so that the record holds just what `CityRecord` describes.
 */
export const CITIES = CITY_ROWS.map(([initial, city, latitude, longitude]) => ({
  initial,
  record: { city, latitude, longitude } satisfies CityRecord,
}));

interface Service {
  serveId: string;
  /**
   * Taken from an object key, so two services of one merchant can't share a name.
   */
  serveName: string;
  /** Hundredths. */
  price: number;
}

/**
 * The id is the merchant's id, a zero and the position counted from one: the third service of
 * merchant 72 becomes 7203. Positions follow the order in which the names are written. A name made
 * up of digits alone would break this, since JavaScript puts such keys first.
 */
const servicesOf = (merchantId: string, prices: Record<string, number>) =>
  Object.entries(prices).map(([serveName, price], index): Service => ({
    serveId: `${merchantId}0${index + 1}`,
    serveName,
    price,
  }));

/**
 * Shop photos have their own folder, apart from the course covers that `covers` addresses.
 */
const photo = (name: string) => `/media/store/${name}.jpg`;

/** A merchant's shops share its services, hours and pictures. */
const MERCHANTS = {
  car: {
    merchantId: '71',
    brand: '安行汽车养护',
    hours: ['08:00', '20:00'],
    buyLimit: 1,
    pictures: [photo('car'), photo('workshop'), ...covers('traffic')],
    services: servicesOf('71', {
      标准洗车: 3000,
      全车安全检测: 8000,
      胎压检测与补气: 1250,
      刹车片检查与保养: 12_800,
      儿童安全座椅安装: 2000,
    }),
  },
  fire: {
    merchantId: '72',
    brand: '守望消防服务站',
    hours: ['09:00', '18:00'],
    buyLimit: 1,
    pictures: [photo('fire'), ...covers('extinguisher kitchen')],
    services: servicesOf('72', {
      灭火器检测与充装: 3500,
      烟感报警器安装: 4990,
      燃气软管更换: 6800,
      家庭消防隐患排查: 9900,
    }),
  },
  bike: {
    merchantId: '73',
    brand: '骑安电动车驿站',
    hours: ['07:30', '21:00'],
    buyLimit: 2,
    pictures: [photo('bike'), ...covers('cycling electricity')],
    services: servicesOf('73', {
      电池安全检测: 1500,
      刹车调校: 1000,
      车轮反光条: 230,
      气门嘴更换: 115,
      头盔反光贴: 20,
      轮胎充气: 10,
    }),
  },
  aid: {
    merchantId: '74',
    brand: '心援急救体验馆',
    hours: ['10:00', '19:30'],
    buyLimit: 1,
    pictures: [photo('aid'), ...covers('firstaid health')],
    services: servicesOf('74', { 心肺复苏实操体验: 5800, AED使用演练: 3900, 家庭急救包整理: 1990 }),
  },
};

/**
 * `name` is the part that goes in brackets after the merchant's brand, not the full name of the
 * shop.
 */
type Branch = [
  merchant: keyof typeof MERCHANTS,
  name: string,
  district: string,
  address: string,
  latitude: number,
  longitude: number,
];

// prettier-ignore
const BRANCHES: [province: string, city: string, areaCode: string, branches: Branch[]][] = [
  ['浙江省', '杭州市', '0571', [
    ['bike', '学院路店', '西湖区', '学院路86号', 30.2812, 120.1297],
    ['car', '文三路店', '西湖区', '文三路318号', 30.2768, 120.1368],
    ['fire', '翠苑站', '西湖区', '文一路215号', 30.2881, 120.1245],
    ['aid', '黄龙馆', '西湖区', '曙光路122号2层', 30.2645, 120.1352],
    ['car', '古墩路店', '西湖区', '古墩路503号', 30.2917, 120.0985],
    ['bike', '大关店', '拱墅区', '大关路77号', 30.3071, 120.1506],
    ['fire', '武林站', '拱墅区', '体育场路261号', 30.2702, 120.1679],
    ['car', '湖墅店', '拱墅区', '湖墅南路409号', 30.2899, 120.1521],
    ['car', '拱宸桥店', '拱墅区', '金华路152号', 30.3192, 120.1431],
    ['car', '庆春店', '上城区', '庆春东路58号', 30.2578, 120.2013],
    ['car', '钱江新城店', '上城区', '富春路290号', 30.2461, 120.2104],
    ['car', '江陵路店', '滨江区', '江陵路1620号', 30.2093, 120.2158],
    ['car', '浦沿店', '滨江区', '浦沿路333号', 30.1702, 120.1499],
    ['car', '未来科技城旗舰店', '余杭区', '文一西路1218号6幢', 30.2803, 120.0052],
    ['car', '市心路店', '萧山区', '市心中路728号', 30.1786, 120.2661],
    ['car', '下沙店', '钱塘区', '学林街905号', 30.3172, 120.3409],
    ['car', '临平店', '临平区', '迎宾路467号', 30.4052, 120.3011],
  ]],
  ['', '上海市', '021', [
    ['fire', '静安站', '静安区', '江宁路356号', 31.2338, 121.4531],
    ['car', '徐家汇店', '徐汇区', '宜山路482号', 31.1852, 121.4247],
    ['aid', '世纪公园馆', '浦东新区', '梅花路768号', 31.2119, 121.5532],
    ['bike', '曹杨店', '普陀区', '兰溪路139号', 31.2405, 121.4072],
  ]],
  ['', '北京市', '010', [
    ['car', '望京店', '朝阳区', '广顺北大街41号', 40.0031, 116.4689],
    ['fire', '东四站', '东城区', '东四北大街207号', 39.9302, 116.4171],
    ['aid', '中关村馆', '海淀区', '知春路96号', 39.9761, 116.3302],
  ]],
  ['江苏省', '苏州市', '0512', [
    ['bike', '观前店', '姑苏区', '临顿路173号', 31.3148, 120.6281],
    ['car', '金鸡湖店', '工业园区', '星海街260号', 31.3139, 120.6702],
  ]],
  ['四川省', '成都市', '028', [
    ['fire', '玉林站', '武侯区', '玉林南路32号', 30.6248, 104.0597],
    ['car', '建设路店', '成华区', '建设北路二段19号', 30.6779, 104.1041],
  ]],
];

/**
 * The first step pairs each branch with its region; the second adds the merchant and numbers the
 * shops across all cities. The first Hangzhou branch is 7101 with the phone number 0571-55507101,
 * and after 17 branches there Shanghai begins at 7118. New branches belong at the very end, or
 * later ids shift and `ORDERS` points to other shops. Shops of one brand hold the same `merchant`
 * object, so changing it through one shop changes it for the others. Province is empty for
 * Shanghai and Beijing, which are municipalities.
 */
export const SHOPS = BRANCHES.flatMap(([province, city, areaCode, branches]) =>
  branches.map((branch) => ({ province, city, areaCode, branch })),
).map(({ areaCode, branch: [key, name, counties, address, latitude, longitude], ...region }, index) => ({
  ...region,
  shopId: String(7101 + index),
  merchant: MERCHANTS[key],
  shopName: `${MERCHANTS[key].brand}（${name}）`,
  shopPhone: `${areaCode}-5550${7101 + index}`,
  counties,
  address,
  latitude,
  longitude,
}));

/**
 * Derived from the data, so a field added to the mapping above appears here by itself.
 */
export type Shop = (typeof SHOPS)[number];

/**
 * `htmlOf` looks at the first two characters of a line, so the bullets must stay at the left
 * margin; an indented one would become a paragraph. The four lines form a single list, and the
 * leading line break is trimmed.
 */
export const PURCHASE_NOTES = {
  title: '购买须知',
  detail: htmlOf(`
- 支付后可在“我的订单”中查看券码，到店出示即可使用。
- 券码仅限下单门店使用，一笔订单内的服务需一次完成。
- 周末和节假日客人较多，建议提前致电门店预约。
- 如需更换配件，门店会先报价，经您同意后再施工。`),
};

export const STORE_BANNERS = [
  { bannerPicUrl: '/media/banner/stores.jpg', bannerContent: '/pages/car-check.html' },
  { bannerPicUrl: '/media/banner/extinguisher.jpg', bannerContent: '/pages/fire-drill.html' },
];

/**
 * The numbers don't follow an order's progress: closed (3) lies between paid (2) and used (4).
 * Test for equality and not with "greater than".
 */
export const SERVICE_ORDER_STATUS = { unpaid: 1, paid: 2, closed: 3, used: 4 };

export interface ServiceOrder {
  orderId: string;
  orderNo: string;
  userId: string;
  shopId: string;
  /** With their prices at the time of ordering. */
  services: Service[];
  /**
   * One of the numbers in `SERVICE_ORDER_STATUS`.
   */
  status: number;
  /**
   * Milliseconds. Seeded orders have it when they are paid or used, and it then equals the time of
   * ordering.
   */
  paidAt?: number;
}

/**
 * Positions count from zero. For the bicycle shop 7101, `[0, 5]` means the battery check at 1500
 * and the tyre inflation at 10, together 1510.
 */
type OrderRow = [
  userId: string,
  shopId: string,
  /** Positions among the merchant's services. */
  services: number[],
  status: keyof typeof SERVICE_ORDER_STATUS,
  daysAgo: number,
];

/** Oldest first. WeChat paid them, so the ledger has no entries for them. */
const ORDERS: OrderRow[] = [
  ['10001', '7102', [0], 'used', 190],
  ['10001', '7101', [0, 5], 'used', 160],
  ['10001', '7119', [0, 2], 'used', 121],
  ['10001', '7103', [3], 'used', 96],
  ['10001', '7105', [4], 'closed', 80],
  ['10001', '7105', [0, 4], 'used', 79],
  ['10001', '7106', [1, 2, 3], 'used', 55],
  ['10001', '7102', [3], 'used', 31],
  ['10001', '7104', [0, 1], 'paid', 12],
  ['10001', '7103', [0], 'used', 9],
  ['10001', '7102', [0, 1, 2], 'paid', 2],
  ['10001', '7101', [0, 1], 'unpaid', 0],
  ['10002', '7103', [0, 1], 'unpaid', 0],
];

export const seedServiceOrders = (now: number) => ({
  serviceOrders: ORDERS.map(([userId, shopId, positions, status, daysAgo], index): ServiceOrder => {
    // The extra seven minutes per row keep the times distinct and in the past. Without them the
    // two orders of day zero would both fall on `now`; they get 84 and 91 minutes ago.
    const time = now - daysAgo * DAY - (index + 1) * 7 * MINUTE;
    // The 13 rows become 7501 to 7513.
    const orderId = String(7501 + index);
    // The shop must exist: an unknown id in a row makes seeding throw here.
    const { services } = SHOPS.find((shop) => shop.shopId === shopId)!.merchant;
    // The order refers to the merchant's own service objects and doesn't copy them. Its prices
    // stay those of the time of ordering as long as a price change replaces the service object and
    // doesn't edit it in place. A position beyond the merchant's list would put undefined among
    // the services.
    return {
      orderId,
      orderNo: orderNumber(time, orderId),
      userId,
      shopId,
      services: positions.map((position) => services[position]!),
      status: SERVICE_ORDER_STATUS[status],
      paidAt: status === 'paid' || status === 'used' ? time : undefined,
    };
  }),
});
