/*
 * Lays out a status bar area and, below it, a row with a left side, a middle and a right side.
 * Each place takes a custom element if there is one, and otherwise builds its default from the
 * icon and title props. It keeps no state; presses go straight to the callbacks, with `go.back` as
 * the default on the left.
 */
import type { ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  StatusBar,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { images } from '@/base/images';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { go } from '@/shell/go';
import { Pressable } from '@/shell/Pressable';
import { Text } from '@/shell/Text';

interface Props {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  /** Replaces the title. */
  centerElement?: ReactNode;
  /**
   * Drops only the default back button; a `leftElement` is still shown.
   */
  hideLeft?: boolean;
  leftIcon?: ImageSourcePropType;
  leftIconStyle?: StyleProp<ImageStyle>;
  leftElement?: ReactNode;
  /** Defaults to going back. */
  onLeftPress?: () => void;
  rightIcon?: ImageSourcePropType;
  rightIconStyle?: StyleProp<ImageStyle>;
  /**
   * Shown only when there is no `rightIcon`.
   */
  rightTitle?: string;
  rightTitleStyle?: StyleProp<TextStyle>;
  rightElement?: ReactNode;
  onRightPress?: () => void;
  /** White text in the status bar. */
  whiteBack?: boolean;
  /**
   * The background of the whole bar, including the area behind the status bar; `style` is applied
   * after it and can override it.
   */
  color?: string;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The title bar of a screen. */
export function NavBar({ color = colors.white, onLeftPress = go.back, ...props }: Props) {
  const {
    leftElement,
    hideLeft,
    leftIcon = images.base.go_back,
    rightElement,
    rightIcon,
    rightTitle,
  } = props;
  // With `hideLeft` this is `false` and draws nothing, but the side around it stays, so the title
  // doesn't shift to the left.
  const back = !hideLeft && (
    <Pressable role="button" aria-label="返回" style={styles.button} onPress={onLeftPress}>
      <Image source={leftIcon} resizeMode="contain" style={[styles.icon, props.leftIconStyle]} />
    </Pressable>
  );
  // Falsy when there is neither an icon nor a title, which is also what lets the middle grow wider
  // below.
  const right = (rightIcon || rightTitle) && (
    <Pressable role="button" style={[styles.button, styles.right]} onPress={props.onRightPress}>
      {rightIcon ? (
        <Image source={rightIcon} resizeMode="contain" style={[styles.icon, props.rightIconStyle]} />
      ) : (
        <Text style={[styles.rightTitle, props.rightTitleStyle]}>{rightTitle}</Text>
      )}
    </Pressable>
  );
  // The sides have equal shares, which keeps the title centred even when one of them is empty. In
  // a bar 360 wide, the parts are 90, 180 and 90 with something on the right, and 60, 240 and 60
  // without, so a long title is cut off later.
  return (
    <View style={[{ paddingTop: Theme.statusBarHeight, backgroundColor: color }, props.style]}>
      <StatusBar barStyle={props.whiteBack ? 'light-content' : 'dark-content'} />
      <View style={[styles.row, props.containerStyle]}>
        <View style={styles.side}>{leftElement ?? back}</View>
        <View style={[styles.middle, !rightElement && !right && styles.wide]}>
          {props.centerElement ?? (
            <Text role="heading" numberOfLines={1} style={[styles.title, props.titleStyle]}>
              {props.title}
            </Text>
          )}
        </View>
        <View style={styles.side}>{rightElement ?? right}</View>
      </View>
    </View>
  );
}

/**
 * The buttons fill the row's 44 in height, so the touch area is larger than the icon.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', height: 44 },
  side: { flex: 1, justifyContent: 'center' },
  middle: { ...layout.centred, flex: 2 },
  wide: { flex: 4 },
  title: { ...Theme.Semibold, fontSize: 16, color: colors.title },
  button: { alignSelf: 'flex-start', justifyContent: 'center', height: 44, paddingHorizontal: px2dp(10) },
  right: { alignSelf: 'flex-end', paddingLeft: 0 },
  rightTitle: { marginRight: px2dp(5), fontSize: 15 },
  icon: { width: px2dp(24), height: px2dp(24) },
});
