/*
 * Draws messages as a centred time with tappable white cards below it. The time is displayed as
 * given, so formatting it is up to the caller.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/base/theme';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';

/** Message cards below the time at which they arrived. */
export const UnderTime = ({ time, children }: { time: string | null; children: ReactNode }) => (
  <View>
    <Text style={styles.time}>{time}</Text>
    {children}
  </View>
);

interface CardProps {
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
  children: ReactNode;
}

/**
 * `style` is applied after the card's own style, so the caller's values win; `children` and
 * `onPress` go to `Touch` unchanged.
 */
export const MessageCard = ({ style, ...props }: CardProps) => (
  <Touch {...props} style={[styles.card, style]} />
);

const styles = StyleSheet.create({
  time: { paddingTop: 12, fontSize: 12, lineHeight: 18, textAlign: 'center', color: colors.secondary },
  card: {
    gap: 8,
    marginTop: 8,
    marginHorizontal: 15,
    padding: 15,
    borderRadius: 6,
    backgroundColor: colors.white,
  },
});
