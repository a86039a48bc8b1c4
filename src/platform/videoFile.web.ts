/*
 * Uploads a picked video with its progress, and draws a still from it, using only what the browser
 * offers. Both methods take a path that the browser itself can load, such as an object URL.
 */
import type * as phone from './videoFile';

const WIDEST_FRAME = 720;

export const videoFile: typeof phone.videoFile = {
  // Not `fetch`, which reports no upload progress.
  send: async (path, url, { headers, onProgress, signal }) => {
    const file = await (await fetch(path, { signal })).blob();
    // An already aborted signal fires no further event, so the listener below would miss it.
    signal.throwIfAborted();
    return new Promise((resolve, reject) => {
      const request = new XMLHttpRequest();
      request.open('POST', url);
      for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value);
      request.upload.onprogress = ({ loaded, total }) => onProgress(loaded / total);
      // Any HTTP status resolves, a 500 too; the caller has to check it.
      request.onload = () => resolve({ status: request.status, body: request.responseText });
      request.onerror = request.onabort = () => reject(new Error('The upload was interrupted'));
      signal.addEventListener('abort', () => request.abort());
      request.send(file);
    });
  },
  frame: async (path) => {
    const video = Object.assign(document.createElement('video'), { muted: true, preload: 'auto', src: path });
    // Metadata starts the seek and the finished seek settles the promise: a video of 1.2 seconds
    // is drawn at 0.6. The timeout does nothing once that has happened.
    await new Promise((resolve, reject) => {
      // The very first frame is often black.
      video.onloadedmetadata = () => (video.currentTime = Math.min(1, video.duration / 2));
      video.onseeked = resolve;
      video.onerror = reject;
      // Some phone browsers load no video data before a tap.
      setTimeout(reject, 5000);
    });
    const width = Math.min(WIDEST_FRAME, video.videoWidth);
    // Keeps the proportions: 1920 × 1080 becomes 720 × 405.
    const height = Math.round((width * video.videoHeight) / video.videoWidth);
    const canvas = Object.assign(document.createElement('canvas'), { width, height });
    canvas.getContext('2d')!.drawImage(video, 0, 0, width, height);
    return { path: canvas.toDataURL('image/jpeg', 0.85), name: 'frame.jpg' };
  },
};
