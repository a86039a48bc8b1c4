import { type Call, refuse } from '../core/call';

const MINUTE = 60_000;

/** Every phone gets the same code, since nobody receives it. */
export function sendCode({ records, now }: Call, phone: string) {
  if (!/^1\d{10}$/.test(phone)) refuse('请输入正确手机号');
  forget(records, phone);
  records.smsCodes.push({ phone, code: '123456', validUntil: now + 5 * MINUTE });
}

const forget = (records: Call['records'], phone: string) => {
  records.smsCodes = records.smsCodes.filter((sent) => sent.phone !== phone);
};

/** What this phone was sent, if this is the code. */
function sentCode({ records, now }: Call, phone: string, code: string) {
  const sent = records.smsCodes.find((one) => one.phone === phone);
  if (!sent || sent.code !== code) refuse('验证码错误');
  if (sent.validUntil < now) refuse('验证码已过期，请重新获取');
  return sent;
}

/** Does something that takes the code of this phone. Only what succeeds uses the code up. */
export function withCode<Result>(call: Call, phone: string, work: () => Result) {
  sentCode(call, phone, call.text('verifyCode'));
  const result = work();
  forget(call.records, phone);
  return result;
}

/** From now on the calling device has proved that it holds the phone. */
export function provePhone(call: Call, phone: string) {
  const sent = sentCode(call, phone, call.text('verifyCode'));
  sent.verified = { device: call.device, until: call.now + 10 * MINUTE };
}

/** Goes on only with the proof of this phone, which counts once. */
export function takeProof({ records, device, now }: Call, phone: string) {
  const proof = records.smsCodes.find((one) => one.phone === phone)?.verified;
  if (proof?.device !== device || proof.until < now) refuse('请先验证账号绑定的手机号');
  forget(records, phone);
}
