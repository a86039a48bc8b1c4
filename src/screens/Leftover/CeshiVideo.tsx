/*
 * Gives the course player a screen of its own that can go full screen: `useFullScreen` measures
 * the outer view and supplies the player's props.
 */
import { StyleSheet, View } from 'react-native';
import { layout } from '@/base/theme';
import { useFullScreen } from '@/components/player/useFullScreen';
import { CourseVideoPlayer, isSystemIOS, statusBarHeight } from '@/components/player/VideoPlayer';
import { getToken } from '@/services/media';
import { go } from '@/shell/go';
import { useAnswer } from '@/shell/useAnswer';

/** A test screen: the player without a video, and a request for a playback token. */
export default function CeshiVideo() {
  useAnswer(getToken);
  const { isFullScreen, onLayout, player } = useFullScreen();
  return (
    <View style={layout.fill} onLayout={onLayout}>
      {isSystemIOS && !isFullScreen && <View style={styles.band} />}
      <CourseVideoPlayer {...player} videoURL="" onTapBackButton={go.back} />
    </View>
  );
}

/**
 * Drawn on iOS outside full screen, this band keeps the player below the status bar.
 */
const styles = StyleSheet.create({ band: { height: statusBarHeight, backgroundColor: 'white' } });
