/*
 * Recommends content related to a course, package or article. The asked item is looked up by its
 * type and id, and its labels then rank the candidates of each list by how many they share. The
 * best few are turned into rows, and three of the lists also pass through the adverts.
 */
import type { RelatedGoods } from '../src/services/goods';
import { activityRow } from './activity';
import { type Handlers, refuse } from './call';
import type { Records } from './records';
import { courseRow, informationRow, packageRow, withAdverts } from './rows';

interface Labelled {
  labels: string[];
}

/** What shares most labels comes first. */
function close<Item extends Labelled>(items: Item[], to: Labelled) {
  const shared = (item: Item) => item.labels.filter((label) => to.labels.includes(label)).length;
  // Filtering copies the array, so sorting does not reorder the records. Items with equal counts
  // keep their order, and those sharing no label still follow at the end.
  return items.filter((item) => item !== to).sort((a, b) => shared(b) - shared(a));
}

export const goods: Handlers = {
  'GET /goods/relatedGoods': (call): RelatedGoods => {
    const { records, text } = call;
    const { courses, packages, information, activities } = records;
    const [id, type] = [text('goodsId'), text('goodsType')];
    // A type that does not match gives false and a failed search gives undefined, so both fall
    // through to the refusal.
    const asked =
      (type === '1' && courses.find(({ courseId }) => courseId === id)) ||
      (type === '2' && packages.find(({ comboId }) => comboId === id)) ||
      (type === '3' && information.find(({ informationId }) => informationId === id)) ||
      refuse('该内容不存在或已下架');
    const near = <Item extends Labelled, Row>(
      items: Item[],
      count: number,
      row: (all: Records, item: Item) => Row,
    ) =>
      close(items, asked)
        .slice(0, count)
        .map((item) => row(records, item));

    const read = information.filter(({ informationType, refusal }) => informationType !== '2' && !refusal);
    return {
      courseList: withAdverts(records, near(courses, 8, courseRow)),
      comboList: withAdverts(records, near(packages, 6, packageRow), 1),
      inforList: withAdverts(records, near(read, 8, informationRow), 2),
      activList: near(activities, 3, (_, one) => activityRow(call, one)),
      relationInfo: type === '3' ? near(courses, 1, courseRow) : [],
    };
  },
};
