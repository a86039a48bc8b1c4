import { spawn } from 'node:child_process';
import { type IncomingMessage, type Server, type ServerResponse, request } from 'node:http';
import { connect } from 'node:net';
import { pipeline } from 'node:stream';

/** Bundles the app from its sources at each request, and refreshes it in the browser as they change. */
export function startMetro(server: Server, port: number) {
  const headersOf = (req: IncomingMessage) => ({ ...req.headers, host: `localhost:${port}` });

  // Fast refresh speaks over a web socket.
  server.on('upgrade', (req, socket, head) => {
    const upstream = connect(port, 'localhost', () => {
      const headers = { ...headersOf(req), origin: `http://localhost:${port}` };
      const lines = Object.entries(headers).map(([name, value]) => `${name}: ${String(value)}\r\n`);
      upstream.write(`GET ${req.url} HTTP/1.1\r\n${lines.join('')}\r\n`);
      upstream.write(head);
      pipeline(upstream, socket, upstream, () => {});
    });
    upstream.on('error', () => socket.destroy());
  });

  // CI would turn the refreshing off.
  const env = { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: undefined };
  const metro = spawn('expo', ['start', '--port', String(port)], {
    stdio: ['ignore', 'pipe', 'inherit'],
    env,
  });
  // It would name an address of its own, which has no backend behind it.
  metro.stdout.on('data', (text) => process.stdout.write(String(text).replace(/Waiting on .*\s+/, '')));
  metro.on('error', (error) => console.error(`The bundler can't be started: ${error.message}`));
  metro.on('exit', (code) => process.exit(code ?? 0));
  for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, () => metro.kill(signal));

  return (req: IncomingMessage, res: ServerResponse) => {
    const options = { port, path: req.url, method: req.method, headers: headersOf(req) };
    const upstream = request(options, (answer) => {
      res.writeHead(answer.statusCode ?? 502, answer.headers);
      pipeline(answer, res, () => {});
    });
    upstream.on('error', () => {
      if (!res.headersSent) res.writeHead(503, { 'content-type': 'text/html; charset=utf-8', refresh: '1' });
      res.end('Starting…');
    });
    req.pipe(upstream);
  };
}
