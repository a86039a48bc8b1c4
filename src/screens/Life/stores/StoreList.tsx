/*
 * Pages through nearby shops ten at a time, narrowed by the route's merchantId; route parameters
 * that are absent become empty strings before they reach the query.
 */
import { ListScreen } from '@/components/lists/ListScreen';
import { getNearbyListPage } from '@/services/life';
import { useParams } from '@/shell/go';
import { ShopRow } from './parts';

export default function StoreList() {
  const { city = '', latitude = '', longitude = '', merchantId = '' } = useParams<'StoreList'>();
  return (
    <ListScreen
      title="门店列表"
      fetch={(page) => getNearbyListPage(city, latitude, longitude, page, 10, merchantId)}
      cell={(shop) => <ShopRow shop={shop} />}
    />
  );
}
