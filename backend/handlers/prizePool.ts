/*
 * Lists the courses a user can claim as prizes and passes on the claim. A prize's id is its
 * course's id, so `receivePrize` expects a `courseId` under another name.
 */
import type * as services from '@/services/prizePool';
import type { Handlers } from '../core/call';
import { claimPrizeCourse, prizeCourses } from '../domain/identity';

export const prizePool: Handlers<typeof services> = {
  'GET /prizePool/userAttestation/list': (call) =>
    prizeCourses(call, call.user()).map(({ courseId, courseName, picUrlList }) => ({
      prizeId: courseId,
      prizeName: courseName,
      prizePicUrlList: picUrlList,
    })),

  'POST /prizePool/userAttestation/receivePrize': (call) =>
    claimPrizeCourse(call, call.user(), call.text('prizeId')),
};
