import { useRef, useState } from 'react';
import { type CityRecord, getNearbyListPage, type ShopRecord } from '@/services/life';
import { failureText } from '@/shell/failureText';
import { toast } from '@/shell/feedback';
import { pageOf } from '@/shell/pageOf';

/** The shops around a place. Place and shops change together, and only when a list has loaded. */
export function useNearbyShops() {
  const [shown, setShown] = useState<{ place: CityRecord; shops: ShopRecord[] }>();
  const [failure, setFailure] = useState<{ place: CityRecord; text: string }>();
  const [isLoading, setLoading] = useState(false);
  const latest = useRef(0);

  /** `isChosen`: the user asked for this place, and is told when the old list has to stay. */
  const load = async (place: CityRecord, isChosen = false) => {
    latest.current += 1;
    const request = latest.current;
    setLoading(true);
    const result = await pageOf(
      getNearbyListPage(place.city, place.latitude, place.longitude, 1, 10, ''),
    ).catch(failureText);
    if (request !== latest.current) return;
    setLoading(false);
    if (typeof result !== 'string') setShown({ place, shops: result });
    else if (shown && isChosen) toast(result);
    else setFailure({ place, text: result });
  };

  /** Loads the shops once the place is known, unless another place was asked for meanwhile. */
  const loadWhenKnown = async (pending: Promise<CityRecord | undefined>) => {
    const before = latest.current;
    const place = await pending;
    if (place && latest.current === before) await load(place);
  };

  return { shown, failure, isLoading, load, loadWhenKnown };
}
