/*
 * Shows the set of questions attached to an article, collects the answers and sends them together.
 * The server's set decides what is drawn: until it is marked as answered, the local answers are
 * laid over it by question index, and afterwards its own data is shown with right answers or
 * tallies. Choosing an option replaces that question's whole option list in the local state, which
 * then feeds both the display and the request. After sending, the set is loaded again whatever the
 * outcome, and that reload is what turns the form into its answered state.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Code, sameCode } from '@/base/codes';
import { colors, layout, Theme } from '@/base/theme';
import { AutoGrowInput } from '@/components/forms/AutoGrowInput';
import {
  getUserAnswerRecord,
  postActivManageUserAnswer,
  type Question,
  type QuestionOption,
  type QuestionSet,
  type Score,
} from '@/services/activity';
import { passes } from '@/shell/access';
import { Button } from '@/shell/Button';
import { mapData } from '@/shell/mapData';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { useAnswer } from '@/shell/useAnswer';
import { useSubmit } from '@/shell/useSubmit';

/**
 * Turns an option's index into its letter, for 14 options at most.
 */
const LETTERS = 'ABCDEFGHIJKLMN';
/**
 * Indexed by questionType minus one, so type 2 reads 多选.
 */
const TYPES = ['单选', '多选', '填空'];

/**
 * A set that is neither quiz nor vote is treated as a survey: its options get letters as in a
 * quiz, but it shows no grades, right answers or tallies.
 */
const isQuiz = ({ contentType }: QuestionSet) => sameCode(contentType, 1);
const isVote = ({ contentType }: QuestionSet) => sameCode(contentType, 2);
const isDone = ({ userIsAnswer }: QuestionSet) => sameCode(userIsAnswer, 1);
const isText = ({ questionType }: Question) => sameCode(questionType, 3);
const isChosen = ({ isChecked }: QuestionOption) => sameCode(isChecked, 1);

/**
 * A text answer counts as soon as its first entry isn't empty. A choice needs at least one chosen
 * option, so a question without options is never answered and blocks the submission.
 */
const hasAnswer = (question: Question) =>
  isText(question)
    ? Boolean(question.questionDetailsList[0]?.content)
    : question.questionDetailsList.some(isChosen);

/** The grey note after a question: its type, or the right answer once submitted. */
function noteOn(set: QuestionSet, question: Question) {
  if (!isDone(set)) return ` ${TYPES[Number(question.questionType) - 1] ?? ''}`;
  if (!isQuiz(set) || isText(question)) return '';
  // Letters stand at the positions of the right options and blanks elsewhere. With the first,
  // third and fourth right, the list is A, '', C, D and the note reads "A C D".
  const letters = question.questionDetailsList.map(({ isValidity }, index) =>
    sameCode(isValidity, 1) ? LETTERS[index] : '',
  );
  return ` 正确答案：${letters.filter(Boolean).join(' ')}`;
}

interface AnswerProps {
  set: QuestionSet;
  question: Question;
  /**
   * Receives the question's complete new option list, not just the option that changed.
   */
  onChange: (options: QuestionOption[]) => void;
}

function Answer({ set, question, onChange }: AnswerProps) {
  const { questionName, questionType, questionDetailsList: options, voteTotalCnt } = question;
  const done = isDone(set);
  if (isText(question)) {
    return (
      <View style={styles.box}>
        <AutoGrowInput
          aria-label={questionName}
          placeholder="输入答案"
          readOnly={done}
          style={styles.input}
          value={options[0]?.content ?? ''}
          onChangeText={(content) => onChange([{ content }])}
        />
      </View>
    );
  }

  const isMultiple = sameCode(questionType, 2);
  // Returns new option objects and leaves the old ones untouched.
  const choose = (chosen: QuestionOption) =>
    onChange(
      options.map((option) => {
        // Compares by identity, which works because the tapped option comes from this same array.
        // With several answers allowed, the tapped option flips, so two taps on A give 1 and then
        // 0, and the others keep their state. With a single answer, the tapped one becomes 1 and
        // the rest 0, so a second tap changes nothing.
        const isTapped = option === chosen;
        return { ...option, isChecked: Number(isMultiple ? isTapped !== isChosen(option) : isTapped) };
      }),
    );
  // The content is also the React key, so two options of one question must not read the same.
  return options.map((option, index) => {
    const { content, sort = '', voteCnt = 0 } = option;
    const highlight = isChosen(option) && styles.blue;
    if (done && isVote(set)) {
      // The bar's width in percent: 30 of 120 votes give 25. A missing or zero total gives 0 and
      // avoids dividing by zero.
      const share = voteTotalCnt ? (voteCnt / voteTotalCnt) * 100 : 0;
      return (
        <View key={content} style={[styles.option, layout.row]}>
          <View style={[styles.bar, highlight && styles.own, { width: `${share}%` }]} />
          <Text style={[styles.optionText, layout.fill, highlight]}>{content}</Text>
          <Text style={[styles.optionText, highlight]}>{voteCnt}票</Text>
        </View>
      );
    }
    const letter = !isVote(set) && LETTERS[index];
    return (
      <Touch
        noFeedback
        key={content}
        role={isMultiple ? 'checkbox' : 'radio'}
        aria-checked={isChosen(option)}
        disabled={done}
        style={[styles.option, highlight && styles.chosen]}
        onPress={() => choose(option)}
      >
        <Text style={[styles.optionText, highlight]}>
          {letter && `${letter}、`}
          {content}
          {sort}
        </Text>
      </Touch>
    );
  });
}

interface Props {
  /** The article's id. */
  id: Code;
  /**
   * Called for a quiz only, after a successful submission and while the questions are still
   * mounted.
   */
  onScored: (score: Score) => void;
}

/** A list that the server left out is empty. */
const load = (id: Code) =>
  mapData(getUserAnswerRecord(id, 1), (set) => ({
    ...set,
    questionList: (set.questionList ?? []).map((question) => ({
      ...question,
      questionDetailsList: question.questionDetailsList ?? [],
    })),
  }));

/** An article's quiz, vote or survey, which each reader answers once. */
export function Questions({ id, onScored }: Props) {
  const answer = useAnswer(() => load(id), {
    key: id,
    reloadOn: ['NewsRefresh'],
    keepOnError: true,
  });
  const submit = useSubmit();
  const [isSending, setSending] = useState(false);
  // Answers by question index; they survive the reload after a login.
  const [given, setGiven] = useState<Record<number, QuestionOption[]>>({});

  const set = answer.value;
  // Has to stay below the hooks, which must run on each render. A set without a name or questions
  // takes no room in the article.
  if (!set?.questionTemplateName || !set.questionList.length) return null;
  const { questionTemplateName, questionTemplateDesc, questionTemplateId, openTime, contentType } = set;
  const done = isDone(set);
  // An open text question starts from an empty list, so text that came with the set neither shows
  // nor counts as an answer. Once the set is answered, the local answers are ignored in favour of
  // the server's.
  const questions = done
    ? set.questionList
    : set.questionList.map((question, index) => ({
        ...question,
        questionDetailsList: given[index] ?? (isText(question) ? [] : question.questionDetailsList),
      }));
  // An empty list would pass this check, but the return above has already ruled it out.
  const ready = questions.every(hasAnswer);

  const send = async () => {
    const questionList = questions.map((question) => ({ ...question, answer: true }));
    const body = { questionList, questionTemplateId, openTime, contentType };
    setSending(true);
    // A quiz reply must carry a score, and a score of 0 is accepted because the check is against
    // null. Votes and surveys have no such condition.
    await submit(() => postActivManageUserAnswer(body), {
      requires: isQuiz(set) ? ({ score }) => score != null : undefined,
      onSuccessIfMounted: (score) => isQuiz(set) && onScored(score),
    });
    // Also after a refusal or a failure, as the server may have the answers already. The button stays locked until then.
    await answer.reload();
    setSending(false);
  };

  return (
    <View style={styles.set}>
      <Text role="heading" style={styles.title}>{`【${questionTemplateName}】`}</Text>
      {!!questionTemplateDesc && <Text style={styles.about}>{questionTemplateDesc}</Text>}
      {questions.map((question, index) => (
        <View key={question.questionName} style={styles.question}>
          <Text style={styles.name}>
            {`${index + 1}、${question.questionName} `}
            {isQuiz(set) && `(${question.grade ?? 0}分)`}
            <Text style={styles.note}>{noteOn(set, question)}</Text>
          </Text>
          <Answer
            set={set}
            question={question}
            onChange={(options) => setGiven((before) => ({ ...before, [index]: options }))}
          />
        </View>
      ))}
      <Button
        title={done ? '已作答' : '提交'}
        disabled={done || !ready}
        busy={isSending}
        titleStyle={done && { color: colors.secondary }}
        style={styles.button}
        onPress={() => passes('signedIn') && void send()}
      />
    </View>
  );
}

/**
 * The tally bar lies behind the text and fills the option from top to bottom; the hidden overflow
 * clips it to the rounded corners.
 */
const styles = StyleSheet.create({
  set: { margin: 15, padding: 15, borderRadius: 6, backgroundColor: colors.ground },
  title: { ...Theme.Semibold, fontSize: 16, textAlign: 'center', color: colors.title },
  about: { marginTop: 6, fontSize: 13, lineHeight: 20, textAlign: 'center', color: colors.secondary },
  question: { gap: 8, marginTop: 18 },
  name: { fontSize: 15, lineHeight: 22, color: colors.title },
  note: { fontSize: 13, color: colors.secondary },
  option: {
    minHeight: 40,
    justifyContent: 'center',
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 6,
    backgroundColor: colors.white,
    overflow: 'hidden',
  },
  chosen: { backgroundColor: '#E6F4FF' },
  optionText: { fontSize: 14, lineHeight: 20 },
  blue: { color: colors.blue },
  bar: { position: 'absolute', top: 0, bottom: 0, left: 0, backgroundColor: '#ECECEC' },
  own: { backgroundColor: '#D5ECFF' },
  box: { paddingHorizontal: 12, borderRadius: 6, backgroundColor: colors.white },
  input: { fontSize: 14, lineHeight: 20 },
  button: { alignSelf: 'center', width: 160, marginTop: 20 },
});
