/*
 * Holds the pieces that the catalogue screens share: the row of a purchased package, which opens
 * its details, and the title bar link to the release records.
 */
import { StyleSheet, View } from 'react-native';
import { px2dp } from '@/base/theme';
import { CollectionRecordCell } from '@/components/cells/orders';
import type { PurchasedGoods } from '@/services/purchaseOrder';
import { go } from '@/shell/go';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';

/**
 * A plain function, so it serves both as a `map` callback and as a list's `cell`. The key sits on
 * the outer view because `map` needs it there.
 */
export const purchasedRow = (goods: PurchasedGoods) => (
  <View key={goods.goodsId} style={styles.row}>
    <CollectionRecordCell
      item={goods}
      type={1}
      onPress={() => go.open('PackageDetail', { comboId: goods.goodsId })}
    />
  </View>
);

/** For the right end of a title bar. */
export const ReleaseRecordLink = ({ beforeCart }: { beforeCart?: boolean }) => (
  <Touch style={[styles.link, !beforeCart && styles.row]} onPress={() => go.open('ReleaseRecord')}>
    <Text numberOfLines={1} style={styles.label}>
      发放记录
    </Text>
  </Touch>
);

/**
 * `row` also pads the link when no cart button follows it, so a change moves both.
 */
const styles = StyleSheet.create({
  row: { paddingHorizontal: px2dp(15) },
  link: { alignSelf: 'flex-end', justifyContent: 'center', height: 44 },
  label: { fontSize: 13 },
});
