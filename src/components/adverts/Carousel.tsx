/*
 * Pages through slides in a horizontal scroll view and loops without end. Scroll events are the
 * single source of the position: swipes and timed jumps both pass through `scrolled`, which
 * updates the dots, mounts the slides ahead and schedules the rewind. The timer runs only with
 * more than one slide, on a focused screen and while no finger holds it.
 */
import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors, Theme } from '@/base/theme';

const WIDTH = Theme.screenWidth;
const INTERVAL = 4000;

interface Props<Item> {
  items: Item[];
  keyOf: (item: Item) => string;
  height: number;
  noDots?: boolean;
  children: (item: Item) => ReactNode;
}

/** Full-width slides that advance automatically while visible and not being touched. */
export function Carousel<Item>({ items, keyOf, height, noDots, children }: Props<Item>) {
  const frame = useRef<View>(null);
  const scrollView = useRef<ScrollView>(null);
  const rewindTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Runs from 0 to `items.length`, where the last value stands for the copy of the first slide.
  const [position, setPosition] = useState(0);
  // Slides mount just before they are reached, and stay mounted.
  const [mountedCount, setMountedCount] = useState(2);
  const [held, setHeld] = useState(false);
  const isFocused = useIsFocused();
  const loops = items.length > 1;
  // Maps the copy back to the first slide: with three items, position 3 gives page 0 and lights
  // the first dot.
  const page = position % items.length;

  const jump = (to: number, animated: boolean) => scrollView.current?.scrollTo({ x: to * WIDTH, animated });
  // Measures the frame at each tick, because a focused screen can still have the carousel scrolled
  // out of view. At a height of 110, a `y` of -110 is just above the screen and the slide stays.
  const next = useEffectEvent(() =>
    frame.current?.measureInWindow((x, y) => {
      if (Math.abs(x) < WIDTH && y > -height && y < Theme.screenHeight) jump(page + 1, true);
    }),
  );
  // Having `page` as a dependency restarts the interval after each slide change, so a slide
  // reached by swiping also gets its full time.
  useEffect(() => {
    if (!loops || !isFocused || held) return;
    const timer = setInterval(next, INTERVAL);
    return () => clearInterval(timer);
  }, [loops, isFocused, held, page]);
  useEffect(() => () => clearTimeout(rewindTimer.current), []);

  const scrolled = (x: number) => {
    // The nearest slide counts as reached, so the dots switch halfway through a swipe.
    const reached = Math.round(x / WIDTH);
    setPosition(reached);
    // Keeps one slide ahead ready and never shrinks. With three items, reaching index 2 makes this
    // 4, which also mounts the copy before it scrolls in.
    setMountedCount((before) => Math.max(before, reached + 2));
    // Each scroll event puts off the rewind, so it happens only once scrolling has been quiet for
    // 150 ms on the copy.
    clearTimeout(rewindTimer.current);
    // A copy of the first slide follows the last; jumping from it to the original makes the loop seamless.
    if (reached === items.length) rewindTimer.current = setTimeout(() => jump(0, false), 150);
  };
  const hold = { onTouchStart: () => setHeld(true), onTouchEnd: () => setHeld(false) };
  return (
    <View ref={frame} style={{ height }}>
      <ScrollView
        ref={scrollView}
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
            {index < mountedCount && children(item)}
          </View>
        ))}
        {loops && (
          <View aria-hidden style={{ width: WIDTH, height }}>
            {items.length < mountedCount && children(items[0]!)}
          </View>
        )}
      </ScrollView>
      {loops && !noDots && (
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
