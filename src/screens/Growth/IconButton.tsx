import { Image, type ImageSourcePropType, StyleSheet } from 'react-native';
import { Touch } from '@/shell/Touch';

interface Props {
  icon: ImageSourcePropType;
  label: string;
  size?: number;
  onPress: () => void;
}

export const IconButton = ({ icon, label, size = 22, onPress }: Props) => (
  <Touch aria-label={label} style={styles.button} onPress={onPress}>
    <Image source={icon} style={{ width: size, height: size }} />
  </Touch>
);

const styles = StyleSheet.create({ button: { alignSelf: 'flex-end', padding: 11 } });
