/*
 * Puts a coin icon before an amount, drawn in the money colour unless told otherwise. The amount
 * is shown just as it is passed, without rounding or a unit.
 */
import { Image, StyleSheet, View } from 'react-native';
import type { Code } from '@/base/codes';
import { images } from '@/base/images';
import { colors, layout, Theme } from '@/base/theme';
import { Text } from '@/shell/Text';

interface Props {
  children?: Code;
  /** The size of the coin icon. */
  size?: number;
  fontSize?: number;
  color?: string;
}

export const Price = ({ children, size = 18, fontSize = 14, color = colors.money }: Props) => (
  <View style={layout.row}>
    <Image source={images.my.price_gold} style={{ width: size, height: size }} />
    <Text style={[styles.price, { fontSize, color }]}>{children}</Text>
  </View>
);

/**
 * `fontSize` and `color` are left out here because they come from the props.
 */
const styles = StyleSheet.create({
  price: { ...Theme.Semibold, marginLeft: 4 },
});
