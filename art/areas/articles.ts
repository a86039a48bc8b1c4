/*
 * Draws the editor's tool icons, a ribbon for share cards and the header behind an article's
 * statistics. The drawings are constants, built once when the module loads. Helpers from shapes
 * return markup that is joined with +, and still wraps the result with its width and height. The
 * order of a sum is the order of painting, so a later term covers an earlier one.
 */
import { cloud, twinkle } from '../objects';
import { at, box, colour, disc, fade, ring, shape, still, stroke } from '../shapes';

const { white } = colour;

/** A tool of the editor, on the icons' grid. */
const tool = (path: string) => still(24, 24, stroke(path, colour.text, 1.7));

/**
 * The picture tool bypasses tool because it needs a filled dot besides its one stroked path. The
 * long lines of the alignment tools run from x 4.5 to 19.5; the short ones are 9 long and start at
 * 4.5, 7.5 or 10.5, which puts them at the left, middle or right of the long ones.
 */
export const tools = {
  tool_picture: still(
    24,
    24,
    stroke(
      'M6 4.5h12a2.5 2.5 0 0 1 2.5 2.5v10a2.5 2.5 0 0 1-2.5 2.5H6A2.5 2.5 0 0 1 3.5 17V7A2.5 2.5 0 0 1 6 4.5zM4 17l5-5 4 4 2.5-2.5L20 18',
      colour.text,
      1.7,
    ) + disc(15.5, 9, 1.4, colour.text),
  ),
  tool_bold: tool('M7.5 12V5h5.5a3.5 3.5 0 0 1 0 7H7.5v7h6.5a3.5 3.5 0 0 0 0-7h-1'),
  tool_italic: tool('M10.5 5h7M6.5 19h7M14 5l-4 14'),
  tool_underline: tool('M7.5 4.5V11a4.5 4.5 0 0 0 9 0V4.5M6 19.5h12'),
  tool_left: tool('M4.5 5.5h15M4.5 10h9M4.5 14.5h15M4.5 19h9'),
  tool_centre: tool('M4.5 5.5h15M7.5 10h9M4.5 14.5h15M7.5 19h9'),
  tool_right: tool('M4.5 5.5h15M10.5 10h9M4.5 14.5h15M10.5 19h9'),
  tool_keyboard: tool(
    'M5.5 4h13a2 2 0 0 1 2 2v7.5a2 2 0 0 1-2 2h-13a2 2 0 0 1-2-2V6a2 2 0 0 1 2-2zM7.5 8h.1M10.5 8h.1M13.5 8h.1M16.5 8h.1M8.5 12h7M9.5 18.5L12 21l2.5-2.5',
  ),
};

/** The heading of a note's share card goes on the ribbon. */
export const noteRibbon = still(
  253,
  45,
  shape('M14 13h40v28H14l9-14zM239 13h-40v28h40l-9-14z', '#2F6FE0') +
    box(40, 3, 173, 33, 5, fade(colour.sun, colour.amber)) +
    twinkle(53, 19.5, 4.5) +
    twinkle(200, 19.5, 4.5),
);

/** Behind the title of an article's statistics. */
export const statisticsHeader = still(
  375,
  230,
  box(0, 0, 375, 230, 0, fade('#66738A', '#3C4658', 'slant')) +
    ring(352, 30, 64, 22, '#FFFFFF0D') +
    at(70, 44, 0.6, cloud('#FFFFFF0D')) +
    [34, 56, 46, 78, 104]
      .map((height, index) => box(228 + index * 27, 230 - height, 17, height + 6, 5, '#FFFFFF12'))
      .join('') +
    stroke('M226 92l30-16 26 8 44-28', '#FFFFFF26', 3) +
    disc(326, 56, 4, `${white}4D`),
);
