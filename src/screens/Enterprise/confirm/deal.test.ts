/*
 * Pins the arithmetic of the service fee and the messages for unusable input.
 */
import { dealAmount, feeProblem } from './deal';

// A rate of 10 on 50000 gives 5000000 / 90 = 55555.56. A rate of 100 and the text '1,5' are
// refused, so the price comes back unchanged.
test.each([
  ['1000', '12.5', false, 1012.5],
  ['1000', '0.00', false, 1000],
  ['1.15', '2.3', false, 3.45],
  ['1000', '6', true, 1063.83],
  ['50000', '10', true, 55555.56],
  ['1000', '100', true, 1000],
  ['1000', '1,5', false, 1000],
])('%s with %s (as a rate: %s) comes to %s', (orderPrice, text, asRate, expected) => {
  expect(dealAmount(orderPrice, text, asRate)).toBe(expected);
});

test.each([
  ['5.', false, undefined],
  ['0', false, undefined],
  ['.5', false, '只支持输入数字'],
  ['1-5', true, '只支持输入数字'],
  ['0.00', true, '费率必须大于0'],
  ['99.5', true, undefined],
  ['100', true, '费率不能超过100%'],
])('the problem of %s (as a rate: %s) is %s', (text, asRate, expected) => {
  expect(feeProblem(text, asRate)).toBe(expected);
});
