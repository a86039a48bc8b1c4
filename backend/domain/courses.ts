/*
 * Decides how far a caller may play a course, and builds the course page and the catalogue of a
 * package on that decision. `accessTo` combines charge type, ownership and trial time into one
 * level, and `mediaOf` applies it to the addresses in both answers. The signed-in user and the
 * current time come from the context, so the same course can look different to two callers.
 */
import type { CatalogueItem, PackageCatalogue } from '@/services/combo';
import type { CourseDetail } from '@/services/course';
import { type Context, refuse } from '../core/call';
import { formatDate } from '../core/time';
import type { Records } from '../records';
import type { Course } from '../records/courses';
import { ITEM_TYPE } from '../records/items';
import type { Package } from '../records/packages';
import { pageUrlOf } from './activities';
import { commentsOn } from './comments';
import { findQuiz } from './courseQuizzes';
import { collectionsOf, isCollected, sharesOf } from './engagement';
import { findCourses, findPackage, shareLinkOf } from './items';
import { findOwnership, hasEnded, ownedCourseIds } from './ownership';
import { publisher } from './rows';

/** Through a package whose term for this course hasn't ended, as a gift, or as its author. */
function ownsCourse(context: Context, { courseId, offerUserId }: Course) {
  const { signedIn } = context;
  if (!signedIn) return false;
  // Authors and receivers of a gift are settled without looking at packages, and no term limits
  // them.
  if (offerUserId === signedIn.userId || signedIn.hidden.givenCourses.includes(courseId)) return true;
  return ownedCourseIds(context, signedIn.userId).includes(courseId);
}

/**
 * The keys are also the return type of `accessTo`, so a further level has to be entered here with
 * its number.
 */
const LOOK_AUTHORITY = { full: 1, trial: 2, closed: 3 };

export function accessTo(context: Context, course: Course): keyof typeof LOOK_AUTHORITY {
  // The charge type has to be tested before the trial time: `saveCourse` stores free courses with
  // a `tryTime` of 0, which would otherwise make them closed.
  if (course.chargeType === '1' || ownsCourse(context, course)) return 'full';
  return course.tryTime ? 'trial' : 'closed';
}

/** The media addresses of a closed course stay on the server. */
function mediaOf(context: Context, course: Course) {
  // The empty `videoUrl` also matters to `playCatalogue`, which passes over such a course when it
  // looks for a video to start with.
  if (accessTo(context, course) === 'closed') return { videoUrl: '', audioUrl: null };
  return { videoUrl: course.videoUrl, audioUrl: course.audioUrl ?? null };
}

const commentCount = (records: Records, objId: string) =>
  commentsOn(records, { commentType: ITEM_TYPE.course, objId }).length;

export function courseDetail(context: Context, course: Course): CourseDetail {
  const { records, signedIn } = context;
  const { courseId, courseName, describes, picUrlList, createTime, watchCount, fileType, chargeType } =
    course;
  const access = accessTo(context, course);
  // Without a matching activity `vote` is undefined, and so are `activId` and `activUrl` in the
  // answer.
  const vote = records.activities.find(({ id }) => id === course.activId);
  // Collections and shares add a number kept on the course to the records found. With
  // `otherCollects` at 40 and three collections, `collectCount` is 43.
  return {
    courseId,
    courseName,
    describes,
    picUrlList,
    createTime,
    watchCount,
    fileType,
    chargeType,
    ...publisher(records, course.offerUserId),
    ...mediaOf(context, course),
    isOriginal: course.isOriginal ?? '1',
    isCollect: isCollected(context, ITEM_TYPE.course, courseId) ? 1 : 0,
    collectCount: (course.otherCollects ?? 0) + collectionsOf(records, ITEM_TYPE.course, courseId).length,
    shareCount: (course.otherShares ?? 0) + sharesOf(records, ITEM_TYPE.course, courseId).length,
    shareLink: shareLinkOf(context, course),
    courseCount: commentCount(records, courseId),
    lookAuthority: LOOK_AUTHORITY[access],
    tryStatus: signedIn?.hidden.triedCourses.includes(courseId) ? 1 : 0,
    tryTime: course.tryTime,
    isBuy: ownsCourse(context, course) ? 1 : 0,
    isShowWebapp: access === 'full' ? 0 : 1,
    isQuiz: findQuiz(records, courseId) ? 1 : 0,
    activId: vote?.id,
    activUrl: vote && pageUrlOf(vote, signedIn),
  };
}

function catalogueItem(context: Context, combo: Package, course: Course): CatalogueItem {
  const { courseId, courseName, picUrlList, describes } = course;
  // A course without a term gets `onlineStatus` 1 and an empty `overdueTime`. `isOverdue` is 0
  // when the term has ended and 1 when it hasn't.
  const term = combo.terms?.[courseId];
  return {
    courseId,
    courseName,
    picUrlList,
    describes,
    ...mediaOf(context, course),
    courseCount: commentCount(context.records, courseId),
    onlineStatus: term ? 0 : 1,
    isOverdue: hasEnded(combo, courseId, context.now) ? 0 : 1,
    overdueTime: term ? formatDate(term) : '',
  };
}

/** An owner gets the chosen electives only, and starts at the video viewed last. */
export function playCatalogue(context: Context, comboId: string): PackageCatalogue {
  const { records, signedIn, now } = context;
  const combo = findPackage(records, comboId) ?? refuse('该套餐不存在或已下架');
  // Ownership and package both have `electiveIds`. A caller who doesn't own the package, or isn't
  // signed in, therefore sees all the electives on offer.
  const { electiveIds } = findOwnership(records, signedIn?.userId, comboId) ?? combo;
  const items = (ids: string[]) =>
    findCourses(records, ids).map((course) => catalogueItem(context, combo, course));
  // Courses whose term has ended can't be the start, yet they still appear in the two lists of the
  // answer.
  const playable = items([...combo.requiredIds, ...electiveIds].filter((id) => !hasEnded(combo, id, now)));
  // The player opens on the video, so an audio course is a poor start.
  const starts = playable.filter(({ videoUrl }) => videoUrl).map(({ courseId }) => courseId);
  // `filter` returns a new array, so sorting it leaves the stored viewings in their order. If
  // nothing was viewed, `[0]` gives undefined and the fallbacks below apply.
  const latest = records.viewings
    .filter(({ userId, courseId }) => userId === signedIn?.userId && starts.some((id) => id === courseId))
    .sort((a, b) => b.viewedAt - a.viewedAt)[0];
  // The start is the video viewed last, else the first course with a video, else the first one
  // whose term hasn't ended, else null.
  return {
    requiredList: items(combo.requiredIds),
    electiveList: items(electiveIds),
    courseId: latest?.courseId ?? starts[0] ?? playable[0]?.courseId ?? null,
  };
}

/**
 * Counts all the electives that a package offers, not the ones that some owner has chosen.
 */
export const packagesWith = ({ packages }: Records, courseId: string) =>
  packages.filter(({ requiredIds, electiveIds }) => [...requiredIds, ...electiveIds].includes(courseId));
