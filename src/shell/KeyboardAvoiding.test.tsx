/*
 * Simulates the keyboard by emitting its native events, then checks the two reactions to it: a
 * screen gains bottom padding, and a bottom bar loses its own.
 */
import { openApp, run, withBackend } from '@test/app';
import { fireEvent, renderHook, screen, within } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { Theme } from '@/base/theme';
import { device } from '@/platform/device';
import { go } from './go';
import { useBottomInset } from './useBottomInset';

/**
 * Android has no `keyboardWill` events, so the names follow the platform under test.
 */
const prefix = device.os === 'ios' ? 'keyboardWill' : 'keyboardDid';

test('a screen with fields shrinks to the space above the keyboard', async () => {
  withBackend();
  await openApp({ at: () => go.open('AccountLogin') });
  const page = screen.getByTestId('keyboard-avoiding');
  expect(within(page).getAllByPlaceholderText(/密码/)).not.toHaveLength(0);
  const layout = { x: 0, y: 0, width: 390, height: 844 };
  // The test renderer measures nothing, so the frame is supplied by hand. `persist` is stubbed
  // because `KeyboardAvoidingView` calls it on the event.
  await run(() => fireEvent(page, 'layout', { persist() {}, nativeEvent: { layout } }));

  await run(() => DeviceEventEmitter.emit(`${prefix}Show`, { endCoordinates: { screenY: 544 } }));
  // The view ends at 844 and the keyboard starts at 544, so 844 - 544 = 300 is covered.
  expect(page).toHaveStyle({ paddingBottom: 300 });
  await run(() => DeviceEventEmitter.emit(`${prefix}Hide`, {}));
  expect(page).toHaveStyle({ paddingBottom: 0 });
});

test('a bottom bar drops its safe-area padding above the keyboard', async () => {
  jest.useFakeTimers();
  // A height other than 0 is needed to tell the dropped inset from the restored one.
  jest.replaceProperty(Theme, 'bottomBarHeight', 34);
  const { result } = renderHook(useBottomInset);
  await run(() => DeviceEventEmitter.emit(`${prefix}Show`, { endCoordinates: { screenY: 544 } }));
  expect(result.current).toBe(0);
  await run(() => DeviceEventEmitter.emit(`${prefix}Hide`, {}));
  expect(result.current).toBe(34);
});
