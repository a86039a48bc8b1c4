/*
 * Draws the pictures for a profile, its verification and the guardian settings. Its own sky is
 * just a gradient, to which homepage adds glow, shield, clouds and hills. The two locks form a
 * matching pair: one comes from serviceTile in mine.ts, the other is put together here.
 */
import { cardSide } from '../cards';
import { filled } from '../icons';
import { glow } from '../marks';
import { mascot } from '../mascot';
import { cloud, openBook, spot, twinkle } from '../objects';
import { at, box, colour, disc, fade, faint, oval, ring, shape, still } from '../shapes';
import { serviceTile } from './mine';

const { white, sun } = colour;

const sky = (height: number) => box(0, 0, 375, height, 0, fade('#2F74EA', '#5FBDFF'));

/** Quiet enough for white text: hills under a sky, and a faint shield. */
export const homepage = still(
  375,
  220,
  sky(220) +
    glow(330, 30, 130, white, 0.25) +
    faint(0.13, at(250, 16, 5, filled('shield', white, '#3F8DF2'), 12)) +
    faint(0.22, at(130, 44, 0.6, cloud()), at(52, 22, 0.36, cloud())) +
    shape('M0 186q70-34 150-8t225-26v68H0z', '#2F6FE033') +
    shape('M0 204q120-30 230-8t145-10v34H0z', '#2F6FE040') +
    twinkle(226, 70, 4) +
    twinkle(352, 96, 3, sun),
);

/** A card covers it from 172 down. */
export const verifiedCard = still(
  345,
  190,
  box(0, 0, 345, 190, 0, fade('#5FBDFF', '#2F74EA', 'slant')) +
    [70, 100, 130].map((radius) => ring(292, 62, radius, 1, '#FFFFFF24')).join('') +
    faint(0.2, at(238, 8, 4.5, filled('shield', white, '#3F8DF2'))),
);

/**
 * cardSide gives its drawing as a list of frames. Joined into one string, they are all painted at
 * once, in list order, on the pale ground.
 */
export const idPhoto = (side: 'front' | 'back') =>
  still(260, 164, box(0, 0, 260, 164, 0, colour.frost) + at(10, -2, 1.5, cardSide(side).frames.join('')));

/** The hole for the string of a gift tag. */
export const eyelet = still(14, 14, disc(7, 7, 7, colour.ice) + disc(7, 7, 3.5, colour.sky));

/**
 * Both mascots turn off their own shadow, and the spot is painted before them. The book comes
 * after both, so it lies in front.
 */
export const guardian = still(
  204,
  127,
  oval(102, 68, 100, 58, colour.frost) +
    faint(0.9, at(150, 16, 0.42, cloud(colour.ice))) +
    spot(102, 121, 76) +
    at(26, 4, 0.51, mascot({ face: 'happy', left: [20, 78], shadow: false })) +
    at(112, 54, 0.29, mascot({ face: 'happy', left: [20, 78], right: [178, 150], shadow: false })) +
    at(152, 96, 0.38, openBook, -6) +
    twinkle(18, 74, 4, sun) +
    twinkle(136, 34, 5, sun),
);

export const timeLock = serviceTile('lock', 'blue');

/**
 * Size 40 and corner 14 repeat those of serviceTile, so a change there must be made here too. The
 * moon is an arc of radius 10.5 closed by one of radius 9, which leaves a crescent.
 */
export const nightLock = still(
  40,
  40,
  box(0, 0, 40, 40, 14, fade('#4A7BE0', colour.navy, 'slant')) +
    shape('M19 10a10.5 10.5 0 1 0 11 14.5A9 9 0 0 1 19 10z', sun) +
    twinkle(28, 13, 3),
);
