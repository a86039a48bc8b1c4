/*
 * Draws the little guard from back to front: shadow, legs, arms, shield, face, helmet, badge. The
 * pose is the only input, and the result is an SVG string that callers place and scale themselves.
 * Helmet and badge are constants declared under the function that uses them, so it must not be
 * called before this module has finished loading.
 */
import { at, colour, disc, fade, faint, oval, shape, stroke } from './shapes';

type Point = [number, number];

type Pose = {
  /** Hand positions; the body spans x 40 to 160, the feet are at y 226. */
  left?: Point;
  right?: Point;
  /**
   * Picks the entry of the same name in eyes, which draws the mouth as well.
   */
  face?: 'open' | 'happy' | 'sad';
  /**
   * Shifts eyes and mouth sideways, to the right when positive; the cheeks stay where they are.
   */
  look?: number;
  helmet?: boolean;
  shadow?: boolean;
};

const eyes = {
  open: (look: number) =>
    oval(82 + look, 110, 6, 8, colour.navy) +
    oval(118 + look, 110, 6, 8, colour.navy) +
    disc(84 + look, 107, 2.2, colour.white) +
    disc(120 + look, 107, 2.2, colour.white) +
    stroke(`M${92 + look} 124q8 7 16 0`, colour.navy, 3.5),
  happy: (look: number) =>
    stroke(`M${75 + look} 112q7-10 14 0M${111 + look} 112q7-10 14 0`, colour.navy, 4) +
    shape(`M${90 + look} 120h20c0 13-20 13-20 0z`, colour.navy),
  sad: (look: number) =>
    oval(82 + look, 112, 5, 6.5, colour.navy) +
    oval(118 + look, 112, 5, 6.5, colour.navy) +
    stroke(`M${74 + look} 100l11-3M${126 + look} 100l-11-3M${93 + look} 128q7-6 14 0`, colour.navy, 3.5),
};

/**
 * Arms are painted before the shield, so a hand placed inside the body disappears behind it.
 */
function arm([shoulderX, shoulderY]: Point, [x, y]: Point) {
  const outwards = shoulderX < 100 ? -14 : 14;
  // For the default left hand, the middle between 52 140 and 26 160 is 39 150; pushed outwards and
  // down, the control point becomes 25 162, which bends the elbow.
  const bend = `${(shoulderX + x) / 2 + outwards} ${(shoulderY + y) / 2 + 12}`;
  return stroke(`M${shoulderX} ${shoulderY}Q${bend} ${x} ${y}`, '#3B86EE', 14) + disc(x, y, 10.5, colour.sun);
}

/** The little guard: a shield with a face, in a yellow helmet; 200 by 236. */
export function mascot({
  left = [26, 160],
  right = [174, 160],
  face = 'open',
  look = 0,
  helmet = true,
  shadow = true,
}: Pose = {}) {
  return (
    (shadow ? oval(100, 228, 52, 7, '#21406F26') : '') +
    stroke('M82 180v38M118 180v38', '#2F6FE0', 15) +
    shape('M62 228c0-10 8-14 16-14s12 5 12 14zM138 228c0-10-8-14-16-14s-12 5-12 14z', colour.navy) +
    arm([52, 140], left) +
    arm([148, 140], right) +
    shape(
      'M100 58c18 10 36 14 56 15 4 0 6 2 6 6v52c0 36-22 58-57 73-3 1.5-7 1.5-10 0-35-15-57-37-57-73V79c0-4 2-6 6-6 20-1 38-5 56-15z',
      fade('#6CC6FF', '#3580F0'),
    ) +
    faint(0.22, shape('M100 58c18 10 36 14 56 15 4 0 6 2 6 6v52c0 36-22 58-57 73-2 1-3 1-5 1z', '#1F5FD0')) +
    shape(
      'M72 86h56c12 0 20 8 20 20v10c0 14-9 24-22 24H74c-13 0-22-10-22-24v-10c0-12 8-20 20-20z',
      colour.white,
    ) +
    disc(66, 124, 6, '#FFB43355') +
    disc(134, 124, 6, '#FFB43355') +
    eyes[face](look) +
    (helmet ? hat : '') +
    at(88, 152, 0.24, badge)
  );
}

const badge = disc(50, 50, 50, '#FFFFFF') + shape('M38 28v44l36-22z', colour.amber);

/**
 * The brim ends at y 84, just above the face panel that starts at 86.
 */
const hat =
  shape('M46 76c-2-38 20-60 54-60s56 22 54 60z', fade('#FFE07A', '#FFB02E')) +
  shape('M88 76V20c0-8 24-8 24 0v56z', '#FFE9A6') +
  shape('M42 70h116c6 0 9 3 9 7s-3 7-9 7H42c-6 0-9-3-9-7s3-7 9-7z', fade('#FFB433', '#FF9A26'));
