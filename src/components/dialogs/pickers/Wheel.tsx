/*
 * A scrolling column in which the row at the middle is the selected one. Dragging, tapping a row
 * and the mouse wheel all end in `onTurn`: first unsettled for a row reaching the middle, then
 * settled once scrolling has rested for 100 ms. The parent owns `row`; the wheel keeps its own
 * position in refs, so turning it does not re-render it. Empty rows above and below let the first
 * and last items reach the middle.
 */
import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { colors, layout } from '@/base/theme';
import { onMouseWheel } from '@/platform/mouseWheel';
import { Pressable } from '@/shell/Pressable';
import { Text } from '@/shell/Text';

/**
 * Row height and snapping distance at once, so item n is in the middle at a scroll offset of n
 * times 50.
 */
export const ROW = 50;
/** Rows above and below the one in the middle. */
export const SIDE_ROWS = 2;

interface Props {
  name: string;
  /**
   * Items serve as React keys, so they must be unique within a wheel.
   */
  items: (string | number)[];
  /** The selected row. */
  row: number;
  /** Called for each row that reaches the middle, and again when the wheel has settled there. */
  onTurn: (row: number, settled: boolean) => void;
}

export function Wheel({ name, items, row, onTurn }: Props) {
  const view = useRef<ScrollView>(null);
  const settleTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** The tapped row, until the wheel has scrolled to it. */
  const target = useRef<number>(undefined);
  // The row last reported, which runs ahead of `row` while the parent waits for the wheel to
  // settle.
  const middle = useRef(row);

  const report = (now: number) => {
    middle.current = now;
    onTurn(now, false);
  };
  // Does not cancel a pending timer itself. Both callers clear it first, otherwise an earlier row
  // could still be reported as settled.
  const settleAt = (now: number) => {
    settleTimer.current = setTimeout(() => {
      target.current = undefined;
      onTurn(now, true);
    }, 100);
  };
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // Every scroll event restarts the wait, so only the last one leads to a settled report.
    clearTimeout(settleTimer.current);
    // Hidden while it was turning.
    if (!nativeEvent.layoutMeasurement.height) return settleAt(middle.current);
    const position = nativeEvent.contentOffset.y / ROW;
    // At offset 137 the position is 2.74, which gives row 3. That is 13 away from its resting
    // place, so the row is reported but not settled; at 150 it settles. The clamp covers
    // overscroll, and an empty list gives 0.
    const now = Math.max(0, Math.min(Math.round(position), items.length - 1));
    if (target.current === undefined) report(now);
    // A finger may still hold it between two rows.
    if (Math.abs(position - now) * ROW < 1) settleAt(now);
  };
  // Reports the target at once, and while `target` is set the rows passed on the way are not
  // reported. The final `settleAt` is needed when the row is already in the middle, since no
  // scroll event would follow.
  const choose = (index: number) => {
    clearTimeout(settleTimer.current);
    target.current = index;
    report(index);
    view.current?.scrollTo({ y: index * ROW });
    settleAt(index);
  };

  const align = () => view.current?.scrollTo({ y: row * ROW, animated: false });
  const realign = useEffectEvent(align);
  // A shorter or longer list, as when a month has fewer days, can leave the wheel at the wrong
  // offset, so it jumps to `row` before the screen is painted.
  useLayoutEffect(() => {
    realign();
  }, [items.length]);
  // Counts from `middle`, not from `row`: two quick steps from row 4 reach row 6 even though `row`
  // is still 4.
  const turn = useEffectEvent((by: number) =>
    choose(Math.max(0, Math.min(middle.current + by, items.length - 1))),
  );
  // Subscribes once on mount. `turn` is an effect event, so it still sees the current `items`.
  useEffect(() => onMouseWheel(view.current, (by) => turn(by)), []);

  const spacers = Array.from({ length: SIDE_ROWS }, (_, index) => index);
  return (
    <ScrollView
      ref={view}
      role="radiogroup"
      aria-label={name}
      tabIndex={0}
      style={styles.wheel}
      // Browsers snap by `pagingEnabled`, phones by `snapToInterval`.
      pagingEnabled
      snapToInterval={ROW}
      decelerationRate="fast"
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      onLayout={align}
      onScroll={onScroll}
    >
      {spacers.map((index) => (
        <View key={`above${index}`} style={styles.row} />
      ))}
      {items.map((item, index) => (
        <Pressable
          key={item}
          role="radio"
          aria-checked={index === row}
          focusable={false}
          repeatable
          style={styles.row}
          onPress={() => choose(index)}
        >
          <Text numberOfLines={1} style={styles.item}>
            {item}
          </Text>
        </Pressable>
      ))}
      {spacers.map((index) => (
        <View key={`below${index}`} style={styles.row} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  wheel: { flex: 1, height: ROW * (2 * SIDE_ROWS + 1) },
  row: { ...layout.centred, height: ROW },
  item: { fontSize: 18, color: colors.title },
});
