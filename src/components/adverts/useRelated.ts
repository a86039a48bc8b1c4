/*
 * Loads related content and its adverts side by side and joins them into the props that
 * `RelatedView` takes.
 */
import type { Code } from '@/base/codes';
import { getRotateAdRelated } from '@/services/advert';
import { getRelatedGoods } from '@/services/goods';
import { mapData } from '@/shell/mapData';
import { useAnswer } from '@/shell/useAnswer';
import { withLocalTimes } from './activities';

/** Content related to a course (1), package (2) or article (3); undefined until loaded. */
export function useRelated(goodsId: Code, goodsType: 1 | 2 | 3) {
  // A missing activity list becomes an empty one, and times are converted as the answer arrives.
  const load = () =>
    mapData(getRelatedGoods(goodsId, goodsType), (data) => ({
      ...data,
      activList: (data.activList ?? []).map(withLocalTimes),
    }));
  const { value: goods } = useAnswer(load, { key: goodsId });
  const { value: adverts } = useAnswer(() => getRotateAdRelated(goodsId, goodsType, 1), { key: goodsId });
  // Waits for the goods only; `adverts` may still be undefined and fill in later.
  return goods && { ...goods, goodsId, goodsType, adverts };
}
