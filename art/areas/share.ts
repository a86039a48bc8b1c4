/*
 * Draws the headers, banners and posters for inviting friends, ranking and gifts. Most headers
 * start with sky, which must get the height of the picture, then add rays or a glow, then objects,
 * with confetti or twinkles last. The mascots and the envelope are markup made once and placed at
 * a scale of their own. The lists for coins and twinkles have the format explained in growth.ts.
 * poster gives the three posters one layout in different colours.
 */
import { filled, outline } from '../icons';
import { glow } from '../marks';
import { mascot } from '../mascot';
import { coinShape, cupShape, giftShape } from '../medals';
import { cloud, confetti, lesson, spot } from '../objects';
import {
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
import { coins, twinkles } from './growth';

const { white, sun, blue } = colour;

/**
 * Unlike the sky in growth.ts it has hills and clouds but no rays, which are a separate helper
 * here. The hills hang on the height: for 260 they begin at y 190 on the left and end at 176 on
 * the right.
 */
const sky = (height: number) =>
  box(0, 0, 375, height, 0, fade('#55B4FF', '#2F74EA', 'slant')) +
  shape(`M0 ${height - 70}q110-36 210 0t165-14V${height}H0z`, '#FFFFFF14') +
  faint(0.16, at(-18, 44, 0.9, cloud()), at(236, 22, 0.5, cloud()));

const rays = (x: number, y: number, r: number) =>
  shape(beams(x, y, r, 12), fade('#FFFFFF47', '#FFFFFF00', 'out'));

/**
 * One string serves both the invitation banner and the gift list header, so a change of pose shows
 * in both.
 */
const cheering = mascot({ face: 'happy', left: [20, 78], right: [180, 78], shadow: false });
const waving = mascot({ face: 'happy', left: [20, 78], shadow: false });

/** Rising bars with coins on them; they stay clear of the amount and its button. */
export const hubHeader = still(
  375,
  260,
  sky(260) +
    glow(290, 130, 110, white, 0.25) +
    places('196 172 0, 232 154 0, 268 140 0, 304 126 0')
      .map(([x, y]) => box(x, y, 28, 260 - y, 7, fade('#FFFFFF38', '#FFFFFF00')))
      .join('') +
    coins('230 128 24, 272 102 28, 298 96 34') +
    twinkles('214 116 5, 346 100 6, 262 92 3'),
);

/** Friends joined by dotted lines. */
export const friendHeader = still(
  375,
  160,
  sky(160) +
    faint(
      0.3,
      `<path d="M286 72l52-20 18 40M286 72l-30-34" fill="none" stroke="${white}" stroke-width="1.5" stroke-dasharray="3 4"/>`,
      ...places('286 72 15, 338 52 12, 356 92 9').map(
        ([x, y, r]) =>
          disc(x, y, r, white) + at(x - r * 0.7, y - r * 0.7, r / 17, filled('user', blue, white)),
      ),
    ),
);

/**
 * density follows the spread so that it wins over a value of the same name from still.
 */
export const invitationSky = {
  ...still(375, 812, box(0, 0, 375, 812, 0, fade('#2F74EA', '#6CC2FF'))),
  density: 1,
};

/**
 * The flap repeats the corner radius of 12, otherwise the darker body would show at its top
 * corners. Its lower edge sinks from y 36 at the sides to 54 in the middle, and the coin is
 * painted over it.
 */
const envelope =
  box(0, 0, 104, 124, 12, fade('#FF8A5C', '#F4583C')) +
  shape('M0 12A12 12 0 0 1 12 0h80a12 12 0 0 1 12 12v24Q52 72 0 36z', '#FFA36E') +
  at(33, 34, 0.38, coinShape());

/** The top third is left free for the slogan and the code. */
export const invitationBanner = still(
  375,
  310,
  rays(187, 205, 150) +
    glow(187, 215, 90, sun, 0.5) +
    faint(0.3, at(-6, 226, 1, cloud()), at(286, 214, 0.9, cloud())) +
    spot(187, 288, 130) +
    coins('150 140 34, 200 118 40, 116 128 22, 244 132 22') +
    at(140, 160, 1, envelope, 4) +
    at(34, 170, 0.5, waving) +
    at(244, 180, 0.46, cheering) +
    confetti('40 150 20, 74 128 50, 300 140 10, 338 164 -30, 350 126 40, 18 190 0'),
);

/**
 * The ends curve inwards: the top edge is 170 wide, the bottom one runs from 35 to 135. Text that
 * must stay on the ribbon at every height has those 100 to use.
 */
export const titleRibbon = still(
  170,
  36,
  shape('M0 0h170c-9 0-12 7-15 18s-8 18-20 18H35c-12 0-17-7-20-18S9 0 0 0z', fade('#FFE9A6', '#FFC95A')),
);

/**
 * All three steps of the podium end at y 260, the picture's edge. The middle one overlaps each
 * neighbour by 8 and is painted after them, so it stands in front. A changed top needs a changed
 * height as well.
 */
export const rankingHeader = still(
  375,
  260,
  sky(260) +
    rays(286, 140, 120) +
    box(218, 204, 46, 56, 6, fade('#D9ECFF', '#9CCBFF')) +
    box(310, 214, 46, 46, 6, fade('#D9ECFF', '#9CCBFF')) +
    box(256, 186, 62, 74, 6, fade(white, '#BFDDF8')) +
    at(240, 88, 0.94, cupShape) +
    coins('224 182 24, 324 190 22') +
    confetti('226 96 20, 346 84 50, 352 140 10, 216 150 -30, 268 66 40') +
    twinkles('326 66 6, 206 74 4'),
);

/**
 * The upright gift follows the two tilted ones, which puts it in front.
 */
export const giftHeader = still(
  375,
  220,
  sky(220) +
    rays(187, 150, 110) +
    glow(187, 128, 100, white, 0.75) +
    at(100, 126, 0.52, giftShape, -10) +
    at(226, 118, 0.52, giftShape, 10) +
    at(146, 90, 0.84, giftShape) +
    coins('58 136 26, 300 124 28') +
    confetti('40 110 20, 92 104 50, 274 96 10, 338 104 -30, 344 150 40, 130 96 0'),
);

export const giftListHeader = still(
  375,
  260,
  sky(260) +
    rays(280, 165, 120) +
    glow(226, 186, 60, white, 0.6) +
    at(208, 118, 0.68, lesson, -8) +
    at(196, 168, 0.72, giftShape) +
    at(272, 126, 0.46, cheering) +
    confetti('196 104 20, 338 104 50, 362 130 10, 180 190 -30') +
    twinkles('300 98 5, 176 216 4'),
);

/**
 * The icon is enlarged from 24 to about 50 and kept at opacity 0.1, so that it stays behind the
 * card's content.
 */
export const giftCard = still(
  355,
  110,
  box(0, 0, 355, 110, 10, fade(white, '#EEF7FF', 'across')) +
    faint(0.1, at(190, 56, 2.1, outline('gift', blue), -12)),
);

/**
 * The white rim is the difference between the discs' radii, 17 and 15. The icon is 20 wide, and
 * (34 - 20) / 2 gives the offset 7.
 */
export const moreMembers = still(
  34,
  34,
  disc(17, 17, 17, white) + disc(17, 17, 15, colour.ice) + at(7, 7, 20 / 24, outline('more', blue, 3.4)),
);

/**
 * The point given is the centre, not a corner. The bars of the plus reach 7 to each side of it.
 */
const vacancy = (x: number, y: number) =>
  disc(x, y, 22, white) +
  ring(x, y, 22, 1.5, '#BFDDF8') +
  stroke(`M${x - 7} ${y}h14M${x} ${y - 7}v14`, '#9CCBFF', 3);

/**
 * The vacant places lie 66 to the left and right of the middle at x 100.
 */
export const emptyTeam = still(
  200,
  150,
  oval(100, 80, 96, 66, colour.frost) +
    spot(100, 140, 44) +
    vacancy(34, 100) +
    vacancy(166, 100) +
    at(50, 22, 0.5, waving),
);

/** The upper part of a poster; its text and cover lie over it. */
const poster = (from: string, to: string, light: string, hills: string, more: string) =>
  still(
    300,
    349,
    box(0, 0, 300, 349, 0, fade(from, to)) +
      glow(252, 40, 90, light, 0.55) +
      more +
      shape('M0 250q70-44 150-8t150-20V349H0z', `${hills}66`) +
      shape('M0 292q90-34 170-4t130-8V349H0z', hills),
  );

/**
 * The hills' colour must be a hex value of six digits, because poster appends 66 to it for the
 * farther range: '#2F74EA' becomes '#2F74EA66', an opacity of 0.4. The parts in the last argument
 * are painted before the hills and so can sink behind them.
 */
export const POSTERS = {
  day: poster(
    '#3F9DF8',
    '#8FD0FF',
    white,
    '#2F74EA',
    disc(256, 42, 20, sun) + faint(0.8, at(212, 40, 0.52, cloud())),
  ),
  dusk: poster(
    '#F4683C',
    '#FFBE5C',
    sun,
    '#D9532C',
    disc(254, 46, 24, '#FFE9A6') + faint(0.35, at(226, 48, 0.6, cloud())),
  ),
  night: poster(
    '#132E54',
    '#3272C6',
    '#5C9BE6',
    '#10284A',
    shape('M262 22a22 22 0 1 0 14 34 19 19 0 0 1-14-34z', sun) +
      twinkles('212 28 4, 284 84 3, 150 16 3, 14 150 4, 288 170 4'),
  ),
};
