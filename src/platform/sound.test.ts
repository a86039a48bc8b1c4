/*
 * Drives `playOnce` and `openSound` with a fake player and fake timers, so that load errors,
 * timeouts and pauses by the system can be played through without audio. `fakePlayer` sets what
 * `createAudioPlayer` returns, so it must run before a sound is opened; `start` does both. `emit`
 * then passes a status to the listeners that are still registered.
 */
import { type AudioStatus, createAudioPlayer, setAudioModeAsync } from 'expo-audio';
import { openSound, playOnce } from './sound';

function fakePlayer() {
  jest.useFakeTimers();
  const listeners = new Set<(status: Partial<AudioStatus>) => void>();
  const player = {
    isPlaying: false,
    // A getter that makes a new object on each read, so a test can keep an old status.
    get currentStatus() {
      return { timeControlStatus: player.isPlaying ? 'playing' : 'paused' };
    },
    play: () => (player.isPlaying = true),
    pause: () => (player.isPlaying = false),
    // Like the native one, it does not stop the sound.
    remove: () => {},
    addListener: (_: string, listener: (status: Partial<AudioStatus>) => void) => {
      listeners.add(listener);
      return { remove: () => listeners.delete(listener) };
    },
  };
  jest.mocked(createAudioPlayer).mockReturnValue(player as never);
  const emit = (status: Partial<AudioStatus>) => listeners.forEach((listener) => listener(status));
  return { player, emit };
}

function start() {
  const { player, emit } = fakePlayer();
  const calls: string[] = [];
  const stop = playOnce('a.mp3', { ended: () => calls.push('ended'), failed: () => calls.push('failed') });
  return { player, calls, stop, emit };
}

test('a long sound plays to its end, on a muted phone too', () => {
  const { calls, emit } = start();
  expect(setAudioModeAsync).toHaveBeenCalledWith({ playsInSilentMode: true });
  emit({ isLoaded: true });
  // A minute is longer than the load timeout of 20 seconds, so the missing 'failed' shows that
  // `isLoaded` has cleared it.
  jest.advanceTimersByTime(60_000);
  emit({ isLoaded: true, didJustFinish: true });
  expect(calls).toEqual(['ended']);
});

test.each<[string, (sound: ReturnType<typeof start>) => void, string[]]>([
  ['being stopped', ({ stop }) => stop(), []],
  ['a load error', ({ emit }) => emit({ error: '404' }), ['failed']],
  ['a load that takes too long', () => jest.advanceTimersByTime(20_000), ['failed']],
])('a sound is silent after %s', (_, event, calls) => {
  const sound = start();
  expect(sound.player.isPlaying).toBe(true);
  event(sound);
  expect(sound.player.isPlaying).toBe(false);
  // Neither a late status nor a leftover timer may add a callback once the sound has stopped.
  sound.emit({ didJustFinish: true });
  jest.advanceTimersByTime(60_000);
  expect(sound.calls).toEqual(calls);
});

test('a pause by the system and its end are reported, unlike those by the app', () => {
  const { player, emit } = fakePlayer();
  const events: string[] = [];
  const sound = openSound('a.mp3', ({ type }) => events.push(type));
  const report = () => emit({ isLoaded: true, ...player.currentStatus });
  const outdated = player.currentStatus;
  sound.play();
  // This 'paused' contradicts the play command, but the player itself already says 'playing', so
  // the status is outdated and must not be reported.
  emit({ isLoaded: true, ...outdated });
  report();
  expect(events).not.toContain('stopped');
  // Going past `sound` leaves its `shouldPlay` true, which is how a pause by the system looks.
  player.pause();
  report();
  expect(events).toContain('stopped');
  // Now the app wants a pause, so only a later 'playing' counts as unexpected.
  sound.pause();
  report();
  expect(events).not.toContain('play');
  player.play();
  report();
  expect(events).toContain('play');
});
