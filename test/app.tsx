import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react-native';
import { App } from '@/app/App';
import { waiting } from '@/app/waiting';
import { API_HOST } from '@/base/config';
import { digest } from '@/base/digest';
import { useSession } from '@/base/session';
import { useFeedback } from '@/shell/feedback';
import { navigator } from '@/shell/go';
import { type Backend, createBackend } from '../backend';

export type { Backend };
type Element = { props: object };

/** The phone numbers of the sample accounts. */
export const ACCOUNTS = {
  learner: '13800000001',
  creator: '13800000002',
  enterprise: '13800000003',
  teen: '13800000004',
};

let current: Backend;

/** Answers every request from a fresh backend, and switches to fake timers. */
export function withBackend() {
  jest.useFakeTimers();
  const backend = createBackend();
  globalThis.fetch = (url, init) => backend.answer(new Request(url, init));
  current = backend;
  return backend;
}

/** Advances the fake timers and flushes the resulting updates. */
export async function pass(milliseconds = 0) {
  await act(() => jest.advanceTimersByTimeAsync(milliseconds));
  // Newly mounted components may start requests of their own.
  await act(() => jest.advanceTimersByTimeAsync(0));
}

/** Runs an action and flushes the updates that follow immediately. */
export const run = (action: () => void) =>
  act(async () => {
    action();
    await jest.advanceTimersByTimeAsync(0);
  });

/** Starts the app with these entries in its storage. */
export async function startApp(stored: Record<string, unknown> = {}) {
  // Unmounts the previous app when a test restarts it.
  await act(async () => cleanup());
  useSession.setState({ isQiye: '0', record: undefined }, true);
  for (const key of Object.keys(waiting)) delete waiting[key as keyof typeof waiting];
  useFeedback.setState(useFeedback.getInitialState(), true);
  await AsyncStorage.clear();
  for (const [key, value] of Object.entries(stored)) await AsyncStorage.setItem(key, JSON.stringify(value));
  render(<App />);
  await pass();
}

/** The storage after the guide was seen and the privacy notice accepted. */
export const SECOND_START = { SHOW_APP_GUIDANCE: '1', urlState: 'yes' };

/** The record that a sample account gets when it signs in. */
export async function recordOf(backend: Backend, loginNo: string) {
  const body = JSON.stringify({ loginNo, password: digest('quorilex1') });
  const answer = await backend.answer(new Request(`${API_HOST}/login/phoneAndPwd`, { method: 'POST', body }));
  return (await answer.json()).data;
}

interface OpenOptions {
  /** Signs this sample account in. */
  as?: keyof typeof ACCOUNTS;
  /** Navigates once the tab bar shows: `at: () => go.open('Search')`. */
  at?: () => void;
}

/** Starts the app at its tab bar, without a launch advert. Needs `withBackend()`. */
export async function openApp({ as, at }: OpenOptions = {}) {
  current.records.adverts = current.records.adverts.filter(({ spaces }) => !spaces.includes('launch'));
  await startApp({ ...SECOND_START, ...(as && { USER_INFO: await recordOf(current, ACCOUNTS[as]) }) });
  if (!at) return;
  await run(at);
  await pass(20);
}

/** The last match is the topmost one, as dialogs are rendered last. */
const control = (name: string | RegExp) =>
  screen.queryAllByRole('button', { name }).at(-1) ??
  screen.queryAllByLabelText(name).at(-1) ??
  screen.getAllByText(name).at(-1)!;

/** Presses an element, or the button, label or text of that name; then waits (300 ms ends a dialog's fade). */
export async function press(target: string | RegExp | Element, wait = 0) {
  const element = typeof target === 'string' || target instanceof RegExp ? control(target) : target;
  await run(() => fireEvent.press(element));
  await pass(wait);
}

/** Replaces the text of the field with this placeholder or label. */
export const type = (field: string | RegExp, text: string) =>
  fireEvent.changeText(screen.queryByPlaceholderText(field) ?? screen.getByLabelText(field), text);

/** The text of the toast that is showing. */
export const toastText = () => useFeedback.getState().text;

/** The requests sent to a path, newest first. */
export const requestsTo = (path: string) => current.requests.filter((request) => request.path === path);

/** The names of the routes on the stack, bottom first. */
export const stack = () => navigator.getRootState()!.routes.map(({ name }) => name);

/** Rewrites the `data` of every answer from a path. */
export function changeAnswer<Data = object>(path: string, change: (data: Data) => unknown) {
  const { fetch } = globalThis;
  globalThis.fetch = async (url, init) => {
    const response = await fetch(url, init);
    if (!new URL(new Request(url).url).pathname.endsWith(path)) return response;
    const answer = await response.json();
    return Response.json({ ...answer, data: change(answer.data) });
  };
}
