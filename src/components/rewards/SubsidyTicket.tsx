import { Image, ImageBackground, StyleSheet, View } from 'react-native';
import { sameCode } from '@/base/codes';
import { images } from '@/base/images';
import { colors, layout, Theme } from '@/base/theme';
import type { Subsidy } from '@/services/userTask';
import { Text } from '@/shell/Text';

/** What was won, as a ticket: a discount, or an amount with its fraction drawn small. */
export function SubsidyTicket({
  subsidy: { subsidyType, subsidyValue, discountDesc },
}: {
  subsidy: Subsidy;
}) {
  const value = String(subsidyValue);
  const [whole, fraction, ...rest] = value.split('.');
  const isSplit = fraction !== undefined && !rest.length;
  return (
    <ImageBackground source={images.newmine.img_youhuiquanbg} style={styles.ticket}>
      <View style={styles.value}>
        {sameCode(subsidyType, 2) ? (
          <Text style={styles.large}>
            {value}
            <Text style={styles.small}>折</Text>
          </Text>
        ) : (
          <>
            <Image source={images.my.price_gold} style={styles.coin} />
            <Text style={styles.large}>
              {isSplit ? whole : value}
              {isSplit && <Text style={styles.small}>.{fraction}</Text>}
            </Text>
          </>
        )}
      </View>
      <Text numberOfLines={2} style={styles.text}>
        {discountDesc}
      </Text>
    </ImageBackground>
  );
}

const styles = StyleSheet.create({
  ticket: { ...layout.row, width: 250, height: 72 },
  value: { ...layout.row, justifyContent: 'center', width: 105, gap: 4 },
  coin: { width: 16, height: 16 },
  large: { ...Theme.Semibold, fontSize: 28, color: colors.money },
  small: { ...Theme.Semibold, fontSize: 15, color: colors.money },
  text: { flex: 1, paddingHorizontal: 12, fontSize: 13, lineHeight: 18, color: '#8A5A1E' },
});
