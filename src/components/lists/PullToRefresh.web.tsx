import { type PropsWithChildren, useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, type RefreshControlProps, StyleSheet, View } from 'react-native';
import { colors, layout } from '@/base/theme';

/** Releasing after a pull this long refreshes. */
const THRESHOLD = 60;
/** Movement below this has no direction yet. */
const SLOP = 8;

type Point = Pick<MouseEvent, 'clientX' | 'clientY'>;

/** Browsers have no refresh control, so this one handles the pull by touch or mouse. */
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
    if (distance >= THRESHOLD && !refreshing) onRefresh?.();
  });

  useEffect(() => {
    const node = frame.current as unknown as HTMLElement;
    let from: Point | undefined;
    let isPulling = false;
    let distance = 0;
    const begin = ({ clientX, clientY }: Point) => {
      const list = node.lastElementChild?.firstElementChild;
      from = list?.scrollTop ? undefined : { clientX, clientY };
      isPulling = false;
    };
    const move = ({ clientX, clientY }: Point) => {
      if (!from) return;
      const [x, y] = [clientX - from.clientX, clientY - from.clientY];
      if (!isPulling) {
        if (Math.hypot(x, y) < SLOP) return;
        // A sideways or upward drag is not a pull.
        if (y <= Math.abs(x)) return void (from = undefined);
        isPulling = true;
        // Cancels the press on the touched row, as real scrolling does.
        node.dispatchEvent(new Event('scroll'));
      }
      distance = Math.max(0, y - SLOP) / 2;
      setPulled(Math.min(distance, THRESHOLD * 1.5));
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

  const shown = refreshing ? THRESHOLD : pulled;
  return (
    <View ref={frame} style={[style, styles.frame]}>
      <View style={[styles.indicator, { height: shown }, !pulled && TRANSITION]}>
        {shown > 0 && (
          <ActivityIndicator
            color={colors.blue}
            animating={refreshing || pulled >= THRESHOLD}
            hidesWhenStopped={false}
          />
        )}
      </View>
      <View style={[layout.fill, pulled > 0 && styles.pulled]}>{children}</View>
    </View>
  );
}

/** Web-only style properties. */
const TRANSITION = { transitionProperty: 'height', transitionDuration: '200ms' } as object;

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  // The click that ends a mouse pull must not press a row.
  pulled: { pointerEvents: 'none' },
  indicator: { ...layout.centred, overflow: 'hidden' },
});
