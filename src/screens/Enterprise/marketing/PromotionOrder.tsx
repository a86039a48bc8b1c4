/*
 * Lists the promotion orders under their status tabs. Order type 1 reads 付费推广 and shows both
 * parties; type 2 reads 运营推广 and loses the 乙方机构 line, because hasSupplier is false for that code
 * alone.
 */
import { getPopularizeOrderListPage } from '@/services/companyOrder';
import { CATEGORIES } from '../orders/categories';
import { hasSupplier, isPaidType } from '../orders/codes';
import { PartiesCard } from '../orders/parts';
import { StatusListScreen } from '../orders/StatusLists';

export default function PromotionOrder() {
  return (
    <StatusListScreen
      route="PromotionOrder"
      title="推广营销订单"
      fetch={getPopularizeOrderListPage}
      cell={(order) => (
        <PartiesCard
          order={order}
          number={order.orderNo}
          kind={['订单类型', isPaidType(order.orderType) ? '付费推广' : '运营推广']}
          hidesSupplier={!hasSupplier(order.orderType)}
          quantity={['推广数量', order.detailsNumber]}
          onPress={() => CATEGORIES.promotion.open(order)}
        />
      )}
    />
  );
}
