import { type IncomingMessage, type Server, type ServerResponse, createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { dirname, extname, join } from 'node:path';
import { type Backend, createBackend } from '..';
import { sendFile } from './files';
import { startMetro } from './metro';

const LARGEST_BODY = 50 * 1024 * 1024;
const HERE = dirname(__filename);
const MEDIA = join(HERE, '../media');
const PAGES = join(HERE, '../pages');
// Rows that come back while one scrolls show their pictures at once.
const KEPT = { 'cache-control': 'max-age=600' };
// A page of somebody else: it may run scripts, but not reach what the app has stored.
const FOREIGN = { 'content-security-policy': 'sandbox allow-scripts allow-forms' };

async function bodyOf(req: IncomingMessage) {
  const parts: Buffer[] = [];
  let size = 0;
  for await (const part of req as AsyncIterable<Buffer>) {
    size += part.length;
    if (size > LARGEST_BODY) return undefined;
    parts.push(part);
  }
  return Buffer.concat(parts);
}

/** Hands a request to the backend. */
async function ask(backend: Backend, req: IncomingMessage, res: ServerResponse, url: URL) {
  const method = req.method ?? 'GET';
  const body = method === 'GET' || method === 'HEAD' ? undefined : await bodyOf(req);
  if (body === undefined && method !== 'GET' && method !== 'HEAD') {
    res.writeHead(413, { connection: 'close' }).end();
    return;
  }
  const headers = Object.entries(req.headers).map(([name, value]): [string, string] => [name, String(value)]);
  const answer = await backend.answer(new Request(url, { method, headers, body }));
  const content = Buffer.from(await answer.arrayBuffer());
  res.writeHead(answer.status, { ...Object.fromEntries(answer.headers), 'content-length': content.length });
  res.end(content);
}

const listen = (server: Server, port: number) =>
  new Promise<number>((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, () => resolve((server.address() as AddressInfo).port));
  });

interface Options {
  /** 0 takes a free one. */
  port: number;
  /** A finished export of the app; without it the app is bundled from its sources. */
  staticDir?: string;
  backend?: Backend;
}

/** The app and its backend behind one address; fails when a port is taken. */
export async function startServer({ port, staticDir, backend = createBackend() }: Options) {
  let bundle: ReturnType<typeof startMetro> | undefined;

  async function serve(req: IncomingMessage, res: ServerResponse) {
    const url = new URL(`http://${req.headers.host ?? 'localhost'}${req.url}`);
    const path = decodeURIComponent(url.pathname);
    const [, first = '', rest = ''] = /^\/(\w*)\/?(.*)$/.exec(path) ?? [];

    const sent = (dir: string, name: string, extra = {}) => sendFile(dir, name, req, res, extra);

    if (path === '/backend' && req.method === 'GET') return sent(HERE, 'control.html');
    if (first === 'pages' && (await sent(PAGES, extname(rest) ? rest : `${rest}.html`, FOREIGN))) return;
    if (first === 'media' && (await sent(MEDIA, rest, KEPT))) return;
    if (['media', 'backend', 'course', 'api'].includes(first)) return ask(backend, req, res, url);
    if (bundle) return bundle(req, res);
    if (await sent(staticDir!, path)) return;
    // A screen's own address gets the app.
    if (extname(path) || !(await sent(staticDir!, 'index.html'))) res.writeHead(404).end('Not found');
  }

  const server = createServer((req, res) => {
    serve(req, res).catch((error) => {
      if (!res.headersSent) res.writeHead(400);
      res.end(String(error));
    });
  });
  const taken = await listen(server, port);
  if (!staticDir) {
    const probe = createServer();
    const free = await listen(probe, 0);
    probe.close();
    bundle = startMetro(server, free);
  }
  return {
    url: `http://localhost:${taken}`,
    backend,
    close: () => {
      server.close();
      server.closeAllConnections();
    },
  };
}
