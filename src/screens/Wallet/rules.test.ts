/*
 * Checks the amount rules and the bank lookup against a table in which each text of a row must
 * give the row's result. For a rule, undefined means no objection; for `getname`, no bank found.
 */
import { getname } from './cards/cardNumber';
import {
  balancePayProblem,
  companyTransferProblem,
  exchangeProblem,
  transferOutProblem,
  withdrawalProblem,
} from './parts/amountRules';

const withdrawal = (text: string) => withdrawalProblem(text, 10);

test.each<[(text: string) => string | undefined, string[], string | undefined]>([
  [transferOutProblem, ['', '0.00', '00', ' '], '请输入要转出的金币数量'],
  [transferOutProblem, ['1a', '-1', '1e3', '.5'], '您输入要转出的金币数量不合法'],
  [transferOutProblem, ['12.', '1.234'], undefined],
  [companyTransferProblem, ['-100', '.5', '12.345', '1,5', '1e3'], '只支持小数点两位'],
  [companyTransferProblem, ['0', '12.', '12.50'], undefined],
  [exchangeProblem, ['', '0.0'], undefined],
  [balancePayProblem, [''], '兑换金额不能为空'],
  [balancePayProblem, ['0'], '兑换金额不能为0'],
  [withdrawal, [''], '请输入金额'],
  [withdrawal, ['0'], '提现金额不能为0'],
  [withdrawal, ['0.00', '5'], undefined],
  [(text) => withdrawalProblem(text, ''), ['0', '100'], '最低可提现为0元'],
  [getname, ['6228480462817305516'], '农业银行'],
  [getname, ['6270661234'], '平安银行'],
  [getname, ['6245180412'], undefined],
])('%#: %p of %j is %s', (rule, texts, result) => {
  // `map` also passes the index as a second argument, so a rule with a second parameter must be
  // wrapped, as `withdrawal` is.
  expect(texts.map(rule)).toEqual(texts.map(() => result));
});
