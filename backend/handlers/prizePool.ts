import { type Call, type Handlers, refuse } from '../core/call';

/** The courses of which a user who has proved his identity gets one. */
const prizes = ({ records }: Call) =>
  records.courses
    .filter(({ chargeType }) => chargeType === '2')
    .slice(0, 8)
    .map(({ courseId, courseName, picUrlList }) => ({
      prizeId: courseId,
      prizeName: courseName,
      prizePicUrlList: picUrlList,
    }));

export const prizePool: Handlers = {
  'GET /prizePool/userAttestation/list': prizes,

  'POST /prizePool/userAttestation/receivePrize': (call) => {
    const user = call.user();
    if (user.attestationStatus !== '2') refuse('请先完成实名认证');
    if (user.attestationPrizeStatus !== '0') refuse('您已领取过课程奖励');
    const prize = prizes(call).find(({ prizeId }) => prizeId === call.text('prizeId'));
    user.hidden.givenCourses.push(prize?.prizeId ?? refuse('该课程不在奖励之中'));
    user.attestationPrizeStatus = '1';
  },
};
