import type { ReactNode } from 'react';
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

interface TouchProps extends Pick<PressableProps, 'disabled' | 'aria-label' | 'aria-selected'> {
  onPress?: () => void;
  /** Doesn't dim while pressed. */
  calm?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** With nothing to do it leaves taps to what it stands in. */
export const Touch = ({ onPress, calm, style, children, ...rest }: TouchProps) =>
  onPress ? (
    <Pressable
      {...rest}
      role="button"
      style={({ pressed }) => [style, pressed && !calm && styles.pressed]}
      onPress={onPress}
    >
      {children}
    </Pressable>
  ) : (
    <View style={style}>{children}</View>
  );

const styles = StyleSheet.create({ pressed: { opacity: 0.6 } });
