import type { Fault } from './faults';
import type { Backend } from './index';
import { SAMPLES } from './records/users';

/** What the page "/backend" and other processes can ask for. */
interface Command {
  /** With a fault, it holds for this path from now on; without one, the path is sound again. */
  path?: string;
  fault?: Fault;
  /** Older versions of the app must be replaced. */
  oldestVersion?: string;
  /** All records as they were at the start. */
  reset?: boolean;
}

export async function control(backend: Backend, request: Request) {
  if (request.method === 'POST') {
    const { path, fault, oldestVersion, reset }: Command = await request.json();
    if (reset) backend.reset();
    if (oldestVersion) backend.records.release.oldest = oldestVersion;
    if (path && fault) backend.faults.set(path, fault);
    else if (path) backend.faults.clear(path);
  }
  return Response.json({
    faults: backend.faults.list(),
    release: backend.records.release,
    samples: SAMPLES.map(({ about, user }) => ({ about, phone: user.phoneNo })),
    // Without what was sent: passwords and codes are nobody's business.
    requests: backend.requests.slice(0, 50).map(({ time, method, path, status, returnCode, message }) => ({
      time,
      method,
      path,
      status,
      returnCode,
      message,
    })),
  });
}
