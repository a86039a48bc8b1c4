/*
 * Shows a priced purchase for confirmation, collects its contract terms and places the order. The
 * priced lines arrive as navigation parameters. `useTerms` holds the picked terms, the typed fee
 * and the sheets, and the deal amount is worked out on each render from the order price and that
 * fee. Submitting checks that the terms are complete, then that the fee is usable, and sends one
 * body. On success the payment result takes this screen's place.
 */
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { emit } from '@/base/events';
import { toCents } from '@/base/money';
import { colors, layout, Theme } from '@/base/theme';
import { BottomBar } from '@/components/forms/BottomBar';
import { InputRow, ValueRow } from '@/components/forms/rows';
import { Screen } from '@/components/Screen';
import type { PurchaseOrderLine } from '@/services/cart';
import { getOrderListPage, postAddOrderNew } from '@/services/purchaseOrder';
import { Button } from '@/shell/Button';
import { toast } from '@/shell/feedback';
import { go, useParams } from '@/shell/go';
import { pageOf } from '@/shell/pageOf';
import { sendOnce } from '@/shell/sendOnce';
import { Text } from '@/shell/Text';
import { addedRow } from '@/shell/traces';
import { useOnMount } from '@/shell/useOnMount';
import { usePresence } from '@/shell/usePresence';
import { useSubmit } from '@/shell/useSubmit';
import { dealAmount, feeProblem, isFee, isRate } from './deal';
import { type ChosenTerm, useTerms } from './useTerms';

interface TermRow {
  label: string;
  value?: string;
  placeholder?: string;
  /** What a tap lets the user choose. */
  term?: ChosenTerm;
}

/**
 * `Confirmation` mounts only once there are lines, so its hooks can count on them. Without lines
 * an empty screen with the same title stands in until the redirect happens.
 */
export default function ConfirmOrder() {
  const { packages, type, goodsId } = useParams<'ConfirmOrder'>();
  // A browser reload loses the priced lines, so the purchase starts again.
  useOnMount(() => {
    if (packages) return;
    // Replacing, rather than opening on top, keeps the empty screen out of the way back.
    if (goodsId) go.replace('PackageDetail', { comboId: goodsId });
    else if (type === '购物车') go.replace('ShoppingCart');
    else go.back();
  });

  return packages ? <Confirmation packages={packages} /> : <Screen grey title="确认订单" />;
}

function Confirmation({ packages }: { packages: PurchaseOrderLine[] }) {
  const { type, goodsId, goodsCount, orderPrice, totalPurchasePrice, discount } = useParams<'ConfirmOrder'>();
  const { terms, choose, setFee, dialogs } = useTerms();
  const { contract, rule, fee, subject, start, end } = terms;
  // The fee is text, so the initial '0.00' counts as filled in and '' does not. Whether the text
  // is a usable number is left to `feeProblem`.
  const isComplete = contract && rule && fee && subject && start && end;
  // Follows each keystroke. With an order price of 1000, a fee of 12.5 gives 1012.5 and a rate of
  // 6 gives 100 × 1000 / 94 = 1063.83. Until a rule is known the text is treated as a fixed fee,
  // and a text that `feeProblem` refuses leaves the order price.
  const totalAmount = dealAmount(orderPrice, fee, isRate(rule));
  const submit = useSubmit();
  const { isMounted } = usePresence();

  const order = () => {
    Keyboard.dismiss();
    // The button merely looks disabled, so this check is what stops an incomplete order. It also
    // narrows `contract` and `rule` for the body below.
    if (!isComplete) return;
    // Needed after the completeness check: '0.00' passes there, is a valid fixed fee, but is
    // refused as a rate.
    const problem = feeProblem(fee, isRate(rule));
    if (problem) return toast(problem);
    go.preload('PaymentResult');
    // Told by the display text of the route parameter: any value other than '套餐详情' counts as a
    // cart order.
    const isFromCart = type !== '套餐详情';
    // The rule decides which of `fee` and `feeRate` carries the typed text; the other goes out
    // empty. A package order also names its goods and count, while the priced lines go along in
    // both cases.
    const body = {
      ...(isFromCart
        ? { purchaseCalculateType: 2 }
        : { purchaseCalculateType: 1, goodsId, count: goodsCount }),
      companyIdA: contract.companyIdA,
      companyIdB: contract.companyIdB,
      companyNameA: contract.companyNameA,
      companyNameB: contract.companyNameB,
      contractId: contract.id,
      contractName: contract.contractName,
      contractNo: contract.contractNo,
      fee: isFee(rule) ? fee : '',
      feeRate: isRate(rule) ? fee : '',
      orderAmount: orderPrice,
      ruleDesc: rule.value,
      ruleId: rule.key,
      subjects: subject,
      startOrderTime: start,
      endOrderTime: end,
      totalPurchasePrice,
      orderDataList: packages,
      discount,
      totalAmount,
    };
    // Lets the order be recognised in the order list when its answer gets lost. A row among the
    // first ten matches if its total is the same in cents, since the two amounts may be written
    // differently, and its order number then identifies it.
    const newOrder = addedRow(
      () => pageOf(getOrderListPage(10, 1, '')),
      ({ orderNo }) => orderNo,
      (order) => (toCents(order.totalAmount) === toCents(totalAmount) ? order.orderNo : undefined),
    );
    // A package order leaves the cart alone. For a cart order the reload also runs when the
    // outcome is unknown, since the order may have gone through.
    const reloadCart = isFromCart ? () => emit('shoppingReload') : undefined;
    void submit(() => sendOnce(postAddOrderNew, body, newOrder), {
      spinner: true,
      // This part runs even if the user has left the screen. The toast then replaces the payment
      // result, which opens only while the screen is still mounted.
      onSuccess: () => {
        reloadCart?.();
        if (!isMounted()) toast('采购成功');
      },
      onUnknownOutcome: reloadCart,
      onSuccessIfMounted: () =>
        go.replace('PaymentResult', isFromCart ? { type: 1 } : { type: 1, top: 'false' }),
    });
  };

  // A row without a `term` can't be tapped: the second party comes with the contract and is not
  // chosen by itself.
  const contractRows: TermRow[] = [
    { label: '合同编号', value: contract?.jointRes, term: 'contract', placeholder: '请选择合同编号' },
    { label: '乙方机构', value: contract?.companyNameB },
    { label: '服务费规则', value: rule?.value, term: 'rule' },
  ];
  const billingRows: TermRow[] = [
    { label: '开票科目', value: subject, term: 'subject', placeholder: '请选择开票科目' },
    { label: '开始时间', value: start, term: 'start', placeholder: '请选择开始时间' },
    { label: '结束时间', value: end, term: 'end', placeholder: '请选择结束时间' },
  ];
  // `term` is taken out before the spread, as it decides the tap and is no prop of the row.
  const renderTerm = ({ term, ...row }: TermRow) => (
    <ValueRow key={row.label} required {...row} onPress={term && (() => choose(term))} />
  );
  // The labels double as React keys, so they must differ even where two rows show the same amount.
  const amounts = [
    { label: '订单金额', amount: orderPrice },
    { label: '优惠前总价', amount: totalPurchasePrice },
    { label: '优惠后总价', amount: orderPrice },
    { label: '优惠总金额', amount: discount, style: styles.money },
    { label: '成交金额', amount: totalAmount, style: [styles.money, styles.total] },
  ];
  return (
    <Screen grey title="确认订单">
      <ScrollView keyboardShouldPersistTaps="handled">
        <View style={styles.group}>
          {contractRows.map(renderTerm)}
          <InputRow
            required
            label={isRate(rule) ? '服务费率' : '服务费'}
            prefix={!rule || isFee(rule) ? '¥' : ''}
            style={styles.fee}
            keyboardType="numeric"
            placeholder="0.00"
            selectTextOnFocus
            value={fee}
            onChangeText={setFee}
          >
            {(!rule || isRate(rule)) && <Text>%</Text>}
          </InputRow>
          {billingRows.map(renderTerm)}
        </View>
        <View style={styles.group}>
          {amounts.map(({ label, amount, style }) => (
            <ValueRow key={label} required label={label} style={styles.amount}>
              <Text style={style}>{amount}</Text>
            </ValueRow>
          ))}
        </View>
      </ScrollView>
      <BottomBar>
        <Button
          title="提交订单"
          size="large"
          looksDisabled={!isComplete}
          style={layout.fill}
          onPress={order}
        />
      </BottomBar>
      {dialogs}
    </Screen>
  );
}

const styles = StyleSheet.create({
  group: { marginTop: 10, backgroundColor: colors.white },
  fee: {
    flexGrow: 0,
    flexBasis: 96,
    marginVertical: 11,
    paddingHorizontal: 8,
    borderRadius: 4,
    backgroundColor: colors.ground,
  },
  amount: { minHeight: 46 },
  money: { color: colors.money },
  total: { ...Theme.Semibold, fontSize: 18 },
});
