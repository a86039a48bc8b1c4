/*
 * Draws the dark backgrounds that medals and posters are laid on, with a halo and a white panel to
 * go with them. Rays, glow and stars are separate layers; the still cards freeze them at one
 * moment, while the stage redraws rays and stars for each frame. Rays and card glows share one
 * centre.
 */
import { glow } from './marks';
import { ear } from './medals';
import { twinkle } from './objects';
import { beams, box, colour, disc, fade, faint, loop, places, shape, still } from './shapes';

/** Where a medal of size 134 is centred on the dark background. */
const [x, y] = [147, 96];

const night = (width: number, height: number, ...parts: string[]) =>
  `<clipPath id="night"><rect width="${width}" height="${height}" rx="10"/></clipPath><g clip-path="url(#night)">` +
  box(0, 0, width, height, 0, fade('#2B2F3A', '#191B1F')) +
  parts.join('') +
  '</g>';

/**
 * The light fades outwards from about 35% opacity (0x59) to nothing.
 */
const rays = (turn: number) => shape(beams(x, y, 210, 12, turn / 12), fade('#FFE8BB59', '#FFE8BB00', 'out'));

const stars = places('46 60 6, 250 52 7, 30 136 4, 268 140 5, 76 176 4, 222 182 5, 104 22 4, 196 18 5');

/**
 * Opacity swings between 0.3 and 1 and repeats after one full loop, because the sine's sign is
 * dropped. Stars are an eighth of a loop apart: at turn 0 the first is faintest and the fifth
 * brightest.
 */
const sparkle = (turn: number) =>
  stars
    .map(([left, top, size], index) =>
      faint(
        0.3 + 0.7 * Math.abs(Math.sin(Math.PI * (turn + index / stars.length))),
        twinkle(left, top, size, colour.sun),
      ),
    )
    .join('');

export const medalCard = still(
  295,
  406,
  night(295, 406, rays(0), glow(x, y, 110, colour.sun, 0.4), sparkle(0)),
);

export const posterCard = still(295, 409, night(295, 409, glow(x, y, 150, colour.sun, 0.3), sparkle(0.3)));

/** The top of a dark card. Twelve rays repeat after a twelfth of a turn, so the loop is seamless. */
export const medalStage = {
  ...loop(
    295,
    220,
    20,
    (turn) =>
      box(0, 0, 295, 220, 0, '#191B1F') +
      rays(turn) +
      box(0, 110, 295, 111, 0, fade('#191B1F00', '#191B1F')) +
      sparkle(turn),
  ),
  density: 1.5,
};

/** Between two ears of wheat. */
export const halo = still(
  249.5,
  155.5,
  glow(124.75, 78, 78, colour.sun, 0.5) +
    disc(124.75, 78, 70, '#FFE8BB26') +
    `<g transform="translate(14 48) scale(1.5)">${ear('#FFD98C')}</g>` +
    `<g transform="translate(235.5 48) scale(-1.5 1.5)">${ear('#FFD98C')}</g>`,
);

/**
 * The curved top edge just touches y 0 in the middle and drops to 14 at the sides.
 */
export const posterPanel = still(
  295,
  158,
  shape('M0 14q147-28 295 0v138a6 6 0 0 1-6 6H6a6 6 0 0 1-6-6z', colour.white),
);
