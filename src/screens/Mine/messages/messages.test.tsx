/*
 * Tests the message centres, old and new, together with the rules of the fake backend that feeds
 * them. Some tests call the backend directly as another account to cause or inspect messages, and
 * others press through the app and check badges, routes and reply boxes. Time is simulated, so
 * late answers are awaited by advancing it. The backend is rebuilt before each test, and most
 * tests first narrow its messages to the kinds they need.
 */
import {
  ACCOUNTS,
  type Backend,
  changeAnswer,
  openApp,
  pass,
  press,
  recordOf,
  requestsTo,
  run,
  stack,
  toastText,
  type,
  withBackend,
} from '@test/app';
import { screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { API_HOST } from '@/base/config';
import type { UserMessage } from '@/services/message';
import { go } from '@/shell/go';
import { activityTarget, contentTarget, moneyTarget, systemTarget, watchTarget } from './targets';

let backend: Backend;
beforeEach(() => {
  backend = withBackend();
});

/**
 * Talks to the backend as any account without opening the app, so a test can act as the other
 * party. A body makes the call a POST, and no body makes it a GET.
 */
async function callAs(who: keyof typeof ACCOUNTS, path: string, body?: object) {
  const { token } = await recordOf(backend, ACCOUNTS[who]);
  const init = { method: body ? 'POST' : 'GET', headers: { token }, body: body && JSON.stringify(body) };
  return (await backend.answer(new Request(API_HOST + path, init))).json();
}
const interactionsOf = async (who: keyof typeof ACCOUNTS): Promise<UserMessage[]> =>
  (await callAs(who, '/userMsg/newListPage?type=1')).data.rows;

/** Leaves everybody with only messages of these kinds. */
const keepOnly = (...kinds: string[]) => {
  // Called without kinds it removes every message, which gives a test an empty start.
  backend.records.messages = backend.records.messages.filter(({ kind }) => kinds.includes(kind));
};
const openCentre = async (as: keyof typeof ACCOUNTS = 'learner') => {
  await openApp({ as, at: () => go.open('MessageCenter') });
  // Leaves time for the first pages and for the badge refresh, which waits 100 ms after the last
  // of them.
  await pass(300);
};

// Codes come both as strings and as numbers, and both must match. The same code can lead elsewhere
// by tab: 30 opens the transaction from a money message but the balance from a system one.
// Undefined means there is nowhere to go.
test.each([
  [contentTarget, { topType: '6' }, { route: 'ArticleDetail', params: { comboId: 't' } }],
  [contentTarget, { topType: 4 }, undefined],
  [watchTarget, { topType: 5 }, { route: 'VideoListView', params: { comboId: 't' } }],
  [watchTarget, { topType: 6 }, undefined],
  [moneyTarget, { messageType: 30 }, { route: 'TransactionDetail', params: { orderNo: 'o' } }],
  [moneyTarget, { messageType: 25 }, { route: 'NewBalance' }],
  [activityTarget, { messageType: '17' }, { route: 'MyMission' }],
  [systemTarget, { messageType: 30 }, { route: 'NewBalance' }],
  [systemTarget, { messageType: 49 }, { route: 'PackageDetail', params: { comboId: 'o' } }],
  [systemTarget, { messageType: 7 }, undefined],
])('%p of %j', (target, codes, expected) => {
  // The cast lets each case state only the codes it is about, plus the two ids that may end up in
  // the params.
  expect(target({ topId: 't', objId: 'o', ...codes } as UserMessage)).toEqual(expected);
});

test('a comment reaches the author, and the reply comes back', async () => {
  keepOnly();
  await callAs('learner', '/comment/addComment', {
    commentType: 1,
    objId: '2301',
    content: '头盔多久换一次？',
  });
  await openCentre('creator');
  // The single comment shows as a 1 right behind the tab's label.
  expect(screen.getByRole('tab', { name: /互动/ })).toHaveTextContent('互动1');
  expect(screen.getByText('头盔多久换一次？')).toBeOnTheScreen();

  await press('回复评论', 300);
  // Sending with nothing typed must be refused before the real reply is written.
  await press('发送');
  expect(toastText()).toBe('评论不能为空');
  type('回复@林小安', '三年');
  await press('发送', 300);
  expect(toastText()).toBe('评论成功');
  // The reply reaches the learner with the original comment as its `theme`, so the row can show
  // what was answered.
  expect(await interactionsOf('learner')).toMatchObject([
    { content: '三年', theme: '头盔多久换一次？', topId: '2301' },
  ]);
});

test('a like is announced once, a shared comment is quoted, and own actions are not announced', async () => {
  keepOnly();
  const { id } = backend.records.comments.find(({ userId }) => userId === '10001')!;
  // Status 1 is sent twice with a 2 between, yet only one announcement may result.
  for (const status of [1, 2, 1]) await callAs('creator', '/comment/likeComment', { commentId: id, status });
  // The learner likes their own comment, which must add no message.
  await callAs('learner', '/comment/likeComment', { commentId: id, status: 1 });
  await callAs('creator', '/userMsg/shareToUserMsg', { objId: id, objType: 4, friendUserId: '10001' });
  const rows = await interactionsOf('learner');
  // `toMatchObject` also compares the length of arrays, so exactly two rows may exist: the shared
  // comment first, then the like.
  expect(rows).toMatchObject([{ messageType: 48, objType: 4 }, { topStr: '赞了你的评论' }]);
  // The message belongs to the learner, so the creator gets no data for its id.
  expect(await callAs('creator', `/message/messageDetails?id=${rows[0]!.recordId}`)).toMatchObject({
    data: null,
  });
});

test('the result of a review arrives only when the review ends', async () => {
  keepOnly();
  const card = { idName: '陈雨', idNo: '110101199003070000', cardContraryUrl: 'a', cardFrontUrl: 'b' };
  await callAs('enterprise', '/user/addAttestation', card);
  const unread = async () => (await callAs('enterprise', '/homePage/searchAndMsg')).data.msgCount;
  // Submitting alone announces nothing; the message appears after the simulated minute has passed.
  expect(await unread()).toBe(0);
  jest.advanceTimersByTime(60_000);
  expect(await unread()).toBe(1);
});

test('reading a notice opens it and lowers the badges of the tab and of Discover', async () => {
  keepOnly('announcement');
  await openCentre();
  await press(screen.getByRole('tab', { name: /系统/ }));
  await press(/平台公告/, 50);
  expect(screen.getByText('冬季消防安全学习月开始了')).toBeOnTheScreen();
  await run(go.back);
  // The expected text is the bare label, so the count has gone after the notice was read.
  expect(screen.getByRole('tab', { name: /系统/ })).toHaveTextContent('系统');
  await run(go.back);
  // The label is matched whole, so a count added to it would fail here.
  expect(screen.getByLabelText('消息')).toBeOnTheScreen();
});

// The first case fails the marking, and the notice opens anyway. The second delays it for three
// seconds while the user goes back, so the answer must no longer open anything.
test.each([
  ['opens although marking it read fails', { status: 500 }, false, ['TabNav', 'MessageCenter', 'Notice']],
  ['stays closed once the user has left', { late: 3000 }, true, ['TabNav']],
])('the target %s', async (_, fault, leaves, routes) => {
  keepOnly('announcement');
  await openCentre();
  // Set only after the centre has opened, just before the press that sends the request.
  backend.faults.set('/userMsg/read', fault);
  await press(screen.getByRole('tab', { name: /系统/ }));
  await press(/平台公告/);
  if (leaves) await run(go.back);
  // Matches the longest delay above, so the late answer has arrived before the stack is read.
  await pass(3000);
  expect(stack()).toEqual(routes);
});

test('a message that only informs has no details and sends nothing', async () => {
  keepOnly('info');
  await openCentre();
  await press(screen.getByRole('tab', { name: /系统/ }));
  await press('欢迎来到 Quorilex');
  expect(screen.queryByText('查看详情')).toBeNull();
  // The press on the title found no handler, so not even the marking was requested.
  expect(requestsTo('/userMsg/read')).toEqual([]);
});

test('"全部已读" clears the badges without reloading the lists', async () => {
  await openCentre();
  await press('全部已读');
  for (const tab of screen.getAllByRole('tab')) expect(tab).not.toHaveTextContent(/\d/);
  // Five is one first page for each tab, all loaded on opening; a reload would raise the number.
  expect(requestsTo('/userMsg/newListPage')).toHaveLength(5);
});

// A like can't be opened to mark it read, so listing it does that. The tab still shows 1 during
// this visit, but afterwards only the announcement is counted, and on the next visit the like's
// badge is gone.
test('listing marks untappable messages as read, but their tab counts them until the centre closes', async () => {
  keepOnly('like', 'announcement');
  await openCentre();
  expect(screen.getByRole('tab', { name: /互动/ })).toHaveTextContent('互动1');
  await run(go.back);
  expect((await callAs('learner', '/homePage/searchAndMsg')).data.msgCount).toBe(1);

  await run(() => go.open('MessageCenter'));
  await pass(300);
  expect(screen.getByRole('tab', { name: /互动/ })).toHaveTextContent('互动');
  expect(screen.getByRole('tab', { name: /系统/ })).toHaveTextContent('系统1');
});

// Both centres must treat a reply alike. They differ in how they are opened and in the
// placeholder, which names the commenter only in the new one.
test.each([
  ['message', openCentre, '回复@消防员大刘'],
  [
    'older message',
    async () => {
      await openApp({ as: 'learner', at: () => go.open('NewsCenter') });
      await press(/评论互动/, 50);
    },
    /^请输入/,
  ],
] as const)('the reply to a %s keeps its text until it has arrived', async (_, open, hint) => {
  await open();
  await press('回复评论', 300);
  type(hint, '谢谢');
  // Fails once, a second late, so there is time for the keyboard to close while the reply is under
  // way.
  backend.faults.set('/comment/toComment', { status: 500, late: 1000, once: true });
  await press('发送');
  // Sending hides the keyboard, which must not close the box and lose the text.
  await run(() => DeviceEventEmitter.emit('keyboardDidHide'));
  await pass(1500);
  expect(screen.getByPlaceholderText(hint)).toHaveProp('value', '谢谢');

  backend.faults.set('/comment/toComment', { late: 1000 });
  await press('发送');
  // Typed while the first reply is still on its way. That reply succeeds, but the box holds newer
  // text by then, so it stays open with it.
  type(hint, '谢谢，还有');
  await pass(1500);
  expect(toastText()).toBe('评论成功');
  expect(screen.getByPlaceholderText(hint)).toHaveProp('value', '谢谢，还有');
  // Nothing is typed during this last request, so its success closes the box.
  await press('发送', 1500);
  expect(screen.queryByPlaceholderText(hint)).toBeNull();
});

test('the late answer to a reply leaves the next reply box open', async () => {
  await openCentre();
  // Long enough for the first box to be closed and a second one opened and filled before the
  // answer comes.
  backend.faults.set('/comment/toComment', { late: 3000 });
  await press('回复评论', 300);
  type('回复@消防员大刘', '谢谢');
  await press('发送');
  // The backdrop has no text or label to find it by, so it is looked up by its props inside the
  // dialog.
  const backdrop = screen.UNSAFE_getByProps({ role: 'dialog' }).findByProps({ focusable: false });
  await press(backdrop, 300);
  await press('回复评论', 300);
  type('回复@消防员大刘', '还有一个问题');
  // Takes the clock past the three seconds, so the first reply's answer arrives while the second
  // box is open.
  await pass(3500);
  expect(screen.getByDisplayValue('还有一个问题')).toBeOnTheScreen();
});

test('the older centre shows uncapped counts and reloads when a group is closed', async () => {
  // Gives every group the same three-digit count, so a cap such as 99+ would be noticed in any of
  // the five.
  changeAnswer<object[]>('/showMsg', (groups) => groups.map((group) => ({ ...group, noReadNum: 150 })));
  await openApp({ as: 'learner', at: () => go.open('NewsCenter') });
  expect(screen.getAllByText('150')).toHaveLength(5);
  await press(/评论互动/, 50);
  expect(screen.getByText('收到的评论和@')).toBeOnTheScreen();
  expect(screen.getAllByText('回复评论').length).toBeGreaterThan(0);
  await run(go.back);
  // One request on opening and one after returning from the group.
  expect(requestsTo('/userMsg/showMsg')).toHaveLength(2);
});
