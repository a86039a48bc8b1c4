/*
 * Checks what users earn: task rewards, medals, sign-in streaks, task groups, activity votes and
 * prizes. Tests start from signedIn, which gives one user's record next to a function that sends
 * requests as that user. Some steps complete a task directly in the domain, others go through a
 * request, and the outcome is then read from replies or from the records. Time moves only when a
 * test calls wait.
 */
import { contextOf, testBackend } from '@test/backend';
import { DAY, HOUR, MINUTE } from '../core/time';
import { balanceOf } from '../domain/ledger';
import { completeTask } from '../domain/tasks';
import { findByPhone } from '../domain/users';

/**
 * Finds the user before signing in and hands out the record itself, so a test sees later changes
 * in user without asking for it again.
 */
async function signedIn(loginNo = '13800000001') {
  const { records, clock, signIn } = testBackend();
  const user = findByPhone(records, loginNo)!;
  return {
    records,
    user,
    wait: (time: number) => (clock.now += time),
    // The context is built anew on each call, so a completion after wait carries the later time.
    complete: (taskType: string) => completeTask(contextOf(records, clock.now), user, taskType),
    ask: await signIn(loginNo),
  };
}

test('a task rewards up to its limit, reports the limit once, and shows each popup once', async () => {
  const { complete, ask } = await signedIn();
  // Reading a popup uses it up, which is why each completion below is followed by two reads: the
  // second must give 0.
  const popup = async () => (await ask('/user/task/completePopup?awardType=6&taskType=18')).data.popupType;
  expect(await popup()).toBe(0);
  const popups = [];
  for (let comment = 0; comment < 5; comment++) {
    complete('18');
    popups.push([await popup(), await popup()]);
  }
  // The first two comments are rewarded (1), the third reports the limit (2), and the fourth and
  // fifth report nothing.
  expect(popups).toEqual([
    [1, 0],
    [1, 0],
    [2, 0],
    [0, 0],
    [0, 0],
  ]);
});

test('a popup that a medal replaced delays no later one', async () => {
  const { complete, ask } = await signedIn();
  // Nothing is read between the three completions. The first read then gives the 2 of the third
  // one and the next gives 0, so the two earlier popups are not queued.
  for (let comment = 0; comment < 3; comment++) complete('18');
  const popup = async () => (await ask('/user/task/completePopup?awardType=6&taskType=18')).data.popupType;
  expect([await popup(), await popup()]).toEqual([2, 0]);
});

test('a task reports that no rewards are left', async () => {
  const { records, complete, ask } = await signedIn();
  // The stock must be emptied before the completion, since that is when the popup's type is
  // settled.
  records.tasks.find(({ taskType }) => taskType === '14')!.left = 0;
  complete('14');
  expect((await ask('/user/task/completePopup?awardType=6&taskType=14')).data).toMatchObject({
    popupType: 3,
    popupDetails: [],
  });
});

test('the action that reaches the count earns the medal, which can then be worn', async () => {
  const { complete, ask } = await signedIn();
  const own = async () => (await ask('/user/medal/medalCategoryDetails?medalCategory=4')).data[0];
  const wear = async (isWear: number, medalConfigId: string) =>
    (await ask('/user/medal/wear', { isWear, medalConfigId })).returnCode;
  const profile = async () => (await ask('/login/refresh')).data;
  const { medalCnt, medalName } = await profile();

  // With 4 of 5 done, the medal cannot be worn yet, and one more completion earns it.
  expect(await own()).toMatchObject({ isHave: 0, finishCnt: 4, obtainConditionsCnt: 5 });
  expect(await wear(1, '401')).toBe('9999');
  expect(complete('18')).toMatchObject({ medalName: '热心学友' });
  // The medal is announced only by the completion that earns it. Two completions after 4 would
  // make 6, but finishCnt stops at 5.
  expect(complete('18')).toEqual({ medalUrl: '' });
  expect(await own()).toMatchObject({ isHave: 1, isWear: 0, finishCnt: 5 });

  expect(await wear(1, '401')).toBe('0000');
  // Wearing replaces the medal worn before, whose name was read at the start and is checked in the
  // last line.
  expect(await profile()).toMatchObject({ medalCnt: medalCnt + 1, medalName: '热心学友' });
  // Taking off another medal keeps the worn one.
  await wear(0, '101');
  expect((await profile()).medalName).toBe('热心学友');
  // Taking off the worn medal leaves none; the earlier one does not come back.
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
  // Compares the list's length with the count kept on the owner's own record, so a medal missing
  // from the list would show.
  expect(medals).toHaveLength((await signedIn('13800000002')).user.medalCnt as number);
});

test('a rewarded task gives its subsidies and a trial', async () => {
  const { user, complete, ask } = await signedIn();
  // Copies the number before the task is completed, because the same hidden object is changed
  // afterwards.
  const { trials } = user.hidden;
  complete('14');
  expect(user.hidden.trials).toBe(trials + 1);
  expect((await ask('/subsidy/mySubsidys')).data.rows).toContainEqual(
    expect.objectContaining({ subsidyName: '收藏课程补贴', useStatus: 0 }),
  );
});

test('a day is signed in once, a gap restarts the streak, and an award is given once', async () => {
  const { user, ask, wait } = await signedIn();
  const answers = [];
  // Each number is the days to wait before signing in. The first sign-in brings the streak to 7,
  // the second falls on the same day and is refused, the two-day step starts again at 1, and the
  // next days give 2 and 3.
  for (const days of [0, 0, 2, 1, 1]) {
    wait(days * DAY);
    const { data, message } = await ask('/signIn/addSignIn');
    answers.push(data ?? message);
  }
  expect(answers).toEqual([7, '今天已经签到过了', 1, 2, 3]);
  // Looking at the end of the list catches a course that the later sign-ins would append again.
  expect(user.hidden.givenCourses.slice(-2)).toEqual(['2802', '2703']);
});

test.each([
  ['after', false],
  ['before', true],
])('a group counts a questionnaire answered %s adopting it, and pays once', async (_, isEarly) => {
  const { records, ask, wait } = await signedIn();
  const paid = () => records.subsidies.filter(({ subsidyName }) => subsidyName === '平安家庭补贴').length;
  const adopt = () => ask('/user/task/adoptTask?cdKey=TASK2024');
  if (!isEarly) await adopt();
  const { styleUrl } = (await ask('/activ/manage/activeInfo?activeId=16')).data;
  // The address carries the visitor's ticket in its query, so its parameters are sent along with
  // the choice.
  await ask('/activ/page/join', { ...Object.fromEntries(new URL(styleUrl).searchParams), choice: 1 });
  // Puts a minute between the answer and a later adoption, so the early case really has an answer
  // older than the group.
  wait(MINUTE);
  if (isEarly) await adopt();
  expect((await ask('/user/task/appListPage?taskStatus=0')).data.rows[0]).toMatchObject({
    finishCount: 1,
    taskSum: 2,
  });
  // One task of two is done, so nothing may be paid until the sign-in below completes the second.
  expect(paid()).toBe(0);

  await ask('/signIn/addSignIn');
  await ask('/user/task/isTask');
  expect((await ask('/user/task/appListPage?taskStatus=2')).data.rows[0].taskGroupName).toBe('平安家庭行动');
  expect(paid()).toBe(1);
});

test('only an enterprise’s group can be assisted; its cash is booked later, once', async () => {
  const { records, ask, wait } = await signedIn();
  const assist = async (id: number) => (await ask(`/user/task/autoComplete?taskGroupId=${id}`)).returnCode;
  // The calls run one after another, so the second request for group 4 meets a group that has
  // already been assisted.
  expect([await assist(1), await assist(3), await assist(4), await assist(4)]).toEqual([
    '9999',
    '9999',
    '0000',
    '9999',
  ]);
  const balances: number[] = [];
  // The waits add up: balances are read after 1 minute, after 2 hours 1 minute, and a day later.
  // The 3000 must arrive between the first two readings and not again by the third.
  for (const time of [MINUTE, 2 * HOUR, DAY]) {
    wait(time);
    await ask('/user/task/isTask');
    balances.push(balanceOf(records, '10001', 'taskIncome'));
  }
  expect(balances.map((balance) => balance - balances[0]!)).toEqual([0, 3000, 3000]);
});

test('the task bar shows only while a group is open', async () => {
  const hasTasks = async (loginNo: string) => (await (await signedIn(loginNo)).ask('/user/task/isTask')).data;
  expect([await hasTasks('13800000001'), await hasTasks('13800000006')]).toEqual([1, 0]);
});

test('a course that was won twice is listed once', async () => {
  const { user, ask } = await signedIn();
  user.hidden.givenCourses.push('2703', '2703');
  const { rows } = (await ask('/goods/myGoodsListPage?goodsType=2&limit=100')).data;
  expect(rows.filter(({ goodsId }: { goodsId: string }) => goodsId === '2703')).toHaveLength(1);
});

test('a course’s vote needs its own ticket and counts once', async () => {
  const { ask } = await signedIn();
  const { activUrl } = (await ask('/course/detailsNew?courseId=2101')).data;
  const query = Object.fromEntries(new URL(activUrl).searchParams);
  const vote = (more: object) => ask('/activ/page/join', { ...query, choice: 0, ...more });
  // The ticket was issued for the course's activity. Sent with another activId it identifies
  // nobody, so the reply asks for a login.
  expect((await vote({ activId: 16 })).message).toBe('登录后才能参加');
  // A refused choice does not use up the vote, as the next call succeeds.
  expect((await vote({ choice: 9 })).message).toBe('请选择一项');
  expect((await vote({})).data.options[0]).toMatchObject({ isChosen: true, votes: 1127 });
  expect((await vote({ choice: 1 })).message).toBe('您已参加');
  // The address for sharing must carry no ticket, because a ticket stands for one visitor.
  expect((await ask('/activ/manage/shareActivInfo?activId=15')).data.styleUrl).not.toContain('ticket');
});

test.each([
  ['13800000001', '请先完成全部新手任务', '请先完成全部新手任务'],
  ['13800000002', '操作成功', '您已领取过新手任务奖励'],
])('%s claims newbie prizes twice: %s, %s', async (loginNo, ...messages) => {
  const { ask } = await signedIn(loginNo);
  const claim = async (prizeInfoId: string) =>
    (await ask('/activ/manage/receivePrize', { prizePoolId: '1', prizeList: [{ prizeInfoId }] })).message;
  // The second claim names another prize and is still refused to the creator: the reward is given
  // once per user, not once per prize.
  expect([await claim('2103'), await claim('2105')]).toEqual(messages);
});
