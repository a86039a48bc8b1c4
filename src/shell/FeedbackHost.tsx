/*
 * Draws the app-wide feedback held in the `useFeedback` store: one question at a time, a spinner
 * while work is running, and a toast. It keeps no state of its own; a tapped button goes to the
 * question's `answer`, and the view changes only when the store does. The three layers are
 * independent and can show together.
 */
import { useEffect } from 'react';
import { ActivityIndicator, Keyboard, StyleSheet, View } from 'react-native';
import { colors, layout, Theme } from '@/base/theme';
import { interceptBackKey } from '@/platform/backKey';
import { useFeedback } from './feedback';
import { Pressable } from './Pressable';
import { Text } from './Text';

/** Toast, spinner and questions, above every screen. */
export function FeedbackHost() {
  // `busy` is a count, not a flag: with two overlapping operations it goes 2, 1, 0, and the
  // spinner stays until the last one ends.
  const { text, busy, questions } = useFeedback();
  // Undefined when the list is empty. Later questions wait until the first has left the list.
  const question = questions[0];
  useEffect(() => {
    // Runs on every change of question, so the hook has to stand before any condition and do
    // nothing without one.
    if (!question) return undefined;
    // It would cover the buttons on a small phone.
    if (Keyboard.isVisible()) Keyboard.dismiss();
    // The returned function is the effect's cleanup, so the back key is released when the question
    // changes or the host unmounts. This depends on a question staying the same object between
    // renders; a new object would register again.
    return interceptBackKey(question.answer);
  }, [question]);
  // Later siblings are drawn over earlier ones, so the spinner covers a question and the toast
  // covers both. Button labels serve as keys and as the answer, so they must differ within a
  // question. The last button is the blue one; a single button is both first and last, so it is
  // blue and has no divider.
  return (
    <>
      {question && (
        <View
          accessibilityViewIsModal
          role="alertdialog"
          style={[layout.cover, layout.centred, styles.backdrop]}
        >
          <View style={styles.card}>
            <Text style={styles.title}>{question.title}</Text>
            {question.message && <Text style={styles.message}>{question.message}</Text>}
            <View style={styles.buttons}>
              {question.buttons.map((button, index) => (
                <Pressable
                  key={button}
                  role="button"
                  onPress={() => question.answer(button)}
                  style={[styles.button, index > 0 && styles.next]}
                >
                  <Text style={[styles.label, index === question.buttons.length - 1 && styles.main]}>
                    {button}
                  </Text>
                </Pressable>
              ))}
            </View>
          </View>
        </View>
      )}
      {busy > 0 && (
        <View accessibilityViewIsModal style={[layout.cover, layout.centred]}>
          <View style={styles.busy}>
            <ActivityIndicator size="large" color={colors.white} />
            <Text style={styles.white}>加载中</Text>
          </View>
        </View>
      )}
      {text && (
        <View style={[layout.cover, layout.centred, styles.untouchable]}>
          <View role="alert" style={styles.toast}>
            <Text style={styles.white}>{text}</Text>
          </View>
        </View>
      )}
    </>
  );
}

/**
 * `untouchable` lets taps through the toast's full-screen layer; without it the screen would be
 * blocked while a toast shows.
 */
const styles = StyleSheet.create({
  backdrop: { backgroundColor: Theme.black56 },
  untouchable: { pointerEvents: 'none' },
  card: { width: 280, borderRadius: 12, backgroundColor: colors.white, overflow: 'hidden' },
  title: {
    ...Theme.Semibold,
    marginTop: 24,
    marginHorizontal: 20,
    fontSize: 16,
    color: colors.title,
    textAlign: 'center',
  },
  message: { marginTop: 10, marginHorizontal: 20, fontSize: 14, lineHeight: 21, textAlign: 'center' },
  buttons: { flexDirection: 'row', marginTop: 24, borderTopWidth: 1, borderTopColor: colors.line },
  button: { flex: 1, height: 48, alignItems: 'center', justifyContent: 'center' },
  next: { borderLeftWidth: 1, borderLeftColor: colors.line },
  label: { fontSize: 16 },
  main: { color: colors.blue },
  busy: {
    ...layout.centred,
    width: 110,
    height: 110,
    gap: 12,
    borderRadius: 10,
    backgroundColor: Theme.black70,
  },
  toast: {
    maxWidth: 280,
    paddingVertical: 10,
    paddingHorizontal: 18,
    borderRadius: 8,
    backgroundColor: Theme.black70,
  },
  white: { fontSize: 14, lineHeight: 20, color: colors.white, textAlign: 'center' },
});
