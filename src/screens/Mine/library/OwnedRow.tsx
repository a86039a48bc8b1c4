/*
 * Draws one row of the user's owned goods and works out from the record's codes what the row may
 * offer. The expiry check is exported, so the list screen that opens a row decides by the same
 * rule as the label drawn here. The row keeps no state: presses go out through three callbacks,
 * and the parent picks the destination or dialog. Dimming, the expiry label and the gift button
 * each read the record separately.
 */
import { Image, StyleSheet, View } from 'react-native';
import { sameCode } from '@/base/codes';
import { images } from '@/base/images';
import { colors, layout, px2dp } from '@/base/theme';
import { Author } from '@/components/Avatar';
import { Cover } from '@/components/Cover';
import type { MyGoodsRecord } from '@/services/goods';
import { Button } from '@/shell/Button';
import { Pressable } from '@/shell/Pressable';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';

/**
 * The code runs against the field's name: 0 in `isOverdue` means expired and 1 means still valid.
 */
export const hasExpired = ({ isOverdue }: MyGoodsRecord) => sameCode(isOverdue, 0);

interface Props {
  goods: MyGoodsRecord;
  /** Packages have copies to give away; courses show their publisher instead. */
  isPackage: boolean;
  onOpen: () => void;
  onExpiry: () => void;
  onGive: () => void;
}

/**
 * An expired package gets no button at all. Otherwise the count decides: "3" becomes 3 and gives a
 * working button, while 0, null or a missing count (NaN) gives the muted one, which has no
 * `onPress`.
 */
function GiftButton({ goods, onGive }: Pick<Props, 'goods' | 'onGive'>) {
  if (hasExpired(goods)) return null;
  return Number(goods.surplusCount) ? (
    <Button size="small" title="赠送" style={styles.gift} onPress={onGive} />
  ) : (
    <Button size="small" title="已赠完" variant="muted" style={styles.gift} titleStyle={styles.note} />
  );
}

export function OwnedRow({ goods, isPackage, onOpen, onExpiry, onGive }: Props) {
  // Dims whatever isn't positively valid, so a record without `isOverdue` is faded although
  // `hasExpired` is false for it. When valid this is `false`, which style arrays ignore.
  const dimmed = !sameCode(goods.isOverdue, 1) && styles.dimmed;
  return (
    // No button role: the row has buttons of its own.
    <Pressable accessible={false} style={styles.row} onPress={onOpen}>
      <Cover url={goods.goodsPicUrl} mark={isPackage && 'package'} style={[styles.cover, dimmed]} />
      <View style={styles.details}>
        <View style={[styles.texts, dimmed]}>
          <Text numberOfLines={1} style={styles.name}>
            {goods.goodsName}
          </Text>
          {isPackage ? (
            <Text style={styles.note}>{`可赠送数量：${goods.surplusCount ?? 0}/${goods.sumCount ?? 0}`}</Text>
          ) : (
            <Author of={goods} />
          )}
        </View>
        <View style={styles.foot}>
          {!sameCode(goods.onlineStatus, 1) && (
            <Touch hitSlop={8} style={styles.expiry} onPress={onExpiry}>
              <Text
                style={styles.date}
              >{`${goods.overdueTime ?? ''} ${hasExpired(goods) ? '已到期' : '到期'}`}</Text>
              <Image source={images.base.zhuyishixiang} style={styles.attention} />
            </Touch>
          )}
          {isPackage && <GiftButton goods={goods} onGive={onGive} />}
        </View>
      </View>
    </Pressable>
  );
}

/**
 * The cover takes the scaled size but stops at 150 by 86. `gift` uses an automatic left margin to
 * stay at the right edge, whether or not the expiry label precedes it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, paddingTop: 15, paddingHorizontal: 15, paddingBottom: 5 },
  cover: { width: Math.min(150, px2dp(150)), height: Math.min(86, px2dp(86)) },
  dimmed: { opacity: 0.5 },
  details: { flex: 1, justifyContent: 'space-between' },
  texts: { gap: 6 },
  name: { fontSize: 15, lineHeight: 21, color: colors.title },
  note: { fontSize: 12, color: colors.secondary },
  foot: { ...layout.row, flexWrap: 'wrap', minHeight: 28 },
  expiry: { ...layout.row, gap: 3 },
  date: { fontSize: 11, color: colors.secondary },
  attention: { width: 13, height: 13 },
  gift: { marginLeft: 'auto' },
});
