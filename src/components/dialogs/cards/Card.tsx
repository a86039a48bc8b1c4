import type { ReactNode } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { images } from '@/base/images';
import { colors, Theme } from '@/base/theme';
import { Button } from '@/shell/Button';
import { Pressable } from '@/shell/Pressable';

interface CardProps {
  /** Puts a close icon above the right edge. */
  close?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A card in the middle of the screen. */
export const Card = ({ close, style, children }: CardProps) => (
  <View style={close && styles.belowClose}>
    {close && (
      <Pressable role="button" aria-label="关闭" style={styles.close} hitSlop={8} onPress={close}>
        <Image source={images.my.close_btn} style={styles.closeIcon} />
      </Pressable>
    )}
    <View style={[styles.card, style]}>{children}</View>
  </View>
);

interface CardButtonProps {
  label: string;
  disabled?: boolean;
  onPress: () => void;
}

export const CardButton = ({ label, disabled, onPress }: CardButtonProps) => (
  <Button
    title={label}
    color={colors.deepBlue}
    disabled={disabled}
    looksDisabled={false}
    style={[styles.button, disabled && styles.disabled]}
    onPress={onPress}
  />
);

const CLOSE = 28;
const GAP = 12;

const styles = StyleSheet.create({
  // Keeps the card itself in the middle.
  belowClose: { paddingBottom: CLOSE + GAP },
  close: { alignSelf: 'flex-end', marginBottom: GAP },
  // The icon is white, and the backdrop may be light.
  closeIcon: { width: CLOSE, height: CLOSE, borderRadius: CLOSE / 2, backgroundColor: Theme.black26 },
  card: { alignItems: 'center', borderRadius: 12, backgroundColor: colors.white, overflow: 'hidden' },
  button: { width: 143 },
  disabled: { opacity: 0.6 },
});
