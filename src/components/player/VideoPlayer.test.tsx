/*
 * Drives the video players and `useFullScreen` without real media. `videos` collects the fake
 * players in the order they are made, so `at(-1)` is the newest. The tests emit a fake's events by
 * hand, press the controls on the screen, and then check the fake's `currentTime` and `isPlaying`
 * or what is shown. `Page` puts the content inside a navigation screen.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { videos } from '@test/video';
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { ActivityIndicator, type LayoutChangeEvent, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Theme } from '@/base/theme';
import { orientation } from '@/platform/orientation';
import { useFullScreen } from './useFullScreen';
import { CourseVideoPlayer, SimpleVideoPlayer } from './VideoPlayer';

const Stack = createNativeStackNavigator();
const Page = ({ children }: { children: ReactNode }) => (
  <NavigationContainer>
    <Stack.Navigator>
      <Stack.Screen name="page">{() => children}</Stack.Screen>
    </Stack.Navigator>
  </NavigationContainer>
);
const show = (content: ReactNode) => render(<Page>{content}</Page>);
const button = (name: string) => screen.getByRole('button', { name });

test('one video plays at a time', () => {
  show(
    <>
      <SimpleVideoPlayer videoURL="first.mp4" />
      <SimpleVideoPlayer videoURL="second.mp4" />
    </>,
  );
  // The two newest fakes, in the order of the players above.
  const playing = () => videos.slice(-2).map(({ isPlaying }) => isPlaying);
  expect(playing()).toEqual([false, false]);
  fireEvent.press(screen.getAllByRole('button', { name: '播放' })[0]!);
  expect(playing()).toEqual([true, false]);
  // `getByRole` throws on several matches, so this also proves that just one play button is left:
  // the one of the video that isn't playing.
  fireEvent.press(button('播放'));
  expect(playing()).toEqual([false, true]);
  fireEvent.press(button('播放'));
  expect(playing()).toEqual([true, false]);
});

/**
 * Puts the bar's left edge at x = 100, since `Grip` takes the difference of the two as the edge.
 */
const at = (pageX: number) => ({ nativeEvent: { pageX, locationX: pageX - 100 } });

// The number is the expected time while the finger is still down: 15 if the player has already
// sought, 0 if it waits for the release.
test.each([
  ['a Watch video seeks during the drag', SimpleVideoPlayer, 15],
  ['a course video seeks on release', CourseVideoPlayer, 0],
])('%s', (_, Player, whileDragged) => {
  show(<Player videoURL="lesson.mp4" />);
  const video = videos.at(-1)!;
  // The slider can't be dragged until the length is known, so this has to come before the touches.
  video.emit('sourceLoad', { duration: 20 });
  fireEvent.press(button('显示播放控件'));
  const bar = screen.getByRole('slider');
  // Without a layout the width would stay 1, and both touches would land on the maximum. With 200,
  // x = 250 is (250 − 100) / 200 = 0.75 of 20 seconds, so 15.
  fireEvent(bar, 'layout', { nativeEvent: { layout: { width: 200 } } });
  fireEvent(bar, 'responderGrant', at(150));
  fireEvent(bar, 'responderMove', at(250));
  expect(video.currentTime).toBe(whileDragged);
  fireEvent(bar, 'responderRelease', at(250));
  expect(video).toMatchObject({ currentTime: 15, isPlaying: true });
  expect(screen.getByText('00:00:15')).toBeOnTheScreen();
  // One accessibility step is 5 seconds, from 15 to 10.
  fireEvent(bar, 'accessibilityAction', { nativeEvent: { actionName: 'decrement' } });
  expect(video.currentTime).toBe(10);
});

test('a course video reports its progress and rewinds at the end', () => {
  const calls: unknown[] = [];
  show(
    <CourseVideoPlayer
      videoURL="lesson.mp4"
      fileType={3}
      updataTime={(...times) => calls.push(times)}
      endTime={(...times) => calls.push('end', times)}
    />,
  );
  const video = videos.at(-1)!;
  // Nothing was pressed: a course video starts by itself.
  expect(video.isPlaying).toBe(true);
  expect(screen.queryByRole('button', { name: '返回' })).toBeNull();
  video.progressTo(19.5);
  video.currentTime = 20;
  video.emit('playToEnd');
  // Stands for the time update that follows the rewind; it must not be reported, or the saved
  // position would fall back to 0.
  video.progressTo(0);
  // The end is reported as progress first and then to `endTime`, whose call adds two entries,
  // 'end' and the times.
  expect(calls).toEqual([[19.5, 20], [20, 20], 'end', [20, 20]]);
  expect(video).toMatchObject({ currentTime: 0, isPlaying: false });
});

test('a video that fails to load shows an error and can be retried', () => {
  show(<CourseVideoPlayer videoURL="lesson.mp4" />);
  videos.at(-1)!.emit('statusChange', { status: 'error' });
  expect(screen.getByText('视频播放失败')).toBeOnTheScreen();
  const count = videos.length;
  fireEvent.press(button('播放'));
  // A retry makes a new player instead of reusing the failed one.
  expect(videos).toHaveLength(count + 1);
  expect(videos.at(-1)!.isPlaying).toBe(true);
  expect(screen.queryByText('视频播放失败')).toBeNull();
});

test('a video whose connection was lost goes on from there', () => {
  show(<CourseVideoPlayer videoURL="lesson.mp4" />);
  // The last reported time is what the retry has to resume from.
  videos.at(-1)!.progressTo(12);
  videos.at(-1)!.emit('statusChange', { status: 'error' });
  fireEvent.press(button('播放'));
  const retried = videos.at(-1)!;
  // The new player can go to 12 only after its source has loaded.
  retried.emit('sourceLoad', { duration: 20 });
  expect(retried).toMatchObject({ currentTime: 12, isPlaying: true });
});

test('a video waits while it loads or stalls, and shows a pause by the system', () => {
  // Lets `change` skip a second at once, so that anything shown or hidden after a short delay has
  // settled before the checks.
  jest.useFakeTimers();
  show(<CourseVideoPlayer videoURL="lesson.mp4" />);
  const video = videos.at(-1)!;
  const isWaiting = () => !!screen.UNSAFE_queryByType(ActivityIndicator);
  const change = (status: string, isPlaying: boolean) => {
    // The event is emitted without data, so the fake's fields must be set first for the player to
    // read.
    Object.assign(video, { status, isPlaying });
    video.emit('playingChange');
    // Android reports the time in every state.
    video.progressTo(3);
    act(() => jest.advanceTimersByTime(1000));
  };
  change('loading', true);
  expect(isWaiting()).toBe(true);
  expect(screen.queryByRole('button', { name: '播放' })).toBeNull();
  change('readyToPlay', true);
  expect(isWaiting()).toBe(false);
  // Ready but not playing, with no press before it, is how a pause by the system looks; the play
  // button has to come back.
  change('readyToPlay', false);
  fireEvent.press(button('播放'));
  expect(video.isPlaying).toBe(true);
});

// Both layouts are wider than they are high, so comparing the sides isn't enough: with the
// keyboard open the width is still that of the upright screen.
test.each([
  ['rotating the phone enters full screen', Theme.screenHeight, Theme.screenWidth, true],
  ['a tall keyboard does not', Theme.screenWidth, Theme.screenWidth - 20, false],
])('%s', (_, width, height, isFullScreen) => {
  const { result } = renderHook(useFullScreen, { wrapper: Page });
  act(() => result.current.onLayout({ nativeEvent: { layout: { width, height } } } as LayoutChangeEvent));
  expect(result.current.isFullScreen).toBe(isFullScreen);
});

test('full screen is left on a tablet that stays sideways', () => {
  // With no way to lock the orientation, a sideways layout says nothing about full screen, so the
  // hook must start outside it.
  jest.spyOn(orientation, 'canLock').mockReturnValue(false);
  const { result } = renderHook(useFullScreen, { wrapper: Page });
  const layout = { width: Theme.screenHeight, height: Theme.screenWidth };
  act(() => result.current.onLayout({ nativeEvent: { layout } } as LayoutChangeEvent));
  const states = [result.current.isFullScreen];
  // The layout stays the same throughout; the first press enters full screen and the second leaves
  // it.
  for (let press = 0; press < 2; press++) {
    act(() => result.current.player.onChangeOrientation(result.current.isFullScreen));
    states.push(result.current.isFullScreen);
  }
  expect(states).toEqual([false, true, false]);
});

test('in full screen, the controls stay clear of a tablet’s system bar', () => {
  jest.mocked(useSafeAreaInsets).mockReturnValue({ top: 24, bottom: 48, left: 0, right: 0 });
  show(<CourseVideoPlayer videoURL="lesson.mp4" box={{ width: 1280, height: 800, isFullScreen: true }} />);
  fireEvent.press(button('显示播放控件'));
  const bar = screen.UNSAFE_getAllByType(LinearGradient)[0]!;
  // The bar's own 50 plus the inset of 48 makes 98, and the padding of 48 lifts the controls above
  // the system bar.
  expect(StyleSheet.flatten(bar.props.style)).toMatchObject({ height: 98, paddingBottom: 48 });
});
