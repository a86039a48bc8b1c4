import { type Context, refuse } from '../core/call';
import { MINUTE, parseTime } from '../core/time';
import type { Records } from '../records';
import type { User } from '../records/users';
import { findReadable, isPublic } from './review';

const notFound = () => refuse('该内容不存在或已下架');

export const requireInformation = ({ information }: Records, id: string) =>
  information.find(({ informationId }) => informationId === id) ?? notFound();

/** `type` is 1 course, 2 package, 3 article or 4 Watch video. */
export function requireItem(records: Records, type: string, id: string) {
  if (type === '1') return records.courses.find(({ courseId }) => courseId === id) ?? notFound();
  if (type === '2') return records.packages.find(({ comboId }) => comboId === id) ?? notFound();
  return type === '3' || type === '4' ? requireInformation(records, id) : notFound();
}

/** Like `requireItem`, but an author also gets work that isn't public, to preview it. */
export function readableItem(context: Context, type: string, id: string) {
  const table = type === '1' ? 'courses' : type === '2' ? 'packages' : 'information';
  return findReadable(context, table, id) ?? notFound();
}

/** Articles, notes and Watch videos, without those taken down. */
export const visibleInformation = ({ information }: Records) => information.filter(({ refusal }) => !refusal);

export const visibleArticles = (records: Records) =>
  visibleInformation(records).filter(({ informationType }) => informationType !== '2');

export const visibleVideos = (records: Records) =>
  visibleInformation(records).filter(({ informationType }) => informationType === '2');

/** Counts a view, unless authors open their own unlisted work. */
export function openInformation(context: Context, id: string) {
  const item = findReadable(context, 'information', id) ?? notFound();
  if (item.refusal) refuse(item.refusal);
  if (isPublic(item)) item.watchCount += 1;
  return item;
}

/** Includes subcategories, whose ids begin with their parent's. */
export const inCategory = <Item extends { categoryId: string }>(items: Item[], id: string) =>
  items.filter(({ categoryId }) => categoryId.startsWith(id));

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

export function startTrial({ courses }: Records, { hidden }: User, id: string) {
  if (!courses.some(({ courseId }) => courseId === id)) refuse('该课程不存在');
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
