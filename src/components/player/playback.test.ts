/*
 * Checks the time format and the transitions of playbackReducer as pure functions, without
 * rendering a player. Table rows apply one action to a fixed state; the last test chains two
 * actions.
 */
import { type Action, initialPlayback, formatTime, type Playback, playbackReducer } from './playback';

// 3725 s is 62 whole minutes and 5 s, and the minutes run past 59 instead of filling the first
// field. 59.9 shows that fractions are cut, not rounded up to a minute.
test.each([
  [0, '00:00:00'],
  [59.9, '00:00:59'],
  [60, '00:01:00'],
  [3725, '00:62:05'],
])('formats %d seconds as %s', (seconds, text) => expect(formatTime(seconds)).toBe(text));

const playing: Playback = { ...initialPlayback(false), position: 8, duration: 20, hasControls: true };
/**
 * Both fields change together, as they do in the reducer when it pauses.
 */
const paused: Playback = { ...playing, isPaused: true, hasControls: false };

// toMatchObject compares the listed fields only, so a row says nothing about the rest of the
// state.
test.each<[string, Playback, Action, Partial<Playback>]>([
  ['pausing hides the control bar', playing, { type: 'toggle' }, { isPaused: true, hasControls: false }],
  ['playing shows the control bar', paused, { type: 'toggle' }, { isPaused: false, hasControls: true }],
  [
    'late progress is ignored while paused',
    paused,
    { type: 'progress', position: 9, duration: 20 },
    { position: 8 },
  ],
  ['seeking starts a paused video', paused, { type: 'seek', to: 3 }, { isPaused: false, position: 3 }],
  ['the end rewinds and pauses', playing, { type: 'end' }, { isPaused: true, position: 0 }],
  [
    'a video that was paused during its second attempt stays paused, where it had failed',
    { ...paused, position: 0, resumeAt: 12 },
    { type: 'loaded', duration: 20 },
    { isPaused: true, position: 12, resumeAt: 0 },
  ],
  [
    'a new source starts at 0 and keeps playing',
    playing,
    { type: 'loading' },
    { isPaused: false, position: 0, duration: 0 },
  ],
])('%s', (_, before, action, after) => expect(playbackReducer(before, action)).toMatchObject(after));

// toggle on a paused state is passed on as play, and play after a failure raises attempt from 0 to
// 1.
test('a video that failed is reloaded when it is played again', () => {
  const failed = playbackReducer(playing, { type: 'error' });
  expect(failed).toMatchObject({ isPaused: true, status: 'failed', attempt: 0 });
  expect(playbackReducer(failed, { type: 'toggle' })).toMatchObject({ isPaused: false, attempt: 1 });
});
