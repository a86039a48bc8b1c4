/*
 * Connects one course's player with its trial, progress reports, comments and sharing. Positions
 * and ends from the player come to onProgress and onEnd, which decide whether the trial or the
 * progress deals with them. The page draws from course but changes counts through detail. The
 * dialogs lie in layers beside the tabs and are opened through refs.
 */
import { useRef, useState } from 'react';
import { RelatedView } from '@/components/adverts/RelatedView';
import type { useRelated } from '@/components/adverts/useRelated';
import { CommentBar } from '@/components/comments/CommentBar';
import { Comments } from '@/components/comments/Comments';
import { MediaBlock } from '@/components/player/MediaBlock';
import { MediaPage } from '@/components/player/MediaPage';
import { type Medium, useMedia } from '@/components/player/useMedia';
import { type MediaPosition, useProgress } from '@/components/player/useProgress';
import { Share, type Sharing } from '@/components/sharing/Share';
import { HeaderTabView } from '@/components/tabs/HeaderTabView';
import { BadgeTabBar } from '@/components/tabs/TabBars';
import { track } from '@/platform/analytics';
import type { CourseDetail } from '@/services/course';
import { type Dialog, dialog } from '@/shell/Overlay';
import { AuthorRow, Description, Divider } from '../parts/CourseInfo';
import { MediumBar } from '../parts/MediumBar';
import { openQuiz } from '../parts/openQuiz';
import { type CourseState, firstMedium, hasFullAccess, hasQuiz, shareSubject } from '../parts/useCourse';
import { useCourseComments } from '../parts/useCourseComments';
import { type ContainingPackage, CourseHeader } from './CourseHeader';
import { TrialOverlay } from './TrialOverlay';
import { type TrialCount, useTrial } from './useTrial';

const QuizPrompt = dialog<{ onAccept: () => void }>(() => import('./QuizPromptCard'), {
  place: 'centre',
  fadeOut: 200,
});

/**
 * Must match the place of the comments in the tabs array below, or the comment bar would appear
 * under another tab.
 */
const COMMENTS_TAB = 1;

interface Props {
  course: CourseDetail;
  detail: CourseState;
  trials: TrialCount;
  packages?: ContainingPackage[];
  related: ReturnType<typeof useRelated>;
  /**
   * Only a wish: it takes effect when the first medium is a video and the user has full access.
   */
  autoplay: boolean;
}

export function CoursePage({ course, detail, trials, packages, related, autoplay }: Props) {
  const { courseId, courseName, courseCount, shareCount } = course;
  // Without this check a closed course would start to play under its own overlay.
  const canAutoplay = firstMedium(course) === 'video' && hasFullAccess(course);
  const media = useMedia(firstMedium(course), autoplay && canAutoplay);
  const trial = useTrial(course, detail, trials, media);
  const progress = useProgress(courseId, media.medium);
  const comments = useCourseComments(courseId, courseName, detail);
  const share = useRef<Sharing>(null);
  const quizPrompt = useRef<Dialog>(null);
  const [tab, setTab] = useState(0);

  // Only the change to audio interrupts the trial; a change back to video leaves it as it is.
  const switchMedium = (medium: Medium) => {
    if (medium === 'audio') trial.interrupt();
    media.choose(medium);
  };
  // The trial starts before playback, since the overlay offering it lies on the player.
  const startTrial = () => {
    trial.start();
    // An audio course shows its own play button next.
    if (media.medium === 'audio') return;
    track('coursepage_play');
    media.play();
  };
  // Only video is held to the trial. With a limit of 10 s, a position of 9.9 is tracked, while 10
  // cuts the trial off and is not tracked.
  const onProgress = (place: MediaPosition) => {
    if (place.medium === 'video' && trial.isOver(place.position)) trial.cutOff();
    else progress.track(place);
  };
  // The end of an audio always counts. A video that ends beyond the trial limit, as after a seek,
  // must not finish the course or invite to the quiz.
  const onEnd = (place: MediaPosition) => {
    if (place.medium === 'audio') void progress.finish(place);
    else if (!trial.isOver(place.position)) {
      if (hasQuiz(course)) {
        // The card is taller than a full-screen video.
        media.fullScreen.leave();
        quizPrompt.current?.show();
      }
      void progress.finish(place, 'refused');
    }
  };

  // Without related adverts this tab ends after the divider, and the third tab has an empty page.
  const intro = (
    <>
      <AuthorRow course={course} />
      <Description>课程简介：{course.describes}</Description>
      <Divider thick />
      {related && <RelatedView {...related} source="简介" />}
    </>
  );
  // The comment bar lies in a layer above all the tabs, so it has to be hidden outside its own tab
  // and in full screen. Number keeps the share count a sum: '7' gives 8 rather than '71', and a
  // missing count gives 1.
  return (
    <MediaPage
      of={media}
      titleBar={<MediumBar course={course} medium={media.medium} onChange={switchMedium} />}
      block={
        <MediaBlock
          of={media}
          course={course}
          overlay={trial.offer && <TrialOverlay trial={trial} onStart={startTrial} />}
          onStart={() => track('coursepage_play')}
          onProgress={onProgress}
          onAudioSeek={progress.report}
          onEnd={onEnd}
        />
      }
      layers={
        <>
          <CommentBar
            of={comments}
            hidden={tab !== COMMENTS_TAB || media.fullScreen.isFullScreen}
            forward={(comment) => share.current?.forward(comment)}
          />
          <Share
            ref={share}
            subject={shareSubject(course)}
            onCounted={() => detail.change({ shareCount: Number(shareCount ?? 0) + 1 })}
          />
          <QuizPrompt ref={quizPrompt} onAccept={() => openQuiz(courseId, media)} />
        </>
      }
    >
      <HeaderTabView
        Bar={BadgeTabBar}
        onChange={setTab}
        header={
          <CourseHeader
            course={course}
            packages={packages}
            media={media}
            onShare={() => share.current?.show()}
          />
        }
        tabs={[
          { label: '简介', page: intro },
          {
            label: `评价(${courseCount ?? 0})`,
            page: <Comments fillsTab of={comments} />,
            onEndReached: comments.onEndReached,
          },
          { label: '推荐', page: related && <RelatedView {...related} source="推荐" /> },
        ]}
      />
    </MediaPage>
  );
}
