import { type ComponentType, type ReactNode, type Ref, useImperativeHandle } from 'react';
import { ScrollView, View } from 'react-native';
import { layout } from '@/base/theme';
import { usePager } from './usePager';

/** A tab is identified by its position, so its label may change without remounting the page. */
interface Tab {
  label: string;
  page: ReactNode;
}

/** What every tab bar gets. */
export interface TabBarProps extends BarOptions {
  labels: string[];
  active: number;
  goToPage: (index: number) => void;
}

interface BarOptions {
  /** `BadgeTabBar`: unread counts by label. */
  badges?: Record<string, number>;
  /** `PlainTabBar`: the active label is as small as the others. */
  secondText?: boolean;
}

/** The handle that a tab view gives through `ref`. */
interface Tabs {
  goToPage: (index: number) => void;
}

interface Props extends BarOptions {
  ref?: Ref<Tabs>;
  tabs: Tab[];
  Bar: ComponentType<TabBarProps>;
  first?: number;
  /** No swiping: only the tab bar changes the page. */
  fixed?: boolean;
  /** Mounts all pages at once. */
  eager?: boolean;
  onChange?: (index: number) => void;
}

/** Swipeable pages below a tab bar. A page is mounted on its first visit. */
export function TabView({ ref, tabs, Bar, first, fixed, eager, onChange, ...barOptions }: Props) {
  const { active, visited, size, goToPage, pager } = usePager(tabs.length, first, onChange);
  useImperativeHandle(ref, () => ({ goToPage }));

  return (
    <View style={layout.fill}>
      <Bar {...barOptions} labels={tabs.map(({ label }) => label)} active={active} goToPage={goToPage} />
      <ScrollView {...pager} scrollEnabled={!fixed} style={layout.fill}>
        {tabs.map(({ page }, index) => (
          // oxlint-disable-next-line react/no-array-index-key -- labels change, positions don't
          <View key={index} aria-hidden={index !== active} style={size}>
            {(eager || visited.includes(index)) && page}
          </View>
        ))}
      </ScrollView>
    </View>
  );
}
