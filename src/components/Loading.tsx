import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { Animated, Image, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { images } from '@/base/images';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import type { Dialog } from '@/shell/Overlay';
import { Text } from '@/shell/Text';

interface Props {
  ref?: Ref<Dialog>;
}

function Cover({ ref, style, children }: Props & { style?: StyleProp<ViewStyle>; children?: ReactNode }) {
  const [isVisible, setVisible] = useState(false);
  const [opacity] = useState(() => new Animated.Value(1));
  const show = () => {
    opacity.setValue(1);
    setVisible(true);
  };
  const dismiss = () =>
    Animated.timing(opacity, { toValue: 0, duration: 200, useNativeDriver: false }).start(
      ({ finished }) => finished && setVisible(false),
    );
  useImperativeHandle(ref, () => ({ show, dismiss }));
  return (
    isVisible && (
      <Animated.View role="status" style={[layout.cover, layout.centred, styles.cover, { opacity }, style]}>
        <Image source={images.base.white_loading} style={styles.picture} />
        {children}
      </Animated.View>
    )
  );
}

/** Covers a whole page until its content has loaded. */
export const Loading = ({ ref }: Props) => (
  <Cover ref={ref} style={styles.lifted}>
    <Text style={styles.text}>页面加载中…</Text>
  </Cover>
);

/** The same, leaving the title bar and page header visible. */
export const Loading1 = ({ ref }: Props) => <Cover ref={ref} style={styles.below} />;

const styles = StyleSheet.create({
  cover: { backgroundColor: colors.white },
  lifted: { paddingBottom: 200 },
  below: { top: Theme.statusBarHeight + 44 + 90 },
  picture: { width: px2dp(80), height: px2dp(80) },
  text: { marginTop: 5, fontSize: 14, color: colors.secondary },
});
