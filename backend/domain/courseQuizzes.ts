/*
 * Hands out the quiz of a course and scores the attempts at it. Options have no stored letters:
 * the sheet and the scoring both derive them from the position, so the order of the options must
 * stay the same between the two. Each attempt adds a result, and a share of 60% or more also
 * completes a task.
 */
import type { QuizAnswerSheet, QuizAnswers } from '@/services/course';
import { type Context, listOf, refuse, type Sent, textOf } from '../core/call';
import { sumOf } from '../core/numbers';
import { formatTime } from '../core/time';
import type { Records } from '../records';
import type { QuizQuestion } from '../records/courseQuizzes';
import { TASK } from '../records/tasks';
import type { User } from '../records/users';
import { completeTask } from './tasks';

const letter = (index: number) => String.fromCharCode(65 + index);
const totalGrade = (questions: QuizQuestion[]) => sumOf(questions, ({ grade }) => grade);

export const findQuiz = ({ courseQuizzes }: Records, courseId: string) =>
  courseQuizzes.find((quiz) => quiz.courseId === courseId);

/** A course's quiz without its solutions. */
export function answerSheet({ records, now }: Context, courseId: string): QuizAnswerSheet {
  const { id, questionName, questionDesc, questions } =
    findQuiz(records, courseId) ?? refuse('该课程暂无测试题');
  return {
    id,
    questionName,
    questionDesc,
    grade: totalGrade(questions),
    openTime: formatTime(now),
    questionTiTitle: questions.map(({ options, ...question }) => ({
      ...question,
      detailsList:
        question.type === '3'
          ? []
          : options.map(({ content }, index) => ({ option: letter(index), titleContent: content })),
    })),
  };
}

function isRight({ type, options }: QuizQuestion, choose: string) {
  if (!choose.trim()) return false;
  // One matching content within the answer is enough here, unlike with the choice questions below.
  if (type === '3') return !options.length || options.some(({ content }) => choose.includes(content));
  const picked = choose.split(',');
  // Each option has to agree with the choice, and there are no partial points. If A and C are
  // correct, 'A,C' and 'C,A' are right, while 'A' and 'A,B,C' are wrong.
  return options.every(({ correct }, index) => correct === picked.includes(letter(index)));
}

/** Scores and stores one attempt; a quiz may be taken again. */
export function scoreQuiz(context: Context, user: User, sent: Sent<QuizAnswers>) {
  const { records } = context;
  const quiz = records.courseQuizzes.find(({ id }) => id === textOf(sent.questionTemplateId));
  if (!quiz) refuse('题目不存在或已下架');
  const answers = listOf(sent.questionTiTitle);
  const answerTo = ({ id }: QuizQuestion) =>
    textOf(answers.find((one) => textOf(one.id) === id)?.choose ?? refuse('您还有未答完的题'));
  // `answerTo` runs for each question and refuses if one has no answer, which happens before the
  // result is stored. An empty `choose` isn't missing: it gets through and scores as wrong.
  const score = totalGrade(quiz.questions.filter((question) => isRight(question, answerTo(question))));
  records.quizResults.push({ userId: user.userId, courseId: quiz.courseId, score });
  const share = score / totalGrade(quiz.questions);
  // With grades of 2, 3 and 5, getting only the last right gives a share of 0.5 and no task; the
  // last two give 0.8 and complete it.
  if (share >= 0.6) completeTask(context, user, TASK.answerQuiz, quiz.courseId);
  if (share === 1) return { score, speakContent: '全部答对，你学透了！' };
  return {
    score,
    speakContent: share >= 0.6 ? '合格啦，复习一遍更稳。' : '还差一点，回看后再试。',
  };
}
