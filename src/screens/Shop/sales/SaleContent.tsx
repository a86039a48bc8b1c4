/*
 * Lays out an activity's package as one scroll: header, whatever the page puts between, then
 * required and elective courses. The details are needed at once, while the courses have their own
 * answer, so the header and children show before the courses arrive.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { colors, layout } from '@/base/theme';
import type { PackageCourse } from '@/services/combo';
import { Answered } from '@/shell/Answered';
import { go } from '@/shell/go';
import { Text } from '@/shell/Text';
import { CourseRow, ListHeading } from '../package/CourseRow';
import { PackageHeader } from '../package/PackagePage';
import type { LoadedPackage, PackageDetails } from '../package/usePackage';

/**
 * Used directly as the callback of map for both lists, so it sets the key itself. A press pushes
 * the course's page, which keeps this one in the stack.
 */
const row = (course: PackageCourse) => (
  <CourseRow
    plain
    key={course.courseId}
    course={course}
    onPress={() => go.push('VideoDetail', { courseId: course.courseId })}
  />
);

interface Props {
  /**
   * Just its `courses` is read. Until they arrive the header counts 0 courses, and a missing list
   * gives a heading with "0节" and no rows.
   */
  loaded: LoadedPackage;
  details: PackageDetails;
  /** Between the header and the courses. */
  children?: ReactNode;
}

/** A package as the pages of activities show it: one scroll without tabs. */
export const SaleContent = ({ loaded: { courses }, details, children }: Props) => (
  <ScrollView style={layout.fill} contentContainerStyle={styles.content}>
    <PackageHeader
      details={details}
      counts={`收藏数 ${details.collectCount ?? 0}  |  教程 ${courses.value?.courseCount ?? 0}`}
    >
      <Text style={styles.describes}>简介：{details.describes}</Text>
    </PackageHeader>
    {children}
    <Answered answer={courses}>
      {({ requiredList, electiveList }) => (
        <>
          <ListHeading title="必修" note={`${requiredList?.length ?? 0}节`} />
          {requiredList?.map(row)}
          <ListHeading title="选修" note={`${electiveList?.length ?? 0}节`} />
          {electiveList?.map(row)}
        </>
      )}
    </Answered>
  </ScrollView>
);

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: 15 },
  describes: { fontSize: 13, lineHeight: 20, color: colors.disabled },
});
