/*
 * Shows one promotion order through MarketingDetail, with its own information panel in place of
 * the shared Information. That panel can leave out lines: the contract number for order type 2,
 * and the order time when it is null or undefined.
 */
import { Facts } from '@/components/orders/Facts';
import { Panel } from '@/components/orders/Panel';
import { getPopularizeOrderDetail } from '@/services/companyOrder';
import { useParams } from '@/shell/go';
import { hasSupplier } from '../orders/codes';
import { MarketingDetail } from './MarketingDetail';

export default function PromotionOrderDetail() {
  // Both values must be passed by whoever opens the screen: the heading and the contract line rely
  // on them, not on the loaded order.
  const { orderStatusText, orderType } = useParams<'PromotionOrderDetail'>();
  return (
    <MarketingDetail
      title="推广详情"
      heading={orderStatusText}
      fetch={getPopularizeOrderDetail}
      labels={['推广内容', '推广金额', '推广状态']}
      items={(order) =>
        order.popularizeOrderDetailList?.map((one) => [one.promotionContent, one.money, one.completeStatus])
      }
      information={({ contractNo, orderNo, createTime }) => (
        <Panel>
          <Facts
            selectable
            lines={[
              hasSupplier(orderType) && ['合同编号', contractNo],
              ['订单编号', orderNo],
              createTime != null && ['下单时间', createTime],
            ]}
          />
        </Panel>
      )}
    />
  );
}
