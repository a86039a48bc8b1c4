/*
 * Holds a set of icons as SVG path data on a grid of 24 and turns them into pictures. outline and
 * filled look an icon up by name and return markup still in grid units; line, solid, badge and
 * button scale that to the wanted size and wrap it with still. Other drawings can place the result
 * of filled themselves. The path helpers run while the table is being built, so o, pane, speaker
 * and bubble have to be defined above it.
 */
import { at, colour, disc, fade, round, shape, starPath, still, stroke } from './shapes';

/**
 * A circle as path data, so that it can be joined with other paths. It takes two half arcs, from
 * the leftmost point to the rightmost and back, because an SVG arc whose start and end coincide
 * draws nothing. It ends in z, which filled takes as the sign of a closed detail.
 */
const o = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0z`;

/**
 * A rounded rectangle as a closed path, with x and y at its upper left corner and w and h as outer
 * measures. Neither may be less than 2 r, or the straight edges would run backwards. The body of
 * mic uses that limit: with a width of 6 and a radius of 3 the top edge has length 0 and the ends
 * become half circles.
 */
const pane = (x: number, y: number, w: number, h: number, r: number) =>
  `M${x + r} ${y}h${w - 2 * r}a${r} ${r} 0 0 1 ${r} ${r}v${h - 2 * r}a${r} ${r} 0 0 1 ${-r} ${r}h${2 * r - w}` +
  `a${r} ${r} 0 0 1 ${-r} ${-r}v${2 * r - h}a${r} ${r} 0 0 1 ${r} ${-r}z`;

/**
 * Shared by sound and mute, which differ in the parts beside it.
 */
const speaker = 'M4 9.5h3L11.5 6v12L7 14.5H4z';
/**
 * Shared by comment and message, which differ in the details inside.
 */
const bubble =
  'M5.5 4.5h13a2 2 0 0 1 2 2v8.5a2 2 0 0 1-2 2h-5.6L8.5 20.5v-3.5h-3a2 2 0 0 1-2-2V6.5a2 2 0 0 1 2-2z';

/**
 * An empty string keeps the place of a part that is not used. The parts of an icon are joined into
 * one path, so each has to begin with an absolute M; a relative start would depend on where the
 * part before it ended.
 */
type Strokes = [body: string, inside?: string, beside?: string];

/**
 * Drawn on a grid of 24: the body, the details inside it, the parts beside it.
 * A solid icon has its body filled; the details then take the colour of the paper, closed ones filled too.
 */
const icons = {
  left: ['', '', 'M15 4.5 7.5 12l7.5 7.5'],
  right: ['', '', 'M9 4.5 16.5 12 9 19.5'],
  up: ['', '', 'M4.5 15.5 12 8l7.5 7.5'],
  down: ['', '', 'M4.5 8.5 12 16l7.5-7.5'],
  close: ['', '', 'M5.5 5.5l13 13M18.5 5.5l-13 13'],
  plus: ['', '', 'M12 5v14M5 12h14'],
  minus: ['', '', 'M5 12h14'],
  check: ['', '', 'M4.8 12.5l5 5L19.5 7'],
  more: ['', '', 'M5 12h.01M12 12h.01M19 12h.01'],
  menu: ['', '', 'M4.5 6.5h15M4.5 12h15M4.5 17.5h9'],
  swap: ['', '', 'M4.5 9h14.5l-4-4M19.5 15H5l4 4'],
  reload: ['', '', 'M19 12a7 7 0 1 1-2.3-5.2L19.5 9.5M19.5 4.8v4.7h-4.7'],
  link: [
    '',
    '',
    'M9.8 14.2l4.4-4.4M11 7.7l2.5-2.5a3.75 3.75 0 0 1 5.3 5.3L16.3 13M13 16.3l-2.5 2.5a3.75 3.75 0 0 1-5.3-5.3L7.7 11',
  ],
  trend: ['', '', 'M4 17l5-5.5 3.5 3L20 7M15 6.5h5.2v5.2'],
  download: ['', '', 'M12 4v11M7.5 10.8 12 15.3l4.5-4.5M4.5 19.5h15'],
  upload: ['', '', 'M12 15.5V4.5M7.5 9 12 4.5 16.5 9M4.5 15.5V18a2 2 0 0 0 2 2h11a2 2 0 0 0 2-2v-2.5'],
  search: ['', '', `${o(10.8, 10.8, 6.3)}M15.5 15.5l4.5 4.5`],
  eyeShut: [
    '',
    '',
    'M3.5 9.5c2.1 3.3 4.9 4.9 8.5 4.9s6.4-1.6 8.5-4.9M12 14.8v3M7 13.5l-1.7 2.6M17 13.5l1.7 2.6',
  ],
  eye: ['M3 12c2.3-4 5.3-6 9-6s6.7 2 9 6c-2.3 4-5.3 6-9 6s-6.7-2-9-6z', o(12, 12, 2.8)],
  grid: [
    pane(4, 4, 6.5, 6.5, 1.5) +
      pane(13.5, 4, 6.5, 6.5, 1.5) +
      pane(4, 13.5, 6.5, 6.5, 1.5) +
      o(16.75, 16.75, 3.25),
  ],
  filter: ['M4 5h16l-6.2 7.2V19l-3.6-2v-4.8z'],
  star: [starPath(12, 12.7, 9.3, 0.48)],
  heart: ['M12 20 4.7 12.7a4.7 4.7 0 0 1 6.65-6.65L12 6.7l.65-.65a4.7 4.7 0 0 1 6.65 6.65z'],
  thumb: [
    'M8.2 10.8l3.4-6.6a2.1 2.1 0 0 1 3.5 2.1L14.3 9.5h3.6a2 2 0 0 1 2 2.4l-1.2 6a2 2 0 0 1-2 1.6H8.2zM4 10.8h1.5v8.7H4z',
  ],
  comment: [bubble, 'M8 10.8h.01M12 10.8h.01M16 10.8h.01'],
  message: [bubble, 'M8 9.5h8M8 12.8h5'],
  share: [o(17.3, 5.8, 2.6) + o(6.2, 12, 2.6) + o(17.3, 18.2, 2.6), '', 'M8.6 10.7 15 7.1M8.6 13.3 15 16.9'],
  edit: ['M4.5 19.5l1-4.3L16 4.7a1.9 1.9 0 0 1 2.7 0l.6.6a1.9 1.9 0 0 1 0 2.7L8.8 18.5z', 'M13.8 7l3.2 3.2'],
  trash: [
    'M6.3 7.5h11.4l-.8 11.2a1.9 1.9 0 0 1-1.9 1.8H9a1.9 1.9 0 0 1-1.9-1.8z',
    'M10.3 11.5v5M13.7 11.5v5',
    'M4.5 7.5h15M9.3 7.2V4.3h5.4v2.9',
  ],
  copy: [
    pane(8.5, 8.5, 11.5, 11.5, 2),
    '',
    'M15.5 8.3V6a2 2 0 0 0-2-2H6a2 2 0 0 0-2 2v7.5a2 2 0 0 0 2 2h2.3',
  ],
  film: [`${pane(3, 6, 12.5, 12, 2.5)}M18 10.5l3-2v7l-3-2z`],
  mic: [pane(9, 3.5, 6, 10.5, 3), '', 'M5.5 11.5a6.5 6.5 0 0 0 13 0M12 18v2.8'],
  play: ['M8 5.3v13.4L18.8 12z'],
  expand: ['', '', 'M4.5 9.2V4.5h4.7M14.8 4.5h4.7v4.7M19.5 14.8v4.7h-4.7M9.2 19.5H4.5v-4.7'],
  shrink: ['', '', 'M9.2 4.5v4.7H4.5M19.5 9.2h-4.7V4.5M14.8 19.5v-4.7h4.7M4.5 14.8h4.7v4.7'],
  pause: [pane(6.8, 5.2, 3.2, 13.6, 1) + pane(14, 5.2, 3.2, 13.6, 1)],
  sound: [speaker, '', 'M14.8 9a4.2 4.2 0 0 1 0 6M17.5 6.5a7.8 7.8 0 0 1 0 11'],
  mute: [speaker, '', 'M15.5 9.5l5 5M20.5 9.5l-5 5'],
  book: [
    'M12 6.5C10 5 7.2 4.4 3.5 4.7v13.2c3.7-.3 6.5.3 8.5 1.8 2-1.5 4.8-2.1 8.5-1.8V4.7C16.8 4.4 14 5 12 6.5z',
    'M12 6.7v12.6',
  ],
  course: [pane(3.5, 4.5, 17, 12.5, 2), 'M10.3 8.3v5l4-2.5z', 'M8 20h8'],
  watch: [pane(3.2, 4.6, 17.6, 14.8, 4.4), 'M10.2 8.9v6.2l5.1-3.1z'],
  compass: [o(12, 12, 8.7), 'M15.9 8.1l-2.4 5.4-5.4 2.4 2.4-5.4z'],
  create: [pane(4.3, 3.4, 15.4, 17.2, 4.2), 'M8.3 15.9l.7-3 5.2-5.2a1.5 1.5 0 0 1 2.2 2.2l-5.2 5.2z'],
  user: [o(12, 8, 4) + 'M4.8 20c.4-4 3-6.2 7.2-6.2s6.8 2.2 7.2 6.2z'],
  users: [
    `${o(9, 8.5, 3.5)}M2.8 19c.3-3.6 2.5-5.5 6.2-5.5s5.9 1.9 6.2 5.5z`,
    '',
    'M15.5 5.3a3.5 3.5 0 0 1 0 6.4M17.8 14.2c2 .8 3.2 2.4 3.4 4.8',
  ],
  userPlus: [`${o(10, 8, 3.8)}M3.3 19.5c.3-3.9 2.7-6 6.7-6s6.4 2.1 6.7 6z`, '', 'M18.5 7v5M16 9.5h5'],
  contacts: [
    pane(5, 3.5, 14.5, 17, 2.5),
    `${o(12.5, 9.5, 2.2)}M8.7 16c.3-2 1.6-3.1 3.8-3.1s3.5 1.1 3.8 3.1`,
    'M3 8.5h2.5M3 15.5h2.5',
  ],
  cart: ['M6.2 7.5h14l-1.7 7.5H7.8z', '', `M3 4.5h2.5L7.8 15${o(9, 18.7, 1.2)}${o(17, 18.7, 1.2)}`],
  bag: [
    'M5.2 8h13.6l1 10.5a1.9 1.9 0 0 1-1.9 2H6.1a1.9 1.9 0 0 1-1.9-2z',
    'M8.5 8.2v2.3M15.5 8.2v2.3',
    'M8.5 8V7.3a3.5 3.5 0 0 1 7 0V8',
  ],
  wallet: [
    pane(3.5, 6, 17, 13.5, 2.5),
    'M20.3 10.5h-4.5a2.2 2.2 0 0 0 0 4.4h4.5M16 12.7h.01',
    'M6.5 5.8l9-2v2',
  ],
  card: [pane(3, 5.5, 18, 13, 2.2), 'M3.5 10h17M6.5 14.8h4'],
  bill: ['M5.5 3.5h13v17l-2.2-1.5-2.1 1.5-2.2-1.5-2.2 1.5-2.1-1.5-2.2 1.5z', 'M9 8.5h6M9 12.5h6'],
  list: [
    'M7 3.5h7L18.5 8v10.5a2 2 0 0 1-2 2H7a2 2 0 0 1-2-2v-13a2 2 0 0 1 2-2z',
    'M8.5 10.5H15M8.5 14H15M8.5 17.2H12',
  ],
  task: [pane(4.5, 5, 15, 15.5, 2.2), 'M8.5 13l2.6 2.6 4.6-4.6', 'M9 3.5h6v3H9z'],
  record: [o(12, 12, 8.5), 'M12 7.2V12l3.3 2'],
  bell: ['M6.2 16.5V11a5.8 5.8 0 0 1 11.6 0v5.5z', '', 'M4.3 16.7h15.4M10.2 19.8h3.6M12 5V3.7'],
  headset: [
    'M4 13h2.3a1 1 0 0 1 1 1v3.5a1 1 0 0 1-1 1H5a1 1 0 0 1-1-1zM20 13h-2.3a1 1 0 0 0-1 1v3.5a1 1 0 0 0 1 1H19a1 1 0 0 0 1-1z',
    '',
    'M4 13.5V12a8 8 0 0 1 16 0v1.5M19 18.7c-.6 1.5-2.3 2.2-5 2.2',
  ],
  info: [o(12, 12, 8.5), 'M12 11.3v5M12 7.8h.01'],
  help: [o(12, 12, 8.5), 'M9.6 9.6a2.5 2.5 0 1 1 3.7 2.2c-.9.5-1.3 1-1.3 1.9M12 16.6h.01'],
  warn: ['', '', 'M12 5v8.5M12 18.5h.01'],
  settings: [cog(), o(12, 12, 2.9)],
  gift: [
    `${pane(3.8, 8, 16.4, 4, 1)}M5.3 12h13.4v6.7a1.8 1.8 0 0 1-1.8 1.8H7.1a1.8 1.8 0 0 1-1.8-1.8z`,
    'M12 8v12',
    'M12 8C8.5 8 7 6.9 7 5.4 7 4.2 7.9 3.5 9 3.5c1.7 0 2.7 1.7 3 4.5.3-2.8 1.3-4.5 3-4.5 1.1 0 2 .7 2 1.9C17 6.9 15.5 8 12 8',
  ],
  calendar: [pane(3.8, 5.5, 16.4, 15, 2.2), 'M4 10h16M9 15l2.2 2.2L15.2 13', 'M8.3 3.5v3.8M15.7 3.5v3.8'],
  phone: [
    'M7.8 3.8l2.4 4.3-1.9 2.1c1.1 2.4 2.9 4.2 5.4 5.5l2.1-1.9 4.3 2.4c-.5 2.7-1.9 4.1-4.3 4.1C9.7 20.3 3.7 14.3 3.7 8.1c0-2.4 1.4-3.8 4.1-4.3z',
  ],
  mobile: [pane(6.5, 3, 11, 18, 2.4), 'M10.8 18.2h2.4'],
  pin: ['M12 21c-4.5-4.3-6.7-7.8-6.7-10.7a6.7 6.7 0 0 1 13.4 0C18.7 13.2 16.5 16.7 12 21z', o(12, 10.2, 2.4)],
  route: ['M20.5 3.5 3.5 10.8l7.2 2.5 2.5 7.2z'],
  lock: [pane(5, 10.5, 14, 10, 2.2), 'M12 14.5v2.2', 'M8 10.2V8a4 4 0 0 1 8 0v2.2'],
  shield: [
    'M12 3.2c2.4 1.7 4.9 2.5 7.6 2.6v5.6c0 4.4-2.6 7.5-7.6 9.6-5-2.1-7.6-5.2-7.6-9.6V5.8c2.7-.1 5.2-.9 7.6-2.6z',
    'M8.5 12l2.5 2.5 4.6-4.6',
  ],
  horn: ['M4 10v4l3 .5L17.5 19V5L7 9.5z', '', 'M8 14.8l1.2 4.7h2.6l-1.2-3.6M20 10.3v3.4'],
  ear: [
    '',
    '',
    'M6.5 10a5.7 5.7 0 0 1 11.4 0c0 4.2-3.8 4.7-3.8 7.6a3 3 0 0 1-5.7 1.2M9.7 10.3a2.6 2.6 0 0 1 5.2 0c0 1.9-2.2 2-2.2 3.9',
  ],
  medal: [o(12, 14.5, 6), starPath(12, 14.7, 2.9), 'M8.3 9.8 5.5 3.5h4l2.5 5 2.5-5h4l-2.8 6.3'],
  poster: [pane(4.5, 3.5, 15, 17, 2), `M7.5 14l3-3 2.5 2.5 1.5-1.5 2 2M7.5 17.5h5${o(14.5, 7.8, 1.2)}`],
  puzzle: ['M4 8h4.2a2.3 2.3 0 1 1 4.1 0H16v4.1a2.3 2.3 0 1 1 0 4.2V20H4z'],
  note: [
    'M6.5 3.5h11a2 2 0 0 1 2 2V14l-6 6.5h-7a2 2 0 0 1-2-2v-13a2 2 0 0 1 2-2z',
    'M13.5 20v-6h6M8 8.5h8M8 12h3.5',
  ],
  chart: ['M5 12.5h3.2V20H5zM10.4 8h3.2v12h-3.2zM15.8 4H19v16h-3.2z'],
  gauge: ['M5.2 18.5a8.7 8.7 0 1 1 13.6 0z', 'M12 14l3.5-4.5'],
  child: [o(12, 12, 8.5), 'M9 10.8h.01M15 10.8h.01M9 14.3c1.7 1.9 4.3 1.9 6 0M12 3.5c-1.5 1-1.5 2.3 0 3'],
  medical: [pane(3.5, 7, 17, 13, 2.5), 'M12 10.5v6M9 13.5h6', 'M9 6.8V4.5h6v2.3'],
  hand: [
    'M8 13V6.5a1.3 1.3 0 0 1 2.6 0V5a1.3 1.3 0 0 1 2.6 0v1a1.3 1.3 0 0 1 2.6 0v1.5a1.3 1.3 0 0 1 2.6 0V14c0 4-2.2 6.5-6 6.5-3 0-4.4-1.3-5.8-3.9L4.7 13a1.4 1.4 0 0 1 2.3-1.5z',
    'M10.6 7v4M13.2 7v4M15.8 8v3',
  ],
  storm: [
    'M7 14a4 4 0 0 1 .3-8A5.5 5.5 0 0 1 17.7 7.5a3.3 3.3 0 0 1-.5 6.5z',
    '',
    'M12.8 16.2l-1.8 2.6h2.6L11.8 21.4',
  ],
  home: ['M4 11.2 12 4l8 7.2V19a1.5 1.5 0 0 1-1.5 1.5h-13A1.5 1.5 0 0 1 4 19z', 'M9.7 20.3v-5.5h4.6v5.5'],
  car: [
    'M3.5 12.5l2-5.5a2 2 0 0 1 1.9-1.3h9.2A2 2 0 0 1 18.5 7l2 5.5V18h-17z',
    'M4 12.3h16M6.8 15.3h.01M17.2 15.3h.01',
    'M6 18.2V20M18 18.2V20',
  ],
  box: ['M12 3.5l8 4.2v8.6l-8 4.2-8-4.2V7.7z', 'M4.3 7.9 12 12l7.7-4.1M12 12v8.3'],
  coupon: [
    'M3.5 6.5h17v3.4a2.2 2.2 0 0 0 0 4.2v3.4h-17v-3.4a2.2 2.2 0 0 0 0-4.2z',
    'M14.5 9.5v.01M14.5 12v.01M14.5 14.5v.01M7.5 12H11',
  ],
  vote: [pane(3.5, 11, 17, 9.5, 2), 'M9.5 14h5', 'M7 11l1.5-7h7L17 11'],
  magic: [
    'M10.5 5.5l1.7 4.8 4.8 1.7-4.8 1.7-1.7 4.8-1.7-4.8L4 12l4.8-1.7z',
    '',
    'M18 4v4M16 6h4M18.5 16.5v3M17 18h3',
  ],
  flame: [
    'M12.3 3c.5 3.5 5.7 5.6 5.7 11a6 6 0 0 1-12 0c0-2.5 1.2-4 2.4-5.2.2 1.5.8 2.3 1.7 2.7C9.8 8.3 10.6 5.2 12.3 3z',
  ],
} satisfies Record<string, Strokes>;

/** The rim of a wheel with eight teeth. */
function cog() {
  // The icons table calls cog while it is being built. That works from above because function
  // declarations are hoisted, but the body may not use constants defined below the table, such as
  // weight.
  const point = (r: number, turn: number) => {
    // A turn is counted in teeth, eighths of the full circle: 2 is a quarter turn.
    const angle = (turn / 8) * 2 * Math.PI;
    // Turn 0 points right, and since y grows downwards the points advance clockwise: radius 8.8 at
    // turn 2 lies at 12, 20.8.
    return `${round(12 + r * Math.cos(angle))} ${round(12 + r * Math.sin(angle))}`;
  };
  // Two points on the outer radius form the tip and two on the inner one the valley. The next
  // tooth starts at 1 - 0.16 = 0.84, so one step divides into 0.32 of tip, 0.12 of flank, 0.44 of
  // valley and 0.12 of flank. Changing one of these shares alters its neighbours.
  const teeth = Array.from({ length: 8 }, (_, tooth) =>
    [
      point(8.8, tooth - 0.16),
      point(8.8, tooth + 0.16),
      point(6.7, tooth + 0.28),
      point(6.7, tooth + 0.72),
    ].join('L'),
  );
  // The closing z draws the last flank, from turn 7.72 back to -0.16, which is the same place as
  // 7.84.
  return `M${teeth.join('L')}z`;
}

/**
 * The table uses satisfies instead of a type annotation, which checks the entries yet keeps their
 * names; annotated as a Record with string keys, this type would accept any string.
 */
export type Icon = keyof typeof icons;

const weight = 1.7;

/**
 * All parts become a single path in one paint, so body, inside and beside look alike here. The
 * result is markup on the grid, not yet a picture.
 */
export const outline = (icon: Icon, paint: string, width = weight) =>
  stroke(icons[icon].join(''), paint, width);

/**
 * The body is filled and also stroked, which makes it as large as its outlined form. The details
 * come last, or the body would hide them. The test for z looks at the end of the whole string:
 * poster ends in a circle, so its details are filled, while contacts ends in an open curve and its
 * details are merely stroked. An icon with an empty body, such as check, shows just its strokes.
 */
export function filled(icon: Icon, paint: string, paper: string) {
  // Many entries have fewer than three parts. Annotating the tuple as Strokes lets the absent ones
  // be read, and the defaults turn them into empty strings, which endsWith and the joining need.
  const [body, inside = '', beside = '']: Strokes = icons[icon];
  return (
    shape(body, paint) +
    stroke(body + beside, paint, weight) +
    (inside.endsWith('z') ? shape(inside, paper) : '') +
    stroke(inside, paper, weight)
  );
}

/**
 * The width is in grid units and is scaled along with the icon; it is not the final thickness.
 */
export const line = (icon: Icon, paint: string = colour.ink, size = 24, width = weight) =>
  still(size, size, at(0, 0, size / 24, outline(icon, paint, width)));

/**
 * No ground is painted here, so paper should match the colour on which the picture will be shown;
 * with the default the details appear white on whatever lies behind.
 */
export const solid = (icon: Icon, paint: string, size = 24, paper: string = colour.white) =>
  still(size, size, at(0, 0, size / 24, filled(icon, paint, paper)));

/** A line icon on a disc. */
export const badge = (icon: Icon, ground: string, size = 24, paint: string = colour.white) =>
  still(
    size,
    size,
    disc(size / 2, size / 2, size / 2, ground) +
      at(size * 0.21, size * 0.21, (size * 0.58) / 24, outline(icon, paint, 1.9)),
  );

/**
 * Start and end of the disc's gradient; the second colour also paints the details of the icon on
 * it. The const assertion keeps the entries as pairs, so unpacking them gives two definite
 * strings.
 */
const tints = {
  blue: ['#7CCBFF', '#3A86F3'],
  gold: ['#FFCF66', '#FF9A2E'],
  green: ['#6FE0A8', '#2DBE6C'],
  coral: ['#FF9E8F', '#ED706B'],
  violet: ['#A3B0FF', '#6C78F0'],
  slate: ['#B4C8DE', '#7F9BBD'],
} as const;

/** A solid icon on a disc with soft depth, for menus and share targets. */
export function button(icon: Icon, tint: keyof typeof tints, size = 50) {
  // The offset and the icon's share add up to the whole, 0.24 + 0.52 + 0.24 = 1, which centres the
  // icon: at size 50 it is 26 wide and starts at 12. The end colour serves as paper, so the
  // details in the white icon look like openings onto the disc.
  const [from, to] = tints[tint];
  return still(
    size,
    size,
    disc(size / 2, size / 2, size / 2, fade(from, to)) +
      at(size * 0.24, size * 0.24, (size * 0.52) / 24, filled(icon, colour.white, to)),
  );
}
