/*
 * Composes small illustrations as strings of SVG elements. Joining the strings is also the
 * painting order: what comes later covers what came before, which is how the contents of a carton
 * end up behind its front. Drawings without parameters are constants built while the module loads,
 * so `playSign` has to stand above the screen that uses it. They keep their own coordinates, and a
 * caller moves or scales them with `at`. The strings are fragments: a `fade` in them is a mere
 * reference until `svg` wraps the finished body and writes the gradient's definition.
 */
import { at, box, colour, disc, fade, faint, oval, places, ring, shape, starPath, stroke } from './shapes';

/** 100 by 50. */
export const cloud = (paint: string = colour.white) =>
  shape('M18 50a15 15 0 0 1 0-30 24 24 0 0 1 45-8 17 17 0 0 1 20 13 12.5 12.5 0 0 1 0 25z', paint);

/** A play sign on a disc, centred on 0 0. */
export const playSign = (r: number, ground: string = colour.white, paint: string = colour.amber) =>
  disc(0, 0, r, ground) +
  at(
    0,
    0,
    r / 20,
    `<path d="M-5-8.5v17L9 0z" fill="${paint}" stroke="${paint}" stroke-width="3" stroke-linejoin="round"/>`,
  );

/** A screen that plays a lesson, 160 by 104. */
export const lesson =
  box(0, 0, 160, 104, 12, colour.navy) +
  box(6, 6, 148, 92, 7, fade('#6CC6FF', '#2F74EA')) +
  shape('M6 74c30-16 50-2 74-8s44-16 74-4v29a7 7 0 0 1-7 7H13a7 7 0 0 1-7-7z', '#FFFFFF2E') +
  at(80, 48, 1, playSign(21)) +
  box(18, 84, 124, 5, 2.5, '#FFFFFF66') +
  box(18, 84, 52, 5, 2.5, colour.sun) +
  disc(70, 86.5, 5, colour.white);

/** 40 by 86. */
export const extinguisher =
  stroke('M20 14c-16-4-18 10-16 30', '#3B4F6E', 4) +
  box(14, 4, 20, 6, 3, '#3B4F6E') +
  box(16, 8, 9, 12, 2, '#3B4F6E') +
  shape('M8 34c0-10 6-16 13-16s13 6 13 16v46c0 4-2 6-6 6H14c-4 0-6-2-6-6z', fade('#FF9A5E', '#F4683C')) +
  box(8, 44, 26, 18, 0, '#FFF3E6') +
  disc(21, 53, 5, colour.orange);

/** 50 by 90. */
export const plant =
  stroke('M25 66V26', '#2F8FD8', 3) +
  shape('M25 44C8 44 2 32 3 20c14 0 22 10 22 24z', '#5CBBFA') +
  shape('M25 36c0-16 8-26 21-27 2 15-7 27-21 27z', '#3E9BF0') +
  shape('M25 58c2-12 10-18 21-17 0 11-8 18-21 17z', '#7CCBFF') +
  shape('M9 62h32l-4 24c0 2-2 4-4 4H17c-2 0-4-2-4-4z', fade('#FFD98C', '#FFB433'));

/** An open book seen from the front, 90 by 56. */
export const openBook =
  shape(
    'M45 12C33 2 17 0 2 3v45c15-3 31-1 43 8 12-9 28-11 43-8V3C73 0 57 2 45 12z',
    fade('#FFC95A', '#FF9F2E'),
  ) +
  shape('M45 10C34 2 20 1 7 3v38c13-2 27-1 38 8z', colour.white) +
  shape('M45 10C56 2 70 1 83 3v38c-13-2-27-1-38 8z', '#EAF4FF') +
  stroke('M14 13c8 0 16 1 23 5M14 22c8 0 16 1 23 5M53 18c7-4 15-5 23-5M53 27c7-4 15-5 23-5', '#B9D6F2', 2.5);

/** Answers to a question, one of them right; 150 by 116. */
export const quiz =
  box(0, 4, 150, 116, 14, '#21406F1F') +
  box(0, 0, 150, 116, 14, colour.white) +
  box(16, 16, 84, 8, 4, '#BFD6EE') +
  answer(36, '#EAF5FF', '#C9DFF5', '') +
  answer(
    60,
    fade('#57BDFF', '#3B86EE', 'across'),
    colour.white,
    stroke('M23.5 69.5l3 3 5.5-6', colour.blue, 2.5),
  ) +
  answer(84, '#EAF5FF', '#C9DFF5', '');

/**
 * One row of the quiz, with `y` as its top: at 36 the pill reaches from 36 to 55, the disc is
 * centred on 45.5 and the bar begins at 42.5. Rows 24 apart therefore leave gaps of 5. `tick` is
 * not shifted by `y`; the one passed for row 60 is already drawn around 69.5, so moving that row
 * means changing its path too. This must stay a function declaration, since `quiz` calls it above,
 * while the module loads, and a `const` would not be ready yet.
 */
function answer(y: number, ground: string, paint: string, tick: string) {
  return (
    box(14, y, 122, 19, 9.5, ground) +
    disc(27.5, y + 9.5, 6, paint) +
    box(42, y + 6.5, 62, 6, 3, paint) +
    tick
  );
}

/** 40 by 190. */
export const trafficLight =
  box(17, 80, 7, 110, 3, '#5B7BA8') +
  box(8, 184, 25, 6, 3, '#47658F') +
  box(3, 0, 34, 88, 12, fade('#35517D', '#21406F')) +
  disc(20, 18, 10, '#F0796B') +
  disc(20, 44, 10, '#FFC95A') +
  disc(20, 70, 10, '#5FD79A') +
  faint(0.4, disc(17, 67, 3, colour.white));

/** 40 by 46. */
export const cone =
  shape('M16 4c1-4 7-4 8 0l10 34H6z', colour.orange) +
  shape('M12.5 16h15l2.7 9H9.8z', colour.white) +
  box(0, 38, 40, 7, 3.5, '#F07A22');

/** Flying upwards, 100 by 190. */
export const rocket =
  shape('M36 138c-6 22 4 36 14 50 10-14 20-28 14-50z', fade('#FFD35C', '#FF913000')) +
  shape('M41 138c-3 14 2 22 9 32 7-10 12-18 9-32z', colour.white) +
  shape('M26 84C8 96 2 114 6 136l24-14zM74 84c18 12 24 30 20 52l-24-14z', fade('#FFC95A', '#FF9130')) +
  shape(
    'M50 2c22 18 30 42 30 68 0 24-6 46-14 62H34c-8-16-14-38-14-62C20 44 28 20 50 2z',
    fade('#FFFFFF', '#D5E8FC'),
  ) +
  shape('M50 2c10 8 17 18 22 29H28C33 20 40 10 50 2z', fade('#57BDFF', '#2F74EA')) +
  shape('M50 2c22 18 30 42 30 68 0 24-6 46-14 62H56c8-30 10-90-6-130z', '#2F74EA1F') +
  disc(50, 66, 17, colour.blue) +
  disc(50, 66, 12, '#DDF0FF') +
  at(50, 66, 0.45, playSign(18, '#DDF0FF')) +
  box(33, 126, 34, 9, 3, colour.blue);

/** An open carton: `inside` is drawn between back and front. 140 wide, its edge at y 0. */
export const carton = (inside: string) =>
  shape('M20 0h100l-6 30H26z', '#2E6BC9') +
  inside +
  shape('M18 0h104v56c0 5-3 8-8 8H26c-5 0-8-3-8-8z', fade('#8AD2FF', '#55A6FB')) +
  shape('M18 0 0 20l14 8 12-28zM122 0l18 20-14 8-12-28z', '#B5E1FF') +
  box(57, 0, 26, 20, 0, '#FFFFFF66');

/** 96 by 62, the side with the portrait or the other one. */
export const identityCard = (side: 'front' | 'back') =>
  box(0, 0, 96, 62, 6, fade('#E4F2FF', '#BFE0FF', 'slant')) +
  (side === 'front'
    ? box(10, 14, 34, 5, 2.5, '#7FB8F0') +
      box(10, 25, 26, 5, 2.5, '#A9D0F6') +
      box(10, 36, 30, 5, 2.5, '#A9D0F6') +
      box(10, 49, 60, 5, 2.5, '#7FB8F0') +
      box(60, 10, 26, 32, 3, '#FFFFFFB0') +
      disc(73, 21, 6, colour.blue) +
      shape('M62 42c1-9 5-13 11-13s10 4 11 13z', colour.blue)
    : disc(20, 20, 11, colour.amber) +
      at(20, 20, 0.5, playSign(12, '#FFE3A8', colour.orange)) +
      box(40, 12, 44, 6, 3, '#7FB8F0') +
      box(40, 23, 32, 5, 2.5, '#A9D0F6') +
      box(14, 42, 68, 5, 2.5, '#A9D0F6') +
      box(14, 51, 48, 5, 2.5, '#A9D0F6'));

/**
 * Measured in parts of the outer radius `r` around the centre. With r 50 at 0 0 the white face has
 * radius 40, which leaves a rim of 10, and the hands are a single line from 0 -24 to the centre
 * and on to 18 10, 6.5 thick. That reads as about four o'clock. One path instead of two gives the
 * hands a round joint in the middle.
 */
export const clock = (x: number, y: number, r: number) =>
  disc(x, y, r, colour.amber) +
  disc(x, y, r * 0.8, colour.white) +
  stroke(`M${x} ${y - r * 0.48}V${y}L${x + r * 0.36} ${y + r * 0.2}`, colour.navy, r * 0.13);

/** A magnifier with the hand that holds it. */
export const lens = (x: number, y: number, r: number) =>
  stroke(`M${x - r * 0.75} ${y + r * 0.75}l${-r * 0.8} ${r * 0.8}`, colour.orange, r * 0.36) +
  disc(x - r * 1.25, y + r * 1.25, r * 0.32, colour.sun) +
  disc(x, y, r, '#FFFFFFB3') +
  ring(x, y, r, r * 0.24, colour.blue) +
  stroke(
    `M${x - r * 0.5} ${y - r * 0.1}a${r * 0.5} ${r * 0.5} 0 0 1 ${r * 0.4}-${r * 0.4}`,
    colour.white,
    r * 0.16,
  );

/** Small coloured bits in the air. */
export const confetti = (bits: string) =>
  places(bits)
    .map(([x, y, turn], index) =>
      index % 3
        ? at(x, y, 1, box(-4, -2, 8, 4, 1.5, index % 3 === 1 ? colour.white : '#9AD4FF'), turn)
        : disc(x, y, 2.6, colour.sun),
    )
    .join('');

/**
 * A flat shadow centred on the point: the height follows from the width, so rx 100 gives ry 13.
 * The last two digits of the colour are its opacity, 0x24 of 255 or about 14%, so the ground shows
 * through and overlapping spots get darker.
 */
export const spot = (x: number, y: number, rx: number) => oval(x, y, rx, rx * 0.13, '#21406F24');

/**
 * A star with four points. `size` is the distance from the centre to a tip, so size 10 spans 20 in
 * both directions. The notches lie on the diagonals at 0.28 of that, 2.8 from the centre, which
 * makes the points thin. `paint` becomes a fill, so a `fade` works as well as a plain colour.
 */
export const twinkle = (x: number, y: number, size: number, paint: string = colour.white) =>
  shape(starPath(x, y, size, 0.28, 4), paint);

/** A small seal on the corner of a picture. */
export const verdict = (x: number, y: number, r: number, right: boolean) =>
  disc(x, y, r * 1.2, colour.white) +
  disc(x, y, r, right ? fade('#5FDC9B', '#2DBE6C') : colour.red) +
  at(x, y, r / 12, stroke(right ? 'M-5.5 0l4 4.4 7-8' : 'M-4-4l8 8M4-4l-8 8', colour.white, 3));

/** Seen from behind, 104 by 52. */
export const laptop =
  box(16, 0, 72, 46, 6, fade('#FFFFFF', '#D5E8FC')) +
  at(52, 22, 0.5, playSign(18, colour.blue, colour.white)) +
  box(0, 43, 104, 9, 4.5, '#BFDDF8');
