/*
 * Runs the whole backend in memory, as a function from `Request` to `Response`. `answer` sorts
 * requests by path; `respond` logs an API call, applies a planned fault and does the work;
 * `handle` finds the handler and wraps its result in the usual envelope. All of them share the
 * records, the id counter, the log and the faults of one `createBackend` call. Handlers refuse by
 * throwing a `Refusal`, which `handle` turns into an answer.
 */
import type { Answer } from '@/services/request';
import { type Call, pageOf, Refusal, refuse, textOf } from './core/call';
import { control, type LoggedRequest } from './core/control';
import { createFaults, type Fault, faultyData } from './core/faults';
import { serveFile, storeFile } from './core/fileStore';
import { endLogin, ownerOf } from './core/session';
import { storeVideo } from './core/videoStore';
import { settle } from './domain/settle';
import { requireAllowedPath } from './domain/teenMode';
import { handlers } from './handlers';
import { seed } from './records';

/**
 * Both can be replaced, so that tests can fix the time and the chance.
 */
interface Options {
  /** Milliseconds. */
  now?: () => number;
  random?: () => number;
}

/**
 * Lies below `/media/`, so `answer` has to test for it before it treats such paths as stored
 * files.
 */
const VIDEO_UPLOAD = '/media/videos';
const LOG_SIZE = 200;
/** Above every id in the seed data. */
const FIRST_NEW_ID = 1_000_001;
const LOGIN_ENDED = '登录已失效，请重新登录';

const JSON_TYPE = { headers: { 'content-type': 'application/json' } };

const wait = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

/** A complete backend with its own records; `answer` turns a `Request` into a `Response`. */
export function createBackend({ now = () => Date.now(), random = () => Math.random() }: Options = {}) {
  // Reassigned by `reset`, so code that outlives one request must read this variable anew instead
  // of keeping the object.
  let records = seed(now());
  let nextId = FIRST_NEW_ID;
  const requests: LoggedRequest[] = [];
  const faults = createFaults();

  function callOf(request: Request, { query, body }: LoggedRequest): Call<string, never> {
    const { headers } = request;
    const owner = ownerOf(records, headers.get('token') ?? '');
    // A body field wins over a query field of the same name. An empty body is the text '', which
    // spreads to nothing.
    const sent = { ...query, ...(body as Record<string, unknown>) };
    // The app sends a missing query value as the text "undefined".
    const text = (key: string) => (sent[key] === 'undefined' ? '' : textOf(sent[key]));
    return {
      records,
      text,
      body: (body ?? {}) as never,
      headers,
      origin: new URL(request.url).origin,
      device: headers.get('equipmentCode') ?? '',
      now: now(),
      random,
      // Ids are texts, starting with "1000001". Video uploads draw from the same counter, so the
      // two never share an id.
      newId: () => String(nextId++),
      signedIn: owner?.user,
      // Checked only when a handler calls it, so handlers open to visitors use `signedIn` instead.
      // A token that matches nobody means that a login has ended; no token means there never was
      // one.
      user: () => owner?.user ?? refuse(headers.get('token') ? LOGIN_ENDED : '请先登录', '1016'),
      enterprise: owner?.enterprise ?? false,
      // A missing, zero or non-numeric limit falls back to 10 and such a page to 1, because
      // `Number` gives 0 or NaN for them.
      page: (rows) => pageOf(rows, Number(text('limit')) || 10, Number(text('page')) || 1),
    };
  }

  function handle(request: Request, entry: LoggedRequest, fault: Fault) {
    // Also writes the outcome into the log entry. A handler that returns nothing leaves `data`
    // undefined, which the default turns into null.
    const envelope = (returnCode: string, message: string, data: unknown = null) => {
      Object.assign(entry, { returnCode, message });
      // The replacement below works on the finished JSON and needs the quote before the slash, so
      // only texts that begin with such a path get the host: "/media/a.jpg" does, a path in
      // mid-sentence does not.
      const answer = JSON.stringify({ returnCode, message, data } satisfies Answer);
      // Records hold media and page addresses without a host: a phone reaches this server by another one.
      return new Response(
        answer.replace(/"\/(?=(media|pages)\/)/g, `"${new URL(request.url).origin}/`),
        JSON_TYPE,
      );
    };
    try {
      const call = callOf(request, entry);
      // Runs before the handler, so that whatever has fallen due since the last request is already
      // booked when the handler reads the records.
      settle(call);
      if (fault.endLogin) {
        // The login really ends, so the requests that follow with the same token are refused too,
        // not just this one.
        if (call.signedIn) endLogin(call.signedIn);
        refuse(LOGIN_ENDED, '1016');
      }
      // Compared with undefined, so that an empty text also counts as a planned refusal.
      if (fault.refuse !== undefined) refuse(fault.refuse, fault.code);
      // Keys join method and path, as in "GET /user/bank/list"; the same path with another method
      // is a different entry.
      const handler = handlers[`${entry.method} ${entry.path}`];
      if (!handler) refuse(`没有这个接口：${entry.method} ${entry.path}`);
      requireAllowedPath(call.signedIn, entry.path);

      // The result is not awaited, so handlers must finish synchronously. In return, no other
      // request can change the records halfway through one.
      const data = handler(call);
      // A handler that builds its own `Response` bypasses the envelope, the host replacement and
      // the data faults.
      return data instanceof Response ? data : envelope('0000', '操作成功', faultyData(data, fault));
    } catch (error) {
      // A refusal is a normal answer with its own code and HTTP status 200. Anything else that is
      // thrown is a programming error and becomes a 500.
      if (error instanceof Refusal) return envelope(error.code, error.message);
      console.error(entry.method, entry.path, error);
      return new Response(null, { status: 500 });
    }
  }

  async function respond(request: Request, path: string) {
    const { origin, searchParams } = new URL(request.url);
    const upload = path === '/media' || path === VIDEO_UPLOAD;
    // A request's body can be read only once, so uploads are left unread for the function that
    // stores them.
    const sent = upload || request.method === 'GET' ? '' : await request.text();
    const entry: LoggedRequest = {
      method: request.method,
      path,
      query: Object.fromEntries(searchParams),
      // Media addresses are stored without the host; `envelope` adds the caller's.
      body: sent && JSON.parse(sent.replaceAll(`${origin}/media/`, '/media/')),
      time: now(),
    };
    // Logged before the work starts, so requests that fail or never get an answer are listed too.
    // The same object is completed later with the outcome.
    requests.unshift(entry);
    // Cuts the array in place, since `requests` is handed out and must remain the same array.
    requests.splice(LOG_SIZE);

    const fault = faults.take(path);
    // A status or rubbish fault returns before any work, so the records stay as they were. Late
    // and never apply after it: the change is made, although the caller hears of it late or not at
    // all.
    const work = () => {
      if (fault.status) return new Response(null, { status: fault.status });
      if (fault.rubbish) return new Response('<html>Bad gateway</html>');
      if (path === VIDEO_UPLOAD) return storeVideo(records, request, now(), String(nextId++));
      return upload ? storeFile(records, request, now()) : handle(request, entry, fault);
    };
    const response = await work();
    entry.status = response.status;
    if (fault.late) await wait(fault.late);
    // This promise never settles, which leaves the caller to its own timeout.
    return fault.never ? new Promise<never>(() => {}) : response;
  }

  const backend = {
    /** Tests may change these. */
    get records() {
      return records;
    },
    /** Newest first. */
    requests,
    faults,
    // Only the records start afresh. The log, the planned faults and the id counter carry on, so
    // ids from before a reset are not given out again.
    reset: () => {
      records = seed(now());
    },
    answer: async (request: Request): Promise<Response> => {
      const { pathname } = new URL(request.url);
      if (pathname.startsWith('/backend')) return control(backend, request);
      if (pathname === VIDEO_UPLOAD) return respond(request, pathname);
      if (pathname.startsWith('/media/')) {
        return serveFile(records, pathname.slice('/media/'.length), request.headers.get('range'));
      }
      // Lets through exactly "/media" and all below "/api/" and "/course/api/"; any other path
      // gets a 404 and is not logged.
      if (!/^\/(media$|api\/|course\/api\/)/.test(pathname))
        return new Response('Not found', { status: 404 });
      // "/course/api/user/share" becomes "/user/share", the form used in the handler keys. Paths
      // under "/api/" keep their prefix.
      return respond(request, pathname.replace(/^\/course\/api/, ''));
    },
  };
  return backend;
}

export type Backend = ReturnType<typeof createBackend>;
