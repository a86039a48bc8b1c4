/*
 * Draws a subsidy as a ticket, with its value on the left and its description on the right. A
 * discount is printed as it comes with a small sign after it. Other types get a coin and an amount
 * split into a large whole part and a smaller fraction, both scaled by fontSizes to fit the
 * column.
 */
import { Image, ImageBackground, StyleSheet, View } from 'react-native';
import { sameCode } from '@/base/codes';
import { images } from '@/base/images';
import { splitAmount } from '@/base/money';
import { colors, layout, Theme } from '@/base/theme';
import { type Subsidy, SUBSIDY_TYPE } from '@/services/userTask';
import { Text } from '@/shell/Text';

/**
 * Must stay below what the value column leaves beside the coin: 105 - 16 - 4 = 85.
 */
const AMOUNT_WIDTH = 70;
/**
 * The assumed width of a character as a share of its font size; the decimal point is counted as a
 * full character.
 */
const DIGIT_WIDTH = 0.6;

/** Shrinks a long amount to fit; `adjustsFontSizeToFit` doesn't exist in browsers. */
function fontSizes(whole: string, fraction: string) {
  // For '12345' and '.67' the estimate is 0.6 × (140 + 45) = 111, so the scale is about 0.63 and
  // the sizes about 17.7 and 9.5. Short amounts keep 28 and 15, as do two empty parts, where the
  // division gives Infinity.
  const scale = Math.min(1, AMOUNT_WIDTH / (DIGIT_WIDTH * (28 * whole.length + 15 * fraction.length)));
  return { large: 28 * scale, small: 15 * scale };
}

/** A subsidy as a ticket: a discount, or an amount with a smaller fraction. */
export function SubsidyTicket({
  subsidy: { subsidyType, subsidyValue, discountDesc },
}: {
  subsidy: Subsidy;
}) {
  // A missing value becomes an empty string rather than the word "undefined" or "null".
  const value = String(subsidyValue ?? '');
  const [whole, decimals] = splitAmount(value);
  const { large, small } = fontSizes(whole, decimals);
  return (
    <ImageBackground source={images.newmine.img_youhuiquanbg} style={styles.ticket}>
      <View style={styles.value}>
        {sameCode(subsidyType, SUBSIDY_TYPE.discount) ? (
          <Text style={styles.large}>
            {value}
            <Text style={styles.small}>折</Text>
          </Text>
        ) : (
          <>
            <Image source={images.my.price_gold} style={styles.coin} />
            <Text style={[styles.large, { fontSize: large }]}>
              {whole}
              {decimals !== '' && <Text style={[styles.small, { fontSize: small }]}>{decimals}</Text>}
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
