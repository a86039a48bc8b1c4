/*
 * Arranges picture files in a grid with captions and writes the result as one or more images.
 * writeContactSheets cuts the tiles into pages and awaits writeSheet for one page after another;
 * that scales the files, draws the captions as SVG and composites both onto a plain ground.
 */
import { mkdir } from 'node:fs/promises';
import { dirname } from 'node:path';
import sharp from 'sharp';
import type { Picture } from './shapes';

type Tile = { path: string; picture: Picture; entries: string[] };

const WIDTH = 1500;
const CAPTION = 40;
const PER_SHEET = 80;

async function writeSheet(tiles: Tile[], file: string) {
  // A few pictures are shown larger.
  const columns = tiles.length > 20 ? 10 : 5;
  // The choice is made per sheet: of 100 tiles, the first 80 get cells of 150 and the remaining 20
  // get cells of 300.
  const cell = WIDTH / columns;
  const layers = await Promise.all(
    tiles.map(async ({ path, picture: { width, height }, entries: [entry, ...others] }, index) => {
      const left = (index % columns) * cell;
      const top = Math.floor(index / columns) * (cell + CAPTION);
      // Small pictures are tripled, a 24 icon to 72, but the cell keeps 10 free on either side.
      const size = Math.round(Math.min(cell - 20, Math.max(width, height) * 3));
      const input = await sharp(path).resize(size, size, { fit: 'inside' }).png().toBuffer();
      const caption =
        `<svg width="${cell}" height="${CAPTION}" font-size="10" font-family="sans-serif">` +
        `<text x="4" y="14">${entry}${others.length ? ` +${others.length}` : ''}</text>` +
        `<text x="4" y="28" fill="#567">${width} x ${height}</text></svg>`;
      return [
        { input, left: left + 10, top: top + 10 },
        { input: Buffer.from(caption), left, top: top + cell },
      ];
    }),
  );
  const height = Math.ceil(tiles.length / columns) * (cell + CAPTION);
  await sharp({ create: { width: WIDTH, height, channels: 3, background: '#C3CFDC' } })
    .composite(layers.flat())
    .toFile(file);
}

/** Lays the pictures out with their names, for review. Further sheets get "-2", "-3" … in their file names. */
export async function writeContactSheets(tiles: Tile[], file: string) {
  await mkdir(dirname(file), { recursive: true });
  const written = [];
  // Without tiles no sheet is written and the returned list is empty.
  for (let page = 0; page * PER_SHEET < tiles.length; page++) {
    const name = page ? file.replace(/(\.png)?$/, `-${page + 1}.png`) : file;
    await writeSheet(tiles.slice(page * PER_SHEET, (page + 1) * PER_SHEET), name);
    written.push(name);
  }
  return written;
}
