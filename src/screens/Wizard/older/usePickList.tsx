import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { sameCode } from '@/base/codes';
import { colors } from '@/base/theme';
import { CombinationCell } from '@/components/cells/CombinationCell';
import { ServiceList, type ServiceListProps } from '@/components/lists/ServiceList';
import type { Course } from '@/services/course';

export interface PickListProps {
  fetch: ServiceListProps<Course>['fetch'];
  /** Kept outside the list, since picks outlast a refresh that drops their rows. */
  picks: Course[];
  onChange: (picks: Course[]) => void;
}

const isSame = (one: Course) => (other: Course) => sameCode(one.courseId, other.courseId);

/** Keeps the first row of each course. */
export const distinct = (courses: Course[]) =>
  courses.filter((course, index) => courses.findIndex(isSame(course)) === index);

/** A paged `list` of courses with check marks, and the `rows` that it has loaded. */
export function usePickList({ fetch, picks, onChange }: PickListProps) {
  const [rows, setRows] = useState<Course[]>([]);
  const ids = picks.map(({ courseId }) => courseId);
  const isPicked = (course: Course) => picks.some(isSame(course));
  const toggle = (course: Course) =>
    onChange(isPicked(course) ? picks.filter((pick) => !isSame(course)(pick)) : [...picks, course]);
  const list = (
    <ServiceList
      fetch={fetch}
      keyboardShouldPersistTaps="handled"
      style={styles.list}
      contentContainerStyle={styles.rows}
      cell={(course) => <CombinationCell item={course} electiveIds={ids} onPress={toggle} />}
      onRefresh={Keyboard.dismiss}
      onRowsChange={(loaded) => setRows(distinct(loaded))}
    />
  );
  return { list, rows, isPicked };
}

const styles = StyleSheet.create({ list: { backgroundColor: colors.white }, rows: { paddingTop: 15 } });
