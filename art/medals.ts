/*
 * Builds coins, medals, wheat, presents and a cup. The drawings exist as bare SVG strings in fixed
 * units, for other pictures to place, and small wrappers scale such a string into a still of the
 * wanted size. A metal's name picks the four paints that coin and medal share, so each metal has
 * to supply all of them.
 */
import { letter } from './marks';
import {
  around,
  at,
  box,
  colour,
  disc,
  fade,
  faint,
  oval,
  polygon,
  ring,
  round,
  shape,
  starPath,
  still,
  stroke,
} from './shapes';

const metals = {
  gold: { light: '#FFE58A', base: '#FFC23D', dark: '#F09A1E', edge: '#D9780C' },
  silver: { light: '#F4F8FC', base: '#CFDAE6', dark: '#A5B4C6', edge: '#8494A8' },
  copper: { light: '#FFD2AE', base: '#E9A173', dark: '#C97843', edge: '#A65A2B' },
  grey: { light: '#F1F1F1', base: '#D8D8D8', dark: '#BDBDBD', edge: '#A6A6A6' },
};

export type Metal = keyof typeof metals;

/** 100 wide. */
export function coinShape(metal: Metal = 'gold') {
  const { light, base, dark, edge } = metals[metal];
  // The first two discs both have their top at y 2 but reach down to 98 and 95, so a crescent of
  // the edge colour shows below as thickness. Turning the shading round from disc to disc makes
  // the rim look raised.
  return (
    disc(50, 50, 48, edge) +
    disc(50, 48.5, 46.5, fade(light, dark)) +
    disc(50, 48.5, 37, fade(dark, base)) +
    disc(50, 50, 35.5, fade(base, dark)) +
    at(2, 1, 0.96, letter(light, light))
  );
}

export const coin = (size: number, metal: Metal = 'gold') =>
  still(size, size, at(0, 0, size / 100, coinShape(metal)));

/** 100 by 120: ribbon, scalloped rim, star. */
export function medalShape(metal: Metal = 'gold') {
  const { light, base, dark, edge } = metals[metal];
  const [left, right] = metal === 'grey' ? ['#D0D0D0', '#BDBDBD'] : [colour.sky, colour.deep];
  // Points with an even index are pulled in from radius 42 to about 39, which gives 20 scallops.
  // Keep the count even, or two pulled-in points would meet where the outline closes.
  const rim = polygon(
    around(40, 50, 72, 42).map(([x, y], index) =>
      index % 2 ? [x, y] : [round(50 + (x - 50) * 0.93), round(72 + (y - 72) * 0.93)],
    ),
  );
  // The ribbon comes first so that the rim, whose top is near y 30, hides its lower ends at 38.
  return (
    shape('M22 2h22l16 36H38z', left) +
    shape('M78 2H56L40 38h22z', right) +
    `<path d="${rim}" fill="${edge}" stroke="${edge}" stroke-width="3" stroke-linejoin="round"/>` +
    disc(50, 71, 39, fade(light, dark)) +
    disc(50, 71, 31, fade(dark, base)) +
    disc(50, 72, 29.5, fade(base, dark)) +
    `<path d="${starPath(50, 73, 18)}" fill="${light}" stroke="${light}" stroke-width="4" stroke-linejoin="round"/>`
  );
}

export const medal = (width: number, height: number, metal: Metal = 'gold') => {
  // A 50 by 90 frame takes the smaller of 0.5 and 0.75: the medal becomes 50 by 60, with 15 free
  // above and below.
  const scale = Math.min(width / 100, height / 120);
  return still(
    width,
    height,
    at((width - 100 * scale) / 2, (height - 120 * scale) / 2, scale, medalShape(metal)),
  );
};

/** One ear of wheat bending to the right, 28 by 40. */
export const ear = (paint: string) =>
  stroke('M21 38C8 30 5 18 9 4', paint, 2) +
  [
    [8, 6, -12],
    [5.5, 14, -34],
    [12, 13, 22],
    [6, 22, -42],
    [13.5, 21, 14],
    [9.5, 29.5, -52],
    [18, 28, 4],
  ]
    .map(([x, y, turn]) => at(x!, y!, 1, oval(0, 0, 2.6, 5, paint), turn))
    .join('');

/**
 * Only the height sets the scale. At 20 it is 0.5, and the 28 wide ear just fills the width of 14,
 * so other sizes should keep that ratio. The right ear is mirrored, and the shift by the width
 * brings it back into view.
 */
export const wheat = (side: 'left' | 'right', paint: string, width = 14, height = 20) =>
  still(
    width,
    height,
    side === 'left'
      ? at(0, 0, height / 40, ear(paint))
      : `<g transform="translate(${width} 0) scale(-1 1)">${at(0, 0, height / 40, ear(paint))}</g>`,
  );

/** A wrapped present, 100 by 100. */
export const giftShape =
  oval(50, 94, 40, 5, '#21406F22') +
  box(14, 44, 72, 48, 6, fade('#FFC95A', '#FF9F2E')) +
  box(8, 32, 84, 18, 5, fade('#FFDB7A', '#FFB433')) +
  box(42, 32, 16, 60, 0, fade('#5BB9FF', '#2F74EA')) +
  faint(0.12, box(14, 50, 72, 5, 0, colour.brown)) +
  stroke('M50 31C32 32 24 25 25 17c1-8 16-8 25 14zM50 31c18 1 26-6 25-14-1-8-16-8-25 14z', colour.blue, 6.5) +
  disc(50, 31, 5.5, colour.deep);

export const gift = (width: number, height: number) => {
  const scale = Math.min(width, height) / 100;
  return still(width, height, at((width - 100 * scale) / 2, (height - 100 * scale) / 2, scale, giftShape));
};

/** A cup, 100 by 110. */
export const cupShape =
  ring(22, 34, 13, 6, '#F0A32A') +
  ring(78, 34, 13, 6, '#F0A32A') +
  shape('M22 12h56v22c0 20-11 34-28 36-17-2-28-16-28-36z', fade('#FFE58A', '#F5A524')) +
  box(18, 8, 64, 9, 4.5, '#FFE9A3') +
  shape('M45 68h10l3 16H42z', '#E89318') +
  box(30, 84, 40, 9, 4, '#FFC23D') +
  box(24, 92, 52, 12, 4, fade('#4A9AFA', '#2F6FE0')) +
  shape(starPath(50, 38, 13), '#FFF3C9');
