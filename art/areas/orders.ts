import { twinkle } from '../objects';
import { at, box, colour, disc, fade, still, stroke } from '../shapes';

// No tick or stamp: the same picture heads unpaid, finished and closed orders.
const orderSheet =
  box(0, 0, 54, 70, 6, fade('#FFFFFF', '#DCEEFF')) +
  box(16, -4, 22, 9, 4, '#2F7BE8') +
  stroke('M11 19h32M11 29h32M11 39h12', '#A9D4FF', 3.5) +
  stroke('M38 35v-3a6 6 0 0 1 12 0v3', '#F08C1A', 2.4) +
  box(30, 34, 28, 24, 5, fade('#FFD56B', '#FFA62B')) +
  stroke('M38 42a6 6 0 0 0 12 0', colour.white, 2.4);

/** Blue over its upper three quarters, then fading into the page. */
export const band = still(
  375,
  250,
  box(0, 0, 375, 250, 0, colour.blue) +
    box(0, 0, 375, 188, 0, fade('#3A86F3', colour.blue)) +
    box(0, 188, 375, 62, 0, fade(colour.blue, '#F8F8F8')) +
    disc(316, 132, 54, '#FFFFFF1F') +
    at(288, 96, 1, orderSheet, 8) +
    twinkle(270, 108, 5),
);
