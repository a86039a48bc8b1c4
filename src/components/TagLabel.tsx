/*
 * Sets a coloured tag and a one-line text side by side. The tag keeps its natural width, and the
 * text takes the rest.
 */
import { StyleSheet, View } from 'react-native';
import { colors, layout } from '@/base/theme';
import { Text } from '@/shell/Text';

/** A small tag, then a text. */
export const TagLabel = ({ tag, text }: { tag: string; text: string }) => (
  <View style={layout.row}>
    <Text style={styles.tag}>{tag}</Text>
    <Text numberOfLines={1} style={styles.text}>
      {text}
    </Text>
  </View>
);

/**
 * `flex: 1` limits the text to the space beside the tag; without it, a long text could run past
 * the row instead of being cut off.
 */
const styles = StyleSheet.create({
  tag: {
    marginRight: 6,
    paddingHorizontal: 5,
    borderRadius: 3,
    fontSize: 11,
    lineHeight: 17,
    color: colors.white,
    backgroundColor: colors.blue,
  },
  text: { flex: 1, fontSize: 14 },
});
