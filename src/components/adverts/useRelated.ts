import type { Code } from '@/base/codes';
import { getRotateAdRelated } from '@/services/advert';
import { getRelatedGoods } from '@/services/goods';
import { useAnswer } from '@/shell/useAnswer';
import { timed } from './activities';

/** Content related to a course (1), package (2) or article (3); undefined until loaded. */
export function useRelated(goodsId: Code, goodsType: 1 | 2 | 3) {
  const load = async () => {
    const answer = await getRelatedGoods(goodsId, goodsType);
    const { data } = answer;
    return { ...answer, data: data && { ...data, activList: (data.activList ?? []).map(timed) } };
  };
  const { value: goods } = useAnswer(load, { key: goodsId });
  const { value: adverts } = useAnswer(() => getRotateAdRelated(goodsId, goodsType, 1), { key: goodsId });
  return goods && { ...goods, goodsId, goodsType, adverts };
}
