/*
 * Replaces the Apple sign-in with a simulated dialog, imported on demand. Only the two answers
 * that continue carry a credential; the others give just an outcome.
 */
import type { apple as Apple } from './apple';

export const apple: typeof Apple = {
  signIn: async () => {
    const { simulateApp } = await import('./simulateApp.web');
    return simulateApp({
      app: 'Apple',
      color: '#101010',
      title: '通过 Apple 登录 Quorilex',
      answers: {
        以林小安的身份继续: { outcome: 'done', credential: 'apple:linxiaoan' },
        以新用户的身份继续: { outcome: 'done', credential: 'apple:new' },
        登录失败: { outcome: 'failed' },
        取消: { outcome: 'cancelled' },
      },
    });
  },
};
