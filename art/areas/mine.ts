/*
 * Draws the pictures of a personal page: service tiles, line icons, a page header, an
 * organisation's banner and small marks. serviceTile and helpIcon build a picture for the icon
 * they are given, while the others are constants made at load. profile.ts also calls serviceTile,
 * so a change to the tile shows there as well.
 */
import { filled, type Icon, outline } from '../icons';
import { glow } from '../marks';
import { mascot } from '../mascot';
import { medalShape } from '../medals';
import { cloud, twinkle } from '../objects';
import { at, box, colour, disc, fade, faint, places, shape, still, stroke } from '../shapes';

const { white, ink, sky, sun } = colour;

/**
 * Each pair is the start and end of a tile's gradient. With as const the pairs are tuples of fixed
 * length, and the keys are the tints that serviceTile accepts.
 */
const TINTS = {
  blue: ['#74C8FF', '#3A86F3'],
  gold: ['#FFD06B', '#FF9A2E'],
  coral: ['#FFA08C', '#F5645F'],
} as const;

/** A white glyph on a rounded tile with a highlight. */
export function serviceTile(icon: Icon, tint: keyof typeof TINTS) {
  const [from, to] = TINTS[tint];
  // The highlight's outline repeats the tile's corner radius of 14, so the two must change
  // together. The glyph grows from 24 to 25.2, and (40 - 25.2) / 2 gives the offset 7.4. Its
  // second paint is the gradient's end colour, which ties it to the tile.
  return still(
    40,
    40,
    box(0, 0, 40, 40, 14, fade(from, to, 'slant')) +
      shape('M14 0h12q5 0 9 3.5Q12 6 1.2 31.6Q0 29 0 26V14A14 14 0 0 1 14 0z', '#FFFFFF26') +
      at(7.4, 7.4, 1.05, filled(icon, white, to)),
  );
}

/** Quieter than a tile: a line icon with a spot of blue. */
export const helpIcon = (icon: Icon) =>
  still(40, 40, disc(26, 26, 8, '#BFE2FF') + at(5, 5, 1.25, outline(icon, ink, 1.4)));

/**
 * The gradient ends in the same #F8F8F8 that the curve in growth.ts uses for the page.
 */
export const header = still(
  375,
  260,
  box(0, 0, 375, 260, 0, fade('#BFE1FF', '#F8F8F8')) +
    glow(60, 40, 130, white, 0.55) +
    faint(0.3, at(212, 30, 5.6, filled('shield', white, '#A9D6FF'), 10)) +
    faint(0.6, at(120, 46, 0.5, cloud())) +
    faint(0.4, at(22, 28, 0.34, cloud())) +
    twinkle(196, 72, 5) +
    twinkle(350, 160, 4) +
    twinkle(98, 34, 3),
);

/**
 * The foot is at y 70, below the banner's 64, so its rounded corners stay out of sight. The strips
 * are inset by 4 on both sides: a width of 22 leaves 14. The lowest ends 32 below the top.
 */
const tower = (x: number, top: number, width: number, paint: string) =>
  box(x, top, width, 70 - top, 2, paint) +
  places('4 5 0, 4 13 0, 4 21 0, 4 29 0')
    .map(([dx, dy]) => box(x + dx, top + dy, width - 2 * dx, 3, 1, '#2F6FE055'))
    .join('');

/** The left half stays free for the title. */
export const organisation = still(
  345,
  64,
  box(0, 0, 345, 64, 0, fade('#2F6FE0', '#5FBDFF', 'across')) +
    disc(270, 58, 62, '#FFFFFF1F') +
    tower(206, 30, 22, '#BFE2FF') +
    tower(231, 11, 27, white) +
    tower(261, 24, 21, '#D9ECFF') +
    at(280, 6, 0.29, mascot({ shadow: false, right: [184, 96] })) +
    twinkle(214, 15, 4, sun) +
    twinkle(274, 11, 3),
);

export const broom = still(
  16,
  16,
  stroke(
    'M6.5 5.5v-3a1.5 1.5 0 0 1 3 0v3H13a1 1 0 0 1 1 1V8H2V6.5a1 1 0 0 1 1-1zM3 8l-.8 6.5h11.6L13 8M6 11.5v3M10 11.5v3',
    colour.text,
    1.2,
  ),
);

export const moneyBag = still(
  24,
  24,
  shape('M8 2.5h8L14.2 7H9.8z', colour.orange) +
    shape('M9.5 7h5c4 3 6.5 6.5 6.5 10s-3 5-9 5-9-1.5-9-5 2.5-7 6.5-10z', fade(sun, colour.orange)) +
    stroke('M9.5 11.5 12 14.5l2.5-3M9.5 15.5h5M12 14.5V19', white, 1.4),
);

/**
 * Icons have a grid of 24, so 16 / 24 fits the shield to the square.
 */
export const verified = still(16, 16, at(0, 0, 16 / 24, filled('shield', sky, white)));
export const smallMedal = still(16, 16, at(1.4, 0, 0.133, medalShape()));
