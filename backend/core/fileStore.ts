import type { Records } from '../records';
import { fingerprint } from './fingerprint';
import { MINUTE } from './time';

// Simulates the object storage service that the app uploads to.

const ACCESS_ID = 'quorilex-upload';

const signatureOf = (policy: string) => fingerprint(`${ACCESS_ID} ${policy}`);

/** Permission to upload into the user's own folder for ten minutes. */
export function signUpload(userId: string | undefined, now: number) {
  const dir = `upload/${userId}/`;
  const policy = btoa(JSON.stringify({ dir, until: now + 10 * MINUTE }));
  // An empty id tells the app that it may not upload.
  return { accessid: userId ? ACCESS_ID : '', policy, signature: signatureOf(policy), dir };
}

/** Checks a signed upload form and stores its file. */
export async function storeFile(records: Records, request: Request, now: number) {
  // React Native's type for FormData has no `get`.
  const form = (await request.formData().catch(() => undefined)) as unknown as
    | { get: (name: string) => string | Blob | null }
    | undefined;
  const text = (name: string) => {
    const value = form?.get(name);
    return typeof value === 'string' ? value : '';
  };
  const file = form?.get('file');
  const key = text('key');
  if (!key || !file || typeof file === 'string') return new Response('Incomplete form', { status: 400 });

  const policy = text('policy');
  if (text('OSSAccessKeyId') !== ACCESS_ID || text('Signature') !== signatureOf(policy)) {
    return new Response('Wrong signature', { status: 403 });
  }
  const { dir, until } = JSON.parse(atob(policy));
  if (until < now || !key.startsWith(dir)) return new Response('Against the policy', { status: 403 });

  records.uploads.set(key, await file.arrayBuffer());
  return new Response(null, { status: text('success_action_status') === '200' ? 200 : 204 });
}

const MAGIC_NUMBERS: [type: string, start: RegExp][] = [
  ['image/jpeg', /^\xff\xd8\xff/],
  ['image/png', /^\x89PNG/],
  ['image/gif', /^GIF8/],
  ['image/webp', /^RIFF....WEBP/s],
  ['image/heic', /^....ftyp(heic|mif1)/s],
  ['video/mp4', /^....ftyp/s],
];

/** The type comes from the bytes, so that an uploaded HTML file is never served as a page. */
export function serveFile({ uploads }: Records, key: string, range: string | null) {
  const bytes = uploads.get(decodeURIComponent(key));
  if (!bytes) return new Response('Not found', { status: 404 });
  const start = String.fromCharCode(...new Uint8Array(bytes.slice(0, 12)));
  const type = MAGIC_NUMBERS.find(([, pattern]) => pattern.test(start))?.[0] ?? 'application/octet-stream';
  const headers = { 'content-type': type, 'x-content-type-options': 'nosniff', 'accept-ranges': 'bytes' };

  // Players seek in a video with single ranges.
  const [, from, to] = /^bytes=(\d+)-(\d*)$/.exec(range ?? '') ?? [];
  if (!from) return new Response(bytes, { headers });
  const part = bytes.slice(Number(from), to ? Number(to) + 1 : undefined);
  if (!part.byteLength) return new Response(null, { status: 416 });
  const span = `bytes ${from}-${Number(from) + part.byteLength - 1}/${bytes.byteLength}`;
  return new Response(part, { status: 206, headers: { ...headers, 'content-range': span } });
}
