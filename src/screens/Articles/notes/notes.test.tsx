/*
 * Runs the note screens as a whole app against a simulated backend and checks what reaches its
 * records and what the user sees. A typical test opens a screen, types a text, sets a fault for a
 * path and lets time go by through pass or the second argument of press. The backend is made anew
 * before each test but outlives a second openApp, which is how changes of account are tested.
 * Where toMatchObject gets an array it also fixes the length, so a list of one proves there is no
 * duplicate.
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
import { screen } from '@testing-library/react-native';
import { emit } from '@/base/events';
import { go } from '@/shell/go';

const NOTE = '/api/goods/note';
const CONTENT = /请输入笔记内容/;
/**
 * Title of the note with id 7004, which belongs to course 2101.
 */
const COURSE_NOTE = '下次讲课补充的例子';

let backend: Backend;
beforeEach(() => {
  backend = withBackend();
});

const openNotes = () =>
  openApp({ as: 'creator', at: () => go.push('MyNote', { goodsId: '', goodsType: '' }) });
/**
 * Requests so far as [adds, updates], so [1, 0] means one add and no update.
 */
const saves = () => ['add', 'update'].map((path) => requestsTo(`${NOTE}/${path}`).length);
const notesTitled = (title: string) => backend.records.notes.filter(({ noteTitle }) => noteTitle === title);
const post = (id: string) => {
  const { information, unlisted } = backend.records;
  return [...information, ...unlisted.information].find(({ informationId }) => informationId === id);
};

function write(title: string, content: string) {
  type('写个标题吧…', title);
  type(CONTENT, content);
}

async function back() {
  await run(go.back);
  await pass(300);
}

/** The server stores the note that is being added, but can't say so, nor be asked. */
async function loseConnection(send: () => Promise<unknown>) {
  // This fault is used up by the first add. Refusing everything under the note path afterwards
  // keeps the app from finding the note in the list, so the outcome is still open after 20 s.
  backend.faults.set(`${NOTE}/add`, { never: true, once: true });
  await send();
  await pass(10_000);
  backend.faults.set(`${NOTE}/*`, { status: 503 });
  await pass(10_000);
  backend.faults.clear();
}

describe('a note is saved exactly once', () => {
  // The first two visits change nothing, so nothing may be sent. Emptying the content later
  // doesn't prevent a save, and the update has to carry the course along.
  test('on leaving, and only if it has changed; it keeps its course', async () => {
    await openNotes();
    await press('写笔记', 20);
    await back();
    await press(COURSE_NOTE, 20);
    await back();
    expect(saves()).toEqual([0, 0]);

    await press(COURSE_NOTE, 20);
    write('改过的标题', '');
    await back();
    expect(requestsTo(`${NOTE}/update`)).toMatchObject([
      { body: { id: '7004', goodsId: '2101', goodsType: '1' } },
    ]);
    expect(screen.getByText('改过的标题')).toBeTruthy();
  });

  // Leaving must not send the text again: a later save waits in the queue until the add has ended,
  // and then finds no change. Two notes exist at the start, hence three at the end.
  test('when the editor closes during a slow save', async () => {
    await openNotes();
    await press('写笔记', 20);
    write('新笔记', '内容');
    backend.faults.set(`${NOTE}/add`, { late: 3000 });
    await press('分享');
    await back();
    await pass(3000);
    expect(saves()).toEqual([1, 0]);
    expect(screen.getByText('共3个笔记')).toBeTruthy();
  });

  // The failed text comes back in the next new note. Once it is saved from there it must be given
  // up, or a third editor would offer it again.
  test('after a failed save, which says so and keeps the text', async () => {
    await openNotes();
    await press('写笔记', 20);
    write('新笔记', '别丢了');
    backend.faults.set(`${NOTE}/add`, { status: 500, once: true });
    await back();
    expect(toastText()).toMatch('保存失败');
    await press('写笔记', 20);
    expect(screen.getByDisplayValue('别丢了')).toBeTruthy();
    await back();
    expect(notesTitled('新笔记')).toHaveLength(1);
    await press('写笔记', 20);
    expect(screen.queryByDisplayValue('别丢了')).toBeNull();
  });

  test('when its answer got lost: it is in the list, and no longer in the editor', async () => {
    await openNotes();
    await press('写笔记', 20);
    write('新笔记', '内容');
    backend.faults.set(`${NOTE}/add`, { never: true, once: true });
    await back();
    await pass(20_000);
    expect(toastText()).toBeUndefined();
    screen.getByText('新笔记');
    await press('写笔记', 20);
    expect(screen.queryByDisplayValue('内容')).toBeNull();
  });

  test('when an older one has the same text and the add fails', async () => {
    await openNotes();
    const addOnly = async (title: string) => {
      await press('写笔记', 20);
      write(title, '');
      await back();
    };
    await addOnly('打卡');
    // Title and text match the first note, so a lookup by text alone would take that one for the
    // failed add. The third visit would then update it, leaving one note with 第二天 instead of two.
    backend.faults.set(`${NOTE}/add`, { status: 503, once: true });
    await addOnly('打卡');
    await press('写笔记', 20);
    type(CONTENT, '第二天');
    await back();
    expect(notesTitled('打卡')).toMatchObject([{ noteContent: '第二天' }, { noteContent: '' }]);
  });

  test.each([
    ['in the same editor', () => loseConnection(() => press('分享'))],
    ['after reopening it', () => loseConnection(back).then(() => press('写笔记', 20))],
  ])('when the connection breaks and it is saved again %s', async (_, saveInVain) => {
    await openNotes();
    await press('写笔记', 20);
    write('新笔记', '内容');
    await saveInVain();
    // This differs from the unconfirmed text, and there is no id yet. The saver therefore sends 内容
    // again first, so that the stored note is recognised and yields its id, and then updates it
    // with 补充的内容.
    type(CONTENT, '补充的内容');
    await back();
    expect(notesTitled('新笔记')).toMatchObject([{ noteContent: '补充的内容' }]);
  });

  test('when the connection breaks, and the text that followed waits for the network', async () => {
    await openNotes();
    await press('写笔记', 20);
    write('新笔记', '内容');
    await loseConnection(() => press('分享'));
    type(CONTENT, '补充的内容');
    // This time the later text can't get through either. It has to survive until the next visit
    // and then replace 内容 in the stored note, not become a second one.
    backend.faults.set(`${NOTE}/*`, { status: 503 });
    await back();
    backend.faults.clear();
    await press('写笔记', 20);
    await back();
    expect(notesTitled('新笔记')).toMatchObject([{ noteContent: '补充的内容' }]);
  });

  test('when its save fails only after another new note was begun', async () => {
    await openNotes();
    await press('写笔记', 20);
    write('第一篇', '别丢了');
    backend.faults.set(`${NOTE}/add`, { status: 500, late: 3000, once: true });
    await back();
    // The first add fails during these 3000 ms, with the second note's editor already open. Its
    // text must not be lost, and is offered once the second note is saved.
    await press('写笔记', 3000);
    write('第二篇', '内容');
    await back();
    await press('写笔记', 20);
    expect(screen.getByDisplayValue('别丢了')).toBeTruthy();
  });

  test('when a change that got no answer is taken back', async () => {
    await openNotes();
    await press(COURSE_NOTE, 20);
    const { value } = screen.getByPlaceholderText(CONTENT).props;
    type(CONTENT, '试试');
    backend.faults.set(`${NOTE}/update`, { never: true, once: true });
    await press('分享', 21_000);
    // This equals the last confirmed text, yet the server may hold 试试. The unconfirmed entry makes
    // isSaved answer no, so the old text is sent once more.
    type(CONTENT, value);
    await back();
    expect(notesTitled(COURSE_NOTE)).toMatchObject([{ noteContent: value }]);
  });

  // In the first case the editor has gone on to publishing and back, so the saver knows the id. In
  // the second the add's answer was lost, and the id has to be found before the update can be
  // tried.
  test.each([
    [
      'known',
      (send: () => Promise<void>) =>
        send()
          .then(() => press('分享到看点', 20))
          .then(() => run(go.back)),
    ],
    ['unknown', loseConnection],
  ])('when a new note, its id %s, is reopened before its last save has failed', async (_, save) => {
    await openNotes();
    await press('写笔记', 20);
    write('新笔记', '内容');
    await save(() => press('分享', 20));
    type(CONTENT, '补充的内容');
    backend.faults.set(`${NOTE}/update`, { status: 500, late: 3000 });
    await back();
    await run(() => emit('reload'));
    // The editor opens while the update is still pending, and the failure arrives during these
    // 3000 ms. It must end up with the newer text, not the one the server has.
    await press('新笔记', 3000);
    expect(screen.getByDisplayValue('补充的内容')).toBeTruthy();
    backend.faults.clear();
    await back();
    expect(notesTitled('新笔记')).toMatchObject([{ noteContent: '补充的内容' }]);
  });

  test('when it is reopened before its save has failed', async () => {
    await openNotes();
    await press(COURSE_NOTE, 20);
    type(CONTENT, '改过了');
    backend.faults.set(`${NOTE}/update`, { status: 500, late: 3000 });
    await back();
    await press(COURSE_NOTE, 3000);
    expect(screen.getByDisplayValue('改过了')).toBeTruthy();
  });

  test('after an ended login, whose text is not offered again', async () => {
    await openNotes();
    await press('写笔记', 20);
    write('新笔记', '内容');
    await press('分享', 20);
    await press('分享到看点', 20);
    await run(go.back);
    type(CONTENT, '登录失效时的内容');
    await run(() => emit('loginEnded', { message: '登录已失效' }));
    await run(go.back);
    // This is newer than the text typed when the login ended, so the older one may not replace it
    // on reopening.
    type(CONTENT, '最后的内容');
    await back();
    await press('新笔记', 20);
    expect(screen.getByDisplayValue('最后的内容')).toBeTruthy();
  });

  // The approved post's own id is not used, so the first press adds a note and the second updates
  // it. The update's answer carries no data here, and the id then comes from the saver.
  test('when an approved post is reworked twice', async () => {
    changeAnswer(`${NOTE}/update`, () => null);
    await openApp({ as: 'creator', at: () => go.push('SendEditNote', { id: '4902', auditStatus: 2 }) });
    await press('下一步', 20);
    await back();
    await press('下一步', 20);
    expect(saves()).toEqual([1, 1]);
    expect(screen.getByText('+添加课程')).toBeTruthy();
  });
});

test('a text whose save failed is offered only to its author', async () => {
  const reopen = (as: 'creator' | 'learner') => openApp({ as, at: () => go.push('EditNote', {}) });
  await reopen('creator');
  write('新笔记', '别丢了');
  backend.faults.set(`${NOTE}/add`, { status: 500, once: true });
  await back();
  await reopen('learner');
  expect(screen.queryByDisplayValue('别丢了')).toBeNull();
  await reopen('creator');
  screen.getByDisplayValue('别丢了');
});

test('a save that ends after somebody else has signed in tells them nothing, and isn’t repeated', async () => {
  const reopen = (as: 'creator' | 'learner') => openApp({ as, at: () => go.push('EditNote', {}) });
  await reopen('creator');
  write('新笔记', '内容');
  backend.faults.set(`${NOTE}/add`, { late: 3000 });
  await back();
  await reopen('learner');
  // The creator's add ends while the learner is signed in, so its outcome must not be announced to
  // the learner.
  await pass(3000);
  expect(toastText()).toBeUndefined();
  await reopen('creator');
  await back();
  expect(notesTitled('新笔记')).toHaveLength(1);
});

test('the share card opens only with its QR code', async () => {
  await openApp({ as: 'creator', at: () => go.push('EditNote', {}) });
  write('标题', '内容');
  backend.faults.set(`${NOTE}/detail`, { refuse: '稍后再试' });
  await press('分享', 300);
  await press('分享给好友', 300);
  expect([toastText(), screen.queryByText('微信好友')]).toEqual(['稍后再试', null]);
});

test("a course's new note is published about that course, however late its details are", async () => {
  await openApp({ as: 'creator', at: () => go.push('EditNote', { goodsId: '2101', goodsType: '1' }) });
  write('标题', '内容');
  backend.faults.set(`${NOTE}/detail`, { late: 3000 });
  await press('分享', 300);
  // The entry is pressed while the details are still on their way. That no field for adding a
  // course appears shows that the note kept its link.
  await press('分享到看点', 3000);
  expect(go.current()).toBe('MineRelatedCourses');
  expect(screen.queryByText('+添加课程')).toBeNull();
});

test('notes are deleted in the order of their selection', async () => {
  await openNotes();
  await press('管理');
  await press('删除');
  expect(toastText()).toBe('请选择需要删除的笔记');
  await press('路口观察记录');
  await press(COURSE_NOTE);
  await press('删除', 20);
  expect(requestsTo(`${NOTE}/dels`)[0]!.query).toEqual({ ids: '7005,7004' });
  await press('完成');
  await press('管理');
  expect(toastText()).toBe('您没有笔记可删除');
});

test('an account without a phone is sent to bind one', async () => {
  backend.faults.set(`${NOTE}/myListPage`, { refuse: '请先绑定手机号', code: '1018' });
  await openNotes();
  // The bind screen takes the place of MyNote, so going back doesn't return to the refused list.
  expect(stack()).toEqual(['TabNav', 'TouristNewBindPhone']);
});

test.each([
  ['EditNote', ['分享', '分享到看点']],
  ['NewEditNote', ['发布']],
] as const)('%s publishes nothing for a learner', async (route, presses) => {
  await openApp({ as: 'learner', at: () => go.push(route, {}) });
  write('标题', '内容');
  for (const name of presses) await press(name, 300);
  expect([toastText(), go.current()]).toEqual(['暂无权限', route]);
});

// The wait of 20 s gives the app time to find out that the unanswered request went through.
// Sending it again would break the count of one.
test.each([
  ['', {}, 20],
  [', also when the answer got lost', { never: true }, 20_000],
])('a note becomes a Watch post whose markup stays text%s', async (_, fault, wait) => {
  await openApp({ as: 'creator', at: () => go.push('NewEditNote', {}) });
  write('新看点', '<b>1</b>');
  await press('返回', 300);
  await press('保存', 300);
  await press('关闭', 300);
  await press('发布', 20);
  await press('交通出行');
  backend.faults.set(`${NOTE}/noteToInfor`, fault);
  await press('发布', wait);
  expect(requestsTo(`${NOTE}/noteToInfor`)).toHaveLength(1);
  expect([toastText(), stack()]).toEqual(['发布成功，请等待审核', ['TabNav']]);
  const [note, ...copies] = notesTitled('新看点');
  expect(copies).toEqual([]);
  expect(post(note!.informationId!)).toMatchObject({
    categoryId: '13',
    content: expect.not.stringContaining('<b>'),
  });
});

test('a note that is corrected after its publishing had an unknown outcome is published as corrected', async () => {
  await openApp({ as: 'creator', at: () => go.push('NewEditNote', {}) });
  const publish = async (content: string) => {
    type('写个标题吧…', '标题');
    type(CONTENT, content);
    await press('发布', 20);
    await press('交通出行');
    await press('发布', 10_000);
  };
  backend.faults.set(`${NOTE}/noteToInfor`, { never: true, once: true });
  await publish('旧内容');
  // With the post list refused as well, the app can't learn whether the first post exists.
  // Publishing again must still end in a single post with the new text.
  backend.faults.set('/information/myListPage', { status: 503 });
  await pass(20_000);
  backend.faults.clear();
  await back();
  await publish('新内容');
  const posts = [...backend.records.information, ...backend.records.unlisted.information];
  expect(posts.filter(({ informationName }) => informationName === '标题')).toMatchObject([
    { content: expect.stringContaining('新内容') },
  ]);
});

test.each([
  ['NewEditNote', '发布'],
  ['SendEditNote', '下一步'],
] as const)('%s opens nothing over its save question when a slow save ends', async (route, button) => {
  await openApp({ as: 'creator', at: () => go.push(route, {}) });
  write('标题', '内容');
  backend.faults.set(`${NOTE}/add`, { late: 3000 });
  await press(button, 300);
  // The question goes up while the add is pending, so isAsking is true when the save's callback
  // runs, and the route stays on top.
  await back();
  await pass(3000);
  expect([saves(), stack()]).toEqual([
    [1, 0],
    ['TabNav', route],
  ]);
  await press('保存', 300);
  expect(notesTitled('标题')).toHaveLength(1);
});

test('a rejected post opens with the text that was saved last', async () => {
  await openApp({ as: 'creator' });
  const open = async () => {
    await run(() => go.push('SendEditNote', { id: '4901', auditStatus: 3 }));
    await pass(20);
  };
  await open();
  type(CONTENT, '三年 <必须> 换');
  await press('返回', 300);
  await press('保存', 300);
  expect(stack()).toEqual(['TabNav']);
  await open();
  screen.getByDisplayValue('三年 <必须> 换');
});

test('a rejected post is republished as an article about one course', async () => {
  await openApp({ as: 'creator', at: () => go.push('SendEditNote', { id: '4901', auditStatus: 3 }) });
  type(CONTENT, '三年 <必须> 换');
  await press('下一步', 20);
  await press('发布');
  expect(toastText()).toBe('请先关联课程');
  // Presses the first count of the add buttons in a picker and confirms. Two courses are pressed,
  // but the article ends up with the second, courses[1].
  const pick = async (field: RegExp, count: number) => {
    await press(field, 300);
    for (const button of screen.getAllByRole('button', { name: '添加' }).slice(0, count)) await press(button);
    await press('确认', 300);
  };
  await pick(/\+添加课程/, 2);
  await pick(/\+添加标签/, 3);
  await press('预览', 20);
  expect(screen.UNSAFE_getByType('WebView' as never).props.source.html).toContain('三年 &lt;必须&gt; 换');
  await back();
  await press('发布', 20);
  expect(stack()).toEqual(['TabNav']);
  expect(post('4901')).toMatchObject({
    linkedCourseId: backend.records.courses[1]!.courseId,
    submission: { auditStatus: '1' },
  });
});

test('a corrected post keeps its text through every edit', async () => {
  // Double spaces, angle brackets, an ampersand and an empty line are what a detour through markup
  // would easily alter.
  const text = '一 二  <三> &\n\n四';
  const open = () => openApp({ as: 'creator', at: () => go.push('EditWatch', { id: '4901' }) });
  await open();
  write('', '');
  await press('发布');
  expect(toastText()).toBe('请输入标题');
  write('头盔', text);
  await press('看点分类', 20);
  await press('确定', 20);
  await press('发布', 20);
  await open();
  expect(screen.getByPlaceholderText(CONTENT).props.value).toBe(text);
  expect(screen.getByText('居家安全')).toBeTruthy();
});
