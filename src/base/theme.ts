/*
 * Supplies the measures, colours, text styles and layout styles that components share. The
 * measures are computed when the module is first imported, from the window and from `safeArea`, so
 * the insets must be known by then. Style sheets elsewhere use these values while they are being
 * created, and therefore can't follow a later change. `px2dp` scales by the shorter side of the
 * window: on a screen 414 wide, 15 becomes 16.56.
 */
import { Dimensions, PixelRatio, StyleSheet } from 'react-native';
import { device } from '@/platform/device';
import { font } from '@/platform/font';
import { safeArea } from '@/platform/safeArea';

const isIOS = device.os === 'ios';
const { width, height } = Dimensions.get('window');
/**
 * Sorting the sides makes a launch in landscape give the same values: 844 by 390 is still 390 wide
 * and 844 high, and `px2dp` keeps its scale.
 */
const screenWidth = Math.min(width, height);
const screenHeight = Math.max(width, height);

/**
 * Decides the least `bottomBarHeight`: on a match 34 is kept even if the measured inset is 0,
 * otherwise the inset alone counts.
 */
const isIPhoneX =
  (isIOS && screenWidth === 375 && screenHeight === 812) ||
  (screenWidth === 414 && screenHeight === 896) ||
  [844, 926, 780].includes(height);

/**
 * Both choices must share one type, which is why `shadowStyle`, whose two shapes differ, asks for
 * `object`.
 */
const select = <T>(choice: { ios: T; android: T }) => choice[device.os];

/** Measured once at launch: rotating the phone doesn't change these values. */
export const Theme = {
  isIOS,
  isANDROID: !isIOS,
  pixelRation: PixelRatio.get(),
  pixel1: 1 / PixelRatio.get(),
  screenWidth,
  screenHeight,
  hairlineWidth: StyleSheet.hairlineWidth,
  isIPhoneX,
  statusBarHeight: Math.max(44, safeArea.top),
  bottomBarHeight: Math.max(isIPhoneX ? 34 : 0, safeArea.bottom),
  baseColor: '#0BD8D2',
  minorColor: '#CB8F5C',
  grayColor: '#CCCCCC',
  darkGreyColor: '#AAAAAA',
  warnColor: '#FF7E73',
  bgColor: '#F9F9F9',
  borderColor: '#EEEEEE',
  textColor: '#333333',
  lightTextColor: '#A0A0A0',
  black12: 'rgba(0,0,0,0.12)',
  black26: 'rgba(0,0,0,0.26)',
  black56: 'rgba(0,0,0,0.56)',
  black87: 'rgba(0,0,0,0.87)',
  black30: 'rgba(0,0,0,0.3)',
  black70: 'rgba(0,0,0,0.7)',
  black: 'rgba(0,0,0,1)',
  transparent: 'transparent',
  shadowStyle: select<object>({
    ios: {
      shadowOffset: { width: 0, height: 0 },
      shadowColor: '#000',
      shadowOpacity: 0.08,
      shadowRadius: 12,
    },
    android: { elevation: 4 },
  }),
  select,
  Regular: { backgroundColor: 'transparent', ...font(400) },
  Medium: { backgroundColor: 'transparent', ...font(600) },
  Semibold: { backgroundColor: 'transparent', ...font(700) },
};

/** The app's default palette. */
export const colors = {
  blue: '#40ABFE',
  deepBlue: '#4A9AFA',
  title: '#101010',
  text: '#4A4A4A',
  secondary: '#999999',
  disabled: '#CCCCCC',
  line: '#F2F2F2',
  ground: '#F8F8F8',
  white: '#FFFFFF',
  money: '#FF5E2C',
  alarm: '#ED706B',
};

/** Layout styles that are used everywhere. */
export const layout = StyleSheet.create({
  fill: { flex: 1 },
  /** Fills the parent, also its padding. `auto` keeps a picture from taking its own size. */
  cover: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, width: 'auto', height: 'auto' },
  row: { flexDirection: 'row', alignItems: 'center' },
  centred: { alignItems: 'center', justifyContent: 'center' },
  /** The surface of a bottom sheet. */
  sheet: { borderTopLeftRadius: 12, borderTopRightRadius: 12, backgroundColor: colors.white },
});

/** Converts design units (designs are 375 wide) to layout units. */
export const px2dp = (length: number) => (length * screenWidth) / 375;
