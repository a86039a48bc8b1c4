/*
 * Opens the dialogs through their refs, as a screen does, and checks what they show and which
 * callbacks they call. Fake timers let the tests step through fades and progress ticks by hand.
 * The dialogs come from `cards.ts`, so the fade times and lazy loading declared there take part in
 * each test.
 */
import { pass, press, run } from '@test/app';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Image } from 'react-native';
import type { Code } from '@/base/codes';
import { images } from '@/base/images';
import { UserDefaults } from '@/base/storage';
import type { Dialog } from '@/shell/Overlay';
import { GuideModal, ProgressModal, SecurityModal, TaskModal } from './cards';

// The web view is a native module.
jest.mock('@/platform/WebFrame', () => ({ WebFrame: () => null }));

// Set before each test, so that timers started by a dialog are under the test's control.
beforeEach(() => jest.useFakeTimers());
// Puts back the real `Math.random` after the progress test.
afterEach(() => jest.restoreAllMocks());

test('the task agreement is confirmed only once it is unlocked', async () => {
  const quiteBtn = jest.fn();
  const dialog = createRef<Dialog<[string]>>();
  render(<TaskModal ref={dialog} quiteBtn={quiteBtn} />);
  await run(() => dialog.current?.show('<p>协议</p>'));
  await press('确定');
  expect(quiteBtn).not.toHaveBeenCalled();
  // The same ref and the open dialog are kept; just the prop changes.
  screen.rerender(<TaskModal ref={dialog} quiteBtn={quiteBtn} unlocked />);
  await press('确定');
  expect(quiteBtn).toHaveBeenCalledTimes(1);
  // Longer than the dialog's fade of 275 ms, after which its content must be gone.
  await pass(300);
  expect(screen.queryByText('确定')).toBeNull();
});

test('the progress reports its end once; dismissed early, it reports nothing and restarts', async () => {
  // Makes each step the largest one: 1 + floor(9.9) = 10.
  jest.spyOn(Math, 'random').mockReturnValue(0.99);
  const successProgress = jest.fn();
  const dialog = createRef<Dialog>();
  render(<ProgressModal ref={dialog} successProgress={successProgress} />);
  await run(() => dialog.current?.show());
  // Nine ticks of 10 give 90%, one short of the end.
  await pass(9 * 1500);
  expect(screen.getByText('90%')).toBeTruthy();
  await run(() => dialog.current?.dismiss());
  // Lets the fade of 200 ms finish. The 20 seconds that follow would hold 13 more ticks if the
  // timer were still running.
  await pass(200);
  await pass(20_000);
  expect(successProgress).not.toHaveBeenCalled();

  await run(() => dialog.current?.show());
  await pass(1500);
  await run(() => dialog.current?.dismiss());
  // Shown again before the fade has ended, at 10%; the new run must still begin at 0%.
  await run(() => dialog.current?.show());
  expect(screen.getByText('0%')).toBeTruthy();
  await pass(10 * 1500);
  // Leaves time for a second report, which must not come.
  await pass(20_000);
  expect(successProgress).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('100%')).toBeNull();
});

test.each([
  { type: undefined, button: '再测一次' },
  { type: '文章答题' as const, button: '关闭' },
])(
  'a score of 0 is a score; "$button" and the close icon call different callbacks',
  async ({ type, button }) => {
    const callbacks = { dismissBtn: jest.fn(), againBtn: jest.fn() };
    const dialog = createRef<Dialog<[score: Code, speakContent?: string]>>();
    render(<SecurityModal ref={dialog} type={type} {...callbacks} />);
    await run(() => dialog.current?.show(0, ''));
    expect(screen.getByText('0分')).toBeTruthy();
    // Found by its text, because with a `type` the button reads "关闭" too, and the icon has that
    // word just as its label.
    await run(() => fireEvent.press(screen.getByText(button)));
    expect([callbacks.againBtn, callbacks.dismissBtn].map((one) => one.mock.calls.length)).toEqual([1, 0]);
    await pass(300);
    await run(() => dialog.current?.show(0, ''));
    await run(() => fireEvent.press(screen.getByLabelText('关闭')));
    // The counts add up over both openings, so the button's call is still there.
    expect([callbacks.againBtn, callbacks.dismissBtn].map((one) => one.mock.calls.length)).toEqual([1, 1]);
  },
);

test.each([
  [0, images.base.security_low_bg],
  ['60', images.base.security_bg],
])('a score of %p gets the matching picture', async (score, source) => {
  const dialog = createRef<Dialog<[score: Code, speakContent?: string]>>();
  render(<SecurityModal ref={dialog} />);
  await run(() => dialog.current?.show(score, ''));
  // The background is the first image in the card, so it comes first in the list.
  expect(screen.UNSAFE_getAllByType(Image)[0]!.props.source).toBe(source);
});

test('the guide is marked as seen only by its button', async () => {
  const dialog = createRef<Dialog<[number]>>();
  render(<GuideModal ref={dialog} />);
  await run(() => dialog.current?.show(200));
  // Opening the guide alone must not store the mark.
  expect(await UserDefaults.objectForKey('guid')).toBeUndefined();
  await press('我知道了');
  expect(await UserDefaults.objectForKey('guid')).toEqual({ status: true });
});
