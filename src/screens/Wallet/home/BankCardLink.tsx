/*
 * Draws a tappable row with an icon, a label and an arrow, and leaves the action to its caller.
 * One wallet page wraps `onPress` in tracking and the other passes plain navigation.
 */
import { Image, StyleSheet } from 'react-native';
import { images } from '@/base/images';
import { colors, layout, px2dp } from '@/base/theme';
import { Arrow } from '@/components/Arrow';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { Panel } from '../parts/WalletPage';

export const BankCardLink = ({ onPress }: { onPress: () => void }) => (
  <Panel flush>
    <Touch style={styles.row} onPress={onPress}>
      <Image source={images.video.icon_bankcard} style={styles.icon} />
      <Text style={styles.label}>银行卡</Text>
      <Arrow />
    </Touch>
  </Panel>
);

/**
 * `flex: 1` on the label takes up the spare width, which pushes the arrow to the right edge.
 */
const styles = StyleSheet.create({
  row: { ...layout.row, gap: 10, height: 56, paddingHorizontal: px2dp(15) },
  icon: { width: 28, height: 28 },
  label: { flex: 1, fontSize: 15, color: colors.title },
});
