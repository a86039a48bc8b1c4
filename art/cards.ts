/*
 * Composes the pictures for dialogs, photo instructions and sample photographs as SVG markup. The
 * drawing helpers return strings, which are joined from back to front, since later markup paints
 * over earlier, and still wraps the result with its size. Pieces such as greeting and specimen are
 * built once when the module loads and then placed at several positions or under several effects.
 * The exports hold finished pictures, apart from dialogCard and cardSide, which build one per
 * call.
 */
import { glow } from './marks';
import { mascot } from './mascot';
import { giftShape } from './medals';
import { cloud, confetti, identityCard, openBook, quiz, rocket, twinkle, verdict } from './objects';
import { at, box, colour, disc, fade, faint, places, shape, still, stroke } from './shapes';

/** The coloured top of a dialog, with a curved lower edge. */
const curvedTop = (width: number, height: number, from = '#6CC6FF', to: string = colour.blue) =>
  shape(
    `M12 0h${width - 24}a12 12 0 0 1 12 12v${height - 30}c-${width * 0.3} 24-${width * 0.7} 24-${width} 0V12a12 12 0 0 1 12-12z`,
    fade(from, to),
  );

/**
 * An empty colours tuple passes nothing on, so curvedTop falls back to its own defaults. For a
 * height of 140 the coloured shape ends at 122 on both sides and sinks to 140 in the middle, so it
 * stays inside the picture.
 */
const head = (height: number, colours: [string?, string?], ...parts: string[]) =>
  still(
    295,
    height,
    curvedTop(295, height, ...colours) +
      glow(147, height * 0.48, height * 0.46, colour.white, 0.5) +
      at(18, 20, 0.42, cloud('#FFFFFF88')) +
      at(230, 32, 0.46, cloud('#FFFFFF66')) +
      parts.join(''),
  );

const greeting = mascot({ face: 'happy', left: [20, 78], right: [178, 150], shadow: false });
const cheering = mascot({ face: 'happy', left: [20, 74], right: [180, 74], shadow: false });

/**
 * Parts run from back to front: in refused the verdict comes last so that it lies over the card.
 */
export const heads = {
  identity: head(140, [], at(62, 14, 0.52, greeting), at(146, 62, 0.8, identityCard('front'))),
  passed: head(
    140,
    [],
    confetti('60 66 20, 84 30 50, 206 26 10, 224 76 -30, 216 48 40, 76 96 10'),
    at(95, 12, 0.53, cheering),
  ),
  refused: head(
    140,
    ['#B9D3EE', '#86AEDA'],
    at(62, 14, 0.52, mascot({ face: 'sad', shadow: false })),
    at(156, 58, 0.78, identityCard('front')),
    verdict(228, 102, 12, false),
  ),
  young: head(
    140,
    [],
    at(70, 12, 0.52, greeting),
    at(162, 58, 0.32, greeting),
    at(202, 94, 0.42, openBook, -6),
  ),
  rules: head(94, []),
  medals: head(94, ['#FFE7B0', '#FFC95A']),
};

/**
 * The curve reaches down to top at its deepest point, in the middle. The white box spans the whole
 * card and has to go first, or it would hide the curve.
 */
export const dialogCard = (width: number, height: number, top: number, ...parts: string[]) =>
  still(width, height, box(0, 0, width, height, 12, colour.white) + curvedTop(width, top) + parts.join(''));

/** The card that asks for a new version; its text and button go on the white part. */
export const updateCard = still(
  292,
  407,
  at(0, 54, 1, box(0, 0, 292, 353, 12, colour.white) + curvedTop(292, 152, '#5FBDFF', '#3A86F3')) +
    glow(146, 132, 76, colour.white, 0.7) +
    at(20, 84, 0.5, cloud('#FFFFFF66')) +
    at(226, 74, 0.42, cloud('#FFFFFF66')) +
    places('40 138 7, 84 78 5, 250 128 7, 206 96 5')
      .map(([x, y, size]) => twinkle(x, y, size, size > 5 ? colour.sun : colour.white))
      .join('') +
    at(96, 4, 1, rocket) +
    at(34, 160, 0.9, cloud('#E4F2FF')) +
    at(176, 164, 0.84, cloud('#E4F2FF')) +
    at(92, 168, 1.1, cloud()) +
    at(10, 180, 0.76, cloud()) +
    at(206, 182, 0.8, cloud()),
);

export const reviewCard = dialogCard(
  295,
  330,
  154,
  glow(147, 74, 72, colour.white, 0.5),
  at(58, 20, 0.54, greeting),
  at(156, 34, 0.68, quiz, 4),
);

/**
 * The card is inset by 22 on both sides (22 + 285 + 22 = 329) and starts 58 down, which leaves
 * room for the gift above its edge. dialogCard does not fit here, as it fills the whole picture
 * with white.
 */
export const giftCard = still(
  329,
  306,
  at(
    22,
    58,
    1,
    box(0, 0, 285, 248, 12, fade('#FFF3D6', '#FFFFFF')) + curvedTop(285, 74, '#FFC95A', '#FF9F2E'),
  ) +
    confetti('44 36 20, 74 20 50, 250 24 10, 286 44 -30, 16 92 40, 316 110 0') +
    at(117, 2, 0.95, giftShape),
);

/** Where a side of the identity card is to be photographed. */
export const cardSide = (side: 'front' | 'back') =>
  still(
    160,
    102,
    box(0, 0, 160, 102, 8, colour.frost) +
      at(27, 17, 1.1, faint(0.85, identityCard(side))) +
      stroke(
        'M10 24V14a4 4 0 0 1 4-4h10M136 10h10a4 4 0 0 1 4 4v10M150 78v10a4 4 0 0 1-4 4h-10M24 92H14a4 4 0 0 1-4-4V78',
        colour.sky,
        2,
      ) +
      disc(80, 51, 17, colour.blue) +
      stroke('M80 43v16M72 51h16', colour.white, 3),
  );

/**
 * A body may run over the edge, as in cut, which starts at x = -16; the clip path trims it to the
 * rounded frame. The id repeats in all four photos, with the same rectangle behind it.
 */
const photo = (body: string) =>
  still(
    74,
    50,
    `<clipPath id="photo"><rect width="74" height="50" rx="4"/></clipPath><g clip-path="url(#photo)">` +
      `${box(0, 0, 74, 50, 0, '#DDE6F0')}${body}</g>`,
  );

/**
 * Reused under the blur and beneath the glare, so that those two differ from right by their effect
 * alone.
 */
const specimen = at(8, 6.5, 0.6, identityCard('front'));

/** How the photograph should look, and what may go wrong with it. */
export const photos = {
  right: photo(specimen),
  cut: photo(at(-16, 12, 0.72, identityCard('front'))),
  blurred: photo(
    `<filter id="blur"><feGaussianBlur stdDeviation="1.6"/></filter><g filter="url(#blur)">${specimen}</g>`,
  ),
  glare: photo(specimen + glow(46, 20, 24, colour.white) + glow(46, 20, 18, colour.white)),
};
