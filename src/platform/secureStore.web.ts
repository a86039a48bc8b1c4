import type * as phone from './secureStore';

/** A browser has no secure store. */
export const secureStore: typeof phone.secureStore = undefined;
