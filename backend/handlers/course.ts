/*
 * Serves course details, lists and quizzes, and the requests with which authors save or delete
 * their courses. Lists follow one pattern: choose the courses, filter them, shape them into cards
 * or rows, and page the result. Package authors get a special list that depends on their current
 * draft. Adding and updating a course share `saveCourse`, where the extra `courseId` marks an
 * update.
 */
import type * as services from '@/services/course';
import type { Handlers } from '../core/call';
import { withAdverts } from '../domain/adverts';
import { inCategory } from '../domain/catalogue';
import { deleteCourse, editorFields, saveCourse, saveQuiz } from '../domain/courseAuthoring';
import { answerSheet } from '../domain/courseQuizzes';
import { courseDetail } from '../domain/courses';
import { requireCourse } from '../domain/items';
import { COURSE_SOURCE, coursesFrom, requireCourseType, searchCourses } from '../domain/packageAuthoring';
import { distinctCoversFirst, randomSample } from '../domain/recommendations';
import { findReadable } from '../domain/review';
import { courseCard, courseRow } from '../domain/rows';
import { requireSuitable, teenCourses } from '../domain/teenMode';
import { historyRows } from '../domain/viewings';
import { requestedDraft, listCoursesFrom, listPublications } from '../requests';

export const course: Handlers<typeof services> = {
  'GET /course/detailsNew': (call) => {
    const { records, text, signedIn } = call;
    // This check runs before the lookup, so a course unsuitable for the user's mode is stopped
    // whoever published it.
    requireSuitable(signedIn, text('courseId'));
    // `findReadable` is tried first, and the general lookup is the fallback; an id that neither
    // finds is refused.
    const found = findReadable(call, 'courses', text('courseId')) ?? requireCourse(records, text('courseId'));
    // Without a login the right side is undefined, so a visitor isn't taken for the owner.
    const isOwn = found.offerUserId === signedIn?.userId;
    // Spreading `false` adds nothing, so other readers don't receive the editor's fields. For the
    // owner they come last and win over details of the same name.
    return { ...courseDetail(call, found), ...(isOwn && editorFields(records, found)) };
  },

  'GET /course/getCourseQuizDetil': (call) => answerSheet(call, call.text('courseId')),

  'GET /course/recentlyLookListPage': ({ records, user, page }) => page(historyRows(records, user().userId)),

  'GET /course/juvenileCoursePage': ({ records, text, page }) =>
    page(teenCourses(records, text('categoryId')).map(courseCard)),

  // A new batch every time.
  'GET /course/interestedList': ({ records, random, page }) => {
    // The sample is drawn first and then reordered, so similar covers are spread out within the 20
    // and not across all courses.
    const batch = distinctCoversFirst(randomSample(records.courses, 20, random));

    // Here adverts are added before paging, so they take up places on the page and count in the
    // total.
    return page(withAdverts(records, batch.map(courseCard)));
  },

  'GET /course/listPage': ({ records, text, page }) =>
    page(
      inCategory(records.courses, text('categoryId')).map((one) => ({
        ...courseCard(one),
        watchCount: one.watchCount,
      })),
    ),

  // Courses that the draft holds as the other type can't be added, so they aren't offered.
  'GET /course/addComboCourseListPage': (call) => {
    const { records, text } = call;
    const draft = requestedDraft(call);
    // `list` and `other` name the draft's two id lists: the one being filled and the opposite one.
    const { list, other } = requireCourseType(text('courseType'));
    // `searchType` picks the source of the courses, and the category then narrows it down.
    const offered = inCategory(coursesFrom(call, call.user(), text('searchType')), text('categoryId'));
    // Courses in the opposite list are removed before paging, so pages stay full and the total is
    // right. Those already in this list stay, with `isChecked` 1, so that they can be unticked.
    return call.page(
      searchCourses(offered, text('searchName'))
        .filter(({ courseId }) => !draft[other].includes(courseId))
        .map((one) => ({
          ...courseRow(records, one),
          isChecked: Number(draft[list].includes(one.courseId)),
        })),
    );
  },

  'GET /course/comboRecommendList': listCoursesFrom(COURSE_SOURCE.recommended),

  'GET /course/comboMyListPage': listCoursesFrom(COURSE_SOURCE.own),

  'GET /course/chargePage': ({ records, text, page }) =>
    page(searchCourses(records.courses, text('courseName')).map((one) => courseRow(records, one))),

  'GET /course/myListPage': listPublications('courses'),

  'GET /course/delCourse': ({ records, user, text }) => deleteCourse(records, user(), text('courseId')),

  'POST /course/addCourse': (call) => saveCourse(call, call.user(), call.body),

  'POST /course/updateCourse': (call) => saveCourse(call, call.user(), call.body, call.text('courseId')),

  'POST /course/addQuiz': (call) => saveQuiz(call, call.user(), call.body),
};
