import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { layout, Theme } from '@/base/theme';
import { Pressable } from '@/shell/Pressable';
import { Text } from '@/shell/Text';

interface Props {
  tabs: { label: string; value: number }[];
  value: number;
  /** Also called for the selected tab, which reloads its list. */
  onChoose: (value: number) => void;
  color: string;
  idleColor: string;
  style: StyleProp<ViewStyle>;
}

/** Equal tabs that filter one list. */
export const TaskTabs = ({ tabs, value, onChoose, color, idleColor, style }: Props) => (
  <View role="tablist" style={[layout.row, style]}>
    {tabs.map((tab) => {
      const isSelected = tab.value === value;
      const labelStyle = isSelected ? [Theme.Semibold, { color }] : [Theme.Medium, { color: idleColor }];
      return (
        <Pressable
          key={tab.value}
          role="tab"
          aria-selected={isSelected}
          style={styles.tab}
          onPress={() => onChoose(tab.value)}
        >
          <Text numberOfLines={1} style={[styles.label, labelStyle]}>
            {tab.label}
          </Text>
          <View style={[styles.underline, isSelected && { backgroundColor: color }]} />
        </Pressable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  tab: { ...layout.centred, flex: 1, height: 44, paddingTop: 6 },
  label: { fontSize: 16 },
  underline: { width: 20, height: 3, marginTop: 4, borderRadius: 2 },
});
