/*
 * Holds the logo and the round marks of outside services as SVG strings, and adds a code-like
 * pattern and a soft glow. Logo and marks are drawn in units of a 100 wide square, and one scale
 * factor brings them to the wanted size. The strings are built while the module loads, so a
 * constant has to stand above the ones that use it.
 */
import { around, at, box, colour, disc, fade, faint, oval, shape, still, stroke } from './shapes';

/** The logo's shield; 100 wide. */
export const guard =
  'M50 12c11.5 8 23.5 11.7 37 12.2v26.5c0 21.5-13 36-37 46.3C26 86.7 13 72.2 13 50.7V24.2C26.5 23.7 38.5 20 50 12z';

/** The letter of the name as a ring with a tail, a play sign inside; 100 wide. */
export const letter = (paint: string, hint: string) =>
  stroke('M71 49.5a21 21 0 1 1-42 0a21 21 0 1 1 42 0zM62 62l9.5 10', paint, 9) +
  `<path d="M45.5 41.5v16L58 49.5z" fill="${hint}" stroke="${hint}" stroke-width="3.5" stroke-linejoin="round"/>`;

const emblem = shape(guard, colour.white) + letter(fade('#3FA9FF', '#2F6FE0'), colour.amber);

/** The logo, faint, for coloured cards. */
export const watermark = shape(guard, '#FFFFFF1F') + letter('#FFFFFF47', '#FFFFFF47');

const ground = fade('#57BDFF', '#2F74EA', 'slant');

/** Fills the square unless it has corners, so that a round frame may cut it. */
export const logo = (size: number, corner = 0) =>
  still(
    size,
    size,
    box(0, 0, size, size, corner, ground) + at(size * 0.09, size * 0.08, (size * 0.82) / 100, emblem),
  );

const plate = (paint: string) => disc(50, 50, 50, paint);

/**
 * The green outline parts the second bubble from the white one it overlaps. Its tail comes after
 * the outline, to cover it where the two join.
 */
const bubbles =
  box(18, 24, 46, 34, 15, colour.white) +
  shape('M27 50l-3 17 16-10z', colour.white) +
  disc(33, 41, 3.2, '#2DBE6C') +
  disc(49, 41, 3.2, '#2DBE6C') +
  '<rect x="44" y="46" width="38" height="29" rx="13" fill="#FFF" stroke="#2DBE6C" stroke-width="3.5"/>' +
  shape('M65 72l11 10-1-14z', colour.white) +
  disc(57, 60.5, 2.7, '#2DBE6C') +
  disc(69, 60.5, 2.7, '#2DBE6C');

const petals = ['#FF8A5C', '#FFC247', '#8BD05A', '#35C47C', '#40ABFE', '#8C7BF4'];

/**
 * The coloured discs reach to 19 - 11.5 = 7.5 from the middle, so the white one, with radius 9 and
 * painted last, hides their inner edges.
 */
const moments =
  around(6, 50, 50, 19)
    .map(([x, y], index) => disc(x, y, 11.5, petals[index]!))
    .join('') + disc(50, 50, 9, colour.white);

const penguin =
  disc(50, 50, 31, '#22324A') +
  shape('M50 41c5-9 24-7 24 11 0 16-11 24-24 24s-24-8-24-24c0-18 19-20 24-11z', colour.white) +
  oval(40, 50, 4, 5.5, '#22324A') +
  oval(60, 50, 4, 5.5, '#22324A') +
  shape('M39 61c6-5 16-5 22 0-5 9-17 9-22 0z', colour.amber);

/** The character 支 in five plain strokes. */
const payment = stroke(
  'M25 32h50M50 20v25M32 46h35C63 62 46 75 25 78M37 56c8 11 21 19 39 22',
  colour.white,
  6.5,
);

const blog =
  shape('M17 58c9-15 19-22 31-22s22 7 31 22c-9 15-19 22-31 22s-22-7-31-22z', colour.white) +
  disc(48, 58, 13, '#E8504E') +
  disc(52, 54, 4.5, colour.white) +
  stroke('M62 20c10 1 18 9 19 19M61 30c5 1 9 5 10 10', colour.white, 5);

const fruit =
  shape(
    'M50 36c6-5 24-5 25 13 1 15-10 31-17 31-4 0-5-2-8-2s-4 2-8 2c-7 0-18-16-17-31 1-18 19-18 25-13z',
    colour.white,
  ) + shape('M50 31c0-9 6-14 14-14 0 9-6 14-14 14z', colour.white);

/**
 * The keys are the names that mark accepts. In each entry the plate comes first, since it would
 * cover the sign.
 */
const marks = {
  wechat: plate(fade('#4BD488', '#23B45F')) + bubbles,
  moments: plate('#F3F6FA') + moments,
  qq: plate(fade('#8FD3FF', '#4DA9F7')) + penguin,
  alipay: plate(fade('#4AA5FF', '#2277EE')) + payment,
  weibo: plate(fade('#FF9A6B', '#F0605C')) + blog,
  apple: plate(fade('#4A4F5A', '#1D2026')) + fruit,
};

export const mark = (name: keyof typeof marks, size = 50) =>
  still(size, size, at(0, 0, size / 100, marks[name]));

/** A fixed pattern that looks like a code to scan; it carries no address. */
export function code(size: number) {
  const cells: string[] = [];
  // A finder is 7 cells wide; testing for 8 keeps a blank line beside it. The mirrored calls do
  // the same at the far sides: column 13 becomes 7 and stays free.
  const corner = (x: number, y: number) => x < 8 && y < 8;
  // The formula uses the position alone, so the pattern never changes: cell 9 0 gives 576,
  // remainder 4, and is black; cell 8 0 gives 456, remainder 5, and stays white.
  for (let y = 0; y < 21; y++)
    for (let x = 0; x < 21; x++)
      if (
        !corner(x, y) &&
        !corner(20 - x, y) &&
        !corner(x, 20 - y) &&
        (x * x * 7 + y * y * 5 + x * y * 3 + x) % 11 < 5
      )
        cells.push(`M${x} ${y}h1v1h-1z`);
  // The inner square runs the opposite way round to the outer one, which cuts a hole in the fill.
  const finder = (x: number, y: number) =>
    shape(`M${x} ${y}h7v7h-7zM${x + 1} ${y + 1}v5h5v-5z`, colour.black) +
    box(x + 2, y + 2, 3, 3, 0, colour.black);
  return still(
    size,
    size,
    box(0, 0, size, size, 0, colour.white) +
      at(
        size * 0.06,
        size * 0.06,
        (size * 0.88) / 21,
        shape(cells.join(''), colour.black) + finder(0, 0) + finder(14, 0) + finder(0, 14),
      ),
  );
}

/**
 * The paint must be a six-digit hex colour, because two zeros are appended to make its fully
 * transparent twin.
 */
export const glow = (x: number, y: number, r: number, paint: string, opacity = 1) =>
  faint(opacity, disc(x, y, r, fade(paint, `${paint}00`, 'out')));
