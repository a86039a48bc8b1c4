import { type Code, sameCode } from '@/base/codes';
import { alipay } from '@/platform/alipay';
import { apple } from '@/platform/apple';
import type { Outcome } from '@/platform/outcome';
import { qq } from '@/platform/qq';
import { wechat } from '@/platform/wechat';
import { getUrlZFB } from '@/services/login';
import { RequestFailure } from '@/services/request';
import { Cancelled } from '@/shell/failureText';
import { ask } from '@/shell/feedback';
import { go } from '@/shell/go';
import { dataOrThrow } from '@/shell/pageOf';

/** The third-party accounts that can sign in, and the server's code for each. */
export const THIRD_TYPES = { qq: '1', wechat: '2', alipay: '3', apple: '4' };
export type Provider = keyof typeof THIRD_TYPES;

/** The `flag` of an answer when a phone must be bound next. */
export const NEEDS_PHONE = 0;

export const providerOf = (thirdType: Code) =>
  (Object.keys(THIRD_TYPES) as Provider[]).find((provider) => sameCode(THIRD_TYPES[provider], thirdType));

const NOT_INSTALLED: Record<Provider, string> = {
  qq: '没有安装QQ客户端，无法使用QQ登录',
  wechat: '没有安装微信客户端，无法使用微信登录',
  alipay: '没有安装支付宝客户端，无法使用支付宝登录',
  apple: '此设备不支持通过Apple登录',
};

const OPEN: Record<Provider, (cancelIfUnwanted: () => void) => Promise<[outcome: Outcome, key?: string]>> = {
  qq: () => qq.login().then(({ outcome, answer }) => [outcome, answer]),
  wechat: () => wechat.authorise().then(({ outcome, code }) => [outcome, code]),
  alipay: async (cancelIfUnwanted) => {
    const request = await dataOrThrow(getUrlZFB());
    cancelIfUnwanted();
    if (!request) return ['failed'];
    const { outcome, result } = await alipay.authorise(request);
    return [outcome, result];
  },
  apple: () => apple.signIn().then(({ outcome, credential }) => [outcome, credential]),
};

let stopWaiting: (() => void) | undefined;

/** Ends the wait for a provider's app, if there is one: it never answers if the user comes back by hand. */
export function abandonProvider() {
  const wasWaiting = !!stopWaiting;
  stopWaiting?.();
  stopWaiting = undefined;
  return wasWaiting;
}

let attempts = 0;
/** The `key` for submitting with `authorise`: the lock of an abandoned attempt is released a moment late. */
export const nextAttempt = () => `attempt ${++attempts}`;

/** Opens the provider's app and returns the key with which our server verifies the user. */
export async function authorise(provider: Provider, cancelIfLeft: () => void) {
  let isAbandoned = false;
  const abandoned = new Promise<never>((_, reject) => {
    stopWaiting = () => {
      isAbandoned = true;
      reject(new Cancelled());
    };
  });
  const cancelIfUnwanted = () => {
    cancelIfLeft();
    if (isAbandoned) throw new Cancelled();
  };
  const [outcome, key] = await Promise.race([OPEN[provider](cancelIfUnwanted), abandoned]);
  stopWaiting = undefined;
  // Somebody else may have signed in meanwhile.
  cancelIfLeft();
  if (key) return key;
  if (outcome === 'missing') throw new RequestFailure(NOT_INSTALLED[provider]);
  if (outcome === 'failed') throw new RequestFailure('授权失败，请重试');
  throw new Cancelled();
}

/** The phone or provider may belong to another account, so offer to sign in to that one. */
export async function bindingRefused({ message }: { message: string }) {
  if ((await ask('绑定失败', message, '再想想', '去登录')) === '去登录') go.open('Login');
}
