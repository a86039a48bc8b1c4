import { Empty } from '@/components/Empty';
import { Screen } from '@/components/Screen';
import { Answered } from '@/shell/Answered';
import type { AnswerState } from '@/shell/useAnswer';

/** Replaces a page that is loading, refused or failed, and always offers a way back. */
export const PendingPage = <Value,>({ answer, title }: { answer: AnswerState<Value>; title?: string }) => (
  <Screen title={title}>
    {answer.refused ? <Empty message={answer.refused} /> : <Answered answer={answer}>{() => null}</Answered>}
  </Screen>
);
