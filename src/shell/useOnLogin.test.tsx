/*
 * Opens the app on screens whose content needs a login, then stores a user record and expects the
 * content without any further action. The first test signs in after the request was turned down,
 * the second while it is still under way.
 */
import { ACCOUNTS, openApp, pass, recordOf, run, stack, withBackend } from '@test/app';
import { screen } from '@testing-library/react-native';
import { go } from './go';
import { updateUserInfo } from './user';

test.each([
  ['a value', 'MyMedal', /学习新星/],
  ['a list', 'MyCoupon', /家庭守护补贴/],
] as const)('%s that needs a login loads after it', async (_, route, content) => {
  const backend = withBackend();
  await openApp({ at: () => go.push(route) });
  expect(stack()).toEqual(['TabNav', route, 'Login']);
  const record = await recordOf(backend, ACCOUNTS.learner);
  // Slow answers leave a gap after the login, in which the '刷新' of the failure must already be
  // gone.
  backend.faults.set('*', { late: 1000 });
  await run(() => {
    updateUserInfo(record);
    go.leave(['Login']);
  });
  expect(screen.queryByText('刷新')).toBeNull();
  await pass(1000);
  screen.getAllByText(content);
});

test.each([
  ['nobody', undefined, 'MyMedal', /学习新星/],
  ['nobody', undefined, 'MyCoupon', /家庭守护补贴/],
  ['a former user', 'creator', 'MyMedal', /学习新星/],
] as const)('what %s asked for before a login loads after it', async (_, as, route, content) => {
  const backend = withBackend();
  await openApp({ as });
  const record = await recordOf(backend, ACCOUNTS.learner);
  backend.faults.set('*', { late: 1000 });
  await run(() => go.push(route));
  await run(() => updateUserInfo(record));
  await pass(1000);
  screen.getAllByText(content);
});
