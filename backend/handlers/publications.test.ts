/*
 * Follows creators' work from submission through review to what others may see, using requests
 * alone wherever it can. The clock is moved by hand, so a review finishes without waiting. Most
 * tests sign in as one of three users, whose different rights and belongings explain the refusals
 * they meet.
 */
import { testBackend } from '@test/backend';

const [LEARNER, CREATOR, BUYER] = ['13800000001', '13800000002', '13800000003'];

/**
 * `ask` signs in for each request, so one test can switch between the author and a reader.
 */
function setUp() {
  const { backend, clock, signIn } = testBackend();
  const ask = async (loginNo: string, path: string, body?: object) => (await signIn(loginNo))(path, body);
  return { backend, clock, ask };
}

const course = {
  auditStatus: 1,
  courseName: '独一无二的课',
  describes: '',
  categoryId: '26',
  videoId: 'sample-2901',
  picUrlList: ['/media/cover/bus.jpg'],
};

// Both names contain 独一无二, so the same search would find either; `found` says how many hits remain
// once the review is over.
test.each([
  ['独一无二的课', '2', 1],
  ['独一无二的违规课', '3', 0],
])('the review of %s ends in state %s, and the author is told', async (courseName, auditStatus, found) => {
  const { backend, clock, ask } = setUp();
  const { data: courseId } = await ask(CREATOR, '/course/addCourse', { ...course, courseName });
  const search = async () => (await ask(LEARNER, '/goods/goodsListPage?name=独一无二')).data.total;
  // While the review runs, the course is missing from the search and closed to a learner, yet its
  // author can open it.
  expect(await search()).toBe(0);
  expect((await ask(LEARNER, `/course/detailsNew?courseId=${courseId}`)).returnCode).toBe('9999');
  expect((await ask(CREATOR, `/course/detailsNew?courseId=${courseId}`)).data.videoId).toBe('sample-2901');

  // Nothing but the clock is moved here; the requests that follow have to notice that the review
  // is due.
  clock.now += 20_000;
  expect(await search()).toBe(found);
  expect((await ask(CREATOR, '/course/myListPage')).data.rows[0]).toMatchObject({ courseId, auditStatus });
  expect(backend.records.messages.at(-1)!.content).toContain(courseName);
});

test("another user sees none of a creator's drafts, rejected or hidden work", async () => {
  const { ask } = setUp();
  const { rows } = (await ask(LEARNER, '/information/myArticleListPage?userId=10002&limit=99')).data;
  // Without this check an empty list would pass, as the loop below would have nothing to test.
  expect(rows.length).toBeGreaterThan(0);
  for (const row of rows) expect(row).toMatchObject({ auditStatus: '2', isHide: 0 });
  expect((await ask(LEARNER, '/information/details?comboId=3904')).returnCode).toBe('9999');
});

test('a note of numbers can be published, and leaves the backend working', async () => {
  const { ask, clock, backend } = setUp();
  // Title and content are sent as numbers on purpose. The stored name must come out as the text
  // '5'.
  const { data: id } = await ask(CREATOR, '/api/goods/note/add', { noteTitle: 5, noteContent: 6 });
  await ask(CREATOR, '/api/goods/note/noteToInfor', { id, categoryId: 11 });
  clock.now += 60_000;
  // An unrelated request by another user, which has to work after the review time has passed.
  await ask(LEARNER, '/course/detailsNew?courseId=2101');
  expect(backend.records.information[0]).toMatchObject({ informationName: '5' });
});

// Each row holds the expected message, the user, the path and perhaps a body. The two values of
// the title consume the first two columns, and the test spreads the rest into `ask`.
test.each<[string, string, string, object?]>([
  ['暂无权限', LEARNER, '/course/addCourse', course],
  ['只能操作自己发布的内容', LEARNER, '/information/updateHideStatus?id=3904&isHide=0'],
  ['只能操作自己发布的内容', CREATOR, '/course/updateCourse', { ...course, courseId: '2101' }],
  ['只能操作自己发布的内容', CREATOR, '/course/addQuiz', { courseId: '2101' }],
  ['只能操作自己发布的内容', CREATOR, '/information/deleteArticle?id=3001'],
  ['已上架的套餐不能修改或删除', CREATOR, '/combo/del?comboId=5017'],
  ['只有已通过的内容可以隐藏或显示', CREATOR, '/information/updateHideStatus?id=3902&isHide=0'],
  ['发布状态不正确', CREATOR, '/course/addCourse', { ...course, auditStatus: 2 }],
  // The video is the creator's.
  ['视频不存在，请重新上传', BUYER, '/course/addCourse', course],
])('%s: %s %s', async (message, loginNo, ...request) => {
  expect(await setUp().ask(loginNo, ...request)).toMatchObject({ returnCode: '9999', message });
});

test('the video storage refuses an unsigned upload', async () => {
  // All three headers are filled in, so the refusal must come from their values and not from a
  // missing one.
  const headers = { 'x-security-token': '10002.9999999999999', 'x-access-key': 'a', 'x-signature': 'b' };
  // Goes straight to `answer`, because this refusal is an HTTP status of 403 and not a
  // `returnCode` in a normal reply.
  const request = new Request('http://localhost/media/videos', { method: 'POST', headers, body: 'video' });
  expect((await setUp().backend.answer(request)).status).toBe(403);
});
