import { type Call, refuse } from './call';

const VALID_FOR = 5 * 60_000;

/** Every phone gets the same code, since nobody receives it. */
export function sendCode({ records, now }: Call, phone: string) {
  if (!/^1\d{10}$/.test(phone)) refuse('请输入正确手机号');
  records.smsCodes = records.smsCodes.filter((sent) => sent.phone !== phone);
  records.smsCodes.push({ phone, code: '123456', validUntil: now + VALID_FOR });
}

/** Goes on only with the code that this phone was sent. */
export function checkCode({ records, now }: Call, phone: string, code: string) {
  const sent = records.smsCodes.find((one) => one.phone === phone);
  if (!sent || sent.code !== code) refuse('验证码错误');
  if (sent.validUntil < now) refuse('验证码已过期，请重新获取');
}
