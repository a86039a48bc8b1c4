/*
 * Draws a PNG for every pair of category and level, 8 x 3 = 24 pictures. `drawMedals` walks
 * through the two tables by index and has `medal` build the picture as a stack of SVG layers,
 * which `sharp` then turns into pixels. The position in a table decides the file name, so
 * reordering CATEGORIES or METALS changes which picture a name stands for.
 */
import { mkdirSync } from 'node:fs';
import sharp from 'sharp';
import { filled, type Icon } from '../icons';
import { around, at, disc, fade, faint, polygon, ring, round, shape, starPath, still, svg } from '../shapes';

/** Each medal category's icon and enamel colours. */
const CATEGORIES: [icon: Icon, light: string, deep: string][] = [
  ['book', '#63B8FF', '#1F5FD0'],
  ['edit', '#B79BFF', '#5B3FC4'],
  ['film', '#FF9C8A', '#CF3B45'],
  ['comment', '#6FE3B0', '#128A5E'],
  ['share', '#5FE0E6', '#0E7C9E'],
  ['gift', '#FF9FC0', '#C22F6B'],
  ['users', '#FFC273', '#D9641C'],
  ['flame', '#8FA6FF', '#2D3F9E'],
];

/** Grey, bronze, gold: the higher the level, the richer the rim. */
const METALS = [
  { light: '#FFFFFF', base: '#D5DFEA', dark: '#8FA0B5', edge: '#6F8096' },
  { light: '#FFE3C8', base: '#EBA576', dark: '#B5653A', edge: '#8A4522' },
  { light: '#FFF3B8', base: '#FFC83D', dark: '#E08A12', edge: '#A85E08' },
];

/** Petals around the enamel. */
const rim = (count: number, outer: number, inner: number, paint: string, turn = 0) => {
  // The tips and dips lie on two circles around the centre of a 100 x 100 field.
  const tips = around(count, 50, 50, outer, turn);
  // Turned by half the distance between two tips, 1/48 of a circle for 24 petals, so that each dip
  // falls midway between its neighbouring tips.
  const dips = around(count, 50, 50, inner, turn + 0.5 / count);
  // Tips and dips alternate to form a star outline. The round stroke in the same paint softens its
  // points and adds 1.2 all round, so an `outer` of 48.5 reaches 49.7 and still fits the field.
  return `<path d="${polygon(tips.flatMap((tip, index) => [tip, dips[index]!]))}" fill="${paint}" stroke="${paint}" stroke-width="2.4" stroke-linejoin="round"/>`;
};

/**
 * `level` is an index from 0 to 2. The lists of petal counts and radii below hold one value per
 * level, so a further metal needs a further value in each of them.
 */
function medal(category: number, level: number) {
  const [icon, light, deep] = CATEGORIES[category]!;
  const metal = METALS[level]!;
  // One star more than the level, nine units apart and centred on 50: 50 for level 0, 45.5 and
  // 54.5 for level 1, and 41, 50 and 59 for level 2.
  const stars = Array.from({ length: level + 1 }, (_, index) => 50 + (index - level / 2) * 9);
  // 134 is the 100-unit field times 1.34. Layers are painted from back to front, so their order
  // matters: the dark rim is one unit larger than the bright one and remains as an outline, and
  // gold's extra rim is turned by half a petal so that its tips show in the gaps. The icon's faint
  // black copy sits 1.6 lower as a shadow. The outer stars are 0.45 higher than the middle one and
  // so follow the curve of the ribbon.
  return still(
    134,
    134,
    at(
      0,
      0,
      1.34,
      (level === 2 ? rim(24, 48.5, 40, fade(metal.light, metal.dark), 1 / 48) : '') +
        rim([16, 20, 24][level]!, 46.5, [43, 41, 41][level]!, metal.edge) +
        rim([16, 20, 24][level]!, 45.5, [42.3, 40.3, 40.3][level]!, fade(metal.light, metal.dark)) +
        disc(50, 50, 39, metal.edge) +
        disc(50, 49.4, 38.4, fade(metal.base, metal.light)) +
        disc(50, 50, 34, metal.dark) +
        disc(50, 50, 32.8, fade(light, deep)) +
        // A highlight on the top of the enamel.
        faint(0.22, shape('M17.6 46a32.8 32.8 0 0 1 64.8 0C70 38 30 38 17.6 46z', '#FFFFFF')) +
        ring(50, 50, 30, 0.7, '#FFFFFF66') +
        faint(0.28, at(30.6, 26.6, 1.62, filled(icon, '#101010', '#101010'))) +
        at(30.6, 25, 1.62, filled(icon, '#FFFFFF', deep)) +
        shape('M14 68l11 3v13l-14-4 6-4.4zM86 68l-11 3v13l14-4-6-4.4z', metal.edge) +
        shape('M20 69c20 5.4 40 5.4 60 0v14.5c-20 5.4-40 5.4-60 0z', fade(metal.light, metal.base)) +
        stars.map((x) => shape(starPath(x, round(80 - Math.abs(x - 50) * 0.05), 4.3), metal.edge)).join(''),
    ),
  );
}

/** One picture for each category and level, such as "medal/1-3.png". */
export async function drawMedals(folder: string) {
  // With `recursive`, missing parent folders are created and an existing folder is no error.
  mkdirSync(folder, { recursive: true });
  // The keys are indexes from 0, while the file names count from 1: category 0 at level 2 becomes
  // "1-3.png".
  for (const category of CATEGORIES.keys()) {
    for (const level of METALS.keys()) {
      const picture = medal(category, level);
      // A density of 216 is three times the default of 72, so the vector drawing is rendered at
      // three times its size and stays sharp. The palette limits the PNG to 256 colours for a
      // smaller file, and the highest effort trades time for size.
      await sharp(Buffer.from(svg(picture, picture.frames[0]!)), { density: 216 })
        .png({ palette: true, effort: 10 })
        .toFile(`${folder}/${category + 1}-${level + 1}.png`);
    }
  }
}
