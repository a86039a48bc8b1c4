import type { Outcome } from './outcome';
import type { SharedPage } from './wechat';

/** Weibo. Its SDK isn't part of this build. */
export const weibo = { share: async (_page: SharedPage): Promise<Outcome> => 'missing' };
