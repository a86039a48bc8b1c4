/*
 * Shows the courses already on the draft in a sheet, where they can be removed one by one or all
 * at once. It loads its own list for the draft and course type, while the count comes from the
 * store behind useDraftCourses, which the step reads too. A removal goes to the server first; then
 * the step is told and the list is loaded again. The bar at the bottom is the step's own, with a
 * button for clearing in front.
 */
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import type { Code } from '@/base/codes';
import { images } from '@/base/images';
import { colors, layout, Theme } from '@/base/theme';
import { EmptyList } from '@/components/lists/EmptyList';
import { getComboCourseListByType } from '@/services/combo';
import { Answered } from '@/shell/Answered';
import { Button } from '@/shell/Button';
import type { Shown } from '@/shell/Overlay';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { useAnswer } from '@/shell/useAnswer';
import { CourseRow } from '../CourseList';
import { type DraftCourses, useDraftCourses } from '../useDraftCourses';
import { StepBar, type StepBarProps } from './StepBar';

export interface SelectedCoursesProps {
  /**
   * Must be the same draft and kind as in the step, because the shared count is kept under those
   * two.
   */
  courses: DraftCourses;
  /** The step's own bar, so that its check applies here too. */
  bar: StepBarProps;
  /**
   * Runs after a removal has gone through, and also when the request failed but the recount shows
   * a changed draft. The step can then refresh its own rows.
   */
  onRemoved: () => void;
}

export default function SelectedCourses({ courses, bar, onRemoved, dismiss }: SelectedCoursesProps & Shown) {
  const list = useAnswer(() => getComboCourseListByType(courses.comboId, courses.courseType), {
    fallback: [],
  });
  const draft = useDraftCourses(courses);
  // The row buttons pass one course's id, and the button for clearing passes an empty one, which
  // removes the whole selection.
  const remove = (courseId: Code) =>
    draft.remove(courseId, () => {
      // The rows aren't edited locally. They change with the reload, so the sheet shows what the
      // server holds.
      onRemoved();
      void list.reload();
    });

  return (
    <View style={styles.sheet}>
      <View style={styles.head}>
        <Text role="heading" style={styles.title}>
          已选课程列表
        </Text>
        <Touch aria-label="关闭" style={styles.close} onPress={dismiss}>
          <Image source={images.base.close_btn} style={styles.icon} />
        </Touch>
      </View>
      <View style={layout.fill}>
        <Answered answer={list}>
          {(rows) =>
            rows.length ? (
              <ScrollView>
                {rows.map((course) => (
                  <CourseRow
                    key={course.courseId}
                    course={course}
                    leading={
                      <Touch
                        aria-label={`删除${course.courseName ?? ''}`}
                        style={styles.remove}
                        onPress={() => remove(course.courseId)}
                      >
                        <Image source={images.base.icon_trash} style={styles.icon} />
                      </Touch>
                    }
                  />
                ))}
              </ScrollView>
            ) : (
              <EmptyList />
            )
          }
        </Answered>
      </View>
      <StepBar
        {...bar}
        leading={<Button title="清空" size="small" variant="muted" onPress={() => remove('')} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: {
    ...layout.sheet,
    flex: 1,
    marginTop: 141,
  },
  head: { ...layout.centred, height: 52 },
  title: { ...Theme.Semibold, fontSize: 16, color: colors.title },
  close: { position: 'absolute', right: 0, padding: 16 },
  remove: { margin: -12, padding: 12 },
  icon: { width: 20, height: 20 },
});
