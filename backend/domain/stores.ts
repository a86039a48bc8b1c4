import type { CityGroup, Position } from '@/services/life';
import { refuse } from '../core/call';
import { CITIES, type Shop, SHOPS } from '../records/stores';

const EARTH_RADIUS = 6_371_000;
/** How far shops are looked for when the city's name is unknown. */
const NEARBY_METRES = 50_000;

const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** Whole metres along the globe; null without a position. */
export function distanceTo(shop: Shop, from: Position) {
  const latitude = Number(from.latitude);
  const longitude = Number(from.longitude);
  if (!latitude || !longitude) return null;
  const haversine =
    Math.sin(radians(shop.latitude - latitude) / 2) ** 2 +
    Math.cos(radians(latitude)) *
      Math.cos(radians(shop.latitude)) *
      Math.sin(radians(shop.longitude - longitude) / 2) ** 2;
  return Math.round(2 * EARTH_RADIUS * Math.asin(Math.sqrt(haversine)));
}

export const requireShop = (shopId: string) =>
  SHOPS.find((shop) => shop.shopId === shopId) ?? refuse('该门店不存在');

export const requireMerchant = (merchantId: string) =>
  SHOPS.find(({ merchant }) => merchant.merchantId === merchantId)?.merchant ?? refuse('该商户不存在');

/** Nearest first. A phone may name its city in another language, or not at all: then the position decides. */
export function nearbyShops(city: string, from: Position, merchantId: string) {
  const isKnownCity = CITIES.some(({ record }) => record.city === city);
  return SHOPS.filter(({ merchant }) => !merchantId || merchant.merchantId === merchantId)
    .map((shop) => ({ shop, distance: distanceTo(shop, from) }))
    .filter(({ shop, distance }) => (isKnownCity ? shop.city === city : (distance ?? 0) <= NEARBY_METRES))
    .sort((a, b) => (a.distance ?? 0) - (b.distance ?? 0));
}

export function cityGroups(keyword: string): CityGroup[] {
  const found = CITIES.filter(({ record }) => record.city.includes(keyword.trim()));
  return [...new Set(found.map(({ initial }) => initial))].map((header) => ({
    header,
    info: found.filter(({ initial }) => initial === header).map(({ record }) => record),
  }));
}
