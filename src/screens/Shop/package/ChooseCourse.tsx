/*
 * Takes the buyer from picking a package's electives to a paid order or a gift. One course answer
 * feeds both the picker and the replacement rows, and a changed replacement is written back into
 * that answer. When the picker is done, the route's type decides the path: an ordinary purchase is
 * ordered at once, while a gift keeps the picked ids in state and opens the quantity sheet, whose
 * buttons order or add to the cart. A created order is handed to the coin checkout, which leads on
 * to the payment result.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Code } from '@/base/codes';
import { colors, px2dp, Theme } from '@/base/theme';
import { useCoinCheckout } from '@/components/checkout/useCoinCheckout';
import { NavBar } from '@/components/NavBar';
import { track } from '@/platform/analytics';
import { getComboComboCourseList, type Replacement } from '@/services/combo';
import { postOrderAddOrder } from '@/services/goodsOrder';
import { Answered } from '@/shell/Answered';
import { go, useParams } from '@/shell/go';
import type { Dialog } from '@/shell/Overlay';
import { Text } from '@/shell/Text';
import { useAnswer } from '@/shell/useAnswer';
import { useSubmit } from '@/shell/useSubmit';
import { ElectivePicker } from './ElectivePicker';
import type { QuantityArgs } from './QuantitySheet';
import { OrderModal } from './quantitySheets';
import { ReplacementRow } from './ReplacementRow';
import { toastRefusal } from './toastRefusal';
import { useAddToCart } from './useAddToCart';

const OWN_PURCHASE = 1;

/** Chooses a package's electives, then buys it for oneself or as a gift. */
export default function ChooseCourse() {
  const { comboId, type, url, comboTemplatePrice, callBack } = useParams<'ChooseCourse'>();
  const choice = useAnswer(() => toastRefusal(getComboComboCourseList(comboId)), { key: comboId });
  // Falls back to an empty list while there is no answer or no replacement, so the code below
  // needs to test only the length.
  const replacements = choice.value?.courseReplaceList ?? [];
  // The sheet's purchase callback brings just a quantity and an order type, so the picked ids have
  // to wait here until it runs.
  const [giftElectiveIds, setGiftElectiveIds] = useState<Code[]>([]);
  const quantitySheet = useRef<Dialog<QuantityArgs>>(null);
  const closeSheet = () => quantitySheet.current?.dismiss();
  const addToCart = useAddToCart(comboId);
  const submit = useSubmit();
  const checkout = useCoinCheckout({
    onPaid: () => callBack?.(),
    onPaidIfMounted: () => go.replace('PaymentResult', { type: 2, top: 'false', success: 'success' }),
  });

  const order = (electiveIds: Code[], goodsCount: number, orderType: number) => {
    // Replacement rows take precedence over the answer's own requiredIds: with two rows, exactly
    // their two newCourse ids are sent. Without rows, requiredIds goes out as it came.
    const requiredIds = replacements.length
      ? replacements.map(({ newCourse }) => newCourse.courseId)
      : choice.value?.requiredIds;
    void submit(() => postOrderAddOrder({ comboId, electiveIds, goodsCount, orderType, requiredIds }), {
      spinner: true,
      requires: ({ orderNo }) => orderNo,
      onSuccessIfMounted: (created) => {
        closeSheet();
        void checkout.start(created);
      },
    });
  };
  const finish = (electiveIds: Code[]) => {
    track('packpage_obtain_selectfinish');
    // Anything but a gift skips the sheet and orders a single copy. The gift path must store the
    // ids before the sheet can be used.
    if (type !== '赠送课程') return order(electiveIds, 1, OWN_PURCHASE);
    setGiftElectiveIds(electiveIds);
    return quantitySheet.current?.show(url, comboTemplatePrice);
  };
  // Swaps one row by its position and keeps the others: a change at index 1 of three leaves rows 0
  // and 2 alone. The next order then reads the new course from the updated answer.
  const replace = (index: number, row: Replacement) =>
    choice.update((old) => ({
      ...old,
      courseReplaceList: old.courseReplaceList?.map((one, i) => (i === index ? row : one)) ?? null,
    }));

  return (
    <View style={styles.page}>
      <NavBar title="选择课程" />
      <Answered answer={choice}>
        {({ electiveCount }) => (
          <ElectivePicker
            comboId={comboId}
            electiveCount={electiveCount}
            busy={checkout.busy}
            onDone={finish}
          >
            {replacements.length > 0 && (
              <View style={styles.replacements}>
                <Text style={styles.heading}>以下课程您已拥有，将为您自动替换</Text>
                {replacements.map((row, index) => (
                  <ReplacementRow
                    key={row.oldCourse.courseId}
                    {...row}
                    comboId={comboId}
                    onChange={(changed) => replace(index, changed)}
                  />
                ))}
              </View>
            )}
          </ElectivePicker>
        )}
      </Answered>
      <OrderModal
        ref={quantitySheet}
        addCarBtn={(quantity) => addToCart(quantity, closeSheet)}
        purchaseOrderBtn={(quantity, orderType) => order(giftElectiveIds, quantity, orderType)}
      />
      {checkout.dialogs}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  replacements: { marginTop: 20, marginHorizontal: px2dp(25) },
  heading: { ...Theme.Semibold, fontSize: 15, color: colors.title },
});
