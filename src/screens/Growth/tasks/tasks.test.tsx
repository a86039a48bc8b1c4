/*
 * Runs the task screens inside the whole app against a test backend: it opens a route, presses
 * what a user would press, and checks texts, toasts, requests and the navigation stack. Faults set
 * on the backend delay, refuse or swallow single answers, which is how the reload and error paths
 * are reached. Numbers given to `press` and `pass` are milliseconds to wait, so that dialogs and
 * transitions can finish before the next step.
 */
import {
  type Backend,
  openApp,
  pass,
  press,
  requestsTo,
  run,
  stack,
  toastText,
  type,
  withBackend,
} from '@test/app';
import { screen } from '@testing-library/react-native';
import { emit } from '@/base/events';
import { go } from '@/shell/go';
import { exactPercent, wholePercent } from './progress';

// Web frames render nothing here, so screens that contain one can mount without a native web view.
jest.mock('@/platform/WebFrame', () => ({ WebFrame: () => null }));

let backend: Backend;
beforeEach(() => {
  backend = withBackend();
});

/**
 * Needs a screen that shows the button for activation codes. It ends after the dialog was
 * confirmed, whether or not the code was accepted.
 */
async function adopt(code: string) {
  await press('领取任务');
  type('请输入激活码', code);
  await press('完成', 300);
}

// For 2 of 3 the sum is 200 * 100 / 300 = 66.67 when rounded, and 66 when cut. A total of 0 gives
// 0 instead of a division by zero, and amounts may also be strings.
test.each([
  [0, 0, 0, 0],
  [5, 0, 0, 0],
  [2, 3, 66, 66.67],
  [29, 100, 29, 29],
  ['12.5', '50', 25, 25],
])('%s of %s is %s or %s percent', (done, total, whole, exact) => {
  expect([wholePercent(done, total), exactPercent(done, total)]).toEqual([whole, exact]);
});

describe('the task centre', () => {
  const open = (callBack?: () => void) =>
    openApp({ as: 'learner', at: () => go.open('NewMyMission', { callBack }) });

  test('an adopted group leads to its task, and shows the progress made there', async () => {
    await open();
    await adopt('TASK2024');
    expect(toastText()).toBe('兑换成功');
    screen.getByText('平安家庭行动');
    expect(screen.queryByText('50%')).toBeNull();

    await press(screen.getAllByText('去完成')[0]!);
    await press('立即签到');
    await press('关闭', 300);
    await press('返回', 500);
    screen.getByText('50%');

    // The same code a second time is refused, and the toast then carries the refusal instead of
    // the success text.
    await adopt('TASK2024');
    expect(toastText()).toBe('您已领取过该任务');
  });

  test('a task done on a screen that emits no event shows on return', async () => {
    await open();
    // The first focus must not count as a return, or the list would load twice on opening.
    expect(requestsTo('/user/task/appListPage')).toHaveLength(1);
    await press(screen.getAllByText('去完成')[2]!, 300);
    await press('完成', 300);
    await press('关闭', 300);
    await press('返回', 500);
    screen.getByText('保存一次个人资料（1/1）');
  });

  test('a group that was adopted without an answer shows after the time-out', async () => {
    await open();
    // The backend adopts the group but its answer never comes. After the time-out the outcome is
    // unknown, and the reload sent for that case is what brings the group up.
    backend.faults.set('/user/task/adoptTask', { never: true });
    await adopt('TASK2024');
    await pass(20_000);
    screen.getByText('平安家庭行动');
  });

  test('every press on a tab reloads it, and a late answer for the other tab is dropped', async () => {
    await open();
    // Just the first press gets the slow answer. The second press waits the same 3000 ms, so the
    // late answer arrives while the other tab is selected and would overwrite it if it were
    // accepted.
    backend.faults.set('/user/task/appListPage', { late: 3000, once: true });
    await press('可使用任务');
    await press('已完成任务', 3000);
    expect(requestsTo('/user/task/appListPage').map(({ query }) => query.taskStatus)).toEqual([
      '2',
      '0',
      '0',
    ]);
    screen.getByText('居家消防自查');
    expect(screen.queryByText(/安全学习入门|去完成|AI辅助/)).toBeNull();
  });

  test('the assistant replaces the sections and ends with its notice', async () => {
    await open();
    // `once` refuses the first press alone, so the second one shows that the assistant can be
    // started again after a failure.
    backend.faults.set('/user/task/autoComplete', { refuse: '不行', once: true });
    await press('AI辅助');
    expect(toastText()).toBe('辅助失败');
    await press('AI辅助');
    screen.getByText('请耐心等待任务完成。');
    expect(screen.queryByText('坚持打卡')).toBeNull();
    await pass(150_000);
    // The press doubles as the check: it fails if the notice hasn't come up by then.
    await press('任务奖励将在2～5小时左右完成发放', 300);

    await press('任务记录');
    await press('企业任务');
    screen.getByText('安全生产月学习打卡-苏州安衡精密制造有限公司');
    screen.getByText('入账中');
    screen.getByText('已入账');
  });

  test('leaving calls back once', async () => {
    const callBack = jest.fn();
    await open(callBack);
    await press('返回', 500);
    expect(callBack).toHaveBeenCalledTimes(1);
  });
});

describe('the older screens', () => {
  test('the guide comes after every load until it is acknowledged', async () => {
    await openApp({ as: 'learner', at: () => go.open('MyMission') });
    await press('我知道了', 300);
    screen.getByText('已获得16元，全部完成可获得30元');
    // Forces another load. Without the acknowledgement above, the guide would come up again here.
    await run(() => emit('ChangeReload'));
    await pass(300);
    expect(screen.queryByText('我知道了')).toBeNull();

    await press('任务记录');
    // `TaskRecord` passes an empty string, which must reach the server as such and not be left
    // out.
    expect(requestsTo('/user/task/recordList2')[0]!.query.taskRuleType).toBe('');
    screen.getByText('居家消防自查');
  });

  test('without a group there is no guide', async () => {
    await openApp({ as: 'creator', at: () => go.open('MyMission') });
    screen.getByText('暂无任务');
    expect(screen.queryByText('我知道了')).toBeNull();
  });

  test('an accepted code replaces the newbie tasks', async () => {
    await openApp({ as: 'learner', at: () => go.open('PersonalTask') });
    await press('领取奖励');
    await adopt('CASH2024');
    // `PersonalTask` is gone from the stack, so going back from the new screen leads to the tabs.
    expect(stack()).toEqual(['TabNav', 'MyMission']);
    await press('我知道了', 300);
    screen.getByText('活动暂未开始');
  });

  test('newbie records that fail to load do not look empty', async () => {
    backend.faults.set('/activ/manage/newbieTaskRecord', { refuse: '系统繁忙' });
    await openApp({ as: 'learner', at: () => go.open('PersonTaskRecord') });
    screen.getByText('系统繁忙');
  });

  test('prizes are sent whole and in order, and the server judges their number', async () => {
    await openApp({ as: 'creator', at: () => go.open('PersonalTask') });
    await press('待领取奖励', 20);
    const prize = (index: number) => press(screen.getAllByRole('checkbox')[index]!);
    for (const index of [0, 1, 2]) await prize(index);
    await press('立即领取');
    expect(toastText()).toBe('最多只能选择2个奖品');

    // Starting from all three chosen, these presses drop the first, drop the third and choose the
    // first again, which leaves two.
    for (const index of [0, 2, 0]) await prize(index);
    await press('立即领取', 500);
    expect(requestsTo('/activ/manage/receivePrize')[0]!.body).toMatchObject({
      prizePoolName: '新手任务奖池',
      prizeList: [{ prizeName: '家庭安全用电二十讲' }, { prizeInfoId: '2103' }],
    });
    expect(go.current()).toBe('PersonalTask');
    screen.getByText('已领取奖励');
  });
});
