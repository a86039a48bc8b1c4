/*
 * Draws a video with its own controls on top of VideoView. Events from VideoView and presses on
 * the controls become actions for playbackReducer; the resulting state decides what is drawn and,
 * together with screen focus and the app's state, whether the video runs. The position in that
 * state isn't passed to VideoView, so every jump needs a call on its ref as well as an action. The
 * page owns the size: it passes box and is asked to rotate through onChangeOrientation. Two
 * exported wrappers set the options for their kind of page.
 */
import { useIsFocused } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { type Ref, useEffect, useImperativeHandle, useReducer, useRef, useSyncExternalStore } from 'react';
import { ActivityIndicator, AppState, StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type Code, sameCode } from '@/base/codes';
import { images } from '@/base/images';
import { colors, layout, Theme } from '@/base/theme';
import { beginPlaying } from '@/platform/playing';
import { RemoteImage } from '@/platform/RemoteImage';
import { safeArea } from '@/platform/safeArea';
import { type VideoControl, type VideoEvent, VideoView } from '@/platform/VideoView';
import { FILE_TYPE } from '@/services/course';
import { Pressable } from '@/shell/Pressable';
import { Text } from '@/shell/Text';
import { CLEAR, ControlBar, PlayerButton, Notice, PlayButton, SHADE } from './ControlBar';
import { initialPlayback, playbackReducer, type Player } from './playback';
import { type Box, PORTRAIT_BOX } from './useFullScreen';

export const isSystemIOS = Theme.isIOS;
/**
 * The larger of a fixed minimum and the measured inset: a safeArea.top of 0 still gives 20, or 44
 * where isIPhoneX is set, while a top of 50 gives 50.
 */
export const statusBarHeight = Math.max(Theme.isIPhoneX ? 44 : 20, safeArea.top);
/** In landscape the notch and Android's navigation bar are at the sides. */
const SIDE_INSET = Math.max(Theme.isIPhoneX ? 44 : 0, safeArea.top, safeArea.bottom);

interface PlayerProps {
  ref?: Ref<Player>;
  videoURL: string;
  /**
   * Without it the player takes PORTRAIT_BOX. The player object from useFullScreen supplies this
   * together with onChangeOrientation.
   */
  box?: Box;
  /** Shown above the video in full screen. */
  videoTitle?: string;
  /** Asks the page to rotate; the argument is the current mode. */
  onChangeOrientation?: (isFullScreen: boolean) => void;
  /**
   * Used outside full screen only; in full screen the same button leaves that mode instead.
   */
  onTapBackButton?: () => void;
  /** Called with the position and the duration, in seconds, during playback. */
  updataTime?: (position: number, duration: number) => void;
  /** Called at the end, with the duration as both arguments. */
  endTime?: (position: number, duration: number) => void;
}

interface Props extends PlayerProps {
  /** Shown until the video has loaded. */
  poster?: string;
  /**
   * Read once, for the initial state. A change after mounting has no effect.
   */
  startsPaused?: boolean;
  /** Seeks during a drag of the slider instead of on release. */
  seeksLive?: boolean;
  /**
   * Applies outside full screen only. In full screen the back button comes and goes with the
   * control bar.
   */
  hidesBack?: boolean;
}

/**
 * Progress events have no entry, so the most frequent event doesn't flood the console.
 */
const LOG: Partial<Record<VideoEvent['type'], string>> = {
  loading: '视频开始加载...',
  buffering: '视频缓冲中...',
  loaded: '视频加载完成',
  end: '播放结束',
  error: '视频播放失败',
};

/**
 * Defined outside the component to keep its identity between renders; otherwise
 * useSyncExternalStore would subscribe again on each render.
 */
const subscribeToAppState = (onChange: () => void) => {
  const listener = AppState.addEventListener('change', onChange);
  return () => listener.remove();
};
/**
 * Inactive counts too, so playback also stops in the short transitional state that iOS reports,
 * for example, while the app switcher is open.
 */
const isAppInBackground = () => ['background', 'inactive'].includes(AppState.currentState);

function VideoPlayer({ ref, videoURL, videoTitle, onChangeOrientation, ...props }: Props) {
  const [state, dispatch] = useReducer(playbackReducer, initialPlayback(!!props.startsPaused));
  // Separates the flag from width and height, because size goes straight into a style.
  const { isFullScreen, ...size } = props.box ?? PORTRAIT_BOX;
  const video = useRef<VideoControl>(null);
  const { bottom } = useSafeAreaInsets();
  const { isPaused, position, duration, hasControls, status } = state;

  // Pause while the screen is covered or the app is in the background.
  const isInBackground = useSyncExternalStore(subscribeToAppState, isAppInBackground);
  // useIsFocused is a hook and must stay first in this chain: after a false operand it would be
  // skipped, and the order of hooks would change. isPaused itself isn't touched by focus or
  // background, so a video that was running goes on when the user returns.
  const isPlaying = useIsFocused() && !isInBackground && !isPaused;
  // The callback lets beginPlaying pause this player. What beginPlaying returns becomes the
  // effect's cleanup, which runs when playing stops or the player unmounts.
  useEffect(() => (isPlaying ? beginPlaying(() => dispatch({ type: 'stopped' })) : undefined), [isPlaying]);

  // Moves the picture and the slider together. The action also ends a pause, so a seek in a paused
  // video starts it.
  const seek = (to: number) => {
    video.current?.seek(to);
    dispatch({ type: 'seek', to });
  };
  // Uses separate actions rather than toggle, so pausing a player that is already paused leaves it
  // paused.
  useImperativeHandle(ref, () => ({
    play: () => dispatch({ type: 'play' }),
    pause: () => dispatch({ type: 'stopped' }),
  }));

  const handleEvent = (event: VideoEvent) => {
    if (LOG[event.type]) console.debug(LOG[event.type]);
    dispatch(event);
    // dispatch doesn't alter the state captured by this render, so resumeAt is still readable
    // although the reducer clears it. After a failure at 12 s, playing again raises attempt, which
    // remounts VideoView through its key; loading sets the position to 0, loaded restores 12, and
    // this line moves the new view there. A resumeAt of 0 needs no seek.
    if (event.type === 'loaded' && state.resumeAt) video.current?.seek(state.resumeAt);
    if (event.type === 'progress' && !isPaused) props.updataTime?.(event.position, event.duration);
    // The reducer sets the position to 0 and pauses but leaves the view where it is, hence the
    // seek. The callbacks get the duration twice, so a 20 s video reports 20 of 20 even if its
    // last progress event came earlier.
    if (event.type === 'end') {
      video.current?.seek(0);
      props.updataTime?.(duration, duration);
      props.endTime?.(duration, duration);
    }
  };

  const toggle = () => dispatch({ type: 'toggle' });
  // Passes true, the current mode, which useFullScreen answers by leaving full screen.
  const back = isFullScreen ? () => onChangeOrientation?.(true) : props.onTapBackButton;
  const hasBack = isFullScreen ? hasControls : !props.hidesBack;

  // Later siblings lie above earlier ones: video, poster, the layer that takes taps, the centred
  // button or notice, then the bars. The poster depends on the duration, which loading resets to
  // 0, so it also returns during a new attempt.
  return (
    <View style={[styles.box, size]}>
      {isFullScreen && <StatusBar hidden />}
      <View style={[layout.cover, isFullScreen && styles.safeSides]}>
        {videoURL !== '' && (
          <VideoView
            key={state.attempt}
            ref={video}
            url={videoURL}
            isPaused={!isPlaying}
            onEvent={handleEvent}
          />
        )}
        {props.poster && !duration && <RemoteImage url={props.poster} style={layout.cover} />}
        <Pressable
          role="button"
          aria-label={hasControls ? '隐藏播放控件' : '显示播放控件'}
          style={[layout.cover, isPaused && styles.dark]}
          repeatable
          onPress={() => dispatch({ type: 'tap' })}
        />
        <View style={[layout.cover, layout.centred, styles.middle]}>
          {isPaused && <PlayButton label="播放" repeatable onPress={toggle} />}
          {status === 'waiting' && !isPaused && (
            <ActivityIndicator color={colors.white} style={styles.waiting} />
          )}
          {status === 'failed' && <Notice>视频播放失败</Notice>}
          {videoURL === '' && <Notice>暂无视频</Notice>}
        </View>
        {hasControls && (
          <ControlBar
            isPaused={isPaused}
            position={position}
            duration={duration}
            live={props.seeksLive}
            bottom={isFullScreen ? bottom : 0}
            onToggle={toggle}
            onSeek={seek}
          >
            <PlayerButton
              label={isFullScreen ? '退出全屏' : '全屏'}
              icon={images.video[isFullScreen ? 'icon_control_shrink_screen' : 'icon_control_full_screen']}
              repeatable
              onPress={() => onChangeOrientation?.(isFullScreen)}
            />
          </ControlBar>
        )}
        {hasBack && (
          <LinearGradient colors={[SHADE, CLEAR]} style={styles.top}>
            <PlayerButton label="返回" icon={images.base.white_back} onPress={back} />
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
  /** 3 hides the back button, because that page has its own. */
  fileType?: Code;
}

/** Plays a course video automatically. */
export const CourseVideoPlayer = ({ fileType, ...props }: CourseProps) => (
  <VideoPlayer {...props} hidesBack={sameCode(fileType, FILE_TYPE.both)} />
);

/**
 * The box-none entries let touches beside the buttons fall through to the tap layer; without them
 * the centred view would swallow every tap meant to show or hide the controls.
 */
const styles = StyleSheet.create({
  box: { backgroundColor: 'black' },
  safeSides: { marginHorizontal: SIDE_INSET },
  dark: { backgroundColor: 'rgba(0,0,0,0.2)' },
  middle: { pointerEvents: 'box-none' },
  waiting: { width: 50, height: 50, borderRadius: 25, backgroundColor: SHADE },
  top: { ...layout.row, ...layout.cover, height: 50, pointerEvents: 'box-none' },
  title: { flex: 1, marginRight: 44, fontSize: 15, color: colors.white },
});
