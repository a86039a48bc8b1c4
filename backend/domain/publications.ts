import type { LabelRecord, PublicationRow, RelatedIds, StoredChoices } from '@/services/publication';
import { type Context, refuse } from '../core/call';
import type { Records } from '../records';
import type { Submission } from '../records/submission';
import type { User } from '../records/users';
import { newestFirst, popularLabels, visibleArticles } from './catalogue';
import { allWork, auditStatusOf, describeWork, isPublic, type Table, type Work } from './review';

const PAGES = {
  courses: 'VideoDetail?courseId',
  packages: 'PackageDetail?comboId',
  information: 'ArticleDetail?comboId',
};

function fieldsOfKind(work: Work): Partial<PublicationRow> {
  if ('comboId' in work) {
    const { comboId, comboName, describes } = work;
    return { comboId, comboName, describes, comboTemplatePrice: work.comboTemplatePrice / 100 };
  }
  const common = { isOriginal: work.isOriginal ?? '1', watchCount: work.watchCount };
  return 'informationId' in work
    ? { ...common, informationId: work.informationId, informationName: work.informationName }
    : { ...common, courseId: work.courseId, courseName: work.courseName, chargeType: work.chargeType };
}

export function publicationRow(work: Work, now: number, origin: string): PublicationRow {
  const { table, id } = describeWork(work);
  const { auditReason = null, isHidden, generatedAt = 0, wxPublicStatus = '0' } = work.submission ?? {};
  return {
    ...fieldsOfKind(work),
    picUrlList: work.picUrlList?.length ? work.picUrlList : null,
    auditStatus: auditStatusOf(work),
    auditReason,
    isHide: isHidden ? 1 : 0,
    generateStatus: generatedAt > now ? '0' : '1',
    wxPublicStatus,
    createTime: work.createTime,
    createDate: work.createTime.slice(0, 10),
    shareLink: `${origin}/${PAGES[table]}=${id}`,
  };
}

/** Everything that a user has written, newest first. */
const workOf = <Of extends Table>(records: Records, table: Of, userId: string) =>
  newestFirst(allWork(records, table).filter(({ offerUserId }) => offerUserId === userId));

/** What one user may see of another's work, or all of the own. Empty filters select everything. */
export function listWork<Of extends Table>(
  { records, signedIn }: Context,
  table: Of,
  { userId, isDrafts, auditStatus }: Record<'userId' | 'isDrafts' | 'auditStatus', string>,
) {
  return workOf(records, table, userId).filter(
    (work) =>
      (userId === signedIn?.userId || (isPublic(work) && !('refusal' in work))) &&
      (!isDrafts || (isDrafts === '1') === (auditStatusOf(work) === '0')) &&
      (!auditStatus || auditStatus === auditStatusOf(work)),
  );
}

export const countDrafts = ({ unlisted }: Records, { userId }: User) =>
  Object.values(unlisted)
    .flat()
    .filter((work) => work.offerUserId === userId && auditStatusOf(work) === '0').length;

/** A label's name is unique, so it serves as its id. */
const labelRecord = (labelName: string): LabelRecord => ({ id: labelName, labelName });

export const searchLabels = (records: Records, words: string) =>
  popularLabels(records)
    .filter((label) => label.includes(words.trim()))
    .map(labelRecord);

/** The labels that occur in the text, then the most used ones. */
export function recommendLabels(records: Records, text: string) {
  const rank = (label: string) => Number(text.includes(label));
  return popularLabels(records)
    .sort((a, b) => rank(b) - rank(a))
    .slice(0, 9)
    .map(labelRecord);
}

const relatedItem = (work: Work) => ({ id: describeWork(work).id, name: describeWork(work).name });

/** `type` is 1 article, 2 course or 3 package. */
export function searchRelated(records: Records, type: string, words: string) {
  const all = { 1: visibleArticles(records), 2: records.courses, 3: records.packages }[type] ?? [];
  return all.map(relatedItem).filter(({ name }) => name.includes(words.trim()));
}

/** The names of the labels that an editor has sent. */
export function readLabels(labelList?: LabelRecord[] | null) {
  const names = [...new Set((labelList ?? []).map(({ labelName }) => labelName))];
  return names.length > 6 ? refuse('最多添加6个标签') : names;
}

/** The related items that an editor has sent, for `Submission.related`. */
export function readRelated(sent: Partial<RelatedIds>): Submission['related'] {
  const ids = (list: RelatedIds['relatedCombo'] = []) =>
    list.length > 3 ? refuse('相关内容每类最多3条') : list.map(String);
  return {
    isCustom: String(sent.templateType) === '1',
    courses: ids(sent.relatedCourses),
    packages: ids(sent.relatedCombo),
    information: ids(sent.relatedInfor),
  };
}

/** The public items of a table that the author has chosen to show with this work, in the chosen order. */
const chosenRelated = <Of extends Table>(records: Records, work: Work, table: Of) =>
  (work.submission?.related?.[table] ?? []).flatMap((id) =>
    (records[table] as Work<Of>[]).filter((one) => describeWork(one).id === id),
  );

/** Moves the author's own choices to the front of a list of recommendations. */
export const chosenFirst = <Of extends Table>(records: Records, work: Work, table: Of, others: Work<Of>[]) =>
  work.submission?.related?.isCustom
    ? [...new Set([...chosenRelated(records, work, table), ...others])]
    : others;

/** The labels and related items with which an editor is filled. */
export const storedChoices = (records: Records, work: Work): StoredChoices => ({
  labelList: work.labels.map(labelRecord),
  templateType: work.submission?.related?.isCustom ? 1 : 0,
  courses: chosenRelated(records, work, 'courses').map(relatedItem),
  combos: chosenRelated(records, work, 'packages').map(relatedItem),
  infors: chosenRelated(records, work, 'information').map(relatedItem),
});
