/*
 * Previews a quiz as cards and can publish it from here. The questions are copied from the screen
 * parameter into state, where they can be removed; title, description and the other fields are
 * still read from the parameter. Publishing joins the two again, so the removed questions are left
 * out.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { BottomBar } from '@/components/forms/BottomBar';
import { Screen } from '@/components/Screen';
import type { QuizEditorQuestion } from '@/services/course';
import { Button } from '@/shell/Button';
import { toast } from '@/shell/feedback';
import { useParams } from '@/shell/go';
import { Text } from '@/shell/Text';
import { RowAction } from '../buttons';
import { FILL_IN } from './question';
import { usePublishQuiz } from './usePublishQuiz';

interface CardProps {
  question: QuizEditorQuestion;
  /**
   * The place in the list shown now, counted from 1, not a number stored with the question.
   */
  number: number;
  onRemove: () => void;
}

/**
 * A fill-in question shows a box that imitates an empty answer field; a choice question lists its
 * options with the correct ones in blue.
 */
function QuestionCard({
  question: { topic, questionType, quizTopicOptionList },
  number,
  onRemove,
}: CardProps) {
  // Built once and placed where the card ends: under the answer box of a fill-in, or in the last
  // option row of a choice question.
  const bin = <RowAction name="删除" onPress={onRemove} />;
  return (
    <View style={styles.card}>
      <Text style={styles.topic}>{`${number}、${topic}`}</Text>
      {questionType === FILL_IN && (
        <>
          <View style={styles.answerBox}>
            <Text style={styles.placeholder}>不超过50个汉字</Text>
            <Text style={[styles.placeholder, styles.end]}>0/50</Text>
          </View>
          <View style={styles.end}>{bin}</View>
        </>
      )}
      {quizTopicOptionList.map(({ mark, content, isValidity }, index) => (
        <View key={mark} style={styles.option}>
          <Text style={[styles.text, isValidity === 1 && styles.correct]}>{mark}</Text>
          <Text style={[styles.text, layout.fill, isValidity === 1 && styles.correct]}>{content}</Text>
          {index === quizTopicOptionList.length - 1 && bin}
        </View>
      ))}
    </View>
  );
}

export default function TestQuestion() {
  const { tmpDic } = useParams<'TestQuestion'>();
  // Removing a question changes this copy and not the editor's own list, so it is still there
  // after going back. Without a parameter the list starts empty.
  const [list, setList] = useState(tmpDic?.quizTopicList ?? []);
  const publish = usePublishQuiz();
  // Scores are converted before adding, since `+` with a text would join them: `10` and `5` must
  // give 15, not `0105`.
  const total = list.reduce((sum, { grade }) => sum + Number(grade), 0);

  // A missing quiz and one with its last question removed get the same toast, and nothing is sent.
  const confirm = () =>
    tmpDic && list.length ? publish({ ...tmpDic, quizTopicList: list }) : toast('请去添加测试题');

  // The question count and the total come from the remaining list, so they follow each removal.
  // Cards are numbered anew as well: after removing the second of three, the third is shown as 2.
  return (
    <Screen grey title="测试题">
      <ScrollView contentContainerStyle={styles.cards}>
        <View style={[styles.card, styles.summary]}>
          <Text style={styles.title}>{tmpDic?.quizTitle}</Text>
          <Text style={styles.text}>{tmpDic?.quizDescribe}</Text>
          <Text style={styles.correct}>{`共${list.length}题，总分【${total}分】`}</Text>
        </View>
        {list.map((question, index) => (
          <QuestionCard
            key={question.questionNum}
            question={question}
            number={index + 1}
            onRemove={() => setList(list.filter((other) => other !== question))}
          />
        ))}
      </ScrollView>
      <BottomBar>
        <Button title="确认发布" size="large" style={layout.fill} onPress={confirm} />
      </BottomBar>
    </Screen>
  );
}

const styles = StyleSheet.create({
  cards: { gap: 10, padding: px2dp(15) },
  card: { gap: 12, padding: 15, borderRadius: 6, backgroundColor: colors.white },
  summary: { gap: 8, backgroundColor: '#EAF5FF' },
  title: { ...Theme.Semibold, fontSize: 17, color: colors.title },
  topic: { ...Theme.Medium, fontSize: 15, lineHeight: 22, color: colors.title },
  option: { flexDirection: 'row', alignItems: 'flex-start', gap: 10 },
  text: { fontSize: 14, lineHeight: 20 },
  correct: { color: colors.blue },
  answerBox: {
    justifyContent: 'space-between',
    height: 80,
    padding: 10,
    borderRadius: 6,
    backgroundColor: colors.ground,
  },
  placeholder: { fontSize: 13, color: colors.disabled },
  end: { alignSelf: 'flex-end' },
});
