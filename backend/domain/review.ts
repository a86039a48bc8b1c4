import { type Context, refuse } from '../core/call';
import { formatTime } from '../core/time';
import type { Records } from '../records';
import { AUDIT, type AuditStatus, type Submission } from '../records/submission';
import { TASK } from '../records/tasks';
import type { User } from '../records/users';
import { describeWork, nounOf, type Table, type Work } from './items';
import { notify } from './messages';
import { completeTask } from './tasks';
import { findUser, requirePhone, requireRight } from './users';

// `records.courses`, `packages` and `information` hold only what everybody may see: approved and not hidden.
// Everything else is in `records.unlisted`, so no public list, search or page can show it by mistake.

export const REVIEW_TIME = 20_000;
export const FORBIDDEN_WORD = '违规';

const TASKS: Partial<Record<Table, string>> = {
  courses: TASK.publishCourse,
  information: TASK.publishArticle,
};

/** The seeded catalogue has no submissions: it is approved. */
export const auditStatusOf = ({ submission }: Work) => submission?.auditStatus ?? AUDIT.approved;

export const isPublic = (work: Work) => auditStatusOf(work) === AUDIT.approved && !work.submission?.isHidden;

/** An AI rewrite is still being written. */
export const isGenerating = ({ submission }: Work, now: number) => (submission?.generatedAt ?? 0) > now;

/** Public and unlisted work together. */
export const allWork = <Of extends Table>(records: Records, table: Of) =>
  [...records[table], ...records.unlisted[table]] as Work<Of>[];

/** For everything that publishes, edits or deletes. */
export function requireCreator(user: User) {
  requirePhone(user);
  requireRight(user, 'creationCenter');
  return user;
}

/** Public work, or the signed-in user's own in any state: for detail pages, previews and editors. */
export const findReadable = <Of extends Table>({ records, signedIn }: Context, table: Of, id: string) =>
  allWork(records, table).find(
    (work) => describeWork(work).id === id && (isPublic(work) || work.offerUserId === signedIn?.userId),
  );

export function requireOwn<Of extends Table>(records: Records, { userId }: User, table: Of, id: string) {
  const work =
    allWork(records, table).find((one) => describeWork(one).id === id) ?? refuse('该内容不存在或已删除');
  return work.offerUserId === userId ? work : refuse('只能操作自己发布的内容');
}

/** Own work that may be edited or deleted. Approved courses and packages can't: people have paid for them. */
export function requireChangeable<Of extends Table>(records: Records, user: User, table: Of, id: string) {
  const work = requireOwn(records, requireCreator(user), table, id);
  if (table !== 'information' && isPublic(work)) refuse(`已上架的${nounOf(work)}不能修改或删除`);
  return work;
}

export function removeWork(records: Records, work: Work) {
  const { table } = describeWork(work);
  for (const list of [records[table], records.unlisted[table]] as Work[][]) {
    if (list.includes(work)) list.splice(list.indexOf(work), 1);
  }
}

/** Changes the submission and puts the work into the table where it now belongs. */
function update(records: Records, work: Work, change: Partial<Submission>) {
  removeWork(records, work);
  work.submission = { ...work.submission, auditStatus: auditStatusOf(work), ...change };
  const list: Work[] = (isPublic(work) ? records : records.unlisted)[describeWork(work).table];
  list.unshift(work);
}

/** Authors can only save a draft or submit for review. */
export function parseAuditStatus(sent: unknown) {
  const status = String(sent);
  return status === AUDIT.draft || status === AUDIT.inReview ? status : refuse('发布状态不正确');
}

/** Stores new or edited work, as a draft or for review. */
export function submitWork(
  { records, now }: Context,
  work: Work,
  auditStatus: AuditStatus,
  more?: Partial<Submission>,
) {
  work.createTime = formatTime(now);
  const reviewedAt = auditStatus === AUDIT.inReview ? now + REVIEW_TIME : undefined;
  update(records, work, { ...more, auditStatus, auditReason: undefined, reviewedAt });
}

export function setPostHidden(records: Records, user: User, id: string, isHidden: boolean) {
  const post = requireOwn(records, user, 'information', id);
  if (auditStatusOf(post) !== AUDIT.approved) refuse('只有已通过的内容可以隐藏或显示');
  update(records, post, { isHidden });
}

export const deleteWork = (records: Records, user: User, table: Table, id: string) =>
  removeWork(records, requireChangeable(records, user, table, id));

/** Ends the reviews whose time has come. */
export function settleReviews(context: Context) {
  const { records, now } = context;
  for (const work of Object.values(records.unlisted).flat()) {
    const { reviewedAt, wxPublicStatus } = work.submission ?? {};
    if (reviewedAt === undefined || reviewedAt > now) continue;
    const { table, id, name } = describeWork(work);
    const isRejected = name.includes(FORBIDDEN_WORD);
    const auditReason = isRejected
      ? `标题含有“${FORBIDDEN_WORD}”等不适宜的词语，请修改后重新提交。`
      : undefined;
    update(records, work, {
      auditStatus: isRejected ? AUDIT.rejected : AUDIT.approved,
      auditReason,
      reviewedAt: undefined,
      wxPublicStatus: wxPublicStatus && (isRejected ? '3' : '2'),
    });
    const author = findUser(records, work.offerUserId);
    const task = TASKS[table];
    if (author && task && !isRejected) completeTask({ ...context, now: reviewedAt }, author, task, id);
    const subject = `您发布的${nounOf(work)}《${name}》`;
    notify({ records, now: reviewedAt }, work.offerUserId, isRejected ? 'reviewRejected' : 'reviewApproved', {
      title: isRejected ? '审核未通过' : '审核通过',
      content: isRejected ? `${subject}未通过审核：${auditReason}` : `${subject}已通过审核。`,
    });
  }
}
