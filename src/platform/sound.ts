import { createAudioPlayer } from 'expo-audio';
import { beginPlaying } from './playing';

interface Told {
  ended: () => void;
  failed: () => void;
}

const PATIENCE = 20_000;

/** Plays a sound once, to its end; the result stops it. */
export function playOnce(url: string, { ended, failed }: Told) {
  const player = createAudioPlayer(url);
  const patience = setTimeout(failed, PATIENCE);
  player.addListener('playbackStatusUpdate', ({ isLoaded, didJustFinish }) => {
    if (isLoaded) clearTimeout(patience);
    if (didJustFinish) ended();
  });
  const endTurn = beginPlaying(() => player.pause());
  player.play();
  return () => {
    endTurn();
    clearTimeout(patience);
    player.remove();
  };
}
