import { type Context, refuse } from '../core/call';
import { MINUTE } from '../core/time';
import type { Records } from '../records';
import { isPhoneNumber } from './users';

function discardCode(records: Records, phone: string) {
  records.smsCodes = records.smsCodes.filter((sent) => sent.phone !== phone);
}

/** No SMS is really sent, so the code is always the same. */
export function sendCode({ records, now }: Context, phone: string) {
  if (!isPhoneNumber(phone)) refuse('请输入正确手机号');
  discardCode(records, phone);
  records.smsCodes.push({ phone, code: '123456', validUntil: now + 5 * MINUTE });
}

function checkCode({ records, now }: Context, phone: string, code: string) {
  const sent = records.smsCodes.find((one) => one.phone === phone);
  if (!sent || sent.code !== code) refuse('验证码错误');
  if (sent.validUntil < now) refuse('验证码已过期，请重新获取');
}

/** Runs `work` if the code is right. The code is used up only when `work` succeeds. */
export function withCode<Result>(context: Context, phone: string, code: string, work: () => Result) {
  checkCode(context, phone, code);
  const result = work();
  discardCode(context.records, phone);
  return result;
}

/** Marks the phone number as verified by the calling device, for one later request. A login in between changes nothing. */
export function verifyPhone(context: Context, phone: string, code: string) {
  checkCode(context, phone, code);
  const { records, device, now } = context;
  records.verifiedPhones.push({ phone, device, validUntil: now + 10 * MINUTE });
}

/** Uses up a `verifyPhone` by this device, or refuses. */
export function consumeVerification({ records, device, now }: Context, phone: string) {
  const isValid = records.verifiedPhones.some(
    (one) => one.phone === phone && one.device === device && one.validUntil >= now,
  );
  if (!isValid) refuse('请先验证账号绑定的手机号');
  records.verifiedPhones = records.verifiedPhones.filter((one) => one.phone !== phone);
  discardCode(records, phone);
}
