/*
 * Lays out the row shared by the message list and the group list: a picture given by the caller,
 * then name and time above the text and an optional unread badge.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, layout, Theme } from '@/base/theme';
import { Badge } from '@/components/Badge';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';

interface Props {
  picture: ReactNode;
  name: string | null;
  time: string | null;
  text: string | null;
  /**
   * Null, missing and 0 all hide the badge: Number gives 0, NaN and 0, and none is greater than 0.
   * A count of 3 shows 3.
   */
  unread?: number | null;
  onPress: () => void;
}

export const SummaryRow = ({ picture, name, time, text, unread, onPress }: Props) => (
  <Touch style={styles.row} onPress={onPress}>
    {picture}
    <View style={styles.lines}>
      <View style={styles.line}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <Text style={styles.time}>{time}</Text>
      </View>
      <View style={styles.line}>
        <Text numberOfLines={1} style={styles.text}>
          {text}
        </Text>
        {Number(unread) > 0 && <Badge value={Number(unread)} />}
      </View>
    </View>
  </Touch>
);

/**
 * Only the row pads the left edge, so the bottom border starts at the text, not under the picture.
 * The flex on name and text makes them give way before the time or badge does.
 */
const styles = StyleSheet.create({
  row: { ...layout.row, gap: 12, paddingLeft: 15 },
  lines: {
    flex: 1,
    gap: 5,
    padding: 15,
    paddingLeft: 0,
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
  },
  line: { ...layout.row, gap: 10 },
  name: { ...Theme.Semibold, flex: 1, fontSize: 15, color: colors.title },
  time: { fontSize: 12, color: colors.secondary },
  text: { flex: 1, fontSize: 13, color: colors.secondary },
});
