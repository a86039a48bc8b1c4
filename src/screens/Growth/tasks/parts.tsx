import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { Image, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { images } from '@/base/images';
import { colors, layout, Theme } from '@/base/theme';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';

interface GradientProps {
  /** A flat colour instead of the orange gradient. */
  flat?: string;
  style: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export const Orange = ({ flat, style, children }: GradientProps) => (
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

export const OrangeButton = ({ title, style, onPress }: ButtonProps) => (
  <Touch hitSlop={8} onPress={onPress}>
    <Orange style={[styles.button, style]}>
      <Text style={styles.buttonTitle}>{title}</Text>
    </Orange>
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

interface TabProps {
  label: string;
  selected: boolean;
  color: string;
  idleColor: string;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

/** A tab with a short bar under it. Pressing the selected one also counts. */
export const Tab = ({ label, selected, color, idleColor, style, onPress }: TabProps) => (
  <Pressable role="tab" aria-selected={selected} style={[styles.tab, style]} onPress={onPress}>
    <Text
      numberOfLines={1}
      style={[styles.tabLabel, selected ? [Theme.Semibold, { color }] : [Theme.Medium, { color: idleColor }]]}
    >
      {label}
    </Text>
    <View style={[styles.tabBar, selected && { backgroundColor: color }]} />
  </Pressable>
);

const styles = StyleSheet.create({
  button: { height: 26, paddingHorizontal: 12, borderRadius: 99 },
  buttonTitle: { fontSize: 12, color: colors.white },
  notice: { alignItems: 'center', paddingVertical: 20 },
  assistant: { width: 120, height: 120, marginBottom: 8 },
  noticeText: { fontSize: 14, lineHeight: 22, color: colors.secondary },
  tab: { ...layout.centred, height: 44, paddingTop: 6 },
  tabLabel: { fontSize: 16 },
  tabBar: { width: 20, height: 3, marginTop: 4, borderRadius: 2 },
});
