/*
 * Shows an owned compulsory course next to its proposed replacement, and asks the server for
 * another one on request. The search skips courses that other rows propose, and a usable result
 * goes to the parent through onChange. The row keeps no state of its own.
 */
import { Image, StyleSheet, View } from 'react-native';
import { type Code, isOneOf } from '@/base/codes';
import { images } from '@/base/images';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { Cover } from '@/components/Cover';
import { track } from '@/platform/analytics';
import { getComboComboCourseReplace, type Replacement } from '@/services/combo';
import type { Course } from '@/services/course';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import type { Submit } from '@/shell/useSubmit';

const Tile = ({ course, owned }: { course: Course; owned?: boolean }) => (
  <View style={layout.fill}>
    <Cover url={course.picUrlList?.[0]} style={styles.cover}>
      {owned && (
        <View style={[layout.cover, layout.centred, { backgroundColor: Theme.black56 }]}>
          <Text style={styles.owned}>已拥有</Text>
        </View>
      )}
    </Cover>
    <Text numberOfLines={1} style={styles.name}>
      {course.courseName}
    </Text>
  </View>
);

interface Props extends Replacement {
  comboId: Code;
  /** The ids of the courses that the other rows propose. */
  taken: Code[];
  /** Shared by the rows: two at a time could settle on the same course. */
  submit: Submit;
  onChange: (row: Replacement) => void;
}

/** A compulsory course that the buyer owns, and the course proposed in its place. */
export function ReplacementRow({ comboId, oldCourse, newCourse, taken, submit, onChange }: Props) {
  // Accepts null because an answer may come without data; such a row does not count as taken,
  // which ends the search.
  const isTaken = (row: Replacement | null) => isOneOf(row?.newCourse?.courseId, taken);

  /** The server goes through the courses in turn, without knowing the other rows. */
  const findNext = async () => {
    const next = (newCourseId: Code) =>
      getComboComboCourseReplace({ comboId, oldCourseId: oldCourse.courseId, newCourseId });
    // Asks for the course after the one now proposed.
    let answer = await next(newCourse.courseId);
    // Goes on from each taken course. If this row proposes A and the others B and C, the answers
    // may be B, C, then D, which is kept. The limit is one extra request per taken course, so a
    // server that goes round in circles cannot keep the loop running.
    for (let tries = taken.length; tries > 0 && isTaken(answer.data); tries -= 1)
      answer = await next(answer.data!.newCourse.courseId);
    return answer;
  };
  const swap = () => {
    track('packpage_obtain_change');
    void submit(findNext, {
      // The search can end on a taken course or without one. The row then stays as it was, so two
      // rows never settle on the same course.
      onSuccessIfMounted: (row) => row?.newCourse && !isTaken(row) && onChange(row),
    });
  };
  return (
    <View style={styles.row}>
      <Touch disabled={submit.busy} style={[styles.swap, submit.busy && styles.busy]} onPress={swap}>
        <Image source={images.curriculum.change_icon_swap} style={styles.icon} />
        <Text style={styles.swapText}>换一节</Text>
      </Touch>
      <View style={styles.pair}>
        <Tile owned course={oldCourse} />
        <Image source={images.base.arrowRight} style={[styles.icon, styles.arrow]} />
        <Tile course={newCourse} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    marginTop: 12,
    paddingHorizontal: 12,
    paddingBottom: 12,
    borderRadius: 6,
    backgroundColor: colors.ground,
  },
  swap: { ...layout.row, alignSelf: 'flex-end', gap: 4, height: 36 },
  busy: { opacity: 0.5 },
  swapText: { fontSize: 13, color: colors.deepBlue },
  icon: { width: 16, height: 16 },
  pair: { flexDirection: 'row', gap: 10 },
  arrow: { marginTop: px2dp(38) - 8 },
  cover: { height: px2dp(76) },
  owned: { fontSize: 13, color: colors.white },
  name: { marginTop: 6, fontSize: 13, color: colors.title },
});
