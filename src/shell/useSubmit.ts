import { useEffect, useRef } from 'react';
import type { Answer } from '@/services/request';
import { spinner, toast } from './feedback';
import { failureText } from './useAnswer';

interface Outcome<Data> {
  /** Covers the app with the spinner meanwhile. */
  spinner?: boolean;
  /** Toast after success. */
  done?: string;
  /** In place of the server's message in a toast. */
  refused?: (answer: Answer<Data>) => void;
  /** Toast in place of the failure's own text. */
  failed?: string;
  /** What follows success while the screen still stands. */
  then?: (data: Data) => void;
}

/** One action of the user: a second tap while it runs does nothing. */
export function useSubmit() {
  const running = useRef(false);
  const standing = useRef(true);
  useEffect(() => {
    standing.current = true;
    return () => void (standing.current = false);
  }, []);

  return async <Data>(call: () => Promise<Answer<Data>>, outcome: Outcome<Data> = {}) => {
    if (running.current) return;
    running.current = true;
    const ended = () => {
      running.current = false;
    };
    try {
      const answer = await (outcome.spinner ? spinner(call()) : call()).finally(ended);
      if (answer.returnCode !== '0000')
        return outcome.refused ? outcome.refused(answer) : toast(answer.message);
      if (outcome.done) toast(outcome.done);
      if (standing.current) outcome.then?.(answer.data);
    } catch (error) {
      const text = failureText(error);
      if (text) toast(outcome.failed ?? text);
    }
  };
}
