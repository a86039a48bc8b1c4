import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors, layout } from '@/base/theme';
import { RetryButton } from '@/shell/RetryButton';
import { Text } from '@/shell/Text';

interface Props {
  message: string;
  style?: StyleProp<ViewStyle>;
  /** Loads again; "刷新" is busy until the promise it returns is settled. */
  onRetry: () => unknown;
}

/** Says that one part of a page didn't load, while the rest stays usable. */
export const RetryRow = ({ message, style, onRetry }: Props) => (
  <View style={[styles.row, style]}>
    <Text style={styles.message}>{message}</Text>
    <RetryButton size="small" onPress={onRetry} />
  </View>
);

const styles = StyleSheet.create({
  row: { ...layout.row, gap: 10 },
  message: { flex: 1, fontSize: 13, color: colors.secondary },
});
