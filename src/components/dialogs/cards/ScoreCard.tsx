/*
 * Shows a score with a picture that depends on passing, a comment and two ways out. The arguments
 * of `show` arrive in `args`, while the callbacks and `total` are ordinary props. The close icon
 * and the button both dismiss the card but report to different callbacks.
 */
import { Image, StyleSheet } from 'react-native';
import type { Code } from '@/base/codes';
import { images } from '@/base/images';
import { colors, Theme } from '@/base/theme';
import type { Shown } from '@/shell/Overlay';
import { Pressable } from '@/shell/Pressable';
import { Text } from '@/shell/Text';
import { Card, CardButton } from './Card';

/**
 * `type` is tested just for being set: it changes the button's label from "再测一次" to "关闭", yet the
 * button still calls `againBtn`.
 */
interface Props extends Shown<[score: Code, speakContent?: string]> {
  /** Set for an article's quiz, which can't be retaken. */
  type?: '文章答题';
  /** The highest score; 100 by default. */
  total?: Code;
  /** The close icon was pressed. */
  dismissBtn?: () => void;
  /** The button was pressed. */
  againBtn?: () => void;
}

/** The share of the highest score below which there is no medal and no confetti. */
const PASS_MARK = 0.6;

export default function ScoreCard({
  type,
  total = 100,
  dismissBtn,
  againBtn,
  args: [score, speakContent],
  dismiss,
}: Props) {
  // Builds a press handler that dismisses first and then calls the callback, if there is one.
  const closeWith = (callback?: () => void) => () => {
    dismiss();
    callback?.();
  };
  // Codes may be strings, so both are converted. With the default total, '60' passes and 59
  // doesn't; with a total of 50, the mark is 30.
  const hasPassed = Number(score) >= PASS_MARK * Number(total);
  return (
    <Card style={styles.card}>
      <Image
        source={hasPassed ? images.base.security_bg : images.base.security_low_bg}
        style={styles.background}
      />
      <Pressable
        role="button"
        aria-label="关闭"
        hitSlop={8}
        style={styles.close}
        onPress={closeWith(dismissBtn)}
      >
        <Image source={images.my.none_close} style={styles.closeIcon} />
      </Pressable>
      <Text style={styles.score}>{score}分</Text>
      <Text style={styles.comment}>{speakContent}</Text>
      <CardButton label={type ? '关闭' : '再测一次'} onPress={closeWith(againBtn)} />
    </Card>
  );
}

/**
 * The background is absolute and rendered first, so the rest is drawn over it. The card's
 * `minHeight` matches its height of 309, and the automatic margin under the comment pushes the
 * button to the bottom.
 */
const styles = StyleSheet.create({
  card: { width: 281, minHeight: 309, paddingBottom: 24 },
  background: { position: 'absolute', top: 0, left: 0, width: 281, height: 309 },
  close: { position: 'absolute', top: 24, right: 16 },
  closeIcon: { width: 25, height: 25 },
  score: { ...Theme.Semibold, marginTop: 141, fontSize: 30, lineHeight: 40, color: colors.title },
  comment: {
    minHeight: 40,
    marginTop: 4,
    marginBottom: 'auto',
    paddingBottom: 16,
    marginHorizontal: 50,
    fontSize: 14,
    lineHeight: 20,
    color: colors.secondary,
    textAlign: 'center',
  },
});
