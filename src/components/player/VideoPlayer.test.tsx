import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { videos } from '@test/video';
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { CourseVideoPlayer, SimpleVideoPlayer } from './VideoPlayer';

const Stack = createNativeStackNavigator();
const show = (content: ReactNode) =>
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="page">{() => content}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
const button = (name: string) => screen.getByRole('button', { name });

test('one video plays at a time', () => {
  show(
    <>
      <SimpleVideoPlayer videoURL="first.mp4" />
      <SimpleVideoPlayer videoURL="second.mp4" />
    </>,
  );
  const playing = () => videos.slice(-2).map(({ isPlaying }) => isPlaying);
  expect(playing()).toEqual([false, false]);
  fireEvent.press(screen.getAllByRole('button', { name: '播放' })[0]!);
  expect(playing()).toEqual([true, false]);
  fireEvent.press(button('播放'));
  expect(playing()).toEqual([false, true]);
  fireEvent.press(button('播放'));
  expect(playing()).toEqual([true, false]);
});

const at = (pageX: number) => ({ nativeEvent: { pageX, locationX: pageX - 100 } });

test.each([
  ['a Watch video follows the finger', SimpleVideoPlayer, 15],
  ['a course waits until the finger leaves', CourseVideoPlayer, 0],
])('%s', (_, Player, whileDragged) => {
  show(<Player videoURL="lesson.mp4" />);
  const video = videos.at(-1)!;
  video.tell('sourceLoad', { duration: 20 });
  fireEvent.press(button('显示播放控件'));
  const bar = screen.getByRole('slider');
  fireEvent(bar, 'layout', { nativeEvent: { layout: { width: 200 } } });
  fireEvent(bar, 'responderGrant', at(150));
  fireEvent(bar, 'responderMove', at(250));
  expect(video.currentTime).toBe(whileDragged);
  fireEvent(bar, 'responderRelease', at(250));
  expect(video).toMatchObject({ currentTime: 15, isPlaying: true });
  expect(screen.getByText('00:00:15')).toBeOnTheScreen();
  fireEvent(bar, 'accessibilityAction', { nativeEvent: { actionName: 'decrement' } });
  expect(video.currentTime).toBe(10);
});

test('a course tells how far it is, and goes back to its beginning at the end', () => {
  const told: unknown[] = [];
  show(
    <CourseVideoPlayer
      videoURL="lesson.mp4"
      fileType={3}
      updataTime={(...times) => told.push(times)}
      endTime={(...times) => told.push('end', times)}
    />,
  );
  const video = videos.at(-1)!;
  expect(video.isPlaying).toBe(true);
  expect(screen.queryByRole('button', { name: '返回' })).toBeNull();
  video.goOn(19.5);
  video.currentTime = 20;
  video.tell('playToEnd');
  video.goOn(0);
  expect(told).toEqual([[19.5, 20], [20, 20], 'end', [20, 20]]);
  expect(video).toMatchObject({ currentTime: 0, isPlaying: false });
});

test('a video that can not be loaded says so and is tried again', () => {
  show(<CourseVideoPlayer videoURL="lesson.mp4" />);
  videos.at(-1)!.tell('statusChange', { status: 'error' });
  expect(screen.getByText('视频播放失败')).toBeOnTheScreen();
  const count = videos.length;
  fireEvent.press(button('播放'));
  expect(videos).toHaveLength(count + 1);
  expect(videos.at(-1)!.isPlaying).toBe(true);
  expect(screen.queryByText('视频播放失败')).toBeNull();
});
