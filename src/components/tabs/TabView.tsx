import { type ComponentType, type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { type LayoutChangeEvent, ScrollView, View } from 'react-native';
import { layout, Theme } from '../../base/theme';

interface Tab {
  label: string;
  page: ReactNode;
}

/** What every tab bar gets. */
export interface TabBarProps extends Look {
  labels: string[];
  active: number;
  goToPage: (index: number) => void;
}

interface Look {
  /** `BadgeTabBar`: counts what waits behind a label. */
  badges?: Record<string, number>;
  /** `PlainTabBar`: the active label is as small as the others. */
  secondText?: boolean;
}

/** What a screen can ask of its tab view. */
interface Tabs {
  goToPage: (index: number) => void;
}

interface Props extends Look {
  ref?: Ref<Tabs>;
  tabs: Tab[];
  Bar: ComponentType<TabBarProps>;
  first?: number;
  /** Pages change only by their labels. */
  fixed?: boolean;
  onChange?: (index: number) => void;
}

/** Pages that are swiped sideways below their labels. A page is made when it is first reached. */
export function TabView({ ref, tabs, Bar, first = 0, fixed, onChange, ...look }: Props) {
  const [active, setActive] = useState(first);
  const [reached, setReached] = useState([first]);
  const [{ width, height }, setSize] = useState({ width: Theme.screenWidth, height: 0 });
  const strip = useRef<ScrollView>(null);

  const arrive = (index: number) => {
    if (index === active || !tabs[index]) return;
    setActive(index);
    setReached((before) => (before.includes(index) ? before : [...before, index]));
    onChange?.(index);
  };
  const goToPage = (index: number) => {
    // At once: pages that only fly past must not count as reached.
    strip.current?.scrollTo({ x: index * width, animated: false });
    arrive(index);
  };
  useImperativeHandle(ref, () => ({ goToPage }));

  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    // Under another page it has no size, and comes back with the old one.
    if (!nativeEvent.layout.width) return;
    setSize(nativeEvent.layout);
    strip.current?.scrollTo({ x: active * nativeEvent.layout.width, animated: false });
  };
  return (
    <View style={layout.fill}>
      <Bar {...look} labels={tabs.map(({ label }) => label)} active={active} goToPage={goToPage} />
      <ScrollView
        ref={strip}
        horizontal
        pagingEnabled
        scrollEnabled={!fixed}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={50}
        onLayout={measure}
        onScroll={({ nativeEvent }) => arrive(Math.round(nativeEvent.contentOffset.x / width))}
        style={layout.fill}
      >
        {tabs.map(({ label, page }, index) => (
          <View key={label} style={{ width, height }}>
            {reached.includes(index) && page}
          </View>
        ))}
      </ScrollView>
    </View>
  );
}
