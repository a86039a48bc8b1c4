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

let id: string | undefined;

/** A browser is an Android phone; "?os=ios" makes it an iPhone until the tab closes. */
export const device: typeof Device = {
  os: persisted(
    () => sessionStorage,
    'os',
    () => 'android',
    new URLSearchParams(location.search).get('os'),
  ) as System,
  // Not created before it is asked for: that needs the user's consent.
  id: async () => (id ??= persisted(() => localStorage, 'equipmentCode', guid)),
  exitApp: () => location.replace('about:blank'),
};
