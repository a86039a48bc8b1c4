/*
 * Runs `usePictureUpload` through a one-slot field and checks which of two overlapping picks ends
 * up in it. `pickTwo` holds back the first pick until the second has run its course; the first
 * yields a .png path, so the extension of the final URL tells which pick won.
 */
import { pass, press, recordOf, run, withBackend } from '@test/app';
import { withMedia } from '@test/media';
import { render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { useSession } from '@/base/session';
import { Text } from '@/shell/Text';
import { usePictureUpload } from './usePictureUpload';

function Field() {
  const [url, setUrl] = useState('');
  const pictures = usePictureUpload();
  return (
    <>
      <Text onPress={() => pictures.pick(setUrl, 'cover')}>封面</Text>
      <Text testID="url">{url}</Text>
      {pictures.dialogs}
    </>
  );
}

let media: ReturnType<typeof withMedia>;
beforeEach(async () => {
  useSession.setState({ isQiye: '0', record: await recordOf(withBackend(), '13800000001') }, true);
  media = withMedia();
});

/** Picks two pictures, of which the first takes longer to crop. */
async function pickTwo() {
  let endCropping = () => {};
  // Holds for the first pick only; the second gets whatever implementation the test has set.
  media.picture.mockImplementationOnce(async (_source, _options, onChosen) => {
    onChosen?.();
    await new Promise<void>((resolve) => (endCropping = resolve));
    return { path: 'file:///first.png' };
  });
  render(<Field />);
  for (let pick = 0; pick < 2; pick++) {
    await press('封面');
    await press('相册', 300);
  }
  // By now the mock has replaced the empty `endCropping` with the resolver of the first pick.
  await run(endCropping);
  await pass(100);
}

test('the picture picked last stays, also when cropping an earlier one takes longer', async () => {
  await pickTwo();
  expect(screen.getByTestId('url')).toHaveTextContent(/\.jpg$/);
});

test('a later picture that can’t be read doesn’t discard the earlier one', async () => {
  const { picture } = media;
  // The one-time mock in `pickTwo` goes first, so only the second pick throws.
  picture.mockImplementation(async (_source, _options, onChosen) => {
    onChosen?.();
    throw new Error('unreadable');
  });
  await pickTwo();
  expect(screen.getByTestId('url')).toHaveTextContent(/\.png$/);
});
