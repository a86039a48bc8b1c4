/*
 * Chooses and orders what the recommendation screens show. `chosen` puts courses and packages into
 * the order of the requested type, `varied` then moves repeated covers to the back, and `row`
 * gives both kinds one shape. Type 6 and the highlights show readable posts instead and skip these
 * steps. Adverts are mixed in last, after the list has been cut to size, so they don't take the
 * place of rows.
 */
import type { Goods } from '@/services/goods';
import type { Call, Handlers } from '../core/call';
import { withAdverts } from '../domain/rows';
import type { Course } from '../records/courses';
import type { Package } from '../records/packages';
import { count } from '../records/writing';
import { mixedRow, readable } from './information';

type Item = Course | Package;

/**
 * Tells the two kinds apart by the presence of `courseId`, as `row` does, so a package must never
 * gain a field of that name.
 */
const idOf = (item: Item) => ('courseId' in item ? item.courseId : item.comboId);

/** The first with each cover, then the others: the same picture twice looks like the same course. */
export function varied<One extends { picUrlList: string[] }>(items: One[]) {
  // A later entry in a Map replaces an earlier one, so the reversed list leaves the first item for
  // each cover. With covers A, A, B the result is A, B and then the second A.
  const first = new Map(items.toReversed().map((item) => [item.picUrlList[0], item]));
  const isFirst = (item: One) => first.get(item.picUrlList[0]) === item;
  return [...items.filter(isFirst), ...items.filter((item) => !isFirst(item))];
}

/** In an order that looks mixed and stays the same for these words. */
const shuffled = (items: Item[], words: string) =>
  items.toSorted((a, b) => count(`${words} ${idOf(a)}`, 0, 1000) - count(`${words} ${idOf(b)}`, 0, 1000));

/** The courses and packages of a list, the best first. */
function chosen({ records: { courses, packages }, signedIn, device, now }: Call, type: string): Item[] {
  const all = [...courses, ...packages];
  const picked = packages.filter(({ isHandpick }) => isHandpick === '1');
  // The lists are functions, so just the requested one is sorted.
  const lists: Record<string, () => Item[]> = {
    // The words hold the user's id, or the device for a visitor, so each gets an order of their
    // own that stays put from page to page.
    1: () => shuffled(all, `for ${signedIn?.userId ?? device}`),
    2: () => courses.toSorted((a, b) => b.watchCount - a.watchCount),
    // Four handpicked packages lead, then come the courses that any handpicked package requires,
    // and the remaining packages close the list.
    3: () => [
      ...picked.slice(0, 4),
      ...courses.filter(({ courseId }) => picked.some(({ requiredIds }) => requiredIds.includes(courseId))),
      ...picked.slice(4),
    ],
    // The words are the date without the time, so the order is the same for everyone and changes
    // once a day.
    4: () => shuffled(all, new Date(now).toDateString()),
    7: () => all.toSorted((a, b) => b.createTime.localeCompare(a.createTime)),
  };
  // An unknown type gets list 1 instead of an error.
  return varied((lists[type] ?? lists[1]!)());
}

/**
 * A package's price goes from cents to yuan, 1990 becoming 19.9. A course shows its number of
 * views and carries no price.
 */
const row = (item: Item): Goods => ({
  goodsId: idOf(item),
  goodsType: 'courseId' in item ? 1 : 2,
  goodsName: 'courseId' in item ? item.courseName : item.comboName,
  goodsPicUrl: item.picUrlList[0],
  describes: item.describes,
  ...('courseId' in item
    ? { watchCount: item.watchCount }
    : { comboTemplatePrice: item.comboTemplatePrice / 100 }),
});

/** How many rows the first screens ask for; their sections have adverts, lists of their own have none. */
const SECTION = '8';

export const recommended: Handlers = {
  'GET /goods/apiGoodsRecomdListPage': (call) => {
    const { records, text, page } = call;
    const type = text('recommendType');
    if (type === '6') {
      const hot = readable(records).toSorted((a, b) => b.watchCount - a.watchCount);
      return page(hot.map((one) => mixedRow(records, one)));
    }
    // Paged before the adverts are added, so `total` counts courses and packages alone and the
    // page limits stay true.
    const { rows, total } = page(chosen(call, type).map(row));
    const isSection = text('limit') === SECTION;
    return {
      rows: isSection
        ? withAdverts(records, rows, Number(type), 5)
        : rows.map((one) => ({ isAdvert: 0, ...one })),
      total,
    };
  },

  'GET /goods/goodsRecomdNew': (call) => {
    const type = call.text('recommendType');
    const rows = chosen(call, type).slice(0, 8).map(row);
    return type === '3' ? { handpickRecomdList: rows } : { aiRecomdList: rows };
  },

  'GET /goods/highlights2': ({ records }) => {
    // `toSorted` returns a new array, which leaves the order of the stored posts alone.
    const newest = readable(records).toSorted((a, b) => b.createTime.localeCompare(a.createTime));
    return withAdverts(
      records,
      newest.slice(0, 12).map((one) => mixedRow(records, one)),
      1,
      5,
    );
  },
};
