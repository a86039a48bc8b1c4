/*
 * Serves files from a folder over HTTP, with caching headers, compression and byte ranges.
 * `sendFile` first looks the path up with `find` and leaves the response untouched if there is no
 * such file, so that its caller can try something else. Text goes out whole and compressed when
 * the client accepts that; everything else is streamed, in part if a range was asked for.
 * Compressed content is kept in memory and shared between requests.
 */
import { createReadStream } from 'node:fs';
import { readFile, stat } from 'node:fs/promises';
import type { IncomingMessage, OutgoingHttpHeaders, ServerResponse } from 'node:http';
import { extname, join, resolve, sep } from 'node:path';
import { pipeline } from 'node:stream';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';

/**
 * The type also decides on compression: only text and JSON are compressed. An ending that isn't
 * listed is sent as plain bytes.
 */
const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.map': 'application/json; charset=utf-8',
  '.ico': 'image/x-icon',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.gif': 'image/gif',
  '.webp': 'image/webp',
  '.ttf': 'font/ttf',
  '.mp3': 'audio/mpeg',
  '.mp4': 'video/mp4',
};

// A middle quality, fast enough to compress during the first request.
const brotli = (text: Buffer) =>
  promisify(brotliCompress)(text, { params: { [constants.BROTLI_PARAM_QUALITY]: 6 } });
/**
 * Holds promises rather than buffers, so requests that arrive during a compression wait for the
 * same one.
 */
const compressed = new Map<string, Promise<Buffer>>();

/** Cached per modification time. */
function compress(file: string, changed: number, encoding: 'br' | 'gzip') {
  // With the modification time in the key, an edited file is read and compressed anew.
  const key = `${encoding} ${changed} ${file}`;
  if (!compressed.has(key))
    compressed.set(key, readFile(file).then(encoding === 'br' ? brotli : promisify(gzip)));
  return compressed.get(key)!;
}

/** The file at this path, unless the path leads out of the folder. */
async function find(dir: string, path: string) {
  const root = resolve(dir);
  // `join` resolves any `..` first, so the check below sees the real target.
  const file = join(root, path);
  // The separator matters: without it, `/srv/media2/a` would pass as being inside `/srv/media`.
  const info = file.startsWith(root + sep) ? await stat(file).catch(() => undefined) : undefined;
  return info?.isFile() ? { file, size: info.size, changed: info.mtimeMs } : undefined;
}

/** Sends a file from the folder; returns false when there is none. */
export async function sendFile(
  dir: string,
  path: string,
  req: IncomingMessage,
  res: ServerResponse,
  extra: OutgoingHttpHeaders = {},
) {
  const found = await find(dir, path);
  if (!found) return false;
  const { file, size, changed } = found;
  const type = TYPES[extname(file)] ?? 'application/octet-stream';
  const headers = {
    'content-type': type,
    // A file with a hash in its name never changes.
    'cache-control': /[.-][0-9a-f]{32}\./.test(file) ? 'public, max-age=31536000, immutable' : 'no-cache',
    ...extra,
  };

  // A missing header becomes the text "undefined", which names no encoding.
  const accepted = String(req.headers['accept-encoding']);
  const encoding = /\bbr\b/.test(accepted) ? 'br' : /\bgzip\b/.test(accepted) ? 'gzip' : undefined;
  if (encoding && /^(text|application\/json)/.test(type)) {
    const content = await compress(file, changed, encoding);
    res.writeHead(200, {
      ...headers,
      'content-encoding': encoding,
      'content-length': content.length,
      vary: 'accept-encoding',
    });
    // A HEAD request gets the length of the compressed content, but no body.
    res.end(req.method === 'HEAD' ? undefined : content);
    return true;
  }

  // Browsers seek in video with single ranges.
  const range = /^bytes=(\d+)-(\d*)$/.exec(req.headers.range ?? '');
  const start = Number(range?.[1] ?? 0);
  // An open end means the last byte, and a larger one is cut to it: of 10 bytes, `bytes=8-` gives
  // 8 to 9. A suffix such as `bytes=-5` doesn't match above, so the whole file is sent.
  const end = Math.min(Number(range?.[2] || size - 1), size - 1);
  if (range && start > end) {
    res.writeHead(416, { 'content-range': `bytes */${size}` }).end();
    return true;
  }
  res.writeHead(range ? 206 : 200, {
    ...headers,
    'accept-ranges': 'bytes',
    'content-length': size && end - start + 1,
    ...(range && { 'content-range': `bytes ${start}-${end}/${size}` }),
  });
  // An empty file has no valid last position to stream to, since `end` is -1.
  if (!size || req.method === 'HEAD') res.end();
  else pipeline(createReadStream(file, { start, end }), res, () => {});
  return true;
}
