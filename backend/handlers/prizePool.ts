import type * as services from '@/services/prizePool';
import type { Handlers } from '../core/call';
import { claimPrizeCourse, prizeCourses } from '../domain/identity';

export const prizePool: Handlers<typeof services> = {
  'GET /prizePool/userAttestation/list': ({ records }) =>
    prizeCourses(records).map(({ courseId, courseName, picUrlList }) => ({
      prizeId: courseId,
      prizeName: courseName,
      prizePicUrlList: picUrlList,
    })),

  'POST /prizePool/userAttestation/receivePrize': ({ records, text, user }) =>
    claimPrizeCourse(records, user(), text('prizeId')),
};
