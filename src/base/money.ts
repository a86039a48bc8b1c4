/** Yuan or Quoricoin as the server sends them. Anything that isn't a number counts as 0. */
export type Amount = string | number | null | undefined;

const numberOf = (amount: Amount) => (Number.isFinite(Number(amount)) ? Number(amount) : 0);

// 15 digits drop the binary error: 1.005 * 100 is 100.49999999999999.
const hundredths = (amount: Amount) => Number((numberOf(amount) * 100).toPrecision(15));

/** Whole hundredths; halves round away from zero. */
export function toCents(amount: Amount) {
  const scaled = hundredths(amount);
  return Math.sign(scaled) * Math.round(Math.abs(scaled)) || 0;
}

const fromCents = (cents: number) => (cents / 100).toFixed(2);

// Results are text with exactly two decimals, ready to be shown or sent.
export const roundMoney = (amount: Amount) => fromCents(toCents(amount));
export const addMoney = (...amounts: Amount[]) =>
  fromCents(amounts.reduce<number>((sum, amount) => sum + toCents(amount), 0));
export const subtractMoney = (amount: Amount, less: Amount) => fromCents(toCents(amount) - toCents(less));
export const multiplyMoney = (amount: Amount, factor: Amount) =>
  roundMoney(numberOf(amount) * numberOf(factor));

/** Whether the balance is enough to pay what is due; parts of a hundredth don't count. */
export const covers = (balance: Amount, due: Amount) =>
  Math.trunc(hundredths(balance)) >= Math.trunc(hundredths(due));

/** Pads to two decimals, and never rounds: "12.5" is "12.50", "0.125" stays. */
export function amountText(amount: Amount) {
  const [whole, fraction = ''] = String(amount || 0).split('.');
  return `${whole}.${fraction.padEnd(2, '0')}`;
}

/** For prices with small decimals: "12.5" is ["12", ".5"], "12" is ["12", ""]. */
export function splitAmount(amount: Amount): [whole: string, decimals: string] {
  const text = String(amount ?? '');
  const [whole = '', fraction, ...rest] = text.split('.');
  return fraction === undefined || rest.length ? [text, ''] : [whole, `.${fraction}`];
}
