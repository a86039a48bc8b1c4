/*
 * Provides the small touchable icons of the creation screens: one for actions on a row or card,
 * and a larger one for publishing.
 */
import { Image, StyleSheet } from 'react-native';
import { images } from '@/base/images';
import { Touch } from '@/shell/Touch';
import { useBottomInset } from '@/shell/useBottomInset';

/**
 * The keys double as the accessibility labels, so a new action needs only an entry here.
 */
const ICONS = { 更多: images.base.more_icon, 编辑: images.base.edit_icon, 删除: images.base.icon_trash };

/** A small icon that acts on one row or card. */
export const RowAction = ({ name, onPress }: { name: keyof typeof ICONS; onPress: () => void }) => (
  <Touch aria-label={name} hitSlop={8} style={styles.rowAction} onPress={onPress}>
    <Image source={ICONS[name]} style={styles.icon} />
  </Touch>
);

export function AddButton({ onPress }: { onPress?: () => void }) {
  // Added to the base margin of 8: an inset of 34 gives 42.
  const inset = useBottomInset();
  return (
    <Touch aria-label="发布" style={[styles.add, { marginBottom: 8 + inset }]} onPress={onPress}>
      <Image source={images.creation.publish_add} style={styles.addIcon} />
    </Touch>
  );
}

/**
 * The row icon's padding of 6 widens its touch area from 20 to 32, and the equal negative margin
 * keeps the layout as if it were 20.
 */
const styles = StyleSheet.create({
  // A browser ignores `hitSlop`.
  rowAction: { margin: -6, padding: 6 },
  icon: { width: 20, height: 20 },
  add: { alignSelf: 'center', marginTop: 8 },
  addIcon: { width: 52, height: 52 },
});
