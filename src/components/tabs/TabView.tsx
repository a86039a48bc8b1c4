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
  /** All pages are made at once. */
  eager?: boolean;
  onChange?: (index: number) => void;
}

/** Pages that are swiped sideways below their labels. A page is made when it is first reached. */
export function TabView({ ref, tabs, Bar, first = 0, fixed, eager, onChange, ...look }: Props) {
  const [active, setActive] = useState(first);
  const [reached, setReached] = useState(eager ? tabs.map((_, index) => index) : [first]);
  const [size, setSize] = useState({ width: Theme.screenWidth, height: 0 });
  const { width, height } = size;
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
    if (nativeEvent.layout.width) setSize(nativeEvent.layout);
  };
  const settle = useEffectEvent(() => {
    // The first page stands at the beginning whatever the width.
    if (active) strip.current?.scrollTo({ x: active * width, animated: false });
  });
  // Not before the pages are as wide as it.
  useLayoutEffect(() => settle(), [size]);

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
          <View key={label} aria-hidden={index !== active} style={{ width, height }}>
            {reached.includes(index) && page}
          </View>
        ))}
      </ScrollView>
    </View>
  );
}
