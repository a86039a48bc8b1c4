/*
 * Plays Alipay in a browser, where it counts as installed. The dialog code is imported only when a
 * call needs it.
 */
import type { alipay as Alipay } from './alipay';

const BRAND = { app: '支付宝', color: '#1677FF' };

export const alipay: typeof Alipay = {
  isInstalled: async () => true,
  authorise: async () => {
    const { simulateApp } = await import('./simulateApp.web');
    return simulateApp({
      ...BRAND,
      title: '授权 Quorilex 获取你的会员信息',
      answers: {
        以陈雨的身份同意: { outcome: 'done', result: 'alipay:chenyu' },
        以新用户的身份同意: { outcome: 'done', result: 'alipay:new' },
        没有安装支付宝: { outcome: 'missing' },
        取消: { outcome: 'cancelled' },
      },
    });
  },
  pay: async (order) => {
    const { payWithStandIn } = await import('./simulateApp.web');
    // The order is parsed like a query string: "a=1&prepayId=42" gives "42", and an order without
    // that key gives ''.
    return payWithStandIn(BRAND, new URLSearchParams(order).get('prepayId') ?? '');
  },
};
