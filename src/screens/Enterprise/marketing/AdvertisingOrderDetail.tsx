/*
 * Shows one advertising order by giving MarketingDetail the request, the labels and a mapping of
 * advertAppList to name, amount and state. The heading comes from the route's title parameter, not
 * from the loaded order.
 */
import { getAdvertDetail } from '@/services/advert';
import { useParams } from '@/shell/go';
import { Information } from '../orders/parts';
import { MarketingDetail } from './MarketingDetail';

export default function AdvertisingOrderDetail() {
  const { title } = useParams<'AdvertisingOrderDetail'>();
  return (
    <MarketingDetail
      title="广告详情"
      heading={title}
      fetch={getAdvertDetail}
      labels={['广告标题', '广告金额', '完成状态']}
      items={(order) => order.advertAppList?.map((advert) => [advert.title, advert.money, advert.status])}
      information={(order) => <Information {...order} time={order.createTime} />}
    />
  );
}
