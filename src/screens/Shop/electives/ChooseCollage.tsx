/*
 * Sells a package within an activity: electives first, then a quantity, then payment. The
 * confirmed electives go to askQuantity, and the quantity sheet calls buy, which orders with the
 * electiveIds kept by useElectiveOrder.
 */
import type { Code } from '@/base/codes';
import { OrderModal1 } from '@/components/purchase/quantitySheets';
import { postAddActivGoodsOrder } from '@/services/activity';
import { useClose, useParams } from '@/shell/go';
import { ElectivePage } from './ElectivePage';
import { useElectiveOrder } from './useElectiveOrder';

/** Chooses the electives of a package in an activity, then a quantity, and pays. */
export default function ChooseCollage() {
  const {
    comboId,
    activGoodsId,
    collageGroupId,
    url,
    activPrice,
    callBack,
    activTypeId,
    surplusStock,
    purchaseQuantityMax,
  } = useParams<'ChooseCollage'>();
  const close = useClose();

  // One field carries two things: the id of the paid group, or the word 取消 when the checkout was
  // closed. The opener must tell them apart; `status` returns the group this page was opened with.
  const report = (outcome: Code = '') => callBack?.({ collageGroupId: outcome, status: collageGroupId });
  const { page, electiveIds, quantitySheet, askQuantity, order, isOrdering } = useElectiveOrder(comboId, {
    onPaid: (payment) => report(payment.collageGroupId),
    onPaidIfFocused: close,
    onClosed: () => {
      report('取消');
      close();
    },
  });
  const buy = (goodsCount: number) =>
    order(() =>
      postAddActivGoodsOrder({ activGoodsId, collageId: collageGroupId ?? '', electiveIds, goodsCount }),
    );

  return (
    <ElectivePage {...page} title="课程选择" onDone={(chosen) => askQuantity(chosen, url, activPrice)}>
      <OrderModal1
        ref={quantitySheet}
        activTypeId={activTypeId}
        surplusStock={surplusStock}
        purchaseQuantityMax={purchaseQuantityMax}
        busy={isOrdering}
        purchaseOrderBtn={buy}
      />
    </ElectivePage>
  );
}
