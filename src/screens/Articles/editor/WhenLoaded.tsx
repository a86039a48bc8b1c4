import type { ReactNode } from 'react';
import { Screen } from '@/components/Screen';
import { Answered } from '@/shell/Answered';
import type { AnswerState } from '@/shell/useAnswer';

interface Props<Value> {
  title?: string;
  answer: AnswerState<Value>;
  /** Renders the whole screen. */
  children: (value: Value) => ReactNode;
}

/** Shows an editor only once its record has loaded, so that an empty editor can't be saved over it. */
export function WhenLoaded<Value>({ title, answer, children }: Props<Value>) {
  if (answer.value !== undefined) return children(answer.value);
  return (
    <Screen title={title}>
      <Answered answer={answer}>{children}</Answered>
    </Screen>
  );
}
