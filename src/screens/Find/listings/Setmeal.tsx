/*
 * Lists packages ten to a page, filtered by at most one label. The labels load separately and
 * appear as chips twice, in a one-line bar and in a drop-down panel that the bar opens. Choosing a
 * chip sets the filter, whose reloadKey and value go to the list together. An unset filter sends
 * an empty label text.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors } from '@/base/theme';
import { type Chip, ChipBar, Chips } from '@/components/categories/Chips';
import { DropDown } from '@/components/categories/DropDown';
import { SetmealItem } from '@/components/cells/cards';
import { ListScreen } from '@/components/lists/ListScreen';
import { getComboLabelList, getComboListPage } from '@/services/combo';
import { openContent } from '@/shell/content';
import { useAnswer } from '@/shell/useAnswer';
import { useFilter } from '@/shell/useFilter';

export default function Setmeal() {
  const labels = useAnswer(getComboLabelList).value ?? [];
  const [open, setOpen] = useState(false);
  const [label, setLabel, reloadKey] = useFilter<Chip | undefined>(undefined);

  // Both sets of chips share these props, so they highlight the same label and a choice in either
  // one closes the panel.
  const chips = {
    shaded: true,
    items: labels,
    // Until a label is chosen the first chip is highlighted, but the list is unfiltered.
    chosen: (label ?? labels[0])?.id,
    // The whole chip is kept because its id marks the highlight while its text goes into the
    // request.
    onChoose: (chosen: Chip) => {
      setLabel(chosen);
      setOpen(false);
    },
  };
  return (
    <ListScreen
      title="套餐列表"
      cover
      grid={15}
      reloadKey={reloadKey}
      fetch={(page) => getComboListPage(10, page, label?.label ?? '', false)}
      cell={(item) => (
        <SetmealItem hidden={false} item={item} onPress={({ comboId }) => openContent('package', comboId)} />
      )}
      bar={
        <View style={styles.bar}>
          {labels.length > 0 && <ChipBar {...chips} open={open} onMore={() => setOpen(!open)} />}
        </View>
      }
      panel={
        <DropDown open={open} backdropOpacity={0.5}>
          <ScrollView contentContainerStyle={styles.all}>
            <Chips {...chips} wrap />
          </ScrollView>
        </DropDown>
      }
    />
  );
}

const styles = StyleSheet.create({
  bar: { height: 48, backgroundColor: colors.white },
  all: { padding: 15 },
});
