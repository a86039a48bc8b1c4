/*
 * Checks on three screens that a failed load offers a retry button, which stays visible and busy
 * until the new answer arrives.
 */
import { openApp, pass, press, withBackend } from '@test/app';
import { screen } from '@testing-library/react-native';
import { go } from './go';

test.each([
  ['a page', '/user/getThirdInfo', () => go.push('AccountBinding'), '微信'],
  ['a package', '/combo/details', () => go.push('PackageDetail', { comboId: '5001' }), /消防/],
  ['a part of a page', '/signIn/signIn', () => go.push('Signin'), /今天/],
])('%s that is loaded again shows it until the answer', async (_, path, at, content) => {
  const backend = withBackend();
  backend.faults.set(path, { status: 500 });
  await openApp({ as: 'learner', at });
  // Replaces the 500 with an answer that is 3000 ms late, which leaves time to see the busy state.
  backend.faults.set(path, { late: 3000 });
  await press('刷新');
  screen.getByRole('button', { name: '刷新', busy: true });
  await pass(3000);
  expect(screen.queryByText('刷新')).toBeNull();

  screen.getAllByText(content);
});
