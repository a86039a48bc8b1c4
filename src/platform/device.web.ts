import type { device as Device, System } from './device';
import { guid } from './guid';

/** Browser storage can be forbidden; then the value lasts as long as the page. */
function remembered(storage: () => Storage, key: string, make: () => string, given?: string | null) {
  try {
    const value = given ?? storage().getItem(key) ?? make();
    storage().setItem(key, value);
    return value;
  } catch {
    return given ?? make();
  }
}

const id = remembered(() => localStorage, 'equipmentCode', guid);

/** A browser is an Android phone; "?os=ios" makes it an iPhone until the tab closes. */
export const device: typeof Device = {
  os: remembered(
    () => sessionStorage,
    'os',
    () => 'android',
    new URLSearchParams(location.search).get('os'),
  ) as System,
  id: async () => id,
  leave: () => location.replace('about:blank'),
};
