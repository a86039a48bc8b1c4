/*
 * Draws the marks on coupons and the head of their rules. seal and corner each fix a shape and
 * leave colour, icon or width to the constants below them. Both the seal and the coupon use
 * starPath for their stars.
 */
import { type Icon, outline } from '../icons';
import { coinShape } from '../medals';
import { twinkle } from '../objects';
import { at, box, colour, disc, fade, ring, shape, starPath, still, stroke } from '../shapes';

/** A slanted seal. Its word is laid over the band in the middle. */
const seal = (paint: string, icon: Icon) =>
  still(
    60,
    60,
    at(
      30,
      30,
      1,
      ring(0, 0, 28, 2, paint) +
        ring(0, 0, 24.5, 0.8, paint) +
        at(-6, -22, 0.5, outline(icon, paint, 2.6)) +
        box(-28, -8.5, 56, 17, 2, paint) +
        [-9, 0, 9].map((x) => shape(starPath(x, x ? 14.5 : 16.5, 3.2), paint)).join(''),
      -15,
    ),
  );

/**
 * The seals are drawn around 0, 0 and then moved to 30, 30. The middle star has x 0, which counts
 * as false, so it sits at y 16.5 and its neighbours at 14.5, following the ring's curve.
 */
export const used = seal('#9DB1C7', 'check');
export const expired = seal('#BDBDBD', 'calendar');
export const givenAway = seal('#D9B58A', 'gift');

/** A tag for a card's top right corner. */
const corner = (width: number, from: string, to: string) =>
  still(width, 16, shape(`M0 0H${width}V16H9A9 9 0 0 1 0 7z`, fade(from, to, 'across')));

/**
 * Just the lower left corner is rounded, with a radius of 9.
 */
export const fresh = corner(36, '#5FBDFF', '#3A86F3');
export const expiring = corner(56, '#FF9130', '#FF5E2C');

/**
 * 56 by 34, with a notch of radius 5 in each side between y 12 and 22.
 */
const coupon =
  shape(
    'M4 0h48a4 4 0 0 1 4 4v8a5 5 0 0 0 0 10v8a4 4 0 0 1-4 4H4a4 4 0 0 1-4-4v-8a5 5 0 0 0 0-10V4a4 4 0 0 1 4-4z',
    fade('#FF9130', '#FF5E2C', 'slant'),
  ) +
  stroke('M40 6v3M40 15v4M40 25v3', colour.white, 1.4) +
  shape(starPath(22, 17.5, 9), colour.white);

export const rulesHead = still(
  295,
  94,
  box(0, 0, 295, 94, 0, fade('#FFE9B8', '#FFC96B')) +
    disc(20, 96, 56, '#FFFFFF40') +
    disc(280, 0, 48, '#FFFFFF40') +
    at(14, 44, 1, coupon, -18) +
    at(232, 34, 0.42, coinShape()) +
    at(258, 62, 0.22, coinShape()) +
    twinkle(74, 20, 6) +
    twinkle(222, 72, 5),
);

/** A choice that can't be taken. */
export const barred = still(
  21,
  21,
  disc(10.5, 10.5, 10, '#F0F0F0') +
    ring(10.5, 10.5, 9.8, 1.2, colour.pale) +
    stroke('M4 17L17 4', colour.pale, 1.2),
);
