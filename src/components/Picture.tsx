import type { ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { images } from '@/base/images';
import { layout } from '@/base/theme';
import { Photo } from '@/platform/Photo';

export interface PictureProps {
  url?: string | null;
  placeholder?: ImageSourcePropType;
  /** Must set the size. */
  style: StyleProp<ViewStyle>;
  /** Drawn over the picture. */
  children?: ReactNode;
}

/** A remote picture, with a placeholder while it loads or if it fails. */
export const Picture = ({ url, placeholder = images.base.pl_cover, style, children }: PictureProps) => (
  <View style={[styles.picture, style]}>
    {url ? (
      <Photo url={url} placeholder={placeholder} />
    ) : (
      <Image source={placeholder} style={layout.cover} />
    )}
    {children}
  </View>
);

const styles = StyleSheet.create({
  picture: { borderRadius: 6, overflow: 'hidden' },
});
