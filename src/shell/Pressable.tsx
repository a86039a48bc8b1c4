import type { ComponentProps } from 'react';
import { Pressable as NativePressable } from 'react-native';
import { spaceKey } from '@/platform/spaceKey';
import { ignoreSecondTap } from './doubleTap';

interface Props extends ComponentProps<typeof NativePressable> {
  /** Made to be tapped quickly, like a stepper: the second tap of a double tap counts too. */
  repeatable?: boolean;
}

export const Pressable = ({ onPress, repeatable, ...props }: Props) => (
  <NativePressable {...spaceKey} {...props} onPress={onPress && ignoreSecondTap(onPress, repeatable)} />
);
