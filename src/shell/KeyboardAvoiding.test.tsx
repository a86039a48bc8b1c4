import { openApp, run, withBackend } from '@test/app';
import { fireEvent, screen, within } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { device } from '@/platform/device';
import { go } from './go';

test('a screen with fields shrinks to the space above the keyboard', async () => {
  withBackend();
  await openApp({ at: () => go.open('AccountLogin') });
  const page = screen.getByTestId('keyboard-avoiding');
  expect(within(page).getAllByPlaceholderText(/密码/)).not.toHaveLength(0);
  const layout = { x: 0, y: 0, width: 390, height: 844 };
  await run(() => fireEvent(page, 'layout', { persist() {}, nativeEvent: { layout } }));

  const prefix = device.os === 'ios' ? 'keyboardWill' : 'keyboardDid';
  await run(() => DeviceEventEmitter.emit(`${prefix}Show`, { endCoordinates: { screenY: 544 } }));
  expect(page).toHaveStyle({ paddingBottom: 300 });
  await run(() => DeviceEventEmitter.emit(`${prefix}Hide`, {}));
  expect(page).toHaveStyle({ paddingBottom: 0 });
});
