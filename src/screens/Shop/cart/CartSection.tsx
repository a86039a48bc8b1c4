/*
 * Draws one titled group of cart lines, with a checkbox for the group, one for each line, and the
 * price and count of each package. It stores nothing itself: ticks are worked out from the cart's
 * shared selection, and presses go back to it through toggle. A changed count travels from the
 * stepper through LineDetails to onCount, together with the line it belongs to.
 */
import { Image, StyleSheet, View } from 'react-native';
import { sameCode } from '@/base/codes';
import { images } from '@/base/images';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { Cover } from '@/components/Cover';
import { Check } from '@/components/forms/Check';
import { Stepper } from '@/components/forms/Stepper';
import { Price } from '@/components/Price';
import type { CartLine } from '@/services/cart';
import { COMBO_TYPE } from '@/services/combo';
import { Text } from '@/shell/Text';
import { isAllSelected } from './selection';
import type { Cart } from './useCart';

interface Props {
  title: string;
  lines: CartLine[];
  cart: Cart;
  /**
   * Gets the new count as a whole, not the step up or down.
   */
  onCount: (line: CartLine, count: number) => void;
}

export function CartSection({ title, lines, cart, onCount }: Props) {
  // A section without lines vanishes along with its heading, so the parent need not check for
  // that.
  if (!lines.length) return null;
  // Serves the heading and the single line alike: the heading passes all lines, a line passes an
  // array of itself. With two lines of which one is ticked, that line's box is checked and the
  // heading's is not. The label is hidden but still given to Check, and the tests find the boxes
  // by it.
  const checkbox = (label: string, group: CartLine[]) => (
    <Check
      hideLabel
      label={label}
      checked={isAllSelected(cart.selection, group)}
      style={styles.check}
      onPress={() => cart.toggle(group)}
    />
  );
  return (
    <View style={styles.section}>
      <View style={styles.head}>
        {checkbox(title, lines)}
        <Image source={images.base.logo_icon} style={styles.logo} />
        <Text style={styles.title}>{title}</Text>
      </View>
      {lines.map((line) => (
        <View key={line.scId} style={styles.line}>
          {checkbox(line.goodsName, [line])}
          <Cover url={line.goodsPicUrl} mark="package" style={styles.cover} />
          <LineDetails line={line} onCount={(count) => onCount(line, count)} />
        </View>
      ))}
    </View>
  );
}

/**
 * The struck base price appears only when the line has a subsidy and is not a fixed combo. Since
 * payCount goes through Number, the stepper gets a number even if the service sends text. The
 * minimum is 0, so a line with one package can still be stepped down.
 */
const LineDetails = ({ line, onCount }: { line: CartLine; onCount: (count: number) => void }) => (
  <View style={styles.details}>
    <View style={layout.row}>
      {!!line.activId && <Text style={styles.activity}>{line.activSign}</Text>}
      <Text numberOfLines={1} style={styles.name}>
        {line.goodsName}
      </Text>
    </View>
    {!!line.discountDesc && <Text style={styles.discount}>{line.discountDesc}</Text>}
    <View style={styles.foot}>
      <View style={layout.row}>
        <Price size={16} fontSize={16}>
          {line.goodsMoney}
        </Price>
        {line.subsidyId != null && !sameCode(line.comboType, COMBO_TYPE.fixed) && (
          <Text style={styles.struck}>{line.basePrice}</Text>
        )}
      </View>
      {/* The server decides what a count of 0 means. */}
      <View style={styles.stepper}>
        <Stepper stepsOnly min={0} value={Number(line.payCount)} onCommit={onCount} />
      </View>
    </View>
  </View>
);

/**
 * The check stretches over the full height of its row and brings the left margin as its own
 * padding, which widens the area that can be pressed. The automatic left margin keeps the stepper
 * at the right end, also when the foot wraps onto a second row.
 */
const styles = StyleSheet.create({
  section: { marginBottom: 10, paddingBottom: 6, backgroundColor: colors.white },
  head: { ...layout.row, height: 48 },
  check: { alignSelf: 'stretch', paddingLeft: px2dp(15), paddingRight: 10 },
  logo: { width: 20, height: 20, marginRight: 6, borderRadius: 10 },
  title: { ...Theme.Semibold, fontSize: 15, color: colors.title },
  line: { ...layout.row, paddingVertical: 8, paddingRight: 8 },
  cover: { width: px2dp(104), height: px2dp(72) },
  details: { flex: 1, alignSelf: 'stretch', justifyContent: 'space-between', gap: 3, marginLeft: 10 },
  activity: {
    marginRight: 4,
    paddingHorizontal: 4,
    borderRadius: 3,
    fontSize: 10,
    lineHeight: 16,
    color: colors.white,
    backgroundColor: colors.money,
  },
  name: { flex: 1, fontSize: 15, color: colors.title },
  discount: {
    alignSelf: 'flex-start',
    paddingHorizontal: 4,
    borderRadius: 3,
    fontSize: 10,
    lineHeight: 16,
    color: colors.money,
    backgroundColor: '#FFF1E8',
  },
  foot: { ...layout.row, flexWrap: 'wrap' },
  stepper: { marginLeft: 'auto' },
  struck: { marginLeft: 4, fontSize: 11, textDecorationLine: 'line-through', color: colors.secondary },
});
