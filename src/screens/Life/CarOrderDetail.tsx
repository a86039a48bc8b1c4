/*
 * Loads one order by its id and shows it in panels: the services bought, the voucher picture, the
 * shop and the payment facts. The user's position goes along with the request and also serves as
 * the starting point of the route sheet, which the contact row opens. The panels are drawn from
 * the loaded order, while the title and the route dialog stand outside the part that waits for it.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { Facts } from '@/components/orders/Facts';
import { Panel } from '@/components/orders/Panel';
import { Picture } from '@/components/Picture';
import { Screen } from '@/components/Screen';
import { RemoteImage } from '@/platform/RemoteImage';
import { postServeOrderDetail } from '@/services/life';
import { Answered } from '@/shell/Answered';
import { useParams } from '@/shell/go';
import { Text } from '@/shell/Text';
import { useAnswer } from '@/shell/useAnswer';
import { useRouteSheet } from './maps/useRouteSheet';
import { setMorKm } from './stores/distance';
import { ContactRow, PlaceLine } from './stores/parts';

/** A paid service order, with the voucher code to show at the shop. */
export default function CarOrderDetail() {
  // The position may be missing from the route; empty strings then take its place in the request
  // and the route sheet.
  const { orderId, latitude = '', longitude = '' } = useParams<'CarOrderDetail'>();
  const answer = useAnswer(() => postServeOrderDetail(latitude, longitude, orderId), { key: orderId });
  // Hooks must run on every render, so this can't move into the callback below. It therefore gets
  // undefined until the order has loaded.
  const routeSheet = useRouteSheet({ latitude, longitude }, answer.value);
  // Also worked out before the order is there, hence the fallback: an amount of 39.90 gives
  // ¥39.90, and no amount leaves the bare sign. The total and the sum paid both show this value.
  const paid = `¥${answer.value?.payAmount ?? ''}`;

  return (
    <Screen grey title="订单详情">
      <Answered answer={answer}>
        {(order) => (
          <ScrollView contentContainerStyle={styles.content}>
            <Panel>
              <View style={styles.line}>
                <Picture url={order.shopPicUrl} style={styles.logo} />
                <Text style={styles.shop}>{order.shopName}</Text>
              </View>
              {order.detailsList?.map(({ serviceName, amount }) => (
                <View key={serviceName} style={styles.line}>
                  <Text style={layout.fill}>{serviceName}</Text>
                  <Text style={styles.count}>x1</Text>
                  <Text style={styles.amount}>{amount}</Text>
                </View>
              ))}
            </Panel>
            <Panel title="券码信息">
              {!!order.code && (
                <RemoteImage aria-label="券码" url={order.code} resizeMode="contain" style={styles.code} />
              )}
            </Panel>
            <Panel title="商家信息">
              <ContactRow shop={order} route={{ distance: order.distance, onPress: routeSheet.show }}>
                <PlaceLine distance={setMorKm(order.distance)} address={order.shopAddress} />
              </ContactRow>
            </Panel>
            <Panel title="订单信息">
              <Facts
                lines={[
                  ['订  单  号', order.orderNo],
                  ['手  机  号', order.userPhone],
                  ['付款时间', order.payTime],
                  ['总      价', paid],
                  ['实      付', paid, true],
                ]}
              />
            </Panel>
          </ScrollView>
        )}
      </Answered>
      {routeSheet.dialog}
    </Screen>
  );
}

/**
 * `amount` has a minimum width and right alignment, so that short prices line up in a column. The
 * voucher picture scales with the screen through `px2dp`, keeping its ratio of 168 to 125.
 */
const styles = StyleSheet.create({
  content: { paddingBottom: Theme.bottomBarHeight + 12 },
  line: { ...layout.row, gap: 10, paddingVertical: 8 },
  logo: { width: 30, height: 30, borderRadius: 6 },
  shop: { ...Theme.Semibold, flex: 1, fontSize: 15, color: colors.title },
  count: { fontSize: 12, color: colors.secondary },
  amount: { minWidth: 56, textAlign: 'right', color: colors.title },
  code: { alignSelf: 'center', width: px2dp(168), height: px2dp(125), marginBottom: 14 },
});
