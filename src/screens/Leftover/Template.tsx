/*
 * Fades in a white page over 300 ms, with a navigation bar above a pressable area that starts the
 * saving.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { SAMPLE_VIDEO_URL } from '@/base/config';
import { colors, layout } from '@/base/theme';
import { NavBar } from '@/components/NavBar';
import { album } from '@/platform/album';
import { Pressable } from '@/shell/Pressable';

async function save() {
  // The question comes up only if access isn't granted yet. After a refusal nothing is saved and
  // nothing is reported.
  if ((await album.allowed()) || (await album.ask())) await album.save(SAMPLE_VIDEO_URL);
}

/** A test screen: a tap anywhere saves a sample video to the album. */
export default function Template() {
  // Made in the state initialiser, so that one value lasts through all renders and the fade isn't
  // reset.
  const [fade] = useState(() => new Animated.Value(0));
  useEffect(
    () => Animated.timing(fade, { toValue: 1, duration: 300, useNativeDriver: false }).start(),
    [fade],
  );
  return (
    <Animated.View style={[layout.cover, styles.cover, { opacity: fade }]}>
      <NavBar />
      <Pressable
        role="button"
        aria-label="保存视频"
        style={layout.fill}
        onPress={() => void save().catch(() => {})}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ cover: { backgroundColor: colors.white } });
