/*
 * Mounts the home screen's five dialogs and steers them through refs. A new `home` value goes
 * through homePopups, and the result shows or dismisses the gift, order and teen-mode dialogs.
 * Coupons and task rewards need requests of their own, which run after the first decision if it
 * allows them, and again on the couponOpen event.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { useEvent } from '@/base/events';
import { TeenagersModal } from '@/components/dialogs/notices/notices';
import { getJuvenileBounced, type HomeInformation } from '@/services/homePage';
import { getUnclaimedList, type Unclaimed } from '@/services/subsidy';
import { getHomePagePopup, type TaskReward } from '@/services/userTask';
import { dataOf } from '@/shell/dataOf';
import { go } from '@/shell/go';
import type { Dialog } from '@/shell/Overlay';
import { OverTabBar } from '@/shell/OverTabBar';
import { Coupons, Gift, TaskRewards, UnpaidOrder } from './dialogs';
import { homePopups } from './popupOrder';

/** The home screen's popups, re-evaluated whenever `home` is refetched. */
export function HomePopups({ home }: { home?: HomeInformation }) {
  const order = useRef<Dialog>(null);
  const teenMode = useRef<Dialog>(null);
  const coupons = useRef<Dialog<[Unclaimed]>>(null);
  const tasks = useRef<Dialog<[TaskReward[]]>>(null);
  const gift = useRef<Dialog<[picture: string]>>(null);
  const checkedRewards = useRef(false);

  // Coupons take precedence: task rewards are requested only when the coupon list is empty. If the
  // first request yields no data, the dialogs stay as they are.
  const showRewards = async () => {
    const unclaimed = await dataOf(getUnclaimedList());
    if (!unclaimed) return;
    if (unclaimed.unclaimedSubsidyList?.length) return coupons.current?.show(unclaimed);
    // A repeated check may find the coupons gone, so a card left from an earlier check is closed.
    coupons.current?.dismiss();
    const rewards = await dataOf(getHomePagePopup());
    if (rewards?.length) tasks.current?.show(rewards);
  };
  const checkRewards = () => void showRewards();
  // After a login.
  useEvent('couponOpen', checkRewards);

  const decide = useEffectEvent((information: HomeInformation) => {
    const popups = homePopups(information);
    if (popups.gift) gift.current?.show(popups.gift);
    else {
      // A refetch may bring no gift where there was one before, so the old one is dismissed and
      // the order prompt follows the new data.
      gift.current?.dismiss();
      order.current?.[popups.unpaidOrder ? 'show' : 'dismiss']();
    }
    if (popups.teenMode) {
      teenMode.current?.show();
      // Runs alongside the notice without waiting; a failure is ignored and leaves the notice
      // open.
      void getJuvenileBounced().catch(() => {});
    }
    if (popups.rewards && !checkedRewards.current) checkRewards();
    // Set even if the teen-mode notice held the check back, so later refetches do not start one;
    // couponOpen still does.
    checkedRewards.current = true;
  });
  useEffect(() => {
    if (home) decide(home);
  }, [home]);

  const openTeenMode = () => {
    teenMode.current?.dismiss();
    go.open('Teenagers');
  };
  return (
    <OverTabBar>
      <UnpaidOrder ref={order} />
      <TeenagersModal ref={teenMode} openBtn={openTeenMode} />
      <Coupons ref={coupons} />
      <TaskRewards ref={tasks} />
      <Gift ref={gift} />
    </OverTabBar>
  );
}
