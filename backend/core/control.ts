import type { Backend } from '..';
import { SAMPLES } from '../records/users';
import type { Fault } from './faults';

/** What the page "/backend" and other processes can ask for. */
interface Command {
  /** With a fault, it holds for this path from now on; without one, the path is sound again. */
  path?: string;
  fault?: Fault;
  /** Whoever has an older version must upgrade to this one. */
  requiredVersion?: string;
  /** All records as they were at the start. */
  reset?: boolean;
}

export async function control(backend: Backend, request: Request) {
  if (request.method === 'POST') {
    const { path, fault, requiredVersion, reset }: Command = await request.json();
    if (reset) backend.reset();
    if (requiredVersion) {
      Object.assign(backend.records.release, { newest: requiredVersion, oldest: requiredVersion });
    }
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
