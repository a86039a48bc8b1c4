/*
 * Draws one line three times to compare offsets.
 */
import { StyleSheet } from 'react-native';
import { Screen } from '@/components/Screen';
import { Text } from '@/shell/Text';

const LINE = '欢迎访问 demo.example.com';

/** A test screen for text positions. */
export default function AnimatedPage() {
  return (
    <Screen>
      <Text>{LINE}</Text>
      <Text style={styles.right}>{LINE}</Text>
      <Text style={styles.down}>{LINE}</Text>
    </Screen>
  );
}

/**
 * Offsets count from the normal place. The right margin of 100 makes up for the shift to the
 * right.
 */
const styles = StyleSheet.create({
  right: { left: 100, marginRight: 100 },
  down: { top: 50 },
});
