import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { type Code, sameCode } from '@/base/codes';
import { colors, layout, Theme } from '@/base/theme';
import { AutoGrowInput } from '@/components/AutoGrowInput';
import {
  getUserAnswerRecord,
  postActivManageUserAnswer,
  type Question,
  type QuestionOption,
  type QuestionSet,
  type Score,
} from '@/services/activity';
import { passes } from '@/shell/access';
import { Text } from '@/shell/Text';
import { useAnswer } from '@/shell/useAnswer';
import { useSubmit } from '@/shell/useSubmit';

const LETTERS = 'ABCDEFGHIJKLMN';
const TYPES = ['单选', '多选', '填空'];

const isQuiz = ({ contentType }: QuestionSet) => sameCode(contentType, 1);
const isVote = ({ contentType }: QuestionSet) => sameCode(contentType, 2);
const isDone = ({ userIsAnswer }: QuestionSet) => sameCode(userIsAnswer, 1);
const isText = ({ questionType }: Question) => sameCode(questionType, 3);
const isChosen = ({ isChecked }: QuestionOption) => sameCode(isChecked, 1);

const hasAnswer = (question: Question) =>
  isText(question)
    ? Boolean(question.questionDetailsList[0]?.content)
    : question.questionDetailsList.some(isChosen);

/** Stands in grey behind a question. */
function noteOn(set: QuestionSet, question: Question) {
  if (!isDone(set)) return ` ${TYPES[Number(question.questionType) - 1] ?? ''}`;
  if (!isQuiz(set) || isText(question)) return '';
  const letters = question.questionDetailsList.map(({ isValidity }, place) =>
    sameCode(isValidity, 1) ? LETTERS[place] : '',
  );
  return ` 正确答案：${letters.filter(Boolean).join(' ')}`;
}

interface AnswerProps {
  set: QuestionSet;
  question: Question;
  change: (options: QuestionOption[]) => void;
}

function Answer({ set, question, change }: AnswerProps) {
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
          onChangeText={(content) => change([{ content }])}
        />
      </View>
    );
  }

  const several = sameCode(questionType, 2);
  const choose = (chosen: QuestionOption) =>
    change(
      options.map((option) => {
        const isIt = option === chosen;
        return { ...option, isChecked: Number(several ? isIt !== isChosen(option) : isIt) };
      }),
    );
  return options.map((option, place) => {
    const { content, sort = '', voteCnt = 0 } = option;
    const blue = isChosen(option) && styles.blue;
    if (done && isVote(set)) {
      const share = voteTotalCnt ? (voteCnt / voteTotalCnt) * 100 : 0;
      return (
        <View key={content} style={[styles.option, layout.row]}>
          <View style={[styles.bar, blue && styles.own, { width: `${share}%` }]} />
          <Text style={[styles.words, layout.fill, blue]}>{content}</Text>
          <Text style={[styles.words, blue]}>{voteCnt}票</Text>
        </View>
      );
    }
    const letter = !isVote(set) && LETTERS[place];
    return (
      <Pressable
        key={content}
        role={several ? 'checkbox' : 'radio'}
        aria-checked={isChosen(option)}
        disabled={done}
        style={[styles.option, blue && styles.chosen]}
        onPress={() => choose(option)}
      >
        <Text style={[styles.words, blue]}>
          {letter && `${letter}、`}
          {content}
          {sort}
        </Text>
      </Pressable>
    );
  });
}

interface Props {
  /** The article that asks. */
  id: Code;
  onScored: (score: Score) => void;
}

/** What an article asks its readers: a quiz, a vote or just questions, each reader once. */
export function Questions({ id, onScored }: Props) {
  const answer = useAnswer(() => getUserAnswerRecord(id, 1), {
    key: id,
    reloadOn: ['NewsRefresh'],
    keeps: true,
  });
  const submit = useSubmit();
  // By question. It outlives a login that is made in between.
  const [given, setGiven] = useState<Record<number, QuestionOption[]>>({});

  const set = answer.value;
  if (!set?.questionTemplateName) return null;
  const { questionTemplateName, questionTemplateDesc, questionTemplateId, openTime, contentType } = set;
  const done = isDone(set);
  const questions = done
    ? set.questionList
    : set.questionList.map((question, place) => ({
        ...question,
        questionDetailsList: given[place] ?? (isText(question) ? [] : question.questionDetailsList),
      }));
  const ready = questions.every(hasAnswer);

  const send = async () => {
    const questionList = questions.map((question) => ({ ...question, answer: true }));
    const sent = await postActivManageUserAnswer({ questionList, questionTemplateId, openTime, contentType });
    // Until what comes back shows that it is done, it can't be sent again.
    if (sent.returnCode === '0000') await answer.reload();
    return sent;
  };
  const press = () => {
    if (passes('signedIn')) void submit(send, { then: (score) => isQuiz(set) && onScored(score) });
  };

  return (
    <View style={styles.set}>
      <Text role="heading" style={styles.title}>{`【${questionTemplateName}】`}</Text>
      {!!questionTemplateDesc && <Text style={styles.about}>{questionTemplateDesc}</Text>}
      {questions.map((question, place) => (
        <View key={question.questionName} style={styles.question}>
          <Text style={styles.name}>
            {`${place + 1}、${question.questionName} `}
            {isQuiz(set) && `(${question.grade}分)`}
            <Text style={styles.note}>{noteOn(set, question)}</Text>
          </Text>
          <Answer
            set={set}
            question={question}
            change={(options) => setGiven((before) => ({ ...before, [place]: options }))}
          />
        </View>
      ))}
      <Pressable
        role="button"
        disabled={done || !ready}
        style={[styles.button, !done && ready && styles.ready]}
        onPress={press}
      >
        <Text style={styles.label}>{done ? '已作答' : '提交'}</Text>
      </Pressable>
    </View>
  );
}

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
  words: { fontSize: 14, lineHeight: 20 },
  blue: { color: colors.blue },
  bar: { position: 'absolute', top: 0, bottom: 0, left: 0, backgroundColor: '#ECECEC' },
  own: { backgroundColor: '#D5ECFF' },
  box: { paddingHorizontal: 12, borderRadius: 6, backgroundColor: colors.white },
  input: { fontSize: 14, lineHeight: 20 },
  button: {
    ...layout.centred,
    alignSelf: 'center',
    width: 160,
    height: 40,
    marginTop: 20,
    borderRadius: 20,
    backgroundColor: colors.disabled,
  },
  ready: { backgroundColor: colors.blue },
  label: { fontSize: 15, color: colors.white },
});
