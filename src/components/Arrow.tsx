import { Image, StyleSheet } from 'react-native';
import { images } from '@/base/images';

/** The grey arrow of a row or link that opens a page. */
export const Arrow = () => <Image source={images.my.back_right} style={styles.arrow} />;

const styles = StyleSheet.create({ arrow: { width: 14, height: 14 } });
