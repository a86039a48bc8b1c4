import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { type Code, sameCode } from '@/base/codes';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import type { RecordType } from '@/services/userAccount';
import { Button } from '@/shell/Button';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import type { AnswerState } from '@/shell/useAnswer';
import { RetryPanel } from '../parts/WalletPage';

interface Props {
  /** The distance from the top of the screen. */
  top: number;
  offered: AnswerState<RecordType[]>;
  initial: Code[];
  onConfirm: (types: Code[]) => void;
}

/** Its marks count only once they are confirmed. */
export function TypeFilter({ top, offered, initial, onConfirm }: Props) {
  const [marks, setMarks] = useState(initial);
  return (
    <View style={[layout.cover, styles.backdrop, { top }]}>
      <View style={styles.panel}>
        <RetryPanel answer={offered} />
        <ScrollView contentContainerStyle={styles.chips}>
          {offered.value?.map(({ operationType: code, operationTypeName }) => {
            const others = marks.filter((mark) => !sameCode(mark, code));
            const isMarked = others.length < marks.length;
            return (
              <Touch
                key={code}
                role="checkbox"
                aria-checked={isMarked}
                style={[styles.chip, isMarked && styles.markedChip]}
                onPress={() => setMarks(isMarked ? others : [...marks, code])}
              >
                <Text style={[styles.name, isMarked && styles.markedName]}>{operationTypeName}</Text>
              </Touch>
            );
          })}
        </ScrollView>
        <View style={styles.buttons}>
          <Button title="重置" variant="muted" style={layout.fill} onPress={() => setMarks([])} />
          <Button title="确定" style={layout.fill} onPress={() => onConfirm(marks)} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  backdrop: { backgroundColor: Theme.black30 },
  panel: {
    maxHeight: '70%',
    borderBottomLeftRadius: 12,
    borderBottomRightRadius: 12,
    backgroundColor: colors.white,
  },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: px2dp(9), padding: px2dp(15) },
  chip: {
    ...layout.centred,
    width: px2dp(108),
    height: 36,
    borderRadius: 6,
    backgroundColor: colors.ground,
  },
  markedChip: { backgroundColor: '#E3F2FF' },
  name: { fontSize: px2dp(12), textAlign: 'center' },
  markedName: { color: colors.deepBlue },
  buttons: { flexDirection: 'row', gap: 12, padding: px2dp(15) },
});
