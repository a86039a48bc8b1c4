import type * as services from '@/services/combo';
import type { Handlers } from '../core/call';
import { packagesWith, playCatalogue, requireCourse } from '../domain/courses';
import { mostSimilar } from '../domain/recommendations';
import { comboRow, publisher } from '../domain/rows';

/** What the course pages ask about packages. */
export const comboPlay: Handlers<typeof services> = {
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
};
