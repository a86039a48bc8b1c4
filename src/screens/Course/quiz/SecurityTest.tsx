/*
 * Runs the quiz of a course from loading to the score. The screen fetches the question sheet and
 * shows a pending page until there is one, then hands it to `Quiz`, which collects an answer per
 * question and submits them all at once. The score that comes back opens a dialog, from which the
 * user either closes the screen or replaces it with a new run of the same quiz.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet } from 'react-native';
import type { Code } from '@/base/codes';
import { images } from '@/base/images';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { SecurityModal } from '@/components/dialogs/cards/cards';
import { BottomBar } from '@/components/forms/BottomBar';
import { Screen } from '@/components/Screen';
import { getCourseQuizDetil, type QuizAnswerSheet } from '@/services/course';
import { postAddUserAnswer } from '@/services/userAnswer';
import { Button } from '@/shell/Button';
import { toast } from '@/shell/feedback';
import { go, useClose, useParams } from '@/shell/go';
import type { Dialog } from '@/shell/Overlay';
import { Text } from '@/shell/Text';
import { useAnswer } from '@/shell/useAnswer';
import { useSubmit } from '@/shell/useSubmit';
import { PendingPage } from '../parts/PendingPage';
import { QuestionCard } from './QuestionCard';

const TITLE = '安全测试';

/**
 * Owns the answers for one sheet. Each card's change is merged into the latest state by position,
 * so answering one question keeps the others.
 */
function Quiz({ quiz, onAgain }: { quiz: QuizAnswerSheet; onAgain: () => void }) {
  const questions = quiz.questionTiTitle ?? [];
  /** By the question's position. */
  const [answers, setAnswers] = useState<Partial<Record<number, string>>>({});
  // The dialog is opened through this ref, and its `show` takes the score and the optional spoken
  // text in that order.
  const result = useRef<Dialog<[score: Code, speakContent?: string]>>(null);
  const submit = useSubmit();
  const close = useClose();

  const send = () => {
    // Copies each question and adds the answer at the same position as `choose`. With three
    // questions and answers at positions 0 and 2, the second copy has `choose` undefined, so the
    // toast appears and nothing is sent.
    const questionTiTitle = questions.map((question, index) => ({ ...question, choose: answers[index] }));
    if (questionTiTitle.some(({ choose }) => choose === undefined)) return toast('您还有未答完的题');
    void submit(
      () => postAddUserAnswer({ questionTemplateId: quiz.id, openTime: quiz.openTime, questionTiTitle }),
      {
        spinner: true,
        // Compares with null instead of testing for a truthy value, because a score of 0 is a
        // valid result.
        requires: ({ score }) => score != null,
        onSuccessIfMounted: ({ score, speakContent }) => result.current?.show(score, speakContent),
      },
    );
  };

  return (
    <Screen grey title={TITLE}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <LinearGradient colors={['#3F8FF6', '#63C0FF']} start={[0, 0]} end={[1, 0]} style={styles.header}>
          <Image source={images.video.quiz_header} style={styles.picture} />
          <Text role="heading" style={styles.name}>
            {quiz.questionName}
          </Text>
          <Text style={styles.note}>{quiz.questionDesc}</Text>
          <Text style={[styles.note, Theme.Medium]}>
            共{questions.length}题，总分【{quiz.grade ?? 0}分】
          </Text>
        </LinearGradient>
        {questions.map((question, index) => (
          <QuestionCard
            key={question.id}
            number={index + 1}
            question={question}
            answer={answers[index]}
            onAnswer={(answer) => setAnswers((before) => ({ ...before, [index]: answer }))}
          />
        ))}
      </ScrollView>
      <BottomBar>
        <Button size="large" title="提交" busy={submit.busy} style={layout.fill} onPress={send} />
      </BottomBar>
      <SecurityModal ref={result} total={quiz.grade ?? undefined} dismissBtn={close} againBtn={onAgain} />
    </Screen>
  );
}

/** The quiz of a course. */
export default function SecurityTest() {
  const { courseId } = useParams<'SecurityTest'>();
  const quiz = useAnswer(() => getCourseQuizDetil(courseId), {
    key: courseId,
    // A sheet without questions has a length of 0 or undefined, which is falsy and so fails this
    // requirement.
    requires: ({ questionTiTitle }) => questionTiTitle?.length,
  });
  // Returning early here means that `Quiz` mounts only with a sheet, so its state never has to
  // cope with a missing one.
  if (!quiz.value) return <PendingPage answer={quiz} title={TITLE} />;
  return <Quiz quiz={quiz.value} onAgain={() => go.replace('SecurityTest', { courseId })} />;
}

const styles = StyleSheet.create({
  content: { gap: 12, padding: px2dp(15) },
  header: {
    justifyContent: 'center',
    gap: 5,
    minHeight: px2dp(120),
    padding: 15,
    paddingRight: px2dp(115),
    borderRadius: 16,
    overflow: 'hidden',
  },
  picture: { position: 'absolute', right: 0, width: px2dp(120), height: px2dp(120) },
  name: { ...Theme.Semibold, fontSize: 18, color: colors.white },
  note: { fontSize: 12, lineHeight: 18, color: colors.white },
});
