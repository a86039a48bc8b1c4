import type { Answer } from '@/services/request';
import { UNEXPECTED_ANSWER } from '@/shell/failureText';
import { toast } from '@/shell/feedback';

/** Passes a load's answer on, and toasts its message if it is a refusal. */
export async function toastRefusal<Data>(call: Promise<Answer<Data>>) {
  const answer = await call;
  if (answer.returnCode !== '0000') toast(answer.message || UNEXPECTED_ANSWER);
  return answer;
}
