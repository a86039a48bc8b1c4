import { Image, type ImageSourcePropType, StyleSheet } from 'react-native';
import { Touch } from '@/shell/Touch';

interface Props {
  /** The accessible name. */
  label: string;
  icon: ImageSourcePropType;
  size?: number;
  /** Its action is running: dimmed, and ignores taps. */
  busy?: boolean;
  /** Steps through something: the second tap of a double tap counts too. */
  repeatable?: boolean;
  onPress: () => void;
}

/** An icon with a larger touch area, for a title bar or a header. */
export const IconButton = ({ label, icon, size = 24, busy, repeatable, onPress }: Props) => (
  <Touch aria-label={label} disabled={busy} repeatable={repeatable} style={styles.button} onPress={onPress}>
    <Image source={icon} style={{ width: size, height: size, opacity: busy ? 0.4 : 1 }} />
  </Touch>
);

const styles = StyleSheet.create({ button: { alignSelf: 'flex-end', padding: 10 } });
