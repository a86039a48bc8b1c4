/*
 * Lists the keyword orders under their status tabs. These rows are numbered by batchNo, so the tap
 * copies it into orderNo, the field that CATEGORIES.keyword reads to open the detail.
 */
import { getTaskBatchOrderListPage } from '@/services/companyOrder';
import { CATEGORIES } from '../orders/categories';
import { PartiesCard } from '../orders/parts';
import { StatusListScreen } from '../orders/StatusLists';

export default function MarketOrder() {
  return (
    <StatusListScreen
      route="MarketOrder"
      title="关键词引流订单"
      fetch={getTaskBatchOrderListPage}
      cell={(order) => (
        <PartiesCard
          order={order}
          number={order.batchNo}
          quantity={['需求数量', order.peopleCount]}
          onPress={() => CATEGORIES.keyword.open({ ...order, orderNo: order.batchNo })}
        />
      )}
    />
  );
}
