/*
 * Builds the suggestions shown below one item. Courses, packages and articles pass through the
 * same ranking against that item, then become rows through the helpers from `./rows`. The lists
 * are cut to length and get their adverts last, so the limits of 8, 6 and 8 count suggestions
 * before `withAdverts` runs.
 */
import type { RelatedGoods } from '@/services/goods';
import type { Context } from '../core/call';
import { activityRow } from './activities';
import { withAdverts } from './adverts';
import { visibleArticles } from './catalogue';
import { findCourse, type Table, type Work } from './items';
import { chosenFirst } from './publications';
import { mostSimilar } from './recommendations';
import { relatedCourse, relatedInformation, relatedPackage } from './rows';

/** What is shown below an item: its author's own choices, then what is most like it. */
export function relatedGoods(context: Context, item: Work): RelatedGoods {
  const { records } = context;
  // `mostSimilar` gives the order, and `chosenFirst` works on that result, so the author's choices
  // are applied to a list that is already ranked.
  const ranked = <Of extends Table>(table: Of, all: Work<Of>[]) =>
    chosenFirst(records, item, table, mostSimilar(all, item));
  const courses = ranked('courses', records.courses).map((one) => relatedCourse(records, one));
  const packages = ranked('packages', records.packages).map((one) => relatedPackage(records, one));
  const articles = ranked('information', visibleArticles(records)).map((one) =>
    relatedInformation(records, one),
  );
  const isPost = 'informationId' in item;
  const linked = isPost && findCourse(records, item.linkedCourseId ?? '');
  // A linked course takes the place of the top suggestion. `slice` keeps this an empty list when
  // there are no courses.
  const featured = linked ? [relatedCourse(records, linked)] : courses.slice(0, 1);
  return {
    courseList: withAdverts(records, courses.slice(0, 8)),
    comboList: withAdverts(records, packages.slice(0, 6), { offset: 1 }),
    inforList: withAdverts(records, articles.slice(0, 8), { offset: 2 }),
    activList: mostSimilar(records.activities, item)
      .slice(0, 3)
      .map((one) => activityRow(context, one)),
    relationInfo: isPost ? featured : [],
  };
}
