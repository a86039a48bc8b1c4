import type { RelatedGoods } from '../src/services/goods';
import { activityRow } from './activity';
import { type Handlers, refuse } from './call';
import { courseRow, informationRow, packageRow, withAdverts } from './rows';

interface Labelled {
  labels: string[];
}

/** What shares a label, the closest first. */
const close = <Item extends Labelled>(items: Item[], to: Labelled) =>
  items
    .map((item) => ({ item, shared: item.labels.filter((label) => to.labels.includes(label)).length }))
    .filter(({ item, shared }) => shared && item !== (to as unknown))
    .sort((a, b) => b.shared - a.shared)
    .map(({ item }) => item);

export const goods: Handlers = {
  'GET /goods/relatedGoods': (call): RelatedGoods => {
    const { records, text } = call;
    const { courses, packages, information, activities } = records;
    const id = text('goodsId');
    const asked =
      (text('goodsType') === '1' && courses.find(({ courseId }) => courseId === id)) ||
      (text('goodsType') === '2' && packages.find(({ comboId }) => comboId === id)) ||
      (text('goodsType') === '3' && information.find(({ informationId }) => informationId === id)) ||
      refuse('该内容不存在或已下架');
    const read = information.filter(({ informationType, refusal }) => informationType !== '2' && !refusal);
    const near = close(courses, asked).slice(0, 8);
    return {
      courseList: withAdverts(
        records,
        near.map((one) => courseRow(records, one)),
      ),
      comboList: withAdverts(
        records,
        close(packages, asked)
          .slice(0, 6)
          .map((one) => packageRow(records, one)),
        1,
      ),
      inforList: withAdverts(
        records,
        close(read, asked)
          .slice(0, 8)
          .map((one) => informationRow(records, one)),
        2,
      ),
      activList: close(activities, asked)
        .slice(0, 3)
        .map((one) => activityRow(call, one)),
      relationInfo: text('goodsType') === '3' ? near.slice(0, 1).map((one) => courseRow(records, one)) : [],
    };
  },
};
