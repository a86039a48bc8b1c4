/*
 * Lets the user pick a province, then a city, then a district, with one tab per level and a list
 * for the current one. `region` holds the choice and `step` the level on show; the lists and tabs
 * are derived from them on each render. Choosing a name clears the levels below, reports the
 * result and moves on, and a district also closes the sheet. Tapping a tab goes back without
 * changing the choice.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { colors, layout, Theme } from '@/base/theme';
import { TapArea } from '@/platform/TapArea';
import type { Shown } from '@/shell/Overlay';
import { Pressable } from '@/shell/Pressable';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { SheetHead } from '../SheetHead';
import { regions } from './regions';

export interface Region {
  province: string;
  city: string;
  area: string;
}

export interface RegionProps {
  /** The initial choice, read once. */
  initData?: Partial<Region>;
  /** The highlight colour. */
  color?: string;
  /** Called after every step; the levels below it are "". */
  callback?: (region: Region) => void;
}

/**
 * Used for both the row style and `getItemLayout`. They must agree, because the list scrolls to
 * the chosen row by calculation: row 10 starts at 300.
 */
const ROW = 30;

export default function RegionSheet({ initData, color = '#05a5d1', callback, dismiss }: RegionProps & Shown) {
  // Levels missing from `initData` fall back to "", which means not chosen yet.
  const [region, setRegion] = useState({ province: '', city: '', area: '', ...initData });
  const [step, setStep] = useState<keyof Region>('province');
  const { province, city } = region;

  // Empty before a province is chosen, and for a name the table doesn't have, so the lookups below
  // yield empty lists instead of throwing.
  const cities = regions[province] ?? {};
  const names = { province: Object.keys(regions), city: Object.keys(cities), area: cities[city] ?? [] }[step];
  // A level gets its tab once the one above it is chosen. With a province but no city there are
  // two tabs, and the second reads "请选择".
  const steps: (keyof Region)[] = [
    'province',
    ...(province ? ['city' as const] : []),
    ...(city ? ['area' as const] : []),
  ];

  const choose = (name: string) => {
    // Tapping the current province or city again does nothing, so the levels below survive. The
    // current district is let through, so tapping it confirms the choice and closes the sheet.
    if (step !== 'area' && name === region[step]) return;
    // Builds the outcome for all three levels and takes the one for `step`. Changing the province
    // empties city and district, which keeps a city from staying under the wrong province.
    const next = {
      province: { province: name, city: '', area: '' },
      city: { province, city: name, area: '' },
      area: { province, city, area: name },
    }[step];
    setRegion(next);
    // Passes `next` because `region` keeps its old value until the next render.
    callback?.(next);
    if (step === 'area') dismiss();
    else setStep(step === 'province' ? 'city' : 'area');
  };
  // It is -1 when nothing is chosen at this level, and the list then starts at row 0. The list is
  // keyed by `step`, so it remounts for each level and applies its starting row afresh.
  const chosenIndex = names.indexOf(region[step]);

  return (
    // Catches the taps that would reach the backdrop and close the sheet.
    <TapArea accessible={false} focusable={false} style={styles.panel}>
      <SheetHead title="所在地区" height={44} close="关闭" dismiss={dismiss} />
      <View role="tablist" style={styles.tabs}>
        {steps.map((one) => (
          <Pressable
            key={one}
            role="tab"
            aria-selected={one === step}
            style={styles.tab}
            onPress={() => setStep(one)}
          >
            <Text numberOfLines={1} style={[styles.name, one === step && { color }]}>
              {region[one] || '请选择'}
            </Text>
          </Pressable>
        ))}
      </View>
      <FlatList
        key={step}
        data={names}
        keyExtractor={(name) => name}
        getItemLayout={(_, index) => ({ length: ROW, offset: ROW * index, index })}
        initialNumToRender={8}
        initialScrollIndex={Math.max(0, chosenIndex)}
        contentContainerStyle={styles.names}
        renderItem={({ item }) => (
          <Touch style={styles.row} onPress={() => choose(item)}>
            <Text numberOfLines={1} style={[styles.name, item === region[step] && { color }]}>
              {item}
            </Text>
          </Touch>
        )}
      />
    </TapArea>
  );
}

const styles = StyleSheet.create({
  panel: {
    ...layout.sheet,
    height: 310,
  },
  tabs: {
    flexDirection: 'row',
    paddingHorizontal: 15,
    gap: 20,
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
  },
  tab: { flexShrink: 1, justifyContent: 'center', height: 36 },
  names: { paddingBottom: Theme.bottomBarHeight },
  row: { justifyContent: 'center', height: ROW, paddingHorizontal: 15 },
  name: { fontSize: 14 },
});
