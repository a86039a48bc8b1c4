/*
 * Checks that refused requests about articles and notes leave no trace. Each row gives a user, a
 * path, a body and the expected message, and runs against its own test backend.
 */
import { testBackend } from '@test/backend';
import { findByPhone } from '../domain/users';

const [LEARNER, CREATOR] = ['13800000001', '13800000002'];
const repost = (informationId: string) => ({ informationId, auditStatus: 1 });
/**
 * Several ids in one request let the rows cover batches that are refused as a whole.
 */
const batch = (...ids: string[]) => ({ publishArticleList: ids.map(repost) });

test.each([
  [LEARNER, '/information/addArticle', batch('6001'), '暂无权限'],
  [CREATOR, '/information/addArticle', batch('6001', '6002', '6003', '6004'), '一键发布剩余次数不足！'],
  [CREATOR, '/information/addArticle', batch('6001', '1'), '该推荐文章不存在或已下架'],
  [CREATOR, '/information/updateArticle', repost('3001'), '只能操作自己发布的内容'],
  [CREATOR, '/information/deleteDrafts', { typeId: 1, ids: ['3901', '3201'] }, '只能删除草稿'],
  [CREATOR, '/api/goods/note/update', { id: '7001', noteTitle: '改' }, '该笔记不存在或已删除'],
  [CREATOR, '/api/goods/note/dels?ids=7004,7001', undefined, '该笔记不存在或已删除'],
  [LEARNER, '/api/goods/note/noteToInfor', { id: '7001', categoryId: '11' }, '暂无权限'],
  [LEARNER, '/information/details?comboId=3901', undefined, '该内容不存在或已下架'],
  [LEARNER, '/collect/inforListPage?inforId=3201', undefined, '只能操作自己发布的内容'],
])('user %s: %s %j is refused and changes nothing', async (loginNo, path, body, message) => {
  const { records, signIn } = testBackend();
  const ask = await signIn(loginNo);
  const user = findByPhone(records, loginNo)!;
  // Turned into a string because the records are changed in place: a kept reference would always
  // equal itself. The published count is included, so a refused batch that still used up a turn
  // would fail.
  const state = () => JSON.stringify([records.unlisted, records.notes, user.hidden.published]);
  const before = state();
  expect(await ask(path, body)).toMatchObject({ message });
  expect(state()).toBe(before);
});
