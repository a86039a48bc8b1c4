/*
 * Runs one code dialog through two openings, checking what is reported and that no text is carried
 * over.
 */
import { pass, run } from '@test/app';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import type { Dialog } from '@/shell/Overlay';
import { ExchangeModal } from './entries';

test('a code is reported as it was typed, and the next entry starts empty', async () => {
  jest.useFakeTimers();
  const successBtn = jest.fn();
  const dialog = createRef<Dialog>();
  render(<ExchangeModal ref={dialog} successBtn={successBtn} />);
  const field = () => screen.getByPlaceholderText('请输入兑换码');
  const finish = () => run(() => fireEvent.press(screen.getByText('完成')));

  await run(() => dialog.current?.show());
  await finish();
  // The press on the empty field must not report, as the button is disabled.
  expect(successBtn).not.toHaveBeenCalled();
  await run(() => fireEvent.changeText(field(), ' a1 '));
  await finish();
  expect(successBtn.mock.calls).toEqual([[' a1 ']]);

  // Outlasts the dialog's `fadeOut` of 170, so the second opening starts after the first has gone.
  await pass(200);
  await run(() => dialog.current?.show());
  expect(field()).toHaveProp('value', '');
  await run(() => fireEvent.changeText(field(), 'b2'));
  await run(() => fireEvent.press(screen.getByLabelText('关闭')));
  await pass(200);
  expect(screen.queryByText('完成')).toBeNull();
  // Still one call: closing with "b2" typed reports nothing.
  expect(successBtn).toHaveBeenCalledTimes(1);
});
