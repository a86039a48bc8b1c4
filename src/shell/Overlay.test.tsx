/*
 * Drives dialogs made by `dialog` through their ref handle, with load functions that the tests
 * control. The first test covers closing while no body is mounted, the second the stretch in which
 * a dismissed dialog is still fading out.
 */
import { press, run } from '@test/app';
import { render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Button } from './Button';
import { type Dialog, dialog, type Shown } from './Overlay';
import { Text } from './Text';

beforeEach(() => jest.useFakeTimers());

test('a dialog can close while its body is loading or after it failed to load, and opens again', async () => {
  const Body = () => <Text>内容</Text>;
  const load = jest.fn(async () => ({ default: Body }));
  const Popup = dialog(load, { place: 'centre', fadeOut: 0 });
  const popup = createRef<Dialog>();
  const onClose = jest.fn();
  render(<Popup ref={popup} onClose={onClose} />);

  // `show` waits for the load, so `dismiss` runs before any body is set; `show` then finds the
  // dialog closed and stops.
  await run(() => {
    popup.current?.show();
    popup.current?.dismiss();
  });
  expect(onClose).toHaveBeenCalledTimes(1);
  // Only the next load rejects. `show` catches that and calls `dismiss`, so the failed opening
  // counts as a close too.
  load.mockRejectedValueOnce(new Error());
  await run(() => popup.current?.show());
  expect(onClose).toHaveBeenCalledTimes(2);
  expect(screen.queryByText('内容')).toBeNull();

  await run(() => popup.current?.show());
  screen.getByText('内容');
  expect(onClose).toHaveBeenCalledTimes(2);
});

test('a dialog that is fading out leaves taps to the page, until it is shown again', async () => {
  const onChoose = jest.fn();
  const Body = ({ dismiss }: Shown) => (
    <Button
      title="微信"
      onPress={() => {
        onChoose();
        dismiss();
      }}
    />
  );
  const Sheet = dialog(async () => ({ default: Body }), { place: 'bottom', fadeOut: 200 });
  const sheet = createRef<Dialog>();
  render(<Sheet ref={sheet} />);
  await run(() => sheet.current?.show());
  await press('微信');
  await press('微信');
  expect(onChoose).toHaveBeenCalledTimes(1);
  expect(screen.root).toHaveStyle({ pointerEvents: 'none' });
  // Showing again during the fade puts the phase back to open, which lifts the `pointerEvents`
  // block.
  await run(() => sheet.current?.show());
  await press('微信');
  expect(onChoose).toHaveBeenCalledTimes(2);
});
