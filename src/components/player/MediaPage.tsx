import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, Theme } from '@/base/theme';
import { SpeedModal } from '@/components/dialogs/choices/sheets';
import type { Media } from './useMedia';

interface Props {
  of: Media;
  titleBar: ReactNode;
  /** The `MediaBlock`. */
  block: ReactNode;
  children: ReactNode;
  /** Bottom bars and dialogs. */
  layers?: ReactNode;
}

/** A page with media on top, which fills it in full screen. */
export function MediaPage({ of: media, titleBar, block, children, layers }: Props) {
  const { fullScreen, speedSheet, speed, setSpeed } = media;
  return (
    <View style={styles.page} onLayout={fullScreen.onLayout}>
      {!fullScreen.isFullScreen && titleBar}
      {block}
      <View aria-hidden={fullScreen.isFullScreen} style={styles.content}>
        {children}
      </View>
      {layers}
      <SpeedModal ref={speedSheet} speed={speed} onChoose={setSpeed} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  // Keeps its width in full screen, so that its tabs stay where they are.
  content: { flex: 1, width: Theme.screenWidth, overflow: 'hidden' },
});
