import type { Category } from '@/services/homePage';
import { type Context, entryOf, refuse } from '../core/call';
import { MINUTE, parseTime } from '../core/time';
import type { Records } from '../records';
import { POST_TYPE } from '../records/information';
import type { User } from '../records/users';
import { findCourse, refuseMissingItem, TABLE_OF_TYPE } from './items';
import { findReadable, isPublic } from './review';

/** Like `requireItem`, but an author also gets work that isn't public, to preview it. */
export function readableItem(context: Context, type: string, id: string) {
  const table = entryOf(TABLE_OF_TYPE, type) ?? 'information';
  return findReadable(context, table, id) ?? refuseMissingItem();
}

/** Articles, notes and Watch videos, without those taken down. */
export const visibleInformation = ({ information }: Records) => information.filter(({ refusal }) => !refusal);

export const visibleArticles = (records: Records) =>
  visibleInformation(records).filter(({ informationType }) => informationType !== POST_TYPE.video);

export const visibleVideos = (records: Records) =>
  visibleInformation(records).filter(({ informationType }) => informationType === POST_TYPE.video);

/** Counts a view, unless authors open their own unlisted work. */
export function openInformation(context: Context, id: string) {
  const item = findReadable(context, 'information', id) ?? refuseMissingItem();
  if (item.refusal) refuse(item.refusal);
  if (isPublic(item)) item.watchCount += 1;
  return item;
}

/** Includes subcategories, whose ids begin with their parent's. */
export const inCategory = <Item extends { categoryId: string }>(items: Item[], id: string) =>
  items.filter(({ categoryId }) => categoryId.startsWith(id));

const flatten = (tree?: Category[] | null): Category[] =>
  tree?.flatMap((one) => [one, ...flatten(one.children)]) ?? [];

/** Empty for an id that is nowhere in the tree. */
export const categoryNameOf = (tree: Category[], id: string) =>
  flatten(tree).find(({ categoryId }) => categoryId === id)?.categoryName ?? '';

export const newestFirst = <Item extends { createTime: string }>(items: Item[]) =>
  items.toSorted((a, b) => b.createTime.localeCompare(a.createTime));

export const mostWatchedFirst = <Item extends { watchCount: number }>(items: Item[]) =>
  items.toSorted((a, b) => b.watchCount - a.watchCount);

/** Every label in the catalogue, the most used first. */
export function popularLabels({ information, courses, packages }: Records) {
  const counts = new Map<string, number>();
  for (const label of [...information, ...courses, ...packages].flatMap(({ labels }) => labels)) {
    counts.set(label, (counts.get(label) ?? 0) + 1);
  }
  return [...counts].sort(([, a], [, b]) => b - a).map(([label]) => label);
}

export function startTrial(records: Records, { hidden }: User, id: string) {
  if (!findCourse(records, id)) refuse('该课程不存在');
  if (!hidden.trials) refuse('您当前无试看次数');
  hidden.trials -= 1;
  if (!hidden.triedCourses.includes(id)) hidden.triedCourses.push(id);
}

const WELCOME_COURSE = '2601';

/** Gives a course to a user who has just registered with a phone; true only the first time. */
export function grantWelcomeCourse({ signedIn, now }: Context) {
  if (!signedIn?.phoneNo || now - parseTime(signedIn.hidden.createTime) > MINUTE) return false;
  const { givenCourses } = signedIn.hidden;
  if (givenCourses.includes(WELCOME_COURSE)) return false;
  givenCourses.push(WELCOME_COURSE);
  return true;
}
