import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Pressable,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { colors, layout } from '@/base/theme';
import { Text } from '@/shell/Text';
import { onNotch } from './notch';

export const ROW = 50;
/** Rows above and below the one in the middle. */
export const AROUND = 2;

interface Props {
  name: string;
  items: (string | number)[];
  /** Stands in the middle. */
  row: number;
  /** Told each row that comes to the middle, and whether the wheel rests there. */
  onTurn: (row: number, rests: boolean) => void;
}

export function Wheel({ name, items, row, onTurn }: Props) {
  const view = useRef<ScrollView>(null);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** The row that was chosen, until the wheel has turned there. */
  const goal = useRef<number>(undefined);
  const middle = useRef(row);

  const pass = (now: number) => {
    middle.current = now;
    onTurn(now, false);
  };
  const restAt = (now: number) => {
    rest.current = setTimeout(() => {
      goal.current = undefined;
      onTurn(now, true);
    }, 100);
  };
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    clearTimeout(rest.current);
    // Hidden while it was turning.
    if (!nativeEvent.layoutMeasurement.height) return restAt(middle.current);
    const place = nativeEvent.contentOffset.y / ROW;
    const now = Math.max(0, Math.min(Math.round(place), items.length - 1));
    if (goal.current === undefined) pass(now);
    // A finger may still hold it between two rows.
    if (Math.abs(place - now) * ROW < 1) restAt(now);
  };
  const choose = (index: number) => {
    clearTimeout(rest.current);
    goal.current = index;
    pass(index);
    view.current?.scrollTo({ y: index * ROW });
    restAt(index);
  };

  const stand = () => view.current?.scrollTo({ y: row * ROW, animated: false });
  const standAgain = useEffectEvent(stand);
  useLayoutEffect(() => {
    standAgain();
  }, [items.length]);
  const turn = useEffectEvent((by: number) =>
    choose(Math.max(0, Math.min(middle.current + by, items.length - 1))),
  );
  useEffect(() => onNotch(view.current, (by) => turn(by)), []);

  const blank = Array.from({ length: AROUND }, (_, index) => index);
  return (
    <ScrollView
      ref={view}
      role="radiogroup"
      aria-label={name}
      tabIndex={0}
      style={styles.wheel}
      // Of the two a browser follows the first, a phone the second.
      pagingEnabled
      snapToInterval={ROW}
      decelerationRate="fast"
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      onLayout={stand}
      onScroll={onScroll}
    >
      {blank.map((index) => (
        <View key={`above${index}`} style={styles.row} />
      ))}
      {items.map((item, index) => (
        <Pressable
          key={item}
          role="radio"
          aria-checked={index === row}
          focusable={false}
          style={styles.row}
          onPress={() => choose(index)}
        >
          <Text numberOfLines={1} style={styles.item}>
            {item}
          </Text>
        </Pressable>
      ))}
      {blank.map((index) => (
        <View key={`below${index}`} style={styles.row} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  wheel: { flex: 1, height: ROW * (2 * AROUND + 1) },
  row: { ...layout.centred, height: ROW },
  item: { fontSize: 18, color: colors.title },
});
