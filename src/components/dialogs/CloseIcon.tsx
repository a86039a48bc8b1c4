/*
 * Draws a close button pinned to the top right corner of its parent, with a default picture that
 * `icon` can replace.
 */
import { Image, type ImageSourcePropType, StyleSheet } from 'react-native';
import { images } from '@/base/images';
import { KeepFocus } from '@/components/forms/KeepFocus';
import { Touch } from '@/shell/Touch';

/** The cross in the top right corner of a white card or sheet. */
export const CloseIcon = ({ icon, onPress }: { icon?: ImageSourcePropType; onPress: () => void }) => (
  <KeepFocus style={styles.corner}>
    <Touch aria-label="关闭" style={styles.button} onPress={onPress}>
      <Image source={icon ?? images.base.pay_icon_delete} style={styles.icon} />
    </Touch>
  </KeepFocus>
);

/**
 * The padding belongs to the button, so the touch area is 15 + 20 + 15 = 50 square.
 */
const styles = StyleSheet.create({
  corner: { position: 'absolute', top: 0, right: 0 },
  button: { padding: 15 },
  icon: { width: 20, height: 20 },
});
