import type { ReactNode } from 'react';
import { type PressableProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Pressable } from './Pressable';

type Passed =
  | 'disabled'
  | 'hitSlop'
  | 'role'
  | 'aria-label'
  | 'aria-selected'
  | 'aria-checked'
  | 'aria-busy'
  | 'aria-expanded';

interface TouchProps extends Pick<PressableProps, Passed> {
  onPress?: () => void;
  /** Doesn't dim while pressed. */
  noFeedback?: boolean;
  /** Made to be tapped quickly, like a stepper: the second tap of a double tap counts too. */
  repeatable?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A pressable area. Without `onPress` it is a plain view, so taps reach its parent. */
export function Touch({ onPress, noFeedback, style, children, ...rest }: TouchProps) {
  if (!onPress) {
    const label = rest['aria-label'];
    // Screen readers skip the name of a view that is neither accessible nor has a role.
    const named = label ? ({ accessible: true, role: 'group', 'aria-label': label } as const) : undefined;
    return (
      <View {...named} style={style}>
        {children}
      </View>
    );
  }
  return (
    <Pressable
      role="button"
      {...rest}
      style={({ pressed }) => [style, pressed && !noFeedback && styles.pressed]}
      onPress={onPress}
    >
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({ pressed: { opacity: 0.6 } });
