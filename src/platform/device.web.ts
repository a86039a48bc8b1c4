import type { device as Device, System } from './device';
import { guid } from './guid';

/** If browser storage is blocked, the value lasts until the page reloads. */
function persisted(storage: () => Storage, key: string, create: () => string, override?: string | null) {
  try {
    const value = override ?? storage().getItem(key) ?? create();
    storage().setItem(key, value);
    return value;
  } catch {
    return override ?? create();
  }
}

const id = persisted(() => localStorage, 'equipmentCode', guid);

/** A browser is an Android phone; "?os=ios" makes it an iPhone until the tab closes. */
export const device: typeof Device = {
  os: persisted(
    () => sessionStorage,
    'os',
    () => 'android',
    new URLSearchParams(location.search).get('os'),
  ) as System,
  id: async () => id,
  exitApp: () => location.replace('about:blank'),
};
