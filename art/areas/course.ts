import { dialogCard } from '../cards';
import { type Icon, outline } from '../icons';
import { glow } from '../marks';
import { mascot } from '../mascot';
import { cloud, quiz, twinkle, verdict } from '../objects';
import { at, box, colour, still, stroke } from '../shapes';

/** Level bars beside the course that is playing. */
export const nowPlaying = still(
  14,
  14,
  [7, 12, 9]
    .map((height, index) => box(1.5 + index * 4.2, 13 - height, 2.6, height, 1.3, '#4A9AFA'))
    .join(''),
);

/** A medium that a course lacks. */
export const unavailable = (icon: Icon) =>
  still(24, 24, outline(icon, colour.pale) + stroke('M4 3l16 18', colour.pale, 1.7));

/** The invitation to the quiz; its text goes on the white part. */
export const quizPrompt = dialogCard(
  281,
  290,
  132,
  glow(140, 62, 62, colour.white, 0.5),
  at(14, 22, 0.4, cloud('#FFFFFF66')),
  at(52, 12, 0.52, mascot({ face: 'happy', left: [20, 78], right: [178, 150], shadow: false })),
  at(146, 46, 0.54, quiz, 5),
  twinkle(146, 26, 6, colour.sun),
);

/** The quiz's title goes on the left. */
export const quizHeader = still(
  120,
  120,
  glow(60, 60, 58, colour.white, 0.4) +
    at(16, 32, 0.54, quiz, -6) +
    verdict(96, 84, 11, true) +
    twinkle(98, 18, 6, colour.sun) +
    twinkle(12, 20, 4),
);
