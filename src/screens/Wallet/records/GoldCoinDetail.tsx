/*
 * Lists coin records page by page; no `onPress` is passed, so tapping a row opens nothing.
 */
import { ListScreen } from '@/components/lists/ListScreen';
import { getCoinRecord } from '@/services/userAccount';
import { RecordRow, rowOf } from './RecordRow';

export default function GoldCoinDetail() {
  return (
    <ListScreen
      title="Quoricoin明细"
      fetch={(page) => getCoinRecord(10, page)}
      cell={(record) => <RecordRow {...rowOf(record)} />}
    />
  );
}
