import { dialogCard } from '../cards';
import { glow } from '../marks';
import { mascot } from '../mascot';
import { medalShape } from '../medals';
import { confetti, openBook } from '../objects';
import { at, colour } from '../shapes';

/** The score goes on the white part. */
const scoreCard = (...parts: string[]) =>
  dialogCard(281, 309, 128, glow(140, 62, 60, colour.white, 0.5), ...parts);

export const passed = scoreCard(
  confetti('40 40 20, 62 74 50, 214 76 10, 90 24 -30, 196 28 40'),
  at(95, 10, 0.9, medalShape()),
);

/** The mascot goes back to its book. */
export const notPassed = scoreCard(
  at(90, 6, 0.5, mascot({ shadow: false, left: [30, 152], right: [170, 152] })),
  at(105, 76, 0.78, openBook),
);
