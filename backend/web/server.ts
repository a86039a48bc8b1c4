import { type IncomingMessage, type Server, type ServerResponse, createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { dirname, extname, join } from 'node:path';
import { type Backend, createBackend } from '..';
import { sendFile } from './files';
import { startMetro } from './metro';

/** The largest video that the app uploads. */
const MAX_BODY_BYTES = 500 * 1024 * 1024;
const HERE = dirname(__filename);
const MEDIA = join(HERE, '../media');
const PAGES = join(HERE, '../pages');
// Cached, so that list rows show their pictures at once when they scroll back in.
const CACHED = { 'cache-control': 'max-age=600' };
// Sample pages are treated like third-party pages: they may run scripts, but not read the app's storage.
const SANDBOXED = { 'content-security-policy': 'sandbox allow-scripts allow-forms' };
// Being sandboxed, the sample pages have a foreign origin, and may read only these answers.
const PAGE_ENDPOINT = /\/((read|accept)Gift|readShared|activ\/page\/\w+)$/;

/** Undefined when it is too large. */
async function bodyOf(req: IncomingMessage) {
  const parts: Buffer[] = [];
  let size = 0;
  for await (const part of req as AsyncIterable<Buffer>) {
    size += part.length;
    if (size > MAX_BODY_BYTES) return undefined;
    parts.push(part);
  }
  return Buffer.concat(parts);
}

/** Converts between Node's request and response and the backend's web ones. */
async function forwardToBackend(backend: Backend, req: IncomingMessage, res: ServerResponse, url: URL) {
  const method = req.method ?? 'GET';
  const hasBody = method !== 'GET' && method !== 'HEAD';
  const body = hasBody ? await bodyOf(req) : undefined;
  if (hasBody && !body) {
    res.writeHead(413, { connection: 'close' }).end();
    return;
  }
  const headers = Object.entries(req.headers).map(([name, value]): [string, string] => [name, String(value)]);
  const answer = await backend.answer(new Request(url, { method, headers, body }));
  const content = Buffer.from(await answer.arrayBuffer());
  if (PAGE_ENDPOINT.test(url.pathname)) res.setHeader('access-control-allow-origin', '*');
  res.writeHead(answer.status, { ...Object.fromEntries(answer.headers), 'content-length': content.length });
  res.end(content);
}

const listen = (server: Server, port: number, host = '127.0.0.1') =>
  new Promise<number>((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, host, () => resolve((server.address() as AddressInfo).port));
  });

interface Options {
  /** 0 picks a free port. */
  port: number;
  /** A network address to listen on, for a phone. Without it only this machine can connect. */
  address?: string;
  /** An export of the app; without it Metro bundles the sources. */
  staticDir?: string;
  backend?: Backend;
}

/** Serves the app and its backend from one origin; rejects when the port is in use. */
export async function startServer({ port, address, staticDir, backend = createBackend() }: Options) {
  let bundle: ReturnType<typeof startMetro> | undefined;

  async function serve(req: IncomingMessage, res: ServerResponse) {
    const url = new URL(`http://${req.headers.host ?? 'localhost'}${req.url}`);
    const path = decodeURIComponent(url.pathname);
    const [, first = '', rest = ''] = /^\/(\w*)\/?(.*)$/.exec(path) ?? [];

    const send = (dir: string, name: string, extra = {}) => sendFile(dir, name, req, res, extra);

    if (path === '/backend' && req.method === 'GET') return send(HERE, 'control.html');
    if (first === 'pages' && (await send(PAGES, extname(rest) ? rest : `${rest}.html`, SANDBOXED))) return;
    if (first === 'media' && (await send(MEDIA, rest, CACHED))) return;
    if (['media', 'backend', 'course', 'api'].includes(first))
      return forwardToBackend(backend, req, res, url);
    if (bundle) return bundle(req, res);
    if (await send(staticDir!, path)) return;
    // A route's address is answered with the app itself.
    if (extname(path) || !(await send(staticDir!, 'index.html'))) res.writeHead(404).end('Not found');
  }

  const server = createServer((req, res) => {
    serve(req, res).catch((error) => {
      if (!res.headersSent) res.writeHead(400);
      res.end(String(error));
    });
  });
  const url = `http://${address ?? 'localhost'}:${await listen(server, port, address)}`;
  if (!staticDir) {
    const probe = createServer();
    const free = await listen(probe, 0);
    probe.close();
    bundle = startMetro(server, free, address && url);
  }
  return {
    url,
    backend,
    close: () => {
      server.close();
      server.closeAllConnections();
    },
  };
}
