import type * as services from '@/services/goods';
import type { Handlers } from '../core/call';
import { activityRow } from '../domain/activities';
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
import { chosenFirst } from '../domain/publications';
import { mostSimilar, randomSample, recommendedGoods } from '../domain/recommendations';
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
    const { records, text, page } = call;
    const type = text('recommendType');
    if (type === '6') {
      return page(mostWatchedFirst(visibleInformation(records)).map((one) => informationItem(records, one)));
    }
    const { rows, total } = page(recommendedGoods(call, type).map(goodsRow));
    const isSection = Number(text('limit')) === SECTION_SIZE;
    return {
      rows: isSection
        ? withAdverts(records, rows, Number(type), 5)
        : rows.map((one) => ({ isAdvert: 0, ...one })),
      total,
    };
  },

  'GET /goods/goodsRecomdNew': (call) => {
    const type = call.text('recommendType');
    const rows = recommendedGoods(call, type).slice(0, SECTION_SIZE).map(goodsRow);
    return type === '3' ? { handpickRecomdList: rows } : { aiRecomdList: rows };
  },

  'GET /goods/highlights2': ({ records }) => {
    const newest = newestFirst(visibleInformation(records)).slice(0, 12);
    return withAdverts(
      records,
      newest.map((one) => informationItem(records, one)),
      1,
      5,
    );
  },

  'GET /goods/goodsRecomdGoodsListPage': (call) => {
    const { records, text, page } = call;
    const item = readableItem(call, text('goodsType'), text('goodsId'));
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
    const [user, type] = [call.user(), call.text('goodsType')];
    return call.page([
      ...(type === '2' ? [] : myPackages(call, user)),
      ...(type === '1' ? [] : myCourses(call, user)),
    ]);
  },

  'GET /goods/isHaveGoods': ({ records, user }) => {
    const { userId, hidden } = user();
    return ownershipsOf(records, userId).length || hidden.givenCourses.length ? 1 : 0;
  },

  'GET /goods/moreCombos': ({ records, page }) =>
    page(records.packages.map(comboRow).map(({ comboId: goodsId, ...row }) => ({ goodsId, ...row }))),

  'GET /goods/relevantInfors': ({ records, page }) =>
    page(visibleArticles(records).map((one) => relatedInformation(records, one))),

  'GET /goods/goodsListPage': ({ records, text, page }) => {
    const all = [...records.packages, ...records.courses].map((one) => {
      const row = foundGoods(one);
      return { title: row.name, text: `${one.describes} ${one.labels.join(' ')}`, row };
    });
    return page(withAdverts(records, search(text('name'), all), 0, 5));
  },

  'GET /goods/guessWantToSee': ({ records, random }) => {
    const few = randomSample([...records.packages, ...records.courses], 6, random);
    return withAdverts(records, few.map(foundGoods), Math.floor(random() * 5));
  },

  'GET /goods/relatedGoods': (call) => {
    const { records, text } = call;
    const item = readableItem(call, text('goodsType'), text('goodsId'));
    const courses = chosenFirst(records, item, 'courses', mostSimilar(records.courses, item)).map((one) =>
      relatedCourse(records, one),
    );
    const packages = chosenFirst(records, item, 'packages', mostSimilar(records.packages, item)).map((one) =>
      relatedPackage(records, one),
    );
    const articles = chosenFirst(
      records,
      item,
      'information',
      mostSimilar(visibleArticles(records), item),
    ).map((one) => relatedInformation(records, one));
    const linked = records.courses
      .filter(({ courseId }) => 'linkedCourseId' in item && item.linkedCourseId === courseId)
      .map((one) => relatedCourse(records, one));
    const activities = mostSimilar(records.activities, item).map((one) => activityRow(call, one));
    return {
      courseList: withAdverts(records, courses.slice(0, 8)),
      comboList: withAdverts(records, packages.slice(0, 6), 1),
      inforList: withAdverts(records, articles.slice(0, 8), 2),
      activList: activities.slice(0, 3),
      relationInfo: text('goodsType') === '3' ? (linked.length ? linked : courses.slice(0, 1)) : [],
    };
  },
};
