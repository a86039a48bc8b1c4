/*
 * Drives the whole app through the article page against a mock backend and checks what the reader
 * sees, which request bodies go out and which records remain. A test opens an article through
 * read, acts with press and type, then compares screen texts, toasts or the bodies returned by
 * sent. The backend is made anew before each test, so faults and changed records must be set
 * inside the test, ahead of the action that meets them. Changing the account midway goes through
 * signInAs, which also announces the change so that open pages load again.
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
  toastText,
  type,
  withBackend,
} from '@test/app';
import { fireEvent, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { DeviceEventEmitter } from 'react-native';
import { emit } from '@/base/events';
import * as clipboard from '@/platform/clipboard';
import type { WebFrameProps } from '@/platform/WebFrame';
import { wechat } from '@/platform/wechat';
import { go } from '@/shell/go';
import { updateUserInfo } from '@/shell/user';

/**
 * Stands in for the web frame: it draws nothing and reports a load and one message from an effect.
 * The sections under an article's body wait for that load, so without it they would appear only
 * after the page's own timeout.
 */
function MockFrame({ onLoad, onMessage }: WebFrameProps) {
  useEffect(() => {
    onLoad?.();
    onMessage?.('300');
  }, [onLoad, onMessage]);
  return null;
}
// Jest hoists this call above the imports and lets its factory use outer names only if they begin
// with "mock", in any case. MockFrame qualifies, and as a function declaration it is hoisted too.
jest.mock('@/platform/WebFrame', () => ({ WebFrame: MockFrame }));

let backend: Backend;
beforeEach(() => {
  backend = withBackend();
  // Has to follow withBackend, since it empties a list in the records just created.
  backend.records.adverts = [];
});
// Undoes the spies on the clipboard, WeChat and navigation, so that a faked result can't leak into
// the next test.
afterEach(() => jest.restoreAllMocks());

/** Opens an article, signed out unless an account is given. */
const read = (comboId: string, as?: keyof typeof ACCOUNTS) =>
  openApp({ as, at: () => go.open('ArticleDetail', { comboId }) });

/**
 * Switches the account while the app stays open. The fields in change win over the stored record,
 * and NewsRefresh makes the mounted article and its questions load again for the new user.
 */
async function signInAs(account: keyof typeof ACCOUNTS, change = {}) {
  const record = await recordOf(backend, ACCOUNTS[account]);
  await run(() => {
    updateUserInfo({ ...record, ...change });
    emit('NewsRefresh');
  });
}

/**
 * The index counts the menu buttons down the whole list, with replies counted like top-level
 * comments.
 */
const openMenu = (index: number) => press(screen.getAllByLabelText('更多')[index]!, 300);
/**
 * After a second request to the same path, the tests read the newer one at index 0.
 */
const sent = (path: string) => requestsTo(path).map(({ body }) => body as Record<string, unknown>);

const FIRST = '3001';

test('stacked articles each collect and comment under their own id', async () => {
  await read(FIRST, 'creator');
  await press('电动自行车，别推进楼道，更别推进电梯', 300);
  await press('收藏', 300);
  await press('写评论…', 300);
  type('请输入回复内容', '说得对');
  await press('发送', 300);
  expect(sent('/collect/add')).toMatchObject([{ objId: '3002', collectType: '3', type: 1 }]);
  expect(sent('/comment/addComment')).toMatchObject([{ objId: '3002', pid: '0', toCommentId: '' }]);

  // The second article lay on top of the first. Finding 收藏 here, not 取消收藏, shows that collecting
  // 3002 left the state of 3001 alone.
  await run(go.back);
  screen.getByText('油锅起火，先关火再盖锅盖');
  await press('收藏', 300);
  expect(sent('/collect/add')[0]).toMatchObject({ objId: FIRST, type: 1 });
});

test('a comment that can’t be copied, or a medal that fails to load, says so', async () => {
  // Gives each comment a medal, so that there is one to press below.
  changeAnswer<{ rows: object[] }>('/comment/listPageComment', (page) => ({
    ...page,
    rows: page.rows.map((row) => ({ ...row, medalUrl: '/medal.png', medalName: '测试勋章' })),
  }));
  jest.spyOn(clipboard, 'copy').mockResolvedValue(false);
  backend.faults.set('/user/medal/medalCategoryDetails', { status: 504 });
  await read(FIRST, 'learner');
  await openMenu(0);
  await press('复制', 300);
  expect(toastText()).toBe('复制失败');
  await press('测试勋章');
  expect(toastText()).toBe('网关超时。');
});

test('the collected state follows the signed-in user', async () => {
  // A copy, because the backend's own list is compared with it after the actions.
  const before = [...backend.records.collections];
  await read(FIRST, 'creator');
  await press('收藏', 300);
  await signInAs('enterprise');
  // The label must have gone back to 收藏 for the new account, or this press finds nothing.
  // Collecting and then cancelling as the second user leaves just the first user's record, which
  // the final comparison checks.
  await press('收藏', 300);
  await press('取消收藏', 300);
  expect(toastText()).toBe('取消成功');
  expect(backend.records.collections).toEqual([
    ...before,
    { userId: '10002', collectType: '3', objId: FIRST, createTime: expect.any(String) },
  ]);
});

test('a refused article shows the reason and no actions', async () => {
  await read('3999', 'learner');
  screen.getByText('该文章因内容有误已下架');
  expect(screen.queryByText('写评论…')).toBeNull();
  // The comments belong to the article view, which isn't mounted without an article, so their list
  // is never requested.
  expect(sent('/comment/listPageComment')).toEqual([]);
});

test('null details or a null title show the failure view; other null fields count as absent', async () => {
  let fields: object | null = null;
  // Reads the variable anew at each request, so one handler serves three cases: null details, then
  // a null title, then null author and collected state. Each press on 刷新 also proves the case
  // before it, as that button has to be on screen.
  changeAnswer('/information/details', (data) => fields && { ...data, ...fields });
  await read(FIRST);
  fields = { informationName: null };
  await press('刷新');
  fields = { offerUserName: null, isCollect: null };
  await press('刷新');
  // With a null author name the label falls back to 作者, and a null isCollect reads as not
  // collected.
  screen.getByLabelText('作者的主页');
  screen.getByLabelText('收藏');
});

describe('comments', () => {
  test('hiding the keyboard closes the composer, but keeps the reply target and the text', async () => {
    await read(FIRST, 'creator');
    await press(/用大一圈的平底锅扣上去/, 300);
    type('回复@消防员大刘', '试过了');
    // Imitates the native event, since no real keyboard exists in the test.
    await run(() => DeviceEventEmitter.emit('keyboardDidHide'));
    await pass(300);
    expect(screen.queryByText('发送')).toBeNull();
    await press('写评论…', 300);
    await press('发送', 300);
    // The composer was reopened with the general button, not by tapping the comment, yet the
    // target 300103 is still there.
    expect(sent('/comment/addComment')).toMatchObject([{ content: '试过了', toCommentId: '300103' }]);
  });

  test('a reply is sent once to the tapped comment; the next comment has no target', async () => {
    await read(FIRST, 'creator');
    await press(/用大一圈的平底锅扣上去/, 300);
    type('回复@消防员大刘', '试过了，很严实');
    // Both presses fall into one run, before the first request can be answered, so this covers a
    // quick double tap. The list compared below must hold a single body.
    await run(() => {
      fireEvent.press(screen.getByText('发送'));
      fireEvent.press(screen.getByText('发送'));
    });
    await pass(300);
    // The pid names the thread and toCommentId the tapped comment within it. A comment on the
    // article itself sends '0' and an empty string instead.
    expect(sent('/comment/addComment')).toMatchObject([{ pid: '300101', toCommentId: '300103' }]);
    screen.getByText('回复消防员大刘：试过了，很严实');

    await press('写评论…', 300);
    type('请输入回复内容', '好文章');
    await press('发送', 300);
    expect(sent('/comment/addComment')[0]).toMatchObject({ pid: '0', toCommentId: '' });
  });

  test('the text survives validation and request errors, and is cleared by success', async () => {
    await read(FIRST, 'creator');
    await press('写评论…', 300);
    // Chinese characters weigh two towards the limit of 200: 101 of them make 202 and are refused,
    // while the 100 sent further down make exactly 200 and pass. Of plain letters, 201 are already
    // too many.
    for (const [text, problem] of [
      ['', '评论不能为空'],
      ['安'.repeat(101), '最多只能输入200个字符'],
      ['a'.repeat(201), '最多只能输入200个字符'],
    ] as const) {
      type('请输入回复内容', text);
      await press('发送', 300);
      expect(toastText()).toBe(problem);
    }
    expect(sent('/comment/addComment')).toEqual([]);

    // The fault hits one request only. The second press on 发送 succeeds without typing again, which
    // shows that the failed attempt kept the text.
    backend.faults.set('/comment/addComment', { status: 500, once: true });
    type('请输入回复内容', '安'.repeat(100));
    await press('发送', 300);
    expect(toastText()).toBe('服务器发生错误，请检查服务器。');
    await press('发送', 300);
    expect(toastText()).toBe('评论成功');
    await press('写评论…', 300);
    expect(screen.getByPlaceholderText('请输入回复内容')).toHaveProp('value', '');
  });

  test.each([
    ['a signed-out user', 'Login', undefined],
    ['a visitor', 'TypeLogin', { userLevel: '6', isRealName: '0' }],
  ])('%s is sent to %s before anything is sent', async (_, route, change) => {
    // Without a change the account is undefined too, which opens the article signed out. The
    // visitor starts as the learner and gets the lower level just after.
    await read(FIRST, change && 'learner');
    if (change) await signInAs('learner', change);
    await press(/用大一圈的平底锅扣上去/, 300);
    type('回复@消防员大刘', '好');
    await press('发送', 300);
    expect(go.current()).toBe(route);
    expect(sent('/comment/addComment')).toEqual([]);
  });

  test('an unverified user is prompted for real-name verification', async () => {
    await read(FIRST, 'enterprise');
    await press('写评论…', 300);
    type('请输入回复内容', '好');
    await press('发送', 300);
    await press('去实名认证', 300);
    expect(go.current()).toBe('RealName');
  });

  test('only the user’s own comments can be deleted', async () => {
    await read(FIRST, 'creator');
    await press('写评论…', 300);
    type('请输入回复内容', '写错了');
    await press('发送', 300);
    await openMenu(0);
    expect(screen.queryByText('删除')).toBeNull();
    // Closes the first menu, so that the next one opens on its own.
    await press('取消', 300);
    // Below the pinned thread of four.
    await openMenu(4);
    await press('删除', 300);
    expect(toastText()).toBe('删除成功');
    expect(screen.queryByText('写错了')).toBeNull();
  });
});

describe('questions', () => {
  // Looks the button up at each call and accepts both titles, because it is renamed once the
  // questions are answered.
  const submit = () => screen.getByRole('button', { name: /提交|已作答/ });

  test('a quiz needs every answer, and keeps them through a login', async () => {
    await read(FIRST);
    await press('A、泼一勺水', 300);
    await press('B、关掉灶具阀门', 300);
    await press('A、锅盖', 300);
    type('输入答案', '119');
    // The second tap on the same option clears it again, which leaves the multiple-choice question
    // empty and the button disabled.
    await press('A、锅盖', 300);
    expect(submit()).toBeDisabled();
    for (const option of ['C、大一圈的平底锅', 'D、灭火毯', 'A、锅盖']) await press(option, 300);
    await press('提交', 300);
    expect(go.current()).toBe('Login');

    await run(go.back);
    await signInAs('learner');
    // Set after the sign-in, so only the reload that follows the submission is slow. The score
    // must therefore show before that reload is answered, and the wait of 1000 after closing lets
    // it finish.
    backend.faults.set('/activ/manage/getUserAnswerRecord', { late: 1000 });
    await press('提交', 300);
    screen.getByText('100分');
    await press('关闭', 1000);
    expect(submit()).toBeDisabled();
    screen.getByText(/正确答案：A C D$/);
    expect(screen.getByRole('radio', { name: 'B、关掉灶具阀门' })).toBeChecked();
  });

  test('a vote shows the tallies and no score', async () => {
    await read('3002', 'learner');
    await press('单位车棚', 300);
    await press('加遮雨棚', 300);
    await press('提交', 300);
    // The tallies come from the set loaded again after the submission, as votes are shown once the
    // user has answered.
    screen.getByText('239票');
    screen.getByText('317票');
    expect(screen.queryByText(/\d分$/)).toBeNull();
  });

  test.each<[string, (question: object) => object[] | null]>([
    ['without questions', () => null],
    ['without a question’s options', (question) => [{ ...question, questionDetailsList: null }]],
  ])('a quiz %s can’t be submitted, and leaves the article as it is', async (_, questions) => {
    changeAnswer<{ questionList: object[] }>('/getUserAnswerRecord', (set) => ({
      ...set,
      questionList: questions(set.questionList[0]!),
    }));
    await read(FIRST, 'learner');
    screen.getByText('看点评论');
    // Covers both cases: without questions the whole block is missing, and without options the
    // button is there but disabled.
    expect(screen.queryByRole('button', { name: '提交', disabled: false })).toBeNull();
  });

  test('a quiz whose answer got lost shows as answered', async () => {
    await read('3001', 'learner');
    await press('A、泼一勺水', 300);
    await press('B、关掉灶具阀门', 300);
    await press('A、锅盖', 300);
    type('输入答案', '119');
    // The request never gets a reply, so the button stays busy until the app gives up within the
    // 20 seconds passed below. The reload then reports the questions as answered.
    backend.faults.set('/activ/manage/userAnswer', { never: true });
    await press('提交');
    expect(submit()).toBeBusy();
    await pass(20_000);
    expect(submit()).toHaveAccessibleName('已作答');
  });

  test('a quiz whose score is missing says so', async () => {
    changeAnswer('/userAnswer', () => null);
    await read('3001', 'learner');
    await press('A、泼一勺水', 300);
    await press('B、关掉灶具阀门', 300);
    await press('A、锅盖', 300);
    type('输入答案', '119');
    await press('提交', 300);
    expect(toastText()).toBe('系统异常，请稍后再试');
  });
});

describe('sharing', () => {
  const share = async (target: string) => {
    await press('分享', 300);
    await press(target, 300);
  };

  test.each([
    ['done', '分享成功'],
    ['cancelled', '分享失败'],
  ] as const)('a share that is %s toasts %s and is recorded once', async (outcome, text) => {
    const sharePage = jest.spyOn(wechat, 'sharePage').mockResolvedValue(outcome);
    await read(FIRST, 'creator');
    await share('朋友圈');
    expect(sharePage).toHaveBeenCalledWith({
      title: '油锅起火，先关火再盖锅盖',
      description: '',
      thumbImageUrl: expect.stringMatching(/kitchen.jpg$/),
      webpageUrl: expect.stringMatching(/ArticleDetail\?comboId=3001$/),
      scene: 1,
    });
    expect(toastText()).toBe(text);
    // Compares the whole list, so a second record would fail. A cancelled share is recorded just
    // like a finished one.
    expect(sent('/user/share')).toEqual([{ objId: FIRST, shareType: 3 }]);
  });

  test('a signed-out share is not recorded', async () => {
    jest.spyOn(wechat, 'sharePage').mockResolvedValue('done');
    await read(FIRST);
    await share('微信');
    expect(toastText()).toBe('分享成功');
    expect(sent('/user/share')).toEqual([]);
  });

  test('forwarding a comment to a friend passes the comment', async () => {
    // Calls through to the real navigation. Opening the article is recorded as well, hence the
    // check of the last call.
    const open = jest.spyOn(go, 'open');
    await read(FIRST, 'learner');
    await openMenu(1);
    await press('转发', 300);
    await press('好友', 300);
    expect(open).toHaveBeenLastCalledWith('ShareFriends', {
      type: '文章评论',
      id: FIRST,
      shareLink: expect.any(String),
      title: '刘队，我家是凹底炒锅，锅盖盖不严怎么办？',
      contentObj: expect.objectContaining({ id: '300102' }),
      nickname: '林小安',
    });
  });
});
