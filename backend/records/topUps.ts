/** An amount of coins on sale. All three amounts are hundredths. */
export interface CoinRule {
  id: string;
  coins: number;
  bonus: number;
  price: number;
}

const rule = (coins: number, bonus: number): CoinRule => ({
  id: `coins${coins}`,
  coins: coins * 100,
  bonus: bonus * 100,
  price: coins * 100,
});

export const COIN_RULES = [rule(6, 0), rule(30, 0), rule(68, 2), rule(128, 8), rule(298, 25), rule(648, 70)];

export const TOP_UP_NOTES = `1. 1 元可充值 1 Quoricoin，赠送部分一同到账。
2. Quoricoin 用于购买套餐，长期有效，不能提现。
3. 支付后长时间未到账，请联系客服。`;

export interface TopUp {
  orderNo: string;
  userId: string;
  /** Hundredths: what it costs, and what arrives in `account`. */
  price: number;
  amount: number;
  account: 'coins' | 'cash';
  coinRuleId?: string;
  paid: boolean;
  /** The App Store transaction that paid it. */
  transactionId?: string;
}

/** A payment that was handed to WeChat or Alipay. */
export interface VendorPayment {
  prepayId: string;
  vendor: 'wechat' | 'alipay';
  /** The kind of order that `orderNo` names. */
  purpose: 'topUp' | 'serviceOrder';
  orderNo: string;
  /** Hundredths of a yuan. */
  price: number;
  paid: boolean;
}

export const seedTopUps = () => ({ topUps: [] as TopUp[], vendorPayments: [] as VendorPayment[] });
