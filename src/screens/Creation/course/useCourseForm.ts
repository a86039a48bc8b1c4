import { useState } from 'react';
import type { Code } from '@/base/codes';
import { emit } from '@/base/events';
import { AuditStatus } from '@/components/publications/audit';
import { newWork, submittedWork } from '@/components/publications/kinds';
import { getApiProtocol, PROTOCOL_TYPE } from '@/services/basics';
import {
  type CourseDetail,
  type CoursePublishRecord,
  getUpdateCourse,
  postCourseAddCourse,
} from '@/services/course';
import { go } from '@/shell/go';
import { sendOnce } from '@/shell/sendOnce';
import { useAnswer } from '@/shell/useAnswer';
import { useSubmit } from '@/shell/useSubmit';

interface Options {
  /** The course that is edited; missing for a new one. */
  stored?: CourseDetail;
  /** `String` or `Number`: the form in which the origin and the charge type are sent. */
  toCode: (code: number) => Code;
  /** Tells the creator's lists to reload after sending. */
  reloadsLists?: boolean;
}

const fieldsOf = (stored: CourseDetail | undefined, toCode: Options['toCode']) => ({
  categoryName: stored?.categoryName ?? '',
  courseName: stored?.courseName ?? '',
  describes: stored?.describes ?? '',
  videoId: stored?.videoId ?? '',
  videoPicUrl: stored?.videoPicUrl ?? '',
  isOriginal: stored?.isOriginal ?? toCode(1),
  picUrlList: stored?.picUrlList ?? [],
  chargeType: stored?.chargeType ?? toCode(2),
  categoryId: stored?.categoryId ?? '',
});

/** The navigation after publishing; none without the course's id, since its quiz could never be sent. */
export const toQuizEditor = (courseId?: Code) =>
  courseId ? () => go.replace('EditQuestion', { courseId }) : undefined;

/** The state and the requests that the three course forms share. */
export function useCourseForm({ stored, toCode, reloadsLists = true }: Options) {
  const [fields, setFields] = useState(() => fieldsOf(stored, toCode));
  const [isAgreed, setAgreed] = useState(false);
  const protocolId = useAnswer(() => getApiProtocol(PROTOCOL_TYPE.course)).value?.id ?? '';
  const submit = useSubmit();
  const { categoryId, chargeType, ...rest } = fields;
  const required = [fields.courseName, fields.categoryName, fields.picUrlList[0], fields.videoPicUrl];
  const reloadLists = () => reloadsLists && emit('ReloadCourse');

  const send = (
    verb: '发布' | '保存',
    onSent: (courseId?: Code) => void,
    more?: Partial<CoursePublishRecord>,
  ) => {
    const isPublishing = verb === '发布';
    const record: CoursePublishRecord = {
      protocolId,
      auditStatus: isPublishing ? AuditStatus.inReview : AuditStatus.saved,
      categoryId,
      ...(stored && { courseId: stored.courseId }),
      ...rest,
      isAiRecommend: 0,
      isHotRecommend: 0,
      chargeType,
      ...more,
    };
    const call = () => {
      if (!stored) return sendOnce(postCourseAddCourse, record, newWork('course', record.courseName));
      if (!isPublishing) return getUpdateCourse(record);
      return sendOnce(getUpdateCourse, record, submittedWork('course', stored.courseId));
    };
    void submit(call, {
      spinner: true,
      done: `${verb}成功`,
      failed: `${verb}失败`,
      onSuccess: reloadLists,
      onUnknownOutcome: reloadLists,
      onSuccessIfMounted: (courseId) => onSent(courseId ?? stored?.courseId),
    });
  };

  return {
    fields,
    change: (change: Partial<typeof fields>) => setFields((before) => ({ ...before, ...change })),
    toCode,
    protocolId,
    isAgreed,
    setAgreed,
    /** Has what every form needs for publishing. */
    isComplete: isAgreed && required.every(Boolean),
    hasContent: !!fields.describes || required.some(Boolean),
    send,
  };
}

export type CourseForm = ReturnType<typeof useCourseForm>;
