/*
 * Lets a creator compose a package, in either of two ways. The newer routes keep a draft on the
 * server: it is started from a template, its courses are changed one request at a time, and its
 * details are saved last. The older routes offer lists of courses and then receive the whole
 * package at once. Routes that work on an existing draft fetch it through `draftOf`, and the rules
 * themselves are applied by the domain functions.
 */
import type * as collect from '@/services/collect';
import type * as combo from '@/services/combo';
import type * as course from '@/services/course';
import type * as goodsOrder from '@/services/goodsOrder';
import { type Call, type Handlers, refuse } from '../core/call';
import { inCategory } from '../domain/catalogue';
import {
  addCourse,
  courseRow,
  courseRows,
  coursesFrom,
  editRecord,
  removeCourse,
  requireCourseType,
  requireDraft,
  saveDraft,
  saveWholePackage,
  SOURCE,
  startDraft,
  templateRow,
  wholePackage,
} from '../domain/packageAuthoring';
import type { Course } from '../records/courses';

/**
 * Hands the caller and the id to `requireDraft` together, so a draft is looked up for the user who
 * asks and not by its id alone.
 */
const draftOf = ({ records, user, text }: Call<'comboId'>) => requireDraft(records, user(), text('comboId'));

/**
 * A course matches if its name or one of its labels contains the words. Surrounding spaces are
 * ignored, and blank words match every course.
 */
const matching = (courses: Course[], words: string) =>
  courses.filter(({ courseName, labels }) =>
    [courseName, ...labels].some((text) => text.includes(words.trim())),
  );

/**
 * Takes the source first and returns the handler, so the four routes below differ in nothing but
 * where their courses come from.
 */
const listFrom = (source: string) => (call: Call<never>) =>
  call.page(coursesFrom(call, call.user(), source).map((one) => courseRow(call.records, one)));

export const packageAuthoring: Handlers<typeof collect & typeof combo & typeof course & typeof goodsOrder> = {
  'GET /combo/list': ({ records, text }) =>
    records.packageTemplates.filter(({ name }) => name.includes(text('name'))).map(templateRow),
  'GET /combo/addNew': (call) => startDraft(call, call.user(), call.text('comboTemplateId')),
  'GET /combo/updateInfo': (call) => editRecord(call.records, draftOf(call)),
  'POST /combo/updateNew': (call) => saveDraft(call, call.user(), call.body),

  // Courses that the draft holds as the other type can't be added, so they aren't offered.
  'GET /course/addComboCourseListPage': (call) => {
    const { records, text } = call;
    const draft = draftOf(call);
    // `list` and `other` are the names of the draft's two course lists: the one for the requested
    // type and its opposite.
    const { list, other } = requireCourseType(text('courseType'));
    const offered = inCategory(coursesFrom(call, call.user(), text('searchType')), text('categoryId'));
    // Filtering comes before paging; the other way round, pages would have gaps and the total
    // would count courses that aren't offered.
    return call.page(
      matching(offered, text('searchName'))
        .filter(({ courseId }) => !draft[other].includes(courseId))
        .map((one) => ({
          ...courseRow(records, one),
          isChecked: Number(draft[list].includes(one.courseId)),
        })),
    );
  },

  'GET /combo/comboCourseListByType': (call) => {
    // The ids come from the draft itself, which is why each row can be marked as checked without a
    // test.
    const ids = draftOf(call)[requireCourseType(call.text('courseType')).list];
    return courseRows(call.records, ids).map((row) => ({ ...row, isChecked: 1 }));
  },

  'POST /combo/updateComboCourse': (call) => {
    const { records, text } = call;
    // The draft is fetched before the operation is looked at, so its refusals come first, even for
    // an unknown operation.
    const draft = draftOf(call);
    if (text('operationsType') === '1') addCourse(records, draft, text('courseType'), text('courseId'));
    else if (text('operationsType') === '2') removeCourse(draft, text('courseType'), text('courseId'));
    else refuse('操作类型不正确');
    // Read from the same draft object after the change, so the count is the new one: removing one
    // of two required courses answers 1. It depends on `addCourse` and `removeCourse` changing the
    // draft in place.
    return draft[requireCourseType(text('courseType')).list].length;
  },

  // The older screens choose the courses on the phone, and send the package in one request.
  'GET /course/comboRecommendList': listFrom(SOURCE.recommended),
  'GET /goods/order/buyCourseListPage': listFrom(SOURCE.bought),
  'GET /collect/comboMyCourseListPage': listFrom(SOURCE.collected),
  'GET /course/comboMyListPage': listFrom(SOURCE.own),
  'GET /course/chargePage': ({ records, text, page }) =>
    page(matching(records.courses, text('courseName')).map((one) => courseRow(records, one))),
  'GET /combo/comboUpdateInfo': (call) => wholePackage(call.records, draftOf(call)),
  'POST /combo/add': (call) => saveWholePackage(call, call.user(), call.body),
  'POST /combo/update': (call) => saveWholePackage(call, call.user(), call.body, call.text('comboId')),
};
