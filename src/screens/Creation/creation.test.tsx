/*
 * Drives the creator's screens from end to end: the course forms, the quiz editor, the publication
 * lists and the sheets around them. Each test opens the app at a route, presses and types as a
 * user would, then checks the toast, the route stack, the request bodies or the simulated
 * backend's records. The backend and the media mocks are shared through two variables that are
 * filled anew before each test. Faults and mock answers must be set before the press that triggers
 * the request, while route and account settings come before the app opens.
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
import { emit } from '@/base/events';
import { device } from '@/platform/device';
import { go } from '@/shell/go';
import { isVideoName } from './pickVideo';

/**
 * Assigned again before each test, so a fault, a changed record or a mocked picker in one test
 * does not reach the next.
 */
let backend: Backend;
let media: ReturnType<typeof withMedia>;
beforeEach(() => {
  backend = withBackend();
  media = withMedia();
});

/**
 * Milliseconds to let pass after a step that opens or closes a sheet or a question, before the
 * next press looks for its button.
 */
const FADE = 300;
const openCenter = () => openApp({ as: 'creator', at: () => go.tab('CreationCenter') });
const edit = (courseId: string) =>
  openApp({ as: 'creator', at: () => go.push('NewReleaseCourse', { courseId }) });
/**
 * If several tabs share the name, the last one in the tree is pressed.
 */
const tab = (name: string) => press(screen.getAllByRole('tab', { name }).at(-1)!);
/**
 * Places stay put while adding: an item that was added keeps its button, so 0, 1, 2 in a row hit
 * three different items.
 */
const add = (place: number) => press(screen.getAllByRole('button', { name: '添加' })[place]!);
/**
 * Index 0 has to be the latest request: the template test sends twice and reads the second body
 * through this helper. Without a request the result is undefined, which a test can expect as proof
 * that nothing was sent.
 */
const sent = (path: string) => requestsTo(path)[0]?.body as Record<string, unknown>;
/**
 * Returns the backend's own record, not a copy, so assigning to a field changes the account's
 * rights.
 */
const creator = () => backend.records.users.find(({ phoneNo }) => phoneNo === '13800000002')!;

/**
 * Fills the question on display. The grade is a string so that a test can type something that is
 * no number.
 */
function fillQuestion(topic: string, grade: string) {
  type('请输入分数', grade);
  type('请输入题目名称', topic);
}

// What counts is the text after the last dot. The pattern's `$` belongs to mpeg alone, so mp4x
// passes through its mp4 while mpegx fails; mp4.avi is judged by avi.
test.each([
  ['a.MOV', true],
  ['a.b.mp4x', true],
  ['a.mpeg', true],
  ['a.mpegx', false],
  ['mp4.avi', false],
])('%s is a supported video: %s', (name, expected) => expect(isVideoName(name)).toBe(expected));

// The form is reached through the publish sheet, so the picked video is handed over as a route
// parameter and its upload starts on mount. That is why the success toast is already there before
// any field is filled.
test('a course is published with its video and a quiz, and becomes public after its review', async () => {
  await openCenter();
  await press('原创发布', FADE);
  expect(screen.getByText('草稿箱(3)')).toBeTruthy();
  await press('发布课程', FADE);
  expect(toastText()).toBe('视频上传成功');
  await press('上传课程封面', FADE);
  await press('相册', FADE);
  type('课程名称（必填）', '骑行过路口');
  await press('选择分类', 20);
  await press('应急救护');
  await press('+添加标签(0/6)', FADE);
  for (const place of [0, 1, 2]) await add(place);
  await press('确认', FADE);
  // Everything but the agreement is filled in, so `isComplete` is still false and no request may
  // leave.
  await press('下一步');
  expect(requestsTo('/course/addCourse')).toHaveLength(0);
  await press('我已同意');
  await press('下一步', 20);
  // The editor takes the form's place through `go.replace`, so going back from the quiz cannot
  // lead into a form whose course is already sent.
  expect(stack()).toEqual(['TabNav', 'EditQuestion']);
  // Strings, because this form's `toCode` is `String`; 1 and 2 are the defaults that `fieldsOf`
  // uses for a new course. The first older form sends numbers instead.
  expect(sent('/course/addCourse')).toMatchObject({
    protocolId: '3',
    categoryId: '26',
    isOriginal: '1',
    chargeType: '2',
  });

  type('请输入标题', '测验');
  type('请输入描述', '两道题');
  // The stray letter has to be dropped on the way: the grade is stored as the number 60, and 60 +
  // 40 gives the 100 points of the preview.
  fillQuestion('停在哪里', '6a0');
  await press('添加选项');
  type('选项A', '停止线后');
  type('选项B', '斑马线上');
  await press('答案A');
  await press('下一题');
  await press('题目类型', FADE);
  await press('填空', FADE);
  fillQuestion('说说看', '40');
  // Going back keeps the fill-in.
  await press('上一题');
  await press('预览', 20);
  expect(screen.getByText('共2题，总分【100分】')).toBeTruthy();
  await press('确认发布');
  expect(stack()).toEqual(['TabNav']);

  await tab('课程');
  expect(screen.getByText('审核中')).toBeTruthy();
  // A function, because the record does not exist yet. It is looked up again after the review time
  // has passed, and the same search then has to succeed.
  const find = () => backend.records.courses.find(({ courseName }) => courseName === '骑行过路口');
  expect(find()).toBeUndefined();
  await pass(20_000);
  await tab('文章');
  expect(find()?.videoUrl).toBe(backend.records.videos.at(-1)!.url);
  expect(backend.records.courseQuizzes.at(-1)).toMatchObject({
    courseId: find()!.courseId,
    questions: [{ grade: 60 }, { type: '3' }],
  });
});

describe('the course form', () => {
  // The fault holds for one request, so the first upload hangs at 50% while the second is answered
  // at once. Meanwhile `percent` is set and the form's submits are held, hence no update request
  // after the first press on publish.
  test('the newest video wins, and publishing waits for it', async () => {
    await edit('2902');
    await press('我已同意');
    backend.faults.set('/media/videos', { late: 5000, once: true });
    await press('上传课程视频');
    expect(screen.getByText('50%')).toBeTruthy();
    await press('下一步');
    expect(requestsTo('/course/updateCourse')).toHaveLength(0);
    // Six seconds outlast the first upload's delay of five. Its signal was aborted by the second
    // `start`, so `finish` drops whatever it brings and the newer video id stays.
    await press('上传课程视频', 6000);
    expect(media.send.mock.calls[0]![2].signal.aborted).toBe(true);
    await press('下一步');
    expect(sent('/course/updateCourse').videoId).toBe(backend.records.videos.at(-1)!.videoId);
  });

  // Each row fails at another step: the name check in `pickVideo`, the size (6e8 bytes is above
  // 500M, even counted as 524,288,000), and the transfer itself. In none of them does `onUploaded`
  // run, so the form still sends the stored video id.
  test.each<[string, () => unknown]>([
    ['视频格式不正确', () => media.video.mockResolvedValue({ path: 'a', name: 'a.avi' })],
    ['视频大小不能超过500M', () => media.video.mockResolvedValue({ path: 'a', name: 'a.mp4', size: 6e8 })],
    ['网络中断，视频上传失败', () => media.send.mockRejectedValue(new Error('reset'))],
  ])('a failed upload says %s and keeps the earlier video', async (text, arrange) => {
    await edit('2902');
    arrange();
    await press('上传课程视频');
    expect(toastText()).toBe(text);
    await press('我已同意');
    await press('下一步');
    expect(sent('/course/updateCourse').videoId).toBe('sample-2902');
  });

  // The mocked transfer settles only when its signal aborts, so the toast proves that the time
  // limit aborts it. The hook's own signal must stay untouched by that, because `finish` reports
  // nothing once it is aborted.
  test('an upload that stands still fails after a minute, so that the form can be saved', async () => {
    await edit('2902');
    media.send.mockImplementation(
      (_path, _url, { signal }) => new Promise((_, reject) => signal.addEventListener('abort', reject)),
    );
    await press('上传课程视频', 59_000);
    await run(go.back);
    // The time adds up to 59,000 + 300 + 1,000 = 60,300 ms. The first save falls before the minute
    // is over and is refused; the second comes after `percent` was cleared and goes through.
    await pass(FADE);
    await press('保存');
    expect(toastText()).toBe('视频上传中，请稍候');
    await pass(1000);
    expect(toastText()).toBe('网络中断，视频上传失败');
    await press('保存');
    expect(sent('/course/updateCourse').videoId).toBe('sample-2902');
  });

  // `setSystemTime` moves the date without running timers. After the jump the date is 330 seconds
  // past the pick though timers ran for 30, so a limit that compares dates would give up here.
  test('an upload goes on while the app sleeps', async () => {
    await edit('2902');
    media.send.mockImplementation(() => new Promise(() => {}));
    await press('上传课程视频', 30_000);
    // An iPhone pauses the app's timers meanwhile, and then runs those that are overdue at once.
    jest.setSystemTime(Date.now() + 300_000);
    await pass(30_000);
    expect(media.send.mock.calls[0]![2].signal.aborted).toBe(false);
  });

  // Here the credentials are late, not the upload. The spinner waits for the upload or for the
  // abort, whichever is first, and leaving the screen aborts.
  test('leaving an older form hides its spinner, even before the upload has begun', async () => {
    backend.faults.set('/sts/getToken', { late: 5000 });
    await openApp({ as: 'creator', at: () => go.push('ReleaseCourse') });
    await press('课程视频');
    expect(screen.getByText('加载中')).toBeTruthy();
    await run(go.back);
    expect(screen.queryByText('加载中')).toBeNull();
    // The credentials arrive now. `start` finds the signal aborted and throws `Cancelled` before
    // `uploadVideo` is called, so nothing is transferred for a form that is gone.
    await pass(5000);
    expect(media.send).not.toHaveBeenCalled();
  });

  // Unlike the first older form, this one asks before it closes. `unblock` ends the spinner
  // without touching the signal, so `percent` stays set, the first save is refused, and the second
  // one carries the new video's id.
  test('a question about leaving an older form replaces the spinner, and the upload goes on', async () => {
    backend.faults.set('/media/videos', { late: 5000 });
    await openApp({ as: 'creator', at: () => go.push('ReleaseCourse1', { courseId: '2902' }) });
    await press('课程视频');
    expect(screen.getByText('加载中')).toBeTruthy();
    await run(go.back);
    await pass(FADE);
    expect(screen.queryByText('加载中')).toBeNull();
    await press('保存');
    expect(toastText()).toBe('视频上传中，请稍候');
    await pass(5000);
    await press('保存');
    expect(sent('/course/updateCourse').videoId).toBe(backend.records.videos.at(-1)!.videoId);
  });

  // The second press on save works without going back again, which shows that the refusal left the
  // question open. The draft's status comes from `send('保存')`, which uses `AuditStatus.saved`.
  test('leaving asks; a refused save keeps the question, a successful one stores a draft', async () => {
    await edit('2902');
    type('课程名称（必填）', '改过的名字');
    await run(go.back);
    await pass(FADE);
    backend.faults.set('/course/updateCourse', { refuse: '稍后再试', once: true });
    await press('保存');
    expect([toastText(), stack().at(-1)]).toEqual(['稍后再试', 'NewReleaseCourse']);
    await press('保存');
    expect(stack()).toEqual(['TabNav']);
    expect(backend.records.unlisted.courses[0]).toMatchObject({
      courseName: '改过的名字',
      submission: { auditStatus: '0' },
    });
  });

  // No field is filled at this moment, so `hasContent` is false. The running upload alone has to
  // be reason enough to ask, or the picked video would be lost.
  test('a new course asks while its first video is still uploading', async () => {
    backend.faults.set('/media/videos', { late: 5000 });
    const video = { path: 'file:///lesson.mp4', name: 'lesson.mp4' };
    await openApp({ as: 'creator', at: () => go.push('NewReleaseCourse', { video }) });
    await run(go.back);
    expect(stack()).toEqual(['TabNav', 'NewReleaseCourse']);
  });

  test('saving on the way out waits for the new video', async () => {
    await edit('2902');
    backend.faults.set('/media/videos', { late: 5000 });
    await press('上传课程视频');
    await run(go.back);
    await pass(FADE);
    await press('保存');
    expect([toastText(), sent('/course/updateCourse')]).toEqual(['视频上传中，请稍候', undefined]);
    await pass(5000);
    await press('保存');
    expect(sent('/course/updateCourse').videoId).toBe(backend.records.videos.at(-1)!.videoId);
  });

  // `useCourseForm` reads the stored course once, when its state is created, and without one
  // `send` adds a new course. A form shown before the course has loaded would therefore stay blank
  // and store a second course.
  test.each([
    ['NewReleaseCourse', { status: 500 }],
    ['ReleaseCourse1', { nullFields: true }],
  ] as const)('%s has no form while its course failed to load (%j)', async (route, fault) => {
    backend.faults.set('/course/detailsNew', { ...fault, once: true });
    await openApp({ as: 'creator', at: () => go.push(route, { courseId: '2902' }) });
    expect(screen.queryByText('我已同意')).toBeNull();
    await press('刷新');
    expect(screen.getByDisplayValue('高速公路上抛锚以后')).toBeTruthy();
  });

  // The course starts with three labels. Adding one of them again is refused; of the four others
  // three fit (3 + 3 = 6) and the fourth is refused. Closing without confirming drops the
  // additions but keeps the removal: 3 - 1 = 2, one short of the minimum.
  test('labels: six at most, and one removed in the sheet stays deselected', async () => {
    await edit('2902');
    await press('+添加标签(3/6)', FADE);
    type('搜索标签', '驾驶');
    await press('搜索');
    await add(0);
    expect(toastText()).toBe('请勿重新添加');
    for (const label of ['地震', '雷电', '反诈', '燃气']) {
      type('搜索标签', label);
      await press('搜索');
      await add(0);
    }
    expect(toastText()).toBe('最多添加6个标签');
    await press('移除驾驶');
    await press('关闭', FADE);
    expect(screen.getByRole('checkbox', { name: '驾驶', checked: false })).toBeTruthy();
    await press('我已同意');
    await press('下一步');
    expect(toastText()).toBe('最少选择三个标签');
  });

  // Three of four packages fit and one is deleted, which leaves two ids. The refusal that follows
  // keeps the form open, so the same form can be sent again with the default template, whose list
  // must be empty although the choice was made before.
  test('related items reach the form once confirmed, and the default template sends none', async () => {
    await edit('2902');
    await press('自定义模版');
    await press('+添加套餐(0/3)', FADE);
    await press('确认');
    expect(toastText()).toBe('至少添加一个套餐');
    for (const place of [0, 1, 2, 3]) await add(place);
    expect(toastText()).toBe('最多添加3个套餐');
    await press('确认', FADE);
    await press('删除消防安全全家学');
    expect(screen.getByText('+添加套餐(2/3)')).toBeTruthy();
    await press('我已同意');
    backend.faults.set('/course/updateCourse', { refuse: '稍后再试' });
    await press('下一步');
    expect(sent('/course/updateCourse')).toMatchObject({ templateType: 1, relatedCombo: ['5001', '5003'] });
    await press('默认模版');
    await press('下一步');
    expect(sent('/course/updateCourse')).toMatchObject({ templateType: 0, relatedCombo: [] });
  });

  // The answer would take 23 seconds and the test waits 20, so the success cannot come from it.
  // `sendOnce` gets the kind and the name of the new course to recognise it by, and a second
  // request would store it twice.
  test('a new course whose answer got lost is stored once', async () => {
    await openApp({ as: 'creator', at: () => go.push('NewReleaseCourse') });
    type('课程名称（必填）', '骑行过路口');
    await press('+添加标签(0/6)', FADE);
    for (const place of [0, 1, 2]) await add(place);
    await press('确认', FADE);
    await run(go.back);
    await pass(FADE);
    backend.faults.set('/course/addCourse', { late: 23_000 });
    await press('保存', 20_000);
    expect([toastText(), stack()]).toEqual(['保存成功', ['TabNav']]);
    expect(requestsTo('/course/addCourse')).toHaveLength(1);
  });

  // A resubmitted course is recognised by its id instead of its name. If the callback brings no
  // id, `send` falls back on the stored one, without which `toQuizEditor` would not navigate.
  test('a course that was submitted again without an answer counts as published', async () => {
    await edit('2902');
    await press('我已同意');
    backend.faults.set('/course/updateCourse', { never: true });
    await press('下一步', 20_000);
    expect([toastText(), stack()]).toEqual(['发布成功', ['TabNav', 'EditQuestion']]);
  });

  test('a refused camera permission is explained, and nothing is picked', async () => {
    await edit('2902');
    let answer: (isAllowed: boolean) => void;
    media.allowed.mockResolvedValue(false);
    // The system's question is held open so that the explanation can be checked while it is
    // pending. The executor runs at once, so `answer` is assigned before it is called below.
    media.ask.mockReturnValue(new Promise((resolve) => (answer = resolve)));
    await press('上传课程封面', FADE);
    await press('相机', FADE);
    expect(!!screen.queryByText('用于更换您的视频封面')).toBe(device.os === 'android');
    await run(() => answer(false));
    expect(screen.getByText('相机权限没打开')).toBeTruthy();
    expect(media.picture).not.toHaveBeenCalled();
  });

  // The failing request keeps the form open with content in it, which is the state in which the
  // newer form would ask. The charge type 1 also shows that the press on 免费 replaced the default
  // 2.
  test('the first older form sends numbers and no labels, and never asks on leaving', async () => {
    await openApp({ as: 'creator', at: () => go.push('ReleaseCourse') });
    type('请输入课程名称', '旧表单');
    type(/请填写课程介绍/, '介绍');
    await press('课程分类');
    await press('应急救护');
    await press('课程视频');
    await press('课程封面', FADE);
    await press('相机', FADE);
    await press('免费');
    await press('我已同意');
    backend.faults.set('/course/addCourse', { status: 500 });
    await press('确认发布');
    expect(toastText()).toBe('发布失败');
    expect(sent('/course/addCourse')).toMatchObject({
      isOriginal: 1,
      chargeType: 1,
      categoryName: '应急救护',
    });
    expect(sent('/course/addCourse')).not.toHaveProperty('labelList');
    await press('返回');
    expect(stack()).toEqual(['TabNav']);
  });
});

// The second row stores an older quiz for the same course first, so the outcome is checked both
// with and without one already there.
test.each([
  ['a first quiz', []],
  ['a quiz that replaces another', [{ questionName: '旧测验', questionDesc: '', questions: [] }]],
])('%s counts as published although its answer got lost', async (_, quizzes) => {
  backend.records.courseQuizzes.push(...quizzes.map((quiz) => ({ ...quiz, id: '1', courseId: '2902' })));
  await openApp({ as: 'creator', at: () => go.push('EditQuestion', { courseId: '2902' }) });
  type('请输入标题', '测验');
  type('请输入描述', '一道题');
  await press('题目类型', FADE);
  await press('填空', FADE);
  fillQuestion('说说看', '100');
  backend.faults.set('/course/addQuiz', { never: true });
  await press('确认发布', 20_000);
  expect([toastText(), stack()]).toEqual(['发布成功', ['TabNav']]);
});

test('an empty list of categories says so', async () => {
  backend.records.informationCategories = [];
  await openApp({ as: 'creator', at: () => go.push('ArticleCategary', {}) });
  expect(screen.getAllByText('暂无数据')).not.toHaveLength(0);
});

describe('the lists', () => {
  // The place counts buttons, not rows: a publication under review has no such button.
  const more = (place: number) => press(screen.getAllByRole('button', { name: '更多' })[place]!, FADE);
  const isPublic = (id: string) =>
    backend.records.information.some(({ informationId }) => informationId === id);

  test('a rejected article gives its reason and is deleted after a question; a hidden one can be shown', async () => {
    await openCenter();
    await press('未通过', FADE);
    expect(screen.getByText(/配图来源不明/)).toBeTruthy();
    await press('我知道了', FADE);
    await more(2);
    await press('显示', FADE);
    expect([toastText(), isPublic('3904')]).toEqual(['设置成功', true]);
    expect(screen.queryByText('仅自己可见')).toBeNull();
    await more(0);
    await press('删除', FADE);
    await press('确定');
    expect(screen.queryByText(/开车门之前/)).toBeNull();
  });

  // A `generatedAt` in the future marks an article that is still being written.
  // `ChangeInitialPage` moves the centre to its drafts tab.
  test('drafts open in their editor, unless they are still being written', async () => {
    backend.records.unlisted.information[0]!.submission!.generatedAt = Date.now() + 60_000;
    await openCenter();
    await run(() => emit('ChangeInitialPage'));
    await press(/雨天骑车/);
    expect(toastText()).toBe('文章正在生成中请稍等');
    await press(screen.getByRole('radio', { name: '课程' }));
    await press('夜间骑行怎样被看见');
    expect(stack().at(-1)).toBe('NewReleaseCourse');
  });

  // Three ways in are tried: the card, a draft's row and the route itself. The last one does push
  // the screen, which then has to stay without a form.
  test('without the right to publish, no editor opens', async () => {
    creator().creationCenter = '0';
    await openCenter();
    await press('原创发布', FADE);
    expect([toastText(), screen.queryByText('发布课程')]).toEqual(['暂无权限', null]);
    await tab('草稿');
    await press(/雨天骑车/);
    expect(stack()).toEqual(['TabNav']);
    await run(() => go.push('NewReleaseCourse'));
    await pass(20);
    expect(screen.queryByText('我已同意')).toBeNull();
  });

  test('MyPost shows its guide once and deletes without a question', async () => {
    await openApp({ as: 'creator', at: () => go.push('MyPost') });
    await press('知道了', FADE);
    await press(screen.getAllByRole('button', { name: '删除' })[0]!);
    expect([toastText(), screen.queryByText('夜间骑行怎样被看见')]).toEqual(['删除成功', null]);
    // Replacing the route mounts the screen anew, so the guide's absence cannot be due to state
    // kept in the old one.
    await run(() => go.replace('MyPost'));
    await pass(FADE);
    expect(screen.queryByText('知道了')).toBeNull();
  });

  // The outcome is unknown, so the toast reports a failure, yet the list has to show what the
  // backend holds, where the row is gone.
  test('a row that was deleted without an answer is gone', async () => {
    await openApp({ as: 'creator', at: () => go.push('MyPost') });
    await press('知道了', FADE);
    backend.faults.set('/course/delCourse', { never: true });
    await press(screen.getAllByRole('button', { name: '删除' })[0]!, 21_000);
    expect([toastText(), screen.queryByText('夜间骑行怎样被看见')]).toEqual(['删除失败', null]);
  });

  // The delay keeps the first deletion running during the other presses. Requests are listed
  // newest first, so the second row's id precedes the first's, and the repeated press adds none.
  test('a second row can be deleted while the first is, but no row twice', async () => {
    await openApp({ as: 'creator', at: () => go.push('MyPost') });
    await press('知道了', FADE);
    backend.faults.set('/course/delCourse', { late: 3000 });
    for (const place of [0, 0, 1]) await press(screen.getAllByRole('button', { name: '删除' })[place]!);
    await pass(3000);
    expect(requestsTo('/course/delCourse').map(({ query }) => query.courseId)).toEqual(['2902', '2901']);
  });

  // The course list loads at first, again on the change of tab and again on the event: 1, 2, 3.
  // The package list's first load fails, so the change of tab must not ask for it twice; the event
  // then reloads it too.
  test('a change of tab in MyPost reloads only the lists that have loaded', async () => {
    backend.faults.set('/combo/myListPage', { status: 500, once: true });
    await openApp({ as: 'creator', at: () => go.push('MyPost') });
    await press('知道了', FADE);
    const counts = () => ['course', 'combo'].map((family) => requestsTo(`/${family}/myListPage`).length);
    await tab('套餐');
    expect(counts()).toEqual([2, 1]);
    await run(() => emit('ChangeRefresh'));
    expect(counts()).toEqual([3, 2]);
  });

  test('a sheet closes when its tab is left', async () => {
    await openCenter();
    await press('原创发布', FADE);
    await run(() => go.tab('Watch'));
    expect(screen.queryByText('发布课程')).toBeNull();
  });

  // Several lists are refused for the same reason, yet one page may open. In the first row it also
  // takes the place of MyPost, which is no longer beneath it.
  test.each([
    [() => go.push('MyPost'), ['TabNav', 'TouristNewBindPhone']],
    [() => go.tab('CreationCenter'), ['TabNav', 'TouristNewBindPhone']],
  ])('an account without a phone gets one binding page (%#)', async (at, routes) => {
    for (const family of ['course', 'combo', 'information']) {
      backend.faults.set(`/${family}/myListPage`, { refuse: '请先绑定手机号', code: '1018' });
    }
    await openApp({ as: 'creator', at });
    expect(stack()).toEqual(routes);
  });
});
