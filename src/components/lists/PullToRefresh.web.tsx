import { type PropsWithChildren, useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, type RefreshControlProps, StyleSheet, View } from 'react-native';
import { colors, layout } from '@/base/theme';

/** How far one pulls before letting go loads anew. */
const ENOUGH = 60;
/** So far a finger moves before it is clear where it goes. */
const START = 8;

type Point = Pick<MouseEvent, 'clientX' | 'clientY'>;

/** A browser has no such gesture: the list is pulled down with a finger or the mouse. */
export function PullToRefresh({
  refreshing,
  onRefresh,
  style,
  children,
}: PropsWithChildren<RefreshControlProps>) {
  const frame = useRef<View>(null);
  const [pulled, setPulled] = useState(0);
  const release = useEffectEvent((distance: number) => {
    setPulled(0);
    if (distance >= ENOUGH && !refreshing) onRefresh?.();
  });

  useEffect(() => {
    const node = frame.current as unknown as HTMLElement;
    let from: Point | undefined;
    let pulls = false;
    let distance = 0;
    const begin = ({ clientX, clientY }: Point) => {
      const list = node.lastElementChild?.firstElementChild;
      from = list?.scrollTop ? undefined : { clientX, clientY };
      pulls = false;
    };
    const move = ({ clientX, clientY }: Point) => {
      if (!from) return;
      const [x, y] = [clientX - from.clientX, clientY - from.clientY];
      if (!pulls) {
        if (Math.hypot(x, y) < START) return;
        // Who moves something in the list sideways, or scrolls it, doesn't pull.
        if (y <= Math.abs(x)) return void (from = undefined);
        pulls = true;
        // A row that was touched lets go, as it does when the list scrolls.
        node.dispatchEvent(new Event('scroll'));
      }
      distance = Math.max(0, y - START) / 2;
      setPulled(Math.min(distance, ENOUGH * 1.5));
    };
    const end = () => {
      if (distance) release(distance);
      distance = 0;
      from = undefined;
    };
    const stop = new AbortController();
    const { signal } = stop;
    node.addEventListener('touchstart', ({ touches }) => begin(touches[0]!), {
      signal,
      passive: true,
    });
    node.addEventListener('touchmove', ({ touches }) => move(touches[0]!), { signal, passive: true });
    node.addEventListener('touchend', end, { signal });
    node.addEventListener('touchcancel', end, { signal });
    node.addEventListener('mousedown', begin, { signal });
    addEventListener('mousemove', move, { signal });
    addEventListener('mouseup', end, { signal });
    return () => stop.abort();
  }, []);

  const shown = refreshing ? ENOUGH : pulled;
  return (
    <View ref={frame} style={[style, styles.frame]}>
      <View style={[styles.sign, { height: shown }, !pulled && SETTLES]}>
        {shown > 0 && (
          <ActivityIndicator
            color={colors.blue}
            animating={refreshing || pulled >= ENOUGH}
            hidesWhenStopped={false}
          />
        )}
      </View>
      <View style={[layout.fill, pulled > 0 && styles.pulled]}>{children}</View>
    </View>
  );
}

/** Only a browser knows these. */
const SETTLES = { transitionProperty: 'height', transitionDuration: '200ms' } as object;

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  // The click that ends the pull of a mouse presses nothing.
  pulled: { pointerEvents: 'none' },
  sign: { ...layout.centred, overflow: 'hidden' },
});
