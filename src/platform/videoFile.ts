import type { Picture } from './picture';

export interface Transfer {
  headers: Record<string, string>;
  /** From 0 to 1. */
  onProgress: (fraction: number) => void;
  signal: AbortSignal;
}

/** A video file on this device. */
export const videoFile = {
  /** Streams the file as the body of a POST. */
  send: async (path: string, url: string, { headers, onProgress, signal }: Transfer) => {
    const { File } = await import('expo-file-system');
    const { status, body } = await new File(path).upload(url, {
      headers,
      signal,
      onProgress: ({ bytesSent, totalBytes }) => onProgress(bytesSent / totalBytes),
    });
    return { status, body };
  },
  /** A frame from the start of the video. */
  frame: async (path: string): Promise<Picture> => {
    const { createVideoPlayer } = await import('expo-video');
    const { ImageManipulator } = await import('expo-image-manipulator');
    const player = createVideoPlayer(null);
    try {
      await player.replaceAsync(path);
      const [frame] = await player.generateThumbnailsAsync([0], { maxWidth: 720 });
      const image = await ImageManipulator.manipulate(frame!).renderAsync();
      return { path: (await image.saveAsync()).uri, name: 'frame.jpg' };
    } finally {
      player.release();
    }
  },
};
