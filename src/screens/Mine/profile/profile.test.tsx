/*
 * Drives the profile, homepage and feedback screens through the running app against a fake
 * backend, and checks the age calculation directly. A test opens a screen, presses and types as a
 * user would, then compares the recorded requests, the backend's records or the navigation stack.
 * The backend is renewed before each test, so faults and saved edits don't carry over.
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
import { withMedia } from '@test/media';
import { screen } from '@testing-library/react-native';
import { clearUser, useSession } from '@/base/session';
import { go } from '@/shell/go';
import { updateUserInfo } from '@/shell/user';
import { birthdayFields } from './profile';

let backend: Backend;
beforeEach(() => {
  backend = withBackend();
});

// The third row catches a comparison by day alone: 09-30 comes before 10-01 although 30 is more
// than 1, so the age is 19. The last row is born after today and stops at 0.
test.each([
  ['2005-03-15', '2025-03-14', '19'],
  ['2005-03-15', '2025-03-15', '20'],
  ['2005-10-01', '2025-09-30', '19'],
  ['2025-12-31', '2025-03-15', '0'],
])('born on %s, the age on %s is %s', (birthday, today, age) => {
  // Without a zone, `T00:00` is local midnight. A bare date would be read as UTC and could land on
  // the day before.
  expect(birthdayFields(new Date(`${birthday}T00:00`), new Date(`${today}T00:00`))).toEqual({
    birthday,
    age,
  });
});

test('a nickname carries the unsaved edits, and stays although the refresh fails', async () => {
  withMedia();
  await openApp({ as: 'learner', at: () => go.push('Personal') });
  await press(/头像/, 300);
  await press('相册', 300);
  await press(/所在地区/, 300);
  await press('北京市');
  await press('关闭', 300);
  await press(/昵称/, 20);
  // One character is too short: the save must send nothing.
  type('请输入昵称', '安');
  await press('保存');
  expect(requestsTo('/user/update')).toEqual([]);
  backend.faults.set('/login/refresh', { status: 500 });
  type('请输入昵称', '安安');
  await press('保存', 20);
  await press('完成');
  // Both saves must send the whole profile: the first already carries the picture and region, the
  // second still has the nickname although the refresh answered 500.
  const saved = {
    nickname: '安安',
    province: '北京市',
    city: '',
    counties: '',
    headUrl: expect.not.stringContaining('avatar'),
  };
  expect(requestsTo('/user/update').map(({ body }) => body)).toMatchObject([saved, saved]);
  expect(requestsTo('/user/task/completePopup')).toMatchObject([{ query: { taskType: '2' } }]);
  expect(go.current()).toBe('Personal');
});

test('unsaved edits wait while their user signs in again', async () => {
  await openApp({ as: 'learner', at: () => go.push('Personal') });
  await press(/所在地区/, 300);
  await press('北京市');
  await press('关闭', 300);
  // Read before clearUser, because the same record signs the user in again.
  const { record } = useSession.getState();
  await run(clearUser);
  await run(() => updateUserInfo(record!));
  await press('完成');
  expect(requestsTo('/user/update')[0]!.body).toMatchObject({ province: '北京市' });
});

test('the own homepage shows a new nickname', async () => {
  await openApp({ as: 'learner', at: () => go.push('UserInformation', { userId: 10001 }) });
  await run(() => go.push('NikeName', {}));
  await pass(20);
  type('请输入昵称', '安安');
  await press('保存', 20);
  screen.getByText('安安');
});

test('refused feedback keeps its text, and a late success closes no other screen', async () => {
  await openApp({ as: 'learner', at: () => go.push('Opinion') });
  type(/宝贵的建议/, ' ');
  backend.faults.set('/user/addUserFeedback', { refuse: '繁忙', once: true });
  await press('提交');
  expect(toastText()).toBe('提交失败');
  // This answer arrives after About has replaced the form, so closing on success would remove
  // About.
  backend.faults.set('/user/addUserFeedback', { late: 3000 });
  await press('提交');
  await run(() => go.replace('About'));
  await pass(3000);
  expect([backend.records.users[0]!.hidden.feedback, stack()]).toEqual([[' '], ['TabNav', 'About']]);
});

test.each([
  ['creator', true, 'PostVideo', 'MyMedal'],
  ['learner', false, 'VideoDetail', 'OtherPeopleMedal'],
] as const)("the creator's homepage, seen by the %s", async (as, canEdit, coursePage, medalWall) => {
  await openApp({ as, at: () => go.push('UserInformation', { userId: 10002 }) });
  expect(!!screen.queryByText('编辑资料')).toBe(canEdit);
  await press(/勋章\d+枚/);
  expect(go.current()).toBe(medalWall);
  await run(go.back);
  await press('课程', 20);
  await press(screen.getAllByText(/原创 \//)[0]!);
  expect(go.current()).toBe(coursePage);
});
