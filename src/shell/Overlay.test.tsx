import { run } from '@test/app';
import { render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { type Dialog, dialog } from './Overlay';
import { Text } from './Text';

beforeEach(() => jest.useFakeTimers());

it('a dialog closes also when its body has not come yet, or never comes, and then opens as ever', async () => {
  const Body = () => <Text>内容</Text>;
  const load = jest.fn(async () => ({ default: Body }));
  const Door = dialog(load, { place: 'centre', fadeOut: 0 });
  const door = createRef<Dialog>();
  const onClose = jest.fn();
  render(<Door ref={door} onClose={onClose} />);

  await run(() => {
    door.current?.show();
    door.current?.dismiss();
  });
  expect(onClose).toHaveBeenCalledTimes(1);
  load.mockRejectedValueOnce(new Error());
  await run(() => door.current?.show());
  expect(onClose).toHaveBeenCalledTimes(2);
  expect(screen.queryByText('内容')).toBeNull();

  await run(() => door.current?.show());
  screen.getByText('内容');
  expect(onClose).toHaveBeenCalledTimes(2);
});
