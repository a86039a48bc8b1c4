/*
 * Shows paged courses with a check mark for those on the draft. A tap goes to `toggle` of
 * useDraftCourses, which reports back in one of two ways: the tapped row is updated in place, or
 * the list is loaded again. Both pass the new count on to the parent. The mark follows the row's
 * data, so it changes with that report and not with the tap itself.
 */
import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, layout, px2dp } from '@/base/theme';
import { Author } from '@/components/Avatar';
import { CoverRow } from '@/components/Cover';
import { CheckMark } from '@/components/forms/Check';
import { AutoFlatList, type List, type ListProps } from '@/components/lists/PagedList';
import type { ComboCourseRow } from '@/services/course';
import { Touch } from '@/shell/Touch';
import { type DraftCourses, isOnDraft, useDraftCourses } from './useDraftCourses';

/**
 * Has no touch handling of its own; the caller wraps it and decides what stands before the cover.
 */
export const CourseRow = ({ course, leading }: { course: ComboCourseRow; leading: ReactNode }) => (
  <View style={styles.row}>
    {leading}
    <View style={layout.fill}>
      <CoverRow url={course.picUrlList?.[0]} title={course.courseName} lines={2} style={styles.cover}>
        <Author of={course} />
      </CoverRow>
    </View>
  </View>
);

/**
 * Just these three list props can be passed in; the row rendering, the keys and the ref stay with
 * this component.
 */
interface Props extends Pick<ListProps<ComboCourseRow>, 'fetchData' | 'reloadKey' | 'reloadOn'> {
  courses: DraftCourses;
  onChanged?: (count: number) => void;
}

/** Paged courses; a tap adds one to the draft or removes it. */
export function CourseList({ courses, onChanged, ...listProps }: Props) {
  const list = useRef<List<ComboCourseRow>>(null);
  const { toggle } = useDraftCourses(courses);
  const press = (row: ComboCourseRow) =>
    toggle(row, {
      onChanged: (count) => {
        // Flips the mark of the row as it was when tapped: 0 if it was on the draft, 1 if not.
        list.current?.setData({ ...row, isChecked: isOnDraft(row) ? 0 : 1 });
        onChanged?.(count);
      },
      // After a recount a single flip isn't enough, so the rows are fetched again. The count is
      // reported without waiting for them.
      onRecounted: (count) => {
        void list.current?.loadDataRef();
        onChanged?.(count);
      },
    });
  // Taps are handled while the keyboard is open, so choosing a course after typing takes one tap.
  // The spoken state and the visible mark both come from `isOnDraft`.
  return (
    <AutoFlatList
      {...listProps}
      ref={list}
      keyboardShouldPersistTaps="handled"
      style={styles.list}
      keyExtractor={({ courseId }) => String(courseId)}
      renderItem={({ item }) => (
        <Touch
          role="checkbox"
          aria-label={item.courseName}
          aria-checked={isOnDraft(item)}
          onPress={() => press(item)}
        >
          <CourseRow course={item} leading={<CheckMark checked={isOnDraft(item)} />} />
        </Touch>
      )}
    />
  );
}

const styles = StyleSheet.create({
  list: { backgroundColor: colors.white },
  row: { ...layout.row, gap: 12, paddingVertical: 8, paddingHorizontal: px2dp(15) },
  cover: { width: 130, height: 73 },
});
