/*
 * Lists the orders for local services, ten to a page, under a row of status filters. The chosen
 * filter goes into each page request, and both choosing a filter and the `serviceOrdersChanged`
 * event make the list fetch again. A row's button depends on the order's state: it opens the
 * detail screen or hands the order to `onPay`, which the parent supplies. The position takes no
 * part in the requests; it is passed on to the detail screen.
 */
import { StyleSheet, View } from 'react-native';
import { type Code, sameCode } from '@/base/codes';
import { colors, layout, Theme } from '@/base/theme';
import { Chips } from '@/components/categories/Chips';
import { ServiceList } from '@/components/lists/ServiceList';
import { Yuan } from '@/components/orders/OrderCard';
import { Panel } from '@/components/orders/Panel';
import { Picture } from '@/components/Picture';
import { getServeOrderQueryPage, type Position, type ServeOrderRecord } from '@/services/life';
import { Button } from '@/shell/Button';
import { go } from '@/shell/go';
import { Text } from '@/shell/Text';
import { useFilter } from '@/shell/useFilter';

/**
 * These codes are separate from `ORDER_STATUS`, where 1 means paid rather than unpaid, so the two
 * sets must not be mixed.
 */
const STATUS = { any: -2, unpaid: 1, paid: 2, used: 4 };

/**
 * Unpaid orders have no chip of their own; they are reached through the first one, which asks for
 * orders in any state.
 */
const FILTERS = [
  { id: STATUS.any, label: '全部' },
  { id: STATUS.paid, label: '待使用' },
  { id: STATUS.used, label: '已使用' },
];

interface Props extends Position {
  onPay: (order: ServeOrderRecord) => void;
  /** The number of the order whose payment is being prepared. */
  busyOrderNo?: string;
}

/** Other states, such as closed or refunded, have no action. */
function StatusButton({
  order,
  latitude,
  longitude,
  onPay,
  busyOrderNo,
}: Props & { order: ServeOrderRecord }) {
  const { orderId, orderNo, orderStatus } = order;
  const button = { size: 'small', style: styles.button } as const;
  const open = () => go.open('CarOrderDetail', { orderId, latitude, longitude });
  if (sameCode(orderStatus, STATUS.paid))
    return <Button {...button} title="待使用" variant="outline" onPress={open} />;
  if (sameCode(orderStatus, STATUS.used))
    return <Button {...button} title="已使用" variant="muted" onPress={open} />;
  // Reached when the order is neither paid nor used: a state of 3 gives no button, while 1 goes on
  // to payment.
  if (!sameCode(orderStatus, STATUS.unpaid)) return null;
  // `busyOrderNo` is undefined while no payment is being prepared, and otherwise marks just the
  // matching row as busy.
  return <Button {...button} title="立即支付" busy={orderNo === busyOrderNo} onPress={() => onPay(order)} />;
}

/** The user's orders with the local services. The position is the device's, or empty. */
export function ServeOrderList(props: Props) {
  const [status, setStatus, reloadKey] = useFilter<Code>(STATUS.any);

  // A missing `detailsList` counts as no services, so the line says 0 items; with two services it
  // joins both names with a comma and says 2.
  const cell = (order: ServeOrderRecord) => {
    const services = order.detailsList ?? [];
    return (
      <Panel>
        <Text style={styles.number}>订单号：{order.orderNo}</Text>
        <View style={styles.body}>
          <Picture url={order.shopPicUrl} style={styles.picture} />
          <View style={styles.about}>
            <Text numberOfLines={1} style={styles.shop}>
              {order.shopName}
            </Text>
            {!!order.payTime && <Text style={styles.note}>{order.payTime}</Text>}
            <View style={layout.row}>
              <Text numberOfLines={1} style={styles.services}>
                {services.map(({ serviceName }) => serviceName).join(',')}
              </Text>
              <Text style={styles.note}>等{services.length}件商品</Text>
            </View>
          </View>
        </View>
        <View style={styles.foot}>
          <Yuan>{order.amount}</Yuan>
          <StatusButton {...props} order={order} />
        </View>
      </Panel>
    );
  };

  return (
    <View style={layout.fill}>
      <View style={styles.filters}>
        <Chips items={FILTERS} chosen={status} onChoose={({ id }) => setStatus(id)} />
      </View>
      <ServiceList
        fetch={(page) => getServeOrderQueryPage(10, page, false, status)}
        reloadKey={reloadKey}
        reloadOn={['serviceOrdersChanged']}
        cell={cell}
        style={styles.list}
      />
    </View>
  );
}

/**
 * `services` may shrink and `note` may not, so a long row of names is cut while the item count
 * stays whole.
 */
const styles = StyleSheet.create({
  filters: { justifyContent: 'center', height: 48 },
  list: { backgroundColor: colors.ground },
  number: { fontSize: 13, lineHeight: 32, color: colors.secondary },
  body: { ...layout.row, gap: 10 },
  picture: { width: 63, height: 64, borderRadius: 6 },
  about: { flex: 1, gap: 4 },
  shop: { ...Theme.Semibold, fontSize: 15, color: colors.title },
  services: { flexShrink: 1, marginRight: 4, fontSize: 12 },
  note: { flexShrink: 0, fontSize: 12, color: colors.secondary },
  foot: { ...layout.row, justifyContent: 'flex-end', gap: 12, height: 44 },
  button: { minWidth: 80 },
});
