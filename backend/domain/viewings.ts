import type { UserLookRecord } from '@/services/goodsLook';
import { type Context, refuse, type Sent } from '../core/call';
import type { Records } from '../records';
import { TASK } from '../records/tasks';
import type { User } from '../records/users';
import { accessTo } from './courses';
import { findCourse, requireCourse } from './items';
import { advanceMedal, MEDAL_CATEGORY, NO_MEDAL } from './medals';
import { courseRow } from './rows';
import { completeTask } from './tasks';

const findViewing = ({ viewings }: Records, userId: string | undefined, courseId: string) =>
  viewings.find((one) => one.userId === userId && one.courseId === courseId);

/** A user's progress in a course, as catalogues and the history show it. */
export function courseProgress(records: Records, userId: string | undefined, courseId: string) {
  const { position = 0, duration = 0, lookCount = 0 } = findViewing(records, userId, courseId) ?? {};
  const hasAnswered = records.quizResults.some((one) => one.userId === userId && one.courseId === courseId);
  return { lookTime: position, sumTime: duration, lookCount, isAnswer: hasAnswered ? 1 : 0 };
}

/** The courses that a user has viewed, the latest first. */
const viewedCourses = (records: Records, userId: string) =>
  records.viewings
    .filter((one) => one.userId === userId)
    .sort((a, b) => b.viewedAt - a.viewedAt)
    .flatMap(({ courseId }) => findCourse(records, courseId) ?? []);

export function recordViewing(context: Context, user: User, record: Sent<UserLookRecord>) {
  const { records, now } = context;
  const { userId } = user;
  const course = requireCourse(records, String(record.lookId));
  const access = accessTo(context, course);
  if (access === 'closed') refuse('请先购买该课程');
  // Audio is reported in hundredths of a second.
  const unit = String(record.type) === '2' ? 100 : 1;
  const duration = Number(record.sumTime) / unit;
  const position = Math.min(Number(record.lookTime) / unit, duration);
  if (!(position >= 0 && duration > 0)) refuse('观看记录有误');
  let viewing = findViewing(records, userId, course.courseId);
  if (!viewing) {
    viewing = { userId, courseId: course.courseId, position: 0, duration, lookCount: 0, viewedAt: now };
    records.viewings.push(viewing);
    course.watchCount += 1;
  }
  // The app asks for the task's popup right after the last record, before it reports the course as finished.
  if (access === 'full' && position >= duration && !viewing.lookCount)
    completeTask(context, user, TASK.watchCourse, course.courseId);
  // The furthest point stays, also when the audio and the video differ in length.
  if (position / duration > viewing.position / viewing.duration)
    Object.assign(viewing, { position, duration });
  viewing.viewedAt = now;
  return viewing;
}

/** Returns the medal that finishing earns. Watching a course again counts for no task or medal. */
export function finishViewing(context: Context, user: User, record: Sent<UserLookRecord>) {
  const { records } = context;
  if (accessTo(context, requireCourse(records, String(record.lookId))) !== 'full') refuse('请先购买该课程');
  const viewing = recordViewing(context, user, record);
  if (Number(record.lookTime) < Number(record.sumTime)) refuse('课程还没有学完');
  viewing.lookCount += 1;
  return viewing.lookCount === 1 ? advanceMedal(context, user, MEDAL_CATEGORY.learning) : NO_MEDAL;
}

/** The viewing history as lists show it. */
export const historyRows = (records: Records, userId: string) =>
  viewedCourses(records, userId).map((course) => ({
    ...courseRow(records, course),
    ...courseProgress(records, userId, course.courseId),
    isOriginal: course.isOriginal ?? '1',
  }));
