/*
 * Loads a package's electives, picks the wanted number at random and lets the buyer change the
 * choice course by course. `useAnswer` keeps the list, while the choice is a state of its own, set
 * by loading, `pick` and `toggle`. The ids, the count and the completeness are worked out anew on
 * each render.
 */
import { useState } from 'react';
import { type Code, sameCode } from '@/base/codes';
import { getElectiveList } from '@/services/combo';
import type { Course } from '@/services/course';
import { useAnswer } from '@/shell/useAnswer';

/** `count` distinct elements, every set equally likely: a Fisher–Yates shuffle of the list's end. */
export function getRandomArrayElements<Item>(list: Item[], count: number, random = Math.random) {
  // The caller's list stays untouched. A count beyond its length, such as 9 of 4, makes `first` 0
  // and returns all the elements.
  const copy = [...list];
  const first = Math.max(0, copy.length - count);
  for (let i = copy.length - 1; i >= first; i--) {
    // `i + 1` lets an element stay where it is, which equal odds require. For a, b, c, d with a
    // count of 2 and random 0, the swaps give d, b, c, a and then c, b, d, a, so the result is d,
    // a.
    const j = Math.floor((i + 1) * random());
    [copy[i], copy[j]] = [copy[j]!, copy[i]!];
  }
  return copy.slice(first);
}

export const choosePrompt = (count: number) => `请您在下列课程中选择${count}节选修课`;

interface Options {
  enabled?: boolean;
  /** Called for each random pick, the automatic one included. */
  onPick?: () => void;
}

/** A package's electives and the buyer's choice among them. Every load picks at random. */
export function useElectives(comboId: Code, electiveCount: Code | null, { enabled, onPick }: Options) {
  const wanted = Number(electiveCount) || 0;
  const [chosen, setChosen] = useState<Course[]>([]);
  const pickFrom = (courses?: Course[] | null) => {
    // An empty list, or one whose first course has no id, leaves the choice as it was.
    if (!courses?.[0]?.courseId) return;
    setChosen(getRandomArrayElements(courses, wanted));
    onPick?.();
  };
  const load = async () => {
    const answer = await getElectiveList('', comboId);
    if (answer.returnCode === '0000') pickFrom(answer.data);
    return answer;
  };
  const list = useAnswer(load, {
    fallback: wanted ? undefined : [],
    // `has` and `toggle` tell courses apart by id alone, so each course needs one.
    requires: (courses) => courses.every(({ courseId }) => courseId),
    enabled,
  });

  // With 5 wanted and only 3 in the list the count is 3, or the choice could never be complete.
  // While the list is empty or not there yet, the wanted number stands.
  const count = Math.min(wanted, list.value?.length || wanted);
  const has = (course: Course) => chosen.some(({ courseId }) => sameCode(courseId, course.courseId));
  // At the full count a further course is ignored, so another has to be given up first.
  const toggle = (course: Course) => {
    if (has(course)) setChosen(chosen.filter(({ courseId }) => !sameCode(courseId, course.courseId)));
    else if (chosen.length < count) setChosen([...chosen, course]);
  };
  return {
    list,
    count,
    chosen,
    ids: chosen.map(({ courseId }) => courseId),
    isComplete: chosen.length === count,
    has,
    toggle,
    pick: () => pickFrom(list.value),
  };
}
