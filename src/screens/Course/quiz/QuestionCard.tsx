/*
 * Shows one quiz question with its number, kind and points, and takes the answer to it. Types 1
 * and 2 list options to tap, and any other type gets a text field. The card holds no state: the
 * answer comes in as one string, is split to find the picked letters, and goes back out whole
 * through `onAnswer`, so the parent must store it for a tap or keystroke to show.
 */
import { Image, StyleSheet, View } from 'react-native';
import { sameCode } from '@/base/codes';
import { images } from '@/base/images';
import { colors, layout, Theme } from '@/base/theme';
import type { SheetQuestion } from '@/services/course';
import { Text } from '@/shell/Text';
import { TextInput } from '@/shell/TextInput';
import { Touch } from '@/shell/Touch';

/**
 * Keyed by the question's type, the same code that chooses between options and the text field
 * below.
 */
const MARKS: Record<string, string> = { 1: '(单选)', 2: '(多选)', 3: '(填空)' };
/**
 * Limits the text field and is also the total in its counter, so the two stay in step. The
 * placeholder spells the number out and has to be changed by hand.
 */
const MAX_LENGTH = 50;

interface Props {
  number: number;
  question: SheetQuestion;
  /** The typed text, or the chosen letters in picking order, joined by commas. */
  answer?: string;
  /**
   * Receives the complete new answer, not just the letter that was tapped.
   */
  onAnswer: (answer: string) => void;
}

export function QuestionCard({ number, question, answer = '', onAnswer }: Props) {
  const { titleName, type, grade, detailsList } = question;
  const isMultiple = sameCode(type, 2);
  // Splitting an empty answer gives one empty string, which the filter drops, so nothing counts as
  // picked.
  const picked = answer.split(',').filter(Boolean);
  // Removes a picked letter or appends a new one, without sorting. With "C,A" picked, tapping B
  // gives "C,A,B", and tapping C then gives "A,B". Single choice bypasses this and replaces the
  // whole answer.
  const toggled = (letter: string) =>
    picked.includes(letter) ? picked.filter((one) => one !== letter) : [...picked, letter];

  return (
    <View style={styles.card}>
      <Text style={styles.title}>
        {number}.{titleName}
        <Text style={styles.mark}>
          {MARKS[type]}({grade})
        </Text>
      </Text>
      {isMultiple || sameCode(type, 1) ? (
        detailsList?.map(({ option, titleContent }) => {
          const isPicked = picked.includes(option);
          return (
            <Touch
              key={option}
              role={isMultiple ? 'checkbox' : 'radio'}
              aria-checked={isPicked}
              style={[styles.option, isPicked && styles.picked]}
              onPress={() => onAnswer(isMultiple ? toggled(option).join(',') : option)}
            >
              {isPicked ? (
                <Image source={images.base.selete_icon} style={styles.tick} />
              ) : (
                <View style={[styles.tick, styles.circle]}>
                  <Text style={styles.letter}>{option}</Text>
                </View>
              )}
              <Text style={[styles.text, isPicked && styles.blue]}>{titleContent}</Text>
            </Touch>
          );
        })
      ) : (
        <View style={styles.field}>
          <TextInput
            multiline
            autoCapitalize="none"
            maxLength={MAX_LENGTH}
            placeholder="不超过五十个汉字"
            style={styles.input}
            value={answer}
            onChangeText={onAnswer}
          />
          <Text style={styles.counter}>
            {answer.length}/{MAX_LENGTH}
          </Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 10, padding: 15, borderRadius: 6, backgroundColor: colors.white },
  title: { ...Theme.Medium, marginBottom: 2, fontSize: 15, lineHeight: 23, color: colors.title },
  mark: { ...Theme.Regular, fontSize: 13, color: colors.secondary },
  option: { ...layout.row, gap: 10, padding: 11, borderRadius: 6, backgroundColor: colors.ground },
  picked: { backgroundColor: '#EDF7FF' },
  tick: { width: 22, height: 22 },
  circle: { ...layout.centred, borderWidth: 1, borderColor: colors.disabled, borderRadius: 11 },
  letter: { fontSize: 12 },
  text: { flex: 1, fontSize: 14, lineHeight: 21 },
  blue: { color: colors.deepBlue },
  field: { padding: 11, borderRadius: 6, backgroundColor: colors.ground },
  input: { height: 64, fontSize: 14, textAlignVertical: 'top' },
  counter: { alignSelf: 'flex-end', fontSize: 12, color: colors.secondary },
});
