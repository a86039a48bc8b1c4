/*
 * Sends requests that the backend must turn down and compares the message of each reply with the
 * exact text. A row holds the message, the login number, the path and sometimes a body. All rows
 * run against the same prepared records, which are changed before signing in, so a change made for
 * one row must not disturb another.
 */
import { testBackend } from '@test/backend';

const [LEARNER, CREATOR, TEEN] = ['13800000001', '13800000002', '13800000004'];
const prizeList = ['2103', '2105', '2107'].map((prizeInfoId) => ({ prizeInfoId }));

test.each<[string, string, string, object?]>([
  ['暂无权限', LEARNER, '/goods/order/addOrder', { comboId: 5001, goodsCount: 1 }],
  ['该订单不存在', LEARNER, '/pay/topUpPay', { orderNo: '1', paymentType: 'weixin' }],
  ['该内容不存在或已下架', LEARNER, '/collect/add', { collectType: 'constructor', objId: 1 }],
  ['该消息不存在', LEARNER, '/userMsg/read?id=1'],
  ['请先购买该课程', LEARNER, '/api/goods/look/addUserLookRecord', { lookId: 2403, lookTime: 1, sumTime: 9 }],
  ['请先购买该课程', LEARNER, '/api/goods/look/lookOver', { lookId: 2105, lookTime: 9, sumTime: 9 }],
  ['青少年模式下无法观看该课程', TEEN, '/course/detailsNew?courseId=2403'],
  ['您已经作答过了', LEARNER, '/activ/manage/userAnswer', { questionTemplateId: 1 }],
  ['您的投诉正在处理中，请耐心等待', LEARNER, '/basics/report', { objType: 1, objId: 2101, reportType: 1 }],
  ['您已绑定上级好友', LEARNER, '/user/addInvitationCode?invitationCode=Q10003'],
  ['该优惠券已被领取', LEARNER, '/subsidy/receive?ids=1'],
  ['该兑换码已被使用', LEARNER, '/combo/exchangeCombo?redeemCode=SAFE2024'],
  ['您已领取过课程奖励', LEARNER, '/prizePool/userAttestation/receivePrize', { prizeId: 2105 }],
  ['最多只能选择2个奖品', CREATOR, '/activ/manage/receivePrize', { prizePoolId: 1, prizeList }],
])('%s: %s %s', async (message, loginNo, path, ...[body]) => {
  const { records, signIn } = testBackend();
  // The creator, who owns everything below.
  const userId = '10002';
  Object.assign(records.users[0]!, { generalOrder: '0', referrerId: userId });
  // The top-up exists and is unpaid but belongs to 10002, so the learner must get the reply for an
  // order that does not exist.
  records.topUps.push({ orderNo: '1', userId, price: 100, amount: 100, account: 'cash', paid: false });
  Object.assign(records.messages[0]!, { id: '1', userId });
  records.redeemCodes[0]!.usedBy = userId;
  // An empty list under the learner's id is already enough to count as having answered.
  records.questionSets[0]!.answers[10001] = [];
  // Infinity keeps the review time ahead of any clock value, so the complaint stays in progress.
  Object.assign(records.complaints[0]!, {
    objType: '1',
    objId: '2101',
    reportStatus: '1',
    reviewedAt: Infinity,
  });
  expect((await (await signIn(loginNo))(path, body)).message).toBe(message);
});
