// Each rule returns the message for a typed amount, or nothing if it may be sent.

export function transferOutProblem(text: string) {
  if (Number(text) === 0) return '请输入要转出的金币数量';
  return /^\d+(\.\d*)?$/.test(text) ? undefined : '您输入要转出的金币数量不合法';
}

export const companyTransferProblem = (text: string) =>
  /^\d+(\.\d{0,2})?$/.test(text) ? undefined : '只支持小数点两位';

export const exchangeProblem = (text: string) => (text === '0' ? '兑换金额不能为0' : undefined);

export const balancePayProblem = (text: string) => (text ? exchangeProblem(text) : '兑换金额不能为空');

export function withdrawalProblem(text: string, minimum: string | number) {
  if (!text) return '请输入金额';
  if (Number(minimum) === 0) return '最低可提现为0元';
  return text === '0' ? '提现金额不能为0' : undefined;
}
