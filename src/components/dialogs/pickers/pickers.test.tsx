/*
 * Opens the pickers as a user would, turns their wheels or presses their rows, and checks what
 * reaches the callbacks. Time is faked, so a turned wheel comes to rest only when `pass` lets
 * milliseconds go by, and a test has to wait before it reads the wheel. The last test renders
 * nothing and goes through the region table itself.
 */
import { pass, press, run } from '@test/app';
import { fireEvent, render, screen, within } from '@testing-library/react-native';
import { createRef } from 'react';
import type { Dialog } from '@/shell/Overlay';
import { CalendarModal, OccupationModal } from './pickers';
import { ProvinceCityArea } from './ProvinceCityArea';
import { regions } from './regions';
import { ROW } from './Wheel';

// Months count from 0, so this is 31 March 2024. A day that most other months lack makes every
// shortening visible.
beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 2, 31, 23, 59) }));

const wheel = (name: string) => screen.getByLabelText(name);
const inMiddle = (name: string) => within(wheel(name)).getByRole('radio', { checked: true });

/** A finger pushes a wheel; it comes to rest when time passes. */
const spin = (name: string, row: number) =>
  run(() => {
    fireEvent.scroll(wheel(name), {
      nativeEvent: { contentOffset: { y: row * ROW }, layoutMeasurement: { height: 5 * ROW } },
    });
  });

test('the date picker confirms the rows in the middle, also while moving, and reopens on them', async () => {
  const onPress = jest.fn();
  const picker = createRef<Dialog>();
  render(<CalendarModal ref={picker} onPress={onPress} lastYear={2026} />);
  await run(() => picker.current?.show());
  await press('确定');
  expect(onPress).toHaveBeenLastCalledWith(new Date(2024, 2, 31));
  await pass(300);

  // Scrolling past February must not shorten the day.
  await run(() => picker.current?.show());
  // Row 1 is February, with 29 days in 2024, and row 0 is January. No time passes between the two
  // turns, so February is never at rest.
  await spin('月', 1);
  await spin('月', 0);
  await pass(200);
  expect(inMiddle('日')).toHaveTextContent('31');
  // Row 3 is April: the day wheel loses its row 30 and falls back to row 29, the 30th.
  await spin('月', 3);
  await pass(200);
  expect(inMiddle('日')).toHaveTextContent('30');
  await press('取消');
  await pass(300);

  await run(() => picker.current?.show());
  // Row 56 is 1970 + 56 = 2026, the last year. Month and day aren't touched: the result below
  // shows that the cancelled 30 April was kept.
  await spin('年', 56);
  await press('确定');
  expect(onPress).toHaveBeenLastCalledWith(new Date(2026, 3, 30));
  // One call for each confirmation; cancelling reported nothing.
  expect(onPress).toHaveBeenCalledTimes(2);
});

test('a list of texts starts from its first at each opening', async () => {
  const onPress = jest.fn();
  const picker = createRef<Dialog>();
  render(<OccupationModal ref={picker} onPress={onPress} />);
  await run(() => picker.current?.show());
  await run(() => fireEvent.press(screen.getByText('金融')));
  await press('确定');
  await pass(300);
  await run(() => picker.current?.show());
  await press('确定');
  // The second opening confirms the first text of the list, not the one chosen before.
  expect(onPress.mock.calls).toEqual([['金融'], ['学生']]);
});

test('the region picker reports every step, also where a city is its own district', async () => {
  const callback = jest.fn();
  const closeBtn = jest.fn();
  const start = { province: '湖北省', city: '神农架林区' };
  const picker = (isOpen: boolean) => (
    <ProvinceCityArea
      openProvinceCityArea={isOpen}
      initData={start}
      callback={callback}
      closeBtn={closeBtn}
    />
  );
  const names = () => screen.getAllByRole('tab').map((tab) => within(tab).getByText(/./).props.children);
  render(picker(true));
  await pass();
  await press('请选择');
  await run(() => fireEvent.press(screen.getByRole('button', { name: '神农架林区' })));
  // One press completes the choice, and the district takes the name of the city.
  expect(callback.mock.calls).toEqual([[{ ...start, area: '神农架林区' }]]);
  expect(closeBtn).toHaveBeenCalledTimes(1);

  // It reopens on the last choice; another province clears the city and district.
  screen.rerender(picker(false));
  screen.rerender(picker(true));
  await pass();
  expect(names()).toEqual(['湖北省', '神农架林区', '神农架林区']);
  await press('湖北省');
  await press('湖南省');
  expect(names()).toEqual(['湖南省', '请选择']);
  await press('长沙市');
  await press('关闭');
  expect(closeBtn).toHaveBeenCalledTimes(2);
  // Steps not yet taken are reported as empty strings, and closing adds no call of its own.
  expect(callback.mock.calls.slice(1)).toEqual([
    [{ province: '湖南省', city: '', area: '' }],
    [{ province: '湖南省', city: '长沙市', area: '' }],
  ]);
});

test('the region table has every province and no empty or duplicate district', () => {
  const cities = Object.values(regions).flatMap((province) => Object.values(province));
  expect(Object.keys(regions)).toHaveLength(34);
  // Comparing with an empty list, rather than counting, makes a failure print the wrong districts.
  expect(cities.filter((names) => names.some((name) => !name) || new Set(names).size < names.length)).toEqual(
    [],
  );
});
