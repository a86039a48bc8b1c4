import { useEffect, useState } from 'react';
import { Animated, Easing, ScrollView, type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { Text } from '@/shell/Text';

const GAP = 40;

interface Props {
  text: string;
  style?: StyleProp<TextStyle>;
  /** Milliseconds until the text begins again. */
  duration?: number;
}

/** One line that runs when the text is too long for it. */
export function MarqueeLabel({ text, style, duration = 10_000 }: Props) {
  const [room, setRoom] = useState(0);
  const [length, setLength] = useState(0);
  const [left] = useState(() => new Animated.Value(0));
  const runs = room > 0 && length > room;

  useEffect(() => {
    if (!runs) return;
    const toValue = -length - GAP;
    const run = Animated.timing(left, { toValue, duration, easing: Easing.linear, useNativeDriver: false });
    const turns = Animated.loop(run);
    turns.start();
    return () => {
      turns.stop();
      left.setValue(0);
    };
  }, [runs, length, duration, left]);

  return (
    <ScrollView
      horizontal
      scrollEnabled={false}
      showsHorizontalScrollIndicator={false}
      style={styles.line}
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}
    >
      <Animated.View style={[styles.texts, { transform: [{ translateX: left }] }]}>
        <Text style={style} onLayout={({ nativeEvent }) => setLength(nativeEvent.layout.width)}>
          {text}
        </Text>
        {runs && (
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
