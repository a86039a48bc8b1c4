/*
 * Draws one course as a row with its cover and name. With `onPress` the row works as a checkbox;
 * without it an icon takes the place of the check mark. It keeps no state: the parent says whether
 * the course is chosen and whether the choice is full.
 */
import { Image, StyleSheet } from 'react-native';
import { images } from '@/base/images';
import { colors, layout } from '@/base/theme';
import { Cover } from '@/components/Cover';
import { CheckMark } from '@/components/forms/Check';
import type { Course } from '@/services/course';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';

interface Props {
  item: Course;
  chosen?: boolean;
  /** No further course can be chosen. */
  full?: boolean;
  /** Without it, the course is fixed. */
  onPress?: () => void;
}

/**
 * A full choice disables only the rows that aren't chosen, so a chosen course can still be given
 * up to make room for another.
 */
export const CoursePopupCell = ({ item, chosen = false, full, onPress }: Props) => (
  <Touch
    noFeedback
    role="checkbox"
    aria-checked={chosen}
    disabled={full && !chosen}
    style={styles.cell}
    onPress={onPress}
  >
    {onPress ? (
      <CheckMark checked={chosen} fill={full ? colors.disabled : undefined} />
    ) : (
      <Image source={images.base.icon_bancheck} style={styles.fixed} />
    )}
    <Cover url={item.picUrlList?.[0]} style={styles.cover} />
    <Text numberOfLines={2} style={styles.name}>
      {item.courseName}
    </Text>
  </Touch>
);

const styles = StyleSheet.create({
  cell: { ...layout.row, gap: 10, paddingVertical: 6 },
  fixed: { width: 20, height: 20 },
  cover: { width: 90, height: 52 },
  name: { flex: 1, fontSize: 14, lineHeight: 20, color: colors.title },
});
