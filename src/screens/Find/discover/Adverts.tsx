import type { EventName } from '@/base/events';
import { BannerView } from '@/components/adverts/BannerView';
import { getadvertRotateAd } from '@/services/advert';
import { isLoading } from '@/shell/useAnswer';
import { useSection } from './useSection';

interface Props {
  space: string;
  reloadOn?: EventName[];
  /** Margins. */
  top?: number;
  bottom?: number;
  /** Keeps its height when there are no adverts. */
  keepSpace?: boolean;
}

/** The carousel of one advert space; its height is reserved while it loads. */
export function Adverts({ space, reloadOn, top, bottom = 0, keepSpace }: Props) {
  const answer = useSection(() => getadvertRotateAd(space), reloadOn);
  const banners = answer.value?.adverts?.length ? answer.value.adverts : undefined;
  if (!isLoading(answer) && !banners && !keepSpace) return null;
  return <BannerView banners={banners} top={top} bottom={bottom} />;
}
