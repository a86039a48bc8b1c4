/*
 * Shows a course with a checkbox, its first cover and its name, and in "change" mode a chip that
 * tells whether it is compulsory. It keeps no state: the check mark is worked out from
 * `electiveIds` and the chip from `item.type`. Presses pass the item to the parent, which has to
 * supply new props before anything here changes.
 */
import { StyleSheet, View } from 'react-native';
import { type Code, isOneOf } from '@/base/codes';
import { colors, px2dp, Theme } from '@/base/theme';
import { Cover } from '@/components/Cover';
import type { Course } from '@/services/course';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { Choice } from './Choice';

type PackageCourse = Course & {
  /** Whether it is compulsory. */
  type?: boolean | Code;
};

interface Props {
  item: PackageCourse;
  /** The courses that are chosen. */
  electiveIds: Code[];
  /** The most that can be chosen. */
  electiveCount?: Code;
  /** "change" shows whether the course is compulsory, and lets the user change it. */
  type?: 'change';
  onPress?: (item: PackageCourse) => void;
  /**
   * Reached through the chip, so it is never called unless `type` is "change".
   */
  changeType?: (item: PackageCourse) => void;
}

/** A course that can be chosen for a package. */
export function CombinationCell({ item, electiveIds, electiveCount, type, onPress, changeType }: Props) {
  const chosen = isOneOf(item.courseId, electiveIds);
  // A chosen course is never full, so it can still be deselected at the limit. With
  // `electiveCount` '2' and two ids chosen, the other courses are disabled; without a count the
  // limit is Infinity.
  const full = !chosen && electiveIds.length >= Number(electiveCount ?? Infinity);
  // Both false and '0' convert to 0 and mean elective. A missing type converts to NaN, which
  // differs from 0, so it counts as compulsory.
  const compulsory = Number(item.type) !== 0;
  return (
    <View style={styles.row}>
      <Choice
        size={21}
        label={item.courseName}
        chosen={chosen}
        full={full}
        style={styles.mark}
        onPress={() => onPress?.(item)}
      />
      <Cover url={item.picUrlList?.[0]} style={styles.cover} />
      <View style={styles.details}>
        <Text numberOfLines={2} style={styles.name}>
          {item.courseName}
        </Text>
        {type === 'change' && (
          <Touch style={[styles.chip, compulsory && styles.blueChip]} onPress={() => changeType?.(item)}>
            <Text style={[styles.chipText, compulsory && styles.blue]}>{compulsory ? '必修' : '选修'}</Text>
          </Touch>
        )}
      </View>
    </View>
  );
}

/**
 * The mark's margin of -10 cancels the padding inside `Choice`, which lines the box up with the
 * row's edge and keeps the larger touch area.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    width: Theme.screenWidth - px2dp(50),
    minHeight: 70,
    marginHorizontal: px2dp(25),
    marginBottom: 55,
  },
  mark: { marginLeft: -10 },
  cover: { width: px2dp(122), height: px2dp(70), borderRadius: 4 },
  details: { flex: 1, alignSelf: 'stretch', justifyContent: 'space-between', marginLeft: 10 },
  name: { fontSize: 14, lineHeight: 20, color: colors.title },
  chip: {
    alignSelf: 'flex-end',
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: Theme.darkGreyColor,
    borderRadius: 4,
  },
  blueChip: { borderColor: colors.blue },
  chipText: { fontSize: 11, lineHeight: 18, color: Theme.darkGreyColor },
  blue: { color: colors.blue },
});
