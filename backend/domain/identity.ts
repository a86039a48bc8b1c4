/*
 * Simulates the review of an identity card and hands out the free course that follows. Submitting
 * already decides the result and stores it with the time at which it takes effect. The status
 * stays in review until settleIdentityReview is called at or after that time, and only a verified
 * user can then claim one course.
 */
import { type Context, refuse } from '../core/call';
import { MINUTE } from '../core/time';
import { IDENTITY_STATUS, type User } from '../records/users';
import { notify } from './messages';
import { ownedCourseIds } from './ownership';

const REVIEW_DURATION = MINUTE;

function hasValidCheckDigit(idNo: string) {
  // The older, shorter numbers have none.
  if (idNo.length === 15) return true;
  // The weight of position `i` is 2^(17-i) mod 11, so the first digit counts 7 times and the
  // seventeenth twice. The remainder picks the expected last character: a sum of 178 leaves 2,
  // which requires X.
  const sum = idNo
    .slice(0, 17)
    .split('')
    .reduce((all, digit, i) => all + Number(digit) * (2 ** (17 - i) % 11), 0);
  return idNo[17]?.toUpperCase() === '10X98765432'[sum % 11];
}

export function submitIdentityCard(
  { records, now }: Context,
  user: User,
  card: Record<'idName' | 'idNo' | 'cardContraryUrl' | 'cardFrontUrl', string>,
) {
  if (user.attestationStatus === IDENTITY_STATUS.inReview) refuse('您的认证信息正在审核中，请耐心等待');
  if (user.attestationStatus === IDENTITY_STATUS.verified) refuse('您已通过实名认证');
  const { idNo } = card;
  if (Object.values(card).includes('') || !/^(\d{15}|\d{17}[\dX])$/i.test(idNo)) refuse('认证信息不完整');
  // Only the masked number is kept: 18 characters become 4 digits, 10 asterisks and the last 4.
  // The check digit must therefore be tested now, on the full `idNo`.
  user.hidden.card = {
    ...card,
    idNo: idNo.slice(0, 4) + '*'.repeat(idNo.length - 8) + idNo.slice(-4),
    reviewedAt: now + REVIEW_DURATION,
    problem: hasValidCheckDigit(idNo) ? undefined : '身份证号有误，请核对后重新提交',
  };
  Object.assign(user, { attestationStatus: IDENTITY_STATUS.inReview, attestationAuditReason: null });
  const { reviewedAt, problem } = user.hidden.card;
  // Dated `reviewedAt`, so the inbox hides it until the moment from which the status can settle.
  notify({ records, now: reviewedAt }, user.userId, 'realName', {
    title: problem ? '实名认证未通过' : '实名认证已通过',
    content: problem ?? '您的身份信息已通过审核，可以领取一节免费安全课程。',
  });
}

/** Applies the review's result once its time has come. */
export function settleIdentityReview(user: User, now: number) {
  const { card } = user.hidden;
  if (user.attestationStatus !== IDENTITY_STATUS.inReview || !card || now < card.reviewedAt) return;
  Object.assign(
    user,
    card.problem
      ? {
          attestationStatus: IDENTITY_STATUS.rejected,
          attestationAuditReason: card.problem,
          isAttestationFailRemind: '1',
        }
      : { attestationStatus: IDENTITY_STATUS.verified, name: card.idName, isAttestationPrizeRemind: '1' },
  );
}

/** The paid courses from which a verified user may choose one that he doesn't have yet. */
export function prizeCourses(context: Context, { userId, hidden }: User) {
  const owned = [...hidden.givenCourses, ...ownedCourseIds(context, userId)];
  return context.records.courses
    .filter(({ courseId, chargeType }) => chargeType === '2' && !owned.includes(courseId))
    .slice(0, 8);
}

export function claimPrizeCourse(context: Context, user: User, id: string) {
  if (user.attestationStatus !== IDENTITY_STATUS.verified) refuse('请先完成实名认证');
  if (user.attestationPrizeStatus !== '0') refuse('您已领取过课程奖励');
  // Checks against the same list of at most eight that is offered, so a paid course beyond it is
  // refused too.
  if (!prizeCourses(context, user).some(({ courseId }) => courseId === id)) refuse('该课程不在奖励之中');
  user.hidden.givenCourses.push(id);
  user.attestationPrizeStatus = '1';
}
