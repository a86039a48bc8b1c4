export const phoneProblem = (phone: string) =>
  !phone ? '请输入手机号' : phone.length === 11 ? undefined : '请输入正确手机号';

const mixed = (text: string) => /\d/.test(text) && /[a-z]/i.test(text);

const mismatch = (password: string, again: string) => (password === again ? undefined : '两次密码输入不一致');
export const weakness = (password: string) =>
  /^.{8,20}$/su.test(password) && mixed(password) ? undefined : '密码必须是8~20位且包含数字、字母';

/** The message for a new password and its confirmation, or nothing if they are valid. */
export const passwordProblem = (password: string, again: string) =>
  mismatch(password, again) ?? weakness(password);

/** Registration checks the same rules in the opposite order. */
export const registrationPasswordProblem = (password: string, again: string) =>
  weakness(password) ?? mismatch(password, again);

export const paymentPasswordProblem = (password: string, again: string) =>
  mismatch(password, again) ?? (/^\d{6}$/.test(password) ? undefined : '请设置6位支付密码');

export const loginNameProblem = (name: string) =>
  /^[a-z\d]{6,12}$/i.test(name) && mixed(name) ? undefined : '用户名请输入6-12位字母数字组合';
