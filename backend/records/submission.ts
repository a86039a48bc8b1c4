/** The `auditStatus`. "waiting" work is approved but not yet published. */
export const AUDIT = { draft: '0', inReview: '1', approved: '2', rejected: '3', waiting: '4' } as const;

export type AuditStatus = (typeof AUDIT)[keyof typeof AUDIT];

/** What the platform keeps about a course, package or post that was written in the app. */
export interface Submission {
  auditStatus: AuditStatus;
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
