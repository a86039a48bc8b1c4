import { spawn } from 'node:child_process';
import { type IncomingMessage, type Server, type ServerResponse, request } from 'node:http';
import { connect } from 'node:net';
import { pipeline } from 'node:stream';

/** Starts Metro on `port` and returns a proxy to it. `publicUrl` is where a phone reaches `server`. */
export function startMetro(server: Server, port: number, publicUrl?: string) {
  const headersOf = (req: IncomingMessage) => ({ ...req.headers, host: `localhost:${port}` });

  // Fast refresh uses a WebSocket.
  server.on('upgrade', (req, socket, head) => {
    const upstream = connect(port, '127.0.0.1', () => {
      const headers = { ...headersOf(req), origin: `http://localhost:${port}` };
      const lines = Object.entries(headers).map(([name, value]) => `${name}: ${String(value)}\r\n`);
      upstream.write(`GET ${req.url} HTTP/1.1\r\n${lines.join('')}\r\n`);
      upstream.write(head);
      pipeline(upstream, socket, upstream, () => {});
    });
    upstream.on('error', () => socket.destroy());
    // Node leaves a socket that it hands over without a listener, so a reset would end this process.
    socket.on('error', () => upstream.destroy());
  });

  const env = {
    ...process.env,
    ...(publicUrl && { EXPO_PACKAGER_PROXY_URL: publicUrl, EXPO_PUBLIC_SERVER: publicUrl }),
    EXPO_OFFLINE: '1',
    EXPO_NO_TELEMETRY: '1',
    // CI would turn fast refresh off.
    CI: undefined,
  };
  const metro = spawn('expo', ['start', '--localhost', '--port', String(port)], {
    stdio: ['ignore', 'pipe', 'inherit'],
    env,
  });
  // Hide Metro's own address: it has no backend behind it.
  metro.stdout.on('data', (text) => process.stdout.write(String(text).replace(/Waiting on .*\s+/, '')));
  metro.on('error', (error) => console.error(`The bundler can't be started: ${error.message}`));
  metro.on('exit', (code) => process.exit(code ?? 0));
  for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, () => metro.kill(signal));

  return (req: IncomingMessage, res: ServerResponse) => {
    const options = { host: '127.0.0.1', port, path: req.url, method: req.method, headers: headersOf(req) };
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
