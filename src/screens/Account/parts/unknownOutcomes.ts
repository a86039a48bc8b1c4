/** What to say after a failure if nothing can tell whether the server has acted. */
export const UNKNOWN_OUTCOMES = {
  registration: '网络异常，注册可能已成功，请尝试登录',
  password: '网络异常，新密码可能已生效，请尝试用新密码登录',
  paymentPassword: '网络异常，新支付密码可能已生效',
};
