/*
 * Draws an icon as a labelled button that fades and ignores taps while busy.
 */
import { Image, type ImageSourcePropType, StyleSheet } from 'react-native';
import { Touch } from '@/shell/Touch';

interface Props {
  icon: ImageSourcePropType;
  label: string;
  size?: number;
  busy?: boolean;
  onPress: () => void;
}

/**
 * At the default size the touch area is 22 + 2 × 11 = 44 points wide and high.
 */
export const IconButton = ({ icon, label, size = 22, busy, onPress }: Props) => (
  <Touch aria-label={label} disabled={busy} style={styles.button} onPress={onPress}>
    <Image source={icon} style={{ width: size, height: size, opacity: busy ? 0.4 : 1 }} />
  </Touch>
);

const styles = StyleSheet.create({ button: { alignSelf: 'flex-end', padding: 11 } });
