import { useIsFocused } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import {
  type Ref,
  useEffect,
  useImperativeHandle,
  useReducer,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react';
import { ActivityIndicator, AppState, Image, Pressable, StatusBar, StyleSheet, View } from 'react-native';
import { type Code, sameCode } from '@/base/codes';
import { images } from '@/base/images';
import { colors, layout, Theme } from '@/base/theme';
import { orientation } from '@/platform/orientation';
import { beginPlaying } from '@/platform/playing';
import { type VideoControl, type VideoEvent, VideoView } from '@/platform/VideoView';
import { Text } from '@/shell/Text';
import { CLEAR, ControlBar, IconButton, SHADE } from './ControlBar';
import { begun, played } from './playback';

/** The picture of a video is as wide as the window. */
export const defaultVideoHeight = (Theme.screenWidth * 9) / 16;
export const isSystemIOS = Theme.isIOS;
export const statusBarHeight = Theme.isIPhoneX ? 44 : 20;

/** What a page holds of its player. */
export interface Player {
  /** The page has turned, or its size has changed otherwise. */
  updateLayout: (width: number, height: number, isFullScreen: boolean) => void;
  onPause: () => void;
  /** Pauses at the beginning. */
  stopBtn: () => void;
  /** Plays from the beginning. */
  rePlay: () => void;
  /** Leaves the full screen. */
  changeVideo: () => void;
}

interface PlayerProps {
  ref?: Ref<Player>;
  videoURL: string;
  /** Stands above the video in full screen. */
  videoTitle?: string;
  /** Asks the page to turn, and tells it whether the player fills the screen now. */
  onChangeOrientation?: (isFullScreen: boolean) => void;
  onTapBackButton?: () => void;
  /** Called with the position and the length, in seconds, as the video goes on. */
  updataTime?: (position: number, duration: number) => void;
  /** Called with the length, twice, at the end. */
  endTime?: (position: number, duration: number) => void;
}

interface Props extends PlayerProps {
  /** A picture to look at until the video has come. */
  poster?: string;
  startsPaused?: boolean;
  /** The video follows the finger that drags the bar. */
  seeksLive?: boolean;
  hidesBack?: boolean;
}

const LOG: Partial<Record<VideoEvent['type'], string>> = {
  loading: '视频开始加载...',
  buffering: '视频缓冲中...',
  loaded: '视频加载完成',
  end: '播放结束',
  error: '视频播放失败',
};

const onAppChange = (tell: () => void) => {
  const listener = AppState.addEventListener('change', tell);
  return () => listener.remove();
};
const isAppBehind = () => ['background', 'inactive'].includes(AppState.currentState);

function VideoPlayer({ ref, videoURL, videoTitle, onChangeOrientation, ...props }: Props) {
  const [now, act] = useReducer(played, begun(!!props.startsPaused));
  const [{ isFullScreen, ...size }, setBox] = useState({
    width: Theme.screenWidth,
    height: defaultVideoHeight,
    isFullScreen: false,
  });
  const video = useRef<VideoControl>(null);
  const { isPaused, position, duration, hasControls, trouble } = now;

  // Nothing plays under another page or behind another app.
  const isBehind = useSyncExternalStore(onAppChange, isAppBehind);
  const isPlaying = useIsFocused() && !isBehind && !isPaused;
  useEffect(() => (isPlaying ? beginPlaying(() => act({ type: 'stopped' })) : undefined), [isPlaying]);

  const seek = (to: number) => {
    video.current?.seek(to);
    act({ type: 'seek', to });
  };
  useImperativeHandle(ref, () => ({
    updateLayout: (width, height, fills) => setBox({ width, height, isFullScreen: fills }),
    onPause: () => act({ type: 'stopped' }),
    stopBtn: () => {
      video.current?.seek(0);
      act({ type: 'end' });
    },
    rePlay: () => seek(0),
    changeVideo: () => {
      if (isFullScreen) onChangeOrientation?.(true);
    },
  }));

  const hear = (event: VideoEvent) => {
    if (LOG[event.type]) console.debug(LOG[event.type]);
    act(event);
    if (event.type === 'progress' && !isPaused) props.updataTime?.(event.position, event.duration);
    if (event.type === 'end') {
      video.current?.seek(0);
      props.updataTime?.(duration, duration);
      props.endTime?.(duration, duration);
    }
  };

  const toggle = () => act({ type: 'toggle' });
  const back = isFullScreen ? orientation.portrait : props.onTapBackButton;
  const hasBack = isFullScreen ? hasControls : !props.hidesBack;

  return (
    <View style={[styles.box, size]}>
      {isFullScreen && <StatusBar hidden />}
      <View style={[layout.cover, isFullScreen && Theme.isIPhoneX && styles.besideNotch]}>
        {videoURL !== '' && (
          <VideoView key={now.attempt} ref={video} url={videoURL} isPaused={!isPlaying} onEvent={hear} />
        )}
        {props.poster && !duration && <Image source={{ uri: props.poster }} style={layout.cover} />}
        <Pressable
          role="button"
          aria-label={hasControls ? '隐藏播放控件' : '显示播放控件'}
          style={[layout.cover, isPaused && styles.dark]}
          onPress={() => act({ type: 'tap' })}
        />
        <View style={[layout.cover, layout.centred, styles.middle]}>
          {isPaused && (
            <Pressable role="button" aria-label="播放" onPress={toggle}>
              <Image source={images.base.play_icon} style={styles.play} />
            </Pressable>
          )}
          {trouble === 'waiting' && !isPaused && (
            <ActivityIndicator color={colors.white} style={styles.waiting} />
          )}
          {trouble === 'failed' && <Text style={styles.failure}>视频播放失败</Text>}
        </View>
        {hasControls && (
          <ControlBar
            isPaused={isPaused}
            position={position}
            duration={duration}
            live={props.seeksLive}
            onToggle={toggle}
            onSeek={seek}
          >
            <IconButton
              label={isFullScreen ? '退出全屏' : '全屏'}
              icon={images.video[isFullScreen ? 'icon_control_shrink_screen' : 'icon_control_full_screen']}
              onPress={() => onChangeOrientation?.(isFullScreen)}
            />
          </ControlBar>
        )}
        {hasBack && (
          <LinearGradient colors={[SHADE, CLEAR]} style={styles.top}>
            <IconButton label="返回" icon={images.base.white_back} onPress={back} />
            {isFullScreen && (
              <Text numberOfLines={1} style={styles.title}>
                {videoTitle}
              </Text>
            )}
          </LinearGradient>
        )}
      </View>
    </View>
  );
}

interface SimpleProps extends PlayerProps {
  poster?: string;
}

/** Plays a Watch video, once the user starts it. */
export const SimpleVideoPlayer = (props: SimpleProps) => <VideoPlayer {...props} startsPaused seeksLive />;

interface CourseProps extends PlayerProps {
  /** 3: the page has a bar of its own that leads back. */
  fileType?: Code;
}

/** Plays the video of a course at once. */
export const CourseVideoPlayer = ({ fileType, ...props }: CourseProps) => (
  <VideoPlayer {...props} hidesBack={sameCode(fileType, 3)} />
);

const styles = StyleSheet.create({
  box: { backgroundColor: 'black' },
  besideNotch: { marginHorizontal: statusBarHeight },
  dark: { backgroundColor: 'rgba(0,0,0,0.2)' },
  middle: { pointerEvents: 'box-none' },
  play: { width: 50, height: 50 },
  waiting: { width: 50, height: 50, borderRadius: 25, backgroundColor: SHADE },
  failure: {
    marginTop: 8,
    paddingVertical: 3,
    paddingHorizontal: 10,
    borderRadius: 12,
    fontSize: 13,
    color: colors.white,
    backgroundColor: SHADE,
  },
  top: { ...layout.row, position: 'absolute', width: '100%', height: 50, pointerEvents: 'box-none' },
  title: { flex: 1, marginRight: 44, fontSize: 15, color: colors.white },
});
