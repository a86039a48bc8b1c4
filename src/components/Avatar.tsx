/*
 * Draws a user's round picture, alone or in a row with the name and an optional addition. `Author`
 * passes the picture's address to `Avatar`, which shows the app's logo when the address is missing
 * or empty.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout } from '@/base/theme';
import { Text } from '@/shell/Text';
import { Picture } from './Picture';

export const Avatar = ({ url, size = 20 }: { url?: string | null; size?: number }) => {
  // Half the side as radius makes the square a circle at any size.
  const round = { width: size, height: size, borderRadius: size / 2 };
  return url ? (
    <Picture url={url} placeholder={images.base.pl_circle} style={round} />
  ) : (
    <Image source={images.base.logo_icon} style={round} />
  );
};

interface AuthorProps {
  of: { offerUserName?: string | null; offerPicUrl?: string | null };
  /**
   * May be left undefined: `Avatar` then applies its own default of 20.
   */
  size?: number;
  /** Follows the name and is never cut off. */
  children?: ReactNode;
}

export const Author = ({ of: { offerUserName, offerPicUrl }, size, children }: AuthorProps) => (
  <View style={layout.row}>
    <Avatar url={offerPicUrl} size={size} />
    <Text numberOfLines={1} style={styles.author}>
      {offerUserName}
    </Text>
    {children && <Text style={styles.count}>{children}</Text>}
  </View>
);

/**
 * Only the name may shrink, so a long one is cut off before the text that follows it.
 */
const styles = StyleSheet.create({
  author: { flexShrink: 1, marginLeft: 6, fontSize: 12, color: colors.secondary },
  count: { flexShrink: 0, fontSize: 12, color: colors.secondary },
});
