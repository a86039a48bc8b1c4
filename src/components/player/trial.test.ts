/*
 * Checks which offer covers a course's media and when a trial's time is up. Each overlay row
 * overrides a few fields of one base state, so its name tells what differs.
 */
import { type CourseTrialState, type TrialOffer, trialOver, trialOverlay } from './trial';

/**
 * With no overrides this yields 'start': access by trial, trial unused, two left. Codes appear as
 * numbers here and as strings in some rows, so both forms must compare equal.
 */
const untried: CourseTrialState = {
  lookAuthority: 2,
  tryStatus: 0,
  count: 2,
  isAudioChosen: false,
  wasStarted: false,
  isRunning: false,
};
const running = { wasStarted: true, isRunning: true };

// Several rows pin the order of the checks: closed access wins over a running trial, and a running
// trial wins over a fresh count or status.
test.each<[string, Partial<CourseTrialState>, TrialOffer | undefined]>([
  ['full access', { lookAuthority: '1', tryStatus: 1, count: 0 }, undefined],
  ['a closed course, even during a trial', { lookAuthority: '3', ...running }, 'buy'],
  ['trials left', {}, 'start'],
  ['no trials left', { count: 0 }, 'task'],
  ['a used trial, whatever the count', { tryStatus: '1', count: 0 }, 'repeat'],
  ['the audio of an untried course', { isAudioChosen: true }, 'buy'],
  ['the audio after the cut-off', { isAudioChosen: true, wasStarted: true, tryStatus: 1 }, 'buy'],
  ['the audio before the cut-off', { isAudioChosen: true, wasStarted: true }, undefined],
  ['a running trial whose count was read again', { ...running, count: 0 }, undefined],
  ['a running trial whose status was read again', { ...running, tryStatus: 1 }, undefined],
])('the overlay for %s', (_, state, offer) => expect(trialOverlay({ ...untried, ...state })).toBe(offer));

// Whole seconds are compared, so 59.9 counts as 59. Empty and null limits parse to NaN, and any
// comparison with NaN is false.
test.each([
  [59.9, 60, false],
  [60, '60', true],
  [0, 0, true],
  [600, '', false],
  [600, null, false],
])('%d s against the limit %p: over is %p', (position, limit, isOver) =>
  expect(trialOver(position, limit)).toBe(isOver),
);
