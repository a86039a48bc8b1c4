/*
 * Draws a button with an icon alone; the label serves screen readers, and padding of 10 round the
 * 24 icon gives a 44 touch area.
 */
import { Image, type ImageSourcePropType, StyleSheet } from 'react-native';
import { Touch } from '@/shell/Touch';

interface Props {
  label: string;
  icon: ImageSourcePropType;
  onPress: () => void;
}

export const IconButton = ({ label, icon, onPress }: Props) => (
  <Touch aria-label={label} style={styles.button} onPress={onPress}>
    <Image source={icon} style={styles.icon} />
  </Touch>
);

const styles = StyleSheet.create({ button: { padding: 10 }, icon: { width: 24, height: 24 } });
