/*
 * Loads a course's detail and answers the questions that screens ask about it, such as whether it
 * has a quiz or which medium to start with. The hook adds `change` to the loaded answer for local
 * edits, while the helpers below are pure functions of a loaded course.
 */
import { type Code, sameCode } from '@/base/codes';
import type { EventName } from '@/base/events';
import type { Medium } from '@/components/player/useMedia';
import type { ShareSubject } from '@/components/sharing/Share';
import { type CourseDetail, getDetailsNew, ACCESS, FILE_TYPE } from '@/services/course';
import { useAnswer } from '@/shell/useAnswer';

/** A course's detail. Answers for a course that is no longer asked for are dropped. */
export function useCourse(courseId?: Code, options?: { reloadOn?: EventName[]; enabled?: boolean }) {
  const answer = useAnswer(() => getDetailsNew(courseId, ''), {
    ...options,
    key: courseId,
    requires: (course) => course.courseName,
    keepOnError: true,
  });
  // Merges fields into the held course only while its id matches. A comment count fetched for
  // course 7 that arrives once course 8 is held leaves course 8 as it is.
  const change = (fields: Partial<CourseDetail>) =>
    answer.update((course) => (sameCode(course.courseId, courseId) ? { ...course, ...fields } : course));
  return { ...answer, change };
}

export type CourseState = ReturnType<typeof useCourse>;

export const hasFullAccess = ({ lookAuthority }: CourseDetail) => sameCode(lookAuthority, ACCESS.full);
export const hasQuiz = ({ isQuiz }: CourseDetail) => sameCode(isQuiz, 1);
export const hasBothMedia = ({ fileType }: CourseDetail) => sameCode(fileType, FILE_TYPE.both);

/**
 * A course with both media starts with video. Audio is also the fallback for any other file type.
 */
export const firstMedium = (course: CourseDetail): Medium =>
  sameCode(course.fileType, FILE_TYPE.video) || hasBothMedia(course) ? 'video' : 'audio';

export const originText = ({ isOriginal }: CourseDetail) => (sameCode(isOriginal, 1) ? '原创' : '转载');

export const shareSubject = (course: CourseDetail): ShareSubject => ({
  kind: 'course',
  id: course.courseId,
  title: course.courseName,
  description: course.describes ?? '',
  cover: course.picUrlList?.[0] ?? '',
  link: course.shareLink ?? '',
});
