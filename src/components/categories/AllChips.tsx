/*
 * Content of a bottom sheet that shows a set of chips wrapped over several lines, in a scroll area
 * at most 320 high, with a cancel button below. The chip props arrive as the single element of
 * `args`, and both a choice and a cancel go through `dismiss`.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors, layout, Theme } from '@/base/theme';
import type { Shown } from '@/shell/Overlay';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { Chips, type ChipsProps } from './Chips';

export default function AllChips({ args: [chips], dismiss }: Shown<[ChipsProps]>) {
  return (
    <View style={styles.sheet}>
      <ScrollView style={styles.chips} contentContainerStyle={styles.inner}>
        <Chips
          {...chips}
          wrap
          onChoose={(item) => {
            // Dismissal is requested before the caller's handler runs, so whatever the handler
            // opens comes after it.
            dismiss();
            chips.onChoose(item);
          }}
        />
      </ScrollView>
      <Touch style={styles.cancel} onPress={dismiss}>
        <Text style={styles.label}>取消</Text>
      </Touch>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: {
    paddingBottom: Theme.bottomBarHeight,
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    backgroundColor: colors.white,
  },
  chips: { flexGrow: 0, maxHeight: 320 },
  inner: { padding: 20 },
  cancel: { ...layout.centred, height: 48, borderTopWidth: 1, borderTopColor: colors.line },
  label: { fontSize: 15, color: colors.secondary },
});
