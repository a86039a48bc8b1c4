import { type Context, entryOf } from '../core/call';
import { formatDate } from '../core/time';
import type { Course } from '../records/courses';
import type { Package } from '../records/packages';
import { stableNumber } from '../records/seeding';
import { mostWatchedFirst, newestFirst } from './catalogue';

type Item = Course | Package;

export const randomSample = <One>(items: One[], count: number, random: () => number) =>
  items
    .map((item) => ({ item, rank: random() }))
    .sort((a, b) => a.rank - b.rank)
    .slice(0, count)
    .map(({ item }) => item);

/** The other items, those that share the most labels with `to` first. */
export function mostSimilar<One extends { labels: string[] }>(items: One[], to: { labels: string[] }) {
  const shared = (item: One) => item.labels.filter((label) => to.labels.includes(label)).length;
  return items.filter((item) => item !== to).sort((a, b) => shared(b) - shared(a));
}

/** Moves repeated covers to the end: the same picture twice looks like the same course. */
export function distinctCoversFirst<One extends { picUrlList: string[] }>(items: One[]) {
  const first = new Map(items.toReversed().map((item) => [item.picUrlList[0], item]));
  const isFirst = (item: One) => first.get(item.picUrlList[0]) === item;
  return [...items.filter(isFirst), ...items.filter((item) => !isFirst(item))];
}

/** The same `seed` gives the same order, so that pages don't overlap. */
function shuffled(items: Item[], seed: string) {
  const rank = (item: Item) =>
    stableNumber(`${seed} ${'courseId' in item ? item.courseId : item.comboId}`, 0, 1000);
  return items.toSorted((a, b) => rank(a) - rank(b));
}

/** `type` is 2 hot, 3 selected, 4 today's, 7 new; anything else is "for you". */
export function recommendedGoods(
  { records: { courses, packages }, signedIn, device, now }: Context,
  type: string,
) {
  const all = [...courses, ...packages];
  const picked = packages.filter(({ isHandpick }) => isHandpick === '1');
  const lists: Record<string, () => Item[]> = {
    2: () => mostWatchedFirst(courses),
    3: () => [
      ...picked.slice(0, 4),
      ...courses.filter(({ courseId }) => picked.some(({ requiredIds }) => requiredIds.includes(courseId))),
      ...picked.slice(4),
    ],
    4: () => shuffled(all, formatDate(now)),
    7: () => newestFirst(all),
  };
  return distinctCoversFirst(entryOf(lists, type)?.() ?? shuffled(all, `for ${signedIn?.userId ?? device}`));
}
