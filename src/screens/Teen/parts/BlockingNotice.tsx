/*
 * Lays a dimmed layer with a text and one button over its screen, and keeps the focus inside it.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, layout, Theme } from '@/base/theme';
import { trapFocus } from '@/platform/focus';
import { Button } from '@/shell/Button';
import { Text } from '@/shell/Text';

interface Props {
  text: string;
  button: string;
  /**
   * The single way on. The notice doesn't close itself: it goes when the owner stops rendering it
   * or navigates away.
   */
  onPress: () => void;
}

/** Covers the whole screen for as long as it is rendered. Not a lazy dialog: a lock can't depend on a download. */
export function BlockingNotice({ text, button, onPress }: Props) {
  const layer = useRef<View>(null);
  // Runs once per mount, when the ref is already set. What `trapFocus` returns becomes the
  // effect's cleanup, so don't drop the short arrow form. A new `text` doesn't set the trap again.
  useEffect(() => trapFocus(layer.current), []);
  return (
    <View ref={layer} role="dialog" accessibilityViewIsModal style={styles.layer}>
      <View style={styles.card}>
        <Text style={styles.text}>{text}</Text>
        <Button title={button} onPress={onPress} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...layout.cover, ...layout.centred, backgroundColor: Theme.black70 },
  card: {
    justifyContent: 'space-evenly',
    width: 280,
    minHeight: 197,
    padding: 24,
    gap: 16,
    borderRadius: 6,
    backgroundColor: colors.white,
  },
  text: { fontSize: 15, lineHeight: 24, textAlign: 'center', color: colors.title },
});
