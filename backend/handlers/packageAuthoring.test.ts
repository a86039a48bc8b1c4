/*
 * Checks the composing of packages through the backend's own paths, from adding and removing
 * courses to submitting the result. The fixtures build on each other: `addition` varies `removal`,
 * and `whole` extends `record` with the pictures and courses that the one-request paths expect.
 * Each test gets a new backend, so changes to draft 5901 don't leak into the next.
 */
import { testBackend } from '@test/backend';
import { MINUTE } from '../core/time';

const [LEARNER, CREATOR] = ['13800000001', '13800000002'];

let backend: ReturnType<typeof testBackend>;
beforeEach(() => {
  backend = testBackend();
});

/**
 * Signs in anew for each request, as the creator unless a test names someone else.
 */
const post = async (path: string, body: object, loginNo = CREATOR) =>
  (await backend.signIn(loginNo))(path, body);

const [CHANGE, SAVE] = ['/combo/updateComboCourse', '/combo/updateNew'];
const removal = { comboId: '5901', courseId: '', courseType: 1, operationsType: 2 };
const addition = { ...removal, courseId: '2101', operationsType: 1 };
const record = {
  auditStatus: '1',
  comboId: '5901',
  comboTemplateId: '2',
  comboName: '新名字',
  originalPrice: '19.9',
  picUrl: '/media/cover/bus.jpg',
  labelList: ['交通', '儿童', '骑行'].map((labelName) => ({ labelName })),
};
const whole = { ...record, picUrlList: [record.picUrl], courseList: [{ courseId: '2101', courseType: 1 }] };

// Prices are tried right at the limit: 19.89 is refused here, while the tests below save the same
// package at 19.9. The last row shows that the limit also holds for a draft that isn't being
// submitted.
test.each([
  [CHANGE, addition, '您已选满2节必修'],
  [CHANGE, { ...addition, courseId: '2303' }, '同一课程不能既是必修又是选修'],
  [CHANGE, { ...addition, courseId: '2901' }, '该课程不存在或已下架'],
  [CHANGE, { ...removal, comboId: '5001' }, '只能操作自己发布的内容'],
  [CHANGE, { ...removal, comboId: '5017' }, '已上架的套餐不能修改或删除'],
  [SAVE, { ...record, originalPrice: '19.89' }, '售价不得低于模版定价'],
  [SAVE, { ...record, originalPrice: '9.9', comboTemplateId: '1' }, '套餐模板不正确'],
  ['/combo/add', whole, '请您选择2节必修'],
  ['/combo/update', { ...whole, auditStatus: 0, originalPrice: 1 }, '售价不得低于模版定价'],
])('%s refuses %j and changes nothing', async (path, body, message) => {
  // A deep copy is needed, since a plain reference would change along with the records and the
  // comparison could never fail.
  const before = structuredClone(backend.records.unlisted);
  expect((await post(path, body)).message).toBe(message);
  expect(backend.records.unlisted).toEqual(before);
});

test('a user who may not publish can compose nothing', async () => {
  expect((await post('/combo/add', whole, LEARNER)).message).toBe('暂无权限');
});

test('a package with too few courses can be saved, but not submitted', async () => {
  // Takes away an elective, which leaves too few to submit with status 1 but doesn't stop a save
  // with status 0.
  await post(CHANGE, { ...removal, courseType: 2 });
  expect((await post(SAVE, record)).message).toBe('请选择1~3节选修课程');
  expect((await post(SAVE, { ...record, auditStatus: '0' })).returnCode).toBe('0000');
});

// JSON may carry numbers where text is expected. They must not break later searches, which look
// inside names and labels.
test.each([{ comboName: 5 }, { labelList: [1, 2, 3].map((labelName) => ({ labelName })) }])(
  'a published package with %j leaves the backend working',
  async (numbers) => {
    expect((await post(SAVE, { ...record, ...numbers })).returnCode).toBe('0000');
    // Gives the review time to finish, so that the label search runs with the package published.
    backend.clock.now += MINUTE;
    expect((await backend.anyone('/label/listLabel?labelName=安')).returnCode).toBe('0000');
  },
);

test("a package's courses can't change during its review", async () => {
  // `record` carries status 1, so this save submits the package and the removal below comes too
  // late.
  await post(SAVE, record);
  expect((await post(CHANGE, removal)).message).toBe('已提交审核的套餐不能修改');
});
