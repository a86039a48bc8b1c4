/*
 * Draws a subsidy as a ticket: value at the left, name and end date in the middle, and the
 * caller's children at the right. The callers choose what differs through the slots and `grey`,
 * while the card keeps one piece of state, whether the instructions are unfolded. Unfolding adds
 * them below the ticket, inside the same card, so the card grows.
 */
import { type ReactNode, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { sameCode } from '@/base/codes';
import { images } from '@/base/images';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import type { SubsidyRecord } from '@/services/subsidy';
import { SUBSIDY_TYPE } from '@/services/userTask';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';

interface Props {
  /**
   * Both kinds of list card pass the record whole, and the texts are shown as they come, without
   * formatting.
   */
  subsidy: SubsidyRecord;
  /** Used, expired or given away. */
  grey?: boolean;
  /** Next to "使用说明". */
  link?: ReactNode;
  /** Over the top right corner. */
  corner?: ReactNode;
  /**
   * May be undefined, as for usable cards and for spent ones without a completed order. The card
   * is then drawn the same but has nothing to open.
   */
  onPress?: () => void;
  /** At the right end. */
  children: ReactNode;
}

/** Give it a `key` in a list: it remembers whether its instructions are unfolded. */
export function SubsidyCard({ subsidy, grey, link, corner, onPress, children }: Props) {
  // The type decides how the value reads: an amount gets a coin before it, and a discount gets "折"
  // after it, so a value of 8 reads "8折". Another type shows the bare value.
  const { subsidyType, subsidyValue, discountDesc, subsidyName, subsidyEndTime, instructions } = subsidy;
  // Kept in the card, so the list needn't track it, but it is lost on unmounting. The toggle lies
  // inside the pressable card, and React Native gives a press to the innermost touchable, so
  // unfolding doesn't also open the order.
  const [isUnfolded, setUnfolded] = useState(false);
  // Put last in the style arrays so that its grey wins over each text's own colour. When the card
  // isn't grey this is undefined or false, which React Native skips.
  const muted = grey && styles.muted;
  // The corner is rendered last so that it lies over the ticket instead of under it.
  return (
    <Touch role="link" style={styles.card} onPress={onPress}>
      <View style={styles.ticket}>
        <View style={[styles.stub, grey && styles.greyStub]}>
          <View style={layout.row}>
            {sameCode(subsidyType, SUBSIDY_TYPE.amount) && (
              <Image source={grey ? images.newmine.coin_grey : images.my.price_gold} style={styles.coin} />
            )}
            <Text style={[styles.value, muted]}>
              {subsidyValue}
              {sameCode(subsidyType, SUBSIDY_TYPE.discount) && <Text style={[styles.unit, muted]}>折</Text>}
            </Text>
          </View>
          <Text numberOfLines={2} style={[styles.condition, muted]}>
            {discountDesc}
          </Text>
        </View>
        <View style={styles.middle}>
          <Text numberOfLines={grey ? 2 : 1} style={[styles.name, muted]}>
            {subsidyName}
          </Text>
          <Text style={styles.note}>{subsidyEndTime}到期</Text>
          <View style={styles.links}>
            <Touch hitSlop={8} style={layout.row} onPress={() => setUnfolded(!isUnfolded)}>
              <Text style={styles.note}>使用说明</Text>
              <Image
                source={isUnfolded && !grey ? images.base.icon_up : images.base.icon_down}
                style={styles.arrow}
              />
            </Touch>
            {link}
          </View>
        </View>
        {children}
      </View>
      {isUnfolded && <Text style={[styles.note, styles.instructions]}>{instructions}</Text>}
      {corner}
    </Touch>
  );
}

/**
 * The hidden overflow clips the stub's background and the corner to the card's rounded edge. The
 * stub stretches to the ticket's height, so its colour reaches top and bottom even when a long
 * name or wrapped links make the middle taller than the minimum of 96.
 */
const styles = StyleSheet.create({
  card: {
    marginTop: 10,
    marginHorizontal: px2dp(15),
    borderRadius: 6,
    backgroundColor: colors.white,
    overflow: 'hidden',
  },
  ticket: { ...layout.row, minHeight: 96, paddingRight: 10 },
  stub: {
    ...layout.centred,
    alignSelf: 'stretch',
    width: px2dp(90),
    paddingHorizontal: 6,
    backgroundColor: '#FFF1E8',
  },
  greyStub: { backgroundColor: '#EFEFEF' },
  coin: { width: 15, height: 15, marginRight: 3 },
  value: { ...Theme.Semibold, fontSize: 26, color: colors.money },
  unit: { ...Theme.Semibold, fontSize: 14, color: colors.money },
  condition: { fontSize: 11, textAlign: 'center', color: colors.money },
  middle: { flex: 1, gap: 6, paddingVertical: 10, paddingLeft: 12 },
  name: { ...Theme.Semibold, fontSize: 15, color: colors.title },
  note: { fontSize: 12, color: colors.secondary },
  links: { ...layout.row, flexWrap: 'wrap', columnGap: 10, rowGap: 4 },
  arrow: { width: 12, height: 12, marginLeft: 2 },
  instructions: { padding: 12, borderTopWidth: 1, borderTopColor: colors.line, lineHeight: 18 },
  muted: { color: '#AAAAAA' },
});
