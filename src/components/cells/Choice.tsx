import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { colors } from '@/base/theme';
import { CheckMark } from '@/components/forms/Check';
import { Pressable } from '@/shell/Pressable';

interface Props {
  chosen: boolean;
  /** The selection limit is reached. */
  full?: boolean;
  size?: number;
  /** The accessible name. */
  label: string;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

/** A cell's checkbox: opaque, so that it shows on a cover too. */
export const Choice = ({ label, chosen, full, size = 18, style, onPress }: Props) => (
  <Pressable
    role="checkbox"
    aria-label={label}
    aria-checked={chosen}
    disabled={full}
    style={[styles.choice, style]}
    onPress={onPress}
  >
    <CheckMark checked={chosen} size={size} fill={full ? colors.disabled : colors.white} />
  </Pressable>
);

const styles = StyleSheet.create({
  choice: { padding: 10 },
});
