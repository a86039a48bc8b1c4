/*
 * Draws the option rows of a choice question and the buttons for its answer. It keeps no state:
 * each edit builds a new question and hands it to `onChange`, and the new props redraw the rows.
 * Options are plain texts whose letter follows from their place, while the answer is a list of
 * those letters.
 */
import { Image, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { GrowingInput } from '@/components/forms/AutoGrowInput';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { LETTERS, type Question, SINGLE, withLetter, withoutLastOption } from './question';

interface Props {
  question: Question;
  onChange: (question: Question) => void;
}

/** The options of a choice question, and the buttons that mark the correct ones. */
export function Options({ question, onChange }: Props) {
  const { type, options, correct } = question;
  // Three options take the first three letters, which serve as row labels, answer buttons and
  // React keys alike.
  const letters = LETTERS.slice(0, options.length);
  // Changes only the texts. The marked letters stay valid because they refer to places, not to
  // what is written there.
  const setOptions = (next: string[]) => onChange({ ...question, options: next });

  // Adding stops when the letters run out, and removing stops at one row, so the list cannot
  // become empty here. Removal goes through `withoutLastOption` instead of `setOptions` because
  // the letter of the removed row must also leave the answer.
  const controls = (
    <>
      {options.length < LETTERS.length && (
        <Touch aria-label="添加选项" hitSlop={5} onPress={() => setOptions([...options, ''])}>
          <Image source={images.creation.option_add} style={styles.icon} />
        </Touch>
      )}
      {options.length > 1 && (
        <Touch aria-label="删除选项" hitSlop={5} onPress={() => onChange(withoutLastOption(question))}>
          <Image source={images.creation.option_remove} style={styles.icon} />
        </Touch>
      )}
    </>
  );

  // The add and remove buttons sit in the last row, since both act on the end of the list. Typing
  // replaces the text at one index and copies the others.
  return (
    <View style={styles.options}>
      {letters.map((letter, index) => (
        <View key={letter} style={styles.row}>
          <Text style={styles.letter}>{letter}</Text>
          <GrowingInput
            aria-label={`选项${letter}`}
            placeholder="请输入选项"
            maxLength={1024}
            value={options[index]}
            style={styles.input}
            onChangeText={(text) => setOptions(options.map((other, at) => (at === index ? text : other)))}
          />
          {index === options.length - 1 && controls}
        </View>
      ))}
      <Text style={styles.heading}>正确答案</Text>
      <View style={styles.answers}>
        {letters.map((letter) => {
          // Pressing a letter hands the decision to `withLetter`, so this component need not know
          // how single and multiple choice differ; the type only sets the role that is announced.
          const isCorrect = correct.includes(letter);
          return (
            <Touch
              key={letter}
              role={type === SINGLE ? 'radio' : 'checkbox'}
              aria-label={`答案${letter}`}
              aria-checked={isCorrect}
              style={[styles.answer, isCorrect && styles.correct]}
              onPress={() => onChange(withLetter(question, letter))}
            >
              <Text style={isCorrect && styles.white}>{letter}</Text>
            </Touch>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  options: { gap: 10, marginHorizontal: px2dp(15), marginTop: 14 },
  row: { ...layout.row, gap: 10 },
  letter: { ...Theme.Semibold, width: 14, fontSize: 15, color: colors.title },
  input: {
    flex: 1,
    minWidth: 0,
    paddingHorizontal: 12,
    borderRadius: 6,
    fontSize: 14,
    lineHeight: 20,
    backgroundColor: colors.ground,
  },
  icon: { width: 22, height: 22 },
  heading: { marginTop: 10, fontSize: 15, color: colors.title },
  answers: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  answer: {
    ...layout.centred,
    width: 36,
    height: 36,
    borderWidth: 1,
    borderColor: colors.disabled,
    borderRadius: 18,
  },
  correct: { borderColor: colors.blue, backgroundColor: colors.blue },
  white: { color: colors.white },
});
