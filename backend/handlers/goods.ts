/*
 * Answers the goods lists: recommendations, search, related items and what the user owns. Handlers
 * choose records, order them through domain functions, map them to rows, and then page or slice
 * the result. Adverts are mixed in after paging on one route and before it on another, which
 * decides whether they count towards the page. The random choices use the call's own `random`.
 */
import type * as services from '@/services/goods';
import type { Handlers } from '../core/call';
import { withAdverts } from '../domain/adverts';
import {
  mostWatchedFirst,
  newestFirst,
  readableItem,
  visibleArticles,
  visibleInformation,
} from '../domain/catalogue';
import { myCourses, myPackages } from '../domain/myGoods';
import { ownershipsOf } from '../domain/ownership';
import { mostSimilar, randomSample, recommendedGoods } from '../domain/recommendations';
import { relatedGoods } from '../domain/related';
import {
  comboRow,
  foundGoods,
  goodsRow,
  informationItem,
  relatedCourse,
  relatedInformation,
  relatedPackage,
} from '../domain/rows';
import { search } from '../domain/search';

/** The `limit` that the sections of Discover ask for. Sections contain adverts; the full lists don't. */
const SECTION_SIZE = 8;

export const goods: Handlers<typeof services> = {
  'GET /goods/apiGoodsRecomdListPage': (call) => {
    // Type 6 lists information instead of goods and returns early, without adverts.
    const { records, text, page } = call;
    const type = text('recommendType');
    if (type === '6') {
      return page(mostWatchedFirst(visibleInformation(records)).map((one) => informationItem(records, one)));
    }
    // Paging comes before the adverts, so `total` describes the goods alone and a section can hold
    // more rows than its limit.
    const { rows, total } = page(recommendedGoods(call, type).map(goodsRow));
    // The limit is the only sign of a section here: a full list that asked for 8 rows would get
    // adverts too.
    const isSection = Number(text('limit')) === SECTION_SIZE;
    // Type 3 starts at advert offset 3, so sections of different types begin with different
    // offsets. In the full list `isAdvert: 0` stands before the spread, so a value in the row
    // itself would win.
    return {
      rows: isSection
        ? withAdverts(records, rows, { offset: Number(type), every: 5 })
        : rows.map((one) => ({ isAdvert: 0, ...one })),
      total,
    };
  },

  'GET /goods/goodsRecomdNew': (call) => {
    const type = call.text('recommendType');
    // No paging here: the answer is at most 8 rows, and the type only decides under which key they
    // are returned.
    const rows = recommendedGoods(call, type).slice(0, SECTION_SIZE).map(goodsRow);
    return type === '3' ? { handpickRecomdList: rows } : { aiRecomdList: rows };
  },

  'GET /goods/highlights2': ({ records }) => {
    const newest = newestFirst(visibleInformation(records)).slice(0, 12);
    return withAdverts(
      records,
      newest.map((one) => informationItem(records, one)),
      { offset: 1, every: 5 },
    );
  },

  'GET /goods/goodsRecomdGoodsListPage': (call) => {
    const { records, text, page } = call;
    const item = readableItem(call, text('goodsType'), text('goodsId'));
    // Only courses have a `courseId`, so that key tells the two kinds apart in the mixed list. The
    // package branch adds `originalPrice` itself, divided by 100: a stored 9900 is sent as 99.
    return page(
      mostSimilar([...records.courses, ...records.packages], item).map((one) => ({
        goodsPicUrl: one.picUrlList[0],
        goodsType: 'courseId' in one ? 1 : 2,
        ...('courseId' in one
          ? relatedCourse(records, one)
          : { ...relatedPackage(records, one), originalPrice: one.originalPrice / 100 }),
      })),
    );
  },

  // An empty type asks for everything.
  'GET /goods/myGoodsListPage': (call) => {
    const user = call.user();
    const type = call.text('goodsType');
    // Type 1 leaves packages only and type 2 leaves courses only, unlike
    // `goodsRecomdGoodsListPage`, where 1 marks a course. With any other value packages come
    // first, then courses.
    return call.page([
      ...(type === '2' ? [] : myPackages(call, user)),
      ...(type === '1' ? [] : myCourses(call, user)),
    ]);
  },

  'GET /goods/isHaveGoods': ({ records, user }) => {
    const { userId, hidden } = user();
    // `||` binds tighter than `?`, so this reads as (owned or given) ? 1 : 0. One given course is
    // enough for 1.
    return ownershipsOf(records, userId).length || hidden.givenCourses.length ? 1 : 0;
  },

  'GET /goods/moreCombos': ({ records, page }) =>
    page(records.packages.map(comboRow).map(({ comboId: goodsId, ...row }) => ({ goodsId, ...row }))),

  'GET /goods/relevantInfors': ({ records, page }) =>
    page(visibleArticles(records).map((one) => relatedInformation(records, one))),

  'GET /goods/goodsListPage': ({ records, text, page }) => {
    // Each entry pairs the words to search, a title and a text of description and labels, with the
    // finished row.
    const all = [...records.packages, ...records.courses].map((one) => {
      const row = foundGoods(one);
      return { title: row.name, text: `${one.describes} ${one.labels.join(' ')}`, row };
    });
    // Adverts go in before paging here, so they take up places on the page and count in its total.
    return page(withAdverts(records, search(text('name'), all), { every: 5 }));
  },

  'GET /goods/guessWantToSee': ({ records, random }) => {
    // The sample is drawn before the offset, from the same generator. Swapping the two would
    // change the result for a fixed random sequence.
    const few = randomSample([...records.packages, ...records.courses], 6, random);
    return withAdverts(records, few.map(foundGoods), { offset: Math.floor(random() * 5) });
  },

  'GET /goods/relatedGoods': (call) =>
    relatedGoods(call, readableItem(call, call.text('goodsType'), call.text('goodsId'))),
};
