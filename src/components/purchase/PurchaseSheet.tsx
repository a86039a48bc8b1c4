/*
 * Shows a package with its price, takes a quantity and then adds to the cart or opens the order
 * confirmation. Electives are loaded and chosen here through `useElectives`, listed as fixed rows
 * from the details, or left out, depending on `isShowSelectCourse`. The parameters of the order
 * confirmation are put together from the props, the arguments of this opening, and the choice and
 * quantity kept here.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { type Code, sameCode } from '@/base/codes';
import { multiplyMoney } from '@/base/money';
import { colors, layout, Theme } from '@/base/theme';
import { FormSheet } from '@/components/dialogs/FormSheet';
import { Stepper } from '@/components/forms/Stepper';
import { PullToRefresh } from '@/components/lists/PullToRefresh';
import { type PackageDetailRecord, COMBO_TYPE, ELECTIVES } from '@/services/combo';
import type { Course } from '@/services/course';
import { Answered } from '@/shell/Answered';
import { Button } from '@/shell/Button';
import { toast } from '@/shell/feedback';
import { go } from '@/shell/go';
import type { Shown } from '@/shell/Overlay';
import type { Routes } from '@/shell/routes';
import { Text } from '@/shell/Text';
import { CoursePopupCell } from './CoursePopupCell';
import { SheetGoods } from './SheetGoods';
import { useAddToCart } from './useAddToCart';
import { choosePrompt, useElectives } from './useElectives';

/** What the sheet is opened for. */
export interface Terms {
  source: '加入购物车' | '立即购买' | '原价购买';
  price: Code;
  /** The activity's price applies. */
  kanjiaStatus: boolean;
  rukouSource?: Routes['CourseConfirmationOrder']['rukouSource'];
}

/**
 * Apart from `details` and `comboType`, these props are passed on unchanged to the order
 * confirmation.
 */
export interface PurchaseSheetProps {
  comboId: Code;
  details: PackageDetailRecord & { cover: string };
  /** For a fixed package, the choice of electives isn't checked. */
  comboType: PackageDetailRecord['comboType'];
  requiredList: Course[];
  /** Both empty outside an activity. */
  activId: Code;
  activGoodsId: Code;
  callBack: Routes['CourseConfirmationOrder']['callBack'];
}

/**
 * `PurchaseCoursePopup` makes these by adding the count of electives and the required ids to its
 * caller's terms.
 */
export interface PurchaseArgs extends Terms {
  electiveCount: Code | null;
  requiredIds: Code[];
  /** The group to join. */
  collageId?: Code;
}

/**
 * Pulling down loads the list again, and since a successful load picks at random, the buyer's own
 * choice is replaced by a new one.
 */
function ElectiveList({ electives }: { electives: ReturnType<typeof useElectives> }) {
  const [refreshing, setRefreshing] = useState(false);
  const refresh = async () => {
    setRefreshing(true);
    await electives.list.reload();
    setRefreshing(false);
  };
  return (
    <Answered answer={electives.list}>
      {(courses) => (
        <ScrollView
          keyboardShouldPersistTaps="handled"
          refreshControl={<PullToRefresh refreshing={refreshing} onRefresh={() => void refresh()} />}
        >
          {courses.map((item) => (
            <CoursePopupCell
              key={item.courseId}
              item={item}
              chosen={electives.has(item)}
              full={electives.isComplete}
              onPress={() => electives.toggle(item)}
            />
          ))}
        </ScrollView>
      )}
    </Answered>
  );
}

/** Takes the electives and a quantity, then adds to the cart or goes on to the order confirmation. */
export default function PurchaseSheet({
  args: [purchase],
  dismiss,
  details,
  comboType,
  ...order
}: PurchaseSheetProps & Shown<[PurchaseArgs]>) {
  // What stays in `terms` is spread into the parameters of the order confirmation, so a field
  // added to `PurchaseArgs` ends up there too unless it is taken out here.
  const { price, source, electiveCount, ...terms } = purchase;
  const { cover, comboName, comboTemplatePrice, isShowSelectCourse, subsidyGoodsInfo } = details;
  const isChoosing = sameCode(isShowSelectCourse, ELECTIVES.toChoose);
  // Doubles as a flag: `undefined` means the electives aren't settled beforehand, while an empty
  // array is still truthy and shows the prompt with 0.
  const fixed = sameCode(isShowSelectCourse, ELECTIVES.chosen) ? (details.selectedCourses ?? []) : undefined;
  // A hook has to be called on every render, so the load is held back by `enabled` and not by a
  // condition around the call.
  const electives = useElectives(order.comboId, electiveCount, { enabled: isChoosing });
  const [quantity, setQuantity] = useState(1);
  const addToCart = useAddToCart(order.comboId);

  const confirm = () => {
    if (source === '加入购物车') {
      // With fixed electives the sheet stays open until the cart has taken the package, and
      // `dismiss` is passed along for that moment. Otherwise it closes at once, while the request
      // is being sent. The cart gets only the quantity, so the choice isn't checked on this path.
      if (!fixed) dismiss();
      return addToCart(quantity, fixed && dismiss);
    }
    // With 3 electives to choose and 2 chosen, the sheet stays open and the prompt asks for 3.
    if (isChoosing && !sameCode(comboType, COMBO_TYPE.fixed) && !electives.isComplete)
      return toast(choosePrompt(electives.count));
    // `comboTemplatePrice` is the price of this opening while the activity's price applies and the
    // package's own otherwise; `comboTemplatePrice1` is the package's own in both cases.
    // `sumNumber` is worked out from the price of this opening, whichever that is.
    go.open('CourseConfirmationOrder', {
      ...order,
      ...terms,
      source,
      url: cover,
      comboName,
      comboTemplatePrice: terms.kanjiaStatus ? price : comboTemplatePrice,
      comboTemplatePrice1: comboTemplatePrice,
      newArray: fixed ?? electives.chosen,
      electiveIds: electives.ids,
      type: quantity,
      sumNumber: multiplyMoney(price, quantity),
      subsidyId: subsidyGoodsInfo?.subsidyId ?? '',
      subsidyRecordId: subsidyGoodsInfo?.subsidyRecordId ?? '',
    });
    return dismiss();
  };

  return (
    <FormSheet dismiss={dismiss} style={styles.sheet}>
      <SheetGoods url={cover} price={price} />
      {(isChoosing || fixed) && (
        <Text style={styles.prompt}>
          请选择<Text style={[styles.prompt, styles.count]}>{fixed?.length ?? electives.count}</Text>节选修课
        </Text>
      )}
      <View style={styles.list}>
        {isChoosing && <ElectiveList electives={electives} />}
        {fixed && (
          <ScrollView>
            {fixed.map((item) => (
              <CoursePopupCell key={item.courseId} item={item} />
            ))}
          </ScrollView>
        )}
      </View>
      <View style={styles.quantity}>
        <Text style={styles.name}>购买数量</Text>
        <Stepper value={quantity} onChange={setQuantity} />
      </View>
      <Button title="确定" size="large" onPress={confirm} />
    </FormSheet>
  );
}

/**
 * The sheet's height is fixed and the list takes what the other parts leave, so the sheet keeps
 * its size while electives load and a long list scrolls inside it.
 */
const styles = StyleSheet.create({
  sheet: { height: 517 + Theme.bottomBarHeight },
  prompt: { ...Theme.Semibold, marginBottom: 6, fontSize: 15, color: colors.title },
  count: { color: colors.blue },
  list: { flex: 1, overflow: 'hidden' },
  name: { flex: 1, fontSize: 14, lineHeight: 20, color: colors.title },
  quantity: { ...layout.row, height: 56, borderTopWidth: 1, borderTopColor: colors.line },
});
