/*
 * Drives the article screens through the whole app against an in-memory backend: writing,
 * publishing, drafts, recommended articles and statistics. Each test opens the app as a user on a
 * given page, presses what the user would press, and compares toasts, the page stack, the requests
 * sent and the backend's records. Faults set for a path make its answer fail, come late or never
 * come, to show that nothing is lost or sent twice. The numbers given to `press` and `pass` are
 * milliseconds to let go by, so they matter to the outcome.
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
import { fireEvent, screen, within } from '@testing-library/react-native';
import { device } from '@/platform/device';
import type { ArticleRecord } from '@/services/articles';
import { go } from '@/shell/go';

const TITLE = '写个标题吧…';
const ADD = '/information/addArticle';
const DRAFT = '雨天骑车，雨衣为什么比雨伞安全';

/**
 * Created anew before each test, so changed records and faults don't carry over.
 */
let backend: Backend;
beforeEach(() => {
  backend = withBackend();
});

/**
 * Returns the live record, so a test can change the user as well as read it. Changes meant for the
 * app's start must be made before `openApp`.
 */
const creator = () => backend.records.users.find(({ userId }) => userId === '10002')!;
/**
 * Looks at the first add request only, which can carry several articles.
 */
const sentArticles = () =>
  (requestsTo(ADD)[0]!.body as { publishArticleList: ArticleRecord[] }).publishArticleList;
/**
 * Pages below the current one stay rendered, so the last web view is taken.
 */
const editorPage = () => screen.UNSAFE_getAllByType('WebView' as never).at(-1)!;
/**
 * Imitates the message by which the editor's page reports its HTML.
 */
const typeBody = (html: string) =>
  fireEvent(editorPage(), 'message', { nativeEvent: { data: JSON.stringify({ html }) } });
/**
 * Skips the editor. With no picture and no source, the article starts without a cover and is added
 * as a new one.
 */
const openSettings = () =>
  openApp({ as: 'creator', at: () => go.push('SendArticle', { title: '标题', content: '正文' }) });

async function addLabels(count: number) {
  await press(/\+添加标签/, 300);
  // The buttons are gathered once, before the first press, so each press goes to a different
  // label.
  for (const button of screen.getAllByRole('button', { name: '添加' }).slice(0, count)) await press(button);
  await press('确认', 300);
}

async function chooseCategory() {
  await press('选择分类', 20);
  await press('急救自救', 20);
}

describe('writing an article', () => {
  test('it is checked step by step, reviewed, and then public with its quiz', async () => {
    await openApp({ as: 'creator', at: () => go.push('EditArticle', {}) });
    // The `&` shows that the title comes through storage and loading unchanged.
    type(TITLE, '先 关火 & 再离开');
    typeBody('<div><br></div>');
    await press('下一步');
    expect(toastText()).toBe('请添加标题和正文');

    typeBody('<p>油锅起火时先关掉阀门。<img src="/media/cover/kitchen.jpg"></p>');
    await press('下一步', 20);
    // Presses publish and returns the complaint. Fixing one thing at a time then proves the order
    // of the checks: labels, cover, category.
    const refusal = async () => {
      await press('一键发布(0/3)');
      return toastText();
    };
    expect(await refusal()).toBe('请先添加标签');
    await addLabels(3);
    // 三图 has three slots and the text supplied one picture, so a cover is missing; 单图 is satisfied
    // by that same picture.
    await press('三图');
    expect(await refusal()).toBe('请添加封面');
    await press('单图');
    expect(await refusal()).toBe('请选择分类');
    await chooseCategory();
    await press('智能生成相关互动题目');
    await press('一键发布(0/3)', 20);
    expect([toastText(), stack()]).toEqual(['发布成功，等待审核', ['TabNav']]);
    expect(creator().hidden.published.used).toBe(1);

    // Gives the backend time to finish the review and create the quiz.
    await pass(20_000);
    await run(() => go.push('ArticleDetail', { comboId: '3001' }));
    await pass(20);
    const article = backend.records.information[0]!;
    expect(article).toMatchObject({
      informationName: '先 关火 & 再离开',
      picUrlList: ['/media/cover/kitchen.jpg'],
    });
    const quiz = backend.records.questionSets.find(
      ({ informationId }) => informationId === article.informationId,
    )!;
    // The correct option is the article's own sentence, without its full stop.
    expect(quiz.questions[0]!.options.filter(({ correct }) => correct)).toMatchObject([
      { content: '油锅起火时先关掉阀门' },
    ]);
  });

  test('leaving offers a draft; a refused save keeps the editor', async () => {
    // With no `type`, 6001 is loaded as a recommended article. That is why the saved draft below
    // has an empty `informationId`.
    await openApp({ as: 'creator', at: () => go.push('EditArticle', { id: '6001' }) });
    await press('返回', 300);
    // Only the first save is refused; the second goes through from the question that stayed open.
    backend.faults.set(ADD, { refuse: '稍后再试', once: true });
    await press('保存');
    expect([toastText(), go.current()]).toEqual(['稍后再试', 'EditArticle']);
    await press('保存', 20);
    expect(stack()).toEqual(['TabNav']);
    expect(sentArticles()).toMatchObject([
      { informationId: '', title: '电热毯用了几年，该不该换', auditStatus: 0 },
    ]);
  });

  test.each([
    ['EditArticle', '请添加标题和正文'],
    ['SendEditNote', '标题和内容不能为空'],
    ['NewEditNote', '标题和内容不能为空'],
  ] as const)('%s asks with only a title too, and lets it be completed', async (editor, message) => {
    await openApp({ as: 'creator', at: () => go.push(editor, {}) });
    // A title alone counts as started, so leaving asks, but not as complete, so saving is turned
    // down.
    type(/标题/, '雨衣');
    await press('返回', 300);
    await press('保存', 300);
    expect([toastText(), go.current()]).toEqual([message, editor]);
    // The question has closed to let the user write on. Going back asks again, and 取消 leaves
    // without saving.
    expect(screen.queryByText('保存')).toBeNull();
    await press('返回', 300);
    await press('取消', 300);
    expect(stack()).toEqual(['TabNav']);
  });

  test('a draft whose answer got lost shows in the drafts, and saving it again stores no second one', async () => {
    await openApp({ as: 'creator', at: () => go.push('MyDrafts') });
    await run(() => go.push('EditArticle', { id: '6001' }));
    await pass(20);
    await press('返回', 300);
    // The backend stores the draft but its answer never arrives. The next list request fails as
    // well, so the save can't be confirmed and the editor stays open.
    backend.faults.set(ADD, { never: true, once: true });
    await press('保存', 10_000);
    backend.faults.set('/information/myArticleListPage', { status: 503, once: true });
    await pass(10_000);
    expect(go.current()).toBe('EditArticle');
    // The list lies under the editor, which makes its elements hidden ones.
    screen.getByText('电热毯用了几年，该不该换', { includeHiddenElements: true });
    await press('保存', 300);
    expect([toastText(), stack()]).toEqual(['保存成功', ['TabNav', 'MyDrafts']]);
    // The second save recognised the stored draft and sent no further add request.
    expect(requestsTo(ADD)).toHaveLength(1);
  });

  test('an article whose answer got lost counts as published', async () => {
    await openSettings();
    await addLabels(3);
    await chooseCategory();
    // The fault lasts for the whole test, so success can't come from a retried request; it must
    // come from finding the article on the backend.
    backend.faults.set(ADD, { never: true });
    await press(/^一键发布/, 20_000);
    expect([toastText(), stack()]).toEqual(['发布成功，等待审核', ['TabNav']]);
    expect(requestsTo(ADD)).toHaveLength(1);
  });

  // The empty fault is the ordinary case. In the other the update takes effect without an answer,
  // and both must end alike.
  test.each([
    ['', {}],
    [', also when the answer got lost', { never: true }],
  ])('publishing a draft replaces it%s', async (_, fault) => {
    await openApp({ as: 'creator', at: () => go.push('MyDrafts') });
    await press(DRAFT, 20);
    await press('下一步', 20);
    await addLabels(3);
    await chooseCategory();
    backend.faults.set('/information/updateArticle', fault);
    await press(/^一键发布/, 20_000);
    // The id has travelled from the drafts box through the editor into the update.
    expect(requestsTo('/information/updateArticle')).toMatchObject([{ body: { informationId: '3901' } }]);
    expect(go.current()).toBe('MyDrafts');
    expect(screen.queryByText(DRAFT)).toBeNull();
  });

  test('going back while it is being published closes the editor once it has been sent', async () => {
    await openApp({
      as: 'creator',
      // `source` is what turns publishing into a replacement of draft 3901.
      at: () => go.push('EditArticle', { id: '3901', type: '普通', source: '草稿箱' }),
    });
    await press('下一步', 20);
    await addLabels(3);
    await chooseCategory();
    backend.faults.set('/information/updateArticle', { late: 3000 });
    await press(/^一键发布/);
    // Leaves the settings while the request is under way. The answer, 3 seconds late, must still
    // close the editor below, or the same text could be published again.
    await run(go.back);
    expect(go.current()).toBe('EditArticle');
    await pass(3000);
    expect([toastText(), stack()]).toEqual(['发布成功，等待审核', ['TabNav']]);
  });

  test('a spent quota offers a draft and the tasks, and is read again on the way back', async () => {
    // Uses up the whole quota of three. Even 预览 then brings up the quota's dialog, as it runs the
    // same checks.
    creator().hidden.published.used = 3;
    await openSettings();
    await press('预览', 300);
    await press('去做任务', 300);
    await press('保存', 300);
    // The draft was stored with neither labels nor category.
    expect([sentArticles()[0]!.auditStatus, go.current()]).toEqual([0, 'NewMyMission']);
    // A completed task raises the limit from 3 to 4. The page must read the quota again on return
    // to show 3/4.
    backend.records.completions.push({
      userId: '10002',
      taskType: '9',
      popupType: 1,
      isSeen: true,
      time: Date.now(),
    });
    await run(go.back);
    await pass(20);
    expect(screen.getByText('一键发布(3/4)')).toBeTruthy();
  });

  test('the official account must be bound, and needs a cover', async () => {
    await openSettings();
    await press('公众号', 20);
    // Without a bound account the switch opens the binding page instead of turning on.
    expect(go.current()).toBe('WeixinWebView');

    // Binds the account directly in the records; the app is then opened afresh to load it.
    backend.records.outsideAccounts.push({
      thirdId: '9',
      thirdType: '11',
      thirdKey: 'account',
      userId: '10002',
    });
    await openSettings();
    await addLabels(3);
    await press('公众号');
    // No category is chosen either, but the cover is checked first, so its dialog appears.
    await press(/^一键发布/, 300);
    expect(screen.getByText('该平台发表需要添加文章封面')).toBeTruthy();
    expect(requestsTo(ADD)).toEqual([]);
  });

  test('a title stops at its limit, but not in the middle of pinyin, and keeps its end', async () => {
    await openApp({ as: 'creator', at: () => go.push('EditArticle', {}) });
    // 49 characters leave room for one more. The four letters of unfinished pinyin make 53 and
    // must be kept, or the input method would be interrupted; iOS therefore gets no `maxLength` at
    // all.
    const start = '安'.repeat(49);
    type(TITLE, `${start}quan`);
    expect(screen.getByDisplayValue(`${start}quan`).props.maxLength).toBe(
      device.os === 'ios' ? undefined : 50,
    );
    // 49 + 2 makes 51, so the last character is cut and 全 remains as the 50th.
    type(TITLE, `${start}全课`);
    expect(screen.getByDisplayValue(`${start}全`)).toBeTruthy();
    // Inserts 新 into the full title: 3 + 47 + 1 is again 51. The inserted character is dropped and
    // the title's end is kept.
    type(TITLE, `安安新${start.slice(2)}全`);
    expect(screen.getByDisplayValue(`${start}全`)).toBeTruthy();
  });
});

// The first load fails for each editor. An empty form at that point could be saved over the real
// record, so the input may appear only after 刷新, and filled.
test.each([
  ['EditArticle', '/information/details', () => go.push('EditArticle', { id: '3901', type: '普通' })],
  ['EditWatch', '/information/details', () => go.push('EditWatch', { id: '4901' })],
  ['EditNote', '/api/goods/note/detail', () => go.push('EditNote', { id: '7004' })],
])('%s shows no form until its record has loaded', async (_, path, at) => {
  backend.faults.set(path, { status: 500, once: true });
  await openApp({ as: 'creator', at });
  expect(screen.queryByPlaceholderText(TITLE)).toBeNull();
  await press('刷新');
  expect(screen.getByPlaceholderText(TITLE).props.value).not.toBe('');
});

describe('the drafts box', () => {
  test('deletes the selected drafts of the shown tab', async () => {
    await openApp({ as: 'creator', at: () => go.push('MyDrafts') });
    await press('管理');
    await press('全选');
    // Changing tabs ends managing, so 管理 has to be pressed again. The ticks made under articles
    // must not count here, which the toast confirms.
    await press('课程', 300);
    await press('管理');
    await press('删除');
    expect(toastText()).toBe('请选择');
    await press('全选');
    await press('删除', 20);
    // The second tab has index 1 and is sent as type 2.
    expect(requestsTo('/information/deleteDrafts')).toMatchObject([{ body: { typeId: 2, ids: ['2901'] } }]);
    expect(screen.queryByText('夜间骑行怎样被看见')).toBeNull();
    await press('文章', 300);
    await press('管理');
    // The ticks of the first tab have outlived both the tab change and the deletion.
    expect(screen.getByLabelText(`选择${DRAFT}`)).toBeChecked();
  });

  test('drops what was deleted although the answer got lost', async () => {
    await openApp({ as: 'creator', at: () => go.push('MyDrafts') });
    await press('管理');
    await press('全选');
    // The drafts are deleted but no answer comes; the rows disappear because an unknown outcome
    // refreshes the lists too.
    backend.faults.set('/information/deleteDrafts', { never: true });
    await press('删除', 20_000);
    expect(screen.queryByText(DRAFT)).toBeNull();
  });

  test('opens and deletes nothing without the right to publish', async () => {
    // Takes away the right to publish before the app loads the user.
    creator().creationCenter = '0';
    await openApp({ as: 'creator', at: () => go.push('MyDrafts') });
    await press(DRAFT, 20);
    await press('管理');
    // Something must be selected, or `remove` would stop at 请选择 and never reach the check for the
    // right.
    await press('全选');
    await press('删除');
    expect([toastText(), go.current(), requestsTo('/information/deleteDrafts')]).toEqual([
      '暂无权限',
      'MyDrafts',
      [],
    ]);
  });
});

describe('recommended articles', () => {
  const [BLANKET, HOSE] = ['电热毯用了几年，该不该换', '燃气软管的三个检查点'];
  const open = () => openApp({ as: 'creator', at: () => go.push('SendRecommended') });

  test('a rewrite takes one article, and its draft fills later', async () => {
    await open();
    await press(`选择${BLANKET}`);
    await press(`选择${HOSE}`);
    // Two articles are selected, and a rewrite accepts exactly one; unticking the second enables
    // the button.
    expect(screen.getByRole('button', { name: 'AI改写(0/3)' })).toBeDisabled();
    await press(`选择${HOSE}`);
    await press('AI改写(0/3)', 300);
    await press('我知道了', 20);
    expect([stack(), creator().hidden.rewritten.used]).toEqual([['TabNav'], 1]);

    await run(() => go.push('MyDrafts'));
    await pass(20);
    // The draft exists at once but is still being generated. It can be opened under its new title
    // after the wait.
    expect(screen.getByText(/生成中/)).toBeTruthy();
    await pass(20_000);
    await press(`安全提醒：${BLANKET}`, 20);
    expect(editorPage().props.source.html).toContain('切勿和热水袋一起使用');
  });

  test('a rewrite whose answer got lost counts; one that failed is sent again, even after another', async () => {
    // Reports how many rewrites were counted and whether the confirmation appeared. Each call
    // opens the app anew.
    const rewriteAgain = async (title: string, wait = 300) => {
      await open();
      await press(`选择${title}`);
      await press(/^AI改写/, wait);
      return [creator().hidden.rewritten.used, screen.queryByText('我知道了') !== null];
    };
    // The failed rewrite counts nothing. The one without an answer counts once, and repeating the
    // first then brings the total to 2, so the earlier failure isn't mistaken for a sent request.
    backend.faults.set(ADD, { status: 504, once: true });
    expect(await rewriteAgain(BLANKET)).toEqual([0, false]);
    backend.faults.set(ADD, { never: true, once: true });
    expect(await rewriteAgain(HOSE, 20_000)).toEqual([1, true]);
    expect(await rewriteAgain(BLANKET)).toEqual([2, true]);
  });

  test('a rewrite that failed is sent again after somebody else has used theirs', async () => {
    // The first user gets the right to publish, so two accounts can rewrite the same article in
    // turn.
    const [learner] = backend.records.users;
    learner!.creationCenter = '1';
    const rewrite = async (as: 'creator' | 'learner') => {
      await openApp({ as, at: () => go.push('SendRecommended') });
      await press(`选择${HOSE}`);
      await press(/^AI改写/, 300);
    };
    backend.faults.set(ADD, { status: 504, once: true });
    await rewrite('creator');
    await rewrite('learner');
    await rewrite('creator');
    // Each account is charged once: the creator's failure doesn't count, and the learner's success
    // isn't taken for the creator's.
    expect([creator(), learner!].map(({ hidden }) => hidden.rewritten.used)).toEqual([1, 1]);
  });

  test('a late cover lands in the card and slot that asked for it', async () => {
    withMedia();
    await open();
    // The order of selection is the order of sending, so 6002 comes before 6001 below.
    await press(`选择${HOSE}`);
    await press(`选择${BLANKET}`);
    await press('下一步', 20);
    const card = (title: string) => within(screen.getByLabelText(title));
    // Holds the upload back for 3 seconds, long enough to edit the other card meanwhile.
    backend.faults.set('/media', { late: 3000 });
    await press(card(HOSE).getByLabelText('封面图2'), 300);
    await press('相册', 300);
    // Leaves slots empty in the second card. That complaint comes before the one about the running
    // upload; once 无图 removes the need for covers, the upload is what blocks publishing.
    await press(card(BLANKET).getByLabelText('三图'));
    await press('一键发布(0/3)');
    expect([toastText(), requestsTo(ADD)]).toEqual(['请上传封面', []]);

    await press(card(BLANKET).getByLabelText('无图'));
    await press('一键发布(0/3)');
    expect([toastText(), requestsTo(ADD)]).toEqual(['图片上传中，请稍候', []]);
    await pass(3000);
    await press('一键发布(0/3)', 20);
    // The upload has replaced only the middle picture of the card that asked for it; its
    // neighbours and the other card are untouched.
    expect(sentArticles()).toMatchObject([
      {
        informationId: '6002',
        platformPicUrlList: [/kitchen/, /upload/, /extinguisher/].map(expect.stringMatching),
      },
      { informationId: '6001', platformPicUrlList: [] },
    ]);
    expect(sentArticles()[0]).not.toHaveProperty('title');
    // One request published two articles, and the quota counts both.
    expect([stack(), creator().hidden.published.used]).toEqual([['TabNav'], 2]);
  });
});

test('the statistics count what readers have done; a failed list leaves the others', async () => {
  backend.records.shares = [
    { userId: '10001', shareType: '3', objId: '3201', createTime: '2025-06-02 09:30:00' },
  ];
  // Comments are the first tab, so its failure is on screen before the others are opened.
  backend.faults.set('/comment/listPageComment', { status: 500 });
  await openApp({
    as: 'creator',
    at: () => go.push('ArticleData', { comboId: '3201', informationName: '标题', createTime: '' }),
  });
  // The label's 1 is the single share recorded above.
  await press('转发(1)', 300);
  expect(screen.getByText('2025-06-02 09:30:00')).toBeTruthy();
  await press('答题(2)', 300);
  // Only rows with a score show one, here among the answers.
  expect(screen.getByText('60分')).toBeTruthy();
});
