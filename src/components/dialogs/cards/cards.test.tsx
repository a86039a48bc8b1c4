import { pass, run } from '@test/app';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import type { Code } from '@/base/codes';
import { UserDefaults } from '@/base/storage';
import type { Dialog } from '@/shell/Overlay';
import { TaskModal } from './htmlCards';
import { GuideModal, ProgressModal, SecurityModal } from './taskCentre';

// A web view is a part of the phone.
jest.mock('@/platform/WebFrame', () => ({ WebFrame: () => null }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.restoreAllMocks());

const press = (name: string) => run(() => fireEvent.press(screen.getByRole('button', { name })));

it('the task agreement is confirmed only once it is unlocked', async () => {
  const quiteBtn = jest.fn();
  const dialog = createRef<Dialog<[string]>>();
  render(<TaskModal ref={dialog} quiteBtn={quiteBtn} />);
  await run(() => dialog.current?.show('<p>协议</p>'));
  await press('确定');
  expect(quiteBtn).not.toHaveBeenCalled();
  screen.rerender(<TaskModal ref={dialog} quiteBtn={quiteBtn} unlocked />);
  await press('确定');
  expect(quiteBtn).toHaveBeenCalledTimes(1);
  await pass(300);
  expect(screen.queryByText('确定')).toBeNull();
});

it('the progress tells its end once; closed before, it tells nothing and starts anew', async () => {
  jest.spyOn(Math, 'random').mockReturnValue(0.99);
  const successProgress = jest.fn();
  const dialog = createRef<Dialog>();
  render(<ProgressModal ref={dialog} successProgress={successProgress} />);
  await run(() => dialog.current?.show());
  await pass(9 * 1500);
  expect(screen.getByText('90%')).toBeTruthy();
  await run(() => dialog.current?.dismiss());
  await pass(200);
  await pass(20_000);
  expect(successProgress).not.toHaveBeenCalled();

  await run(() => dialog.current?.show());
  await pass(1500);
  await run(() => dialog.current?.dismiss());
  await run(() => dialog.current?.show());
  expect(screen.getByText('0%')).toBeTruthy();
  await pass(10 * 1500);
  await pass(20_000);
  expect(successProgress).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('100%')).toBeNull();
});

it.each([
  { type: undefined, button: '再测一次' },
  { type: '文章答题' as const, button: '关闭' },
])('a score of 0 is a score; "$button" and the close icon are told apart', async ({ type, button }) => {
  const told = { dismissBtn: jest.fn(), againBtn: jest.fn() };
  const dialog = createRef<Dialog<[score: Code, speakContent?: string]>>();
  render(<SecurityModal ref={dialog} type={type} {...told} />);
  await run(() => dialog.current?.show(0, ''));
  expect(screen.getByText('0分')).toBeTruthy();
  await run(() => fireEvent.press(screen.getByText(button)));
  expect([told.againBtn, told.dismissBtn].map((one) => one.mock.calls.length)).toEqual([1, 0]);
  await pass(300);
  await run(() => dialog.current?.show(0, ''));
  await run(() => fireEvent.press(screen.getByLabelText('关闭')));
  expect([told.againBtn, told.dismissBtn].map((one) => one.mock.calls.length)).toEqual([1, 1]);
});

it('the guide is remembered once it was understood', async () => {
  const dialog = createRef<Dialog<[number]>>();
  render(<GuideModal ref={dialog} />);
  await run(() => dialog.current?.show(200));
  expect(await UserDefaults.objectForKey('guid')).toBeUndefined();
  await press('我知道了');
  expect(await UserDefaults.objectForKey('guid')).toEqual({ status: true });
});
