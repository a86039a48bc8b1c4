/*
 * Draws a floating box with a permission's title and purpose; it keeps no state or timer, so it
 * stays exactly as long as the parent renders it.
 */
import { StyleSheet, View } from 'react-native';
import { colors, Theme } from '@/base/theme';
import { Text } from '@/shell/Text';

/** Explains a permission while the system asks for it. */
export const PermissionNote = ({ title, purpose }: { title: string; purpose: string }) => (
  <View role="alert" style={styles.note}>
    <Text style={styles.title}>{title}</Text>
    <Text style={styles.text}>{purpose}</Text>
  </View>
);

/**
 * Absolute positioning takes the note out of the layout, so nothing moves when it appears;
 * siblings rendered after it could cover it.
 */
const styles = StyleSheet.create({
  note: {
    ...Theme.shadowStyle,
    position: 'absolute',
    top: Theme.statusBarHeight + 10,
    left: 10,
    right: 10,
    padding: 15,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
  title: { ...Theme.Semibold, fontSize: 15, color: colors.title },
  text: { marginTop: 6, fontSize: 13, lineHeight: 19 },
});
