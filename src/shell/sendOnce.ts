import { userId } from '@/base/session';
import type { Answer } from '@/services/request';
import { isSilent } from './failureText';

/** Later than this, the same call is a new wish and no repetition. */
const REPEAT_TIME = 5 * 60_000;

/** The last call without an answer, and the trace from before it. */
let unanswered: { send: unknown; sent: string; trace?: string; until: number } | undefined;

/**
 * Sends what must not be carried out twice because its answer got lost. `readTrace` reads what such a call leaves
 * on the server, in the form of the call's data: an order's number, or the id of the newest article. If that has
 * changed although there was no answer, the call has succeeded. It is looked up at once, and again before the user
 * repeats the same call.
 */
export async function sendOnce<Body, Data>(
  send: (body: Body) => Promise<Answer<Data>>,
  body: Body,
  readTrace: () => Promise<Data>,
): Promise<Answer<Data>> {
  const sent = JSON.stringify([userId(), body]);
  const earlier =
    unanswered?.send === send && unanswered.sent === sent && Date.now() < unanswered.until
      ? unanswered
      : undefined;
  const current = await readTrace().catch((error) => {
    // A first call goes out all the same; a repetition must know what became of the first.
    if (earlier) throw error;
    return undefined;
  });
  const trace = earlier ? earlier.trace : JSON.stringify(current);
  const answerFrom = (data?: Data) =>
    data === undefined || trace === undefined || JSON.stringify(data) === trace
      ? undefined
      : { returnCode: '0000', message: '', data };

  unanswered = { send, sent, trace, until: Date.now() + REPEAT_TIME };
  const answer =
    answerFrom(current) ??
    (await send(body).catch(async (error) => {
      const found = isSilent(error) ? undefined : await readTrace().then(answerFrom, () => undefined);
      if (!found) throw error;
      return found;
    }));
  unanswered = undefined;
  return answer;
}
