/*
 * Plays the package wizard and its older counterparts through the whole app against a simulated
 * backend. The tests press what a user would press, then look at toasts, the screen stack, the
 * requests sent and the records the backend holds. Helpers at the top find buttons and courses and
 * move between steps. Time is advanced explicitly, so a test has to pass enough of it for fades,
 * late answers and the review.
 */
import {
  type Backend,
  changeAnswer,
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
import { fireEvent, screen } from '@testing-library/react-native';
import { go } from '@/shell/go';

let backend: Backend;
// Sets up the backend anew, so that faults and records of one test don't reach the next.
beforeEach(() => {
  backend = withBackend();
  withMedia();
});

/**
 * Milliseconds, enough for the template dialog's fade of 170 to end.
 */
const FADE = 300;
const CHANGE = '/combo/updateComboCourse';
/**
 * Without an id the wizard starts a new package; with one it opens that package for editing.
 */
const open = (comboId?: string) =>
  openApp({ as: 'creator', at: () => go.push('SelectTemplate', { comboId }) });
const buttons = (name: string | RegExp) => screen.getAllByRole('button', { name });
/**
 * The pattern leaves out the box for selecting all, so index 0 is a real course.
 */
const courses = (checked: boolean) => screen.queryAllByRole('checkbox', { checked, name: /^(?!全选)/ });
/**
 * Takes the first unticked course, so repeated calls add different ones. It throws when none is
 * left.
 */
const tick = () => press(courses(false)[0]!);
const back = async () => {
  await run(go.back);
  await pass(FADE);
};
/**
 * Undefined when nothing was sent to the path.
 */
const sent = (path: string) => requestsTo(path)[0]?.body;
const shows = (text: string) => screen.queryAllByText(text).length > 0;

async function addCover(tile: string) {
  await press(tile, FADE);
  await press('相册', FADE);
}

/**
 * Two presses suffice because an existing package opens at the required courses.
 */
async function toLastStep() {
  await press('下一步', FADE);
  await press('下一步', FADE);
}

test('a package is composed, checked in order, and goes on sale after its review', async () => {
  await open();
  await press(buttons('选用')[0]!, FADE);
  await press('下一步', FADE);
  expect(toastText()).toBe('请您选择1节必修');
  await tick();
  await press('下一步', FADE);
  await press('下一步', FADE);
  expect(toastText()).toBe('请选择1~2节选修课程');
  await tick();
  await tick();
  // The third elective goes over the limit of 2 and is refused.
  await tick();
  expect(toastText()).toBe('您已选满2节选修');
  await press('下一步', FADE);

  const publish = async () => {
    await press('发布');
    return toastText();
  };
  expect(await publish()).toBe('请填写套餐名称');
  type('请填写套餐名称', '周末安全课');
  expect(await publish()).toBe('请上传套餐封面');
  await addCover('上传套餐封面');
  // Each price gets past one check more than the one before. The last equals the template's price,
  // which is allowed, so the labels are the next thing to be asked for.
  for (const [price, problem] of [
    ['', '请输入价格'],
    ['9.89', '请填写大于现价的值'],
    ['十', '请填写大于现价的值'],
    ['9.9', '最少选择三个标签'],
  ] as const) {
    type('请输入价格', price);
    expect(await publish()).toBe(problem);
  }
  // The refused attempts above ended in the form and sent nothing.
  expect(requestsTo('/combo/updateNew')).toHaveLength(0);

  await press('+添加标签(0/6)', FADE);
  // Three labels are the minimum for publishing.
  for (const place of [0, 1, 2]) await press(buttons('添加')[place]!);
  await press('确认', FADE);
  type('请输入价格', '12.5');
  expect(await publish()).toBe('发布成功，等待审核');
  expect(stack()).toEqual(['TabNav']);

  // Lets the review finish before a learner opens the package.
  await pass(20_000);
  const { comboId } = sent('/combo/updateNew') as { comboId: string };
  await openApp({ as: 'learner', at: () => go.push('PackageDetail', { comboId }) });
  expect(shows('周末安全课')).toBe(true);
  // The backend counts in hundredths: the typed 12.5 is stored as 1250.
  expect(backend.records.packages[0]).toMatchObject({ comboId, comboTemplatePrice: 1250, electiveCount: 1 });
});

test('the step, the search results and the sheet share one count and one limit', async () => {
  await open();
  await press(buttons('选用')[2]!, FADE);
  await tick();
  await tick();
  await press('没找到合适的课程？点我搜一下', 20);
  type('请输入搜索的内容', '驾驶');
  await press('搜索', 20);
  await tick();
  // Opened again, the results get the count from before that change.
  await back();
  await press('搜索', 20);
  // A fourth course on a template that takes three. The limit holds although the row data of these
  // results was loaded anew.
  await tick();
  expect(toastText()).toBe('您已选满3节必修');
  // Two ticks in the step and one in the results; the refused one made no request.
  expect(requestsTo(CHANGE)).toHaveLength(3);

  await back();
  await back();
  expect(shows('还差0节')).toBe(true);
  await press('已选(3)节', FADE);
  await press(buttons(/^删除/)[0]!);
  expect(buttons(/^删除/)).toHaveLength(2);
  await press('下一步', FADE);
  // One removal leaves 2 of 3, and the sheet's bar runs the step's own check.
  expect(toastText()).toBe('请您选择3节必修');
  await press('清空');
  await press('关闭', FADE);
  expect(shows('还差3节')).toBe(true);
  expect(courses(true)).toHaveLength(0);
});

test('a change that the server made without a usable answer is counted', async () => {
  await open();
  await press(buttons('选用')[2]!, FADE);
  // The change is carried out but its answer is unusable, so the count has to come from the course
  // list: 3 required less 1 leaves 2.
  changeAnswer(CHANGE, () => null);
  await tick();
  expect(shows('还差2节')).toBe(true);
  expect(courses(true)).toHaveLength(1);
});

test('a package that is left while it gets its first course waits among the drafts', async () => {
  await openApp({ as: 'creator', at: () => go.push('MyDrafts') });
  await press('套餐', FADE);
  await run(() => go.push('SelectTemplate', {}));
  await press(buttons('选用')[0]!, FADE);
  // Keeps the first course's request open while the user goes back. Its answer then arrives with
  // the wizard gone and must still make the list of drafts reload.
  backend.faults.set(CHANGE, { late: 3000 });
  await tick();
  await back();
  await pass(3000);
  await press('未命名', FADE);
  expect(shows('已选(1)节')).toBe(true);

  await back();
  await press('管理');
  await press('选择');
  await press('删除', FADE);
  expect([toastText(), shows('未命名')]).toEqual(['删除成功', false]);
});

test('a second tap on a template starts no second draft', async () => {
  await open();
  backend.faults.set('/combo/addNew', { late: 3000 });
  await press(buttons('选用')[0]!);
  // Pressed while the first request is still waiting; the 3000 let that one finish.
  await press(buttons('选用')[1]!, 3000);
  expect(backend.records.unsavedPackages).toMatchObject([{ templateId: '1' }]);
});

test('another template replaces the courses and the price, and keeps the rest', async () => {
  await open('5901');
  await press('上一步', FADE);
  // Choosing the template already in use asks nothing and returns to the same draft with its 2
  // courses.
  await press('已选', FADE);
  expect(shows('已选(2)节')).toBe(true);
  await press('上一步', FADE);
  await press(buttons('选用')[0]!, FADE);
  // Refuses once, so the dialog must still be open for the second press of "更换".
  backend.faults.set('/combo/addNew', { refuse: '请稍后再试', once: true });
  await press('更换', FADE);
  expect(toastText()).toBe('请稍后再试');
  await press('更换', FADE);
  // Both kinds start again from zero, and each needs one course before the next step opens.
  for (const _ of ['必修', '选修']) {
    expect(shows('已选(0)节')).toBe(true);
    await tick();
    await press('下一步', FADE);
  }
  await press('保存至本地');
  // The new draft has the old name and labels but the new template's price, 9.9 kept as 990. The
  // package that was opened stays as it was at 2580.
  expect(backend.records.unlisted.packages).toMatchObject([
    { comboName: '上下学路上的安全', comboTemplatePrice: 990, labels: ['交通', '儿童', '骑行'] },
    { comboId: '5901', comboTemplatePrice: 2580 },
    { comboId: '5902' },
  ]);
});

test('leaving the last step offers to save, and a failed save keeps the form', async () => {
  await open('5902');
  await toLastStep();
  type('请填写套餐名称', '改过的名字');
  // Fails the first save alone. The form must keep the new name, and the second attempt closes it.
  backend.faults.set('/combo/updateNew', { status: 500, once: true });
  await back();
  await press('保存', FADE);
  expect(screen.getByDisplayValue('改过的名字')).toBeTruthy();
  await back();
  await press('保存', FADE);
  expect(stack()).toEqual(['TabNav']);
  // Status "0" marks a save, not a submission, and the price travels as text.
  expect(sent('/combo/updateNew')).toMatchObject({
    auditStatus: '0',
    comboId: '5902',
    originalPrice: '25.8',
  });
});

test('the second half of a double tap on "下一步" publishes nothing', async () => {
  await open('5902');
  await press('下一步', FADE);
  for (const [name, timestamp] of [
    ['下一步', 1000],
    ['发布', 1150],
  ] as const) {
    // Same spot and 150 ms apart, as in a real double tap: the first press opens the last step and
    // the second lands on its publish button.
    const tap = { nativeEvent: { pageX: 300, pageY: 800, timestamp } };
    await run(() => fireEvent.press(buttons(name).at(-1)!, tap));
    await pass(150);
  }
  expect(requestsTo('/combo/updateNew')).toHaveLength(0);
});

test('saving before leaving waits for the new cover', async () => {
  await open('5902');
  await toLastStep();
  backend.faults.set('/ossUpload/getSign', { late: 3000 });
  await addCover('上传套餐封面');
  await back();
  await press('保存', FADE);
  // The upload is still waiting for its signature, so the save is held back and the form stays.
  expect(toastText()).toBe('图片上传中，请稍候');
  await pass(3000);
  await press('保存至本地');
  expect(sent('/combo/updateNew')).toMatchObject({ picUrl: expect.stringContaining('/upload/') });
});

test.each(['5901', '5902'])('package %s, whose answer got lost, counts as published', async (comboId) => {
  await openApp({ as: 'creator', at: () => go.push('MyDrafts') });
  await press('套餐', 20);
  await run(() => go.push('SelectTemplate', { comboId }));
  await toLastStep();
  backend.faults.set('/combo/updateNew', { never: true });
  // No answer comes at all, so enough time passes for the app to find out by other means that the
  // package was submitted.
  await press('发布', 20_000);
  expect(toastText()).toBe('发布成功，等待审核');
  expect(stack()).toEqual(['TabNav', 'MyDrafts']);
  // The name belongs to package 5901. It leaves the drafts when that one is published and stays
  // when 5902 is.
  expect(shows('上下学路上的安全')).toBe(comboId !== '5901');
});

test('an older form also notices that its package was published without an answer', async () => {
  await openApp({ as: 'creator', at: () => go.push('LaunchPackage', { comboId: '5901' }) });
  backend.faults.set('/combo/update', { never: true });
  await press('发布到平台', 21_000);
  // This choice appears once the older form has published, so seeing it proves the success was
  // noticed.
  expect(shows('狠心离开')).toBe(true);
});

test.each([
  ['SelectTemplate', '/combo/updateInfo', '下一步'],
  ['LaunchPackage', '/combo/comboUpdateInfo', '保存'],
] as const)('%s has no form until its package has loaded', async (route, path, button) => {
  // One failed load: the form's button must be absent until a reload succeeds, or an empty form
  // could be sent over the package.
  backend.faults.set(path, { status: 500, once: true });
  await openApp({ as: 'creator', at: () => go.push(route, { comboId: '5901' }) });
  expect(shows(button)).toBe(false);
  await press('刷新');
  expect(shows(button)).toBe(true);
});

test('the older screens join the picks, check the counts and send the package whole', async () => {
  await openApp({ as: 'creator', at: () => go.push('SearchCombination', {}) });
  await press(buttons('选用')[0]!);
  await press('下一步');
  expect(toastText()).toBe('你还没有选择要发布哪些课程呢');
  await tick();
  const [first] = courses(true);
  // The first keyword finds the course ticked before, so selecting all meets a course that is
  // already picked.
  for (const keyword of [first!.props.accessibilityLabel, '恶劣天气']) {
    type('请输入搜索的内容', keyword);
    await press('搜索', 20);
    await press('全选');
    await press('下一步', FADE);
  }
  await press('已选3', 20);
  expect(shows('您已选择2节课，需从中选出1节做为必修')).toBe(true);
  // Going on with nothing picked and then with everything picked are both refused, since exactly
  // one course must be required.
  await press('下一步');
  expect(toastText()).toBe('请选择要发布课程');
  await press('全选');
  await press('下一步');
  expect(toastText()).toBe('请选择1门必修课程');
  await press('选修');
  await press('下一步', 20);

  type('套餐名称', '雨天出行');
  await addCover('课程封面');
  type(/请填写套餐介绍/, '两门课');
  await press('发布到平台', FADE);
  // No price was typed, so the template's 9.9 is stored as 990; status "1" stands for in review.
  expect(backend.records.unlisted.packages[0]).toMatchObject({
    requiredIds: ['2305'],
    comboTemplatePrice: 990,
    submission: { auditStatus: '1' },
  });
  await press('狠心离开');
  expect(stack()).toEqual(['TabNav']);
});

test('a later page of a search keeps the keyword of the first', async () => {
  await openApp({ as: 'creator', at: () => go.push('SearchCoures', { keyword: '' }) });
  // Typed but not searched, so the next page must still ask for the empty keyword.
  type('请输入搜索的内容', '驾驶');
  await press('点击加载更多');
  expect(requestsTo('/course/chargePage')[0]!.query).toMatchObject({ page: '2', courseName: '' });
});
