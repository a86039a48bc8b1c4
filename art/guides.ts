/*
 * Paints tall illustrated pages, each a still picture that page makes from a vertical gradient and
 * a list of SVG fragments. Larger scenery such as home, school and site is composed once as a
 * string in page coordinates, while imported figures are placed and scaled with at. The order of
 * the fragments is the depth of the scene: later ones cover earlier ones. The three guide pages
 * lay whiteFooter over the lower end of their scenery and add the mascot after it, so that it
 * stands in front.
 */
import { filled, type Icon } from './icons';
import { glow } from './marks';
import { mascot } from './mascot';
import { coinShape, cupShape, giftShape, medalShape } from './medals';
import { cloud, cone, confetti, extinguisher, lesson, openBook, plant, quiz, trafficLight } from './objects';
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
  shape,
  starPath,
  still,
  stroke,
} from './shapes';

/**
 * Half of it, 187.5, is the axis of home and of the large discs in town. Several paths carry 375
 * as a literal and do not follow this constant.
 */
const width = 375;
/**
 * Other places repeat this as plain numbers and must change with it: whiteFooter ends at 602 + 210
 * = 812, tower subtracts its top from 812, and the last box of town runs from 440 for 372.
 */
const height = 812;

/** The lower quarter stays white: the page dots and a button go there. */
const whiteFooter = shape(`M0 616c70-22 130-20 200-6s120 10 175-8v210H0z`, colour.white);

const page = (top: string, bottom: string, ...parts: string[]) =>
  still(width, height, box(0, 0, width, height, 0, fade(top, bottom)) + parts.join(''));

/**
 * The chimney goes first so that the roof, drawn later, hides its foot. The floor starts at 548
 * and is 48 high, which brings it to 596, the lower edge of the inner wall (274 + 322).
 */
const home =
  // roof and walls
  box(272, 172, 30, 70, 4, '#2B66CF') +
  box(267, 166, 40, 12, 5, '#FFC95A') +
  box(46, 262, 283, 342, 8, colour.white) +
  box(58, 274, 259, 322, 4, fade('#F1F9FF', '#CFE8FF')) +
  shape('M176 146q11.5-8 23 0L356 262c10 8 6 20-6 20H25c-12 0-16-12-6-20z', fade('#4F9CF8', '#2F6FE0')) +
  faint(0.16, shape('M187.5 142q6 0 11.5 4L356 262c10 8 6 20-6 20H187.5z', colour.navy)) +
  disc(187.5, 218, 25, colour.white) +
  disc(187.5, 218, 19, '#FFE08A') +
  stroke('M187.5 199v38M168.5 218h38', colour.white, 4) +
  // the alarm under the ceiling
  stroke('M262 312c6 6 18 6 24 0M256 320c10 10 26 10 36 0', colour.orange, 3) +
  box(254, 282, 40, 11, 3, '#A9C6E4') +
  shape('M260 293h28l-4 9h-20z', '#C4DAF0') +
  disc(274, 297, 2.5, colour.orange) +
  // floor and furniture
  shape('M58 548h259v48H58z', '#FFE2B0') +
  shape('M58 548h259v6H58z', '#FFD08A') +
  at(74, 322, 1, lesson) +
  box(76, 492, 100, 58, 6, colour.white) +
  box(76, 492, 100, 8, 4, '#BFDDF8') +
  box(84, 508, 84, 15, 3, '#E6F2FD') +
  box(84, 528, 84, 15, 3, '#E6F2FD') +
  disc(126, 515.5, 2, colour.blue) +
  disc(126, 535.5, 2, colour.blue) +
  at(82, 434, 0.66, plant) +
  at(130, 440, 0.62, extinguisher);

/**
 * The icon's grid of 24 is scaled by r / 20, which makes it 1.2 r wide, and the offset of 0.6 r
 * centres it: for r = 25 it is 30 wide and starts 15 left of the centre. The paper is white like
 * the disc, so the details look cut out.
 */
const topic = (x: number, y: number, r: number, icon: Icon, paint: string) =>
  disc(x, y + 3, r, '#21406F1A') +
  disc(x, y, r, colour.white) +
  at(x - r * 0.6, y - r * 0.6, r / 20, filled(icon, paint, colour.white));

export const guideHome = page(
  '#4DB0FF',
  '#D9EEFF',
  glow(290, 120, 150, '#FFFFFF', 0.5),
  disc(312, 108, 30, '#FFE08A'),
  at(20, 66, 0.95, cloud('#FFFFFFCC')),
  at(228, 60, 0.55, cloud('#FFFFFF88')),
  at(296, 128, 0.7, cloud('#FFFFFFE6')),
  shape('M0 540c60-60 110-50 170-20s130 10 205-50v240H0z', '#A9D8FF'),
  home,
  oval(20, 606, 46, 36, '#6CBDF8'),
  oval(56, 614, 34, 26, '#8CCEFC'),
  oval(360, 606, 40, 42, '#6CBDF8'),
  topic(62, 206, 25, 'flame', colour.orange),
  topic(116, 156, 18, 'lock', colour.blue),
  topic(330, 222, 22, 'shield', colour.blue),
  whiteFooter,
  at(176, 392, 0.93, mascot({ left: [24, 62], right: [176, 168], face: 'happy', look: -5 })),
);

/**
 * Two rows of three windows. The paler strip starts 18 down and is 12 high, so it ends flush with
 * the window's height of 30.
 */
const school =
  box(22, 330, 166, 220, 6, fade('#FFFFFF', '#E3F1FF')) +
  shape('M14 334 105 270l91 64z', fade('#4F9CF8', '#2F6FE0')) +
  disc(105, 312, 13, colour.white) +
  stroke('M105 304v8l5 4', colour.navy, 2.5) +
  [38, 84, 130]
    .flatMap((x) =>
      [352, 400].map((y) => box(x, y, 40, 30, 4, '#9ED3FF') + box(x, y + 18, 40, 12, 3, '#C4E4FF')),
    )
    .join('');

/**
 * The two panels fill gaps between rails and posts, all 7 thick: the first starts at 243 = 236 + 7
 * and ends at 290, where the next post begins. Moving a post or rail means moving the panels too.
 */
const site =
  [404, 452, 500].map((y) => box(236, y, 118, 7, 2, '#6E95C9')).join('') +
  [236, 290, 347].map((x) => box(x, 404, 7, 150, 2, '#6E95C9')).join('') +
  box(243, 459, 47, 41, 0, '#BFDDF8') +
  box(297, 507, 50, 41, 0, '#BFDDF8') +
  stroke('M318 404V292M330 404V292M318 404l12-16-12-16 12-16-12-16 12-16-12-16 12-16', colour.amber, 3.5) +
  stroke('M262 292h102M262 292l62-24 40 24M324 268v24', colour.amber, 3.5) +
  box(344, 292, 18, 16, 3, '#5B7BA8') +
  stroke('M276 292v38', '#5B7BA8', 2.5) +
  box(262, 330, 28, 18, 3, colour.orange);

/**
 * The road begins at 540 and follows school and site, whose feet reach 550 and 554, so it covers
 * them. The stripes widen from 20 to 26 and fan out towards the viewer: the first runs from 82–102
 * to 70–96, the last from 272–292 to 280–306.
 */
export const guideRoad = page(
  '#6BC1FF',
  '#E4F3FF',
  at(14, 70, 0.8, cloud('#FFFFFFAA')),
  at(290, 92, 0.75, cloud('#FFFFFFCC')),
  places('0 400 44, 60 360 50, 176 340 46, 214 390 44, 296 350 40, 340 410 40')
    .map(([x, y, size]) => box(x, y, size, 200, 4, '#A9D8FF80'))
    .join(''),
  school,
  site,
  shape('M0 540h375v100H0z', '#8FB2DC'),
  shape('M0 540h375v9H0z', '#DCE9F6'),
  [0, 1, 2, 3, 4, 5]
    .map((index) => shape(`M${82 + index * 38} 556h20l${(index - 2.5) * 4 + 4} 70h-26z`, colour.white))
    .join(''),
  at(14, 396, 0.98, trafficLight),
  at(318, 560, 0.95, cone),
  whiteFooter,
  at(186, 96, 0.9, faint(0.75, quiz), 8),
  at(84, 112, 1.12, quiz, -4),
  at(84, 366, 1.03, mascot({ left: [20, 78], right: [168, 166], face: 'happy' })),
  at(220, 506, 0.72, openBook, -8),
);

/**
 * The cap juts out by 5 on both sides and starts 5 above y, so things standing on the step need y
 * - 5 as their ground.
 */
const step = (x: number, y: number, w: number, h: number) =>
  box(x, y, w, h, 8, fade('#FFFFFF', '#BFDDF8')) +
  box(x - 5, y - 5, w + 10, 16, 8, colour.white) +
  box(x - 5, y + 5, w + 10, 6, 3, '#CFE4F8');

/**
 * Position and size; the size is a percentage, so 42 becomes a scale of 0.42.
 */
const coins = places(
  '40 110 42, 300 84 50, 72 252 34, 322 236 38, 22 360 40, 250 150 26, 104 168 26, 330 372 30',
);

/**
 * The middle step is drawn after the outer two because it overlaps both by 12 (118 to 130 and 246
 * to 258). The star has a stroke in its own colour with round joins, which softens its points.
 */
export const guideReward = page(
  '#2F7DF0',
  '#A9DAFF',
  shape(beams(187, 330, 620, 16), '#FFFFFF17'),
  glow(187, 320, 230, '#FFFFFF', 0.65),
  confetti(
    '60 80 20, 130 96 50, 250 66 -30, 340 170 40, 30 210 -40, 90 330 25, 292 300 60, 354 300 -15, 150 140 70, 226 118 15, 46 300 0, 280 196 35',
  ),
  coins.map(([x, y, size], index) => at(x, y, size / 100, coinShape(), index % 2 ? 16 : -14)).join(''),
  step(26, 540, 104, 100),
  step(246, 548, 104, 100),
  step(118, 494, 140, 150),
  `<path d="${starPath(188, 556, 22)}" fill="${colour.sun}" stroke="${colour.sun}" stroke-width="6" stroke-linejoin="round"/>`,
  at(38, 436, 0.82, medalShape()),
  at(256, 458, 0.86, giftShape),
  whiteFooter,
  at(140, 174, 0.96, cupShape),
  at(89, 276, 0.98, mascot({ left: [62, 4], right: [138, 4], face: 'happy', shadow: false })),
);

/**
 * The triples are column, row and whether the window is lit; unlit ones are dropped, not drawn
 * dark. The three columns spread with the width and keep 8 free at both edges: with 62 they start
 * at 8, 28 and 48, and the last ends at 54.
 */
const tower = (x: number, top: number, wide: number, paint: string) =>
  box(x, top, wide, 812 - top, 3, paint) +
  places('0 0 1, 0 1 0, 0 2 1, 1 0 1, 1 2 1, 1 3 0, 2 1 1, 2 2 0, 2 3 1, 0 4 1, 1 4 0, 2 5 1')
    .filter(([, , lit]) => lit)
    .map(([column, row]) => box(x + 8 + (column * (wide - 22)) / 2, top + 14 + row * 22, 6, 9, 1, '#FFD98A'))
    .join('');

/** A town at night, guarded by the shield: the login page's background. */
export const town = page(
  '#0C2144',
  '#2A69C4',
  faint(
    0.9,
    places('40 90 1.2, 96 150 1.6, 150 70 1.2, 228 120 1.2, 330 70 1.6, 352 190 1.2, 24 250 1.6, 300 260 1.2')
      .map(([x, y, r]) => disc(x, y, r, colour.white))
      .join(''),
  ),
  '<path d="M314.9 102.9A26 26 0 1 1 285 140.2A24 24 0 0 0 314.9 102.9Z" fill="#FFE9B8"/>',
  disc(187.5, 250, 190, '#FFFFFF0A'),
  disc(187.5, 250, 130, '#FFFFFF0A'),
  faint(0.55, tower(6, 470, 62, '#1B4686') + tower(150, 440, 70, '#1B4686') + tower(300, 456, 60, '#1B4686')),
  tower(62, 510, 74, '#163A72') + tower(228, 500, 66, '#163A72') + tower(318, 540, 70, '#163A72'),
  box(0, 440, width, 372, 0, fade('#0C214400', '#0C2144F2')),
);
