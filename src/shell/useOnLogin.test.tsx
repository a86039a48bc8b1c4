import { ACCOUNTS, openApp, recordOf, run, stack, withBackend } from '@test/app';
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
  await run(() => {
    updateUserInfo(record);
    go.leave(['Login']);
  });
  screen.getAllByText(content);
});
