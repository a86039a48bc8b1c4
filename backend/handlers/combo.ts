/*
 * Serves packages to readers and to the people who put them together. The reading requests filter
 * or rank `records.packages` and turn the results into rows, while details and course choices
 * first pass through `readablePackage`. Authoring works on a draft: `/combo/addNew` starts one,
 * the course requests change its lists, and `/combo/updateNew` saves it. The whole-package
 * requests do the same job in a single save.
 */
import type * as services from '@/services/combo';
import { type Handlers, refuse } from '../core/call';
import { withAdverts } from '../domain/adverts';
import { redeemPackage } from '../domain/codes';
import { packagesWith, playCatalogue } from '../domain/courses';
import { requireCourse } from '../domain/items';
import {
  addCourse,
  courseRows,
  editRecord,
  removeCourse,
  requireCourseType,
  saveDraft,
  saveWholePackage,
  startDraft,
  templateRow,
  wholePackage,
} from '../domain/packageAuthoring';
import {
  electivesOf,
  nextReplacement,
  packageChoice,
  packageCourses,
  packageDetails,
  readablePackage,
} from '../domain/packages';
import { distinctCoversFirst, mostSimilar } from '../domain/recommendations';
import { deleteWork } from '../domain/review';
import { comboRow, publisher } from '../domain/rows';
import { requestedDraft, listPublications } from '../requests';

/**
 * The label list uses only the first label of each package and numbers the distinct ones from 1:
 * packages labelled [a, b], [a] and [c] give a = 1 and c = 2. These ids are positions, so they
 * shift when the packages change, which is why filtering goes by text. `/combo/add` and
 * `/combo/update` share one save function, and the `comboId` argument is what makes it an update.
 */
export const combo: Handlers<typeof services> = {
  'GET /combo/exchangeCombo': (call) => redeemPackage(call, call.user(), call.text('redeemCode')),

  'GET /combo/labelList': ({ records }) =>
    [...new Set(records.packages.flatMap(({ labels }) => labels.slice(0, 1)))].map((label, index) => ({
      id: index + 1,
      label,
    })),

  // Despite its name, `labelIds` is the text of one label.
  'GET /combo/listPage': ({ records, text, page }) => {
    const label = text('labelIds');
    // A blank label keeps every package. Filtering comes before paging, so `total` counts the
    // matches only.
    return page(records.packages.filter(({ labels }) => !label || labels.includes(label)).map(comboRow));
  },

  'GET /combo/companyListPage': ({ records, page }) =>
    page(distinctCoversFirst(records.packages.filter(({ labels }) => labels.includes('企业'))).map(comboRow)),

  // Hand-picked packages come first.
  'GET /combo/recommendedCombos': ({ records, page }) => {
    // `isHandpick` is text, so comparing b with a puts '1' before '0'. The sort is stable, which
    // leaves equal packages in their stored order, and `toSorted` copies, so the shared records
    // aren't reordered.
    const { rows, total } = page(
      records.packages.toSorted((a, b) => b.isHandpick.localeCompare(a.isHandpick)).map(comboRow),
    );
    // Adverts are added after paging, so they come on top of the page's packages and aren't
    // counted in `total`.
    return { rows: withAdverts(records, rows, { offset: 3, every: 5 }), total };
  },

  'GET /combo/comboCatalogNew': (call) => playCatalogue(call, call.text('comboId')),

  'GET /combo/containComboList': ({ records, text, page }) =>
    page(
      packagesWith(records, text('courseId')).map((combo) => ({
        ...comboRow(combo),
        ...publisher(records, combo.offerUserId),
        courseNum: combo.requiredIds.length + combo.electiveIds.length,
      })),
    ),

  'GET /combo/courseRecommendListPage': ({ records, text, page }) =>
    page(mostSimilar(records.packages, requireCourse(records, text('courseId'))).map(comboRow)),

  'GET /combo/list': ({ records, text }) =>
    records.packageTemplates.filter(({ name }) => name.includes(text('name'))).map(templateRow),

  'GET /combo/addNew': (call) => startDraft(call, call.user(), call.text('comboTemplateId')),

  'GET /combo/updateInfo': (call) => editRecord(call.records, requestedDraft(call)),

  'POST /combo/updateNew': (call) => saveDraft(call, call.user(), call.body),

  'GET /combo/comboCourseListByType': (call) => {
    // `requireCourseType` maps the sent type to the name of one of the draft's id lists, so
    // required and elective courses share this code.
    const ids = requestedDraft(call)[requireCourseType(call.text('courseType')).list];
    // The rows come from the draft itself, so they are all marked as chosen.
    return courseRows(call.records, ids).map((row) => ({ ...row, isChecked: 1 }));
  },

  'POST /combo/updateComboCourse': (call) => {
    const { text } = call;
    // Add and remove work directly on this draft, and nothing here saves it back.
    const draft = requestedDraft(call);
    // '1' adds and '2' removes. Any other value is refused instead of being taken for one of them.
    if (text('operationsType') === '1') addCourse(call, draft, text('courseType'), text('courseId'));
    else if (text('operationsType') === '2') removeCourse(draft, text('courseType'), text('courseId'));
    else refuse('操作类型不正确');
    // The list is read from the draft again after the change, so the answer is the new number of
    // courses of this type, whether the list was changed in place or replaced.
    return draft[requireCourseType(text('courseType')).list].length;
  },

  // The older screens choose the courses on the phone, and send the package in one request.
  'GET /combo/comboUpdateInfo': (call) => wholePackage(call.records, requestedDraft(call)),

  'POST /combo/add': (call) => saveWholePackage(call, call.user(), call.body),

  'POST /combo/update': (call) => saveWholePackage(call, call.user(), call.body, call.text('comboId')),

  'GET /combo/details': (call) =>
    packageDetails(call, readablePackage(call, call.text('comboId')), call.text('activGoodsId')),

  'GET /combo/comboCourse': (call) => packageCourses(call, readablePackage(call, call.text('comboId'))),

  'GET /combo/comboCourseList': (call) => packageChoice(call, readablePackage(call, call.text('comboId'))),

  'GET /combo/electiveList': (call) =>
    electivesOf(call.records, readablePackage(call, call.text('comboId')), call.text('categoryId')),

  'POST /combo/courseReplace': (call) =>
    nextReplacement(
      call,
      readablePackage(call, call.text('comboId')),
      call.text('oldCourseId'),
      call.text('newCourseId'),
    ),

  'GET /combo/myListPage': listPublications('packages'),

  'GET /combo/del': ({ records, user, text }) => deleteWork(records, user(), 'packages', text('comboId')),
};
