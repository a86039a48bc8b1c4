/*
 * Lists the user's subsidies page by page, usable ones with a button to use them and spent ones
 * greyed with a stamp. Both cards fill the slots of SubsidyCard. Giving one away takes two steps:
 * the card's link stores the subsidy in a ref and opens the share sheet, then the chosen target
 * shares the links of that stored subsidy.
 */
import { useRef } from 'react';
import { Image, ImageBackground, type ImageSourcePropType, StyleSheet } from 'react-native';
import { type Code, sameCode } from '@/base/codes';
import { images } from '@/base/images';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { SubsidyRuleModal } from '@/components/dialogs/cards/cards';
import { useRules } from '@/components/dialogs/cards/useRules';
import { AutoFlatList } from '@/components/lists/PagedList';
import { Screen } from '@/components/Screen';
import { sharePage } from '@/components/sharing/sharePage';
import type { ShareTarget } from '@/components/sharing/ShareSheet';
import { ShareModal1 } from '@/components/sharing/sheets';
import { getMySubsidys, type SubsidyRecord } from '@/services/subsidy';
import { Button } from '@/shell/Button';
import { go } from '@/shell/go';
import type { Dialog } from '@/shell/Overlay';
import { pageOf } from '@/shell/pageOf';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { ORDER_STATUS } from '../orders/status';
import { SubsidyCard } from './SubsidyCard';

const { img_used, img_expired, img_zhuanzeng, img_new, img_willexpire, icon_regift } = images.newmine;

/**
 * Compared through sameCode, since a code may arrive as a number or a string.
 */
const USABLE = 0;
/**
 * The fallback for a status that STAMPS doesn't list: 1 gives "已使用", 3 gives "已转赠", and 2 ends up
 * here.
 */
const EXPIRED = { text: '已过期', picture: img_expired };
const STAMPS: Record<Code, { text: string; picture: ImageSourcePropType }> = {
  1: { text: '已使用', picture: img_used },
  3: { text: '已转赠', picture: img_zhuanzeng },
};

/** Discover's second page. */
const SAFETY_CLASS = 1;

/**
 * onGive comes from the page because the share sheet is shared by the whole list.
 */
function UsableCard({ subsidy, onGive }: { subsidy: SubsidyRecord; onGive: () => void }) {
  // Chooses between two corners, with no third state: a timeStatus other than 1 is marked as about
  // to expire.
  const isNew = sameCode(subsidy.timeStatus, 1);
  // The longer text "即将过期" needs the wider style, 56 instead of 36. It comes second in the array
  // so that its width wins.
  const corner = (
    <ImageBackground source={isNew ? img_new : img_willexpire} style={[styles.corner, !isNew && styles.wide]}>
      <Text style={styles.cornerText}>{isNew ? '新到' : '即将过期'}</Text>
    </ImageBackground>
  );
  // A code of 0 makes this false, which React renders as nothing.
  const link = !sameCode(subsidy.isGiftSupported, 0) && (
    <Touch hitSlop={8} style={layout.row} onPress={onGive}>
      <Image source={icon_regift} style={styles.gift} />
      <Text style={styles.giftText}>可转赠</Text>
    </Touch>
  );
  return (
    <SubsidyCard subsidy={subsidy} corner={corner} link={link}>
      <Button
        title="立即使用"
        size="small"
        color={colors.money}
        onPress={() => go.resetToTabs(SAFETY_CLASS)}
      />
    </SubsidyCard>
  );
}

/**
 * Has no button or gift link; the stamp takes the place at the right end.
 */
function SpentCard({ subsidy }: { subsidy: SubsidyRecord }) {
  const { useStatus, orderId, orderStatus } = subsidy;
  const { text, picture } = STAMPS[useStatus] ?? EXPIRED;
  // Stays undefined unless there is an order and it is completed, so other spent cards don't lead
  // anywhere. `!= null` rules out both null and undefined but lets an id of 0 through.
  const openOrder =
    orderId != null && sameCode(orderStatus, ORDER_STATUS.completed)
      ? () => go.open('MyOrderDetail', { orderId, unlockTime: 0 })
      : undefined;
  return (
    <SubsidyCard grey subsidy={subsidy} onPress={openOrder}>
      <ImageBackground source={picture} style={styles.stamp}>
        <Text style={styles.stampText}>{text}</Text>
      </ImageBackground>
    </SubsidyCard>
  );
}

export default function MyCoupon() {
  // Supplies both halves of the rules: `show` for the title bar and `dialog`, which has to be
  // rendered below for it to appear.
  const rules = useRules('subsidies', SubsidyRuleModal);
  const shareSheet = useRef<Dialog>(null);
  // The subsidy last offered. It is read when a target is pressed and never drawn, so a ref avoids
  // rendering the list again.
  const gift = useRef<SubsidyRecord>(undefined);

  // The subsidy is stored before the sheet opens, so a target can't be pressed for the previous
  // one.
  const offer = (subsidy: SubsidyRecord) => {
    gift.current = subsidy;
    shareSheet.current?.show();
  };
  const share = (target: ShareTarget) => {
    // Narrows the type as well: the ref is undefined until a first offer.
    if (!gift.current) return;
    const { shareTitle: title, shareImgUrl: thumbImageUrl, shareLink: webpageUrl } = gift.current;
    // The outcome is dropped, so this page shows no message about it.
    void sharePage(target, { title, description: '', thumbImageUrl, webpageUrl });
  };
  return (
    <Screen title="我的补贴" rightTitle="规则说明" onRightPress={rules.show}>
      <AutoFlatList
        fetchData={(page) => pageOf(getMySubsidys(10, page))}
        keyExtractor={({ subsidyRecordId }) => String(subsidyRecordId)}
        renderItem={({ item }) =>
          sameCode(item.useStatus, USABLE) ? (
            <UsableCard key={item.subsidyRecordId} subsidy={item} onGive={() => offer(item)} />
          ) : (
            <SpentCard key={item.subsidyRecordId} subsidy={item} />
          )
        }
      />
      <ShareModal1 ref={shareSheet} onPress={share} />
      {rules.dialog}
    </Screen>
  );
}

/**
 * The corner is absolutely positioned, which places it against the card that SubsidyCard draws
 * around it.
 */
const styles = StyleSheet.create({
  corner: { ...layout.centred, position: 'absolute', top: 0, right: 0, width: 36, height: 16 },
  wide: { width: 56 },
  cornerText: { fontSize: 10, lineHeight: 16, color: colors.white },
  gift: { width: 13, height: 13, marginRight: 2 },
  giftText: { fontSize: 12, color: colors.blue },
  stamp: { ...layout.centred, width: 60, height: 60, marginRight: px2dp(6) },
  stampText: { ...Theme.Semibold, fontSize: 12, color: colors.white, transform: [{ rotate: '-15deg' }] },
});
