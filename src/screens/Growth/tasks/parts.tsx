/*
 * Holds the orange look that the task screens share: a horizontal gradient, a small button built
 * on it, and the notice that stands in for a group's tasks.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { images } from '@/base/images';
import { colors, layout } from '@/base/theme';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';

interface GradientProps {
  /** A flat colour instead of the orange gradient. */
  flat?: string;
  style: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * A flat colour is given twice because a gradient needs at least two colours. Only x differs
 * between `start` and `end`, so the colours run from left to right. `style` comes last and can
 * override the centring.
 */
export const OrangeGradient = ({ flat, style, children }: GradientProps) => (
  <LinearGradient
    colors={flat ? [flat, flat] : ['#E54D22', '#F68733', '#F3B04D']}
    start={[0, 0]}
    end={[1, 0]}
    style={[layout.centred, style]}
  >
    {children}
  </LinearGradient>
);

interface ButtonProps {
  title: string;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

/**
 * The gradient is just 26 high, so `hitSlop` adds 8 on every side: 26 + 8 + 8 gives 42 to press.
 */
export const OrangeButton = ({ title, style, onPress }: ButtonProps) => (
  <Touch hitSlop={8} onPress={onPress}>
    <OrangeGradient style={[styles.button, style]}>
      <Text style={styles.buttonTitle}>{title}</Text>
    </OrangeGradient>
  </Touch>
);

/** Replaces a group's tasks while the AI assistant works on them. */
export const AssistantNotice = () => (
  <View style={styles.notice}>
    <Image source={images.base.git} resizeMode="contain" style={styles.assistant} />
    <Text style={styles.noticeText}>您已启用AI小助手帮您完成任务， </Text>
    <Text style={styles.noticeText}>请耐心等待任务完成。</Text>
  </View>
);

/**
 * A radius of 99 is more than half the button's height, which keeps its ends fully round.
 */
const styles = StyleSheet.create({
  button: { height: 26, paddingHorizontal: 12, borderRadius: 99 },
  buttonTitle: { fontSize: 12, color: colors.white },
  notice: { alignItems: 'center', paddingVertical: 20 },
  assistant: { width: 120, height: 120, marginBottom: 8 },
  noticeText: { fontSize: 14, lineHeight: 22, color: colors.secondary },
});
