import { twoDigits } from '@/base/time';
import type { VideoEvent } from '@/platform/VideoView';

/** The handle of a player. */
export interface Player {
  play: () => void;
  pause: () => void;
}

/** The state of a player. Times are in seconds. */
export interface Playback {
  isPaused: boolean;
  position: number;
  /** 0 until it is known. */
  duration: number;
  hasControls: boolean;
  status?: 'waiting' | 'failed';
  /** From the end until it plays again. */
  hasEnded?: boolean;
  /** Counts the attempts to load the video. */
  attempt: number;
  /** Where the next attempt goes on once it has loaded. */
  resumeAt: number;
}

export type Action = VideoEvent | { type: 'toggle' | 'tap' } | { type: 'seek'; to: number };

export const initialPlayback = (isPaused: boolean): Playback => ({
  isPaused,
  position: 0,
  duration: 0,
  hasControls: false,
  attempt: 0,
  resumeAt: 0,
});

/** A paused player shows its large button in place of the bar. */
const paused = { isPaused: true, hasControls: false };

export function playbackReducer(state: Playback, action: Action): Playback {
  switch (action.type) {
    case 'loading':
      return { ...state, position: 0, duration: 0, status: 'waiting' };
    case 'loaded':
      return {
        ...state,
        position: state.resumeAt || state.position,
        duration: action.duration,
        status: undefined,
        resumeAt: 0,
      };
    case 'buffering':
      return { ...state, status: 'waiting' };
    case 'progress': {
      // A late progress event must not move a paused slider.
      if (state.isPaused) return state;
      const { position, duration } = action;
      return { ...state, position, duration, status: undefined };
    }
    case 'end':
      return { ...state, position: 0, isPaused: true, hasEnded: true };
    case 'error':
      return { ...state, ...paused, status: 'failed' };
    case 'stopped':
      return { ...state, ...paused };
    case 'toggle':
      return playbackReducer(state, { type: state.isPaused ? 'play' : 'stopped' });
    case 'play': {
      const playing = { ...state, isPaused: false, hasEnded: false, hasControls: true };
      if (state.status !== 'failed') return playing;
      return { ...playing, attempt: state.attempt + 1, resumeAt: state.position || state.resumeAt };
    }
    case 'tap':
      return { ...state, hasControls: !state.hasControls };
    case 'seek':
      return { ...state, position: action.to, isPaused: false, hasEnded: false };
  }
}

/** Hours are counted as minutes, so the first field is always "00". */
export function formatTime(seconds: number) {
  return `00:${twoDigits(seconds / 60)}:${twoDigits(seconds % 60)}`;
}
