const SECRETS = new Set([
  'token',
  'enterpriseToken',
  'loginToken',
  'password',
  'appPwd',
  'appOldPwd',
  'paymentPwd',
  'paymentOldPwd',
  'juvenilePwd',
  'verifyCode',
  'redeemCode',
  'accessKeyId',
  'accessKeySecret',
  'securityToken',
  'accessid',
  'policy',
  'signature',
  'idName',
  'idNo',
  'cardContraryUrl',
  'cardFrontUrl',
  'bankNo',
]);

/** Masks the secrets in a URL, a body or an answer that is logged or remembered. */
export function masked(value: unknown): unknown {
  if (typeof value === 'string') {
    return value.replace(/([?&])(\w+)=[^&#]*/g, (pair, mark, key) =>
      SECRETS.has(key) ? `${mark}${key}=***` : pair,
    );
  }
  return JSON.parse(
    JSON.stringify(value ?? null, (key, entry) => (SECRETS.has(key) && entry ? '***' : entry)),
  );
}
