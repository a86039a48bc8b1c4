/*
 * Draws the pictures for group buying and bargaining: a floating button, an open seat, an empty
 * state, a title ornament and a card. seat is drawn on a square of 40 around its centre at 20, 20
 * and is used at two scales, 1.3 for the seat alone, which makes 52, and 0.9 in noGroups.
 * coinShape likewise appears at several scales.
 */
import { glow } from '../marks';
import { coinShape } from '../medals';
import { confetti, spot, twinkle } from '../objects';
import { at, box, colour, disc, fade, ring, shape, still, stroke } from '../shapes';

/** The floating button of a package page; its words go on the ribbon. */
export const redPacket = still(
  60,
  64,
  at(
    16,
    0,
    1,
    box(0, 0, 36, 48, 6, fade('#FF8556', '#F5432F')) +
      shape('M0 6a6 6 0 0 1 6-6h24a6 6 0 0 1 6 6v8q-18 13-36 0z', '#FF9C6B') +
      at(10, 12, 0.16, coinShape()),
    8,
  ) +
    at(2, 29, 0.18, coinShape()) +
    twinkle(7, 13, 5, colour.sun) +
    box(0, 44, 60, 20, 10, fade(colour.orange, colour.money, 'across')),
);

/** 40 wide. */
const seat = (paint: string) =>
  `<circle cx="20" cy="20" r="19.2" fill="#FFFFFF" stroke="${paint}" stroke-width="1.2" stroke-dasharray="3.4 2.6"/>` +
  stroke('M15.5 16.5a4.5 4.5 0 1 1 6.7 3.9c-1.5.9-2.2 1.6-2.2 3.1', paint, 2) +
  disc(20, 28, 1.3, paint);

/** The place of a group's missing member. */
export const emptySeat = still(52, 52, at(0, 0, 1.3, seat(colour.pale)));

/**
 * The seat takes the place of the second person's head. At 0.9 its centre lands on 126, 50, above
 * the middle of the pale shoulders, which run from 98 to 154, and level with the first head. That
 * head and its hair share the centre 60, 50 and the radius 18, so they have to move together.
 */
export const noGroups = still(
  180,
  130,
  disc(90, 64, 58, fade(colour.ice, '#EFF7FF00')) +
    spot(90, 114, 72) +
    shape('M30 112c0-26 12-40 30-40s30 14 30 40z', fade(colour.sky, colour.deep)) +
    disc(60, 50, 18, '#FFD9B8') +
    shape('M42 50a18 18 0 0 1 36 0q-16-1-23-9q-4 7-13 9z', colour.navy) +
    disc(54, 54, 1.6, colour.navy) +
    disc(67, 54, 1.6, colour.navy) +
    stroke('M57 60q3.5 3 7 0', colour.navy, 1.4) +
    shape('M98 112c0-26 11-40 28-40s28 14 28 40z', colour.ice) +
    at(108, 32, 0.9, seat(colour.blue)) +
    twinkle(94, 26, 6, colour.amber) +
    twinkle(160, 56, 4, colour.sun),
);

/** Left of a title; mirror it for the right. */
export const ornament = still(
  32,
  10,
  box(0, 4.3, 22, 1.4, 0.7, fade('#FF5E2C00', colour.money, 'across')) +
    shape('M27 1l4 4-4 4-4-4z', colour.money),
);

/**
 * The handle is centred on x 0, with the head near the origin, and bargainCard tilts the whole
 * axe. The head is painted over the handle between y 2 and 24. The final stroke repeats the
 * blade's outer curve from -32, 38 to -32, -12, so a change to that curve must be made in both
 * paths.
 */
const axe =
  box(-4, -6, 8, 84, 4, fade('#C98A4B', colour.brown)) +
  shape('M8 2v22H-8q-12 2-24 14q-12-25 0-50q12 12 24 14z', fade(colour.white, '#B9CBE2', 'across')) +
  stroke('M-32 38q-12-25 0-50', colour.blue, 2.5);

/** An axe over a price tag; the texts go on the white part. */
export const bargainCard = still(
  280,
  320,
  box(0, 0, 280, 320, 14, colour.white) +
    shape('M0 14A14 14 0 0 1 14 0h252a14 14 0 0 1 14 14v106q-140 40-280 0z', fade('#FFEBD9', '#FFD3B0')) +
    glow(140, 70, 74, colour.white, 0.9) +
    confetti('36 40 20, 60 92 50, 226 96 10, 78 22 -30, 220 46 40') +
    at(
      84,
      76,
      1,
      shape('M22 0h62a6 6 0 0 1 6 6v36a6 6 0 0 1-6 6H22L0 24z', fade(colour.orange, colour.money, 'across')) +
        ring(19, 24, 4, 2.5, colour.white) +
        at(38, 7, 0.34, coinShape()),
      -8,
    ) +
    at(170, 30, 0.85, axe, -38) +
    at(52, 52, 0.2, coinShape()) +
    twinkle(112, 42, 7, colour.amber),
);
