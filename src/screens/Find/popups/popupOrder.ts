import { sameCode } from '@/base/codes';
import type { HomeInformation } from '@/services/homePage';

interface Popups {
  /** The picture of a gift, beside which nothing else is seen. */
  gift?: string;
  teenMode?: boolean;
  unpaidOrder?: boolean;
  /** Coupons or rewards of tasks may come up, too, if there are any. */
  rewards?: boolean;
}

/** What comes up over the first screen. Whoever must hear of teen mode hears of nothing else. */
export function homePopups({
  informPicUrl,
  isJuvenileBounced,
  isOrder,
}: Pick<HomeInformation, 'informPicUrl' | 'isJuvenileBounced' | 'isOrder'>): Popups {
  const teenMode = sameCode(isJuvenileBounced, 0);
  if (informPicUrl) return { gift: informPicUrl, rewards: !teenMode };
  return teenMode ? { teenMode } : { unpaidOrder: sameCode(isOrder, 1), rewards: true };
}
