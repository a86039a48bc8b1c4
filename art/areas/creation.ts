import { filled } from '../icons';
import { lesson, rocket, twinkle } from '../objects';
import { at, box, colour, disc, fade, shape, still, stroke } from '../shapes';

const { white } = colour;

/** The words go on the left half. */
const entryCard = (from: string, to: string, ...parts: string[]) =>
  still(
    168,
    84,
    box(0, 0, 168, 84, 0, fade(from, to, 'slant')) +
      disc(146, 60, 50, '#FFFFFF24') +
      disc(8, 92, 30, '#FFFFFF14') +
      parts.join(''),
  );

/**
 * Drawn upright with the point at the bottom, 9 wide and 41 high. The body starts at y 5 although
 * the red end reaches y 7, so it hides that end's lower rounding.
 */
const pencil =
  box(0, 0, 9, 7, 2, colour.red) +
  box(0, 5, 9, 27, 0, fade(colour.sun, colour.amber)) +
  shape('M0 32h9l-4.5 9z', '#FFE9C7') +
  shape('M2.8 37.6h3.4L4.5 41z', colour.navy);

/**
 * The pencil comes after the sheet and therefore lies over it where they meet.
 */
export const originalCard = entryCard(
  '#5FBDFF',
  '#2F74EA',
  at(
    114,
    26,
    1,
    box(0, 0, 38, 46, 6, white) + box(7, 8, 24, 14, 3, colour.ice) + stroke('M8 29h22M8 36h13', '#BFD6EE', 3),
    -8,
  ),
  at(156, 28, 0.95, pencil, 28),
  twinkle(113, 17, 4),
);

export const recommendedCard = entryCard(
  '#FFB85C',
  '#FF7A3C',
  at(132, 6, 0.4, rocket, 24),
  twinkle(114, 20, 4),
  twinkle(156, 66, 3),
);

/** Shown until a cover is uploaded. */
export const defaultCover = still(
  160,
  90,
  box(0, 0, 160, 90, 0, fade(colour.frost, colour.ice, 'slant')) +
    disc(140, 8, 30, '#FFFFFF66') +
    disc(14, 88, 26, '#FFFFFF66') +
    at(46, 23, 0.425, lesson),
);

/** Marks the tile that holds the cover. */
export const coverBadge = still(
  24,
  20,
  shape('M0 0h24v14a6 6 0 0 1-6 6H0z', colour.sky) + at(5, 3, 14 / 24, filled('poster', white, colour.sky)),
);

/** Curves from the guide's bubble down to the button. */
export const guideArrow = still(
  44,
  56,
  stroke('M8 4c22 4 26 22 16 46', white, 2).replace('/>', ' stroke-dasharray="1 5"/>') +
    stroke('M20 41l3 11 10-6', white, 2),
);

/**
 * The exclamation mark is a stroke down to y 8.6 plus a separate dot at 11.6.
 */
export const rejectedMark = still(
  16,
  16,
  disc(8, 8, 8, '#FA4A4A') + stroke('M8 4.2v4.4', white, 1.8) + disc(8, 11.6, 1.1, white),
);
