import type * as services from '@/services/course';
import type { Handlers } from '../core/call';
import { withAdverts } from '../domain/adverts';
import { inCategory } from '../domain/catalogue';
import { editorFields } from '../domain/courseAuthoring';
import { answerSheet } from '../domain/courseQuizzes';
import { courseDetail, requireCourse } from '../domain/courses';
import { distinctCoversFirst, randomSample } from '../domain/recommendations';
import { findReadable } from '../domain/review';
import { requireSuitable, teenCourses } from '../domain/teenMode';
import { historyRows } from '../domain/viewings';

export const course: Handlers<typeof services> = {
  'GET /course/detailsNew': (call) => {
    const { records, text, origin, signedIn } = call;
    requireSuitable(signedIn, text('courseId'));
    const found = findReadable(call, 'courses', text('courseId')) ?? requireCourse(records, text('courseId'));
    const isOwn = found.offerUserId === signedIn?.userId;
    return { ...courseDetail(call, found, origin), ...(isOwn && editorFields(records, found)) };
  },

  'GET /course/getCourseQuizDetil': (call) => answerSheet(call, call.text('courseId')),

  'GET /course/recentlyLookListPage': ({ records, user, page }) => page(historyRows(records, user().userId)),

  'GET /course/juvenileCoursePage': ({ records, text, page }) =>
    page(
      teenCourses(records, text('categoryId')).map(({ courseId, courseName, picUrlList }) => ({
        courseId,
        courseName,
        picUrlList,
      })),
    ),

  // A new batch every time.
  'GET /course/interestedList': ({ records, random, page }) => {
    const batch = distinctCoversFirst(randomSample(records.courses, 20, random));
    const rows = batch.map(({ courseId, courseName, picUrlList }) => ({ courseId, courseName, picUrlList }));
    return page(withAdverts(records, rows));
  },

  'GET /course/listPage': ({ records, text, page }) =>
    page(
      inCategory(records.courses, text('categoryId')).map(
        ({ courseId, courseName, picUrlList, watchCount }) => ({
          courseId,
          courseName,
          picUrlList,
          watchCount,
        }),
      ),
    ),
};
