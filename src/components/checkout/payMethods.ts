/*
 * Holds the fixed tables for top-ups: the code of each pay method, its label and icon, and the
 * methods offered on each platform.
 */
import { images } from '@/base/images';
import { Theme } from '@/base/theme';

/** The `paymentType` under which each method pays a top-up. */
export const PAYMENT_TYPE = { wechat: '1', alipay: '2', apple: '6', income: '9' };

export type PayMethod = keyof typeof PAYMENT_TYPE;

/**
 * Needs an entry for each key of `PAYMENT_TYPE`, since `TopUpOptions` looks it up by `PayMethod`.
 */
export const PAY_METHODS = {
  wechat: { label: '微信支付', icon: images.mine.wechat },
  alipay: { label: '支付宝支付', icon: images.mine.alipay },
  apple: { label: 'Apple Play', icon: images.mine.applepay },
  income: { label: '经营收益账户', icon: images.mine.operate },
};

/** The first is preselected. */
export const TOP_UP_METHODS = Theme.select<[PayMethod, ...PayMethod[]]>({
  android: ['wechat', 'alipay', 'income'],
  ios: ['apple', 'income'],
});
