/*
 * Lists the user's goods orders in one tab per status, with a badge counting the unpaid ones.
 * Events tie the parts together: a cancellation emits `ordersChanged`, the lists fetch again, and
 * a fetched page emits `orderNumber`, which reloads the count. The detail screen gets the same
 * `reloadLists` as its callback, so a change made there takes the same path.
 */
import { emit } from '@/base/events';
import { useCoinCheckout } from '@/components/checkout/useCoinCheckout';
import { AutoFlatList } from '@/components/lists/PagedList';
import { MedalFloatIaImage } from '@/components/MedalFloatIaImage';
import { Screen } from '@/components/Screen';
import { BadgeTabBar } from '@/components/tabs/TabBars';
import { TabView } from '@/components/tabs/TabView';
import { getGoodsOrderListPage, getOrderNum } from '@/services/goodsOrder';
import { passes } from '@/shell/access';
import { go } from '@/shell/go';
import { pageOf } from '@/shell/pageOf';
import { useAnswer } from '@/shell/useAnswer';
import { useOnLeave } from '@/shell/useOnLeave';
import { GoodsOrderCard } from './GoodsOrderCard';
import { ORDER_STATUS } from './status';
import { useCancelOrder } from './useCancelOrder';
import { type TimedOrder, withExpiry } from './useTimeLeft';

/**
 * The unpaid label doubles as the key of the badge passed to `TabView`, so the two must be changed
 * together.
 */
const TABS = [
  { label: '全部', status: '' },
  { label: '待付款', status: ORDER_STATUS.unpaid },
  { label: '已付款', status: ORDER_STATUS.paid },
  { label: '已完成', status: ORDER_STATUS.completed },
  { label: '已取消', status: ORDER_STATUS.cancelled },
];

/**
 * If `pageOf` rejects, no event is sent, so the count is reloaded only after a page has arrived.
 * `withExpiry` runs right then because it adds the remaining seconds to the current clock.
 */
async function fetchOrders(page: number, status: string | number) {
  const orders = await pageOf(getGoodsOrderListPage(10, page, status));
  emit('orderNumber');
  return orders.map(withExpiry);
}

const reloadLists = () => emit('ordersChanged');

export default function MyOrder() {
  const unpaid = useAnswer(() => getOrderNum(ORDER_STATUS.unpaid), {
    reloadOn: ['orderNumber'],
    keepOnError: true,
  });
  const checkout = useCoinCheckout({ onNotPaid: unpaid.reload });
  const cancel = useCancelOrder(reloadLists);
  useOnLeave(() => emit('NewsRefresh'));

  // `unlockTime` is what the card's countdown had left when pressed, so the detail page is not
  // handed the older value from the list's answer.
  const renderCard = ({ item }: { item: TimedOrder }) => (
    <GoodsOrderCard
      order={item}
      onOpen={(unlockTime) =>
        go.open('MyOrderDetail', { orderId: item.orderId, unlockTime, callBack: reloadLists })
      }
      onCancel={() => cancel(item)}
      onPay={() => passes('buyer') && checkout.start(item)}
    />
  );
  const tabs = TABS.map(({ label, status }) => ({
    label,
    page: (
      <AutoFlatList
        type="订单"
        blueBtn={() => go.replace('Setmeal')}
        fetchData={(page) => fetchOrders(page, status)}
        reloadOn={['ordersChanged']}
        keyExtractor={({ orderId }) => String(orderId)}
        renderItem={renderCard}
      />
    ),
  }));
  return (
    <Screen title="我的订单">
      <TabView
        fixed
        Bar={BadgeTabBar}
        tabs={tabs}
        badges={{ 待付款: unpaid.value ?? 0 }}
        onChange={unpaid.reload}
      />
      <MedalFloatIaImage page="MyOrder" />
      {checkout.dialogs}
    </Screen>
  );
}
