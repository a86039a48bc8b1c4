/*
 * Tests the two parts of entering a code that was sent to the user: the digit field and the button
 * that counts down until a new code can be requested. Fake timers let a whole minute pass at once,
 * and they also control the clock that the countdown reads.
 */
import { pass, run } from '@test/app';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { CodeInput } from './CodeInput';
import { CountDown, type CountDownButton } from './CountDown';

beforeEach(() => jest.useFakeTimers());

test('the code input takes only digits and reports the complete code', () => {
  const [onChange, onEnd] = [jest.fn(), jest.fn()];
  render(<CodeInput maxLength={6} onChange={onChange} onEnd={onEnd} />);
  const field = screen.getByLabelText('6位数字');
  fireEvent.changeText(field, '12');
  fireEvent.changeText(field, '12a');
  // The second text, "12a", comes to "12" again once the letter is dropped, so no second change is
  // reported.
  expect(onChange.mock.calls).toEqual([['12']]);
  expect(onEnd).not.toHaveBeenCalled();
  fireEvent.changeText(field, '123 4567');
  // From "123 4567" the space is dropped and the seventh digit cut off.
  expect(onEnd.mock.calls).toEqual([['123456']]);
  for (const digit of '123456') screen.getByText(digit);
});

describe('CountDown', () => {
  const button = () => screen.getByRole('button');

  test('counts a minute by the clock and can then be pressed again', async () => {
    const ref = createRef<CountDownButton>();
    const over = jest.fn();
    render(<CountDown ref={ref} onCountdownOver={over} />);
    await run(() => fireEvent.press(button()));
    // Without `shouldStartCountdown`, a press alone does not start the count.
    expect(button()).toHaveTextContent('获取验证码');

    await run(() => ref.current!.startCountdown());
    expect(button()).toHaveTextContent('重新发送（60s）');
    await pass(20_000);
    // Starting again during the count must not reset it: 60 - 20 leaves 40.
    await run(() => ref.current!.startCountdown());
    expect(button()).toHaveTextContent('重新发送（40s）');
    expect(button()).toBeDisabled();

    // The phone slept meanwhile.
    jest.setSystemTime(Date.now() + 39_000);
    // The clock jumped 39 seconds without running a timer, so 20 + 39 + 1 makes the full minute.
    // Counting ticks would still show 39 seconds left.
    await pass(1000);
    expect(button()).toHaveTextContent('重新获取');
    expect(over).toHaveBeenCalledTimes(1);
  });

  test.each([
    ['{time}', '60'],
    ['还剩{time}', '还剩60'],
    ['还剩{time}秒', '还剩60秒'],
  ])('with the template %s it reads %s', async (template, text) => {
    render(<CountDown countingTitleTemplate={template} shouldStartCountdown={() => true} />);
    await run(() => fireEvent.press(button()));
    expect(button()).toHaveTextContent(text);
  });
});
