import type { ComponentProps, ReactNode } from 'react';
import { View } from 'react-native';
import { colors, layout } from '@/base/theme';
import { NavBar } from './NavBar';

interface Props extends ComponentProps<typeof NavBar> {
  /** A grey background, for white cards and panels. */
  grey?: boolean;
  children?: ReactNode;
}

/** A page below a title bar, which takes the other props. */
export const Screen = ({ grey, children, ...bar }: Props) => (
  <View style={[layout.fill, { backgroundColor: grey ? colors.ground : colors.white }]}>
    <NavBar {...bar} />
    {children}
  </View>
);
