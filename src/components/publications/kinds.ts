import { type Code, sameCode } from '@/base/codes';
import type { EventName } from '@/base/events';
import { getComboDel, getPackComboMyListPage } from '@/services/combo';
import { getCourseMyListPage, getDelCourse } from '@/services/course';
import { getDeleteArticle, getInformationMyListPage, getMyArticleListPage } from '@/services/information';
import type { PublicationRow } from '@/services/publication';
import type { Answer, Page } from '@/services/request';
import { passes } from '@/shell/access';
import { toast } from '@/shell/feedback';
import { go } from '@/shell/go';
import { pageOf } from '@/shell/pageOf';
import { addedRow, setValue } from '@/shell/traces';
import { hasStatus, isGenerating } from './audit';

export type Kind = 'article' | 'note' | 'course' | 'package';

type Filter = [isDrafts: Code, userId: Code, auditStatus: Code];

interface Description {
  /** The kind's number for `CententModal`. */
  code: number;
  label: string;
  /** What a share calls it. */
  shareType: '文章' | '课程' | '套餐';
  list: (page: number, ...filter: Filter) => Promise<Answer<Page<PublicationRow>>>;
  remove: (id: Code) => Promise<Answer>;
  edit: (id: Code, row: PublicationRow) => void;
}

export const KINDS: Record<Kind, Description> = {
  article: {
    code: 1,
    label: '文章',
    shareType: '文章',
    list: (page, ...filter) => getMyArticleListPage(10, page, ...filter),
    remove: getDeleteArticle,
    edit: (id, row) =>
      go.open('EditArticle', { id, type: '普通', source: hasStatus(row, 'saved') ? '草稿箱' : undefined }),
  },
  note: {
    code: 2,
    label: '笔记',
    shareType: '文章',
    list: (page, ...filter) => getInformationMyListPage(10, page, ...filter),
    remove: getDeleteArticle,
    edit: (id, { auditStatus }) => go.open('SendEditNote', { auditStatus, id }),
  },
  course: {
    code: 3,
    label: '课程',
    shareType: '课程',
    list: (page, ...filter) => getCourseMyListPage(10, page, false, ...filter),
    remove: getDelCourse,
    edit: (courseId) => go.open('NewReleaseCourse', { courseId }),
  },
  package: {
    code: 4,
    label: '套餐',
    shareType: '套餐',
    list: (page, ...filter) => getPackComboMyListPage(10, page, false, ...filter),
    remove: getComboDel,
    edit: (comboId) => go.open('SelectTemplate', { comboId }),
  },
};

/** The kinds that have drafts; the server numbers them from 1 in this order. */
export const DRAFT_KINDS = ['article', 'course', 'package'] as const;

/** Each of these means that the creator's publications have changed. */
export const PUBLICATION_EVENTS: EventName[] = ['ChangeRefresh', 'ReloadCourse', 'ReloadPackage', 'NOTE'];

export const idOf = (row: PublicationRow) => row.informationId ?? row.courseId ?? row.comboId ?? '';
export const nameOf = (row: PublicationRow) => row.informationName ?? row.courseName ?? row.comboName ?? '';

const ownWorks = (kind: Kind) => pageOf(KINDS[kind].list(1, '', '', ''));

/** For `sendOnce`: the id of a new work or draft of this name. */
export const newWork = (kind: Kind, name: string) =>
  addedRow(
    () => ownWorks(kind),
    idOf,
    (row) => (nameOf(row) === name ? idOf(row) : undefined),
  );

/** For `sendOnce`: the id of a note's post. Publishing the note again replaces the post and moves it up. */
export const postedNote = {
  ...addedRow(
    () => ownWorks('note'),
    (row) => `${idOf(row)} ${row.createTime}`,
    idOf,
  ),
  isRepeatable: true,
};

/** For `sendOnce`: the id of a draft or rejected work, once it is submitted for review. */
export const submittedWork = (kind: Kind, id: Code) =>
  setValue(async () => {
    const row = (await ownWorks(kind)).find((one) => sameCode(idOf(one), id));
    return row && !hasStatus(row, 'saved', 'rejected') ? id : '';
  });

/** Opens a publication or a draft in its editor, if the user may publish. */
export function openEditor(kind: Kind, row: PublicationRow) {
  if (!passes('creator')) return;
  if (isGenerating(row)) toast('文章正在生成中请稍等');
  else KINDS[kind].edit(idOf(row), row);
}

/** Opens the page of a package, which drafts and rejected ones don't have. */
export function openPackage(row: PublicationRow) {
  if (hasStatus(row, 'saved', 'rejected')) return;
  go.open('PackageDetail', { comboId: idOf(row), auditStatus: row.auditStatus });
}
