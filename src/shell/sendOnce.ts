import { identity } from '@/base/session';
import { masked } from '@/services/masked';
import { type Answer, RequestFailure } from '@/services/request';
import { Cancelled, isSilent, UnknownOutcome } from './failureText';
import type { Trace } from './traces';

/** How long a look at the server may hold up a call, or the message of its failure. */
const PATIENCE = 3000;
/** A repetition must know what became of the first call. */
const PATIENCE_OF_REPETITION = 20_000;

/** How long a call without effect so far may still arrive. */
const ARRIVAL_TIME = 60_000;
/** Later than this, the same call is a new wish and no repetition. */
export const REPEAT_TIME = 60 * 60_000;

/** A call without an answer so far. */
interface Unanswered {
  send: unknown;
  owner: string;
  sent: string;
  trace: Trace<unknown, unknown>;
  /** What was read before the call; undefined if that failed. */
  before: Promise<{ state: unknown } | undefined>;
  until: number;
}

let unanswered: Unanswered[] = [];

const forget = (call: Unanswered) => {
  unanswered = unanswered.filter((other) => other !== call);
};

/** Undefined if it fails or takes longer. */
async function within<Value>(time: number, value: Promise<Value>) {
  let timer: ReturnType<typeof setTimeout>;
  const late = new Promise<undefined>((resolve) => {
    timer = setTimeout(resolve, time, undefined);
  });
  const read = value.catch((error) => {
    if (isSilent(error)) throw error;
    return undefined;
  });
  return Promise.race([read, late]).finally(() => clearTimeout(timer));
}

/** An object, so that an empty state isn't taken for a failed reading. */
const stateOf = async <State>({ read }: Trace<State, unknown>) => ({ state: await read() });

/** What a call has left so far, if anything; undefined if that can't be told. */
async function lookUp({ before, trace }: Unanswered, patience = PATIENCE) {
  const [then, now] = await Promise.all([within(patience, before), within(patience, stateOf(trace))]);
  return then && now && { left: trace.find(then.state, now.state) };
}

async function forgetIfWithoutEffect(call: Unanswered) {
  const outcome = await lookUp(call);
  if (outcome && outcome.left === undefined) forget(call);
}

/**
 * Sends what must not be carried out twice because its answer got lost. What the call leaves on the server tells
 * whether it has succeeded: that is looked up at once, and again before a repetition is sent. A repetition calls the
 * same function with the same body.
 */
export async function sendOnce<Body, State, Data>(
  send: (body: Body) => Promise<Answer<Data>>,
  body: Body,
  trace: Trace<State, Data>,
): Promise<Answer<Data>> {
  const owner = identity();
  // Without passwords: they aren't kept here, and a mistyped one makes no other call.
  const sent = JSON.stringify(masked(body));
  const succeeded = (call: Unanswered, data: unknown) => {
    forget(call);
    return { returnCode: '0000', message: '', data: data as Data };
  };

  const until = Date.now() + REPEAT_TIME;
  unanswered = unanswered.filter((call) => Date.now() < call.until);
  const sameKind = unanswered.filter((call) => call.send === send && call.owner === owner);
  let first = sameKind.find((call) => call.sent === sent);
  // Without a reading before it, nothing tells what became of the first call.
  if (first && !(await first.before)) {
    forget(first);
    first = undefined;
  }
  // Whatever happens from here on, this try may be the one that is carried out.
  if (first) first.until = until;

  const reading = first ? first.before : stateOf(trace);
  const [outcome, before] = await Promise.all([
    first && lookUp(first, PATIENCE_OF_REPETITION),
    within(PATIENCE, reading),
    // This call may leave the same trace, which mustn't be taken for theirs.
    ...sameKind.filter((call) => call.sent !== sent).map(forgetIfWithoutEffect),
  ]);
  if (first && !outcome) throw new UnknownOutcome();
  if (first && outcome?.left !== undefined) return succeeded(first, outcome.left);

  const call = first ?? { send, owner, sent, trace, before: reading.catch(() => undefined), until };
  if (!first && !trace.isRepeatable) unanswered.push(call);
  try {
    const answer = await send(body);
    // A refused repetition doesn't say what became of the first call.
    if (answer.returnCode === '0000' || !first) forget(call);
    return answer;
  } catch (error) {
    if (error instanceof Cancelled && !first) forget(call);
    // After an ended login, its user may come back and repeat the call.
    if (isSilent(error)) throw error;
    const result = await lookUp(call);
    if (result?.left !== undefined) return succeeded(call, result.left);
    // A reading that was too slow for the call may already contain what it did.
    if (!result || !before) {
      // The device may have slept during the call.
      call.until = Date.now() + REPEAT_TIME;
      throw new UnknownOutcome();
    }
    // Only after a time-out may the server still act.
    if (error instanceof RequestFailure && error.status === 504) call.until = Date.now() + ARRIVAL_TIME;
    else if (!first) forget(call);
    throw error;
  }
}
