/*
 * Tests a publication row's review status by name and gives each status its text and colour.
 */
import { type Code, sameCode } from '@/base/codes';
import { colors } from '@/base/theme';
import type { PublicationRow } from '@/services/publication';

export const AuditStatus = { saved: 0, inReview: 1, approved: 2, rejected: 3, waiting: 4 } as const;

/**
 * True when the row has at least one of the named statuses: `hasStatus(row, 'saved', 'rejected')`
 * accepts 0 and 3. Called without names it is false.
 */
export const hasStatus = ({ auditStatus }: PublicationRow, ...statuses: (keyof typeof AuditStatus)[]) =>
  statuses.some((status) => sameCode(auditStatus, AuditStatus[status]));

export const isGenerating = ({ generateStatus }: PublicationRow) => sameCode(generateStatus, 0);

/**
 * Partial, so a lookup by a status outside 0 to 4 may give undefined and callers must allow for
 * that.
 */
export type AuditLabels = Partial<Record<Code, { text: string; color: string }>>;

export const AUDIT_LABELS: AuditLabels = {
  [AuditStatus.saved]: { text: '已保存', color: colors.text },
  [AuditStatus.inReview]: { text: '审核中', color: colors.secondary },
  [AuditStatus.approved]: { text: '已通过', color: colors.deepBlue },
  [AuditStatus.rejected]: { text: '未通过', color: '#FA4A4A' },
  [AuditStatus.waiting]: { text: '待发布', color: colors.secondary },
};

/** By `wxPublicStatus`. */
export const SYNC_TEXTS: Partial<Record<Code, string>> = { 1: '同步中', 2: '同步成功', 3: '同步失败' };
