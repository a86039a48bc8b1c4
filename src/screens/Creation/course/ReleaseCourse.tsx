/*
 * Shows the older course form for a new course only, with neither drafts nor rules.
 */
import { OlderCourseForm } from './OlderCourseForm';
import { CourseLoader } from './parts';

export default function ReleaseCourse() {
  return (
    <CourseLoader>
      {() => <OlderCourseForm introLimit={150} coverHint="课程封面" videoHint="课程视频" />}
    </CourseLoader>
  );
}
