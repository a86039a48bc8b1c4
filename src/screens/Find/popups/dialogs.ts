import { notice } from '@/components/dialogs/notices/notices';
import type { Unclaimed } from '@/services/subsidy';
import type { TaskReward } from '@/services/userTask';
import { go } from '@/shell/go';
import { dialog } from '@/shell/Overlay';

const centre = { place: 'centre', fadeOut: 200 } as const;

export const UnpaidOrder = notice({ fadeOut: 200 }, ({ dismiss }) => ({
  title: '订单未支付',
  text: '系统检测到您有待支付的订单，建议前往查看',
  buttons: [
    { label: '取消', press: dismiss },
    {
      label: '允许',
      press: () => {
        dismiss();
        go.open('MyOrder');
      },
    },
  ],
}));

/** Coupons to claim, or just granted. */
export const Coupons = dialog<object, [Unclaimed]>(() => import('./CouponCard'), {
  ...centre,
  backdrop: 'rgba(0,0,0,0.5)',
});

/** Task rewards that the user has not been shown yet. */
export const TaskRewards = dialog<object, [TaskReward[]]>(() => import('./TaskCards'), {
  ...centre,
  backdrop: 'rgba(0,0,0,0.8)',
});

/** Its opaque backdrop covers the other popups. */
export const Gift = dialog<object, [picture: string]>(() => import('./GiftPage'), {
  ...centre,
  fadeIn: 0,
  backdrop: '#666666',
});
