/*
 * Checks what happens to open pages when a login ends and somebody signs in. Each test starts as
 * the learner, with an unsaved note above the Mine tab. `endLogin` lets one refresh report the end
 * of the login, and `signIn` then stores a user and leaves the login page. The same user gets the
 * pages back; another identity gets a new tab bar without them.
 */
import {
  ACCOUNTS,
  type Backend,
  openApp,
  recordOf,
  requestsTo,
  run,
  stack,
  type,
  withBackend,
} from '@test/app';
import { screen } from '@testing-library/react-native';
import { useSession } from '@/base/session';
import { go, navigator } from '@/shell/go';
import { fetchUserInfo, updateUserInfo } from '@/shell/user';

let backend: Backend;

async function endLogin() {
  backend.faults.set('/login/refresh', { endLogin: true, once: true });
  await run(() => void fetchUserInfo());
}
async function signIn(account: keyof typeof ACCOUNTS, isQiye: '0' | '1' = '0') {
  const record = await recordOf(backend, ACCOUNTS[account]);
  await run(() => {
    // Set before the user, so that the new identity is complete when the login is compared with
    // the old one.
    useSession.setState({ isQiye });
    updateUserInfo(record);
    go.leave(['Login']);
  });
}

beforeEach(async () => {
  backend = withBackend();
  await openApp({ as: 'learner', at: () => go.tab('Mine') });
  await run(() => go.push('EditNote', {}));
  type(/标题/, '灭火器');
});

test('after an ended login, its user returns to the pages with their text', async () => {
  await endLogin();
  expect(stack()).toEqual(['TabNav', 'EditNote', 'Login']);
  await signIn('learner');
  expect(stack()).toEqual(['TabNav', 'EditNote']);
  screen.getByDisplayValue('灭火器');
});

test.each([
  ['another user', () => signIn('creator')],
  ['the same user as an enterprise', () => signIn('learner', '1')],
])('%s finds none of them, and closing them sends nothing', async (_, signInAgain) => {
  // The key identifies this very tab bar; a replacement has the same name but another key.
  const tabs = navigator.getRootState()!.routes[0]!.key;
  await endLogin();
  await run(go.back);
  // Opened while signed out, so it belongs to nobody and stays when the learner's pages close.
  await run(() => go.push('Search', {}));
  await signInAgain();
  expect(stack()).toEqual(['TabNav', 'Search']);
  expect(navigator.getRootState()!.routes[0]!.key).not.toBe(tabs);
  expect(requestsTo('/api/goods/note/add')).toEqual([]);
  await run(go.back);
  expect(navigator.getCurrentRoute()?.name).toBe('Mine');
});

// The text outlives its closed page, but is tied to the learner: the creator's editor opens
// without it.
test('a note that was closed like that waits for its author, and is offered to nobody else', async () => {
  await endLogin();
  await signIn('creator');
  await run(() => go.push('EditNote', {}));
  expect(screen.queryByDisplayValue('灭火器')).toBeNull();
  await endLogin();
  await signIn('learner');
  await run(() => go.push('EditNote', {}));
  screen.getByDisplayValue('灭火器');
});
