/*
 * Simulates the QQ login on a sheet; the two successful answers carry a JSON string with an
 * `openid` as the raw response, the others only an outcome.
 */
import type { qq as QQ } from './qq';

const answer = (openid: string) => JSON.stringify({ errCode: '0', openid });

export const qq: typeof QQ = {
  login: async () => {
    const { simulateApp } = await import('./simulateApp.web');
    return simulateApp({
      app: 'QQ',
      color: '#12B7F5',
      title: 'QQ 授权登录',
      answers: {
        以周教官的身份登录: { outcome: 'done', answer: answer('qq:zhoujiaoguan') },
        以新用户的身份登录: { outcome: 'done', answer: answer('qq:new') },
        没有安装QQ: { outcome: 'missing' },
        取消: { outcome: 'cancelled' },
      },
    });
  },
};
