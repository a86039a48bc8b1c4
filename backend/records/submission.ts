/** What the platform keeps about a course, package or post that was written in the app. */
export interface Submission {
  /** 0 saved, 1 in review, 2 approved, 3 rejected, 4 waiting to be published. */
  auditStatus: '0' | '1' | '2' | '3' | '4';
  auditReason?: string;
  /** When the review ends, in milliseconds. */
  reviewedAt?: number;
  /** Hidden by its author. */
  isHidden?: boolean;
  /** When its AI rewrite is finished, in milliseconds. */
  generatedAt?: number;
  /** The copy in the author's official account: 1 being sent, 2 sent, 3 failed. */
  wxPublicStatus?: '1' | '2' | '3';
  /** The ids of the items that its author recommends with it. */
  related?: { isCustom: boolean; courses: string[]; packages: string[]; information: string[] };
}
