import { act } from '@testing-library/react-native';
import { useState } from 'react';

/** A video of a phone that does nothing by itself: a test says what happens to it. */
class Video {
  isPlaying = false;
  currentTime = 0;
  duration = 20;
  private listeners = new Map<string, (payload: object) => void>();

  constructor(readonly url: string) {}

  play = () => void (this.isPlaying = true);
  pause = () => void (this.isPlaying = false);
  addListener(name: string, listener: (payload: object) => void) {
    this.listeners.set(name, listener);
    return { remove: () => this.listeners.delete(name) };
  }
  tell = (name: string, payload: object = {}) => act(() => this.listeners.get(name)?.(payload));
  goOn = (currentTime: number) => this.tell('timeUpdate', { currentTime });
}

/** All that were opened, the latest last. */
export const videos: Video[] = [];

function open(url: string) {
  const video = new Video(url);
  videos.push(video);
  return video;
}

// In place of the module that plays them.
export const VideoView = 'VideoView';
export function useVideoPlayer(url: string) {
  const [video, setVideo] = useState(() => open(url));
  if (video.url === url) return video;
  const next = open(url);
  setVideo(next);
  return next;
}
