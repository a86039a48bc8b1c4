import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, cleanup, render } from '@testing-library/react-native';
import { App } from '@/app/App';
import { waiting } from '@/app/waiting';
import { API_HOST } from '@/base/config';
import { useSession } from '@/base/session';
import { createBackend } from '../backend';

/** A backend of its own that answers every request of the test; time stands still until the test moves it. */
export function withBackend() {
  jest.useFakeTimers();
  const backend = createBackend();
  globalThis.fetch = (url, init) => backend.answer(new Request(url, init));
  return backend;
}

/** Lets time pass, and everything happen that it brings. */
export async function pass(milliseconds = 0) {
  await act(() => jest.advanceTimersByTimeAsync(milliseconds));
  // What is then shown for the first time may start something itself.
  await act(() => jest.advanceTimersByTimeAsync(0));
}

/** Does something in the app, and lets everything happen that follows at once. */
export const run = (action: () => void) =>
  act(async () => {
    action();
    await jest.advanceTimersByTimeAsync(0);
  });

/** Starts the app on a phone on which this was stored. */
export async function startApp(stored: Record<string, unknown> = {}) {
  // One that still runs ends first.
  await act(async () => cleanup());
  useSession.setState({ isQiye: '0', record: undefined }, true);
  for (const key of Object.keys(waiting)) delete waiting[key as keyof typeof waiting];
  await AsyncStorage.clear();
  for (const [key, value] of Object.entries(stored)) await AsyncStorage.setItem(key, JSON.stringify(value));
  render(<App />);
  await pass();
}

export const SECOND_START = { SHOW_APP_GUIDANCE: '1', urlState: 'yes' };

/** The record that a sample account gets when it signs in. */
export async function recordOf(backend: ReturnType<typeof createBackend>, loginNo: string) {
  const body = JSON.stringify({ loginNo, password: '4d88b77b595fb7420939b4db21aa5eff' });
  const answer = await backend.answer(new Request(`${API_HOST}/login/phoneAndPwd`, { method: 'POST', body }));
  return (await answer.json()).data;
}
