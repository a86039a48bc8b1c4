import { HOUR } from '../core/time';

/** How far a user has got in a course. */
export interface Viewing {
  userId: string;
  courseId: string;
  /** Seconds, whichever the medium. */
  position: number;
  duration: number;
  /** How often the course was finished. */
  lookCount: number;
  /** Milliseconds. */
  viewedAt: number;
}

/** The learner's history, the latest first. */
const HISTORY: [courseId: string, position: number, duration: number, lookCount: number][] = [
  ['2104', 9, 22, 0],
  ['2101', 22, 22, 2],
  ['2409', 24, 24, 1],
  ['2601', 16, 25, 0],
  ['2701', 24, 24, 1],
  ['2305', 6, 24, 0],
  ['2501', 18, 22, 1],
];

export const seedViewings = (now: number) => ({
  viewings: HISTORY.map(([courseId, position, duration, lookCount], index): Viewing => ({
    userId: '10001',
    courseId,
    position,
    duration,
    lookCount,
    viewedAt: now - (index * 19 + 3) * HOUR,
  })),
});
