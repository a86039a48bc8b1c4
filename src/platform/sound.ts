import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';
import { beginPlaying } from './playing';
import type { VideoEvent } from './VideoView';

interface Callbacks {
  ended: () => void;
  failed: () => void;
}

const LOAD_TIMEOUT = 20_000;

/** On iOS, a sound that pauses would otherwise also silence a video that has just started. */
const OPTIONS = { keepAudioSessionActive: true };

/** Plays a sound once, even on a muted phone. Returns a function that stops it. */
export function playOnce(url: string, { ended, failed }: Callbacks) {
  setAudioModeAsync({ playsInSilentMode: true }).catch(() => {});
  const player = createAudioPlayer(url, OPTIONS);
  const timeout = setTimeout(fail, LOAD_TIMEOUT);
  const listener = player.addListener('playbackStatusUpdate', ({ error, isLoaded, didJustFinish }) => {
    if (error) return fail();
    if (isLoaded) clearTimeout(timeout);
    if (didJustFinish) ended();
  });
  const endPlaying = beginPlaying(() => player.pause());
  player.play();

  function stop() {
    endPlaying();
    clearTimeout(timeout);
    listener.remove();
    // `remove` only unregisters the player, which would keep playing.
    player.pause();
    player.remove();
  }
  function fail() {
    stop();
    failed();
  }
  return stop;
}

/** A sound with controls. Times are in seconds. */
export interface Sound {
  play: () => void;
  pause: () => void;
  seek: (seconds: number) => void;
  setSpeed: (speed: number) => void;
  release: () => void;
}

/** Loads a sound, which reports the same events as a video. */
export function openSound(url: string, onEvent: (event: VideoEvent) => void): Sound {
  setAudioModeAsync({ playsInSilentMode: true }).catch(() => {});
  const player = createAudioPlayer(url, OPTIONS);
  const timeout = setTimeout(() => onEvent({ type: 'error' }), LOAD_TIMEOUT);
  let hasLength = false;
  /** What the app has asked for. The system pauses a sound for a call or another app, and may resume it. */
  let shouldPlay = false;
  const follow = (state: string) => {
    if (state !== (shouldPlay ? 'paused' : 'playing')) return;
    // A status may be older than the last command.
    if (state === player.currentStatus.timeControlStatus) onEvent({ type: shouldPlay ? 'stopped' : 'play' });
  };
  const listener = player.addListener('playbackStatusUpdate', (status) => {
    if (status.error) return onEvent({ type: 'error' });
    if (!status.isLoaded) return;
    clearTimeout(timeout);
    if (!hasLength) onEvent({ type: 'loaded', duration: status.duration });
    hasLength = status.duration > 0;
    if (status.didJustFinish) return onEvent({ type: 'end' });
    follow(status.timeControlStatus);
    return onEvent({ type: 'progress', position: status.currentTime, duration: status.duration });
  });
  return {
    play: () => {
      shouldPlay = true;
      player.play();
    },
    pause: () => {
      shouldPlay = false;
      player.pause();
    },
    seek: (seconds) => void player.seekTo(seconds).catch(() => {}),
    setSpeed: (speed) => player.setPlaybackRate(speed),
    release: () => {
      clearTimeout(timeout);
      listener.remove();
      player.pause();
      player.remove();
    },
  };
}
