import { mkdirSync } from 'node:fs';
import sharp from 'sharp';
import { BANKS } from '../../backend/records/wallet';
import { box, colour, disc, shape, still, svg } from '../shapes';

const PAINTS = ['#D9483B', '#17A08B', '#2A62B8', '#C93A5B', '#2E9150', colour.blue];

/** One emblem for all banks: they differ by colour and name. */
const emblem = (paint: string) =>
  disc(17, 18, 16, paint) +
  shape('M17 8l10 6H7z', colour.white) +
  [9.5, 15.5, 21.5].map((x) => box(x, 15.5, 3, 7.5, 0.6, colour.white)).join('') +
  box(8, 24.2, 18, 2.2, 1, colour.white);

/** The wide logos of the sample banks. Needs a Chinese font on this machine. */
export async function drawBanks(folder: string) {
  mkdirSync(folder, { recursive: true });
  for (const [index, { logo, name }] of BANKS.entries()) {
    const words = `<text x="41" y="24.5" font-family="Noto Sans CJK SC, sans-serif" font-size="18" font-weight="700" fill="${colour.ink}">${name}</text>`;
    const picture = svg(still(126, 36, ''), emblem(PAINTS[index]!) + words);
    await sharp(Buffer.from(picture), { density: 216 })
      .png({ palette: true })
      .toFile(`${folder}/${logo}.png`);
  }
}
