/*
 * Shows the user's recently watched courses as a paged grid, ten records a page. The list screen
 * does the loading and layout; a pressed cell opens its course by `courseId`.
 */
import { colors } from '@/base/theme';
import { CurriculumCell1 } from '@/components/cells/collected';
import { ListScreen } from '@/components/lists/ListScreen';
import { getRecentlyBrowseRecord } from '@/services/goodsLook';
import { openContent } from '@/shell/content';

export default function WatchRecently() {
  return (
    <ListScreen
      title="最近观看"
      cover
      grid={20}
      style={{ backgroundColor: colors.white }}
      fetch={(page) => getRecentlyBrowseRecord(10, page)}
      cell={(course) => (
        <CurriculumCell1 item={course} onPress={() => openContent('course', course.courseId)} />
      )}
    />
  );
}
