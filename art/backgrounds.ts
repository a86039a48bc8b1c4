/*
 * Builds backgrounds, tags, marks and placeholders, mostly for a size and colours that the caller
 * chooses. The functions keep no state and make new markup on each call. Many positions are shares
 * of the width or height, so the design stretches with the picture, while drawings on a grid of
 * 24, 60 or 100 are scaled to fit. card and avatar use clip paths with fixed ids, so their markup
 * must stay in separate documents for each id to mean one shape.
 */
import { type Icon, outline } from './icons';
import { guard, watermark } from './marks';
import { playSign } from './objects';
import { at, box, colour, disc, fade, oval, polygon, ring, shape, still, stroke } from './shapes';

/** A page header with large soft bubbles. */
export const header = (width: number, height: number, from: string, to: string) =>
  still(
    width,
    height,
    box(0, 0, width, height, 0, fade(from, to, 'slant')) +
      disc(width * 0.88, height * 0.1, height * 0.5, '#FFFFFF1A') +
      disc(width * 0.72, height * 0.95, height * 0.34, '#FFFFFF14') +
      disc(width * 0.06, height * 0.8, height * 0.42, '#FFFFFF12'),
  );

/** The same as a card with round corners and the logo in its corner. */
export const card = (width: number, height: number, from: string, to: string) =>
  still(
    width,
    height,
    `<clipPath id="card"><rect width="${width}" height="${height}" rx="10"/></clipPath><g clip-path="url(#card)">` +
      box(0, 0, width, height, 0, fade(from, to, 'slant')) +
      disc(width * 0.9, height * 0.1, height * 0.52, '#FFFFFF1F') +
      disc(width * 0.1, height * 1.05, height * 0.4, '#FFFFFF17') +
      at(width - height * 0.62, height * 0.42, (height * 0.66) / 100, watermark) +
      '</g>',
  );

/**
 * Without a second colour, to equals from and the panel gets a flat fill. A gradient is made when
 * the two strings differ.
 */
export const panel = (width: number, height: number, from: string = colour.white, to = from, corner = 12) =>
  still(width, height, box(0, 0, width, height, corner, from === to ? from : fade(from, to)));

/**
 * A radius of half the height turns the ends into half circles, provided that the width is at
 * least the height.
 */
export const pill = (width: number, height: number, from: string, to: string) =>
  still(width, height, box(0, 0, width, height, height / 2, fade(from, to, 'across')));

export const plain = (width: number, height: number, paint: string) =>
  still(width, height, box(0, 0, width, height, 0, paint));

/**
 * The line runs at y 1, so its thickness of 1.5 fits inside the height of 2.
 */
export const dashes = (width: number, paint: string) =>
  still(width, 2, `<path d="M1 1H${width}" stroke="${paint}" stroke-width="1.5" stroke-dasharray="5 4"/>`);

/** A ticket: amount on the left, text on the right of the perforation. */
export const ticket = (width: number, height: number, split: number) => {
  // Radius of the two round cuts at the ends of the perforation.
  const notch = 6;
  // The outline runs clockwise from the top left. With split at 100 the top edge stops at 94, an
  // arc leads to 106, and the bottom edge does the same in reverse. The corners take 8 and each
  // cut 6, so split must lie between 14 and width - 14, or the path doubles back on itself.
  const edge =
    `M8 0h${split - notch - 8}a${notch} ${notch} 0 0 0 ${2 * notch} 0H${width - 8}a8 8 0 0 1 8 8v${height - 16}a8 8 0 0 1-8 8H${split + notch}` +
    `a${notch} ${notch} 0 0 0-${2 * notch} 0H8a8 8 0 0 1-8-8V8a8 8 0 0 1 8-8z`;
  // The dashes run from y 11 to height - 10, clear of the cuts, which are 6 deep.
  return still(
    width,
    height,
    shape(edge, fade('#FFF0D2', '#FFE2AE', 'across')) +
      `<path d="M${split} ${notch + 5}V${height - notch - 4}" stroke="#F2B25C" stroke-width="1.2" stroke-dasharray="3 3"/>`,
  );
};

/** The background of the tag in a cover's corner. */
export const packageTag = (width: number, height: number) =>
  still(
    width,
    height,
    shape(
      `M5 0h${width - 5}v${height - 6}a6 6 0 0 1-6 6H0V5a5 5 0 0 1 5-5z`,
      fade('#FF9A3D', '#FF6F3C', 'across'),
    ),
  );

export const choiceTag = still(24, 14, box(0, 0, 24, 14, 4, fade('#FF8A5C', '#F4583C', 'across')));

/** Sheets behind a cover, of which only the rims show. */
export const stack = still(118, 54, box(6, 0, 106, 54, 6, '#C9DDF2') + box(0, 4, 118, 50, 6, '#E2ECF7'));

/** A strip under two tabs with a soft arc below the active one. */
export const tabLine = (side: 'left' | 'right') => {
  // The middles of the two halves of 375, 93.75 and 281.25, rounded.
  const x = side === 'left' ? 94 : 281;
  // The arc is 24 wide around x. For the left tab it runs from 82 to 106 and sinks from y 5 to
  // 8.5.
  return still(375, 16, stroke(`M${x - 12} 5q12 7 24 0`, fade('#6CC6FF', '#3A86F3', 'across'), 3.5));
};

/** An icon between two tapering lines, above a heading. */
export const ornament = (width: number, height: number, lines: string, icon: Icon, paint: string) => {
  const middle = width / 2;
  const y = height / 2;
  // The factor side is -1 or 1 and mirrors the wing. For 200 by 20 the thick ends lie at 83 and
  // 117 and the tips at 4 and 196, while the icon fills 90 to 110. The width must exceed 1.7 times
  // the height plus 8, otherwise the tips no longer point outwards.
  const wing = (side: number) =>
    shape(
      polygon([
        [middle + side * height * 0.85, y - 1.5],
        [middle + side * (middle - 4), y],
        [middle + side * height * 0.85, y + 1.5],
      ]),
      lines,
    ) + disc(middle + side * height * 0.85, y, 2.6, lines);
  // The icon is scaled from its grid of 24 to the full height.
  return still(
    width,
    height,
    wing(-1) + wing(1) + at(middle - height / 2, 0, height / 24, outline(icon, paint)),
  );
};

/** An unselected radio mark. */
export const circle = (size: number, rim: string, inside = 'none') =>
  still(
    size,
    size,
    disc(size / 2, size / 2, size / 2 - 0.75, inside) + ring(size / 2, size / 2, size / 2 - 0.75, 1.2, rim),
  );

/**
 * The inset of 1 leaves room for the outer half of the border. The tick takes 0.76 of the size
 * with 0.12 left on each side, so it stays centred at any size. The corner radius stays 4 and
 * doesn't grow with the box.
 */
export const tickBox = (size: number, ticked: boolean) =>
  still(
    size,
    size,
    `<rect x="1" y="1" width="${size - 2}" height="${size - 2}" rx="4" fill="${ticked ? colour.blue : colour.white}" stroke="${ticked ? colour.blue : colour.pale}" stroke-width="1.2"/>` +
      (ticked ? at(size * 0.12, size * 0.12, (size * 0.76) / 24, outline('check', colour.white, 3)) : ''),
  );

/** The play button on a video's cover. */
export const playOver = still(
  32,
  32,
  disc(16, 16, 16, '#10101073') + at(16, 16, 0.72, playSign(16, '#FFFFFF00', colour.white)),
);

/** The close button above a dialog, on the backdrop. */
export const closeRound = (size: number) =>
  still(
    size,
    size,
    ring(size / 2, size / 2, size / 2 - 1, 1.2, colour.white) +
      at(size * 0.22, size * 0.22, (size * 0.56) / 24, outline('close', colour.white, 2)),
  );

/** A seal for what has been used, received or handed on. */
export const stamp = (size: number, paint: string) =>
  still(
    size,
    size,
    at(
      size / 2,
      size / 2,
      size / 60,
      ring(0, 0, 28, 2, paint) + ring(0, 0, 23, 1.2, paint) + at(-13, -13, 1.08, outline('check', paint, 3)),
      -14,
    ),
  );

/**
 * The tip is in the middle of the top edge.
 */
export const triangle = (width: number, height: number, paint: string) =>
  still(width, height, shape(`M0 ${height}L${width / 2} 0 ${width} ${height}z`, paint));

/**
 * The core's radius is 0.34 of the size and the knob's is 0.5, which leaves a white rim of 0.16.
 */
export const knob = (size: number) =>
  still(
    size,
    size,
    disc(size / 2, size / 2, size / 2, colour.white) +
      disc(size / 2, size / 2, size * 0.34, fade('#FFD35C', '#FF9130')),
  );

/**
 * The top 9 units belong to the arrow, whose tip is at x 129, so content has to start below them.
 */
export const menuPanel = still(
  150,
  109,
  shape(
    'M10 9h110l9-9 9 9h2a10 10 0 0 1 10 10v80a10 10 0 0 1-10 10H10a10 10 0 0 1-10-10V19A10 10 0 0 1 10 9z',
    '#33383FF0',
  ),
);

/**
 * The arrow's tip is at x 214 and the bubble itself starts at y 12, so text needs that much extra
 * space above.
 */
export const speech = still(
  246,
  86,
  shape(
    'M14 12h190l10-12 10 12h8a14 14 0 0 1 14 14v46a14 14 0 0 1-14 14H14A14 14 0 0 1 0 72V26a14 14 0 0 1 14-14z',
    colour.white,
  ),
);

/** An arrow from a speech bubble up to its control. */
export const pointer = still(
  81,
  50,
  `<path d="M6 44C42 44 66 34 68 10" fill="none" stroke="#FFF" stroke-width="2.5" stroke-linecap="round" stroke-dasharray="5 5"/>` +
    stroke('M59 14l9-10 9 10', colour.white, 2.5),
);

/**
 * The minus before the second number is both its sign and the separator, so height has to be
 * positive. For 400 by 100 the path begins M0 50C100-20 160 100 260 45. The S command mirrors the
 * last control point, which keeps the bend smooth, and the area below is filled to the bottom.
 */
export const wave = (width: number, height: number, paint: string) =>
  still(
    width,
    height,
    shape(
      `M0 ${height * 0.5}C${width * 0.25}-${height * 0.2} ${width * 0.4} ${height} ${width * 0.65} ${height * 0.45}S${width * 0.9} 0 ${width} ${height * 0.4}V${height}H0z`,
      paint,
    ),
  );

/** Placeholders for covers and avatars. */
export const cover = (width: number, height: number) => {
  // Measured on the shorter side, so that the mark fits wide and tall covers alike: 375 by 200
  // gives 80.
  const size = Math.min(width, height) * 0.4;
  // The mark is drawn on a grid of 100 and centred. The triangle's stroke has the colour of its
  // fill and round joins, which softens its corners.
  return still(
    width,
    height,
    box(0, 0, width, height, 0, '#F1F4F8') +
      at(
        width / 2 - size / 2,
        height / 2 - size / 2,
        size / 100,
        shape(guard, '#DFE6EE') +
          `<path d="M43 37v26l20-13z" fill="#F1F4F8" stroke="#F1F4F8" stroke-width="5" stroke-linejoin="round"/>`,
      ),
  );
};

/**
 * Drawn on a grid of 100 and scaled as a whole. The ellipse for the shoulders reaches down to y
 * 124, and the clip path cuts it to the circle.
 */
export const avatar = (size: number, background = '#E6ECF3', paint = '#BFCBD9') =>
  still(
    size,
    size,
    at(
      0,
      0,
      size / 100,
      `<clipPath id="avatar"><circle cx="50" cy="50" r="50"/></clipPath><g clip-path="url(#avatar)">${disc(50, 50, 50, background)}${disc(50, 40, 18, paint)}${oval(50, 94, 34, 30, paint)}</g>`,
    ),
  );
