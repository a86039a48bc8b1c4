import {
  type Backend,
  changeAnswer,
  openApp,
  pass,
  press,
  requestsTo,
  run,
  toastText,
  withBackend,
} from '@test/app';
import { screen } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { go } from '@/shell/go';
import { addMonths, monthGrid } from './month';

let backend: Backend;
beforeEach(() => {
  backend = withBackend();
});

const open = () => openApp({ as: 'learner', at: () => go.open('Signin') });

test('signing in extends the streak, pays the task and earns the award, once', async () => {
  await open();
  expect(screen.getAllByText('已领取')).toHaveLength(1);
  backend.faults.set('/signIn/addSignIn', { late: 500 });
  await press('立即签到');
  await press('立即签到', 500);
  expect(requestsTo('/signIn/addSignIn')).toHaveLength(1);
  expect(toastText()).toBe('签到成功');
  screen.getByText('每日签到任务已完成');
  await press('关闭', 300);
  screen.getByText('已签到');
  expect(screen.getAllByText('已领取')).toHaveLength(2);

  await press('签到记录', 300);
  screen.getByText('您已经连续签到7天');
});

test('an app that was open overnight offers the new day’s sign-in', async () => {
  const listen = jest.mocked(AppState.addEventListener).mockClear();
  backend.faults.set('/user/task/completePopup', { nullData: true });
  await open();
  await press('立即签到');
  screen.getByText('已签到');
  jest.setSystemTime(Date.now() + 24 * 60 * 60_000);
  await run(() => listen.mock.calls.forEach(([, listener]) => listener('active')));
  screen.getByText('立即签到');
});

test('no popup opens over another screen', async () => {
  await open();
  backend.faults.set('/signIn/addSignIn', { late: 3000 });
  await press('立即签到');
  await run(go.back);
  await pass(3000);
  expect(screen.queryByText('每日签到任务已完成')).toBeNull();
});

test('six days draw no strip, and no awards hide their link', async () => {
  changeAnswer<{ timeList: object[] }>('/signIn/signIn', (data) => ({
    ...data,
    timeList: data.timeList.slice(0, 6),
  }));
  changeAnswer('/signInAwardList', () => null);
  await open();
  screen.getByText('立即签到');
  screen.getByText('暂无签到奖励～');
  expect(screen.queryByText(/领取记录|^\d\d\.\d\d$/)).toBeNull();
});

describe('the calendar', () => {
  test.each([
    [2024, 2, 4, 29],
    [2025, 2, 6, 28],
    [2025, 6, 0, 30],
  ])('%i-%i has %i empty cells and %i days', (year, month, lead, days) => {
    const grid = monthGrid({ year, month });
    expect([grid.indexOf(1), grid.at(-1)]).toEqual([lead, days]);
  });

  test('January follows December', () => {
    expect(addMonths({ year: 2025, month: 12 }, 1)).toEqual({ year: 2026, month: 1 });
  });

  test('the visible month keeps its marks when an earlier answer comes late', async () => {
    jest.setSystemTime(new Date(2025, 1, 15, 12));
    backend.reset();
    backend.records.signIns['10001'] = ['2024-12-31', '2025-01-05'];
    await openApp({ as: 'learner', at: () => go.open('MyCalendar', { signInCount: 0 }) });
    backend.faults.set('/signIn/signInRecordList', { late: 3000, once: true });
    await press('上个月');
    await press('上个月', 3000);
    screen.getByText('2024年12月');
    expect(screen.getByLabelText(/已签到/)).toHaveTextContent('31');

    backend.faults.set('/signIn/signInRecordList', { status: 500, once: true });
    await press('下个月');
    await press('刷新');
    expect(screen.getByLabelText(/已签到/)).toHaveTextContent('5');
  });
});
