/*
 * Maps a weight to a text style of the system font, by platform.
 */
import type { TextStyle } from 'react-native';
import { device } from './device';

/**
 * Weight 600 is reached through the medium family, so its `fontWeight` stays normal.
 */
const ANDROID: Record<string, TextStyle> = {
  400: { fontFamily: 'sans-serif', fontWeight: 'normal' },
  600: { fontFamily: 'sans-serif-medium', fontWeight: 'normal' },
  700: { fontFamily: 'sans-serif', fontWeight: 'bold' },
};

/** The system's own font. */
export const font = (weight: 400 | 600 | 700): TextStyle =>
  device.os === 'ios'
    ? { fontFamily: 'System', fontWeight: `${weight}` }
    : { ...ANDROID[weight], includeFontPadding: false };
