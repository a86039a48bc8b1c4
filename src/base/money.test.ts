/*
 * Pins down how amounts are rounded, calculated, compared and displayed, including text that isn't
 * a number and binary fractions.
 */
import {
  addMoney,
  amountText,
  covers,
  multiplyMoney,
  roundMoney,
  splitAmount,
  subtractMoney,
  toCents,
} from './money';

// -0.001 scales to -0.1 and rounds to -0, which `toCents` turns into a plain 0, so no "-0.00"
// appears.
test.each([
  [1.005, '1.01'],
  ['0.125', '0.13'],
  ['-2.675', '-2.68'],
  [-0.001, '0.00'],
  ['99999999999.99', '99999999999.99'],
  ['', '0.00'],
  [null, '0.00'],
  ['1.2.3', '0.00'],
])('%p rounds to %s', (amount, rounded) => expect(roundMoney(amount)).toBe(rounded));

// Factors aren't rounded before multiplying: 0.125 * 8 is 1.00, where 0.13 * 8 would give 1.04.
test('sums and products are exact to the cent', () => {
  expect(toCents('0.29')).toBe(29);
  expect(addMoney(0.1, '0.2', undefined, '19.99')).toBe('20.29');
  expect(subtractMoney('0.3', 0.1)).toBe('0.20');
  expect(subtractMoney(1, '1.15')).toBe('-0.15');
  expect(multiplyMoney('19.9', 3)).toBe('59.70');
  expect(multiplyMoney('1.15', 0.5)).toBe('0.58');
  expect(multiplyMoney('0.125', '8')).toBe('1.00');
});

// Both sides are cut to whole cents: 1.141 and 1.145 become 114, but 1.995 becomes 199 and misses
// 200.
test.each([
  [0.3, 0.1 + 0.2, true],
  ['0.28', '0.29', false],
  ['9.00', '10', false],
  ['1.995', 2, false],
  [1.141, 1.145, true],
  [1.139, 1.14, false],
  [null, 0, true],
])('a balance of %p covers %p: %p', (balance, due, enough) => expect(covers(balance, due)).toBe(enough));

test.each([
  [12, '12.00', ['12', '']],
  ['12.5', '12.50', ['12', '.5']],
  ['0.125', '0.125', ['0', '.125']],
  [null, '0.00', ['', '']],
])('%p is shown as %s and split into %j', (amount, text, parts) => {
  expect(amountText(amount)).toBe(text);
  expect(splitAmount(amount)).toEqual(parts);
});
