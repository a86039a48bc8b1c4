import { pass, recordOf, run, SECOND_START, startApp, withBackend } from '@test/app';
import { fireEvent, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { emit } from '@/base/events';
import type { WebFrameProps } from '@/platform/WebFrame';
import { wechat } from '@/platform/wechat';
import { useFeedback } from '@/shell/feedback';
import { go } from '@/shell/go';
import { updateUserInfo } from '@/shell/user';

function MockFrame({ onLoad }: WebFrameProps) {
  useEffect(() => onLoad?.(), [onLoad]);
  return null;
}
jest.mock('@/platform/WebFrame', () => ({ WebFrame: MockFrame }));

let backend: ReturnType<typeof withBackend>;
beforeEach(() => {
  backend = withBackend();
  backend.records.adverts = [];
});
afterEach(() => jest.restoreAllMocks());

/** Opens an article as the user with this phone number, or as nobody. */
async function read(comboId: string, phone?: string) {
  const login = phone && { USER_INFO: await recordOf(backend, phone) };
  await startApp({ ...SECOND_START, ...login });
  await run(() => go.open('ArticleDetail', { comboId }));
  await pass();
}

async function signInAs(phone: string, change = {}) {
  const record = await recordOf(backend, phone);
  await run(() => {
    updateUserInfo({ ...record, ...change });
    emit('NewsRefresh');
  });
}

const press = async (name: string | RegExp) => {
  await run(() => fireEvent.press(screen.getAllByText(name).at(-1)!));
  await pass(300);
};
const pressButton = async (name: string) => {
  await run(() => fireEvent.press(screen.getAllByRole('button', { name }).at(-1)!));
  await pass(300);
};
/** Of the comment or reply in this place. */
const openMenu = async (place: number) => {
  await run(() => fireEvent.press(screen.getAllByLabelText('更多')[place]!));
  await pass(300);
};
const type = (placeholder: string, text: string) =>
  run(() => fireEvent.changeText(screen.getByPlaceholderText(placeholder), text));
const sent = (path: string) =>
  backend.requests.filter((one) => one.path === path).map(({ body }) => body as Record<string, unknown>);
const toasted = () => useFeedback.getState().text;

const FIRST = '3001';
const LEARNER = '13800000001';
const WRITER = '13800000002';
/** Hasn't proved who she is. */
const BUYER = '13800000003';

test('each article of a stack keeps to itself', async () => {
  await read(FIRST, WRITER);
  await press('电动自行车，别推进楼道，更别推进电梯');
  await pressButton('收藏');
  await press('写评论…');
  await type('请输入回复内容', '说得对');
  await press('发送');
  expect(sent('/collect/add')).toMatchObject([{ objId: '3002', collectType: '3', type: 1 }]);
  expect(sent('/comment/addComment')).toMatchObject([{ objId: '3002', pid: '0', toCommentId: '' }]);

  await run(go.back);
  screen.getByText('油锅起火，先关火再盖锅盖');
  await pressButton('收藏');
  expect(sent('/collect/add')[0]).toMatchObject({ objId: FIRST, type: 1 });
});

test('what one user has collected is not collected by the next', async () => {
  await read(FIRST, WRITER);
  await pressButton('收藏');
  await signInAs(BUYER);
  await pressButton('收藏');
  await pressButton('取消收藏');
  expect(toasted()).toBe('取消成功');
  expect(backend.records.collections).toEqual([{ userId: '10002', collectType: '3', objId: FIRST }]);
});

test('a refused article shows why, and nothing can be done with it', async () => {
  await read('3999', LEARNER);
  screen.getByText('该文章因内容有误已下架');
  expect(screen.queryByText('写评论…')).toBeNull();
  expect(sent('/comment/listPageComment')).toEqual([]);
});

describe('comments', () => {
  test('a reply answers what was tapped, once; the next comment answers nothing', async () => {
    await read(FIRST, WRITER);
    await press(/用大一圈的平底锅扣上去/);
    await type('回复@消防员大刘', '试过了，很严实');
    await run(() => {
      fireEvent.press(screen.getByText('发送'));
      fireEvent.press(screen.getByText('发送'));
    });
    await pass(300);
    expect(sent('/comment/addComment')).toMatchObject([{ pid: '300101', toCommentId: '300103' }]);
    screen.getByText('回复消防员大刘：试过了，很严实');

    await press('写评论…');
    await type('请输入回复内容', '好文章');
    await press('发送');
    expect(sent('/comment/addComment')[0]).toMatchObject({ pid: '0', toCommentId: '' });
  });

  test('what could not be sent stays, what was given up does not', async () => {
    await read(FIRST, WRITER);
    await press('写评论…');
    for (const [text, problem] of [
      ['', '评论不能为空'],
      ['安'.repeat(101), '最多只能输入200个字符'],
      ['a'.repeat(201), '最多只能输入200个字符'],
    ] as const) {
      await type('请输入回复内容', text);
      await press('发送');
      expect(toasted()).toBe(problem);
    }
    expect(sent('/comment/addComment')).toEqual([]);

    backend.faults.set('/comment/addComment', { status: 500, once: true });
    await type('请输入回复内容', '安'.repeat(100));
    await press('发送');
    expect(toasted()).toBe('服务器发生错误，请检查服务器。');
    await press('发送');
    expect(toasted()).toBe('评论成功');
    await press('写评论…');
    expect(screen.getByPlaceholderText('请输入回复内容')).toHaveProp('value', '');
  });

  test.each([
    ['nobody', 'Login', undefined],
    ['a visitor', 'TypeLogin', { userLevel: '6', isRealName: '0' }],
  ])('%s is led to %s before anything is sent', async (_, route, change) => {
    await read(FIRST, change && LEARNER);
    if (change) await signInAs(LEARNER, change);
    await press(/用大一圈的平底锅扣上去/);
    await type('回复@消防员大刘', '好');
    await press('发送');
    expect(go.current()).toBe(route);
    expect(sent('/comment/addComment')).toEqual([]);
  });

  test('who has not proved who he is learns that he should', async () => {
    await read(FIRST, BUYER);
    await press('写评论…');
    await type('请输入回复内容', '好');
    await press('发送');
    await press('去实名认证');
    expect(go.current()).toBe('RealName');
  });

  test('only what one has said oneself can be deleted', async () => {
    await read(FIRST, WRITER);
    await press('写评论…');
    await type('请输入回复内容', '写错了');
    await press('发送');
    await openMenu(0);
    expect(screen.queryByText('删除')).toBeNull();
    await press('取消');
    // Below the pinned thread of four.
    await openMenu(4);
    await press('删除');
    expect(toasted()).toBe('删除成功');
    expect(screen.queryByText('写错了')).toBeNull();
  });
});

describe('questions', () => {
  const submit = () => screen.getByRole('button', { name: /提交|已作答/ });

  test('a quiz is sent when all is answered, and outlives the login that this takes', async () => {
    await read(FIRST);
    await press('A、泼一勺水');
    await press('B、关掉灶具阀门');
    await press('A、锅盖');
    await type('输入答案', '119');
    await press('A、锅盖');
    expect(submit()).toBeDisabled();
    for (const option of ['C、大一圈的平底锅', 'D、灭火毯', 'A、锅盖']) await press(option);
    await press('提交');
    expect(go.current()).toBe('Login');

    await run(go.back);
    await signInAs(LEARNER);
    await press('提交');
    screen.getByText('100分');
    await press('关闭');
    expect(submit()).toBeDisabled();
    screen.getByText(/正确答案：A C D$/);
    expect(screen.getByRole('radio', { name: 'B、关掉灶具阀门' })).toBeChecked();
  });

  test('a vote shows how all have voted, and no score', async () => {
    await read('3002', LEARNER);
    await press('单位车棚');
    await press('加遮雨棚');
    await press('提交');
    screen.getByText('239票');
    screen.getByText('317票');
    expect(screen.queryByText(/\d分$/)).toBeNull();
  });
});

describe('sharing', () => {
  const share = async (target: string) => {
    await pressButton('分享');
    await press(target);
  };

  test.each([
    ['done', '分享成功'],
    ['cancelled', '分享失败'],
  ] as const)('a share that is %s is told once: %s', async (outcome, text) => {
    const sharePage = jest.spyOn(wechat, 'sharePage').mockResolvedValue(outcome);
    await read(FIRST, WRITER);
    await share('朋友圈');
    expect(sharePage).toHaveBeenCalledWith({
      title: '油锅起火，先关火再盖锅盖',
      description: '',
      thumbImageUrl: expect.stringMatching(/kitchen.jpg$/),
      webpageUrl: expect.stringMatching(/ArticleDetail\?comboId=3001$/),
      scene: 1,
    });
    expect(toasted()).toBe(text);
    expect(sent('/user/share')).toEqual([{ objId: FIRST, shareType: 3 }]);
  });

  test('nobody is counted who has not signed in', async () => {
    jest.spyOn(wechat, 'sharePage').mockResolvedValue('done');
    await read(FIRST);
    await share('微信');
    expect(toasted()).toBe('分享成功');
    expect(sent('/user/share')).toEqual([]);
  });

  test('a comment goes to a friend as what it is', async () => {
    const open = jest.spyOn(go, 'open');
    await read(FIRST, LEARNER);
    await openMenu(1);
    await press('转发');
    await press('好友');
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
