/*
 * Checks the exact address `MapLauncher` opens for each map app, and that it refuses routes
 * lacking the coordinates an app needs. `links.open` is mocked, so no app is started.
 */
import { Theme } from '@/base/theme';
import { links } from '@/platform/links';
import { MapLauncher, Mode, type RouteOptions } from './MapLauncher';

const AMAP = `${Theme.isIOS ? 'iosamap://path' : 'amapuri://route/plan/'}?sourceApplication=test`;
/**
 * Coordinates come as numbers and as strings, and the name holds "&", "=" and "#", which would add
 * a parameter or cut the address short if left unescaped.
 */
const to = { dlat: 31.5, dlon: '121.5', dname: 'a&dlat=1#' };
const from = { slat: 30.1, slon: 120.2, sname: '家' };
const [HOME, SHOP] = ['%E5%AE%B6', 'a%26dlat%3D1%23'];

type Case = [
  app: 'openAmap' | 'openBaiDuMap' | 'openQQMap',
  route: RouteOptions | undefined,
  expected: string,
];

const open = jest.spyOn(links, 'open');
// Resetting before each test lets the checks below demand exactly one call, or none.
beforeEach(() => open.mockReset().mockResolvedValue());

// The shorter routes cover the defaults: an empty `slat` drops the whole start for Amap, a start
// with only a name still reaches Baidu, and a missing mode means driving.
test.each<Case>([
  [
    'openAmap',
    { ...from, ...to, mode: Mode.RIDING },
    `${AMAP}&slat=30.1&slon=120.2&sname=${HOME}&dname=${SHOP}&dlat=31.5&dlon=121.5&dev=0&t=3`,
  ],
  ['openAmap', { slat: '', slon: 120, dlat: 1, dlon: 2 }, `${AMAP}&dlat=1&dlon=2&dev=0&t=0`],
  [
    'openBaiDuMap',
    { ...from, ...to, mode: Mode.NAVIGATION },
    `baidumap://map/direction?origin=name:${HOME}|latlng:30.1,120.2&destination=name:${SHOP}|latlng:31.5,121.5&mode=navigation`,
  ],
  [
    'openBaiDuMap',
    { sname: '家', ...to },
    `baidumap://map/direction?origin=${HOME}&destination=name:${SHOP}|latlng:31.5,121.5&mode=driving`,
  ],
  [
    'openQQMap',
    { ...from, ...to, sname: '', mode: Mode.TRANSIT },
    `qqmap://map/routeplan?&fromcoord=30.1,120.2&tocoord=31.5,121.5&to=${SHOP}&type=bus`,
  ],
])('%s opens the address of %j', async (app, route, address) => {
  await expect(MapLauncher[app](route)).resolves.toBe('打开成功');
  expect(open.mock.calls).toEqual([[address]]);
});

// Zero and an empty string both count as a missing coordinate.
test.each<Case>([
  ['openAmap', undefined, '需要终点经纬度'],
  ['openAmap', { ...to, dlat: 0 }, '需要终点经纬度'],
  ['openBaiDuMap', { ...to, dlon: '' }, '需要终点经纬度'],
  ['openQQMap', to, '需要起点终点经纬度'],
])('%s refuses %j', async (app, route, message) => {
  await expect(MapLauncher[app](route)).rejects.toThrow(message);
  expect(open).not.toHaveBeenCalled();
});
