/*
 * Drives the report form and the complaint list through the whole app against a fake backend. Each
 * test opens the form by route, submits it, and checks both the request body and what the user
 * sees. The first goes on to follow a complaint until it is decided.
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
import { screen } from '@testing-library/react-native';
import { go } from '@/shell/go';

let backend: Backend;
beforeEach(() => {
  backend = withBackend();
});

// The comment's text decides the outcome. The last column tells whether the backend still holds
// the comment afterwards: an upheld complaint removes it.
test.each([
  ['加我微信，违规代考', '审核通过', /投诉内容属实/, false],
  ['讲得很好', '审核驳回', /未发现相关违规内容/, true],
])('a complaint about "%s" ends as %s', async (content, tab, verdict, commentStays) => {
  // Object.assign changes the stored record in place and returns it, so the includes check at the
  // end can compare by identity.
  const comment = Object.assign(backend.records.comments[0]!, { content });
  await openApp({ as: 'enterprise', at: () => go.push('Report', { objId: comment.id, objType: 3 }) });
  await press('营销广告');
  type(/详细投诉理由/, '广告');
  await press('提交');
  // The route was opened with objType 3, yet 4 is expected; reportType 2 is the second reason, the
  // one pressed above.
  expect(requestsTo('/basics/report')[0]!.body).toEqual({
    objId: Number(comment.id),
    objType: 4,
    reportType: 2,
    reportRemarks: '广告',
  });
  expect([toastText(), stack()]).toEqual(['投诉成功', ['TabNav']]);

  await run(() => go.push('ComplaintRecord'));
  await pass(20);
  // The learner's complaints are not listed.
  screen.getByText('投诉时间');
  // Shortly after filing, the complaint is undecided and its card has no result line.
  expect(screen.queryByText('处理结果')).toBeNull();
  // Long enough for the fake backend to reach its decision.
  await pass(20_000);
  await press(tab, 20);
  screen.getByText(verdict);
  expect(backend.records.comments.includes(comment)).toBe(commentStays);
});

// As a number, 9007199254740993 would become 9007199254740992, the id of a different comment.
test('an id too long for a number is not rounded, and a refusal keeps the form', async () => {
  await openApp({ as: 'learner', at: () => go.push('Report', { objId: '9007199254740993', objType: 1 }) });
  await press('提交');
  expect(requestsTo('/basics/report')[0]!.body).toMatchObject({ objId: '9007199254740993', reportType: 1 });
  expect([toastText(), go.current()]).toEqual(['该评论已删除', 'Report']);
  await press('投诉记录', 20);
  screen.getByText('套餐名称');
});
