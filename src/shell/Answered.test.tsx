/*
 * Checks that a reload takes the failure view away at once, instead of leaving it up until the
 * answer arrives.
 */
import { openApp, pass, press, withBackend } from '@test/app';
import { screen } from '@testing-library/react-native';
import { go } from './go';

test('a page that is loaded again shows that it is loading', async () => {
  const backend = withBackend();
  backend.faults.set('/user/getThirdInfo', { status: 500 });
  await openApp({ as: 'learner', at: () => go.push('AccountBinding') });
  // Replaces the 500 with an answer 3000 ms late, which leaves time to look at the page in
  // between.
  backend.faults.set('/user/getThirdInfo', { late: 3000 });
  await press('刷新');
  expect(screen.queryByText('刷新')).toBeNull();
  await pass(3000);
  screen.getByText('微信');
});
