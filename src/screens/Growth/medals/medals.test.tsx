/*
 * Walks through both medal walls against a test backend: wearing and taking off a medal, the
 * places where medals are earned, and the limits on another user's wall.
 */
import { type Backend, openApp, press, stack, toastText, withBackend } from '@test/app';
import { screen } from '@testing-library/react-native';
import { go } from '@/shell/go';

let backend: Backend;
beforeEach(() => {
  backend = withBackend();
});

test('a medal is worn and taken off; a refusal keeps the viewer open', async () => {
  await openApp({ as: 'learner', at: () => go.open('MyMedal') });
  await press('学习新星');
  // Refused only once, so the second press below succeeds. It can find its button only because the
  // viewer stayed open.
  backend.faults.set('/user/medal/wear', { refuse: '系统繁忙', once: true });
  await press('佩戴勋章', 300);
  expect(toastText()).toBe('系统繁忙');
  await press('佩戴勋章', 300);
  screen.getByText('您当前佩戴的勋章是“学习新星”');

  // Success closed the viewer, so the tile has to be pressed again.
  await press('学习新星');
  await press('取消佩戴', 300);
  screen.getByText('您已获取勋章，去点击佩戴吧');
  expect(screen.queryByText('佩戴中')).toBeNull();
});

test.each([
  ['热心学友', ['TabNav']],
  ['暖心同伴', ['TabNav', 'PurchasedCourses']],
  ['引路新人', ['TabNav', 'ShareMoney']],
  ['活动新星', ['TabNav', 'ActivityCenter']],
])('%s is earned at %j', async (name, routes) => {
  // Without progress the medals are unearned, and the viewer offers 去获得. In the expected stacks
  // MyMedal is gone, as the jumps replace it or reset to the tabs.
  backend.records.medalProgress = {};
  await openApp({ as: 'learner', at: () => go.open('MyMedal') });
  await press(name);
  await press('去获得', 300);
  expect(stack()).toEqual(routes);
});

test('another user’s medals have no actions, and the own wall needs a login', async () => {
  // Opened without a login, which is why the last button ends at Login.
  await openApp({ at: () => go.open('OtherPeopleMedal', { userId: '10002' }) });
  screen.getByText('TA已获得13枚勋章');
  await press('安全讲师');
  screen.getByText('获得条件：累计发布1门课程');
  expect(screen.queryByText(/佩戴勋章|分享勋章/)).toBeNull();
  await press('关闭', 300);
  await press('查看我的勋章');
  expect(go.current()).toBe('Login');
});
