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
