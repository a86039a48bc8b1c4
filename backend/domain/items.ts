import { type Context, entryOf, refuse } from '../core/call';
import type { Records } from '../records';
import { POST_TYPE } from '../records/information';
import { ITEM_TYPE, type ItemRef } from '../records/items';

// Looking up courses, packages and posts.

export type Table = keyof Records['unlisted'];
export type Work<Of extends Table = Table> = Records['unlisted'][Of][number];

export const findCourse = ({ courses }: Records, id: string) =>
  courses.find(({ courseId }) => courseId === id);

/** In the order of `ids`, without those that are no longer public. */
export const findCourses = (records: Records, ids: string[]) =>
  ids.flatMap((id) => findCourse(records, id) ?? []);

export const requireCourse = (records: Records, id: string) =>
  findCourse(records, id) ?? refuse('该课程不存在或已下架');

/** Includes delisted packages, which their owners keep. */
export const findPackage = ({ packages, delisted }: Records, id: string) =>
  [...packages, ...delisted.packages].find(({ comboId }) => comboId === id);

/** A package that is on sale. */
export const requirePackage = ({ packages }: Records, id: string) =>
  packages.find(({ comboId }) => comboId === id) ?? refuse('该套餐不存在或已下架');

export function describeWork(work: Work): { table: Table; id: string; name: string } {
  if ('comboId' in work) return { table: 'packages', id: work.comboId, name: work.comboName };
  if ('informationId' in work)
    return { table: 'information', id: work.informationId, name: work.informationName };
  return { table: 'courses', id: work.courseId, name: work.courseName };
}

export const TABLE_OF_TYPE: Partial<Record<string, Table>> = {
  [ITEM_TYPE.course]: 'courses',
  [ITEM_TYPE.package]: 'packages',
  [ITEM_TYPE.article]: 'information',
  [ITEM_TYPE.video]: 'information',
};

export function itemTypeOf(work: Work) {
  if ('comboId' in work) return ITEM_TYPE.package;
  if ('courseId' in work) return ITEM_TYPE.course;
  return work.informationType === POST_TYPE.video ? ITEM_TYPE.video : ITEM_TYPE.article;
}

/** Public items only. */
export function findItem(records: Records, type: string, id: string): Work | undefined {
  const table = entryOf(TABLE_OF_TYPE, type);
  return table && records[table].find((work) => describeWork(work).id === id);
}

export const refuseMissingItem = () => refuse('该内容不存在或已下架');

export const requireItem = (records: Records, type: string, id: string) =>
  findItem(records, type, id) ?? refuseMissingItem();

const NOUNS = {
  [ITEM_TYPE.course]: '课程',
  [ITEM_TYPE.package]: '套餐',
  [ITEM_TYPE.article]: '文章',
  [ITEM_TYPE.video]: '视频',
};

/** What messages call it. */
export const nounOf = (work: Work) => NOUNS[itemTypeOf(work)];

/** What messages and awards show of an item; undefined once it has been deleted. */
export function describeItem(records: Records, { type, id }: ItemRef) {
  const work = findItem(records, type, id);
  return work && { ...work, type: itemTypeOf(work), noun: nounOf(work), name: describeWork(work).name };
}

const PAGES = {
  [ITEM_TYPE.course]: 'VideoDetail?courseId',
  [ITEM_TYPE.package]: 'PackageDetail?comboId',
  [ITEM_TYPE.article]: 'ArticleDetail?comboId',
  [ITEM_TYPE.video]: 'VideoListView?comboId',
};

/** A shared link opens the item in the web app. */
export const shareLinkOf = ({ origin }: Context, work: Work) =>
  `${origin}/${PAGES[itemTypeOf(work)]}=${describeWork(work).id}`;
