import { type Code, sameCode } from '@/base/codes';

export type PublicationAction = '修改' | '隐藏' | '删除' | '分享';

/**
 * What its creator can do with a publication. Kinds: 1 article, 2 note, 3 course, 4 package; audit states:
 * 0 saved, 1 under review, 2 approved, 3 rejected, 4 waiting to be published.
 */
export function publicationActions(kind: Code, auditStatus: Code, isHide?: Code) {
  const isArticle = sameCode(kind, 1);
  const isText = isArticle || sameCode(kind, 2);
  const isApproved = sameCode(auditStatus, 2);
  const changes = isApproved ? isText : sameCode(auditStatus, 3) || (isArticle && sameCode(auditStatus, 4));

  const actions: { label: string; action: PublicationAction }[] = [];
  if (changes) actions.push({ label: '修改', action: '修改' });
  if (isApproved && isText) actions.push({ label: sameCode(isHide, 0) ? '隐藏' : '显示', action: '隐藏' });
  if (changes) actions.push({ label: '删除', action: '删除' });
  if (isApproved) actions.push({ label: '分享', action: '分享' });
  return actions;
}
