import type { Course } from '@/services/course';
import type { Handlers } from '../core/call';

export const course: Handlers = {
  // The id of a category begins with those of the categories above it.
  'GET /course/listPage': ({ records, text, page }) =>
    page(
      records.courses
        .filter(({ categoryId }) => categoryId.startsWith(text('categoryId')))
        .map(({ courseId, courseName, picUrlList, watchCount }): Course => ({
          courseId,
          courseName,
          picUrlList,
          watchCount,
        })),
    ),
};
