/*
 * Renders scenes written as lines of text to JPEG files. A scene is paired with the name of a sky;
 * draw turns its lines into SVG and calls itself for named shapes, picture puts the sky behind
 * them, and save turns the result into pixels. Posters skip the text step, as they are already
 * SVG. The main function creates each folder before saving into it and works through the groups
 * one after another, handing banks, medals and tasks to their own functions.
 */
import { mkdirSync } from 'node:fs';
import sharp from 'sharp';
import { POSTERS } from '../areas/share';
import { svg as toSvg } from '../shapes';
import { drawBanks } from './banks';
import { courseCovers } from './courseCovers';
import { drawMedals } from './medals';
import { avatars, covers, launch, shapes } from './scenes';
import { stores } from './stores';
import { drawTasks } from './tasks';

// tsx art/media/draw.ts    renders scenes.ts and the medals to backend/media

const COLOURS: Record<string, string> = {
  navy: '#1D4277',
  deep: '#2F74D0',
  blue: '#4A9AFA',
  sky: '#40ABFE',
  light: '#A9D4FF',
  pale: '#DCEEFF',
  white: '#FFFFFF',
  warm: '#FFA63D',
  ember: '#F4762B',
  cream: '#FFE3BA',
  yellow: '#FFD768',
  skin: '#FFD3B0',
  cheek: '#F7BC93',
  shade: 'rgba(29,66,119,.15)',
  glow: 'rgba(255,255,255,.3)',
};

const rest = (words: string[], from: number) => words.slice(from).join(' ');

// The drawing commands, by a line's first word. "at x y size angle" transforms everything up to "end".
const COMMANDS: Record<string, (words: string[], fill: (name?: string) => string) => string> = {
  box: ([x, y, w, h, colour, r = '0'], fill) =>
    `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${r}" fill="${fill(colour)}"/>`,
  dot: ([x, y, r, colour], fill) => `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill(colour)}"/>`,
  oval: ([x, y, rx, ry, colour], fill) =>
    `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill(colour)}"/>`,
  area: (words, fill) => `<path d="${rest(words, 1)}" fill="${fill(words[0])}"/>`,
  line: (words, fill) =>
    `<path d="${rest(words, 2)}" fill="none" stroke="${fill(words[0])}" stroke-width="${words[1]}" stroke-linecap="round" stroke-linejoin="round"/>`,
  // A size such as -1x1 scales the axes separately and so can mirror. Scaling applies first, then
  // the angle, then the move. The group stays open until an end line, and nothing checks that the
  // two match.
  at: ([x, y, size = '1', angle = '0']) =>
    `<g transform="translate(${x} ${y}) rotate(${angle}) scale(${size.replace('x', ' ')})">`,
  faint: ([opacity]) => `<g opacity="${opacity}">`,
  end: () => '</g>',
};

/** Turns drawing commands into SVG. `own` holds a shape's colour parameters "a", "b" and "c". */
function draw(text: string, own: Record<string, string> = {}): string {
  // A scene's own name wins over the palette, and its value may itself be a palette name: under
  // the deep sky, ground gives deep and then #2F74D0. An unknown name goes into the SVG unchanged.
  const fill = (name = '') => COLOURS[own[name] ?? name] ?? own[name] ?? name;
  return text
    .split('\n')
    .map((row) => row.trim())
    .filter(Boolean)
    .map((row) => {
      // Words are split at single spaces; a double space would add an empty word and shift the
      // arguments.
      const [word = '', ...words] = row.split(' ');
      const simple = COMMANDS[word];
      if (simple) return simple(words, fill);
      const shape = shapes[word];
      if (!shape) throw new Error(`Nothing is called ${word}: ${row}`);
      const [x = '0', y = '0', size = '1', ...colours] = words;
      // Resolved here because fill follows own names only once: a nested shape that is handed "a"
      // must get the caller's colour, not the letter. No more than three colours have a name.
      const given = Object.fromEntries(colours.map((colour, i) => ['abc'[i]!, own[colour] ?? colour]));
      // Later spreads win: the shape's defaults replace the caller's colours, and those given on
      // the line replace both.
      return `${COMMANDS.at!([x, y, size], fill)}${draw(shape.text, { ...own, ...shape.colours, ...given })}</g>`;
    })
    .join('');
}

type Sky = { from: string; to: string; ground: string; glow: string };
/**
 * The gradient takes from and to as they are, so they must be real colours; ground and glow go
 * through fill and may be palette names.
 */
export const SKIES: Record<string, Sky> = {
  day: { from: '#C4E1FF', to: '#F2F9FF', ground: '#B0D7FF', glow: 'white' },
  deep: { from: '#3587EE', to: '#86C8FF', ground: 'deep', glow: 'light' },
  warm: { from: '#FFDCA8', to: '#FFF7EA', ground: '#FFCF8F', glow: 'white' },
  night: { from: '#132E54', to: '#3272C6', ground: '#10284A', glow: '#5C9BE6' },
};

export const picture = (width: number, height: number, sky: Sky, text: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">
    <linearGradient id="sky" x1="0" y1="0" x2="0" y2="1">
      <stop stop-color="${sky.from}"/><stop offset="1" stop-color="${sky.to}"/>
    </linearGradient>
    <rect width="${width}" height="${height}" fill="url(#sky)"/>${draw(text, { ground: sky.ground, glow: sky.glow })}
  </svg>`;

const BANNERS = 'health home extinguisher school escape fraud worksite firstaid cyber'.split(' ');

/** A cover's scene, centred in a 690 x 220 banner. */
const strip = (text: string) => `
  area ground M0 176Q80 170 149 182.6H540V174.6Q620 184 690 172V220H0Z
  faint .5
  cloud 84 84 .5
  cloud 622 66 .42
  end
  at 149 0 .567
  ${text}
  end`;

const folder = `${__dirname}/../../backend/media`;

/**
 * The target folder must exist. Density 144 is twice sharp's default, so the drawing is rasterised
 * larger than its own units before the resize, which crops if the proportions differ.
 */
async function save(name: string, width: number, height: number, svg: string, quality = 82) {
  await sharp(Buffer.from(svg), { density: 144 })
    .resize(width, height)
    .jpeg({ quality, mozjpeg: true })
    .toFile(`${folder}/${name}.jpg`);
}

async function drawStores() {
  mkdirSync(`${folder}/store`, { recursive: true });
  for (const [name, [sky, text]] of Object.entries(stores)) {
    await save(`store/${name}`, 1035, 582, picture(690, 388, SKIES[sky]!, text));
  }
  await save('banner/stores', 1035, 330, picture(690, 220, SKIES.deep!, strip(stores.car![1])));
}

async function main() {
  mkdirSync(`${folder}/cover`, { recursive: true });
  mkdirSync(`${folder}/banner`, { recursive: true });
  mkdirSync(`${folder}/avatar`, { recursive: true });
  // A course cover replaces a general one of the same name.
  for (const [name, [sky, text]] of Object.entries({ ...covers, ...courseCovers })) {
    await save(`cover/${name}`, 690, 388, picture(690, 388, SKIES[sky]!, text));
  }
  for (const name of BANNERS) {
    const [sky, text] = covers[name]!;
    // At 0.567 the scene is 391 by 220, which leaves about 149 free on either side.
    await save(`banner/${name}`, 1035, 330, picture(690, 220, SKIES[sky]!, strip(text)));
  }
  for (const [i, [sky, text]] of avatars.entries()) {
    // Files are numbered from 1 in list order. The move and scale bring scene heights from about
    // -179 to -106 into the square, with x 0 in the middle. The line breaks matter, since a
    // command ends with its line.
    await save(`avatar/${i + 1}`, 160, 160, picture(160, 160, SKIES[sky]!, `at 80 394 2.2\n${text}\nend`));
  }
  await drawStores();
  await drawBanks(`${folder}/bank`);
  mkdirSync(`${folder}/poster`, { recursive: true });
  for (const [name, poster] of Object.entries(POSTERS)) {
    await save(`poster/${name}`, 600, 698, toSvg(poster, poster.frames.join('')), 90);
  }
  await drawMedals(`${folder}/medal`);
  await drawTasks(`${folder}/task`);
  await save('launch', 1125, 2436, picture(375, 812, SKIES[launch[0]]!, launch[1]));
}

// Draws only when run as a script, so importing picture or SKIES writes no images.
if (require.main === module) void main();
