import { sameCode } from '@/base/codes';
import type { Goods } from '@/services/goods';
import { goodsKind, openContent } from '@/shell/content';

/** Opens a course or a package; a kind that this app doesn't know yet stays closed. */
export function openGoods({ goodsType, goodsId = '' }: Partial<Goods>) {
  if (sameCode(goodsType, 1) || sameCode(goodsType, 2)) openContent(goodsKind(goodsType), goodsId);
}
