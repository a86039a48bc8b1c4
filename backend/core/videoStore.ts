import { md5 } from 'js-md5';
import type { Records } from '../records';
import { fingerprint } from './fingerprint';
import { HOUR } from './time';

// Simulates the video service that the app uploads to.

/** The picture of a video, for when the app can't take one of its frames. */
const DEFAULT_PICTURE = '/media/cover/school.jpg';

const secretOf = (securityToken: string) => fingerprint(`video ${securityToken}`);

/** Credentials that let this user upload for an hour. */
export function issueCredentials(userId: string, now: number) {
  const securityToken = `${userId}.${now + HOUR}`;
  const accessKeyId = `STS.${fingerprint(securityToken)}`;
  return {
    accessKeyId,
    accessKeySecret: secretOf(securityToken),
    securityToken,
    requestId: fingerprint(`${now}`),
  };
}

/** Checks the signature of an upload and stores its body. */
export async function storeVideo(records: Records, request: Request, now: number, vid: string) {
  const token = request.headers.get('x-security-token') ?? '';
  const [userId = '', until] = token.split('.');
  const signature = md5(`${request.headers.get('x-access-key')}:${secretOf(token)}`);
  if (request.headers.get('x-signature') !== signature || !(Number(until) >= now)) {
    return new Response('Wrong signature', { status: 403 });
  }
  const bytes = await request.arrayBuffer();
  if (!bytes.byteLength) return new Response('Empty file', { status: 400 });
  const key = `upload/${userId}/${fingerprint(`${vid} ${signature}`)}.mp4`;
  records.uploads.set(key, bytes);
  records.videos.push({ videoId: vid, userId, url: `/media/${key}` });
  return Response.json({ vid, imageUrl: new URL(DEFAULT_PICTURE, request.url).href });
}
