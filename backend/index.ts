import type { Answer } from '@/services/request';
import { type Call, Refusal, pageOf, refuse } from './core/call';
import { control } from './core/control';
import { type Fault, createFaults } from './core/faults';
import { endLogin, ownerOf } from './core/session';
import { handlers } from './handlers';
import { store, uploaded } from './handlers/media';
import { seed } from './records';

/** A request that came in, and what it was told. */
export interface Entry {
  method: string;
  /** As in the table of handlers. */
  path: string;
  query: Record<string, string>;
  body: unknown;
  time: number;
  status?: number;
  returnCode?: string;
  message?: string;
}

export interface Options {
  /** Milliseconds. */
  now?: () => number;
  random?: () => number;
}

const KEPT_ENTRIES = 200;
const LOGIN_ENDED = '登录已失效，请重新登录';

const JSON_TYPE = { headers: { 'content-type': 'application/json' } };

const wait = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

/** The whole backend with records of its own: one function from a request to its answer. */
export function createBackend({ now = () => Date.now(), random = () => Math.random() }: Options = {}) {
  let records = seed();
  const requests: Entry[] = [];
  const faults = createFaults();

  function callOf(request: Request, { query, body }: Entry): Call {
    const { headers } = request;
    const owner = ownerOf(records, headers.get('token') ?? '');
    const sent = { ...query, ...(body as Record<string, string>) };
    // A value that the caller left out travels as this word.
    const text = (key: string) => (sent[key] === 'undefined' ? '' : String(sent[key] ?? ''));
    return {
      records,
      text,
      body,
      headers,
      origin: new URL(request.url).origin,
      device: headers.get('equipmentCode') ?? '',
      now: now(),
      random,
      signedIn: owner?.user,
      user: () => owner?.user ?? refuse(headers.get('token') ? LOGIN_ENDED : '请先登录', '1016'),
      enterprise: owner?.enterprise ?? false,
      page: (rows) => pageOf(rows, Number(text('limit')) || 10, Number(text('page')) || 1),
    };
  }

  async function handle(request: Request, entry: Entry, fault: Fault) {
    const tell = (returnCode: string, message: string, data: unknown = null) => {
      Object.assign(entry, { returnCode, message });
      const answer = JSON.stringify({ returnCode, message, data } satisfies Answer);
      return new Response(
        answer.replace(/"\/(?=(media|pages)\/)/g, `"${new URL(request.url).origin}/`),
        JSON_TYPE,
      );
    };
    try {
      const call = callOf(request, entry);
      if (fault.endLogin) {
        if (call.signedIn) endLogin(call.signedIn);
        refuse(LOGIN_ENDED, '1016');
      }
      if (fault.refuse !== undefined) refuse(fault.refuse, fault.code);
      const handler = handlers[`${entry.method} ${entry.path}` as keyof typeof handlers];
      if (!handler) refuse(`没有这个接口：${entry.method} ${entry.path}`);
      const data = await handler(call);
      return data instanceof Response ? data : tell('0000', '操作成功', data);
    } catch (error) {
      if (error instanceof Refusal) return tell(error.code, error.message);
      console.error(entry.method, entry.path, error);
      return new Response(null, { status: 500 });
    }
  }

  async function respond(request: Request, path: string) {
    const { origin, searchParams } = new URL(request.url);
    const upload = path === '/media';
    const sent = upload || request.method === 'GET' ? '' : await request.text();
    const entry: Entry = {
      method: request.method,
      path,
      query: Object.fromEntries(searchParams),
      // Addresses are kept without the host: a phone knows this server by another one than a browser.
      body: sent && JSON.parse(sent.replaceAll(`${origin}/media/`, '/media/')),
      time: now(),
    };
    requests.unshift(entry);
    requests.splice(KEPT_ENTRIES);

    const fault = faults.take(path);
    const work = () => {
      if (fault.status) return new Response(null, { status: fault.status });
      if (fault.rubbish) return new Response('<html>Bad gateway</html>');
      return upload ? store(request, { records, now: now() }) : handle(request, entry, fault);
    };
    const response = await work();
    entry.status = response.status;
    if (fault.late) await wait(fault.late);
    return fault.never ? new Promise<never>(() => {}) : response;
  }

  const backend = {
    /** What the backend knows now; tests may change it. */
    get records() {
      return records;
    },
    /** The latest first. */
    requests,
    faults,
    reset: () => {
      records = seed();
    },
    answer: async (request: Request): Promise<Response> => {
      const { pathname } = new URL(request.url);
      if (pathname.startsWith('/backend')) return control(backend, request);
      if (pathname.startsWith('/media/')) return uploaded(records, pathname.slice('/media/'.length));
      if (!/^\/(media$|api\/|course\/api\/)/.test(pathname))
        return new Response('Not found', { status: 404 });
      return respond(request, pathname.replace(/^\/course\/api/, ''));
    },
  };
  return backend;
}

export type Backend = ReturnType<typeof createBackend>;
