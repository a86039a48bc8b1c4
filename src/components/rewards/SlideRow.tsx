/*
 * Shows slides in a row around a centre and moves them by drag or tap. One animated value,
 * position, holds the place of the row in units of slides, and the offset, opacity and scale of
 * each slide are interpolated from it. A touch passes through begin, isDrag, startDrag, move and
 * release, which share the drag ref; release and a tap both end in goTo, which animates to a whole
 * index and then calls onSettle.
 */
import { type ReactNode, useRef, useState } from 'react';
import { Animated, type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { Pressable } from '@/shell/Pressable';

interface Props {
  /** The distance from one slide to the next. */
  step: number;
  height: number;
  /**
   * The index shown at the start; later changes to it don't move the row.
   */
  first: number;
  slides: { key: string; label: string; slide: ReactNode }[];
  /** The opacity of the slides beside the current one. */
  sideOpacity?: number;
  /** Called when the row settles on another slide. */
  onSettle?: (index: number) => void;
}

/** A carousel, moved by dragging or tapping; slides off the centre are faded and smaller. */
export function SlideRow({ step, height, first, slides, sideOpacity = 0.3, onSettle }: Props) {
  const [position] = useState(() => new Animated.Value(first));
  // A ref, because these values change with the finger and nothing rendered depends on them
  // directly.
  const drag = useRef({ x: 0, from: first, now: first, isActive: false });

  // Just notes where the touch began. Returning false leaves the touch to the slide's Pressable,
  // so taps still work.
  const begin = ({ nativeEvent }: GestureResponderEvent) => {
    drag.current.x = nativeEvent.pageX;
    return false;
  };
  // Beyond 6 points of sideways movement the row takes the touch over from the Pressable.
  const isDrag = ({ nativeEvent }: GestureResponderEvent) => Math.abs(nativeEvent.pageX - drag.current.x) > 6;
  // Stops a running animation and starts from where it stood, so the row can be caught halfway
  // without a jump.
  const startDrag = () =>
    position.stopAnimation((now) => Object.assign(drag.current, { from: now, now, isActive: true }));
  const move = ({ nativeEvent }: GestureResponderEvent) => {
    const { x, from } = drag.current;
    // Dragging left moves on to later slides: with a step of 164, from 1 and 82 to the left, now
    // is 1.5.
    const now = from - (nativeEvent.pageX - x) / step;
    // Lets the row be pulled 0.4 of a slide beyond either end; with three slides the range is -0.4
    // to 2.4.
    position.setValue((drag.current.now = Math.min(Math.max(now, -0.4), slides.length - 0.6)));
  };
  // A drag or another goTo interrupts the animation, finished is then false, and onSettle isn't
  // called for a slide that was never reached.
  const goTo = (toValue: number) =>
    Animated.timing(position, { toValue, duration: 220, useNativeDriver: false }).start(
      ({ finished }) => finished && onSettle?.(toValue),
    );
  const release = () => {
    const { from, now } = drag.current;
    // A short drag is enough for the next slide.
    const next = Math.round(now + Math.sign(now - from) * 0.3);
    goTo(Math.min(Math.max(next, 0), slides.length - 1));
    // A mouse drag ends with a click, which fires before this timer.
    setTimeout(() => (drag.current.isActive = false));
  };

  return (
    <View
      style={[styles.strip, { height }]}
      onStartShouldSetResponderCapture={begin}
      onMoveShouldSetResponderCapture={isDrag}
      onResponderGrant={startDrag}
      onResponderMove={move}
      onResponderRelease={release}
      onResponderTerminate={release}
    >
      {slides.map(({ key, label, slide }, index) => {
        // Gives the middle value at the centre and the side value from one slide away; the clamp
        // keeps slides further out from fading or shrinking more.
        const near = (side: number, middle: number) =>
          position.interpolate({
            inputRange: [index - 1, index, index + 1],
            outputRange: [side, middle, side],
            extrapolate: 'clamp',
          });
        // Not clamped, so the line continues outwards: with position 0, slide 3 lies 3 steps to
        // the right.
        const translateX = position.interpolate({
          inputRange: [index - 1, index + 1],
          outputRange: [step, -step],
        });
        return (
          <Animated.View
            key={key}
            style={[
              styles.slide,
              { opacity: near(sideOpacity, 1), transform: [{ translateX }, { scale: near(0.9, 1) }] },
            ]}
          >
            <Pressable
              role="button"
              aria-label={label}
              repeatable
              onPress={() => !drag.current.isActive && goTo(index)}
            >
              {slide}
            </Pressable>
          </Animated.View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { alignSelf: 'stretch', alignItems: 'center' },
  slide: { position: 'absolute' },
});
