import { Image, type ImageSourcePropType, StyleSheet } from 'react-native';
import { RemoteImage } from './RemoteImage';

export interface PhotoProps {
  url: string;
  /** Shown while the photo loads, and if it fails. */
  placeholder: ImageSourcePropType;
}

/** A remote photo that fills its parent. */
export const Photo = ({ url, placeholder }: PhotoProps) => (
  <>
    <Image source={placeholder} style={styles.fill} />
    {/* Without the key, a recycled row would show its previous photo until the new one loads. */}
    <RemoteImage key={url} url={url} fadeDuration={0} style={styles.fill} />
  </>
);

const styles = StyleSheet.create({
  fill: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, width: 'auto', height: 'auto' },
});
