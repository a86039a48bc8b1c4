/*
 * Shows a user's coupons as tickets on a prize card, with one button whose label and effect depend
 * on unclaimedFlag. With code 1 it just closes the card; otherwise it closes the card and claims
 * all listed coupons in one request.
 */
import { StyleSheet } from 'react-native';
import { sameCode } from '@/base/codes';
import { Card } from '@/components/dialogs/cards/Card';
import { PrizeCard, Tickets } from '@/components/rewards/PrizeCard';
import { getSubsidyReceive, type Unclaimed } from '@/services/subsidy';
import type { Shown } from '@/shell/Overlay';
import { useSubmit } from '@/shell/useSubmit';

export default function CouponCard({
  args: [{ unclaimedFlag, unclaimedSubsidyList }],
  dismiss,
}: Shown<[Unclaimed]>) {
  const submit = useSubmit();
  const isOwn = sameCode(unclaimedFlag, 1);
  const coupons = unclaimedSubsidyList ?? [];
  const claim = () => {
    dismiss();
    if (isOwn) return;
    // One request takes all ids joined by commas, so ids 3 and 5 go out as '3,5'.
    const ids = coupons.map(({ id }) => id).join(',');
    void submit(() => getSubsidyReceive(ids), { spinner: true, done: '领取成功' });
  };
  return (
    <Card close={dismiss} style={styles.card}>
      <PrizeCard won="获得优惠券" button={isOwn ? '去使用' : '立即领取'} onPress={claim}>
        <Tickets of={coupons} />
      </PrizeCard>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { width: 290, maxHeight: 386, paddingTop: 24, paddingBottom: 20 },
});
