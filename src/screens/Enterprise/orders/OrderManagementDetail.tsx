/*
 * Shows a composite order: its parts, then the information and amounts of the whole. Each part is
 * a Child that looks up its category for the title, the quantity label and the way to open it. A
 * tapped part opens the usual detail screen of its category, marked as COMPOSITE so that the
 * screen leaves out what is already shown here.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Code } from '@/base/codes';
import { colors, layout, Theme } from '@/base/theme';
import { Facts } from '@/components/orders/Facts';
import { Yuan } from '@/components/orders/OrderCard';
import { Screen } from '@/components/Screen';
import { getIntegrateOrderDetails, type IntegrateChildOrder } from '@/services/companyOrder';
import { Answered } from '@/shell/Answered';
import { useParams } from '@/shell/go';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { useAnswer } from '@/shell/useAnswer';
import { categoryOf } from './categories';
import { COMPOSITE } from './codes';
import { Amounts, Information, ItemsPanel } from './parts';

/**
 * The progress of a part, numbered apart from the order statuses in codes: 1 is 待开始 here but 待支付
 * there. Child shows any other code as 已关闭.
 */
const PROGRESS_TEXTS: Record<Code, string> = { 1: '待开始', 2: '进行中', 3: '已完成' };

/** One part of a composite order. It has no number of its own, and opens with that of the whole order. */
function Child({ child, orderNo }: { child: IntegrateChildOrder; orderNo: Code }) {
  const { orderCategory, orderType, tabStatus, demandNum, orderAmount } = child;
  // Category 1, for example, gives the title 课程采购详情 and the label 套餐数量, and opens PurchaseDetails.
  // A code outside 1 to 4 has no open, and Touch then gets undefined instead of a handler.
  const { childTitle, quantityLabel, open } = categoryOf(orderCategory);
  return (
    <Touch onPress={open && (() => open({ orderNo, orderType, orderStatus: tabStatus }, COMPOSITE))}>
      <View style={styles.head}>
        <Text style={styles.title}>{childTitle}</Text>
        <Text style={styles.small}>{PROGRESS_TEXTS[tabStatus] ?? '已关闭'}</Text>
      </View>
      <Facts lines={[[quantityLabel, demandNum]]} />
      <View style={styles.amount}>
        <Text style={styles.small}>订单金额：</Text>
        <Yuan>{orderAmount}</Yuan>
      </View>
    </Touch>
  );
}

export default function OrderManagementDetail() {
  const { orderNo } = useParams<'OrderManagementDetail'>();
  // The number in the route is the one the parts are opened with as well, so it must be that of
  // the composite order.
  const answer = useAnswer(() => getIntegrateOrderDetails(orderNo), { key: orderNo });
  // The time field is called orderTime here, hence the explicit time after the spread. Amounts
  // gets no yuan, so the total is drawn by Price and the other amounts carry no ¥ sign.
  return (
    <Screen grey title="综合服务详情">
      <Answered answer={answer}>
        {(order) => (
          <ScrollView contentContainerStyle={styles.content}>
            <ItemsPanel
              items={order.list?.map((child) => (
                <Child key={child.orderCategory} child={child} orderNo={orderNo} />
              ))}
            />
            <Information {...order} time={order.orderTime} />
            <Amounts {...order} />
          </ScrollView>
        )}
      </Answered>
    </Screen>
  );
}

/**
 * The content ends with room for the bottom bar plus 12, so that the last panel can scroll clear
 * of it.
 */
const styles = StyleSheet.create({
  content: { paddingBottom: Theme.bottomBarHeight + 12 },
  head: { ...layout.row, justifyContent: 'space-between', height: 30 },
  title: { ...Theme.Semibold, fontSize: 15, color: colors.title },
  small: { fontSize: 13 },
  amount: { ...layout.row, justifyContent: 'flex-end', height: 28 },
});
