/*
 * Pages through the redeem records, ten at a time; each row names the goods, the time and the
 * user, beside a fixed "- 1".
 */
import { Row, RowValue } from '@/components/cells/Row';
import { ListScreen } from '@/components/lists/ListScreen';
import { getOrderRedeemListPage } from '@/services/purchaseOrder';

export default function ReleaseRecord() {
  return (
    <ListScreen
      title="发放记录"
      fetch={(page) => getOrderRedeemListPage(10, page)}
      cell={({ goodsName, createTime, userName }) => (
        <Row title={goodsName} subtitle={createTime}>
          <RowValue value="- 1" description={userName} />
        </Row>
      )}
    />
  );
}
