/*
 * Shows a set of wheels side by side with cancel and confirm buttons. `wheels` supplies the
 * starting rows, the items of each column and the form of the result, while this component holds
 * the settled rows. A wheel in motion is only noted in a ref; once it settles, `turned` works out
 * the new rows and the columns are rebuilt. Confirming counts the moving wheels in, and cancelling
 * reports nothing.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, layout, Theme } from '@/base/theme';
import type { Shown } from '@/shell/Overlay';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { SIDE_ROWS, ROW, Wheel } from './Wheel';
import { turned, type Wheels } from './wheels';

interface Props extends Shown {
  wheels: Wheels;
  lastYear?: number;
  onPress?(...choice: unknown[]): void;
}

export default function WheelSheet({ wheels, onPress, dismiss, ...props }: Props) {
  // Fixed when the sheet mounts, so the starting rows and the default last year rest on the same
  // day even if midnight passes while it is open.
  const [today] = useState(() => new Date());
  const [rows, setRows] = useState(() => wheels.start(today));
  const lastYear = props.lastYear ?? today.getFullYear();
  const columns = wheels.columns(rows, lastYear);

  // The current row of each wheel that is still moving, by column.
  const moving = useRef(new Map<number, number>());
  const turn = (column: number, row: number, settled: boolean) => {
    // Writing to the ref causes no render, so the other wheels' items don't change while a finger
    // is still turning this one.
    if (!settled) return void moving.current.set(column, row);
    moving.current.delete(column);
    // The updater form matters when two wheels settle before the next render: the second builds on
    // the first's rows instead of overwriting them.
    setRows((old) => turned(wheels, old, column, row, lastYear));
  };
  // Someone may confirm before a wheel has settled. If column 1 is passing row 3 while `rows`
  // still has 0 there, row 3 is applied first, so the choice matches what is in the middle.
  const confirm = () => {
    let now = rows;
    for (const [column, row] of moving.current) now = turned(wheels, now, column, row, lastYear);
    // The columns are computed again from `now`, because their items can depend on the rows
    // chosen; the ones from the last render may be out of date.
    const items = wheels.columns(now, lastYear).map((column, index) => column[now[index]!]!);
    // Each item becomes a separate argument, so three wheels without a `choice` function give
    // `onPress` three arguments. With one, its result is spread instead.
    onPress?.(...(wheels.choice?.(items) ?? items));
    dismiss();
  };

  return (
    <View style={styles.sheet}>
      <View style={styles.head}>
        <Touch style={styles.button} onPress={dismiss}>
          <Text style={styles.cancel}>取消</Text>
        </Touch>
        <Touch style={styles.button} onPress={confirm}>
          <Text style={styles.confirm}>确定</Text>
        </Touch>
      </View>
      <View style={styles.wheels}>
        <View style={styles.middle} />
        {columns.map((items, column) => (
          <Wheel
            key={wheels.names[column]}
            name={wheels.names[column]!}
            items={items}
            row={rows[column]!}
            onTurn={(row, settled) => turn(column, row, settled)}
          />
        ))}
        <LinearGradient colors={['#FFFFFFE6', '#FFFFFF33']} style={[styles.fade, styles.above]} />
        <LinearGradient colors={['#FFFFFF33', '#FFFFFFE6']} style={[styles.fade, styles.below]} />
      </View>
    </View>
  );
}

/**
 * The middle band and the fades are sized from `ROW` and `SIDE_ROWS`, so they stay in line with
 * the wheels: the band starts at 100 and is 50 high. The fades lie over the wheels and need
 * `pointerEvents: 'none'` to let touches through.
 */
const styles = StyleSheet.create({
  sheet: {
    ...layout.sheet,
    paddingBottom: Theme.bottomBarHeight,
  },
  head: { ...layout.row, justifyContent: 'space-between', height: 50 },
  button: { ...layout.centred, height: 50, paddingHorizontal: 20 },
  cancel: { fontSize: 16, color: colors.secondary },
  confirm: { fontSize: 16, color: colors.blue },
  wheels: { flexDirection: 'row', paddingHorizontal: 15 },
  middle: {
    position: 'absolute',
    top: SIDE_ROWS * ROW,
    right: 15,
    left: 15,
    height: ROW,
    borderRadius: 8,
    backgroundColor: colors.ground,
  },
  fade: { position: 'absolute', right: 0, left: 0, height: SIDE_ROWS * ROW, pointerEvents: 'none' },
  above: { top: 0 },
  below: { bottom: 0 },
});
