import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';
import { Theme } from '@/base/theme';
import { scrollOnceMounted } from './scrollOnceMounted';

/** The state of a row of swipeable pages. Spread `pager` on their scroll view. */
export function usePager(count: number, first = 0, onChange?: (index: number) => void) {
  const [active, setActive] = useState(first);
  const [visited, setVisited] = useState([first]);
  const [size, setSize] = useState({ width: Theme.screenWidth, height: 0 });
  const ref = useRef<ScrollView>(null);

  const activate = (index: number) => {
    if (index === active || index < 0 || index >= count) return;
    setActive(index);
    setVisited((before) => (before.includes(index) ? before : [...before, index]));
    onChange?.(index);
  };
  const goToPage = (index: number) => {
    // Not animated, or the pages in between would be mounted.
    ref.current?.scrollTo({ x: index * size.width, animated: false });
    activate(index);
  };

  const realign = useEffectEvent(() =>
    // The first page is at offset 0 whatever the width.
    active ? scrollOnceMounted(ref.current, { x: active * size.width }) : undefined,
  );
  const isMeasured = size.height > 0;
  // Runs once the pages have their new width.
  useLayoutEffect(() => realign(), [size.width, isMeasured]);

  const props: ScrollViewProps = {
    horizontal: true,
    pagingEnabled: true,
    keyboardShouldPersistTaps: 'handled',
    showsHorizontalScrollIndicator: false,
    scrollEventThrottle: 50,
    onLayout: ({ nativeEvent }) => {
      const { width, height } = nativeEvent.layout;
      // A screen that is covered by another reports no size; keep the last one.
      if (width) setSize({ width, height });
    },
    onScroll: ({ nativeEvent }) => activate(Math.round(nativeEvent.contentOffset.x / size.width)),
  };
  return { active, visited, size, goToPage, pager: { ...props, ref } };
}
