import type { FoundGoods, RelatedGoods } from '@/services/goods';
import { type Call, type Handlers, refuse } from '../core/call';
import { courseRow, informationRow, packageRow, withAdverts } from '../domain/rows';
import { close, type Labelled, search, some } from '../domain/search';
import type { Records } from '../records';
import type { Course } from '../records/courses';
import type { Package } from '../records/packages';
import { activityRow } from './activity';
import { comboRow } from './combo';

const foundCourse = ({ courseId, courseName, picUrlList, watchCount }: Course): FoundGoods => ({
  id: courseId,
  type: 1,
  name: courseName,
  picUrl: picUrlList[0],
  watchCount,
});

const foundPackage = ({ comboId, comboName, picUrlList, ...combo }: Package): FoundGoods => ({
  id: comboId,
  type: 2,
  name: comboName,
  picUrl: picUrlList[0],
  labelName: combo.labels[0],
  comboTemplatePrice: combo.comboTemplatePrice / 100,
});

/** The course (1), the package (2) or the article (3) that something shall go with. */
function askedFor({ records: { courses, packages, information }, text }: Call) {
  const [id, type] = [text('goodsId'), text('goodsType')];
  return (
    (type === '1' && courses.find(({ courseId }) => courseId === id)) ||
    (type === '2' && packages.find(({ comboId }) => comboId === id)) ||
    (type === '3' && information.find(({ informationId }) => informationId === id)) ||
    refuse('该内容不存在或已下架')
  );
}

const articles = ({ information }: Records) =>
  information.filter(({ informationType, refusal }) => informationType !== '2' && !refusal);

export const goods: Handlers = {
  'GET /goods/goodsRecomdGoodsListPage': (call) => {
    const { records, page } = call;
    const near = close([...records.courses, ...records.packages], askedFor(call));
    return page(
      near.map((one) => ({
        ...('courseId' in one ? courseRow(records, one) : packageRow(records, one)),
        goodsPicUrl: one.picUrlList[0],
        originalPrice: 'originalPrice' in one ? one.originalPrice / 100 : undefined,
      })),
    );
  },

  'GET /goods/moreCombos': ({ records, page }) =>
    page(records.packages.map(comboRow).map(({ comboId: goodsId, ...row }) => ({ goodsId, ...row }))),

  'GET /goods/relevantInfors': ({ records, page }) =>
    page(articles(records).map((one) => informationRow(records, one))),

  'GET /goods/goodsListPage': ({ records, text, page }) => {
    const found = search(text('name'), [
      ...records.packages.map((one) => ({
        title: one.comboName,
        text: `${one.describes} ${one.labels.join(' ')}`,
        row: foundPackage(one),
      })),
      ...records.courses.map((one) => ({
        title: one.courseName,
        text: `${one.describes} ${one.labels.join(' ')}`,
        row: foundCourse(one),
      })),
    ]);
    return page(withAdverts(records, found, 0, 5));
  },

  'GET /goods/guessWantToSee': ({ records, random }) => {
    const all = [...records.packages.map(foundPackage), ...records.courses.map(foundCourse)];
    return withAdverts(records, some(all, 6, random), Math.floor(random() * 5));
  },

  'GET /goods/relatedGoods': (call): RelatedGoods => {
    const { records, text } = call;
    const { courses, packages, activities } = records;
    const asked = askedFor(call);
    const near = <Item extends Labelled, Row>(
      items: Item[],
      count: number,
      row: (all: Records, item: Item) => Row,
    ) =>
      close(items, asked)
        .slice(0, count)
        .map((item) => row(records, item));

    return {
      courseList: withAdverts(records, near(courses, 8, courseRow)),
      comboList: withAdverts(records, near(packages, 6, packageRow), 1),
      inforList: withAdverts(records, near(articles(records), 8, informationRow), 2),
      activList: near(activities, 3, (_, one) => activityRow(call, one)),
      relationInfo: text('goodsType') === '3' ? near(courses, 1, courseRow) : [],
    };
  },
};
