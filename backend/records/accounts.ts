import { people } from './people';
import { SAMPLES } from './users';

/** An account at a third-party login provider; it has no `userId` until a phone is bound. */
export interface OutsideAccount {
  thirdId: string;
  thirdType: string;
  thirdKey: string;
  userId?: string;
}

interface SmsCode {
  phone: string;
  code: string;
  /** Milliseconds. */
  validUntil: number;
}

interface VerifiedPhone {
  phone: string;
  /** Only this device may use the verification. */
  device: string;
  /** Milliseconds. */
  validUntil: number;
}

/** The third-party login providers. */
export const PROVIDERS = [
  { thirdType: '1', thirdName: 'QQ', key: 'qq:' },
  { thirdType: '2', thirdName: '微信', key: 'wechat:' },
  { thirdType: '3', thirdName: '支付宝', key: 'alipay:' },
  { thirdType: '4', thirdName: 'Apple', key: 'apple:' },
];

/**
 * A `thirdKey` is a provider's prefix and a name: "wechat:linxiaoan". (QQ sends it as the `openid` of a JSON
 * object.) These are bound to sample accounts; any other, such as "wechat:new", is unknown.
 */
const outsideAccounts = (): OutsideAccount[] => [
  { thirdId: '1', thirdType: '2', thirdKey: 'wechat:linxiaoan', userId: '10001' },
  { thirdId: '2', thirdType: '4', thirdKey: 'apple:linxiaoan', userId: '10001' },
  { thirdId: '3', thirdType: '1', thirdKey: 'qq:zhoujiaoguan', userId: '10002' },
  { thirdId: '4', thirdType: '3', thirdKey: 'alipay:chenyu', userId: '10003' },
];

export function seedAccounts() {
  const users = [...structuredClone(SAMPLES.map(({ user }) => user)), ...people()];
  return {
    users,
    outsideAccounts: outsideAccounts(),
    smsCodes: [] as SmsCode[],
    verifiedPhones: [] as VerifiedPhone[],
    /** The ids of users, or of signed-out devices, that have seen the teen mode notice. */
    teenNoticeSeenBy: users.map(({ userId }) => userId),
  };
}
