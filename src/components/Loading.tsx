/*
 * Draws a white cover with a loading picture that appears at once and fades out over 200 ms.
 * `Loading` and `Loading1` only add a style and a text to `Cover`, which holds all the state.
 * Whether the cover is open comes from `visible` or from the handle, and a separate mounted flag
 * keeps it rendered until the fade has ended.
 */
import { type ReactNode, type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { Animated, Image, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { images } from '@/base/images';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import type { Dialog } from '@/shell/Overlay';
import { Text } from '@/shell/Text';

interface Props {
  ref?: Ref<Dialog>;
  /** Controls the cover without `show` and `dismiss`. */
  visible?: boolean;
}

function Cover({
  ref,
  visible,
  style,
  children,
}: Props & { style?: StyleProp<ViewStyle>; children?: ReactNode }) {
  const [isShown, setShown] = useState(false);
  useImperativeHandle(ref, () => ({ show: () => setShown(true), dismiss: () => setShown(false) }));
  // Any `visible` other than null or undefined wins, even `false`; `show` and `dismiss` then
  // change nothing on the screen.
  const isOpen = visible ?? isShown;
  // Stays mounted until it has faded out.
  const [isMounted, setMounted] = useState(isOpen);
  // Set while rendering rather than in an effect, so the page isn't drawn uncovered first. The
  // `!isMounted` check keeps this from looping.
  if (isOpen && !isMounted) setMounted(true);

  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    // An earlier fade leaves the value at 0 or part of the way there, so without this a reopened
    // cover would be invisible or faint.
    if (isOpen) opacity.setValue(1);
    if (isOpen || !isMounted) return;
    const fade = Animated.timing(opacity, { toValue: 0, duration: 200, useNativeDriver: false });
    // `finished` is false when the fade was stopped, so a cover reopened halfway isn't unmounted
    // by its old fade.
    fade.start(({ finished }) => finished && setMounted(false));
    return () => fade.stop();
  }, [isOpen, isMounted, opacity]);
  return (
    isMounted && (
      <Animated.View role="status" style={[layout.cover, layout.centred, styles.cover, { opacity }, style]}>
        <Image source={images.base.white_loading} style={styles.picture} />
        {children}
      </Animated.View>
    )
  );
}

/** Covers a whole page until its content has loaded. */
export const Loading = (props: Props) => (
  <Cover {...props} style={styles.lifted}>
    <Text style={styles.text}>页面加载中…</Text>
  </Cover>
);

/** The same, leaving the title bar and page header visible. */
export const Loading1 = (props: Props) => <Cover {...props} style={styles.below} />;

/**
 * `lifted` and `below` come last in the style list, so they override the shared styles. `below`
 * starts 134 under the status bar: 44 for the title bar's row and 90 for the header.
 */
const styles = StyleSheet.create({
  cover: { backgroundColor: colors.white },
  lifted: { paddingBottom: 200 },
  below: { top: Theme.statusBarHeight + 44 + 90 },
  picture: { width: px2dp(80), height: px2dp(80) },
  text: { marginTop: 5, fontSize: 14, color: colors.secondary },
});
