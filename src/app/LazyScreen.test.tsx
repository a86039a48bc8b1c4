/*
 * Checks what a lazily loaded screen shows while its code is under way, with a loader that the
 * test settles by hand.
 */
import { openApp, pass, press, run, stack, withBackend } from '@test/app';
import { screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { go } from '@/shell/go';
import { Text } from '@/shell/Text';
import { screens } from './screens';

const Page = () => <Text>内容</Text>;

test('a screen whose code takes long offers a way back, a quick one shows nothing else first', async () => {
  let finish: (module: { default: ComponentType }) => void;
  screens.ABC = () => new Promise((resolve) => (finish = resolve));
  withBackend();
  await openApp({ at: () => go.push('ABC') });
  expect(screen.queryByText('页面加载中…')).toBeNull();
  // Past the 300 ms after which `LazyScreen` admits to waiting.
  await pass(500);
  screen.getByText('页面加载中…');
  await press('返回');
  expect(stack()).toEqual(['TabNav']);

  // The first load never finished, so this push calls the loader again and `finish` now settles
  // the new promise.
  await run(() => go.push('ABC'));
  await run(() => finish({ default: Page }));
  screen.getByText('内容');
  await pass(500);
  expect(screen.queryByText('页面加载中…')).toBeNull();
});
