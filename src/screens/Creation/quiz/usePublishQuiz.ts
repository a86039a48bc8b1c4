import type { Code } from '@/base/codes';
import { emit } from '@/base/events';
import { getCourseQuizDetil, postAddQuiz, type QuizDraft } from '@/services/course';
import { go } from '@/shell/go';
import { sendOnce } from '@/shell/sendOnce';
import { setValue } from '@/shell/traces';
import { useSubmit } from '@/shell/useSubmit';
import { quizRecord } from './question';

/** A new quiz replaces the old one. A course without a quiz gets a refusal. */
const quizId = (courseId: Code) => setValue(async () => (await getCourseQuizDetil(courseId)).data?.id ?? '');

/** Sends a quiz, then closes the editor and its preview. `refused` replaces the server's message. */
export function usePublishQuiz(refused?: string) {
  const submit = useSubmit();
  return (quiz: QuizDraft) =>
    void submit(() => sendOnce(postAddQuiz, quizRecord(quiz), quizId(quiz.courseId)), {
      spinner: true,
      done: '发布成功',
      refused,
      failed: '发布失败',
      onSuccess: () => {
        emit('ChangeRefresh');
        go.leave(['TestQuestion', 'EditQuestion']);
      },
    });
}
