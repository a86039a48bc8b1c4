import { createBackend } from '..';
import { completeTask } from '../domain/tasks';

const PASSWORD = '4d88b77b595fb7420939b4db21aa5eff';

async function signedIn(loginNo = '13800000001') {
  const backend = createBackend();
  const ask = async (path: string, token = '', body?: object) => {
    const init = { method: body ? 'POST' : 'GET', headers: { token }, body: body && JSON.stringify(body) };
    return (await backend.answer(new Request(`http://localhost/course/api${path}`, init))).json();
  };
  const { data } = await ask('/login/phoneAndPwd', '', { loginNo, password: PASSWORD });
  return {
    records: backend.records,
    user: backend.records.users.find(({ userId }) => userId === data.userId)!,
    ask: (path: string, body?: object) => ask(path, data.token, body),
  };
}

test('a task rewards up to its limit, reports the limit once, and shows each popup once', async () => {
  const { records, user, ask } = await signedIn();
  const popup = async () => (await ask('/user/task/completePopup?awardType=6&taskType=18')).data.popupType;
  expect(await popup()).toBe(0);
  const popups = [];
  for (let comment = 0; comment < 5; comment++) {
    completeTask(records, user, '18');
    popups.push([await popup(), await popup()]);
  }
  expect(popups).toEqual([
    [1, 0],
    [1, 0],
    [2, 0],
    [0, 0],
    [0, 0],
  ]);
});

test('a task reports that no rewards are left', async () => {
  const { records, user, ask } = await signedIn();
  records.tasks.find(({ taskType }) => taskType === '14')!.left = 0;
  completeTask(records, user, '14');
  expect((await ask('/user/task/completePopup?awardType=6&taskType=14')).data).toMatchObject({
    popupType: 3,
    popupDetails: [],
  });
});

test('the action that reaches the count earns the medal, which can then be worn', async () => {
  const { records, user, ask } = await signedIn();
  const own = async () => (await ask('/user/medal/medalCategoryDetails?medalCategory=4')).data[0];
  const wear = async (isWear: number, medalConfigId: string) =>
    (await ask('/user/medal/wear', { isWear, medalConfigId })).returnCode;
  const profile = async () => (await ask('/login/refresh')).data;
  const { medalCnt, medalName } = await profile();

  expect(await own()).toMatchObject({ isHave: 0, finishCnt: 4, obtainConditionsCnt: 5 });
  expect(await wear(1, '401')).toBe('9999');
  expect(completeTask(records, user, '18')).toMatchObject({ medalName: '热心学友' });
  expect(completeTask(records, user, '18')).toEqual({ medalUrl: '' });
  expect(await own()).toMatchObject({ isHave: 1, isWear: 0, finishCnt: 5 });

  expect(await wear(1, '401')).toBe('0000');
  expect(await profile()).toMatchObject({ medalCnt: medalCnt + 1, medalName: '热心学友' });
  // Taking off another medal keeps the worn one.
  await wear(0, '101');
  expect((await profile()).medalName).toBe('热心学友');
  await wear(0, '401');
  expect(await profile()).toMatchObject({ medalUrl: null, medalName: null });
  expect(medalName).toBe('引路能手');
});

test('others see only the medals that a user has', async () => {
  const { ask } = await signedIn();
  const medals = (await ask('/user/medal/userMedalList?userId=10002')).data;
  expect(medals.every(({ isHave }: { isHave: number }) => isHave === 1)).toBe(true);
  expect(medals.filter(({ isWear }: { isWear: number }) => isWear === 1)).toMatchObject([
    { medalName: '安全讲师' },
  ]);
  expect(medals).toHaveLength((await signedIn('13800000002')).user.medalCnt as number);
});
