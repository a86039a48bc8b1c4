import { type ComponentType, type ReactNode, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { type NativeScrollEvent, ScrollView, StyleSheet, View } from 'react-native';
import { layout } from '@/base/theme';
import { useCoveredHeight } from '@/shell/useCoveredHeight';
import { scrollOnceMounted } from './scrollOnceMounted';
import type { TabBarProps } from './TabView';
import { usePager } from './usePager';

interface Tab {
  label: string;
  /** Plain content: it scrolls with the header, so it needs no scroll view of its own. */
  page: ReactNode;
  /** Called while this tab is active and its end is less than a screen away. */
  onEndReached?: () => void;
}

interface Props {
  header: ReactNode;
  tabs: Tab[];
  Bar: ComponentType<TabBarProps>;
  first?: number;
  onChange?: (index: number) => void;
}

/** Swipeable pages under a header that scrolls away; the tab bar then stays on top. */
export function HeaderTabView({ header, tabs, Bar, first, onChange }: Props) {
  const { active, visited, size, goToPage, pager } = usePager(tabs.length, first, onChange);
  const scroller = useRef<ScrollView>(null);
  const headerHeight = useRef(0);
  /** How far each page is scrolled under the tab bar. */
  const pageOffsets = useRef<number[]>([]);
  const [height, setHeight] = useState(0);
  const [barHeight, setBarHeight] = useState(0);
  const { covered, measure } = useCoveredHeight();
  // Even a short page fills the screen, so the header stays where it is when the tab changes.
  const minHeight = Math.max(0, height - barHeight - covered);

  const onScroll = ({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) => {
    if (contentOffset.y < headerHeight.current - 1) pageOffsets.current = [];
    else pageOffsets.current[active] = contentOffset.y - headerHeight.current;
    if (contentSize.height - contentOffset.y < layoutMeasurement.height * 2) tabs[active]?.onEndReached?.();
  };
  const restoreOffset = useEffectEvent(() => {
    if (!pageOffsets.current.length) return undefined;
    const y = headerHeight.current + (pageOffsets.current[active] ?? 0);
    return scrollOnceMounted(scroller.current, { y });
  });
  useLayoutEffect(() => restoreOffset(), [active]);

  return (
    <ScrollView
      ref={scroller}
      style={layout.fill}
      stickyHeaderIndices={[1]}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={50}
      onScroll={({ nativeEvent }) => onScroll(nativeEvent)}
      onLayout={(event) => {
        // A screen that is covered by another reports no size; keep the last one.
        setHeight(event.nativeEvent.layout.height || height);
        measure(event);
      }}
    >
      <View onLayout={({ nativeEvent }) => (headerHeight.current = nativeEvent.layout.height)}>{header}</View>
      <View onLayout={({ nativeEvent }) => setBarHeight(nativeEvent.layout.height || barHeight)}>
        <Bar labels={tabs.map(({ label }) => label)} active={active} goToPage={goToPage} />
      </View>
      <ScrollView {...pager}>
        {tabs.map(({ page }, index) => (
          <View
            // oxlint-disable-next-line react/no-array-index-key -- labels change, positions don't
            key={index}
            aria-hidden={index !== active}
            // Only the active page gives the pager its height.
            style={[
              { width: size.width, minHeight },
              index !== active && [styles.cut, { height: minHeight }],
            ]}
          >
            {visited.includes(index) && page}
          </View>
        ))}
      </ScrollView>
      <View style={{ height: covered }} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ cut: { overflow: 'hidden' } });
