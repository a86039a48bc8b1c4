/*
 * Runs `PaymentModal` against a test backend and checks how many methods it offers and which
 * position reaches `quite`. `showAndPay` presses the pay button without touching a radio, so the
 * position is that of the preselected method.
 */
import { changeAnswer, pass, press, run, withBackend } from '@test/app';
import { render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import type { Amount } from '@/base/money';
import type { Dialog } from '@/shell/Overlay';
import { PaymentModal } from './payMethodDialogs';

async function mount() {
  const dialog = createRef<Dialog<[balance: Amount, amount: Amount]>>();
  const quite = jest.fn();
  render(<PaymentModal ref={dialog} quite={quite} />);
  await pass();
  const showAndPay = async () => {
    // The balance goes first here; `PaymentModal` swaps the two for its card.
    await run(() => dialog.current!.show(58.8, 39.9));
    await press('立即支付');
  };
  return { quite, showAndPay };
}

// '0' leaves the balance alone, at position 0. With 1 there are three methods, and WeChat at
// position 1 is preselected.
test.each([
  ['0', 1, 0],
  [1, 3, 1],
])('with the setting %p it offers %i methods and pays by position %i', async (setting, count, position) => {
  withBackend();
  changeAnswer('/basics/payIsOpen', () => setting);
  const { quite, showAndPay } = await mount();
  await showAndPay();
  expect(screen.getAllByRole('radio')).toHaveLength(count);
  expect(quite.mock.calls).toEqual([[position]]);
});

test('pays nothing until the methods are known, and asks again at the next opening', async () => {
  const backend = withBackend();
  // The failure leaves the setting undefined, so the card has no methods and its button is
  // disabled.
  backend.faults.set('/basics/payIsOpen', { status: 500 });
  const { quite, showAndPay } = await mount();
  await showAndPay();
  expect(quite).not.toHaveBeenCalled();
  backend.faults.set('/basics/payIsOpen', {});
  await showAndPay();
  expect(quite.mock.calls).toEqual([[1]]);
});
