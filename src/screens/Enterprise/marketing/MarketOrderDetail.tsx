/*
 * Shows one keyword order through MarketingDetail, with batchTaskList as its items. Information
 * receives batchNo as orderNo after the spread, so the batch number wins over an orderNo that the
 * order itself might carry.
 */
import { getTaskBatchOrderDetail } from '@/services/companyOrder';
import { useParams } from '@/shell/go';
import { Information } from '../orders/parts';
import { MarketingDetail } from './MarketingDetail';

export default function MarketOrderDetail() {
  const { title } = useParams<'MarketOrderDetail'>();
  return (
    <MarketingDetail
      title="关键词引流详情"
      heading={title}
      fetch={getTaskBatchOrderDetail}
      labels={['任务名称', '任务金额', '任务状态']}
      items={(order) => order.batchTaskList?.map((task) => [task.name, task.amount, task.taskStatus])}
      information={(order) => <Information {...order} orderNo={order.batchNo} time={order.createTime} />}
    />
  );
}
