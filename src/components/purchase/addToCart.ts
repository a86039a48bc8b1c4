/*
 * Sends the request through `sendOnce` and gives it the means to tell from the cart whether the
 * copies have arrived.
 */
import { sameCode } from '@/base/codes';
import { getCart, postAddCartReq } from '@/services/cart';
import { dataOrThrow } from '@/shell/pageOf';
import { sendOnce } from '@/shell/sendOnce';

/** Adds copies of a package, but not twice because an answer got lost. */
export function addToCart(body: Parameters<typeof postAddCartReq>[0]) {
  // The package's count in each of the two sections, 0 where the section or the package is
  // missing. The order is fixed, because `find` compares by position.
  const readCounts = async () => {
    const { purchaseCart, goodsCart } = await dataOrThrow(getCart('', 0, '', ''));
    return [purchaseCart, goodsCart].map((section) =>
      Number(section?.list?.find(({ goodsId }) => sameCode(goodsId, body.goodsId))?.payCount ?? 0),
    );
  };
  return sendOnce(postAddCartReq, body, {
    read: readCounts,
    // A rise in either section, say from 2 to 5, counts as found. Without one the result is
    // `undefined`, not `false`.
    find: (before, now) => now.some((count, section) => count > (before[section] ?? 0)) || undefined,
  });
}
