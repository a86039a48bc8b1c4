import type { alipay as Alipay } from './alipay';

export const alipay: typeof Alipay = {
  isInstalled: async () => true,
  authorise: async () => {
    const { standIn } = await import('./standIn.web');
    return standIn({
      app: '支付宝',
      colour: '#1677FF',
      title: '授权 Quorilex 获取你的会员信息',
      answers: {
        以陈雨的身份同意: { outcome: 'done', result: 'alipay:chenyu' },
        以新用户的身份同意: { outcome: 'done', result: 'alipay:new' },
        没有安装支付宝: { outcome: 'missing' },
        取消: { outcome: 'cancelled' },
      },
    });
  },
};
