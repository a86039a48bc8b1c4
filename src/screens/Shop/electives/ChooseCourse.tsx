/*
 * Lets the user choose a package's electives and orders the package, as a gift with a quantity or
 * directly as a single copy. Courses that the buyer already owns are listed above the electives
 * with a proposed replacement, which can be swapped before ordering. The swaps are written into
 * the loaded choice, and buy reads them from there.
 */
import { StyleSheet, View } from 'react-native';
import type { Code } from '@/base/codes';
import { colors, px2dp, Theme } from '@/base/theme';
import { OrderModal } from '@/components/purchase/quantitySheets';
import { useAddToCart } from '@/components/purchase/useAddToCart';
import { track } from '@/platform/analytics';
import type { Replacement } from '@/services/combo';
import { postOrderAddOrder } from '@/services/goodsOrder';
import { go, useParams } from '@/shell/go';
import { Text } from '@/shell/Text';
import { useSubmit } from '@/shell/useSubmit';
import { ElectivePage } from './ElectivePage';
import { ReplacementRow } from './ReplacementRow';
import { useElectiveOrder } from './useElectiveOrder';

const OWN_PURCHASE = 1;

/** Chooses a package's electives, then buys it for oneself or as a gift. */
export default function ChooseCourse() {
  const { comboId, type, url, comboTemplatePrice, callBack } = useParams<'ChooseCourse'>();
  const { page, electiveIds, quantitySheet, askQuantity, closeSheet, order } = useElectiveOrder(comboId, {
    onPaid: () => callBack?.(),
    onPaidIfFocused: () => go.replace('PaymentResult', { type: 2, top: 'false', success: 'success' }),
  });
  const { choice } = page;
  const replacements = choice.value?.courseReplaceList ?? [];
  const addToCart = useAddToCart(comboId);
  const swap = useSubmit();

  const buy = (chosen: Code[], goodsCount: number, orderType: number) => {
    // With replacements, the new courses' ids are sent as the compulsory ones; without them, the
    // ids that came with the choice.
    const requiredIds = replacements.length
      ? replacements.map(({ newCourse }) => newCourse.courseId)
      : choice.value?.requiredIds;
    const body = { comboId, electiveIds: chosen, goodsCount, orderType, requiredIds };
    order(() => postOrderAddOrder(body), { spinner: true });
  };
  // A gift goes through the quantity sheet, whose buttons use the hook's electiveIds. A direct
  // purchase skips askQuantity, so the electives are handed to buy as an argument.
  const finish = (chosen: Code[]) => {
    track('packpage_obtain_selectfinish');
    if (type === '赠送课程') askQuantity(chosen, url, comboTemplatePrice);
    else buy(chosen, 1, OWN_PURCHASE);
  };
  // Changes one row by its index and keeps the others, starting from the latest value.
  const replace = (index: number, row: Replacement) =>
    choice.update((old) => ({
      ...old,
      courseReplaceList: old.courseReplaceList?.map((one, i) => (i === index ? row : one)) ?? null,
    }));

  // The comparison gives false for an empty list; a bare 0 would be rendered, which React Native
  // does not allow outside a Text.
  const header = replacements.length > 0 && (
    <View style={styles.replacements}>
      <Text style={styles.heading}>以下课程您已拥有，将为您自动替换</Text>
      {replacements.map((row, index) => (
        <ReplacementRow
          key={row.oldCourse.courseId}
          {...row}
          comboId={comboId}
          taken={replacements.filter((other) => other !== row).map(({ newCourse }) => newCourse.courseId)}
          submit={swap}
          onChange={(changed) => replace(index, changed)}
        />
      ))}
    </View>
  );
  return (
    <ElectivePage {...page} title="选择课程" header={header} onDone={finish}>
      <OrderModal
        ref={quantitySheet}
        addCarBtn={(quantity) => addToCart(quantity, closeSheet)}
        purchaseOrderBtn={(quantity, orderType) => buy(electiveIds, quantity, orderType)}
      />
    </ElectivePage>
  );
}

const styles = StyleSheet.create({
  replacements: { marginTop: 20, marginHorizontal: px2dp(25) },
  heading: { ...Theme.Semibold, fontSize: 15, color: colors.title },
});
