import { identity } from '@/base/session';
import { masked } from '@/services/masked';
import { type Answer, RequestFailure } from '@/services/request';
import { Cancelled, isSilent, UnknownOutcome } from './failureText';

/** How long reading the trace may hold up a call, or the message of its failure. */
const READING_TIME = 3000;
const READING_TIME_OF_REPETITION = 20_000;

/** How long a call without effect so far may still arrive. */
const ARRIVAL_TIME = 60_000;
/** Later than this, the same call is a new wish and no repetition. */
const REPEAT_TIME = 60 * 60_000;

interface Unanswered {
  send: unknown;
  owner: string;
  sent: string;
  readTrace: () => Promise<unknown>;
  /** What was read before the call, as JSON; undefined if that failed. */
  trace: Promise<string | undefined>;
  until: number;
}

/** Calls without an answer so far. */
let unanswered: Unanswered[] = [];

const forget = (call?: Unanswered) => {
  unanswered = unanswered.filter((other) => other !== call);
};

/** Undefined if the reading fails. */
const read = <Data>(readTrace: () => Promise<Data>) =>
  readTrace().catch((error) => {
    if (isSilent(error)) throw error;
    return undefined;
  });

/** Undefined if it takes longer. */
async function within<Value>(time: number, value: Promise<Value>) {
  let timer: ReturnType<typeof setTimeout>;
  const late = new Promise<undefined>((resolve) => {
    timer = setTimeout(resolve, time, undefined);
  });
  return Promise.race([value, late]).finally(() => clearTimeout(timer));
}

async function forgetIfWithoutEffect(call: Unanswered) {
  const now = await within(READING_TIME, read(call.readTrace));
  if (JSON.stringify(now) === (await call.trace)) forget(call);
}

/**
 * Sends what must not be carried out twice because its answer got lost. `readTrace` reads what only this call leaves
 * on the server, in the form of the call's data: an order's number, or the id of the newest article with this title.
 * If that has changed although there was no answer, the call has succeeded. It is looked up at once, and again when
 * the user repeats the call: `send` must be the same function then.
 */
export async function sendOnce<Body, Data>(
  send: (body: Body) => Promise<Answer<Data>>,
  body: Body,
  readTrace: () => Promise<Data>,
): Promise<Answer<Data>> {
  // Without passwords: they aren't kept here, and a mistyped one makes no other call.
  const sent = JSON.stringify(masked(body));
  const owner = identity();
  const succeeded = (data: Data) => ({ returnCode: '0000', message: '', data });

  unanswered = unanswered.filter(({ until }) => Date.now() < until);
  const sameKind = unanswered.filter((call) => call.send === send && call.owner === owner);
  const earlier = sameKind.find((call) => call.sent === sent);
  const earlierTrace = await earlier?.trace;
  const reading = read(readTrace);
  const [before] = await Promise.all([
    within(earlierTrace ? READING_TIME_OF_REPETITION : READING_TIME, reading),
    // This call may leave the same trace, which mustn't be taken for theirs.
    ...sameKind.filter((call) => call.sent !== sent).map(forgetIfWithoutEffect),
  ]);
  // A first call goes out all the same, but a repetition must know what became of the first.
  if (earlierTrace && before === undefined) throw new UnknownOutcome();
  if (earlierTrace && earlierTrace !== JSON.stringify(before)) {
    forget(earlier);
    return succeeded(before as Data);
  }

  const first = {
    send,
    owner,
    sent,
    readTrace,
    trace: reading.then(
      (data) => JSON.stringify(data) as string | undefined,
      () => undefined,
    ),
    until: Date.now() + REPEAT_TIME,
  };
  const call = earlierTrace && earlier ? earlier : first;
  forget(earlier);
  unanswered.push(call);
  try {
    const answer = await send(body);
    // A refused second try doesn't say what became of the first.
    if (answer.returnCode === '0000' || call === first) forget(call);
    return answer;
  } catch (error) {
    if (error instanceof Cancelled && call === first) forget(call);
    // After an ended login, its user may come back and repeat the call.
    if (isSilent(error)) throw error;
    const after = await within(READING_TIME, read(readTrace));
    const trace = await within(READING_TIME, call.trace);
    if (trace === undefined || after === undefined) throw new UnknownOutcome();
    if (JSON.stringify(after) === trace) {
      // A reading that took so long may have seen what the call did.
      if (before === undefined) throw new UnknownOutcome();
      // Only after a time-out may the server still act.
      if (error instanceof RequestFailure && error.status === 504) call.until = Date.now() + ARRIVAL_TIME;
      else if (call === first) forget(call);
      throw error;
    }
    forget(call);
    return succeeded(after);
  }
}
