/** The digits of "+86 138 0000 0001", as keyboards suggest it; `maxLength` would cut off its end instead. */
export const phoneDigits = (text: string) =>
  text
    .replace(/\D/g, '')
    .replace(/^(00)?86(?=1\d{10}$)/, '')
    .slice(0, 11);

export function phoneProblem(phone: string) {
  if (!phone) return '请输入手机号';
  return phone.length === 11 ? undefined : '请输入正确手机号';
}

const hasDigitAndLetter = (text: string) => /\d/.test(text) && /[a-z]/i.test(text);

const mismatchProblem = (password: string, again: string) =>
  password === again ? undefined : '两次密码输入不一致';
export const strengthProblem = (password: string) =>
  /^.{8,20}$/su.test(password) && hasDigitAndLetter(password)
    ? undefined
    : '密码必须是8~20位且包含数字、字母';

/** The message for a new password and its confirmation, or nothing if they are valid. */
export const passwordProblem = (password: string, again: string) =>
  mismatchProblem(password, again) ?? strengthProblem(password);

/** Registration checks the same rules in the opposite order. */
export const registrationPasswordProblem = (password: string, again: string) =>
  strengthProblem(password) ?? mismatchProblem(password, again);

// The payment dialog takes digits only, so any other password could never be entered.
export const isPaymentPassword = (password: string) => /^\d{6}$/.test(password);

export const paymentPasswordProblem = (password: string, again: string) =>
  mismatchProblem(password, again) ?? (isPaymentPassword(password) ? undefined : '请设置6位支付密码');

export const loginNameProblem = (name: string) =>
  /^[a-z\d]{6,12}$/i.test(name) && hasDigitAndLetter(name) ? undefined : '用户名请输入6-12位字母数字组合';
