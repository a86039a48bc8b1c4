import type { Code } from '@/base/codes';
import { useComments } from '@/components/comments/useComments';
import { getDetailsNew } from '@/services/course';
import { dataOf } from '@/shell/dataOf';
import type { CourseState } from './useCourse';

/** A course's comments. Reloading them also updates the comment count, and nothing else of the detail. */
export function useCourseComments(id: Code, name: string, detail: CourseState) {
  const comments = useComments({ kind: 'course', id, name });
  const reloadCount = async () => {
    const fresh = await dataOf(getDetailsNew(id, ''));
    if (fresh) detail.change({ courseCount: fresh.courseCount });
  };
  const reload = () => {
    comments.reload();
    void reloadCount();
  };
  return { ...comments, reload };
}
