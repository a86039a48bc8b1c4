import { type Backend, createBackend } from '../backend';
import type { Context } from '../backend/core/call';
import type { Records } from '../backend/records';

// For the backend's own tests, which need no app.

/** The digests of the sample accounts' passwords. */
export const PASSWORD = '4d88b77b595fb7420939b4db21aa5eff';
export const PAYMENT_PASSWORD = 'e10adc3949ba59abbe56e057f20f883e';

export const ORIGIN = 'http://localhost:8080';

/** A function that posts `body`, or sends a GET without one, and resolves to the decoded answer. */
export const clientOf =
  (backend: Backend, headers: { token?: string; equipmentCode?: string } = {}) =>
  async (path: string, body?: object) => {
    const init = { method: body ? 'POST' : 'GET', headers, body: JSON.stringify(body) };
    return (await backend.answer(new Request(`${ORIGIN}/course/api${path}`, init))).json();
  };

/** A fresh backend on a clock that the test can move, with clients for it. */
export function testBackend(now = Date.UTC(2026, 2, 10, 4)) {
  const clock = { now };
  const backend = createBackend({ now: () => clock.now });
  const anyone = clientOf(backend);
  const signIn = async (loginNo: string) => {
    const { data } = await anyone('/login/phoneAndPwd', { loginNo, password: PASSWORD });
    return clientOf(backend, { token: data.token });
  };
  return { backend, records: backend.records, clock, anyone, signIn };
}

/** For calling `domain` directly. */
export const contextOf = (records: Records, now: number, more?: Partial<Context>): Context => ({
  records,
  now,
  random: Math.random,
  newId: () => '9001',
  device: '',
  origin: ORIGIN,
  enterprise: false,
  ...more,
});
