import { mediaPicker } from '@/platform/mediaPicker';
import * as picture from '@/platform/picture';
import { videoFile } from '@/platform/videoFile';

const JPEG = new Uint8Array([0xff, 0xd8, 0xff, 0xe0]);
const MP4 = '\0\0\0\x18ftypmp42';

/** A phone that grants every permission and picks a picture or a video at once; uploads reach the backend. */
export function withMedia() {
  jest.spyOn(picture, 'formFile').mockImplementation(async () => new Blob([JPEG]));
  jest.spyOn(videoFile, 'frame').mockResolvedValue({ path: 'file:///frame.jpg' });
  return {
    allowed: jest.spyOn(mediaPicker, 'allowed').mockReset().mockResolvedValue(true),
    ask: jest.spyOn(mediaPicker, 'ask').mockReset().mockResolvedValue(true),
    picture: jest
      .spyOn(mediaPicker, 'picture')
      .mockReset()
      .mockImplementation(async (_source, _options, onChosen) => {
        onChosen?.();
        return { path: 'file:///photo.jpg' };
      }),
    video: jest
      .spyOn(mediaPicker, 'video')
      .mockReset()
      .mockResolvedValue({ path: 'file:///lesson.mp4', name: 'lesson.mp4' }),
    // The file ends with its path, so that a test can tell which one was stored.
    send: jest
      .spyOn(videoFile, 'send')
      .mockReset()
      .mockImplementation(async (path, url, { headers, onProgress }) => {
        onProgress(0.5);
        const response = await fetch(url, { method: 'POST', headers, body: MP4 + path });
        return { status: response.status, body: await response.text() };
      }),
  };
}
