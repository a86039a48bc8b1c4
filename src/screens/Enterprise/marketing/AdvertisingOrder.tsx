/*
 * Lists the advertising orders under their status tabs. StatusListScreen loads the tabs and pages,
 * and each row becomes a PartiesCard whose kind line reads 付费广告 for order type 1 and 运营广告
 * otherwise; a tap opens the detail through CATEGORIES.advertising.
 */
import { getAdvertOrderListPage } from '@/services/advert';
import { CATEGORIES } from '../orders/categories';
import { isPaidType } from '../orders/codes';
import { PartiesCard } from '../orders/parts';
import { StatusListScreen } from '../orders/StatusLists';

export default function AdvertisingOrder() {
  return (
    <StatusListScreen
      route="AdvertisingOrder"
      title="广告营销订单"
      fetch={getAdvertOrderListPage}
      cell={(order) => (
        <PartiesCard
          order={order}
          number={order.orderNo}
          kind={['订单类型', isPaidType(order.orderType) ? '付费广告' : '运营广告']}
          quantity={['广告数量', order.advertNum]}
          onPress={() => CATEGORIES.advertising.open(order)}
        />
      )}
    />
  );
}
