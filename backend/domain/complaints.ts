/*
 * Takes in complaints about comments and other items, and decides them once their review time is
 * over. A new complaint is stored as submitted; `settleComplaints` later replaces that status with
 * a verdict, deletes the comment if the verdict is upheld, and informs the complainant. Each
 * verdict is a key of both `VERDICTS` and `COMPLAINT_STATUS`, so a new one needs an entry in both.
 */
import type { ReportRecord } from '@/services/basics';
import { type Context, refuse } from '../core/call';
import { formatTime } from '../core/time';
import type { Records } from '../records';
import { type Complaint, COMPLAINT_STATUS } from '../records/complaints';
import { COMMENT_OBJECT, ITEM_TYPE } from '../records/items';
import { removeComment, requireComment } from './comments';
import { describeWork, requireItem } from './items';
import { notify } from './messages';
import { FORBIDDEN_WORD, REVIEW_TIME } from './review';

const VERDICTS = {
  withdrawn: '您投诉的评论已被作者删除，本次投诉已撤销。',
  upheld: '经核实，您投诉的评论确属违规，已被删除。',
  rejected: '经核实，您投诉的内容未发现违规。',
};

const isOpen = ({ reportStatus }: Complaint) => reportStatus === COMPLAINT_STATUS.submitted;

export function addComplaint(
  { records, now }: Context,
  complaint: Pick<Complaint, 'userId' | 'objType' | 'objId' | 'reportType' | 'reportRemarks'>,
) {
  const { userId, objType, objId, reportType } = complaint;
  if (!/^[1-6]$/.test(reportType)) refuse('请选择投诉原因');
  // For a comment, the type and id of the commented item are used from here on. That is why
  // `goodsName` holds the name of the item, while `objId` in the stored complaint remains the id
  // of the comment.
  const subject =
    objType === COMMENT_OBJECT ? requireComment(records, objId) : { commentType: objType, objId };
  // Only an undecided complaint blocks another by the same user about the same object. After the
  // verdict, the user may complain again.
  const isRepeated = (one: Complaint) =>
    one.userId === userId && one.objType === objType && one.objId === objId && isOpen(one);
  if (records.complaints.some(isRepeated)) refuse('您的投诉正在处理中，请耐心等待');
  records.complaints.push({
    ...complaint,
    reportStatus: COMPLAINT_STATUS.submitted,
    // Complaints make no difference between articles and Watch videos.
    commentType: subject.commentType === ITEM_TYPE.video ? ITEM_TYPE.article : subject.commentType,
    goodsName: describeWork(requireItem(records, subject.commentType, subject.objId)).name,
    createdAt: now,
    reviewedAt: now + REVIEW_TIME,
  });
  notify({ records, now }, userId, 'complaint', {
    title: '投诉已受理',
    content: '我们已收到您的投诉，将尽快核实处理。感谢您维护平台的交流环境。',
  });
}

function verdictOn({ comments }: Records, { objType, objId }: Complaint): keyof typeof VERDICTS {
  // The content of an item isn't examined: only a complaint about a comment can end as withdrawn
  // or upheld.
  if (objType !== COMMENT_OBJECT) return 'rejected';
  const comment = comments.find(({ id }) => id === objId);
  if (!comment) return 'withdrawn';
  return comment.content.includes(FORBIDDEN_WORD) ? 'upheld' : 'rejected';
}

/** Decides the complaints whose review time is over. */
export function settleComplaints({ records, now }: Context) {
  // `filter` makes a separate array before the loop starts, so changing statuses inside it can't
  // cause a complaint to be skipped.
  for (const complaint of records.complaints.filter((one) => isOpen(one) && one.reviewedAt <= now)) {
    const verdict = verdictOn(records, complaint);
    complaint.reportStatus = COMPLAINT_STATUS[verdict];
    if (verdict === 'upheld') removeComment(records, complaint.objId);
    // The message gets the end of the review as its time, however late this runs. `complaintRows`
    // shows the same value as `handleTime`.
    notify({ records, now: complaint.reviewedAt }, complaint.userId, 'complaint', {
      title: '投诉处理结果',
      content: VERDICTS[verdict],
    });
  }
}

/** A user's complaints about comments, newest first; of every status if none is given. */
export const complaintRows = ({ complaints }: Records, userId: string, status: string) =>
  complaints
    .filter((one) => one.userId === userId && one.objType === COMMENT_OBJECT)
    .filter(({ reportStatus }) => !status || reportStatus === status)
    .toReversed()
    .map((complaint): ReportRecord => {
      // Naming the fields one by one keeps `userId`, `objId` and the raw times out of the answer.
      const { reportStatus, commentType, goodsName, reportType, reportRemarks } = complaint;
      return {
        reportStatus,
        commentType,
        goodsName,
        reportType,
        reportRemarks,
        createTime: formatTime(complaint.createdAt),
        handleTime: isOpen(complaint) ? null : formatTime(complaint.reviewedAt),
      };
    });
