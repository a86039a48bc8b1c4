import { alipay } from '@/platform/alipay';
import { apple } from '@/platform/apple';
import type { Outcome } from '@/platform/outcome';
import { qq } from '@/platform/qq';
import { wechat } from '@/platform/wechat';
import { getUrlZFB } from '@/services/login';
import { RequestFailure } from '@/services/request';
import { ask } from '@/shell/feedback';
import { go } from '@/shell/go';
import { granted } from '@/shell/pageOf';
import { Cancelled } from '@/shell/useAnswer';

/** The companies whose accounts open this app, by our server's codes, and what is said without their apps. */
const MISSING = {
  '1': '没有安装QQ客户端，无法使用QQ登录',
  '2': '没有安装微信客户端，无法使用微信登录',
  '3': '没有安装支付宝客户端，无法使用支付宝登录',
  '4': '此设备不支持通过Apple登录',
};
export type Company = keyof typeof MISSING;

const visits: Record<Company, () => Promise<[outcome: Outcome, key?: string]>> = {
  '1': () => qq.login().then(({ outcome, answer }) => [outcome, answer]),
  '2': () => wechat.authorise().then(({ outcome, code }) => [outcome, code]),
  '3': async () =>
    alipay.authorise(await granted(getUrlZFB())).then(({ outcome, result }) => [outcome, result]),
  '4': () => apple.signIn().then(({ outcome, credential }) => [outcome, credential]),
};

/** Asks a company who the user is; the key proves its answer to our server. */
export async function authorise(company: Company) {
  const [outcome, key] = await visits[company]();
  if (key) return key;
  if (outcome === 'missing') throw new RequestFailure(MISSING[company]);
  if (outcome === 'failed') throw new RequestFailure('授权失败，请重试');
  throw new Cancelled();
}

/** Whoever has an account with that phone or company already can go on with it. */
export async function bindingRefused({ message }: { message: string }) {
  if ((await ask('绑定失败', message, '再想想', '去登录')) === '去登录') go.open('Login');
}
