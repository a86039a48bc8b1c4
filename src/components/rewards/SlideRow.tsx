import { type ReactNode, useRef, useState } from 'react';
import { Animated, type GestureResponderEvent, Pressable, StyleSheet, View } from 'react-native';

interface Props {
  /** The distance from one slide to the next. */
  step: number;
  height: number;
  first: number;
  slides: { key: string; label: string; slide: ReactNode }[];
  /** The opacity of the slides beside the current one. */
  sideOpacity?: number;
  /** Called when the row settles on another slide. */
  onRest?: (index: number) => void;
}

/** A carousel, moved by dragging or tapping; slides off the centre are faded and smaller. */
export function SlideRow({ step, height, first, slides, sideOpacity = 0.3, onRest }: Props) {
  const [place] = useState(() => new Animated.Value(first));
  const pull = useRef({ x: 0, from: first, now: first, isOn: false });

  const begin = ({ nativeEvent }: GestureResponderEvent) => {
    pull.current.x = nativeEvent.pageX;
    return false;
  };
  const isPull = ({ nativeEvent }: GestureResponderEvent) => Math.abs(nativeEvent.pageX - pull.current.x) > 6;
  const take = () =>
    place.stopAnimation((now) => Object.assign(pull.current, { from: now, now, isOn: true }));
  const move = ({ nativeEvent }: GestureResponderEvent) => {
    const { x, from } = pull.current;
    const now = from - (nativeEvent.pageX - x) / step;
    place.setValue((pull.current.now = Math.min(Math.max(now, -0.4), slides.length - 0.6)));
  };
  const goTo = (toValue: number) =>
    Animated.timing(place, { toValue, duration: 220, useNativeDriver: false }).start(
      ({ finished }) => finished && onRest?.(toValue),
    );
  const release = () => {
    const { from, now } = pull.current;
    // A short drag is enough for the next slide.
    const next = Math.round(now + Math.sign(now - from) * 0.3);
    goTo(Math.min(Math.max(next, 0), slides.length - 1));
    // A mouse drag ends with a click, which fires before this timer.
    setTimeout(() => (pull.current.isOn = false));
  };

  return (
    <View
      style={[styles.strip, { height }]}
      onStartShouldSetResponderCapture={begin}
      onMoveShouldSetResponderCapture={isPull}
      onResponderGrant={take}
      onResponderMove={move}
      onResponderRelease={release}
      onResponderTerminate={release}
    >
      {slides.map(({ key, label, slide }, index) => {
        const near = (side: number, middle: number) =>
          place.interpolate({
            inputRange: [index - 1, index, index + 1],
            outputRange: [side, middle, side],
            extrapolate: 'clamp',
          });
        const translateX = place.interpolate({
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
            <Pressable role="button" aria-label={label} onPress={() => !pull.current.isOn && goTo(index)}>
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
