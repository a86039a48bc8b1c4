/*
 * Describes shop pictures as text, one drawing command to a line, and draws nothing itself.
 * `front` supplies the shared street, wall and awning, and the table fills in a colour, a sign and
 * a window; the workshop is written out in full instead. An entry pairs a word such as 'day' with
 * its text, and its key is the name to look it up by.
 */
import type { covers } from './scenes';

/**
 * Eight awning flaps, 40 wide, run from x 185 to 505, centred on 345, the middle of 690. The arc's
 * radius of 20 is half a flap, so it closes as a half circle. Even flaps take the colour, odd ones
 * are white.
 */
const stripes = (colour: string) =>
  Array.from(
    { length: 8 },
    (_, index) => `area ${index % 2 ? 'white' : colour} M${185 + index * 40} 122h40v30a20 20 0 0 1-40 0Z`,
  ).join('\n');

/** A shop with an awning. Its sign and its window are centred, so that a square crop keeps them. */
const front = (colour: string, sign: string, window: string) => `
  stage
  skyline
  tree 104 330 1.3
  tree 592 326 1.05
  box 197 110 296 220 white
  box 217 150 256 180 pale 6
  box 205 58 280 66 ${colour} 12
  line white 7 M232 91H286M404 91H458
  dot 345 78 42 white
  ${sign}
  ${stripes(colour)}
  box 181 326 328 12 deep 4
  ${window}`;

/**
 * `x` is the middle and 326 the ground. The parts count upwards from the foot in negative y, so at
 * size 0.8 the body is 76.8 high and still stands on the ground. The text begins with a line
 * break, which lets calls be joined with `+`.
 */
const extinguisher = (x: number, size: number) => `
  at ${x} 326 ${size}
    line navy 7 M-4-112Q-40-112-38-56
    box -24 -96 48 96 ember 14
    box -10 -114 20 22 navy 4
    line navy 6 M6-112 30-122
    box -15 -66 30 32 white 5
  end`;

/** Pictures of the local services' shops, 690 x 388. */
export const stores: typeof covers = {
  car: ['day', front('deep', 'wheel 345 78 1.45', 'car 345 324 1.25 warm')],
  fire: [
    'warm',
    front(
      'ember',
      'flame 345 106 .52',
      extinguisher(274, 0.8) + extinguisher(348, 1.1) + extinguisher(422, 0.8),
    ),
  ],
  bike: [
    'day',
    front(
      'warm',
      'area warm M353 48 326 84H343L337 108 364 72H347Z',
      `line navy 9 M250 290a33 33 0 1 0 66 0a33 33 0 1 0-66 0M374 290a33 33 0 1 0 66 0a33 33 0 1 0-66 0
      line blue 9 M283 290 320 236H390L340 290ZM340 290 314 220M407 290 384 212
      line navy 9 M300 218H330M370 208H398
      box 326 244 40 18 warm 5`,
    ),
  ],
  aid: [
    'deep',
    front(
      'sky',
      'area ember M345 106C292 72 326 38 345 64 364 38 398 72 345 106Z',
      `woman 276 326 .82 sky
      line navy 8 M362 244V226H402V244
      box 322 242 120 84 warm 12
      line white 14 M382 264V304M362 284H402`,
    ),
  ],
  workshop: [
    'day',
    `stage
    box 150 120 20 214 deep 5
    box 440 120 20 214 deep 5
    box 150 236 310 14 navy 5
    car 305 232 1.4 warm
    wheel 250 312 1.2
    wheel 304 312 1.2
    waving 548 344 1.2 blue
    cap 548 344 1.2`,
  ],
};
