import { VIDEO_UPLOAD_URL } from '@/base/config';
import { digest } from '@/base/digest';
import type { Video } from '@/platform/mediaPicker';
import { type Transfer, videoFile } from '@/platform/videoFile';
import type { StsCredentials } from './media';
import { RequestFailure } from './request';
import { uploadImage } from './upload';

const LARGEST_FILE = 500 * 1024 * 1024;
const TOO_LARGE = '视频大小不能超过500M';
/** An upload without progress for so long has lost its connection. */
const STALLED_MS = 60_000;

/** Sends a file as `videoFile.send` does, but gives up once nothing moves any more. */
async function sendWhileMoving(path: string, { headers, onProgress, signal }: Transfer) {
  const attempt = new AbortController();
  const stop = () => attempt.abort();
  signal.addEventListener('abort', stop);
  let timer: ReturnType<typeof setTimeout>;
  const watch = () => {
    clearTimeout(timer);
    const due = Date.now() + STALLED_MS;
    // A timer that is late has slept with the app, while an iPhone went on uploading.
    timer = setTimeout(() => (Date.now() - due > 1000 ? watch() : stop()), STALLED_MS);
  };
  const onMove = (fraction: number) => {
    watch();
    onProgress(fraction);
  };
  watch();
  return videoFile
    .send(path, VIDEO_UPLOAD_URL, { headers, onProgress: onMove, signal: attempt.signal })
    .finally(() => clearTimeout(timer));
}

/** Sends a video to the video storage. The secret only signs the request: it is never sent or logged. */
export async function uploadVideo(
  { path, size = 0 }: Video,
  { accessKeyId, accessKeySecret, securityToken }: StsCredentials,
  transfer: Omit<Transfer, 'headers'>,
) {
  if (size > LARGEST_FILE) throw new RequestFailure(TOO_LARGE);
  const headers = {
    'x-access-key': accessKeyId,
    'x-security-token': securityToken,
    'x-signature': digest(`${accessKeyId}:${accessKeySecret}`),
  };
  const { status, body } = await sendWhileMoving(path, { ...transfer, headers }).catch(() => {
    throw new RequestFailure('网络中断，视频上传失败');
  });
  if (status !== 200) throw new RequestFailure(status === 413 ? TOO_LARGE : '视频上传失败，请重试', status);

  const stored: { vid: string; imageUrl: string } = JSON.parse(body);
  // A format that this device can't decode keeps the storage's own picture.
  const imageUrl = await videoFile
    .frame(path)
    .then(uploadImage)
    .catch(() => stored.imageUrl);
  return { vid: stored.vid, imageUrl };
}
