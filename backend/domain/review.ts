import { type Context, refuse } from '../core/call';
import { formatTime } from '../core/time';
import type { Records } from '../records';
import type { Submission } from '../records/submission';
import type { User } from '../records/users';
import { notify } from './messages';
import { TASK, completeTask } from './tasks';

// `records.courses`, `packages` and `information` hold only what everybody may see: approved and not hidden.
// Everything else is in `records.unlisted`, so no public list, search or page can show it by mistake.

export type Table = keyof Records['unlisted'];
export type Work<Of extends Table = Table> = Records['unlisted'][Of][number];

export const REVIEW_TIME = 20_000;
export const FORBIDDEN_WORD = '违规';
const NOUNS = { courses: '课程', packages: '套餐', information: '文章' };
const TASKS: Partial<Record<Table, string>> = {
  courses: TASK.publishCourse,
  information: TASK.publishArticle,
};

export function describeWork(work: Work): { table: Table; id: string; name: string } {
  if ('comboId' in work) return { table: 'packages', id: work.comboId, name: work.comboName };
  if ('informationId' in work)
    return { table: 'information', id: work.informationId, name: work.informationName };
  return { table: 'courses', id: work.courseId, name: work.courseName };
}

/** The seeded catalogue has no submissions: it is approved. */
export const auditStatusOf = ({ submission }: Work) => submission?.auditStatus ?? '2';

export const isPublic = (work: Work) => auditStatusOf(work) === '2' && !work.submission?.isHidden;

/** Public and unlisted work together. */
export const allWork = <Of extends Table>(records: Records, table: Of) =>
  [...records[table], ...records.unlisted[table]] as Work<Of>[];

/** For everything that publishes, edits or deletes. */
export function requireCreator(user: User) {
  if (!user.phoneNo) refuse('请先绑定手机号', '1018');
  if (String(user.creationCenter) !== '1') refuse('暂无权限');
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
  if (table !== 'information' && isPublic(work)) refuse(`已上架的${NOUNS[table]}不能修改或删除`);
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

/** Stores new or edited work: as a draft with `auditStatus` 0, for review with 1. */
export function submitWork(
  { records, now }: Context,
  work: Work,
  auditStatus: string,
  more?: Partial<Submission>,
) {
  if (auditStatus !== '0' && auditStatus !== '1') refuse('发布状态不正确');
  work.createTime = formatTime(now);
  const reviewedAt = auditStatus === '1' ? now + REVIEW_TIME : undefined;
  update(records, work, { ...more, auditStatus, auditReason: undefined, reviewedAt });
}

export const setHidden = (records: Records, work: Work, isHidden: boolean) =>
  update(records, work, { isHidden });

/** Ends the reviews whose time has come. It runs before every request. */
export function endReviews(context: Context) {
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
      auditStatus: isRejected ? '3' : '2',
      auditReason,
      reviewedAt: undefined,
      wxPublicStatus: wxPublicStatus && (isRejected ? '3' : '2'),
    });
    const author = records.users.find(({ userId }) => userId === work.offerUserId);
    const task = TASKS[table];
    if (author && task && !isRejected) completeTask({ ...context, now: reviewedAt }, author, task, id);
    const subject = `您发布的${NOUNS[table]}《${name}》`;
    notify({ records, now: reviewedAt }, work.offerUserId, isRejected ? 'reviewRejected' : 'reviewApproved', {
      title: isRejected ? '审核未通过' : '审核通过',
      content: isRejected ? `${subject}未通过审核：${auditReason}` : `${subject}已通过审核。`,
    });
  }
}
