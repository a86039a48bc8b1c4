/** One frame is a still picture, several are a loop. Sizes are layout units. */
export type Picture = {
  width: number;
  height: number;
  frames: string[];
  /** Pixels per layout unit: 3, or less for a large loop. */
  density?: number;
};

export const colour = {
  white: '#FFFFFF',
  black: '#101010',
  ink: '#333333',
  text: '#4A4A4A',
  grey: '#999999',
  pale: '#CCCCCC',
  mist: '#E9EEF4',
  sky: '#40ABFE',
  blue: '#4A9AFA',
  deep: '#2F6FE0',
  navy: '#21406F',
  ice: '#D9ECFF',
  frost: '#EFF7FF',
  amber: '#FFB433',
  sun: '#FFD35C',
  orange: '#FF9130',
  money: '#FF5E2C',
  red: '#ED706B',
  green: '#35C47C',
  brown: '#9A5B14',
};

export const still = (width: number, height: number, body: string): Picture => ({
  width,
  height,
  frames: [body],
});

/** `draw` gets the loop's progress, 0 to 1. */
export const loop = (
  width: number,
  height: number,
  count: number,
  draw: (turn: number) => string,
): Picture => ({
  width,
  height,
  frames: Array.from({ length: count }, (_, frame) => draw(frame / count)),
});

type Direction = 'down' | 'across' | 'slant' | 'out';

/** A gradient as a paint. Colours may carry an opacity: #RRGGBBAA. `svg` writes its definition. */
export const fade = (from: string, to: string, direction: Direction = 'down') =>
  `url(#${direction}-${from.slice(1)}-${to.slice(1)})`;

/**
 * Fractions of the painted shape's own bounding box, so a gradient stretches with its shape.
 * Nothing is needed for 'out': a radial gradient by default starts in the middle and ends at half
 * the box.
 */
const ends: Record<Direction, string> = {
  down: 'x1="0" y1="0" x2="0" y2="1"',
  across: 'x1="0" y1="0" x2="1" y2="0"',
  slant: 'x1="0" y1="0" x2="1" y2="1"',
  out: '',
};

function stop(offset: number, hex: string) {
  // Eight digits end in an opacity: FFFFFF2E gives 0x2E / 255, about 0.18. Six digits are opaque.
  const opacity = hex.length === 8 ? parseInt(hex.slice(6), 16) / 255 : 1;
  return `<stop offset="${offset}" stop-color="#${hex.slice(0, 6)}" stop-opacity="${opacity}"/>`;
}

function definition(id: string) {
  // The id carries the whole gradient: "down-6CC6FF-2F74EA" splits into direction and two colours.
  // That is why `fade` takes hex colours with their leading #, and why no part may contain a
  // hyphen.
  const [direction, from, to] = id.split('-') as [Direction, string, string];
  const kind = direction === 'out' ? 'radialGradient' : 'linearGradient';
  return `<${kind} id="${id}" ${ends[direction]}>${stop(0, from)}${stop(1, to)}</${kind}>`;
}

export function svg({ width, height }: Picture, body: string) {
  // Collects the gradients the body refers to. The set defines each one once, however often it is
  // used. Other references, such as a clip path's, do not match and must be defined by the body
  // itself.
  const paints = new Set(
    Array.from(body.matchAll(/url\(#((?:down|across|slant|out)-[^)]+)\)/g), ([, id]) => id!),
  );
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}">` +
    `<defs>${[...paints].map(definition).join('')}</defs>${body}</svg>`
  );
}

export const round = (value: number) => Math.round(value * 100) / 100;

const group = (attributes: string, ...parts: string[]) => `<g ${attributes}>${parts.join('')}</g>`;

/**
 * SVG applies these from right to left: the body is scaled, then turned around its own 0 0, then
 * moved to the point. `turn` is in degrees here, unlike in `around`. The scale is rounded too, so
 * a third becomes 0.33.
 */
export const at = (x: number, y: number, scale: number, body: string, turn = 0) =>
  group(`transform="translate(${round(x)} ${round(y)}) rotate(${round(turn)}) scale(${round(scale)})"`, body);

export const faint = (opacity: number, ...parts: string[]) => group(`opacity="${round(opacity)}"`, ...parts);

export const disc = (x: number, y: number, r: number, fill: string) =>
  `<circle cx="${round(x)}" cy="${round(y)}" r="${round(r)}" fill="${fill}"/>`;

/**
 * The line is centred on the radius: r 10 with width 4 covers 8 to 12 from the centre.
 */
export const ring = (x: number, y: number, r: number, width: number, stroke: string) =>
  `<circle cx="${round(x)}" cy="${round(y)}" r="${round(r)}" fill="none" stroke="${stroke}" stroke-width="${width}"/>`;

export const oval = (x: number, y: number, rx: number, ry: number, fill: string) =>
  `<ellipse cx="${round(x)}" cy="${round(y)}" rx="${round(rx)}" ry="${round(ry)}" fill="${fill}"/>`;

export const box = (x: number, y: number, width: number, height: number, corner: number, fill: string) =>
  `<rect x="${round(x)}" y="${round(y)}" width="${round(width)}" height="${round(height)}" rx="${corner}" fill="${fill}"/>`;

export const shape = (d: string, fill: string) => `<path d="${d}" fill="${fill}"/>`;

export const stroke = (d: string, paint: string, width: number) =>
  `<path d="${d}" fill="none" stroke="${paint}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

/** Positions of small things, as "x y size, x y size": the third number is a size or an angle. */
export const places = (list: string) =>
  list.split(', ').map((place) => place.split(' ').map(Number) as [number, number, number]);

/** Points around a centre, the first one on top. */
export const around = (count: number, x: number, y: number, r: number, turn = 0): [number, number][] =>
  Array.from({ length: count }, (_, index) => {
    // `turn` is a fraction of a full circle. Taking off a quarter circle puts the first point on
    // top, and since y grows downwards the rest follow clockwise: four points with r 10 around 0 0
    // are 0 -10, 10 0, 0 10 and -10 0.
    const angle = 2 * Math.PI * (index / count + turn) - Math.PI / 2;
    return [round(x + r * Math.cos(angle)), round(y + r * Math.sin(angle))];
  });

export const polygon = (points: [number, number][]) =>
  `M${points.map((point) => point.join(' ')).join('L')}z`;

export function starPath(x: number, y: number, r: number, inner = 0.5, count = 5) {
  const outside = around(count, x, y, r);
  // Half a step further round, so that each notch falls midway between two tips; with five points
  // that is a tenth of a circle, or 36 degrees. Taking tips and notches in turn then gives the
  // outline.
  const inside = around(count, x, y, r * inner, 0.5 / count);
  return polygon(outside.flatMap((point, index) => [point, inside[index]!]));
}

/** Rays from a centre, as wide as the gaps between them; one path, so that a gradient spans them all. */
export function beams(x: number, y: number, r: number, count: number, turn = 0) {
  // A ray ends half a step after it starts. Twelve rays start 30 degrees apart, so ray and gap are
  // 15 degrees each.
  const ends = around(count, x, y, r, turn + 0.5 / count);
  // Each ray is a triangle from the centre, its outer edge straight and not an arc.
  return around(count, x, y, r, turn)
    .map((start, index) => polygon([[x, y], start, ends[index]!]))
    .join('');
}
