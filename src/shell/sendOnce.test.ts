import { sendOnce } from './sendOnce';

const NO_ANSWER = new Error('no answer');

/** A server with a list, whose newest entry is the trace. */
function createServer() {
  const stored: string[] = [];
  const failing = { answers: false, requests: false, reading: false };
  const add = async (text: string) => {
    if (failing.requests) throw NO_ANSWER;
    stored.push(text);
    if (failing.answers) throw NO_ANSWER;
    return { returnCode: '0000', message: '', data: stored.length };
  };
  const readCount = async () => {
    if (failing.reading) throw NO_ANSWER;
    return stored.length;
  };
  return { stored, failing, send: (text: string) => sendOnce(add, text, readCount) };
}

test('a repeated call is answered by what the first has stored, but a changed one is sent', async () => {
  const { stored, failing, send } = createServer();
  const loseAnswer = async (text: string) => {
    failing.answers = true;
    const sent = send(text);
    // The connection breaks after the first reading.
    await Promise.resolve().then(() => (failing.reading = true));
    await expect(sent).rejects.toBe(NO_ANSWER);
    Object.assign(failing, { answers: false, reading: false });
  };
  await loseAnswer('a');
  expect([await send('a'), stored]).toMatchObject([{ returnCode: '0000', data: 1 }, ['a']]);
  await loseAnswer('b');
  await send('b, continued');
  expect(stored).toEqual(['a', 'b', 'b, continued']);
});

test('a call that never arrived fails, and is sent when repeated', async () => {
  const { stored, failing, send } = createServer();
  failing.requests = true;
  await expect(send('a')).rejects.toBe(NO_ANSWER);
  failing.requests = false;
  await send('a');
  await send('a');
  expect(stored).toEqual(['a', 'a']);
});

test('a call goes out although what it leaves behind can’t be read', async () => {
  const { stored, failing, send } = createServer();
  failing.reading = true;
  await send('a');
  expect(stored).toEqual(['a']);
});
