import { act } from '@testing-library/react-native';
import { useEffect, useState } from 'react';

/** A fake expo-video player, driven by the test. */
class Video {
  isPlaying = false;
  status = 'readyToPlay';
  currentTime = 0;
  duration = 20;
  private listeners = new Map<string, (payload: object) => void>();

  constructor(readonly url: string) {}

  get playing() {
    return this.isPlaying && this.status === 'readyToPlay';
  }

  play = () => void (this.isPlaying = true);
  pause = () => void (this.isPlaying = false);
  addListener(name: string, listener: (payload: object) => void) {
    this.listeners.set(name, listener);
    return { remove: () => this.listeners.delete(name) };
  }
  emit = (name: string, payload: object = {}) => act(() => this.listeners.get(name)?.(payload));
  progressTo = (currentTime: number) => this.emit('timeUpdate', { currentTime });
}

/** Every player created so far, the latest last. */
export const videos: Video[] = [];

function open(url: string) {
  const video = new Video(url);
  videos.push(video);
  return video;
}

// The exports that replace expo-video.
export const VideoView = 'VideoView';
export function useVideoPlayer(url: string) {
  const [video, setVideo] = useState(() => open(url));
  // The real hook releases its player.
  useEffect(() => video.pause, [video]);
  if (video.url === url) return video;
  const next = open(url);
  setVideo(next);
  return next;
}
