/*
 * Tests the web server over real HTTP connections, with a temporary folder as the exported app.
 * One server on a free port is shared by the requests; the tests about binding and ports start
 * another. `fetched` sends a raw path and collects status, headers and text for the assertions.
 */
import { mkdtempSync, writeFileSync } from 'node:fs';
import { type IncomingHttpHeaders, get } from 'node:http';
import { Server } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { startServer } from './server';

const staticDir = mkdtempSync(join(tmpdir(), 'quorilex-'));
writeFileSync(join(staticDir, 'index.html'), 'the app');
// Each byte is its own position, so the text of a partial answer shows which range was sent.
writeFileSync(join(staticDir, 'clip.mp4'), '0123456789');

let server: Awaited<ReturnType<typeof startServer>>;
beforeAll(async () => {
  server = await startServer({ port: 0, staticDir });
});
afterAll(() => server.close());

const fetched = (path: string, headers = {}) =>
  new Promise<{ status?: number; headers: IncomingHttpHeaders; text: string }>((resolve, reject) => {
    // Not `fetch`, which would normalise the dots in a path.
    get({ port: new URL(server.url).port, path, headers }, (res) => {
      const parts: Buffer[] = [];
      res.on('data', (part) => parts.push(part));
      res.on('end', () =>
        resolve({ status: res.statusCode, headers: res.headers, text: String(Buffer.concat(parts)) }),
      );
    }).on('error', reject);
  });

// A path without an extension is a route and gets the app; one with an extension must exist. The
// encoded dots decode to `../server.ts`, which leads out of the media folder and must not be
// served.
test.each([
  ['/Setting', {}, 200, 'the app'],
  ['/missing.png', {}, 404, 'Not found'],
  ['/clip.mp4', { range: 'bytes=2-4' }, 206, '234'],
  ['/clip.mp4', { range: 'bytes=8-' }, 206, '89'],
  ['/clip.mp4', { range: 'bytes=10-' }, 416, ''],
  ['/media/%2e%2e%2fserver.ts', {}, 404, 'Not found'],
  ['/%E0', {}, 400, 'URIError: URI malformed'],
])('%s %o', async (path, headers, status, text) => {
  expect(await fetched(path, headers)).toMatchObject({ status, text });
});

test('sample pages are sandboxed away from the origin of the app', async () => {
  const { headers } = await fetched('/pages/private.html');
  expect(headers['content-security-policy']).toBe('sandbox allow-scripts allow-forms');
});

// Undefined means that the header is absent, so a page of foreign origin can't read that answer.
test.each([
  ['/activ/page/read', '*'],
  ['/give/acceptGift', '*'],
  ['/login/refresh', undefined],
])('a sandboxed page may read the answer of %s: %s', async (path, allowed) => {
  expect((await fetched(`/course/api${path}`)).headers['access-control-allow-origin']).toBe(allowed);
});

test('only this machine can connect', async () => {
  const listen = jest.spyOn(Server.prototype, 'listen');
  const { close } = await startServer({ port: 0, staticDir });
  // The address is read before closing, because a closed server has none.
  const bound = (listen.mock.contexts[0] as Server).address();
  listen.mockRestore();
  close();
  expect(bound).toMatchObject({ address: '127.0.0.1' });
});

test('a port in use is an error', async () => {
  // Port 0 was replaced by a real one at the start, so it is taken from the shared server's URL.
  await expect(startServer({ port: Number(new URL(server.url).port), staticDir })).rejects.toMatchObject({
    code: 'EADDRINUSE',
  });
});
