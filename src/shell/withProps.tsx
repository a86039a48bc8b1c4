import type { ComponentType } from 'react';
import { Keyboard, type StyleProp } from 'react-native';
import { layout } from '@/base/theme';
import { TapArea } from '@/platform/TapArea';

/** The component with default props; an instance's own `style` is laid over the default one. */
export const setCustomProps =
  <Props extends { style?: StyleProp<object> }>(View: ComponentType<Props>, defaults: Partial<Props>) =>
  (props: Props) => <View {...defaults} {...props} style={[defaults.style, props.style]} />;

/** The component in an area that hides the keyboard when its free space is tapped. */
export const dismissKeyboard =
  <Props extends object>(View: ComponentType<Props>) =>
  (props: Props) => (
    <TapArea accessible={false} focusable={false} style={layout.fill} onPress={Keyboard.dismiss}>
      <View {...props} />
    </TapArea>
  );
