/*
 * Runs `useSubmit` on a real screen against a simulated backend and checks the toast, the requests
 * sent and which callbacks ran. `Form` hands its current submit function to the module variable
 * `submit`, so tests call it directly instead of tapping. The setup before each test must
 * therefore open the screen first.
 */
import { type Backend, changeAnswer, pass, press, requestsTo, run, toastText, withBackend } from '@test/app';
import { openScreen } from '@test/openScreen';
import { screen } from '@testing-library/react-native';
import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { getUrlZFB } from '@/services/login';
import { Button } from './Button';
import { UnknownOutcome } from './failureText';
import { go } from './go';
import { Text } from './Text';
import { Touch } from './Touch';
import { useHoldSubmits } from './uploads';
import { type Submit, useSubmit } from './useSubmit';

const PATH = '/zfb/getUrlZFB';
let backend: Backend;
let submit: Submit;

function Form() {
  const current = useSubmit();
  useEffect(() => {
    // Without a dependency list the effect runs after every render, so `submit` follows each new
    // object that the hook returns.
    submit = current;
  });
  // React Compiler redraws such a row only when `current` is another object.
  return [getUrlZFB].map((call) => (
    <Touch key={call.name} onPress={() => void current(call)}>
      <Text>{current.busy ? 'busy' : 'idle'}</Text>
    </Touch>
  ));
}

const callbacks = () => ({
  onSuccess: jest.fn(),
  onSuccessIfMounted: jest.fn(),
  onUnknownOutcome: jest.fn(),
});
/**
 * Names come in the order of the object's keys, not of the calls, so an expected list says nothing
 * about which callback ran first.
 */
const called = (spies: Record<string, jest.Mock>) =>
  Object.keys(spies).filter((name) => spies[name]!.mock.calls.length);

beforeEach(async () => {
  backend = withBackend();
  await openScreen(Form);
});

test('a double tap sends once, hides the keyboard and is busy until the answer', async () => {
  const hideKeyboard = jest.spyOn(Keyboard, 'dismiss');
  backend.faults.set(PATH, { late: 1000 });
  const spies = callbacks();
  // Both calls start before React can render `busy`. Only the lock's set, changed synchronously,
  // stops the second one.
  await run(() => void Promise.all([submit(getUrlZFB, spies), submit(getUrlZFB, spies)]));
  screen.getByText('busy');
  expect(hideKeyboard).toHaveBeenCalled();
  await pass(1000);
  screen.getByText('idle');
  expect(requestsTo(PATH)).toHaveLength(1);
  expect(called(spies)).toEqual(['onSuccess', 'onSuccessIfMounted']);
});

test('after going back, the success is still stored but nothing navigates', async () => {
  backend.faults.set(PATH, { late: 1000 });
  const spies = callbacks();
  await run(() => void submit(getUrlZFB, { ...spies, done: '绑定成功' }));
  await run(go.back);
  await pass(1000);
  expect([toastText(), called(spies)]).toEqual(['绑定成功', ['onSuccess']]);
});

// `cancelIfLeft` asks for focus, not just for a mounted screen, so being covered ends the call
// too. Its `Cancelled` error is silent: no toast, and no `onUnknownOutcome`.
test.each([
  ['closed', go.back],
  ['covered', () => go.push('Search')],
])('a call of several steps stops silently once its screen is %s', async (_, leave) => {
  backend.faults.set(PATH, { late: 1000 });
  // As a spy among the callbacks, the second step shows up in `called` if it runs after all.
  const spies = { ...callbacks(), openOtherApp: jest.fn(getUrlZFB) };
  const call = async () => {
    await getUrlZFB();
    submit.cancelIfLeft();
    return spies.openOtherApp();
  };
  await run(() => void submit(call, spies));
  await run(leave);
  await pass(1000);
  expect(screen.queryByRole('alert')).toBeNull();
  expect(called(spies)).toEqual([]);
});

// A refusal is a definite answer, so nothing needs re-reading. Null data under "0000" fails
// `requires` and is thrown as an error, which counts as an unknown outcome just like the time-out.
test.each([
  ['a refusal', () => backend.faults.set(PATH, { refuse: '余额不足' }), '余额不足', []],
  ['a time-out', () => backend.faults.set(PATH, { never: true }), '网关超时。', ['onUnknownOutcome']],
  ['missing data', () => changeAnswer(PATH, () => null), '系统异常，请稍后再试', ['onUnknownOutcome']],
])('%s is no success', async (name, arrange, text, expected) => {
  arrange();
  const spies = callbacks();
  await run(() => void submit(getUrlZFB, { ...spies, spinner: true, done: '成功', requires: Boolean }));
  if (name === 'a time-out') await pass(20_000);
  expect([toastText(), called(spies)]).toEqual([text, expected]);
  expect(screen.queryByText('加载中')).toBeNull();
});

// `failed` would normally replace the error's message, but `handleError` ignores it for an
// `UnknownOutcome`.
test('what may have succeeded is never called a failure', async () => {
  const call = () => Promise.reject<Awaited<ReturnType<typeof getUrlZFB>>>(new UnknownOutcome());
  await run(() => void submit(call, { failed: '转出失败' }));
  expect(toastText()).toBe('网络异常，操作可能已成功，请查看记录后再试');
});

const bug = () => {
  throw new Error('bug');
};

// The toast precedes `onSuccess`, so it stays. The throw rejects the promise of `submit` itself,
// because the error handler passed to the same `then` doesn't see it.
test('a bug in a success callback is thrown, and never shown as a failed request', async () => {
  const spies = { onUnknownOutcome: jest.fn(), onThrown: jest.fn() };
  await run(
    () => void submit(getUrlZFB, { ...spies, done: '支付成功', onSuccess: bug }).catch(spies.onThrown),
  );
  expect([toastText(), called(spies)]).toEqual(['支付成功', ['onThrown']]);
});

// `send` is async, so even this throw becomes a rejection and reaches the lock's `finally`. The
// one request counted is the second submit's.
test('a synchronous throw releases the lock', async () => {
  await run(() => void submit(bug));
  await run(() => void submit(getUrlZFB));
  expect(requestsTo(PATH)).toHaveLength(1);
});

test('nothing is sent during an upload on the same screen, so that its file is never left out', async () => {
  function UploadForm() {
    const [isUploading, setUploading] = useState(true);
    useHoldSubmits(isUploading, '图片上传中，请稍候');
    return (
      <>
        <Form />
        <Button title="上传完" onPress={() => setUploading(false)} />
      </>
    );
  }
  // This replaces `submit` with that of the new screen, whose route key the upload shares.
  await openScreen(UploadForm);
  const spies = callbacks();
  await run(() => void submit(getUrlZFB, spies));
  expect([toastText(), requestsTo(PATH), called(spies)]).toEqual(['图片上传中，请稍候', [], []]);
  // Ending the upload removes its entry, and the notice is looked up at each submit, so the next
  // one goes through.
  await press('上传完');
  await run(() => void submit(getUrlZFB, spies));
  expect(called(spies)).toEqual(['onSuccess', 'onSuccessIfMounted']);
});
