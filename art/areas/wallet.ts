/*
 * Draws the heads of the balance cards and the marks for the steps of a payment. head paints the
 * gradient and two pale discs, then the drawing on top, which the callers have already made faint.
 * The coins exported here is a finished picture, unlike the function of that name in growth.ts.
 */
import { badge } from '../icons';
import { coinShape } from '../medals';
import { twinkle } from '../objects';
import { at, box, colour, disc, fade, faint, ring, still, stroke } from '../shapes';

const { white, sky, pale, red, amber } = colour;

/** The head of a balance card. Its drawing is faint, because figures and buttons lie over it. */
const head = (from: string, to: string, drawing: string) =>
  still(
    345,
    116,
    box(0, 0, 345, 116, 0, fade(from, to, 'slant')) +
      disc(320, 4, 74, '#FFFFFF1A') +
      disc(24, 132, 52, '#FFFFFF14') +
      drawing,
  );

/**
 * The slanted note comes first, so the purse's body hides its lower part. The clasp sticks out 6
 * beyond the body, to x 102.
 */
const purse =
  at(14, 6, 1, box(0, 0, 62, 34, 5, '#FFFFFF99'), -14) +
  box(0, 18, 96, 70, 12, white) +
  box(66, 42, 36, 22, 11, colour.ice) +
  disc(78, 53, 4.5, colour.deep);

export const cash = head(
  '#4FB3FF',
  '#2F74EC',
  faint(0.2, at(196, 38, 1, purse, -10)) + faint(0.6, twinkle(190, 24, 5), twinkle(306, 96, 4)),
);

export const coins = head(
  '#FFE6B0',
  '#FFC25E',
  faint(
    0.4,
    at(196, 44, 0.9, coinShape(), -8),
    at(276, 70, 0.56, coinShape()),
    at(252, 6, 0.3, coinShape()),
  ) +
    twinkle(190, 30, 6) +
    twinkle(318, 20, 4),
);

/**
 * Windows are counted row by row, seven rows in all: with 2 columns, i = 3 gives column 1 of row
 * 1. Two columns make a width of 32, with 7 free on either side. The height of 120 carries the
 * foot past the card's lower edge at 116.
 */
const tower = (x: number, top: number, columns: number) =>
  box(x, top, columns * 12 + 8, 120, 3, white) +
  Array.from({ length: columns * 7 }, (_, i) =>
    box(x + 7 + (i % columns) * 12, top + 9 + Math.floor(i / columns) * 14, 6, 7, 1, colour.navy),
  ).join('');

export const company = head(
  '#41649E',
  '#1E3763',
  faint(0.11, tower(186, 56, 2), tower(222, 16, 3), tower(270, 42, 2), tower(306, 70, 2)),
);

const bankCard = (paint: string) =>
  box(0, 0, 100, 68, 10, paint) +
  box(0, 14, 100, 12, 0, '#FFFFFF99') +
  box(12, 44, 30, 9, 4.5, white) +
  disc(80, 48, 8, colour.sun);

export const cardIcon = still(28, 28, at(1, 5, 0.26, bankCard(fade('#5FBDFF', '#3A86F3', 'slant'))));

export const cardWatermark = still(
  150,
  110,
  disc(130, 100, 92, colour.frost) + faint(0.22, at(62, 50, 0.9, bankCard(sky), -16)),
);

export const stepDone = badge('check', sky, 24);
export const stepFailed = badge('close', red, 24);
/**
 * Drawn by hand, at the same size of 24 that the badges above ask for.
 */
export const stepWaiting = still(
  24,
  24,
  ring(12, 12, 10.5, 1.6, pale) + stroke('M12 7v5.4l3.4 2', pale, 1.8),
);
export const stepMoney = still(
  24,
  24,
  disc(12, 12, 12, amber) + stroke('M8.5 7l3.5 4.6L15.5 7M12 11.6V18M8.5 12.2h7M8.5 15h7', white, 1.6),
);
