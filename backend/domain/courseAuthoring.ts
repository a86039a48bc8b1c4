/*
 * Lets creators store, change and delete their courses and attach a quiz to them. Sent values are
 * first turned into text and lists, then checked, and only then written to the records. A draft
 * skips the checks for completeness, which apply when the course is submitted for review. Saving a
 * quiz replaces the earlier one, and deleting a course also deletes its quiz.
 */
import type { CourseEditorFields, CoursePublishRecord, QuizQuestion, QuizRecord } from '@/services/course';
import { type Context, listOf, refuse, type Sent, textOf } from '../core/call';
import type { Records } from '../records';
import type { CourseQuiz } from '../records/courseQuizzes';
import type { Course } from '../records/courses';
import { AUDIT } from '../records/submission';
import type { User } from '../records/users';
import { categoryNameOf } from './catalogue';
import { readLabels, readRelated, storedChoices } from './publications';
import {
  deleteWork,
  parseAuditStatus,
  requireChangeable,
  requireCreator,
  requireOwn,
  submitWork,
} from './review';

/** Stores a new course, or the one with `courseId`, and returns its id. A draft may be incomplete. */
export function saveCourse(context: Context, user: User, sent: Sent<CoursePublishRecord>, courseId?: string) {
  const { records } = context;
  requireCreator(user);
  // `stored` decides between the two uses of this function: undefined leads to a new record below,
  // anything else is changed in place.
  const stored = courseId === undefined ? undefined : requireChangeable(records, user, 'courses', courseId);
  const courseName = textOf(sent.courseName);
  const videoId = textOf(sent.videoId);
  const categoryId = textOf(sent.categoryId);
  const picUrlList = listOf(sent.picUrlList).map(textOf);
  // The owner is part of the search, so another user's video is treated as one that doesn't exist.
  const video = records.videos.find((one) => one.videoId === videoId && one.userId === user.userId);
  const auditStatus = parseAuditStatus(sent.auditStatus);

  // This holds for drafts too: a draft may lack a video, but it can't name an unknown one.
  if (videoId && !video) refuse('视频不存在，请重新上传');
  if (courseName.length > 50) refuse('课程名称不能超过50个字');
  if (auditStatus === AUDIT.inReview) {
    if (!courseName.trim()) refuse('请填写课程名称');
    if (!categoryNameOf(records.courseCategories, categoryId)) refuse('请选择课程分类');
    if (!picUrlList.length) refuse('请上传课程封面');
    if (!video) refuse('请上传课程视频');
  }

  // The older forms send neither labels nor related items, and must not erase them.
  const labels = sent.labelList ? readLabels(sent.labelList) : (stored?.labels ?? []);
  const related = sent.templateType === undefined ? stored?.submission?.related : readRelated(sent);
  // `String` accepts both 1 and '1'. Any other value, even a missing one, makes the course a paid
  // one with a trial of `trialSeconds`.
  const isFree = String(sent.chargeType) === '1';
  const fields = {
    courseName,
    describes: textOf(sent.describes),
    categoryId,
    labels,
    picUrlList,
    videoId,
    videoPicUrl: textOf(sent.videoPicUrl),
    videoUrl: video?.url ?? '',
    isOriginal: String(sent.isOriginal) === '0' ? '0' : '1',
    chargeType: isFree ? '1' : '2',
    tryTime: isFree ? 0 : records.settings.trialSeconds,
  } satisfies Partial<Course>;
  // `Object.assign` writes into the stored course itself, so the checks above have to come first.
  // Properties that aren't in `fields`, such as `courseId` and `watchCount`, keep their values in
  // this step.
  const course: Course = stored
    ? Object.assign(stored, fields)
    : {
        ...fields,
        courseId: context.newId(),
        offerUserId: user.userId,
        createTime: '',
        watchCount: 0,
        fileType: '1',
      };
  submitWork(context, course, auditStatus, { related });
  return course.courseId;
}

/** What the course form needs beyond the course page's fields. */
export const editorFields = (records: Records, course: Course): CourseEditorFields => ({
  ...storedChoices(records, course),
  categoryId: course.categoryId,
  categoryName: categoryNameOf(records.courseCategories, course.categoryId),
  videoId: course.videoId ?? null,
  videoPicUrl: course.videoPicUrl ?? null,
});

const removeQuiz = (records: Records, id: string) => {
  records.courseQuizzes = records.courseQuizzes.filter(({ courseId }) => courseId !== id);
};

export function deleteCourse(records: Records, user: User, courseId: string) {
  // Comes first so that a refusal to delete the course leaves its quiz in place.
  deleteWork(records, user, 'courses', courseId);
  removeQuiz(records, courseId);
}

function readQuestion(sent: Sent<QuizQuestion>, id: string): CourseQuiz['questions'][number] {
  const type = textOf(sent.type);
  const titleName = textOf(sent.titleName);
  // An empty text becomes 0 and other text that isn't a number becomes NaN; the check for a
  // positive whole number below refuses both.
  const grade = Number(sent.grade);
  const options = listOf(sent.detailsList).map(({ content, isValidity }) => ({
    content: textOf(content),
    correct: String(isValidity) === '1',
  }));
  const right = options.filter(({ correct }) => correct).length;
  if (type !== '1' && type !== '2' && type !== '3') refuse('题目类型不正确');
  if (!titleName.trim()) refuse('题目不能为空');
  if (!Number.isSafeInteger(grade) || grade < 1) refuse('分数必须是正整数');
  // Options sent with a question of type '3' are discarded. When such a question is scored, having
  // no options means that any answer that isn't blank is right.
  if (type === '3') return { id, type, grade, titleName, options: [] };
  // The upper limit of 10 corresponds to the letters A to J on the answer sheet.
  if (options.length < 2 || options.length > 10) refuse('每道选择题需要2到10个选项');
  // Type '1' needs exactly one right option, type '2' at least two. Four options with two of them
  // right are refused as type '1' and accepted as type '2'.
  if (type === '1' ? right !== 1 : right < 2) refuse('正确答案的数量与题目类型不符');
  return { id, type, grade, titleName, options };
}

/** Replaces the quiz of one of the user's courses. */
export function saveQuiz({ records, newId }: Context, user: User, sent: Sent<QuizRecord>) {
  const { courseId } = requireOwn(records, requireCreator(user), 'courses', String(sent.courseId));
  const questionName = textOf(sent.questionName);
  const sentQuestions = listOf(sent.questionTiTitle);
  if (!questionName || !sentQuestions.length) refuse('请填写测试题的标题和题目');
  // All questions are read before the old quiz is removed, so a single invalid question leaves the
  // old quiz as it was.
  const questions = sentQuestions.map((question) => readQuestion(question, newId()));
  removeQuiz(records, courseId);
  records.courseQuizzes.push({
    id: newId(),
    courseId,
    questionName,
    questionDesc: textOf(sent.questionDesc),
    questions,
  });
}
