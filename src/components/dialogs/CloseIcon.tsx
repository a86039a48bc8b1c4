import { Image, StyleSheet } from 'react-native';
import { images } from '@/base/images';
import { Touch } from '@/shell/Touch';

/** The cross in the top right corner of a white card or sheet. */
export const CloseIcon = ({ onPress }: { onPress: () => void }) => (
  <Touch aria-label="关闭" style={styles.corner} onPress={onPress}>
    <Image source={images.base.pay_icon_delete} style={styles.icon} />
  </Touch>
);

const styles = StyleSheet.create({
  corner: { position: 'absolute', top: 0, right: 0, padding: 15 },
  icon: { width: 20, height: 20 },
});
