import { StyleSheet, View } from 'react-native';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import type { TaskRecordRow } from '@/services/userTask';
import { Text } from '@/shell/Text';

interface Props {
  name: string;
  /** Cuts the name to one line. */
  oneLine?: boolean;
  time: string;
  reward?: string;
  note: string;
}

export const RecordRow = ({ name, oneLine, time, reward, note }: Props) => (
  <View style={styles.row}>
    <View style={[layout.fill, styles.column]}>
      <Text numberOfLines={oneLine ? 1 : undefined} style={styles.name}>
        {name}
      </Text>
      <Text style={styles.note}>{time}</Text>
    </View>
    <View style={[styles.column, styles.right]}>
      {!!reward && <Text style={styles.reward}>{reward}</Text>}
      <Text style={styles.note}>{note}</Text>
    </View>
  </View>
);

export const regularRecord = ({ taskName, finishTime, describes, taskRuleTypeName }: TaskRecordRow) => (
  <RecordRow name={taskName} time={finishTime} reward={describes} note={taskRuleTypeName} />
);

const styles = StyleSheet.create({
  row: {
    ...layout.row,
    gap: 15,
    height: 72,
    marginHorizontal: px2dp(15),
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
  },
  column: { gap: 5 },
  right: { alignItems: 'flex-end' },
  name: { fontSize: 15, color: colors.title },
  reward: { ...Theme.Semibold, fontSize: 15, color: colors.money },
  note: { fontSize: 12, color: colors.secondary },
});
