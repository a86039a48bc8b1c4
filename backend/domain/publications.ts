import type { LabelRecord, PublicationRow, RelatedIds, StoredChoices } from '@/services/publication';
import { type Context, entryOf, listOf, refuse, type Sent, textOf } from '../core/call';
import type { Records } from '../records';
import type { PostType } from '../records/information';
import { AUDIT, type Submission } from '../records/submission';
import type { User } from '../records/users';
import { newestFirst, popularLabels, visibleArticles } from './catalogue';
import { describeWork, shareLinkOf, type Table, type Work } from './items';
import { allWork, auditStatusOf, isGenerating, isPublic } from './review';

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

function publicationRow(context: Context, work: Work): PublicationRow {
  const { auditReason = null, isHidden, wxPublicStatus = '0' } = work.submission ?? {};
  return {
    ...fieldsOfKind(work),
    picUrlList: work.picUrlList?.length ? work.picUrlList : null,
    auditStatus: auditStatusOf(work),
    auditReason,
    isHide: isHidden ? 1 : 0,
    generateStatus: isGenerating(work, context.now) ? '0' : '1',
    wxPublicStatus,
    createTime: work.createTime,
    createDate: work.createTime.slice(0, 10),
    shareLink: shareLinkOf(context, work),
  };
}

/** An empty `isDrafts` or `auditStatus` matches everything. */
type Filter = Record<'userId' | 'isDrafts' | 'auditStatus', string> & { postType?: PostType };

/** Newest first. Authors see their work in any state, others only what is public. */
export function publicationRows(context: Context, table: Table, filter: Filter) {
  const { records, signedIn } = context;
  const { userId, isDrafts, auditStatus, postType } = filter;
  const found = allWork(records, table).filter(
    (work) =>
      work.offerUserId === userId &&
      (userId === signedIn?.userId || (isPublic(work) && !('refusal' in work))) &&
      (!('informationType' in work) || work.informationType === postType) &&
      (!isDrafts || (isDrafts === '1') === (auditStatusOf(work) === AUDIT.draft)) &&
      (!auditStatus || auditStatus === auditStatusOf(work)),
  );
  return newestFirst(found).map((work) => publicationRow(context, work));
}

export const countDrafts = ({ unlisted }: Records, { userId }: User) =>
  Object.values(unlisted)
    .flat()
    .filter((work) => work.offerUserId === userId && auditStatusOf(work) === AUDIT.draft).length;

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
  const lists = { 1: visibleArticles(records), 2: records.courses, 3: records.packages };
  const all: Work[] = entryOf(lists, type) ?? [];
  return all.map(relatedItem).filter(({ name }) => name.includes(words.trim()));
}

/** Publishing an article or a package needs at least three. */
function checkLabels(names: string[], needsThree: boolean) {
  const labels = [...new Set(names)].filter(Boolean);
  if (labels.length > 6) refuse('最多添加6个标签');
  return needsThree && labels.length < 3 ? refuse('最少选择三个标签') : labels;
}

/** Labels that were sent as records. */
export const readLabels = (sent?: Sent<LabelRecord[]>, needsThree = false) =>
  checkLabels(
    listOf(sent).map(({ labelName }) => textOf(labelName)),
    needsThree,
  );

/** Labels that were sent joined by ",". */
export const splitLabels = (sent: unknown, needsThree = true) =>
  checkLabels(textOf(sent).split(','), needsThree);

/** The related items that an editor has sent, for `Submission.related`. */
export function readRelated(sent: Sent<Partial<RelatedIds>>): Submission['related'] {
  const ids = (list?: Sent<unknown[]>) =>
    listOf(list).length > 3 ? refuse('相关内容每类最多3条') : listOf(list).map(textOf);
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
