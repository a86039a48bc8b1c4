import { emit } from '@/base/events';
import { useRelated } from '@/components/adverts/useRelated';
import { getContainComboList } from '@/services/combo';
import { useParams } from '@/shell/go';
import { useAnswer } from '@/shell/useAnswer';
import { useOnFocus } from '@/shell/useOnFocus';
import { useOnLeave } from '@/shell/useOnLeave';
import { PendingPage } from '../parts/PendingPage';
import { hasFullAccess, useCourse } from '../parts/useCourse';
import { CoursePage } from './CoursePage';
import { useTrialCount } from './useTrial';

/** Starts all of a course page's requests in parallel, and waits only for the detail. */
export default function VideoDetail() {
  const { courseId, playStatus } = useParams<'VideoDetail'>();
  const detail = useCourse(courseId, { reloadOn: ['NewsRefresh'] });
  const trials = useTrialCount();
  const packages = useAnswer(() => getContainComboList(10, 1, courseId), { key: courseId });
  const related = useRelated(courseId, 1);
  useOnFocus(() => {
    // A purchase or a task on the screens above may have unlocked the course.
    if (detail.value && !hasFullAccess(detail.value)) void detail.reload();
  });
  useOnLeave(() => emit('PackageDetail'));

  if (!detail.value) return <PendingPage answer={detail} />;
  return (
    <CoursePage
      course={detail.value}
      detail={detail}
      trials={trials}
      packages={packages.value?.rows}
      related={related}
      autoplay={playStatus !== undefined}
    />
  );
}
