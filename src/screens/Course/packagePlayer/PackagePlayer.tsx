import { useRef, useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { type Code, sameCode } from '@/base/codes';
import { images } from '@/base/images';
import { colors } from '@/base/theme';
import { CommentBar } from '@/components/comments/CommentBar';
import { Comments } from '@/components/comments/Comments';
import { useComments } from '@/components/comments/useComments';
import { ExpireMoadl } from '@/components/dialogs/notices/notices';
import { NavBar } from '@/components/NavBar';
import { IconButton, Notice, PlayButton } from '@/components/player/ControlBar';
import { MediaBlock } from '@/components/player/MediaBlock';
import { MediaPage } from '@/components/player/MediaPage';
import { trialOver } from '@/components/player/trial';
import { type Medium, useMedia } from '@/components/player/useMedia';
import { type Place, useProgress } from '@/components/player/useProgress';
import { Share, type ShareSubject, type Sharing } from '@/components/sharing/Share';
import { PlainTabBar } from '@/components/tabs/TabBars';
import { TabView } from '@/components/tabs/TabView';
import { track } from '@/platform/analytics';
import { orientation } from '@/platform/orientation';
import type { CatalogueItem, PackageCatalogue } from '@/services/combo';
import { type CourseDetail, getDetailsNew } from '@/services/course';
import type { Dialog } from '@/shell/Overlay';
import { usePlatform } from '@/shell/user';
import { useSubmit } from '@/shell/useSubmit';
import { type CourseState, shareSubject, useCourse } from '../parts/useCourse';
import { CatalogueTab } from './CatalogueTab';
import { IntroTab } from './IntroTab';
import { nextItem } from './playList';

const COMMENTS_TAB = 2;
const NO_EVENT = '';

const isOnTrial = ({ isBuy, chargeType, isShowWebapp }: CourseDetail) =>
  !sameCode(isBuy, 1) && !sameCode(chargeType, 1) && sameCode(isShowWebapp, 1);

/** Fills the media block until the current course has loaded. */
function Pending({ detail: { refused, failed, reload } }: { detail: CourseState }) {
  const problem = refused ?? failed;
  if (!problem) return <ActivityIndicator color={colors.white} />;
  return (
    <>
      <PlayButton label="重新加载" onPress={() => void reload()} />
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
  const playList = [...(catalogue.requiredList ?? []), ...(catalogue.electiveList ?? [])];
  // The media, the comments and the reports all follow this one id.
  const [currentId, setCurrentId] = useState<Code | undefined>(
    catalogue.courseId ?? catalogue.requiredList?.[0]?.courseId,
  );
  const current = playList.find(({ courseId }) => sameCode(courseId, currentId));
  const detail = useCourse(currentId, { enabled: currentId !== undefined });
  const course = detail.value;
  const media = useMedia('video');
  const progress = useProgress(currentId, media.medium);
  const comments = useComments({ kind: 'course', id: currentId ?? '', name: current?.courseName ?? '' });
  const [tab, setTab] = useState(0);
  const [sharedItem, setSharedItem] = useState<CourseDetail>();
  const packageShare = useRef<Sharing>(null);
  const courseShare = useRef<Sharing>(null);
  const itemShare = useRef<Sharing>(null);
  const termNotice = useRef<Dialog>(null);
  const submit = useSubmit();

  const choose = (item: CatalogueItem, medium: Medium) => {
    media.choose(medium);
    if (sameCode(item.courseId, currentId)) void detail.reload();
    else setCurrentId(item.courseId);
  };
  const onProgress = (place: Place) => {
    const isCutOff =
      course && isOnTrial(course) && trialOver(place.position, usePlatform.getState().tryAndTime);
    if (!isCutOff || place.medium === 'audio') return progress.track(place);
    // Pauses only once for each load of the detail.
    detail.change({ isShowWebapp: 0 });
    orientation.portrait();
    return media.pauseVideo();
  };
  const onEnd = (place: Place) => {
    const next = place.medium === 'video' && nextItem(playList, place.courseId);
    if (next) setCurrentId(next.courseId);
    void progress.finish(place, place.medium === 'audio' ? 'accepted' : undefined);
  };
  // Only a course's detail has its link.
  const shareItem = ({ courseId }: CatalogueItem) =>
    void submit(() => getDetailsNew(courseId, ''), {
      requires: ({ shareLink }) => shareLink,
      onSuccessIfMounted: (item) => {
        setSharedItem(item);
        itemShare.current?.show();
      },
    });
  const reloadComments = () => {
    comments.reload();
    void detail.reread('courseCount');
  };

  const tabs = [
    {
      label: `目录(${playList.length})`,
      page: (
        <CatalogueTab
          catalogue={catalogue}
          currentId={currentId}
          medium={media.medium}
          onChoose={choose}
          onShare={shareItem}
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
          onShare={() => courseShare.current?.show()}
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
  return (
    <MediaPage
      of={media}
      titleBar={
        <NavBar
          title={subject.title}
          rightElement={
            <View style={styles.share}>
              <IconButton
                label="分享套餐"
                icon={images.base.share_icon}
                onPress={() => packageShare.current?.show(NO_EVENT)}
              />
            </View>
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
          onAudioSeek={progress.report}
          onEnd={onEnd}
        />
      }
      layers={
        <>
          <CommentBar
            allowsVisitors
            of={{ ...comments, reload: reloadComments }}
            hidden={tab !== COMMENTS_TAB || media.fullScreen.isFullScreen}
            forward={(comment) => courseShare.current?.forward(comment)}
          />
          <Share ref={packageShare} subject={subject} />
          {course && <Share ref={courseShare} subject={shareSubject(course)} />}
          <Share
            ref={itemShare}
            subject={sharedItem ? shareSubject(sharedItem) : { ...subject, kind: 'course' }}
          />
          <ExpireMoadl ref={termNotice} />
        </>
      }
    >
      <TabView secondText Bar={PlainTabBar} tabs={tabs} onChange={setTab} />
    </MediaPage>
  );
}

const styles = StyleSheet.create({ share: { alignSelf: 'flex-end' } });
