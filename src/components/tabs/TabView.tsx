import {
  type ComponentType,
  type ReactNode,
  type Ref,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { type LayoutChangeEvent, ScrollView, View } from 'react-native';
import { layout, Theme } from '@/base/theme';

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
export function TabView({ ref, tabs, Bar, first = 0, fixed, eager, onChange, ...barOptions }: Props) {
  const [active, setActive] = useState(first);
  const [visited, setVisited] = useState([first]);
  const [size, setSize] = useState({ width: Theme.screenWidth, height: 0 });
  const { width, height } = size;
  const pager = useRef<ScrollView>(null);

  const activate = (index: number) => {
    if (index === active || !tabs[index]) return;
    setActive(index);
    setVisited((before) => (before.includes(index) ? before : [...before, index]));
    onChange?.(index);
  };
  const goToPage = (index: number) => {
    // Not animated, or the pages in between would be mounted.
    pager.current?.scrollTo({ x: index * width, animated: false });
    activate(index);
  };
  useImperativeHandle(ref, () => ({ goToPage }));

  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    // A screen that is covered by another reports no size; keep the last one.
    if (nativeEvent.layout.width) setSize(nativeEvent.layout);
  };
  const realign = useEffectEvent(() => {
    // The first page is at offset 0 whatever the width.
    if (active) pager.current?.scrollTo({ x: active * width, animated: false });
  });
  // Runs once the pages have their new width.
  useLayoutEffect(() => realign(), [size]);

  return (
    <View style={layout.fill}>
      <Bar {...barOptions} labels={tabs.map(({ label }) => label)} active={active} goToPage={goToPage} />
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        keyboardShouldPersistTaps="handled"
        scrollEnabled={!fixed}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={50}
        onLayout={measure}
        onScroll={({ nativeEvent }) => activate(Math.round(nativeEvent.contentOffset.x / width))}
        style={layout.fill}
      >
        {tabs.map(({ page }, index) => (
          // oxlint-disable-next-line react/no-array-index-key -- labels change, positions don't
          <View key={index} aria-hidden={index !== active} style={{ width, height }}>
            {(eager || visited.includes(index)) && page}
          </View>
        ))}
      </ScrollView>
    </View>
  );
}
