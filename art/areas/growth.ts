/*
 * Draws the pictures for tasks, daily sign-in, prizes and medals. In the headers, sky paints the
 * gradient with rays around a focal point and so has to come first, while curve covers the lower
 * edge in the page's colour and has to come last. Both need the same height as the picture that
 * holds them. The checklist and the calendar are drawn at their own size from 0, 0 and scaled
 * where they are placed. coins and twinkles turn short text lists into markup, and share.ts uses
 * them too.
 */
import { filled, outline } from '../icons';
import { glow } from '../marks';
import { mascot } from '../mascot';
import { coinShape, ear, giftShape, medalShape } from '../medals';
import { cloud, confetti, twinkle } from '../objects';
import {
  around,
  at,
  beams,
  box,
  colour,
  disc,
  fade,
  faint,
  oval,
  places,
  ring,
  shape,
  still,
  stroke,
} from '../shapes';

const { white, sun, orange, ice } = colour;

/**
 * Each entry of the list is x, y and a size in per cent. In '218 166 26, 340 106 20' the first
 * coin is placed at 218, 166 with scale 0.26 and tilt -12, the second with scale 0.2 and tilt 14.
 * The tilt goes by index, so inserting or moving an entry changes the tilt of those after it.
 */
export const coins = (list: string) =>
  places(list)
    .map(([x, y, size], index) => at(x, y, size / 100, coinShape(), index % 2 ? 14 : -12))
    .join('');

/**
 * Takes the same list format as coins, but the third number goes to twinkle as it is and is no
 * percentage. One paint holds for the whole list, so a second colour needs a second call.
 */
export const twinkles = (list: string, paint: string = white) =>
  places(list)
    .map(([x, y, size]) => twinkle(x, y, size, paint))
    .join('');

/** A sky with rays behind the drawing at `x`, `y`. */
const sky = (height: number, from: string, to: string, x: number, y: number) =>
  box(0, 0, 375, height, 0, fade(from, to)) +
  shape(beams(x, y, 230, 14), fade('#FFFFFF47', '#FFFFFF00', 'out')) +
  glow(x, y, 100, white, 0.35);

/** Ends a header in a curve of the page's colour. */
const curve = (height: number) =>
  shape(`M0 ${height - 16}Q187 ${height + 6} 375 ${height - 16}V${height}H0z`, '#F8F8F8');

/** 90 by 110. */
const checklist =
  box(0, 8, 90, 102, 12, fade('#7CC4FF', '#3A86F3')) +
  box(7, 16, 76, 87, 7, white) +
  box(27, 0, 36, 20, 7, fade(sun, colour.amber)) +
  [36, 59, 82]
    .map(
      (y, row) =>
        disc(23, y + 2, 8, row < 2 ? orange : ice) +
        at(17, y - 4, 0.5, outline('check', white, 4)) +
        box(37, y - 1, row === 1 ? 28 : 38, 6, 3, ice),
    )
    .join('');

/** 100 by 96. */
const calendarShape =
  box(0, 8, 100, 88, 14, '#BFE2FF') +
  box(0, 8, 100, 82, 14, white) +
  shape('M0 34V22A14 14 0 0 1 14 8h72a14 14 0 0 1 14 14v12z', fade('#FFB85C', '#FF7A3C')) +
  box(22, 0, 8, 20, 4, ice) +
  box(70, 0, 8, 20, 4, ice) +
  stroke('M32 61l13 13 24-27', colour.sky, 9);

/**
 * The curve must stay the last term, because it paints over whatever reaches down to the edge. For
 * height 220 its rim lies at y 204 on both sides and at 215 in the middle, so the strip is 16
 * thick at the sides and 5 in the centre.
 */
export const taskCentre = still(
  375,
  220,
  sky(220, '#F4642F', '#FFB057', 298, 150) +
    at(244, 100, 0.82, checklist, -8) +
    at(304, 140, 0.56, giftShape, 6) +
    coins('218 166 26, 340 106 20') +
    twinkles('230 112 5, 362 146 4, 150 190 3') +
    curve(220),
);

/** The brush stroke under the slogan. */
export const slogan = still(
  176,
  44,
  shape('M2 39Q80 34 174 36l-3 4Q84 39 4 44z', fade('#FFE28A', '#FFE28A00', 'across')) + twinkle(170, 7, 6),
);

/** The middle stays free for the progress bar. */
export const taskProgress = still(
  375,
  240,
  sky(240, '#2F74EA', '#5FBDFF', 290, 130) +
    faint(0.16, at(226, 78, 5.6, filled('medal', white, '#4A9AFA'), 10)) +
    faint(0.3, at(-14, 52, 0.8, cloud()), at(92, 20, 0.4, cloud())) +
    twinkles('120 72 4, 352 132 5, 214 104 3'),
);

/**
 * The calendar is 100 by 96, so at 0.66 it takes about 66 by 63. Before its tilt, its middle lies
 * near 295, 102, close to the rays' centre at 292, 116. Move one and the other has to follow. The
 * height 222 stands in three places that must agree.
 */
export const signIn = still(
  375,
  222,
  sky(222, '#2F74EA', '#6CC0FF', 292, 116) +
    faint(0.35, at(-20, 84, 0.9, cloud()), at(96, 14, 0.45, cloud())) +
    at(262, 70, 0.66, calendarShape, 8) +
    coins('228 102 24, 338 72 18') +
    twinkles('246 80 4, 352 116 5, 132 104 3') +
    curve(222),
);

/**
 * At 0.4 the calendar is 40 by 38.4, which the offsets 13 and 12 bring close to the middle of the
 * disc.
 */
export const calendar = still(64, 64, disc(32, 32, 32, '#E3F2FF') + at(13, 12, 0.4, calendarShape));

/**
 * Uses a bare gradient instead of sky, which would add rays and a glow.
 */
export const calendarPage = still(
  375,
  420,
  box(0, 0, 375, 420, 0, fade('#2F80F0', '#8FD2FF')) +
    faint(0.25, at(-16, 56, 0.8, cloud()), at(286, 30, 0.7, cloud())) +
    twinkles('96 40 4, 280 84 3'),
);

/**
 * The gift precedes the mascot and the coins, so these stand in front of it where they overlap.
 * The rays start from x 188, the middle of the width.
 */
export const prizes = still(
  375,
  260,
  sky(260, '#2F74EA', '#4A9AFA', 188, 150) +
    confetti('30 110 20, 66 140 -30, 96 98 50, 276 100 -20, 312 136 40, 346 106 0, 18 160 60, 356 162 -50') +
    at(142, 88, 0.92, giftShape) +
    at(84, 112, 0.3, mascot({ face: 'happy', shadow: false, right: [186, 92] })) +
    coins('244 138 34, 254 106 20'),
);

/** A binder ring at the top of a card. */
export const binder = still(14, 30, disc(7, 23, 7, '#2F74EA') + box(3, 0, 8, 25, 4, fade(sun, orange)));

/** A seal whose middle stays free for its word. */
export const received = still(
  60,
  60,
  ring(30, 30, 28, 1.8, orange) +
    around(28, 30, 30, 24)
      .map(([x, y]) => disc(x, y, 0.7, orange))
      .join('') +
    twinkles('22 15 2.6, 30 13 3.4, 38 15 2.6, 22 45 2.6, 30 47 3.4, 38 45 2.6', orange),
);

/** The worn medal is drawn on the podium at the right. */
export const medalWall = still(
  375,
  200,
  box(0, 0, 375, 200, 0, fade('#3A3226', '#191B1F')) +
    shape(beams(297, 126, 150, 14), fade('#FFE8BB47', '#FFE8BB00', 'out')) +
    box(0, 150, 375, 50, 0, fade('#191B1F00', '#191B1F')) +
    glow(297, 126, 74, sun, 0.3) +
    oval(297, 184, 54, 8, fade('#FFD98C66', '#FFD98C0D')) +
    twinkles('224 84 5, 362 78 4, 216 150 3, 150 56 3', sun),
);

/** Two ears of wheat that frame the medal wall's title. */
export const laurel = still(
  136,
  34,
  `<g transform="scale(0.85)">${ear('#FFD98C')}</g><g transform="translate(136 0) scale(-0.85 0.85)">${ear('#FFD98C')}</g>`,
);

/**
 * The rim is 36 dots on a circle of radius 46, clear of the disc of radius 38. The glyph's grid of
 * 24 becomes 48 at scale 2, and 52.5 - 24 gives the offset 28.5 that centres it.
 */
export const noMedal = still(
  105,
  105,
  around(36, 52.5, 52.5, 46)
    .map(([x, y]) => disc(x, y, 1.1, '#FFE8BB66'))
    .join('') +
    disc(52.5, 52.5, 38, '#2A2722') +
    at(28.5, 28.5, 2, filled('medal', '#7A705C', '#3A3630')),
);

/**
 * The oval is painted first so that the medal stands on it.
 */
export const emptyWall = still(
  160,
  130,
  oval(80, 118, 60, 8, '#FFFFFF0D') +
    faint(0.35, at(42, 14, 0.76, medalShape('grey'))) +
    twinkles('26 44 5, 136 30 4, 130 84 3', '#FFE8BB66'),
);
