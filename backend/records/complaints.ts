/*
 * Seeds three complaints that user 10001 made about comments, one for each outcome after
 * submission. Each tuple in ROWS becomes a Complaint, with its status key translated through
 * COMPLAINT_STATUS and its times counted back from now.
 */
import { DAY } from '../core/time';

export const COMPLAINT_STATUS = { submitted: '1', withdrawn: '2', upheld: '3', rejected: '4' };

export interface Complaint {
  userId: string;
  /** 1 course, 3 article, 4 comment. */
  objType: string;
  objId: string;
  reportType: string;
  reportRemarks: string;
  reportStatus: string;
  /** The kind and name of the content, kept because the comment may be deleted. */
  commentType: string;
  goodsName: string;
  /** Milliseconds. */
  createdAt: number;
  reviewedAt: number;
}

type Row = [
  status: keyof typeof COMPLAINT_STATUS,
  daysAgo: number,
  reason: string,
  on: string,
  name: string,
  remarks: string,
];

// prettier-ignore
const ROWS: Row[] = [
  ['withdrawn', 30, '3', '2', '消防安全全家学', '对其他学员出言不逊。'],
  ['rejected', 12, '5', '1', '心肺复苏与AED', '说的按压频率和老师讲的不一样，怕误导别人。'],
  ['upheld', 5, '2', '1', '家庭火灾逃生与自救', '在评论里留联系方式，推销来路不明的灭火器。'],
];

/**
 * The factors put the review after the complaint and away from whole days: a row of 30 days was
 * created 30.9 days ago and reviewed 27.3 days ago.
 */
export const seedComplaints = (now: number) => ({
  complaints: ROWS.map(
    ([status, daysAgo, reportType, commentType, goodsName, reportRemarks], index): Complaint => ({
      userId: '10001',
      objType: '4',
      objId: String(900 + index),
      reportStatus: COMPLAINT_STATUS[status],
      reportType,
      reportRemarks,
      commentType,
      goodsName,
      createdAt: now - daysAgo * DAY * 1.03,
      reviewedAt: now - daysAgo * DAY * 0.91,
    }),
  ),
});
