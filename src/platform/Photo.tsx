import { Image, type ImageSourcePropType, StyleSheet } from 'react-native';

export interface PhotoProps {
  url: string;
  /** Seen until the photo has come, and if it never does. */
  placeholder: ImageSourcePropType;
}

/** A photo of the server that fills its frame. Lists are full of them: it keeps no state. */
export const Photo = ({ url, placeholder }: PhotoProps) => (
  <>
    <Image source={placeholder} style={styles.whole} />
    {/* A row that is used again would show its last photo until the next one has come. */}
    <Image key={url} source={{ uri: url }} fadeDuration={0} style={styles.whole} />
  </>
);

const styles = StyleSheet.create({ whole: { position: 'absolute', width: '100%', height: '100%' } });
