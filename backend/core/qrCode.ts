import { deflateSync } from 'node:zlib';
import { encode } from 'uqr';

const PIXELS_PER_MODULE = 8;
const PNG_SIGNATURE = Buffer.from('89504e470d0a1a0a', 'hex');

function uint32(value: number) {
  const bytes = Buffer.alloc(4);
  bytes.writeUInt32BE(value);
  return bytes;
}

// `zlib.crc32` is missing in early versions of Node.js 20.
function crc32(bytes: Buffer) {
  let crc = ~0;
  for (const byte of bytes) {
    crc ^= byte;
    for (let bit = 0; bit < 8; bit++) crc = (crc >>> 1) ^ (crc & 1 ? 0xedb88320 : 0);
  }
  return ~crc >>> 0;
}

function chunk(type: string, data: Buffer) {
  const body = Buffer.concat([Buffer.from(type), data]);
  return Buffer.concat([uint32(data.length), body, uint32(crc32(body))]);
}

/** A QR code of the text, as the data URL of a PNG. */
export function qrCodeUrl(text: string) {
  const { data, size } = encode(text, { border: 2 });
  const side = uint32(size * PIXELS_PER_MODULE);
  // With one bit per pixel, a module is one byte wide. Each line starts with its filter type, 0.
  const lines = data.flatMap((modules) =>
    Array<Buffer>(PIXELS_PER_MODULE).fill(Buffer.from([0, ...modules.map((isDark) => (isDark ? 0 : 0xff))])),
  );
  const png = Buffer.concat([
    PNG_SIGNATURE,
    chunk('IHDR', Buffer.concat([side, side, Buffer.from([1, 0, 0, 0, 0])])),
    chunk('IDAT', deflateSync(Buffer.concat(lines))),
    chunk('IEND', Buffer.alloc(0)),
  ]);
  return `data:image/png;base64,${png.toString('base64')}`;
}
