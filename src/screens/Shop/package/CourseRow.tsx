/*
 * Draws one course of a package as a pressable cover and title, with an optional progress bar and
 * an optional control at the right end, and supplies the heading for lists of such rows. The row
 * holds no state: the caller decides through props what is shown and what a press does.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { progressPercent } from '@/components/cells/progress';
import { Cover } from '@/components/Cover';
import type { PackageCourse } from '@/services/combo';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';

/**
 * The filled part is a percentage of the track, so it keeps its proportion if the track shrinks to
 * make room for the label.
 */
function Progress({ course, width }: { course: PackageCourse; width: number }) {
  // Capped because the watched time can exceed the course's length: a result of 130 is drawn and
  // written as 100%.
  const percent = Math.min(100, progressPercent(course.lookTime, course.sumTime));
  return (
    <View>
      <View style={styles.progress}>
        <View style={[styles.track, { width: px2dp(width) }]}>
          <View style={[styles.done, { width: `${percent}%` }]} />
        </View>
        <Text style={styles.note}>{percent}%</Text>
      </View>
      <Text style={styles.note}>已学{course.lookCount ?? 0}次</Text>
    </View>
  );
}

interface Props {
  course: PackageCourse;
  /** Only the cover and a name of two lines. */
  plain?: boolean;
  /**
   * Changes only the colour of the name.
   */
  highlighted?: boolean;
  /** Shows the progress, on a bar this many design units wide. */
  progressWidth?: number;
  /**
   * Covers the cover and the texts. The children sit outside this touch area, so a control there
   * handles its own presses.
   */
  onPress: () => void;
  /** A control at the right end. */
  children?: ReactNode;
}

/**
 * The exam tag goes through Number and a double negation, so '0', 0 and a missing isAnswer all
 * hide it. Without the negation a bare 0 or NaN would be rendered outside a Text, which React
 * Native rejects. The progress bar depends on progressWidth alone, and it's tested against
 * undefined.
 */
export const CourseRow = ({ course, plain, highlighted, progressWidth, onPress, children }: Props) => (
  <View style={styles.row}>
    <Touch noFeedback style={styles.main} onPress={onPress}>
      <Cover url={course.picUrlList?.[0]} mark="play" style={styles.cover} />
      <View style={styles.beside}>
        <View style={styles.titleRow}>
          <Text numberOfLines={plain ? 2 : 1} style={[styles.name, highlighted && styles.highlighted]}>
            {course.courseName}
          </Text>
          {!plain && !!Number(course.isAnswer) && <Text style={styles.tag}>已考试</Text>}
        </View>
        {progressWidth !== undefined && <Progress course={course} width={progressWidth} />}
      </View>
    </Touch>
    {children}
  </View>
);

/**
 * The note is nested in the title's Text, so both flow on one line and the note overrides just the
 * size and colour.
 */
export const ListHeading = ({ title, note }: { title: string; note: string }) => (
  <Text role="heading" style={styles.heading}>
    {title} <Text style={styles.headingNote}>{note}</Text>
  </Text>
);

const styles = StyleSheet.create({
  row: { ...layout.row, paddingVertical: 8, paddingHorizontal: px2dp(15) },
  main: { flex: 1, flexDirection: 'row', gap: 10 },
  cover: { width: px2dp(116), height: px2dp(68) },
  beside: { flex: 1, justifyContent: 'space-between' },
  titleRow: { ...layout.row, gap: 6 },
  name: { flexShrink: 1, fontSize: 15, lineHeight: 21, color: colors.title },
  highlighted: { color: colors.deepBlue },
  tag: {
    flexShrink: 0,
    paddingHorizontal: 4,
    borderRadius: 3,
    fontSize: 10,
    lineHeight: 16,
    color: colors.deepBlue,
    backgroundColor: '#EAF4FF',
  },
  progress: { ...layout.row, gap: 6 },
  track: { flexShrink: 1, height: 4, borderRadius: 2, overflow: 'hidden', backgroundColor: colors.line },
  done: { height: 4, borderRadius: 2, backgroundColor: colors.blue },
  note: { flexShrink: 0, fontSize: 11, lineHeight: 16, color: colors.secondary },
  heading: {
    ...Theme.Semibold,
    marginTop: 16,
    marginBottom: 4,
    marginHorizontal: px2dp(15),
    fontSize: 16,
    color: colors.title,
  },
  headingNote: { fontSize: 12, color: colors.secondary },
});
