import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors, Theme } from '@/base/theme';

const WIDTH = Theme.screenWidth;
const REST = 4000;

interface Props<Item> {
  items: Item[];
  keyOf: (item: Item) => string;
  height: number;
  children: (item: Item) => ReactNode;
}

/** Pages as wide as the screen. They turn by themselves as long as they are seen and nobody touches them. */
export function Carousel<Item>({ items, keyOf, height, children }: Props<Item>) {
  const frame = useRef<View>(null);
  const strip = useRef<ScrollView>(null);
  const still = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [place, setPlace] = useState(0);
  // Pages are made when they are about to be reached, and stay.
  const [made, setMade] = useState(2);
  const [held, setHeld] = useState(false);
  const inFront = useIsFocused();
  const turns = items.length > 1;
  const page = place % items.length;

  const jump = (to: number, animated: boolean) => strip.current?.scrollTo({ x: to * WIDTH, animated });
  const next = useEffectEvent(() =>
    frame.current?.measureInWindow((x, y) => {
      if (Math.abs(x) < WIDTH && y > -height && y < Theme.screenHeight) jump(page + 1, true);
    }),
  );
  useEffect(() => {
    if (!turns || !inFront || held) return;
    const timer = setInterval(next, REST);
    return () => clearInterval(timer);
  }, [turns, inFront, held, page]);
  useEffect(() => () => clearTimeout(still.current), []);

  const scrolled = (x: number) => {
    const reached = Math.round(x / WIDTH);
    setPlace(reached);
    setMade((before) => Math.max(before, reached + 2));
    clearTimeout(still.current);
    // The first page stands behind the last one again, so that it goes on without running back.
    if (reached === items.length) still.current = setTimeout(() => jump(0, false), 150);
  };
  const hold = { onTouchStart: () => setHeld(true), onTouchEnd: () => setHeld(false) };
  return (
    <View ref={frame} style={{ height }}>
      <ScrollView
        ref={strip}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => scrolled(nativeEvent.contentOffset.x)}
        {...hold}
        onTouchCancel={hold.onTouchEnd}
      >
        {items.map((item, index) => (
          <View key={keyOf(item)} style={{ width: WIDTH, height }}>
            {index < made && children(item)}
          </View>
        ))}
        {turns && (
          <View aria-hidden style={{ width: WIDTH, height }}>
            {items.length < made && children(items[0]!)}
          </View>
        )}
      </ScrollView>
      {turns && (
        <View style={styles.dots}>
          {items.map((item, index) => (
            <View key={keyOf(item)} style={[styles.dot, index === page && styles.current]} />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  dots: {
    position: 'absolute',
    right: 0,
    bottom: 8,
    left: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 10,
    pointerEvents: 'none',
  },
  dot: { width: 7, height: 7, borderRadius: 3.5, backgroundColor: colors.white },
  current: { opacity: 0.6 },
});
