import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';
import { beginPlaying } from './playing';

interface Callbacks {
  ended: () => void;
  failed: () => void;
}

const LOAD_TIMEOUT = 20_000;

/** Plays a sound once, even on a muted phone. Returns a function that stops it. */
export function playOnce(url: string, { ended, failed }: Callbacks) {
  setAudioModeAsync({ playsInSilentMode: true }).catch(() => {});
  const player = createAudioPlayer(url);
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
