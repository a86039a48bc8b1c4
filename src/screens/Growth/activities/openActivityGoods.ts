import type { Code } from '@/base/codes';
import { hasRight } from '@/shell/access';
import { go } from '@/shell/go';

/** By `activTypeId`. */
const SALES: Partial<Record<Code, '拼团' | '秒杀' | '满减' | '砍价'>> = {
  4: '拼团',
  5: '秒杀',
  7: '满减',
  8: '砍价',
};

/** Handles a message from an activity's web page: if it names a package, opens that package's sale page. */
export function openActivityGoods(message: Partial<Record<string, Code>>, onFlashSaleLeft: () => void) {
  const { activTypeId = '', comboId, activGoodsId, activId = '' } = message;
  const type = SALES[Number(activTypeId)];
  if (!type || !comboId) return;
  if (!activGoodsId) return go.open('PackageDetail', { comboId });
  const goods = { comboId, activTypeId, activGoodsId, activId };
  if (type === '满减' || type === '砍价') go.open('BargainPriceDetail', { ...goods, type });
  else if (hasRight('generalOrder'))
    go.open('CollageDetail', { ...goods, callBack: type === '秒杀' ? onFlashSaleLeft : undefined });
}
