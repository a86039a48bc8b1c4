/*
 * Sends pairs of presses with chosen places and times through the app's button, text and
 * pressable, and counts how many reach the handler. The last tap is remembered in `doubleTap`
 * across tests, so the times have to keep growing from case to case.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Button } from './Button';
import { Pressable } from './Pressable';
import { Text } from './Text';

const onPress = jest.fn();

/**
 * `clock` picks the name of the time field, as phones and browsers spell it differently.
 */
function tap(name: string, pageX: number, time: number, clock = 'timestamp') {
  fireEvent.press(screen.getByText(name), { nativeEvent: { pageX, pageY: 300, [clock]: time } });
}

beforeEach(() => {
  onPress.mockClear();
  const press = (name: string) => () => onPress(name);
  render(
    <>
      <Button title="提交订单" onPress={press('提交订单')} />
      <Button title="确认充值" onPress={press('确认充值')} />
      <Text onPress={press('协议')}>协议</Text>
      {['加', '减'].map((name) => (
        <Pressable key={name} repeatable onPress={press(name)}>
          <Text>{name}</Text>
        </Pressable>
      ))}
    </>,
  );
});

/**
 * Each round starts 10 seconds later, far beyond the 400 ms limit, so its first tap always counts.
 */
let start = 0;
// A tap is dropped when it is under 30 points and under 400 ms from the last: 4 and 250 is
// dropped, while 60 apart or 500 later counts. Two steppers are exempt, but one stepper and one
// button are not.
test.each([
  ['the same button', ['提交订单', '提交订单'], 4, 250, 1],
  ['a button that has appeared there', ['提交订单', '确认充值'], 4, 150, 1],
  ['a link', ['提交订单', '协议'], 4, 150, 1],
  ['a stepper that has appeared there', ['提交订单', '加'], 4, 150, 1],
  ['a button that a stepper uncovers', ['减', '提交订单'], 4, 150, 1],
  ['a stepper again', ['加', '加'], 4, 100, 2],
  ['a button elsewhere', ['提交订单', '确认充值'], 60, 100, 2],
  ['the same button, later', ['提交订单', '提交订单'], 4, 500, 2],
])('a quick second tap on %s', (_, [first, second], distance, gap, presses) => {
  for (const clock of ['timestamp', 'timeStamp']) {
    start += 10_000;
    onPress.mockClear();
    tap(first!, 200, start, clock);
    tap(second!, 200 + distance, start + gap, clock);
    expect(onPress).toHaveBeenCalledTimes(presses);
  }
});

// Without a place the distance is NaN, which is never below the limit, so even equal times don't
// make a double tap.
test.each([
  ['a phone', { timestamp: 5 }],
  ['a browser', { timeStamp: 5, pageX: 0, pageY: 0, detail: 0 }],
])('on %s, presses by keyboard or screen reader have no place, and all count', (_, nativeEvent) => {
  for (const __ of [1, 2]) fireEvent.press(screen.getByText('提交订单'), { nativeEvent });
  expect(onPress).toHaveBeenCalledTimes(2);
});
