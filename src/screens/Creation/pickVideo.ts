import { mediaPicker } from '@/platform/mediaPicker';
import { toast } from '@/shell/feedback';

const WRONG_FORMAT = '视频格式不正确';

export const isVideoName = (name: string) =>
  /mp4|ogg|flv|wmv|mov|m4v|rmvb|mpeg$/i.test(name.split('.').at(-1)!);

/** A video from the album; undefined if the user cancels or picks an unsupported file. */
export async function pickVideo() {
  const video = await mediaPicker.video().catch(() => toast(WRONG_FORMAT));
  if (!video) return undefined;
  if (isVideoName(video.name)) return video;
  toast(WRONG_FORMAT);
  return undefined;
}
