import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { sameCode } from '@/base/codes';
import { images } from '@/base/images';
import { layout } from '@/base/theme';
import { Picture } from '@/components/Picture';
import { type CourseDetail, FILE_TYPE } from '@/services/course';
import { go } from '@/shell/go';
import { AudioPlayer } from './AudioPlayer';
import { CLEAR, PlayerButton, PlayButton, SHADE } from './ControlBar';
import type { Media } from './useMedia';
import type { MediaPosition } from './useProgress';
import { CourseVideoPlayer } from './VideoPlayer';

interface Props {
  of: Media;
  /** Without it the block is a black box. */
  course?: CourseDetail;
  /** Lies over the cover, and keeps the media from playing. */
  overlay?: ReactNode;
  /** The page has a title bar, so the audio needs no back arrow. */
  hasTitleBar?: boolean;
  /** The audio's controls show from the start and stay at the end. */
  isPreview?: boolean;
  /** The play button of the cover was pressed. */
  onStart?: () => void;
  onProgress?: (place: MediaPosition) => void;
  onAudioSeek?: (place: MediaPosition) => void;
  onEnd?: (place: MediaPosition) => void;
}

/** A course's cover, then its video or its audio. */
export function MediaBlock({ of: media, course, overlay, hasTitleBar, isPreview, ...events }: Props) {
  const { medium, isStarted, speed, player, speedSheet, fullScreen } = media;
  const { isFullScreen, ...size } = fullScreen.player.box;
  const hasSwitch = sameCode(course?.fileType, FILE_TYPE.both);
  const isPlaying = course && isStarted && !overlay;

  /** Ties a player's report to the course that this player was mounted for. */
  const withCourse = (listener?: (place: MediaPosition) => void) => (position: number, duration: number) => {
    if (course) listener?.({ courseId: course.courseId, medium, position, duration });
  };
  const endAudio = (place: MediaPosition) => {
    if (!isPreview) media.stop();
    events.onEnd?.(place);
  };
  const start = () => {
    if (medium === 'audio' && !course?.audioUrl) return;
    events.onStart?.();
    media.play();
  };

  if (isPlaying && medium === 'video') {
    return (
      <CourseVideoPlayer
        key={course.courseId}
        {...fullScreen.player}
        ref={player}
        videoURL={course.videoUrl ?? ''}
        fileType={course.fileType}
        onTapBackButton={go.back}
        updataTime={withCourse(events.onProgress)}
        endTime={withCourse(events.onEnd)}
      />
    );
  }
  const hasBack = isFullScreen || (hasTitleBar ? course && medium === 'video' && !hasSwitch : !hasSwitch);
  return (
    <View style={[styles.box, size]}>
      {course && <Picture url={course.picUrlList?.[0]} style={styles.cover} />}
      {isPlaying && course.audioUrl ? (
        <AudioPlayer
          key={course.courseId}
          ref={player}
          url={course.audioUrl}
          speed={speed}
          alwaysToggles={isPreview}
          onPressSpeed={() => speedSheet.current?.show()}
          onProgress={withCourse(events.onProgress)}
          onSeek={withCourse(events.onAudioSeek)}
          onEnd={withCourse(endAudio)}
        />
      ) : (
        (overlay ??
        (course && <PlayButton label={medium === 'video' ? '播放视频' : '播放音频'} onPress={start} />))
      )}
      {hasBack && (
        <LinearGradient colors={[SHADE, CLEAR]} style={styles.top}>
          <PlayerButton
            label="返回"
            icon={images.base.white_back}
            onPress={isFullScreen ? fullScreen.leave : go.back}
          />
        </LinearGradient>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { ...layout.centred, backgroundColor: 'black' },
  cover: { ...layout.cover, borderRadius: 0 },
  top: { ...layout.row, ...layout.cover, height: 50, pointerEvents: 'box-none' },
});
