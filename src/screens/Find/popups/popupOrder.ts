import { sameCode } from '@/base/codes';
import type { HomeInformation } from '@/services/homePage';

interface Popups {
  /** Picture of the gift page, which covers everything else. */
  gift?: string;
  teenMode?: boolean;
  unpaidOrder?: boolean;
  /** Whether to check for coupons and task rewards. */
  rewards?: boolean;
}

/** Decides the home screen's popups. The teen-mode notice suppresses the order prompt and rewards. */
export function homePopups({
  informPicUrl,
  isJuvenileBounced,
  isOrder,
}: Pick<HomeInformation, 'informPicUrl' | 'isJuvenileBounced' | 'isOrder'>): Popups {
  const teenMode = sameCode(isJuvenileBounced, 0);
  if (informPicUrl) return { gift: informPicUrl, rewards: !teenMode };
  return teenMode ? { teenMode } : { unpaidOrder: sameCode(isOrder, 1), rewards: true };
}
