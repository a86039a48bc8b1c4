/*
 * Turns a publication's kind, audit state and visibility into an ordered list of menu rows. Each
 * row has a label to show and an action to report.
 */
import { type Code, sameCode } from '@/base/codes';
import { AuditStatus } from '@/components/publications/audit';

/**
 * There is no separate action for "显示": that row reports "隐藏" as well, so the receiver must look
 * at `isHide` to know the direction.
 */
export type PublicationAction = '修改' | '隐藏' | '删除' | '分享';

/** What its creator can do with a publication. Kinds: 1 article, 2 note, 3 course, 4 package. */
export function publicationActions(kind: Code, auditStatus: Code, isHide?: Code) {
  const isArticle = sameCode(kind, 1);
  const isText = isArticle || sameCode(kind, 2);
  const isApproved = sameCode(auditStatus, AuditStatus.approved);
  // Once approved, articles and notes can be edited but courses and packages can't. Rejected items
  // of all kinds can; while waiting, just articles.
  const isEditable = isApproved
    ? isText
    : sameCode(auditStatus, AuditStatus.rejected) ||
      (isArticle && sameCode(auditStatus, AuditStatus.waiting));

  const actions: { label: string; action: PublicationAction }[] = [];
  if (isEditable) actions.push({ label: '修改', action: '修改' });
  if (isApproved && isText) actions.push({ label: sameCode(isHide, 0) ? '隐藏' : '显示', action: '隐藏' });
  if (isEditable) actions.push({ label: '删除', action: '删除' });
  if (isApproved) actions.push({ label: '分享', action: '分享' });
  return actions;
}
