import { type Ref, useImperativeHandle, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { images } from '../base/images';
import { colors, layout, px2dp, Theme } from '../base/theme';
import type { Dialog } from '../shell/Overlay';
import { Text } from '../shell/Text';

function useCover(ref?: Ref<Dialog>) {
  const [isOpen, setOpen] = useState(false);
  useImperativeHandle(ref, () => ({ show: () => setOpen(true), dismiss: () => setOpen(false) }));
  return isOpen;
}

const Turning = () => <Image source={images.base.white_loading} style={styles.picture} />;

/** Covers a whole page until its content has come. */
export const Loading = ({ ref }: { ref?: Ref<Dialog> }) =>
  useCover(ref) && (
    <View role="status" style={[layout.cover, layout.centred, styles.cover]}>
      <View style={styles.lifted}>
        <Turning />
        <Text style={styles.text}>页面加载中…</Text>
      </View>
    </View>
  );

/** The same below a title bar and the head of a page. */
export const Loading1 = ({ ref }: { ref?: Ref<Dialog> }) =>
  useCover(ref) && (
    <View
      role="status"
      aria-label="页面加载中…"
      style={[layout.cover, layout.centred, styles.cover, styles.below]}
    >
      <Turning />
    </View>
  );

const styles = StyleSheet.create({
  cover: { backgroundColor: colors.white },
  below: { top: Theme.statusBarHeight + 44 + 90 },
  lifted: { alignItems: 'center', marginBottom: 200 },
  picture: { width: px2dp(80), height: px2dp(80) },
  text: { marginTop: 5, fontSize: 14, color: colors.secondary },
});
