import { StyleSheet } from 'react-native';
import { colors } from '@/base/theme';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { type AnswerState, errorOf } from '@/shell/useAnswer';

/** Says that a load has failed, where the rest of a card still works without it. */
export const RetryLine = <Value,>({ answer }: { answer: AnswerState<Value> }) =>
  errorOf(answer) !== undefined && (
    <Touch style={styles.line} onPress={() => void answer.reload()}>
      <Text style={styles.text}>出错了, 点击重新加载</Text>
    </Touch>
  );

const styles = StyleSheet.create({
  line: { alignItems: 'center', paddingVertical: 16 },
  text: { fontSize: 13, color: colors.secondary },
});
