/*
 * Plays a package's courses in one player, above tabs for the catalogue, the introduction and the
 * comments. The central state is the current course id: choosing a row or reaching the end of a
 * video changes it, and the detail, the progress and the comments are then looked up for the new
 * id. Playback events pass a trial check before they count as progress. Share sheets and the
 * notice about terms are mounted once as layers and opened through refs.
 */
import { useRef, useState } from 'react';
import { ActivityIndicator, ScrollView } from 'react-native';
import { type Code, sameCode } from '@/base/codes';
import { images } from '@/base/images';
import { colors } from '@/base/theme';
import { CommentBar } from '@/components/comments/CommentBar';
import { Comments } from '@/components/comments/Comments';
import { ExpireMoadl } from '@/components/dialogs/notices/notices';
import { IconButton } from '@/components/IconButton';
import { NavBar } from '@/components/NavBar';
import { Notice, PlayButton } from '@/components/player/ControlBar';
import { MediaBlock } from '@/components/player/MediaBlock';
import { MediaPage } from '@/components/player/MediaPage';
import { trialOver } from '@/components/player/trial';
import { type Medium, useMedia } from '@/components/player/useMedia';
import { type MediaPosition, useProgress } from '@/components/player/useProgress';
import type { ShareSubject } from '@/components/sharing/Share';
import { PlainTabBar } from '@/components/tabs/TabBars';
import { TabView } from '@/components/tabs/TabView';
import { track } from '@/platform/analytics';
import type { CatalogueItem, PackageCatalogue } from '@/services/combo';
import type { CourseDetail } from '@/services/course';
import type { Dialog } from '@/shell/Overlay';
import { errorOf } from '@/shell/useAnswer';
import { useServerSettings } from '@/shell/user';
import { useRetry } from '@/shell/useRetry';
import { type CourseState, useCourse } from '../parts/useCourse';
import { useCourseComments } from '../parts/useCourseComments';
import { CatalogueTab } from './CatalogueTab';
import { IntroTab } from './IntroTab';
import { PlayerShares, type PlayerSharesHandle } from './PlayerShares';
import { nextItem } from './playList';

/**
 * The position of the comments in the tabs array below. It must change with their order, or the
 * comment bar appears on the wrong tab.
 */
const COMMENTS_TAB = 2;

/**
 * Needs all three conditions: isBuy 0, chargeType 2 and isShowWebapp 1 give a trial, but if either
 * of the first two becomes 1, the time limit no longer applies.
 */
const isOnTrial = ({ isBuy, chargeType, isShowWebapp }: CourseDetail) =>
  !sameCode(isBuy, 1) && !sameCode(chargeType, 1) && sameCode(isShowWebapp, 1);

/** Fills the media block until the current course has loaded. */
function Pending({ detail }: { detail: CourseState }) {
  const problem = errorOf(detail);
  // During a retry the spinner replaces the message, so the button can't be pressed again until
  // the attempt has ended.
  const { isRetrying, retry } = useRetry(detail.reload);
  if (!problem || isRetrying) return <ActivityIndicator color={colors.white} />;
  return (
    <>
      <PlayButton label="重新加载" onPress={retry} />
      <Notice>{problem}</Notice>
    </>
  );
}

interface Props {
  catalogue: PackageCatalogue;
  /** The package, as it is shared. */
  subject: ShareSubject;
}

export function PackagePlayer({ catalogue, subject }: Props) {
  // Required courses come first, then elective ones. This order decides what plays next, and a
  // course in both lists counts twice in the tab's label: 12 required and 3 elective courses give
  // 15.
  const playList = [...(catalogue.requiredList ?? []), ...(catalogue.electiveList ?? [])];
  // The media, the comments and the reports all follow this one id.
  const [currentId, setCurrentId] = useState<Code | undefined>(
    catalogue.courseId ?? catalogue.requiredList?.[0]?.courseId,
  );
  // Supplies the name and the comment count while the detail is loading. It is undefined if the
  // current id is in neither list.
  const current = playList.find(({ courseId }) => sameCode(courseId, currentId));
  const detail = useCourse(currentId, { enabled: currentId !== undefined });
  const course = detail.value;
  const media = useMedia('video');
  const progress = useProgress(currentId, media.medium);
  const comments = useCourseComments(currentId ?? '', current?.courseName ?? '', detail);
  const [tab, setTab] = useState(0);
  const shares = useRef<PlayerSharesHandle>(null);
  const termNotice = useRef<Dialog>(null);

  // Choosing the current course again leaves the id as it is, which would fetch nothing, so its
  // detail is reloaded explicitly. For another course the new id is enough.
  const choose = (item: CatalogueItem, medium: Medium) => {
    media.choose(medium);
    if (sameCode(item.courseId, currentId)) void detail.reload();
    else setCurrentId(item.courseId);
  };
  // False until the course has loaded. Because of the ||, a general length of 0 gives way to the
  // course's own tryTime just as a missing one does.
  const isPastTrial = ({ position }: MediaPosition) =>
    course !== undefined &&
    isOnTrial(course) &&
    // The general length is unknown if the home page has failed to load.
    trialOver(position, useServerSettings.getState().tryAndTime || course.tryTime);
  // Beyond the trial the media is stopped and the position isn't tracked.
  const onProgress = (place: MediaPosition) => {
    if (isPastTrial(place)) media.stop();
    else progress.track(place);
  };
  // A seek can jump straight past the limit, so it gets the same check as normal playback, but it
  // is reported instead of tracked.
  const onAudioSeek = (place: MediaPosition) => {
    if (isPastTrial(place)) media.stop();
    else progress.report(place);
  };
  // An end beyond the trial neither finishes the course nor moves on. Otherwise place still names
  // the course that ended, so finish gets the right one although the current id has just been
  // changed.
  const onEnd = (place: MediaPosition) => {
    if (isPastTrial(place)) return;
    // Only a video leads on to another course. With courses 7, 8 and 9, of which 8 has expired,
    // the end of 7 starts 9; after the last playable course the id stays.
    const next = place.medium === 'video' && nextItem(playList, place.courseId);
    if (next) setCurrentId(next.courseId);
    void progress.finish(place, place.medium === 'audio' ? 'accepted' : undefined);
  };

  // The comment count comes from the detail once loaded, before that from the catalogue item, and
  // is 0 if neither has it. Keying the comments' scroll view by course id remounts it on a change
  // of course, so the old scroll position isn't kept.
  const tabs = [
    {
      label: `目录(${playList.length})`,
      page: (
        <CatalogueTab
          catalogue={catalogue}
          currentId={currentId}
          medium={media.medium}
          onChoose={choose}
          onShare={(item) => shares.current?.shareItem(item)}
          onExplainTerm={() => termNotice.current?.show()}
        />
      ),
    },
    {
      label: '课程介绍',
      page: (
        <IntroTab
          courseId={currentId}
          course={course}
          media={media}
          onShare={() => shares.current?.shareCourse()}
        />
      ),
    },
    {
      label: `评论(${(course ?? current)?.courseCount ?? 0})`,
      page: (
        <ScrollView key={currentId} {...comments.scroll}>
          <Comments fillsTab of={comments} />
        </ScrollView>
      ),
    },
  ];
  // The pending overlay requires a current id: an empty package has no course to load, and its
  // spinner would never end.
  return (
    <MediaPage
      of={media}
      titleBar={
        <NavBar
          title={subject.title}
          rightElement={
            <IconButton
              label="分享套餐"
              icon={images.base.share_icon}
              onPress={() => shares.current?.sharePackage()}
            />
          }
        />
      }
      block={
        <MediaBlock
          hasTitleBar
          of={media}
          course={course}
          overlay={!course && currentId !== undefined ? <Pending detail={detail} /> : undefined}
          onStart={() => track('coursepage_play')}
          onProgress={onProgress}
          onAudioSeek={onAudioSeek}
          onEnd={onEnd}
        />
      }
      layers={
        <>
          <CommentBar
            allowsVisitors
            of={comments}
            hidden={tab !== COMMENTS_TAB || media.fullScreen.isFullScreen}
            forward={(comment) => shares.current?.forward(comment)}
          />
          <PlayerShares ref={shares} subject={subject} course={course} />
          <ExpireMoadl ref={termNotice} />
        </>
      }
    >
      <TabView secondText Bar={PlainTabBar} tabs={tabs} onChange={setTab} />
    </MediaPage>
  );
}
