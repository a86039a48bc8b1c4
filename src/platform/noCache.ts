/** What a request needs so that it is never answered from a cache. */
export const noCache: { cache?: 'no-store' } = {};
