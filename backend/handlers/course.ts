import type * as services from '@/services/course';
import type { Handlers } from '../core/call';
import { inCategory } from '../domain/catalogue';

export const course: Handlers<typeof services> = {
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
