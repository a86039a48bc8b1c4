import { mkdir, readdir, rm, writeFile } from 'node:fs/promises';
import { dirname } from 'node:path';
import sharp from 'sharp';
import { logo } from './marks';
import { type Picture, svg } from './shapes';
import { splash } from './splash';
import { table } from './table';

const assets = 'src/assets';
const module = 'src/base/images.ts';
const sheet = 'dist/art-sheet';

type File = { path: string; picture: Picture; entries: string[] };

/** One file for all entries with the same drawing, named after the first of them. */
function collect() {
  const files = new Map<string, File>();
  const images: Record<string, [string, File][]> = {};
  for (const [group, drawings] of Object.entries(table))
    images[group] = Object.entries(drawings).flatMap(([names, picture]) => {
      const entries = names.split(' ');
      const key = svg(picture, picture.frames.join(''));
      const type = picture.frames.length > 1 ? 'gif' : 'png';
      const file = files.get(key) ?? { path: `${group}/${entries[0]}.${type}`, picture, entries: [] };
      files.set(key, file);
      file.entries.push(...entries.map((entry) => `${group}.${entry}`));
      return entries.map((entry): [string, File] => [entry, file]);
    });
  return { files: [...files.values()], images };
}

const pixels = (picture: Picture, frame: string) =>
  sharp(Buffer.from(svg(picture, frame)), { density: 72 * (picture.density ?? 3) });

/** A GIF knows no half transparent pixels: edges are blended with white, the ground of most pages. */
async function harden(frame: sharp.Sharp) {
  const { data, info } = await frame.ensureAlpha().raw().toBuffer({ resolveWithObject: true });
  for (let at = 0; at < data.length; at += 4) {
    const alpha = data[at + 3]! / 255;
    for (let channel = at; channel < at + 3; channel++)
      data[channel] = data[channel]! * alpha + 255 * (1 - alpha);
    data[at + 3] = alpha > 0.1 ? 255 : 0;
  }
  return sharp(data, { raw: { width: info.width, height: info.height, channels: 4 } })
    .png()
    .toBuffer();
}

async function encode(picture: Picture) {
  const [first = '', ...others] = picture.frames;
  if (!others.length)
    return pixels(picture, first)
      .png({ compressionLevel: 9, palette: picture.width <= 100 })
      .toBuffer();
  const frames = await Promise.all(picture.frames.map((frame) => harden(pixels(picture, frame))));
  return sharp(frames, { join: { animated: true } })
    .gif({ delay: frames.map(() => 40), loop: 0, dither: 0, effort: 7 })
    .toBuffer();
}

async function write(path: string, data: Buffer | string) {
  await mkdir(dirname(path), { recursive: true });
  await writeFile(path, data);
}

/** All drawings with their entries, to be looked at. */
async function writeSheets(files: File[]) {
  const [columns, rows, cell, label] = [10, 8, 150, 40];
  for (let page = 0; page * columns * rows < files.length; page++) {
    const shown = files.slice(page * columns * rows, (page + 1) * columns * rows);
    const tiles = await Promise.all(
      shown.map(async ({ path, picture, entries }, index) => {
        const left = (index % columns) * cell;
        const top = Math.floor(index / columns) * (cell + label);
        const room = cell - 20;
        const size = Math.min(room, Math.max(picture.width, picture.height) * 2);
        const input = await sharp(`${assets}/${path}`)
          .resize(Math.round(size), Math.round(size), { fit: 'inside' })
          .png()
          .toBuffer();
        const others = entries.length > 1 ? ` +${entries.length - 1}` : '';
        const words = `<svg width="${cell}" height="${label}"><text x="4" y="14" font-size="10" font-family="sans-serif">${path.replace(/\..*/, '')}${others}</text><text x="4" y="28" font-size="10" font-family="sans-serif" fill="#567">${picture.width} x ${picture.height}</text></svg>`;
        return [
          { input, left: left + 10, top: top + 10 },
          { input: Buffer.from(words), left, top: top + cell },
        ];
      }),
    );
    const height = Math.ceil(shown.length / columns) * (cell + label);
    const image = sharp({ create: { width: columns * cell, height, channels: 3, background: '#C3CFDC' } });
    await write(`${sheet}-${page + 1}.png`, await image.composite(tiles.flat()).png().toBuffer());
  }
}

async function render() {
  const { files, images } = collect();
  await Promise.all(
    files.map(async ({ path, picture }) => write(`${assets}/${path}`, await encode(picture))),
  );
  await write(
    `${assets}/app-icon.png`,
    await sharp(Buffer.from(svg(logo(1024), logo(1024).frames[0]!)))
      .removeAlpha()
      .png()
      .toBuffer(),
  );
  await write(`${assets}/splash.png`, await encode(splash));

  const groups = Object.entries(images).map(([group, entries]) => {
    const lines = entries.map(([entry, { path }]) => `    ${entry}: require('../assets/${path}'),\n`);
    return `  ${group}: {\n${lines.join('')}  },\n`;
  });
  await write(
    module,
    `import type { ImageSourcePropType } from 'react-native';

// Written by \`npm run art\` from art/table.ts.
const files = {
${groups.join('')}};

type Groups = typeof files;

export const images: { [Group in keyof Groups]: Record<keyof Groups[Group], ImageSourcePropType> } = files;
`,
  );

  const kept = new Set(files.map(({ path }) => path));
  for (const group of Object.keys(table))
    for (const name of await readdir(`${assets}/${group}`))
      if (!kept.has(`${group}/${name}`)) await rm(`${assets}/${group}/${name}`);

  await writeSheets(files);
  console.log(`${files.length} pictures`);
}

void render();
