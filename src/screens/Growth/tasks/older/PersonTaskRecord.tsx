import { ListScreen } from '@/components/lists/ListScreen';
import { getNewbieTaskRecord } from '@/services/activity';
import { asPage } from '@/shell/pageOf';
import { RecordRow } from '../RecordRow';

/** The completed newbie tasks. */
export default function PersonTaskRecord() {
  return (
    <ListScreen
      title="任务记录"
      fetch={() => asPage(getNewbieTaskRecord())}
      enableLoadMore={false}
      cell={({ taskName, completedTime }) => <RecordRow name={taskName} time={completedTime} note="已完成" />}
    />
  );
}
