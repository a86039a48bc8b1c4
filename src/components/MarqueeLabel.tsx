/*
 * Shows a text on one line and, when it is wider than its box, scrolls it in an endless loop. Two
 * `onLayout` calls measure the box and the text; once both widths are known, an effect starts the
 * animation and a second copy of the text is drawn behind the first.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, ScrollView, type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { Text } from '@/shell/Text';

/**
 * Both the space between the two copies and a part of the scrolled distance; the loop is seamless
 * only while these are equal.
 */
const GAP = 40;

interface Props {
  text: string;
  style?: StyleProp<TextStyle>;
  /** Milliseconds per pass. */
  duration?: number;
}

/** A single line that scrolls when its text doesn't fit. */
export function MarqueeLabel({ text, style, duration = 10_000 }: Props) {
  const [width, setWidth] = useState(0);
  const [textWidth, setTextWidth] = useState(0);
  const [left] = useState(() => new Animated.Value(0));
  // The box starts at width 0, so the first check keeps a text that was measured before its box
  // from counting as too wide.
  const overflows = width > 0 && textWidth > width;

  useEffect(() => {
    if (!overflows) return;
    // A text 300 wide moves to -340, just where the copy has reached the start position, so the
    // jump back to 0 can't be seen. As `duration` is per pass, longer texts move faster.
    const toValue = -textWidth - GAP;
    const run = Animated.timing(left, { toValue, duration, easing: Easing.linear, useNativeDriver: false });
    const loop = Animated.loop(run);
    loop.start();
    return () => {
      loop.stop();
      // Without the reset, a text that now fits would stay shifted by wherever the last pass
      // stopped.
      left.setValue(0);
    };
  }, [overflows, textWidth, duration, left]);

  // The horizontal ScrollView is never scrolled by hand; it lets the text take its natural width,
  // which the comparison with the box needs.
  return (
    <ScrollView
      horizontal
      scrollEnabled={false}
      showsHorizontalScrollIndicator={false}
      style={styles.line}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      <Animated.View style={[styles.texts, { transform: [{ translateX: left }] }]}>
        <Text style={style} onLayout={({ nativeEvent }) => setTextWidth(nativeEvent.layout.width)}>
          {text}
        </Text>
        {overflows && (
          <Text aria-hidden style={style}>
            {text}
          </Text>
        )}
      </Animated.View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  line: { flexGrow: 0 },
  texts: { flexDirection: 'row', gap: GAP },
});
