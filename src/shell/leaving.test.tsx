/*
 * Drives the ways out of a screen through a test app in which `openScreen` puts the given
 * component on the stack as 'ABC', above 'TabNav'. Each case presses buttons or calls the
 * navigation directly, then compares the whole stack, which shows both whether the screen has
 * closed and what is left in its place. The cases cover the guard that asks before input is lost,
 * the hook that reports the closing, and questions that end without a button.
 */
import { press, run, stack, withBackend } from '@test/app';
import { openScreen } from '@test/openScreen';
import { screen } from '@testing-library/react-native';
import { useState } from 'react';
import { BackHandler } from 'react-native';
import { Button } from './Button';
import { ask } from './feedback';
import { go, navigator } from './go';
import { useLeaveGuard } from './useLeaveGuard';
import { useOnLeave } from './useOnLeave';
import { updateiIsJuvenile } from './user';

beforeEach(() => void withBackend());

function Editor() {
  const [isDirty, setDirty] = useState(false);
  const leave = useLeaveGuard(isDirty, (proceed) => {
    // Only '放弃' proceeds. A question that ends without a button answers undefined, which keeps the
    // editor open just as '取消' does.
    void ask('放弃编辑？', undefined, '取消', '放弃').then((button) => button === '放弃' && proceed());
  });
  return (
    <>
      <Button title="返回" onPress={go.back} />
      <Button title="输入" onPress={() => setDirty(true)} />
      <Button title="保存" onPress={() => leave()} />
      <Button title="发布" onPress={() => leave(() => go.replace('Search'))} />
    </>
  );
}

describe('useLeaveGuard', () => {
  beforeEach(() => openScreen(Editor));

  test.each([
    ['the title-bar arrow', () => press('返回')],
    ['the back key and the browser', () => run(navigator.goBack)],
    ['a jump to a tab', () => run(() => go.tab('Watch'))],
  ])('%s asks first', async (_, attempt) => {
    await press('输入');
    await attempt();
    await press('取消');
    expect(stack()).toEqual(['TabNav', 'ABC']);
    // The second attempt shows that a cancelled question leaves the guard armed.
    await attempt();
    await press('放弃');
    expect(stack()).toEqual(['TabNav']);
  });

  test.each([
    [['返回'], ['TabNav']],
    [['输入', '保存'], ['TabNav']],
    [
      ['输入', '发布'],
      ['TabNav', 'Search'],
    ],
  ])('%j leaves without a question', async (buttons, routes) => {
    for (const button of buttons) await press(button);
    expect(stack()).toEqual(routes);
  });

  describe('below another page', () => {
    beforeEach(async () => {
      await press('输入');
      await run(() => go.push('Search'));
    });

    test.each([
      ['a jump to a tab', () => go.tab('Watch')],
      ['a jump back to an older page', () => go.open('TabNav')],
      ['two steps back at once', () => navigator.resetRoot({ routes: [{ name: 'TabNav' }] })],
      ['a new tab bar', () => go.resetToTabs(1)],
    ])('%s brings the editor to the front to ask', async (_, attempt) => {
      // Each attempt would remove the editor while 'Search' covers it. 'Search' is gone by the
      // time of the question, so the user sees what would be lost.
      await run(attempt);
      expect(stack()).toEqual(['TabNav', 'ABC']);
      await press('放弃');
      expect(stack()).toEqual(['TabNav']);
    });

    test.each([
      ['the last step of publishing', () => go.leave(['Search', 'ABC']), ['TabNav']],
      ['teen mode, switched on elsewhere,', () => updateiIsJuvenile('1'), ['Adolescent']],
    ])('%s closes it without a question', async (_, close, routes) => {
      await run(close);
      expect(stack()).toEqual(routes);
    });
  });
});

test('useOnLeave runs once, when the screen is closed', async () => {
  const onLeave = jest.fn();
  function Page() {
    useOnLeave(onLeave);
    return null;
  }
  function Remounting() {
    const [key, setKey] = useState(0);
    return (
      <>
        <Page key={key} />
        <Button title="remount" onPress={() => setKey(1)} />
      </>
    );
  }
  await openScreen(Remounting);
  await press('remount');
  await run(() => go.push('Search'));
  await run(go.back);
  expect(onLeave).not.toHaveBeenCalled();
  await run(go.back);
  expect(onLeave).toHaveBeenCalledTimes(1);
});

test.each([
  ['its screen closes', go.back, ['TabNav']],
  ['its screen is covered', () => go.push('Login'), ['TabNav', 'ABC', 'Login']],
  [
    'the back key is pressed',
    () => jest.mocked(BackHandler).addEventListener.mock.lastCall![1]({} as never),
    ['TabNav', 'ABC'],
  ],
])('a question ends unconfirmed when %s', async (_, action, routes) => {
  // Must come before `ask`, because the back-key case calls the listener that was registered last.
  jest.spyOn(BackHandler, 'addEventListener');
  await openScreen(() => null);
  const onAnswer = jest.fn();
  await run(() => void ask('解除绑定？', undefined, '再想想', '确定').then(onAnswer));
  await run(action);
  expect(screen.queryByText('解除绑定？')).toBeNull();
  // Exactly one answer, and it is undefined.
  expect(onAnswer.mock.calls).toEqual([[undefined]]);
  expect(stack()).toEqual(routes);
});
