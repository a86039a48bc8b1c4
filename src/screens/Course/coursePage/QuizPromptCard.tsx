/*
 * Shows a picture card with a title, a line of text and a single button that leads on to the quiz.
 * Closing the card and accepting both go through dismiss, and what accepting does is left to the
 * caller's onAccept.
 */
import { Image, StyleSheet } from 'react-native';
import { images } from '@/base/images';
import { colors, Theme } from '@/base/theme';
import { Card, CardButton } from '@/components/dialogs/cards/Card';
import type { Shown } from '@/shell/Overlay';
import { Text } from '@/shell/Text';

/** Invites to the quiz when a course has ended. */
export default function QuizPromptCard({ onAccept, dismiss }: Shown & { onAccept: () => void }) {
  return (
    <Card close={dismiss} style={styles.card}>
      <Image source={images.video.quiz_prompt} style={styles.background} />
      <Text style={styles.title}>观看结束</Text>
      <Text style={styles.text}>快来验证一下您的实力吧～</Text>
      <CardButton
        label="去测一测"
        onPress={() => {
          // The card goes first, so that whatever onAccept opens isn't requested while this card
          // is still up.
          dismiss();
          onAccept();
        }}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { width: 281, height: 290 },
  background: { position: 'absolute', width: 281, height: 290 },
  title: { ...Theme.Semibold, marginTop: 150, fontSize: 20, lineHeight: 28, color: colors.title },
  text: { marginTop: 6, marginBottom: 20, fontSize: 14, lineHeight: 20, color: colors.secondary },
});
