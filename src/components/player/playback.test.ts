import { type Action, begun, formatTime, type Playback, played } from './playback';

test.each([
  [0, '00:00:00'],
  [59.9, '00:00:59'],
  [60, '00:01:00'],
  [3725, '00:62:05'],
])('%d seconds read %s', (seconds, text) => expect(formatTime(seconds)).toBe(text));

const playing: Playback = { ...begun(false), position: 8, duration: 20, hasControls: true };
const paused: Playback = { ...playing, isPaused: true, hasControls: false };

test.each<[string, Playback, Action, Partial<Playback>]>([
  [
    'pausing leaves the large button alone',
    playing,
    { type: 'toggle' },
    { isPaused: true, hasControls: false },
  ],
  ['playing brings the bar', paused, { type: 'toggle' }, { isPaused: false, hasControls: true }],
  [
    'a late report moves no paused bar',
    paused,
    { type: 'progress', position: 9, duration: 20 },
    { position: 8 },
  ],
  [
    'dragging the bar starts a paused video',
    paused,
    { type: 'seek', to: 3 },
    { isPaused: false, position: 3 },
  ],
  ['the end leads back to the beginning', playing, { type: 'end' }, { isPaused: true, position: 0 }],
  [
    'another video begins at 0 and plays on',
    playing,
    { type: 'loading' },
    { isPaused: false, position: 0, duration: 0 },
  ],
])('%s', (_, before, action, after) => expect(played(before, action)).toMatchObject(after));

test('a video that failed is loaded anew when it is played again', () => {
  const failed = played(playing, { type: 'error' });
  expect(failed).toMatchObject({ isPaused: true, trouble: 'failed', attempt: 0 });
  expect(played(failed, { type: 'toggle' })).toMatchObject({ isPaused: false, attempt: 1 });
});
