import { emit } from '@/base/events';
import { postAddQuiz, type QuizDraft } from '@/services/course';
import { go } from '@/shell/go';
import { useSubmit } from '@/shell/useSubmit';
import { quizRecord } from './question';

/** Sends a quiz, then closes the editor and its preview. `refused` replaces the server's message. */
export function usePublishQuiz(refused?: string) {
  const submit = useSubmit();
  return (quiz: QuizDraft) =>
    void submit(() => postAddQuiz(quizRecord(quiz)), {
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
