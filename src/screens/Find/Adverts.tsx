import { View } from 'react-native';
import type { EventName } from '../../base/events';
import { BannerView } from '../../components/adverts/BannerView';
import { getadvertRotateAd } from '../../services/advert';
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
export function Adverts({ space, reloadOn, top, bottom, stays }: Props) {
  const value = useSection(() => getadvertRotateAd(space), { aside: true, reloadOn });
  const banners = value?.adverts ?? [];
  if (value !== undefined && !banners.length && !stays) return null;
  return (
    <View style={{ height: 110, marginTop: top, marginBottom: bottom }}>
      {banners.length > 0 && <BannerView banners={banners} bottom={0} />}
    </View>
  );
}
