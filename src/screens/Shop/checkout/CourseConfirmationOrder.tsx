/*
 * Confirms the purchase of one course package: it prices the quantity and subsidy, lists the
 * chosen courses, creates the order and hands it to the coin checkout. `count` is what the stepper
 * shows, while `request` is what was last sent for pricing, and the two can differ while a
 * quantity is being typed. `useQuote` turns each request into a price and supplies the reservation
 * that ties the order to it. Submitting therefore first brings the request in line with the count,
 * then reserves, then creates the order.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Code } from '@/base/codes';
import { images } from '@/base/images';
import { toCents } from '@/base/money';
import { colors, layout, px2dp } from '@/base/theme';
import { useCoinCheckout } from '@/components/checkout/useCoinCheckout';
import { CoverRow } from '@/components/Cover';
import { BottomBar } from '@/components/forms/BottomBar';
import { Stepper } from '@/components/forms/Stepper';
import { AmountRow } from '@/components/orders/AmountRow';
import { Panel } from '@/components/orders/Panel';
import { Price } from '@/components/Price';
import { Screen } from '@/components/Screen';
import { postAddActivGoodsOrder } from '@/services/activity';
import type { Course } from '@/services/course';
import { type ComboPriceQuote, getCalculateCombo, postOrderAddOrder } from '@/services/goodsOrder';
import { getGoodsSubsidys } from '@/services/subsidy';
import { Button } from '@/shell/Button';
import { go, useParams } from '@/shell/go';
import type { Routes } from '@/shell/routes';
import { Text } from '@/shell/Text';
import { useOnMount } from '@/shell/useOnMount';
import { useSubmit } from '@/shell/useSubmit';
import { choiceOf, NO_SUBSIDY } from '../subsidies/choice';
import { useSubsidySheet } from '../subsidies/useSubsidySheet';
import { useQuote } from './useQuote';

type PackageOrderDraft = Routes['CourseConfirmationOrder'];

const FROM_CONFIRMATION = 3;

/**
 * An `activId` sends the order to the activity endpoint, which identifies the goods by
 * `activGoodsId` and gets no `comboId` or required courses. Otherwise the package itself is
 * ordered.
 */
function createOrder(draft: PackageOrderDraft, goodsCount: number, reservationOrderId: Code) {
  const { comboId, requiredIds, activId, activGoodsId, collageId = '' } = draft;
  // A missing list and an empty one are both sent as null.
  const electiveIds = draft.electiveIds?.length ? draft.electiveIds : null;
  return activId
    ? postAddActivGoodsOrder({ activGoodsId, collageId, electiveIds, goodsCount, reservationOrderId })
    : postOrderAddOrder({
        comboId,
        electiveIds,
        goodsCount,
        orderType: FROM_CONFIRMATION,
        requiredIds,
        reservationOrderId,
      });
}

export default function CourseConfirmationOrder() {
  const draft = useParams<'CourseConfirmationOrder'>();
  // A browser reload loses the chosen courses, so the purchase starts again.
  useOnMount(() => {
    if (draft.requiredList) return;
    if (draft.comboId) go.replace('PackageDetail', { comboId: draft.comboId });
    else go.back();
  });

  // An empty `requiredList` still counts as present; only a missing one leads to the blank screen.
  // Keeping `Confirmation` unmounted then also keeps its hooks from asking for a price while the
  // redirect runs.
  return draft.requiredList ? <Confirmation draft={draft} /> : <Screen grey title="确认订单" />;
}

function Confirmation({ draft }: { draft: PackageOrderDraft }) {
  const { comboId, activId = '', source, requiredList = [], newArray = [] } = draft;
  // Buying at the original price turns the last pricing argument from 1 to 0 and makes a
  // reservation mandatory when ordering.
  const isOutsideActivity = source === '原价购买';
  // `type` carries the quantity here: '3' starts at 3, while a missing, zero or non-numeric value
  // starts at 1.
  const [count, setCount] = useState(Number(draft.type) || 1);
  const [subsidy, setSubsidy] = useState(choiceOf(draft));
  // `isOperateSubsidy` is 1 only after the user confirms a choice in the sheet. The first request
  // sends 0, even when the draft brings a subsidy along.
  const [request, setRequest] = useState({ count, isOperateSubsidy: 0, ...subsidy });
  const price = useQuote(request, (asked) =>
    getCalculateCombo(
      comboId,
      asked.count,
      activId,
      asked.subsidyId,
      asked.isOperateSubsidy,
      asked.subsidyRecordId,
      isOutsideActivity ? 0 : 1,
    ),
  );
  const quote = price.value;
  // After a change of quantity the server picks the subsidy.
  const requestFor = (quantity: number) => ({ count: quantity, isOperateSubsidy: 0, ...NO_SUBSIDY });

  // Both callbacks use `count` rather than `request.count`, so subsidies are loaded for, and the
  // choice is priced with, the quantity now in the stepper.
  const subsidies = useSubsidySheet({
    load: () => getGoodsSubsidys(comboId, count, subsidy.subsidyRecordId),
    onConfirm: (choice) => {
      // The choice is kept apart from the request because the sheet is opened with it and the
      // discount row needs it to tell whether the user chose.
      setSubsidy(choice);
      setRequest({ count, isOperateSubsidy: 1, ...choice });
    },
  });

  const checkout = useCoinCheckout({
    onPaid: draft.callBack,
    onPaidIfFocused: () => go.replace('PaymentResult', { type: 2, top: 'false', success: 'success' }),
  });
  const submit = useSubmit();
  // If the request holds 2 and the field now says 3, a new request for 3 is priced and reserved.
  // If they match, the existing request is reused, along with its subsidy.
  const order = () => {
    // The quantity may have been typed without leaving the field.
    const wanted = count === request.count ? request : requestFor(count);
    // The wanted request has to become the current one as well, so that the screen shows the price
    // of what is being ordered.
    setRequest(wanted);
    // Without a reservation the server picks the price, and applies the activity.
    const needsReservation = !!quote || isOutsideActivity;
    const reserve = () => price.reservationFor(wanted);
    // When a price has been shown, or the purchase is outside the activity, a failed reservation
    // rejects here and no order is created. Otherwise the failure is replaced by an empty
    // reservation id and the order goes ahead. The paid check comes first, so a failure there
    // stops both later steps.
    const send = async () => {
      await checkout.cancelIfPaid([comboId]);
      return createOrder(draft, count, await (needsReservation ? reserve() : reserve().catch(() => '')));
    };
    return submit(send, {
      spinner: true,
      requires: ({ orderNo }) => orderNo,
      onSuccessIfMounted: checkout.start,
      onRefused: price.onRefused,
    });
  };

  // The bottom price has three states: the payable amount when totals exist, '--' when there is a
  // quote but no totals, and no amount before the first quote.
  return (
    <Screen grey title="确认订单">
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <Panel>
          <View style={styles.row}>
            <CoverRow url={draft.url} mark="package" title={draft.comboName} style={styles.cover}>
              <UnitPrice quote={quote} />
            </CoverRow>
          </View>
          <View style={styles.stepper}>
            <Stepper value={count} onChange={setCount} onCommit={(next) => setRequest(requestFor(next))} />
          </View>
        </Panel>
        {quote && (
          <Discounts
            quote={quote}
            isChosen={!!subsidy.subsidyRecordId}
            onPress={() => subsidies.show(subsidy)}
          />
        )}
        {requiredList.length > 0 && (
          <Courses title={`必修课程${requiredList.length}`} courses={requiredList} />
        )}
        {newArray.length > 0 && <Courses title={`已选${newArray.length}节选修课`} courses={newArray} />}
      </ScrollView>
      {draft.rukouSource === '满减' && !!quote?.desc && (
        <Text numberOfLines={1} style={styles.reduction}>
          {quote.desc}
        </Text>
      )}
      <BottomBar>
        <Price size={22} fontSize={22}>
          {price.totals ? price.totals.payableMoney : quote && '--'}
        </Price>
        <Button title="提交订单" style={styles.submit} onPress={order} />
      </BottomBar>
      {subsidies.dialogs}
      {checkout.dialogs}
    </Screen>
  );
}

/**
 * The base price is struck through only when it differs from the current price after both are
 * converted to cents. Before the first quote neither it nor the currency label is drawn.
 */
const UnitPrice = ({ quote }: { quote?: ComboPriceQuote }) => (
  <View style={styles.prices}>
    <Price fontSize={18}>{quote?.goodsMoney}</Price>
    {quote && toCents(quote.basePrice) !== toCents(quote.goodsMoney) && (
      <Text style={[styles.note, styles.struck]}>{quote.basePrice}</Text>
    )}
    {quote && <Text style={styles.note}>Quoricoin</Text>}
  </View>
);

interface DiscountsProps {
  quote: ComboPriceQuote;
  /**
   * True when the user's choice has a subsidy record, which keeps the row on the deducted amount
   * even if that is 0.
   */
  isChosen: boolean;
  onPress: () => void;
}

/**
 * With 2 applicable subsidies and none applied the row offers '2张可用'; once 5 is deducted it reads
 * '-5', whoever picked the subsidy. A missing or non-numeric number of subsidies hides the row,
 * and with no activity discount either, the whole panel is left out.
 */
function Discounts({ quote, isChosen, onPress }: DiscountsProps) {
  const { subsidyApplicableNum, subsidyDiscount, activDiscount } = quote;
  const hasSubsidies = Number(subsidyApplicableNum) > 0;
  const hasActivity = toCents(activDiscount) > 0;
  if (!hasSubsidies && !hasActivity) return null;
  // A subsidy that the server picked is spent too, so it must show.
  const isApplied = isChosen || toCents(subsidyDiscount) > 0;
  return (
    <Panel>
      {hasSubsidies && (
        <AmountRow
          label="补贴"
          amount={isApplied ? `-${subsidyDiscount}` : `${subsidyApplicableNum}张可用`}
          arrow={images.my.back_right}
          onPress={onPress}
        />
      )}
      {hasActivity && <AmountRow label="活动优惠" amount={`-${activDiscount}`} />}
    </Panel>
  );
}

/**
 * `courseId` is the list key, so it must be unique within one list. The cover is the first
 * picture, and a course without pictures passes no url.
 */
const Courses = ({ title, courses }: { title: string; courses: Course[] }) => (
  <Panel title={title}>
    {courses.map(({ courseId, courseName, picUrlList }) => (
      <View key={courseId} style={styles.row}>
        <CoverRow url={picUrlList?.[0]} title={courseName} lines={2} style={styles.courseCover} />
      </View>
    ))}
  </Panel>
);

const styles = StyleSheet.create({
  content: { paddingBottom: 12 },
  row: { paddingVertical: 6 },
  cover: { width: px2dp(118), height: px2dp(66) },
  courseCover: { width: 88, height: 50 },
  prices: { ...layout.row, flexWrap: 'wrap', columnGap: 5 },
  note: { fontSize: 12, color: colors.secondary },
  struck: { textDecorationLine: 'line-through' },
  stepper: { alignItems: 'flex-end' },
  reduction: {
    paddingHorizontal: px2dp(15),
    fontSize: 12,
    lineHeight: 32,
    color: colors.money,
    backgroundColor: '#FFF1E8',
  },
  submit: { width: 128 },
});
