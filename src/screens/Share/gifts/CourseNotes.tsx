/*
 * Lists course gift records 10 to a page, each with its course, time, number given and user;
 * loading and paging are left to `ListScreen`.
 */
import { Row, RowValue } from '@/components/cells/Row';
import { ListScreen } from '@/components/lists/ListScreen';
import { getMyCourseRdListPage } from '@/services/give';

export default function CourseNotes() {
  return (
    <ListScreen
      cover
      title="课程记录"
      fetch={(page) => getMyCourseRdListPage(10, page)}
      cell={({ courseNameDesc, createTime, giveNum, userName }) => (
        <Row title={courseNameDesc} subtitle={createTime}>
          <RowValue value={giveNum} description={userName} />
        </Row>
      )}
    />
  );
}
