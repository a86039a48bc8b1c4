import type * as services from '@/services/combo';
import type { Handlers } from '../core/call';
import {
  electivesOf,
  nextReplacement,
  packageChoice,
  packageCourses,
  packageDetails,
  readablePackage,
} from '../domain/packages';

/** What a buyer asks about one package. */
export const packagePage: Handlers<typeof services> = {
  'GET /combo/details': (call) =>
    packageDetails(call, readablePackage(call, call.text('comboId')), call.text('activGoodsId'), call.origin),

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
};
