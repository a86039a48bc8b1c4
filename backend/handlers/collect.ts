/*
 * Adds, removes and lists what a user has collected. Changes and lists work on the calling user's
 * collection, chosen by `collectType`, and the course list is built by `listCoursesFrom` with the
 * collected source.
 */
import type * as services from '@/services/collect';
import { type Handlers, listOf } from '../core/call';
import { statisticsOf } from '../domain/articleStatistics';
import { collectionRows, removeCollected } from '../domain/collections';
import { setCollected } from '../domain/engagement';
import { COURSE_SOURCE } from '../domain/packageAuthoring';
import { listCoursesFrom } from '../requests';

/**
 * For `/collect/add`, only a `type` of '2' removes; a missing or different value collects the
 * object. The ids sent to `/collect/delAll` are turned into strings first, so 12 and '12' mean the
 * same object.
 */
export const collect: Handlers<typeof services> = {
  'POST /collect/add': (call) =>
    setCollected(call, call.user(), call.text('collectType'), call.text('objId'), call.text('type') !== '2'),

  'GET /collect/listPage': (call) =>
    call.page(collectionRows(call, call.user().userId, call.text('collectType'))),

  'POST /collect/delAll': ({ records, user, text, body }) =>
    removeCollected(records, user().userId, text('collectType'), listOf(body.objIds).map(String)),

  'GET /collect/inforListPage': ({ records, user, text, page }) =>
    page(statisticsOf(records, user(), text('inforId')).collections),

  'GET /collect/comboMyCourseListPage': listCoursesFrom(COURSE_SOURCE.collected),
};
