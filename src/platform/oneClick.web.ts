/*
 * Loads the simulated sheet when `login` is called and resolves to the answer whose button the
 * user picks; only the two phone numbers come with a token.
 */
import type { oneClick as OneClick } from './oneClick';

export const oneClick: typeof OneClick = {
  prepare: async () => {},
  login: async () => {
    const { simulateApp } = await import('./simulateApp.web');
    return simulateApp({
      app: '本机号码',
      color: '#40ABFE',
      title: '本机号码一键登录',
      answers: {
        '138****0001': { outcome: 'done', token: 'oneclick:13800000001' },
        '138****0005（新号码）': { outcome: 'done', token: 'oneclick:13800000005' },
        没有移动网络: { outcome: 'offline' },
        取消: { outcome: 'cancelled' },
      },
    });
  },
};
