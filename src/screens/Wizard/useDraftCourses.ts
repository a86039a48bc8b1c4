import { create } from 'zustand';
import { type Code, sameCode } from '@/base/codes';
import { emit } from '@/base/events';
import { getComboCourseListByType, postUpdateComboCourse } from '@/services/combo';
import type { ComboCourseRow } from '@/services/course';
import { dataOf } from '@/shell/dataOf';
import { toast } from '@/shell/feedback';
import { useSubmit } from '@/shell/useSubmit';
import type { CourseKind } from './courseRules';

const ADD = 1;
const REMOVE = 2;

/** The counts that the server has reported since the wizard opened. The search screens above it read them too. */
const useCounts = create<Partial<Record<string, number>>>(() => ({}));

export const forgetCounts = () => useCounts.setState({}, true);

export const isOnDraft = ({ isChecked }: ComboCourseRow) => !sameCode(isChecked ?? 0, 0);

export interface DraftCourses {
  comboId: Code;
  kind: CourseKind;
  courseType: Code;
  /** The count until the server reports another. */
  initialCount?: Code;
  limit?: Code;
}

interface Outcomes {
  done?: string;
  onChanged: (count: number) => void;
  /** The request failed, but the draft has changed all the same. */
  onRecounted: (count: number) => void;
}

/** The courses of one kind on a draft: their live count, and the requests that change it. */
export function useDraftCourses({ comboId, kind, courseType, initialCount, limit }: DraftCourses) {
  const key = `${comboId} ${kind}`;
  const count = useCounts((counts) => counts[key]) ?? Number(initialCount ?? 0);
  const setCount = (value: number) => {
    // With its first course, a new package has joined the drafts.
    if (useCounts.getState()[key] === undefined) emit('ReloadPackage');
    useCounts.setState({ [key]: value });
  };
  const submit = useSubmit();

  const change = (
    courseId: Code,
    operationsType: typeof ADD | typeof REMOVE,
    { done, onChanged, onRecounted }: Outcomes,
  ) =>
    void submit(() => postUpdateComboCourse({ comboId, courseId, courseType, operationsType }), {
      spinner: true,
      done,
      requires: (value) => Number.isInteger(Number(value)),
      onSuccess: (value) => {
        setCount(Number(value));
        onChanged(Number(value));
      },
      onUnknownOutcome: async () => {
        const rows = await dataOf(getComboCourseListByType(comboId, courseType));
        if (!rows || rows.length === count) return;
        setCount(rows.length);
        onRecounted(rows.length);
      },
    });

  return {
    count,
    toggle: (row: ComboCourseRow, outcomes: Outcomes) => {
      if (isOnDraft(row)) change(row.courseId, REMOVE, outcomes);
      else if (count >= Number(limit)) toast(`您已选满${limit}节${kind}`);
      else change(row.courseId, ADD, outcomes);
    },
    /** An empty `courseId` removes all. */
    remove: (courseId: Code, onChanged: () => void) =>
      change(courseId, REMOVE, { done: '删除成功', onChanged, onRecounted: onChanged }),
  };
}
