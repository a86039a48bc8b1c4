/*
 * Opens the shopping cart, but only if the `signedIn` check passes. The count comes from the
 * owner, which must keep it current, and is shown even when it is 0.
 */
import { Image, StyleSheet } from 'react-native';
import { images } from '@/base/images';
import { colors } from '@/base/theme';
import { passes } from '@/shell/access';
import { go } from '@/shell/go';
import { Touch } from '@/shell/Touch';
import { Badge } from './Badge';

/** The cart with its number of lines, for the right end of a title bar. */
export const CartButton = ({ count = 0, onDark }: { count?: number; onDark?: boolean }) => (
  <Touch
    aria-label={`购物车，${count}件`}
    style={styles.cart}
    onPress={() => passes('signedIn') && go.open('ShoppingCart')}
  >
    <Image source={onDark ? images.shop.cart_white : images.shop.shopping_cart_icon} style={styles.icon} />
    <Badge value={count} style={[styles.badge, { backgroundColor: onDark ? colors.money : colors.blue }]} />
  </Touch>
);

/**
 * The badge lies over the icon's upper right corner without taking up room, so a wider count
 * doesn't move the icon.
 */
const styles = StyleSheet.create({
  cart: { alignSelf: 'flex-end', padding: 10, paddingRight: 18 },
  icon: { width: 24, height: 24 },
  badge: { position: 'absolute', top: 4, right: 9 },
});
