/*
 * Loads a course and plays its first medium, with a purchase overlay on the player for viewers who
 * may not play it. PostVideo shows PendingPage until the detail has a value; Preview mounts only
 * then, so its hooks start with a complete course.
 */
import { ScrollView } from 'react-native';
import { sameCode } from '@/base/codes';
import { isTeenMode } from '@/base/session';
import { SectionHead } from '@/components/cells/SectionHead';
import { MediaBlock } from '@/components/player/MediaBlock';
import { MediaPage } from '@/components/player/MediaPage';
import { useMedia } from '@/components/player/useMedia';
import type { CourseDetail } from '@/services/course';
import { useParams } from '@/shell/go';
import { useUser } from '@/shell/user';
import { BuyOverlay } from './coursePage/TrialOverlay';
import { AuthorRow, CourseTitle, Description, Divider } from './parts/CourseInfo';
import { MediumBar } from './parts/MediumBar';
import { PendingPage } from './parts/PendingPage';
import { firstMedium, hasFullAccess, originText, useCourse } from './parts/useCourse';

function Preview({ course }: { course: CourseDetail }) {
  const media = useMedia(firstMedium(course));
  const userId = useUser('userId');
  // An empty userId never counts as the author, even if the course has an empty offerUserId too.
  const isOwn = userId !== '' && sameCode(course.offerUserId, userId);
  // One reason is enough: the author may play a paid course that hasFullAccess refuses. With none
  // of the three, the overlay offers the purchase.
  const canPlay = isOwn || isTeenMode() || hasFullAccess(course);
  return (
    <MediaPage
      of={media}
      titleBar={<MediumBar course={course} medium={media.medium} onChange={media.choose} />}
      block={
        <MediaBlock isPreview of={media} course={course} overlay={canPlay ? undefined : <BuyOverlay />} />
      }
    >
      <ScrollView>
        <CourseTitle name={course.courseName} facts={`${originText(course)} | ${course.createTime ?? ''}`} />
        <AuthorRow course={course} />
        <Divider thick />
        <SectionHead title="课程简介" />
        <Description>{course.describes}</Description>
      </ScrollView>
    </MediaPage>
  );
}

/** Plays a course without trials, reports or comments: for its author, and in teen mode. */
export default function PostVideo() {
  const detail = useCourse(useParams<'PostVideo'>().courseId);
  return detail.value ? <Preview course={detail.value} /> : <PendingPage answer={detail} />;
}
