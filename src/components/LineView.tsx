import { type Ref, useImperativeHandle, useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { images } from '@/base/images';
import { px2dp, Theme } from '@/base/theme';
import { Pressable } from '@/shell/Pressable';

interface Props {
  ref?: Ref<{ changeActiveTab: (index: number) => void }>;
  /** Called with the other tab's index; the screen switches to it and calls `changeActiveTab`. */
  handChangeIndex: (index: number) => void;
}

/** The indicator under a pair of tabs. */
export function LineView({ ref, handChangeIndex }: Props) {
  const [active, changeActiveTab] = useState(0);
  useImperativeHandle(ref, () => ({ changeActiveTab }));
  return (
    <Pressable
      role="button"
      aria-label="切换标签"
      style={styles.strip}
      onPress={() => handChangeIndex(active ? 0 : 1)}
    >
      <Image source={active ? images.base.right_line : images.base.left_line} style={styles.line} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  strip: { position: 'absolute', top: Theme.statusBarHeight + px2dp(94), left: 0 },
  line: { width: Theme.screenWidth, height: 16 },
});
