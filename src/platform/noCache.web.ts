import type * as phone from './noCache';

/** A browser that may cache holds a request back while an equal one waits for its answer. */
export const noCache: typeof phone.noCache = { cache: 'no-store' };
