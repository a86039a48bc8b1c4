/*
 * Builds a deep link for one of three map apps and opens it. Each app is described by a `MapApp`
 * record, and `open` does the shared work: it checks the coordinates, asks the record for its
 * query and passes the address to `links`. Escaping happens inside the queries, so callers pass
 * plain text.
 */
import type { Code } from '@/base/codes';
import { device } from '@/platform/device';
import { links } from '@/platform/links';

/** The travel modes, with each app's code for them. */
export const Mode = {
  TRANSIT: { baidu: 'transit', qMap: 'bus', amap: 1 },
  DRIVING: { baidu: 'driving', qMap: 'drive', amap: 0 },
  WALKING: { baidu: 'walking', qMap: 'walk', amap: 2 },
  RIDING: { baidu: 'riding', qMap: 'bike', amap: 3 },
  NAVIGATION: { baidu: 'navigation', qMap: 'drive', amap: 0 },
};

/** "s" is the start, "d" the destination. */
export interface RouteOptions {
  /** Only Amap is told the calling app. */
  sourceApplication?: string;
  slat?: Code;
  slon?: Code;
  sname?: string;
  dlat?: Code;
  dlon?: Code;
  dname?: string;
  mode?: (typeof Mode)[keyof typeof Mode];
}

interface MapApp {
  name: string;
  base: string;
  /**
   * Set for an app that cannot plan a route without the start's coordinates; the others accept a
   * route with only a destination.
   */
  needsStart?: boolean;
  query: (route: RouteOptions) => string;
}

const escape = (value?: Code) => encodeURIComponent(value ?? '');
/**
 * Brings its own "&" and vanishes for an empty value, so parts can be joined without leaving a
 * bare key.
 */
const optional = (key: string, value?: string) => (value ? `&${key}=${escape(value)}` : '');
/** "latitude,longitude"; empty unless both are given and not zero. */
const point = (lat?: Code, lon?: Code) => (Number(lat) && Number(lon) ? `${escape(lat)},${escape(lon)}` : '');

const AMAP: MapApp = {
  name: '高德地图',
  base: device.os === 'ios' ? 'iosamap://path' : 'amapuri://route/plan/',
  // The start's coordinates go in as a pair or not at all: with `slat` '' and `slon` 120, neither
  // is sent.
  query: ({ sourceApplication, slat, slon, sname, dlat, dlon, dname, mode = Mode.DRIVING }) =>
    `sourceApplication=${escape(sourceApplication || 'test')}` +
    (point(slat, slon) && `&slat=${escape(slat)}&slon=${escape(slon)}`) +
    optional('sname', sname) +
    optional('dname', dname) +
    `&dlat=${escape(dlat)}&dlon=${escape(dlon)}&dev=0&t=${mode.amap}`,
};

const BAIDU: MapApp = {
  name: '百度地图',
  base: 'baidumap://map/direction',
  // Without usable start coordinates the origin is the bare name, such as `origin=家`, with no
  // `latlng` part.
  query: ({ slat, slon, sname, dlat, dlon, dname, mode = Mode.DRIVING }) =>
    (point(slat, slon)
      ? `origin=name:${escape(sname)}|latlng:${point(slat, slon)}`
      : `origin=${escape(sname)}`) +
    `&destination=name:${escape(dname)}|latlng:${point(dlat, dlon)}&mode=${mode.baidu}`,
};

const TENCENT: MapApp = {
  name: '腾讯地图',
  base: 'qqmap://map/routeplan',
  needsStart: true,
  query: ({ slat, slon, sname, dlat, dlon, dname, mode = Mode.DRIVING }) =>
    optional('from', sname) +
    `&fromcoord=${point(slat, slon)}&tocoord=${point(dlat, dlon)}` +
    optional('to', dname) +
    `&type=${mode.qMap}`,
};

/**
 * Being async, it turns the errors thrown here into rejections, so callers handle bad input and a
 * failed launch in one `catch`.
 */
async function open({ name, base, needsStart, query }: MapApp, route: RouteOptions = {}) {
  if (!point(route.dlat, route.dlon) || (needsStart && !point(route.slat, route.slon))) {
    throw new Error(needsStart ? '需要起点终点经纬度' : '需要终点经纬度');
  }
  // Whatever the reason for the failure, the user is told that the app is not installed.
  await links.open(`${base}?${query(route)}`).catch(() => {
    throw new Error(`暂无安装${name}`);
  });
  return '打开成功';
}

/** Hands a route to a map app. A failure's message is meant for the user. */
export const MapLauncher = {
  isInstallAmap: () => links.canOpen(AMAP.base),
  isInstallBaiDuMap: () => links.canOpen(BAIDU.base),
  isInstallQQMap: () => links.canOpen(TENCENT.base),
  openAmap: (route?: RouteOptions) => open(AMAP, route),
  openBaiDuMap: (route?: RouteOptions) => open(BAIDU, route),
  openQQMap: (route?: RouteOptions) => open(TENCENT, route),
};
