/*
 * Checks that the `loginEnded` event leaves no typed digits behind in either password dialog. Each
 * test types a full password, emits the event and presses 完成 to see whether a callback still
 * receives the digits.
 */
import { press, run, type } from '@test/app';
import { render, screen } from '@testing-library/react-native';
import { emit } from '@/base/events';
import EnterPassword from './EnterPassword';
import SetPassword from './SetPassword';

const endLogin = () => run(() => emit('loginEnded', { message: '' }));
const dialog = { args: [] as [], dismiss: jest.fn() };

beforeEach(() => jest.useFakeTimers());

test('the end of the login empties the payment password', async () => {
  const payBtn = jest.fn();
  render(<EnterPassword {...dialog} payBtn={payBtn} forgetPwd={jest.fn()} />);
  type('支付密码', '123456');
  await endLogin();
  expect(screen.getByLabelText('支付密码')).toHaveDisplayValue('');
  // An empty field alone doesn't prove that the dialog's own `entry` is gone, so the button is
  // tried too.
  await press('完成');
  expect(payBtn).not.toHaveBeenCalled();
});

test('the end of the login also forgets the first entry of a new one', async () => {
  const successBtn = jest.fn();
  render(<SetPassword {...dialog} successBtn={successBtn} warnBtn={jest.fn()} />);
  type('支付密码', '123456');
  await press('完成');
  await endLogin();
  type('支付密码', '123456');
  await press('完成');
  // Had the first entry survived, the second would have matched it.
  expect(successBtn).not.toHaveBeenCalled();
  screen.getByText('请再次填写确认');
});
