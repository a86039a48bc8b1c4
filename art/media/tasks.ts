/*
 * Draws a fixed list of icon buttons and saves each as a PNG in the folder it is given.
 */
import { mkdirSync } from 'node:fs';
import sharp from 'sharp';
import { button } from '../icons';
import { svg } from '../shapes';

/**
 * The icon also names the file, so an icon listed twice would overwrite its first picture.
 */
const ICONS: Parameters<typeof button>[] = [
  ['user', 'violet'],
  ['play', 'blue'],
  ['task', 'green'],
  ['film', 'coral'],
  ['edit', 'violet'],
  ['note', 'gold'],
  ['share', 'coral'],
  ['userPlus', 'violet'],
  ['star', 'gold'],
  ['comment', 'green'],
  ['flame', 'coral'],
  ['calendar', 'gold'],
  ['bag', 'blue'],
  ['vote', 'green'],
];

/** One picture for each kind of task, such as "task/calendar.png". */
export async function drawTasks(folder: string) {
  mkdirSync(folder, { recursive: true });
  for (const [icon, tint] of ICONS) {
    const picture = button(icon, tint, 42);
    // Sharp reads SVG at 72 dpi by default, so 216 gives three pixels per unit.
    await sharp(Buffer.from(svg(picture, picture.frames[0]!)), { density: 216 })
      .png({ palette: true, effort: 10 })
      .toFile(`${folder}/${icon}.png`);
  }
}
