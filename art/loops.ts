/*
 * Draws the moving pictures. Each loop gets a function that takes turn, the position within one
 * round, and returns the SVG for that moment; nothing is kept from one call to the next. Motion
 * repeats after a whole round, so the end meets the start without a jump. To keep that when
 * changing a speed, multiply turn by whole numbers only.
 */
import { mascot } from './mascot';
import { coinShape, giftShape, medalShape } from './medals';
import { laptop, twinkle } from './objects';
import { at, colour, disc, fade, loop, round, shape, stroke } from './shapes';

/**
 * One wave per round: 0 at the start, 1 at a quarter, 0 at half, -1 at three quarters.
 */
const swing = (turn: number) => Math.sin(2 * Math.PI * turn);

/** The logo's ring spinning, its play sign pulsing. */
export const spinner = loop(80, 80, 30, (turn) => {
  const dots = Array.from({ length: 10 }, (_, index) => {
    const angle = 2 * Math.PI * (turn - index * 0.055);
    return disc(40 + 24 * Math.cos(angle), 40 + 24 * Math.sin(angle), 5.2 - index * 0.42, mix(index / 10));
  });
  // Reversed so that the small pale dots of the tail are painted first and the head ends up on
  // top.
  return (
    dots.reverse().join('') + at(40, 40, 0.9 + 0.08 * swing(turn), shape('M-6-9.5v19L10 0z', colour.amber))
  );
});

/** From sky blue towards white; a GIF has no partial transparency. */
function mix(part: number) {
  // For part 0.9, red goes from 64 to 64 + 191 × 0.9 × 0.85 = 210, written d2.
  const channel = (from: number) =>
    Math.round(from + (255 - from) * part * 0.85)
      .toString(16)
      .padStart(2, '0');
  return `#${channel(0x40)}${channel(0xab)}${channel(0xfe)}`;
}

export const flame = loop(23, 23, 16, (turn) => {
  const tip = round(1.8 + 0.8 * swing(turn));
  // The sign is opposite to the tip's: when the tip sinks to 2.6, the core rises to 9.5.
  const core = round(10.4 - 0.9 * swing(turn));
  return (
    shape(
      `M11.5 ${tip}C12.5 6 19 8 19 13.8a7.5 7.5 0 0 1-15 0c0-3 1.3-5 2.8-6.5.3 2 1 3 2 3.3C8.3 7.5 9 3.5 11.5 ${tip}z`,
      fade('#FF7A4A', '#F0483C'),
    ) +
    shape(
      `M11.7 ${core}C12.2 12.4 15.5 13.4 15.5 16.2c0 5.4-8 5.4-8 0C7.5 13.8 10.5 12.6 11.7 ${core}z`,
      fade('#FFE08A', '#FFB433'),
    )
  );
});

export const spinningCoin = loop(48, 48, 24, (turn) => {
  // Without the lower limit the coin would vanish at turn 0.5, when it is edge-on.
  const width = Math.max(0.12, Math.abs(Math.cos(Math.PI * turn)));
  return `<g transform="translate(24 0) scale(${round(width)} 1)">${at(-24, 0, 0.48, coinShape())}</g>`;
});

/** A medal that rocks a little and glints. */
export const shiningMedal = loop(45, 45, 30, (turn) => {
  const here = Math.max(0, swing(turn));
  const there = Math.max(0, -swing(turn));
  const medal = medalShape() + twinkle(70, 50, 17 * here) + twinkle(30, 92, 13 * there);
  return at(22.5, 1, 0.36, at(-50, 0, 1, medal), 7 * swing(turn));
});

export const taskGift = loop(48, 48, 24, (turn) => {
  const hop = Math.max(0, swing(turn));
  return at(4, 6 - 3 * hop, 0.4, giftShape) + twinkle(41, 10, 5 * hop, colour.amber);
});

/** The assistant at work: it types while sheets fly from one side to the other. */
export const helper = loop(160, 150, 30, (turn) => {
  const sheet = (delay: number) => {
    // With delays 0 and 0.5, one sheet is at the top of its arc while the other jumps back from x
    // 22 to 134.
    const way = (turn + delay) % 1;
    const paper = shape('M0 0h14l6 6v20H0z', '#CFE6FF') + stroke('M4 11h12M4 16h12M4 21h8', colour.blue, 2);
    return at(134 - 112 * way, 58 - 54 * Math.sin(Math.PI * way), 0.9, paper, 30 - 60 * way);
  };
  const tap = 7 * swing(3 * turn);
  return (
    sheet(0) +
    sheet(0.5) +
    at(
      27,
      18,
      0.53,
      mascot({ face: 'happy', shadow: false, left: [34, 178 + tap], right: [166, 178 - tap] }),
    ) +
    at(28, 98, 1, laptop)
  );
});
