/*
 * Runs `sendOnce` against a small server in memory whose faults are switched on and off between
 * calls, and compares what callers are told with what was really stored. The list of unanswered
 * calls lives in the module and outlasts a test. Since `sendOnce` matches calls by their function,
 * and each `createServer` makes a new `add`, leftovers of one test can't answer another. Fake
 * timers let the waiting times pass at once.
 */
import { useSession } from '@/base/session';
import { RequestFailure } from '@/services/request';
import { UnknownOutcome } from './failureText';
import { sendOnce } from './sendOnce';
import { addedRow } from './traces';

/**
 * A single instance, so that `toBe` proves the original error was passed on. It has no status 504,
 * so a first call that failed with it and left no trace is forgotten at once.
 */
const NO_ANSWER = new Error('no answer');

/** "connection": it breaks once the call has arrived, so that nothing can be looked up either. */
type Fault = 'answer' | 'connection' | 'request' | 'time-out' | 'reading' | 'slow reading';

/** A server that stores texts, and lists them in pages of three, the newest first. */
function createServer(...older: string[]) {
  let rows: { id: number; text: string }[] = [];
  let nextId = 1;
  let faults: Fault[] = [];
  const store = (text: string) => {
    rows = [{ id: nextId, text }, ...rows];
    return nextId++;
  };
  older.forEach(store);
  const remove = (id: number) => {
    rows = rows.filter((row) => row.id !== id);
  };
  // The order decides what a fault means: 'request' and 'time-out' throw before the text is
  // stored, 'connection' and 'answer' after it.
  const add = async ({ text }: { text: string; paymentPwd?: string; card: number }) => {
    if (faults.includes('request')) throw NO_ANSWER;
    if (faults.includes('time-out')) throw new RequestFailure('网关超时。', 504);
    const id = store(text);
    if (faults.includes('connection')) faults = ['answer', 'reading'];
    if (faults.includes('answer')) throw NO_ANSWER;
    return { returnCode: '0000', message: '', data: id };
  };
  const readPage = async () => {
    if (faults.includes('reading')) throw NO_ANSWER;
    // Cut before the wait, so a slow reading shows the rows as they were when it began. Its 19
    // seconds exceed the 3 that a first call waits, but not the 20 of a repetition.
    const page = rows.slice(0, 3);
    if (faults.includes('slow reading')) await new Promise((resolve) => setTimeout(resolve, 19_000));
    return page;
  };
  const send = (text: string, paymentPwd?: string, card = 1) => {
    // The trace sees the text but not the card, so two different bodies can leave the same trace.
    const trace = addedRow(
      readPage,
      ({ id }) => id,
      (row) => (row.text === text ? row.id : undefined),
    );
    return sendOnce(add, { text, paymentPwd, card }, trace);
  };
  const texts = () => rows.map(({ text }) => text).reverse();
  return { texts, store, remove, send, fail: (...next: Fault[]) => (faults = next) };
}

beforeEach(() => jest.useFakeTimers());

test('a lost answer is replaced by what the call has stored', async () => {
  const { texts, send, fail } = createServer();
  fail('answer');
  expect([await send('a'), texts()]).toMatchObject([{ returnCode: '0000', data: 1 }, ['a']]);
});

test('a repetition is answered by what the first call has stored, and not sent before that is known', async () => {
  const { texts, send, fail } = createServer();
  fail('connection');
  await expect(send('a', 'password')).rejects.toThrow(UnknownOutcome);
  await expect(send('a', 'password')).rejects.toThrow(UnknownOutcome);
  expect(texts()).toEqual(['a']);
  fail();
  await send('b');
  // The password is masked before bodies are compared, so this still counts as a repetition and
  // gets the stored id 1. That settles the call, and the next 'a' is sent as a new one.
  expect([await send('a', 'mistyped'), texts()]).toMatchObject([{ returnCode: '0000', data: 1 }, ['a', 'b']]);
  await send('a');
  expect(texts()).toEqual(['a', 'b', 'a']);
});

test('a call that never arrived fails, and is sent when repeated', async () => {
  const { texts, send, fail } = createServer();
  fail('request');
  await expect(send('a')).rejects.toBe(NO_ANSWER);
  fail();
  await send('a');
  expect(texts()).toEqual(['a']);
});

test('another call that leaves the same trace isn’t taken for the one that never arrived', async () => {
  const { texts, send, fail } = createServer();
  fail('request');
  await expect(send('a')).rejects.toBe(NO_ANSWER);
  fail();
  await send('a', '', 2);
  await send('a');
  expect(texts()).toEqual(['a', 'a']);
});

test('older entries that move up when others are deleted aren’t taken for the one that never arrived', async () => {
  const { texts, remove, send, fail } = createServer('a', 'b', 'a', 'b');
  fail('time-out');
  await expect(send('a')).rejects.toThrow('网关超时');
  fail();
  // The page was 4, 3, 2 before the call and is 4, 2, 1 now. Row 1 also reads 'a' and is new to
  // the page, but it is older than the call, so 'a' has to be sent and gets id 5.
  remove(3);
  expect([await send('a'), texts()]).toMatchObject([{ data: 5 }, ['a', 'b', 'b', 'a']]);
});

test('another user’s same call is sent', async () => {
  const { texts, send, fail } = createServer();
  fail('connection');
  await expect(send('a')).rejects.toThrow(UnknownOutcome);
  fail();
  useSession.setState({ record: { userId: '2' } as never });
  await send('a');
  // The session store is shared, so it is reset before the assertion, which could fail and end the
  // test.
  useSession.setState({ record: undefined });
  expect(texts()).toEqual(['a', 'a']);
});

test('a reading that was too slow for the first call still decides about its repetition', async () => {
  const { texts, send, fail } = createServer();
  fail('slow reading', 'connection');
  // The expectation is attached before the clock moves, so that the rejection finds a handler when
  // it comes.
  const first = expect(send('a')).rejects.toThrow(UnknownOutcome);
  await jest.advanceTimersByTimeAsync(20_000);
  await first;
  fail();
  expect([await send('a'), texts()]).toMatchObject([{ returnCode: '0000' }, ['a']]);
});

test('a call that arrives after its time-out is found by the repetition, also after another failure', async () => {
  const { texts, store, send, fail } = createServer();
  fail('time-out');
  await expect(send('a')).rejects.toThrow('网关超时');
  fail('request');
  await expect(send('a')).rejects.toBe(NO_ANSWER);
  fail();
  // Stands for the timed-out call reaching the server late.
  store('a');
  await send('a');
  expect(texts()).toEqual(['a']);
});

test('a repetition without an answer is remembered as long as a first call', async () => {
  const { texts, send, fail } = createServer();
  fail('time-out');
  await expect(send('a')).rejects.toThrow('网关超时');
  await jest.advanceTimersByTimeAsync(50_000);
  fail('connection');
  await expect(send('a')).rejects.toThrow(UnknownOutcome);
  fail();
  // 100 seconds after the time-out, the 60 it granted are over. The call is still known because
  // the repetition renewed its term.
  await jest.advanceTimersByTimeAsync(50_000);
  await send('a');
  expect(texts()).toEqual(['a']);
});

test.each<Fault>(['reading', 'slow reading'])('a first call goes out in spite of a %s', async (fault) => {
  const { texts, send, fail } = createServer();
  fail(fault);
  void send('a');
  // Just as long as a first call waits for its reading.
  await jest.advanceTimersByTimeAsync(3000);
  expect(texts()).toEqual(['a']);
});
