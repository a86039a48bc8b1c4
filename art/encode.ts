import sharp from 'sharp';
import { type Picture, svg } from './shapes';

const rasterize = (picture: Picture, frame: string) =>
  sharp(Buffer.from(svg(picture, frame)), { density: 72 * (picture.density ?? 3) });

/** A GIF has no partial transparency, so edges are blended with white, the background of most pages. */
async function flattenEdges(frame: sharp.Sharp) {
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

/** A PNG for one frame, a GIF for several. */
export async function encode(picture: Picture) {
  const [first = '', ...others] = picture.frames;
  if (!others.length)
    return rasterize(picture, first)
      .png({ compressionLevel: 9, palette: picture.width <= 100 })
      .toBuffer();
  const frames = await Promise.all(picture.frames.map((frame) => flattenEdges(rasterize(picture, frame))));
  return sharp(frames, { join: { animated: true } })
    .gif({ delay: frames.map(() => 40), loop: 0, dither: 0, effort: 7 })
    .toBuffer();
}

/** App stores reject an icon with an alpha channel. */
export const encodeAppIcon = (picture: Picture) =>
  sharp(Buffer.from(svg(picture, picture.frames[0]!)))
    .removeAlpha()
    .png()
    .toBuffer();
