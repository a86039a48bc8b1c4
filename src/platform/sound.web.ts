/*
 * Plays sounds through the browser's `Audio` element. `playOnce` registers its `pause` with
 * `beginPlaying`, which pauses whatever was registered before; `openSound` translates the
 * element's events into calls of `onEvent` until `release`.
 */
import { beginPlaying } from './playing';
import type * as phone from './sound';

export const playOnce: typeof phone.playOnce = (url, { ended, failed }) => {
  const sound = new Audio(url);
  const play = () => {
    sound.play().catch((error: Error) => {
      // Autoplay is blocked: start on the next tap.
      if (error.name === 'NotAllowedError') addEventListener('pointerup', play, { once: true });
    });
  };
  sound.onended = ended;
  sound.onerror = failed;
  const pause = () => {
    // A blocked start may still be waiting for a tap, which would play the sound after it was
    // stopped.
    removeEventListener('pointerup', play);
    sound.pause();
  };
  const endPlaying = beginPlaying(pause);
  play();
  return () => {
    endPlaying();
    sound.onended = sound.onerror = null;
    pause();
  };
};

export const openSound: typeof phone.openSound = (url, onEvent) => {
  const sound = new Audio(url);
  const released = new AbortController();
  const on = (name: keyof HTMLMediaElementEventMap, listener: () => void) =>
    sound.addEventListener(name, listener, { signal: released.signal });
  on('loadedmetadata', () => onEvent({ type: 'loaded', duration: sound.duration }));
  // The element's duration is NaN until its metadata has loaded, hence the 0.
  on('timeupdate', () =>
    onEvent({ type: 'progress', position: sound.currentTime, duration: sound.duration || 0 }),
  );
  on('waiting', () => onEvent({ type: 'buffering' }));
  // Also from the browser's own media controls.
  on('pause', () => sound.paused && !sound.ended && onEvent({ type: 'stopped' }));
  on('ended', () => onEvent({ type: 'end' }));
  on('error', () => onEvent({ type: 'error' }));
  return {
    // A start blocked by the browser is reported as 'stopped'; other rejections are ignored here.
    play: () =>
      void sound
        .play()
        .catch(({ name }: Error) => name === 'NotAllowedError' && onEvent({ type: 'stopped' })),
    pause: () => sound.pause(),
    seek: (seconds) => (sound.currentTime = seconds),
    // Loading resets `playbackRate` to the default rate, so a speed set early survives only if
    // both are set.
    setSpeed: (speed) => (sound.defaultPlaybackRate = sound.playbackRate = speed),
    release: () => {
      // Must come before the pause, which would otherwise be reported as 'stopped'.
      released.abort();
      sound.pause();
    },
  };
};
