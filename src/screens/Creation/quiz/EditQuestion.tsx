/*
 * Edits a quiz one question at a time. The question on screen is a working copy; the list holds
 * the stored form of those already passed. Moving on, previewing and publishing go through the
 * same check, which writes the copy into the list and returns the whole quiz. Going back stores
 * the copy only if it is complete.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, type TextInputProps, View } from 'react-native';
import { emit } from '@/base/events';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { BarLink } from '@/components/BarLink';
import { ChooseModal } from '@/components/dialogs/choices/sheets';
import { InputRow, ValueRow } from '@/components/forms/rows';
import { useTextLimit } from '@/components/forms/useTextLimit';
import { CreatorsOnly } from '@/components/publishing/CreatorsOnly';
import { Screen } from '@/components/Screen';
import type { QuestionType, QuizEditorQuestion } from '@/services/course';
import { Button } from '@/shell/Button';
import { toast } from '@/shell/feedback';
import { go, useParams } from '@/shell/go';
import type { Dialog } from '@/shell/Overlay';
import { Text } from '@/shell/Text';
import { TextInput } from '@/shell/TextInput';
import { useOnLeave } from '@/shell/useOnLeave';
import { Options } from './Options';
import { FILL_IN, fromStored, NEW_QUESTION, problemOf, toStored, TYPE_NAMES, withType } from './question';
import { usePublishQuiz } from './usePublishQuiz';

/**
 * Applies to the title, the description and the name of a question.
 */
const LIMIT = 50;

interface FieldProps extends Pick<TextInputProps, 'placeholder' | 'multiline'> {
  value: string;
  onChange: (text: string) => void;
  /** Counts the characters typed, and those that are left. */
  counted?: boolean;
}

/**
 * `limited` is spread after the other props so that its own win. With 12 characters typed the
 * counter reads `12/38`.
 */
function Field({ value, onChange, counted, ...input }: FieldProps) {
  const limited = useTextLimit({ value, limit: LIMIT, onChange });
  return (
    <View style={styles.field}>
      <TextInput {...input} {...limited} style={[styles.input, input.multiline && styles.tall]} />
      {counted && (
        <Text
          style={[styles.counter, input.multiline && styles.low]}
        >{`${value.length}/${LIMIT - value.length}`}</Text>
      )}
    </View>
  );
}

export default function EditQuestion() {
  const { courseId } = useParams<'EditQuestion'>();
  const [quizTitle, setTitle] = useState('');
  const [quizDescribe, setDescription] = useState('');
  // Holds no gaps: the position moves forward only after a store, so it is at most the length of
  // the list.
  const [list, setList] = useState<QuizEditorQuestion[]>([]);
  const [position, setPosition] = useState(0);
  // Changes here reach `list` only through `store`. The score is kept as text with everything but
  // digits removed, so `1a2.5` becomes `125`.
  const [question, setQuestion] = useState(NEW_QUESTION);
  const typeSheet = useRef<Dialog>(null);
  const publish = usePublishQuiz('发布失败');
  // Sent on leaving whether or not the quiz was published, so that listening lists load again.
  useOnLeave(() => emit('ChangeRefresh'));

  // Replaces the entry at the position, or appends when the position equals the length. With three
  // stored questions and position 1, entries 0 and 2 stay and the middle one is new. The quiz is
  // returned because `list` keeps its old value until the next render.
  const store = () => {
    const quizTopicList = [
      ...list.slice(0, position),
      toStored(question, position),
      ...list.slice(position + 1),
    ];
    setList(quizTopicList);
    return { courseId, quizTitle, quizDescribe, quizTopicList };
  };
  /** The whole quiz, once the question on screen has passed its checks. */
  const checkAndStore = (action: 'next' | 'publish') => {
    // The first problem found wins, so one toast appears at a time: title, then description, then
    // the question. The action is passed on because `problemOf` words its messages differently for
    // each.
    const problem =
      (!quizTitle && '请输入标题') || (!quizDescribe && '请输入描述') || problemOf(question, action);
    if (!problem) return store();
    toast(problem);
    return undefined;
  };
  // Reads the list of the current render, which lacks a store made just before. That does no harm:
  // the store changed the old position, while this reads a neighbour. Past the end it starts a
  // blank question.
  const show = (next: number) => {
    const stored = list[next];
    setPosition(next);
    setQuestion(stored ? fromStored(stored) : NEW_QUESTION);
  };
  // Going back is not blocked by an incomplete question. Its changes are dropped and the list
  // keeps what it had at that position, so a new question that was not finished is gone.
  const previous = () => {
    if (!position) return toast('已经到顶了');
    if (!problemOf(question, 'next')) store();
    return show(position - 1);
  };
  // Opening the preview also stores the current question. The preview gets the quiz as a
  // parameter, so it shows the state at this moment.
  const preview = () => {
    const tmpDic = checkAndStore('next');
    if (tmpDic) go.open('TestQuestion', { tmpDic });
  };
  // Publishes the returned quiz, which holds the current question along with those stored before
  // and after it.
  const confirm = () => {
    const quiz = checkAndStore('publish');
    if (quiz) publish(quiz);
  };

  // A fill-in question has no options, so that block is left out for it. The next button moves on
  // only when the check returned a quiz; the truthy result is what lets `show` run.
  return (
    <CreatorsOnly title="测试题">
      <Screen title="测试题" rightElement={<BarLink title="预览" onPress={preview} />}>
        <ScrollView keyboardShouldPersistTaps="handled">
          <Field counted placeholder="请输入标题" value={quizTitle} onChange={setTitle} />
          <Field counted multiline placeholder="请输入描述" value={quizDescribe} onChange={setDescription} />
          <View style={styles.gap} />
          <ValueRow
            label="题目类型"
            value={TYPE_NAMES[question.type]}
            onPress={() => typeSheet.current?.show()}
          />
          <InputRow
            label="分数"
            placeholder="请输入分数"
            inputMode="numeric"
            value={question.grade}
            onChangeText={(text) => setQuestion({ ...question, grade: text.replace(/\D/g, '') })}
          />
          <Text style={styles.heading}>{`题目${position + 1}`}</Text>
          <Field
            placeholder="请输入题目名称"
            value={question.topic}
            onChange={(topic) => setQuestion({ ...question, topic })}
          />
          {question.type !== FILL_IN && <Options question={question} onChange={setQuestion} />}
          <View style={styles.foot}>
            <View style={styles.steps}>
              <Button title="上一题" variant="outline" style={layout.fill} onPress={previous} />
              <Button
                title="下一题"
                variant="outline"
                style={layout.fill}
                onPress={() => checkAndStore('next') && show(position + 1)}
              />
            </View>
            <Button title="确认发布" size="large" onPress={confirm} />
          </View>
        </ScrollView>
        <ChooseModal
          ref={typeSheet}
          onPress={(type) => setQuestion(withType(question, type as QuestionType))}
        />
      </Screen>
    </CreatorsOnly>
  );
}

const styles = StyleSheet.create({
  field: {
    ...layout.row,
    gap: 10,
    marginHorizontal: px2dp(15),
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
  },
  input: { flex: 1, minWidth: 0, height: 52, fontSize: 15 },
  tall: { height: 88, paddingVertical: 14, textAlignVertical: 'top' },
  counter: { fontSize: 12, color: colors.secondary },
  low: { alignSelf: 'flex-end', marginBottom: 12 },
  gap: { height: 10, marginTop: -1, backgroundColor: colors.ground },
  heading: {
    ...Theme.Semibold,
    marginTop: 18,
    marginHorizontal: px2dp(15),
    fontSize: 16,
    color: colors.title,
  },
  foot: { gap: 16, padding: px2dp(15), paddingTop: 32, paddingBottom: 20 + Theme.bottomBarHeight },
  steps: { flexDirection: 'row', gap: 15 },
});
