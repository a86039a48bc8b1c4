/*
 * Hands each requested page number to the record service and draws the rows that come back with
 * the shared record cell.
 */
import { ListScreen } from '@/components/lists/ListScreen';
import { getUserTaskRecordList } from '@/services/userTask';
import { regularRecord } from '../RecordRow';

/** Both kinds of records in one list. */
export default function TaskRecord() {
  return (
    <ListScreen
      cover
      title="任务记录"
      fetch={(page) => getUserTaskRecordList(10, page, '')}
      cell={regularRecord}
    />
  );
}
