import { StyleSheet, View } from 'react-native';
import { colors, layout } from '@/base/theme';
import { MyOrderCollectionRecordCell } from '@/components/cells/orders';
import { Price } from '@/components/cells/parts';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { Panel } from '../Panel';
import { OrderActions } from './OrderActions';
import { ORDER_STATUS, STATUS_NAMES } from './status';
import { type TimedOrder, useTimeLeft } from './useTimeLeft';

interface Props {
  order: TimedOrder;
  onOpen: (secondsLeft: number) => void;
  onCancel: () => void;
  onPay: () => void;
}

export function GoodsOrderCard({ order, onOpen, ...actions }: Props) {
  const { isUnpaid, hasRunOut, seconds, text } = useTimeLeft(order);
  const isPayable = isUnpaid && !hasRunOut;
  return (
    <Panel>
      <Touch onPress={() => onOpen(seconds)}>
        <View style={styles.head}>
          <Text numberOfLines={1} style={styles.number}>
            订单号：{order.orderNo}
          </Text>
          <Text style={[styles.status, isPayable && styles.due]}>
            {STATUS_NAMES[hasRunOut ? ORDER_STATUS.cancelled : order.orderStatus]}
          </Text>
        </View>
        {order.goodsList?.map((goods) => (
          <MyOrderCollectionRecordCell key={goods.goodsId} item={goods} type />
        ))}
        <View style={styles.total}>
          <Text style={styles.status}>共{order.goodsCount}个套餐，共计：</Text>
          <Price fontSize={16}>{order.payableMoney}</Price>
        </View>
      </Touch>
      {isPayable && (
        <View style={styles.actions}>
          <OrderActions size="small" timeLeft={text} {...actions} />
        </View>
      )}
    </Panel>
  );
}

const styles = StyleSheet.create({
  head: { ...layout.row, gap: 8, height: 32 },
  number: { flex: 1, fontSize: 13, color: colors.secondary },
  status: { fontSize: 13 },
  due: { color: colors.money },
  total: { ...layout.row, justifyContent: 'flex-end', height: 34 },
  actions: { paddingTop: 10, paddingBottom: 5, borderTopWidth: 1, borderTopColor: colors.line },
});
