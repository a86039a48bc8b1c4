import { beginPlaying } from './playing';
import type * as phone from './sound';

export const playOnce: typeof phone.playOnce = (url, { ended, failed }) => {
  const sound = new Audio(url);
  const play = () => {
    sound.play().catch((error: Error) => {
      // The browser wants to see a touch first: the next one starts the sound.
      if (error.name === 'NotAllowedError') addEventListener('pointerup', play, { once: true });
    });
  };
  sound.onended = ended;
  sound.onerror = failed;
  const silence = () => {
    removeEventListener('pointerup', play);
    sound.pause();
  };
  const endTurn = beginPlaying(silence);
  play();
  return () => {
    endTurn();
    sound.onended = sound.onerror = null;
    silence();
  };
};
