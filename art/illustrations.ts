/*
 * Composes still drawings by joining SVG strings for the mascot and the props around it. The order
 * of joining is the order of painting, so a later part covers an earlier one and decides whether a
 * hand shows in front of its prop or behind it. All drawings are built once, when the module
 * loads. Hand positions are in the mascot's own units: multiply by its scale and add its offset to
 * find the place in the picture.
 */
import { glow } from './marks';
import { mascot } from './mascot';
import { coinShape, giftShape } from './medals';
import {
  carton,
  clock,
  confetti,
  identityCard,
  laptop,
  lens,
  openBook,
  spot,
  twinkle,
  verdict,
} from './objects';
import { at, box, colour, disc, fade, oval, ring, still, stroke } from './shapes';

/** A soft backdrop with two bubbles and a floor shadow. */
const scene = (...parts: string[]) =>
  still(
    180,
    180,
    oval(90, 88, 82, 67, colour.frost) +
      disc(26, 37, 7.5, colour.ice) +
      disc(160, 50, 5, '#FFE3A8') +
      spot(90, 164, 58) +
      parts.join(''),
  );

/** Nothing here yet. */
export const empty = scene(
  at(20, 100, 1, carton(at(12, -84, 0.58, mascot({ face: 'sad', shadow: false })))),
  disc(52, 101, 6.5, colour.sun),
  disc(128, 101, 6.5, colour.sun),
);

/** Leaves space for a line of text below the drawing. */
export const emptyPage = still(300, 275, at(52, 14, 1.09, empty.frames.join('')));

/**
 * The right hand lands at 24 + 182 × 0.6 = 133.2 and 26 + 146 × 0.6 = 113.6, below and left of the
 * lens at 157 89. If one moves, the other has to follow.
 */
export const searching = scene(
  at(24, 26, 0.6, mascot({ face: 'sad', look: 5, shadow: false, right: [182, 146] })),
  lens(157, 89, 19),
);

/**
 * Each hand sits in a plug: the left one comes to 30 + 10 × 0.6 = 36 and 26 + 120 × 0.6 = 98,
 * close to the middle of its box. The cables come first so that the plugs cover their ends.
 */
export const offline = scene(
  stroke('M34 98C6 98 4 132 20 146s36 10 40 18M146 98c28 0 30 34 14 48s-36 10-40 18', '#8FB6E2', 4),
  at(30, 26, 0.6, mascot({ face: 'sad', shadow: false, left: [10, 120], right: [190, 120] })),
  box(26, 88, 19, 20, 6, colour.orange),
  stroke('M46 94h6M46 102h6', '#47658F', 3),
  box(135, 88, 19, 20, 6, colour.orange),
  stroke('M136 94h3M136 102h3', colour.brown, 3),
);

export const success = scene(
  confetti('22 56 20, 40 26 50, 64 14 -30, 122 18 30, 146 30 -20, 168 72 60, 14 92 10, 170 100 0'),
  at(30, 26, 0.6, mascot({ face: 'happy', left: [20, 74], right: [180, 74], shadow: false })),
  verdict(138, 140, 16, true),
);

/** A task is done, but there is no prize to celebrate. */
export const taskDone = scene(
  at(26, 26, 0.6, mascot({ face: 'happy', left: [20, 78], shadow: false })),
  verdict(142, 128, 20, true),
);

export const pending = scene(
  at(24, 26, 0.6, mascot({ shadow: false, look: 4, right: [182, 118] })),
  clock(148, 92, 23),
);

export const failure = scene(
  at(20, 26, 0.6, mascot({ face: 'sad', shadow: false, right: [176, 152] })),
  at(108, 100, 0.62, identityCard('front')),
  verdict(166, 138, 11, false),
);

/** The reward is on its way. */
export const rewardSoon = still(
  241,
  175,
  oval(120, 84, 92, 70, colour.frost) +
    spot(118, 166, 66) +
    at(60, 28, 0.6, mascot({ shadow: false, face: 'happy', right: [186, 100], left: [18, 148] })) +
    clock(186, 84, 23) +
    at(28, 116, 0.46, coinShape()) +
    at(54, 132, 0.34, coinShape()),
);

export const working = still(
  127,
  172,
  at(4, 16, 0.6, mascot({ face: 'happy', left: [32, 176], right: [168, 176], shadow: false })) +
    at(12, 110, 1, laptop) +
    twinkle(108, 24, 11, colour.sun) +
    twinkle(17, 40, 7),
);

export const reader = still(
  145,
  105,
  disc(73, 76, 72, '#FFFFFF2E') +
    at(11, 0, 0.62, mascot({ face: 'happy', shadow: false, left: [30, 152], right: [170, 152] })) +
    at(34, 74, 0.86, openBook),
);

/**
 * The glow goes first to lie behind the gift; its radius of 60 just touches the top and bottom of
 * the picture.
 */
export const present = still(
  160,
  120,
  glow(80, 60, 60, colour.sun, 0.45) +
    confetti('20 30 20, 24 80 50, 132 16 10, 146 64 -30, 138 100 40, 10 56 0') +
    at(31, 10, 0.98, giftShape),
);

/**
 * The disc reaches all four edges and leaves the corners unpainted.
 */
export const identityDisc = still(
  200,
  200,
  disc(100, 100, 100, fade('#E4F3FF', '#BFE0FF')) +
    ring(100, 100, 88, 2, '#FFFFFFAA') +
    spot(84, 178, 46) +
    at(24, 36, 0.63, mascot({ face: 'happy', left: [20, 78], right: [178, 150], shadow: false })) +
    at(112, 112, 0.7, identityCard('front')),
);
