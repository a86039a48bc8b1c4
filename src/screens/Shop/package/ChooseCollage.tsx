/*
 * Lets the user pick electives for an activity package, asks for a quantity, creates the order and
 * starts its checkout. The picker's choice is kept in `electiveIds` while the quantity sheet is
 * open, because `order` receives just the count from it. The end of the checkout is reported
 * through the opener's `callBack`, and the screen closes.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Code } from '@/base/codes';
import { colors } from '@/base/theme';
import { useCoinCheckout } from '@/components/checkout/useCoinCheckout';
import { NavBar } from '@/components/NavBar';
import { postAddActivGoodsOrder } from '@/services/activity';
import { getComboComboCourseList } from '@/services/combo';
import { Answered } from '@/shell/Answered';
import { useClose, useParams } from '@/shell/go';
import type { Dialog } from '@/shell/Overlay';
import { useAnswer } from '@/shell/useAnswer';
import { useSubmit } from '@/shell/useSubmit';
import { ElectivePicker } from './ElectivePicker';
import type { QuantityArgs } from './QuantitySheet';
import { OrderModal1 } from './quantitySheets';
import { toastRefusal } from './toastRefusal';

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
  const choice = useAnswer(() => toastRefusal(getComboComboCourseList(comboId)), { key: comboId });
  const [electiveIds, setElectiveIds] = useState<Code[]>([]);
  const quantitySheet = useRef<Dialog<QuantityArgs>>(null);
  const submit = useSubmit();
  const close = useClose();

  // The outcome travels in `collageGroupId`: after payment it holds the payment's group, after a
  // closed checkout the word `取消`. `status` carries the group this screen was opened with in both
  // cases.
  const report = (outcome: Code = '') => callBack?.({ collageGroupId: outcome, status: collageGroupId });
  const checkout = useCoinCheckout({
    // The report is not tied to the screen still being mounted; closing after payment is.
    onPaid: (payment) => report(payment.collageGroupId),
    onPaidIfMounted: close,
    onClosed: () => {
      report('取消');
      close();
    },
  });

  // The ids are set before the sheet opens, so the order made from its quantity button uses the
  // latest choice.
  const askQuantity = (chosen: Code[]) => {
    setElectiveIds(chosen);
    quantitySheet.current?.show(url, activPrice);
  };
  const order = (goodsCount: number) =>
    submit(
      () =>
        postAddActivGoodsOrder({ activGoodsId, collageId: collageGroupId ?? '', electiveIds, goodsCount }),
      {
        // An answer without an order number does not count as success, since the checkout would
        // have no order to pay.
        requires: ({ orderNo }) => orderNo,
        // Dismissing the sheet and starting the checkout both belong to this screen, so neither
        // happens once the user has left it.
        onSuccessIfMounted: (created) => {
          quantitySheet.current?.dismiss();
          void checkout.start(created);
        },
      },
    );

  return (
    <View style={styles.page}>
      <NavBar title="课程选择" />
      <Answered answer={choice}>
        {({ electiveCount }) => (
          <ElectivePicker
            comboId={comboId}
            electiveCount={electiveCount}
            busy={checkout.busy}
            onDone={askQuantity}
          />
        )}
      </Answered>
      <OrderModal1
        ref={quantitySheet}
        activTypeId={activTypeId}
        surplusStock={surplusStock}
        purchaseQuantityMax={purchaseQuantityMax}
        busy={submit.busy}
        purchaseOrderBtn={(quantity) => void order(quantity)}
      />
      {checkout.dialogs}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.white } });
