/*
 * Shows the articles under a strip of category tabs, with a first tab for all of them. Each tab's
 * page is a `WatchList` that keeps its own sub-category and feed. The lists share the one sheet
 * mounted here: a list calls `showAll` with its chips, and a choice in the sheet runs that list's
 * own callback. Categories that failed to load are asked for again when the screen gets the focus.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, layout, Theme } from '@/base/theme';
import type { ChipsProps } from '@/components/categories/Chips';
import { ChipSheet } from '@/components/categories/sheets';
import { MedalFloatIaImage } from '@/components/MedalFloatIaImage';
import { TabStrip } from '@/components/tabs/TabBars';
import { type TabBarProps, TabView } from '@/components/tabs/TabView';
import { getLabelListNew } from '@/services/information';
import { Answered } from '@/shell/Answered';
import type { Dialog } from '@/shell/Overlay';
import { OverTabBar } from '@/shell/OverTabBar';
import { Text } from '@/shell/Text';
import { errorOf, useAnswer } from '@/shell/useAnswer';
import { useOnFocus } from '@/shell/useOnFocus';
import { WatchList } from './WatchList';

/**
 * The line under a label is there for each tab and merely gains its colour when chosen, so the
 * labels don't move.
 */
const CategoryBar = (props: TabBarProps) => (
  <TabStrip {...props} row={styles.tabs} tabStyle={() => styles.tab}>
    {(label, chosen) => (
      <>
        <Text style={[styles.label, chosen && styles.active]}>{label}</Text>
        <View style={[styles.line, chosen && styles.blue]} />
      </>
    )}
  </TabStrip>
);

export default function Watch() {
  // With the fallback, an answer of null still leaves the tab for all categories, and `all.map`
  // has a list to work on.
  const categories = useAnswer(getLabelListNew, { fallback: [] });
  // The chips are passed at the moment of showing, so the sheet needs no knowledge of which tab is
  // open.
  const sheet = useRef<Dialog<[ChipsProps]>>(null);
  const showAll = (chips: ChipsProps) => sheet.current?.show(chips);

  useOnFocus(() => {
    // Limited to a failure, so that coming back to loaded categories doesn't ask for them again.
    if (errorOf(categories)) void categories.reload();
  });

  return (
    <LinearGradient colors={['#D1E5FE', colors.white]} locations={[0, 2 / 3]} style={layout.fill}>
      <Answered answer={categories}>
        {(all) => (
          <TabView
            Bar={CategoryBar}
            tabs={[
              { label: '全部', page: <WatchList showAll={showAll} /> },
              ...all.map((category) => ({
                label: category.categoryName,
                page: <WatchList category={category} showAll={showAll} />,
              })),
            ]}
          />
        )}
      </Answered>
      <MedalFloatIaImage page="Watch" />
      <OverTabBar>
        <ChipSheet ref={sheet} />
      </OverTabBar>
    </LinearGradient>
  );
}

/**
 * The gradient starts at the top of the screen, so the strip itself must leave room for the status
 * bar.
 */
const styles = StyleSheet.create({
  tabs: { paddingTop: Theme.statusBarHeight + 15, paddingLeft: 5 },
  tab: { ...layout.centred, height: 40, marginRight: 5, paddingHorizontal: 10 },
  label: { fontSize: 16, lineHeight: 22 },
  active: { ...Theme.Semibold, color: 'rgb(249, 117, 1)' },
  line: { width: 20, height: 3, marginTop: 4, borderRadius: 1.5 },
  blue: { backgroundColor: colors.deepBlue },
});
