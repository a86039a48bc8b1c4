import type { EventName } from '@/base/events';
import { BannerView } from '@/components/adverts/BannerView';
import { getadvertRotateAd } from '@/services/advert';
import { useSection } from './sections';

interface Props {
  space: string;
  reloadOn?: EventName;
  /** Room above and below. */
  top?: number;
  bottom?: number;
  /** Keeps its place without adverts, too. */
  stays?: boolean;
}

/** The adverts of a space, whose place is kept until they have come. */
export function Adverts({ space, reloadOn, top, bottom = 0, stays }: Props) {
  const value = useSection(() => getadvertRotateAd(space), { aside: true, reloadOn });
  const banners = value?.adverts?.length ? value.adverts : undefined;
  if (value !== undefined && !banners && !stays) return null;
  return <BannerView banners={banners} top={top} bottom={bottom} />;
}
