/*
 * Centres a medal's name in gold between a left and a right ornament, as a heading that several
 * medal views can share.
 */
import { Image, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { layout, Theme } from '@/base/theme';
import { Text } from '@/shell/Text';
import { GOLD } from './MedalCard';

/** The name of a medal between two ears of wheat. */
export const MedalName = ({ name }: { name?: string }) => (
  <View style={styles.row}>
    <Image source={images.base.maisui_left} style={styles.ear} />
    <Text style={styles.name}>{name}</Text>
    <Image source={images.base.maisui_right} style={styles.ear} />
  </View>
);

/**
 * The gap alone separates the name from the ears, so they need no margins.
 */
const styles = StyleSheet.create({
  row: { ...layout.row, justifyContent: 'center', gap: 10 },
  ear: { width: 14, height: 20 },
  name: { ...Theme.Semibold, fontSize: 20, lineHeight: 28, color: GOLD },
});
