/*
 * Lays out a cover beside a price, with a note under the price if there is one. It keeps no state
 * and passes a missing address or price on as it is. An empty note is turned into `false`, since
 * React Native wants strings inside a `Text`.
 */
import { StyleSheet, View } from 'react-native';
import type { Code } from '@/base/codes';
import { colors, layout } from '@/base/theme';
import { Cover } from '@/components/Cover';
import { Price } from '@/components/Price';
import { Text } from '@/shell/Text';

/** The cover and unit price at the top of a purchase sheet. */
export const SheetGoods = ({ url, price, note }: { url?: string; price?: Code; note?: string }) => (
  <View style={styles.goods}>
    <Cover url={url} style={styles.cover} />
    <View style={layout.fill}>
      <Price size={20} fontSize={22}>
        {price}
      </Price>
      {!!note && <Text style={styles.note}>{note}</Text>}
    </View>
  </View>
);

const styles = StyleSheet.create({
  goods: { flexDirection: 'row', alignItems: 'flex-end', gap: 12, paddingTop: 20, paddingBottom: 16 },
  cover: { width: 124, height: 72 },
  note: { marginTop: 4, fontSize: 12, color: colors.secondary },
});
