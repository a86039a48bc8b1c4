/*
 * Draws the record types as checkbox chips in a panel over a backdrop. Taps change only the local
 * `selected`, and 确定 hands that whole list to `onConfirm`. Unmounting the panel without confirming
 * drops the changes, so the next opening starts from `initial` again.
 */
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
  /**
   * The whole answer rather than a list: `RetryPanel` needs its state, and without a value no
   * chips are drawn.
   */
  types: AnswerState<RecordType[]>;
  initial: Code[];
  /**
   * Gets the codes of `initial` that are still selected, then the added ones in the order of the
   * taps; after 重置 the list starts empty.
   */
  onConfirm: (types: Code[]) => void;
}

/** The selection takes effect only once it is confirmed. */
export function TypeFilter({ top, types, initial, onConfirm }: Props) {
  // `initial` counts on the first render only; a later change of the prop does nothing while the
  // panel is mounted.
  const [selected, setSelected] = useState(initial);
  return (
    <View style={[layout.cover, styles.backdrop, { top }]}>
      <View style={styles.panel}>
        <RetryPanel answer={types} />
        <ScrollView contentContainerStyle={styles.chips}>
          {types.value?.map(({ operationType: code, operationTypeName }) => {
            // The list without this code answers two questions. If it is shorter than `selected`,
            // the code was in it, and a press then stores this list to deselect it. With 12 and 6
            // selected, the chip for 6 gets [12], and 1 < 2 marks it as selected.
            const others = selected.filter((other) => !sameCode(other, code));
            const isSelected = others.length < selected.length;
            return (
              <Touch
                key={code}
                role="checkbox"
                aria-checked={isSelected}
                style={[styles.chip, isSelected && styles.selectedChip]}
                onPress={() => setSelected(isSelected ? others : [...selected, code])}
              >
                <Text style={[styles.name, isSelected && styles.selectedName]}>{operationTypeName}</Text>
              </Touch>
            );
          })}
        </ScrollView>
        <View style={styles.buttons}>
          <Button title="重置" variant="muted" style={layout.fill} onPress={() => setSelected([])} />
          <Button title="确定" style={layout.fill} onPress={() => onConfirm(selected)} />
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
  selectedChip: { backgroundColor: '#E3F2FF' },
  name: { fontSize: px2dp(12), textAlign: 'center' },
  selectedName: { color: colors.deepBlue },
  buttons: { flexDirection: 'row', gap: 12, padding: px2dp(15) },
});
