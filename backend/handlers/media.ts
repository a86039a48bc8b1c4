import { type Call, type Handlers } from '../core/call';
import { fingerprint } from '../core/session';
import type { Records } from '../records';

const ACCESS_ID = 'quorilex-upload';
const VALID_FOR = 10 * 60_000;

const signatureOf = (policy: string) => fingerprint(`${ACCESS_ID} ${policy}`);

export const media: Handlers = {
  // The app reads this answer without an envelope.
  'GET /ossUpload/getSign': ({ signedIn, now, origin }) => {
    const dir = `upload/${signedIn?.userId}/`;
    const policy = btoa(JSON.stringify({ dir, until: now + VALID_FOR }));
    return Response.json({
      // Without one the app uploads nothing.
      accessid: signedIn ? ACCESS_ID : '',
      policy,
      signature: signatureOf(policy),
      dir,
      host: `${origin}/media`,
      callback: '',
    });
  },

  'GET /sts/getToken': ({ user, now, random }) => {
    const part = () => fingerprint(`${user().userId} ${now} ${random()}`);
    return {
      accessKeyId: part(),
      accessKeySecret: part() + part(),
      securityToken: part() + part(),
      requestId: part(),
    };
  },
};

/** The storage: takes the signed form and answers as a storage service does. */
export async function store(request: Request, { records, now }: Pick<Call, 'records' | 'now'>) {
  // The toolkit's own type knows only how to fill a form.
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

const SIGNATURES: [type: string, start: RegExp][] = [
  ['image/jpeg', /^\xff\xd8\xff/],
  ['image/png', /^\x89PNG/],
  ['image/gif', /^GIF8/],
  ['image/webp', /^RIFF....WEBP/s],
  ['image/heic', /^....ftyp(heic|mif1)/s],
  ['video/mp4', /^....ftyp/s],
];

/** A stored file; what isn't a picture or video is never shown as a page. */
export function uploaded({ uploads }: Records, key: string) {
  const bytes = uploads.get(decodeURIComponent(key));
  if (!bytes) return new Response('Not found', { status: 404 });
  const start = String.fromCharCode(...new Uint8Array(bytes.slice(0, 12)));
  const type = SIGNATURES.find(([, pattern]) => pattern.test(start))?.[0] ?? 'application/octet-stream';
  return new Response(bytes, { headers: { 'content-type': type, 'x-content-type-options': 'nosniff' } });
}
