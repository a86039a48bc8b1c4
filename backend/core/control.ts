import { expo } from '../../app.json';
import type { Records } from '../records';
import { SAMPLES } from '../records/users';
import type { Fault, Faults } from './faults';

/** A request and the outcome of its answer. */
export interface LoggedRequest {
  method: string;
  /** As in the handler tables. */
  path: string;
  query: Record<string, string>;
  body: unknown;
  time: number;
  status?: number;
  returnCode?: string;
  message?: string;
}

interface Controls {
  records: Records;
  requests: LoggedRequest[];
  faults: Faults;
  reset: () => void;
}

/** The body of a POST to "/backend". */
interface Command {
  /** Sets `fault` for this path, or clears the path's fault when none is given. */
  path?: string;
  fault?: Fault;
  /** Forces older apps to upgrade to this version. */
  requiredVersion?: string;
  /** Restores the seed data. */
  reset?: boolean;
}

/** Runs a command, if one was posted, and answers with the state that the page "/backend" shows. */
export async function control(backend: Controls, request: Request) {
  if (request.method === 'POST') {
    // Any web page can post to localhost. Browsers send that page's origin; scripts and tests send none.
    const origin = request.headers.get('origin');
    if (origin !== null && origin !== new URL(request.url).origin) {
      return new Response('Foreign origin', { status: 403 });
    }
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
    appVersion: expo.version,
    samples: SAMPLES.map(({ about, user }) => ({ about, phone: user.phoneNo })),
    // Bodies and queries are left out: they contain passwords and codes.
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
