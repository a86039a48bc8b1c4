import type { VideoEvent } from '@/platform/VideoView';

/** What a player shows of the video that it plays. Times are in seconds. */
export interface Playback {
  isPaused: boolean;
  position: number;
  /** 0 until it is known. */
  duration: number;
  hasControls: boolean;
  trouble?: 'waiting' | 'failed';
  /** Counts the attempts to load the video. */
  attempt: number;
}

export type Action = VideoEvent | { type: 'toggle' | 'tap' } | { type: 'seek'; to: number };

export const begun = (isPaused: boolean): Playback => ({
  isPaused,
  position: 0,
  duration: 0,
  hasControls: false,
  attempt: 0,
});

/** A paused player shows its large button in place of the bar. */
const paused = { isPaused: true, hasControls: false };

export function played(now: Playback, action: Action): Playback {
  switch (action.type) {
    case 'loading':
      return { ...now, position: 0, duration: 0, trouble: 'waiting' };
    case 'loaded':
      return { ...now, duration: action.duration, trouble: undefined };
    case 'buffering':
      return { ...now, trouble: 'waiting' };
    case 'progress': {
      // What is reported late must not move a paused bar.
      if (now.isPaused) return now;
      const { position, duration } = action;
      return { ...now, position, duration, trouble: undefined };
    }
    case 'end':
      return { ...now, position: 0, isPaused: true };
    case 'error':
      return { ...now, ...paused, trouble: 'failed' };
    case 'stopped':
      return { ...now, ...paused };
    case 'toggle': {
      if (!now.isPaused) return { ...now, ...paused };
      const attempt = now.attempt + (now.trouble === 'failed' ? 1 : 0);
      return { ...now, isPaused: false, hasControls: true, attempt };
    }
    case 'tap':
      return { ...now, hasControls: !now.hasControls };
    case 'seek':
      return { ...now, position: action.to, isPaused: false };
  }
}

const two = (count: number) => String(count).padStart(2, '0');

/** Hours are counted in minutes, and the first place is always "00". */
export function formatTime(seconds: number) {
  const whole = Math.trunc(seconds);
  return `00:${two(Math.trunc(whole / 60))}:${two(whole % 60)}`;
}
