/*
 * A small outlined label of fixed size that reads "广告" and marks the item beside it as an
 * advertisement; it takes no props.
 */
import { StyleSheet, View } from 'react-native';
import { colors, layout } from '@/base/theme';
import { Text } from '@/shell/Text';

export const AdvertTag = () => (
  <View style={styles.tag}>
    <Text style={styles.tagText}>广告</Text>
  </View>
);

const styles = StyleSheet.create({
  tag: { ...layout.centred, width: 30, height: 15, borderWidth: 1, borderColor: '#C1C1C1', borderRadius: 4 },
  tagText: { fontSize: 10, lineHeight: 13, color: colors.secondary },
});
