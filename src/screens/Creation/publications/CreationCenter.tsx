/*
 * Lets a creator start new works and follow those already sent. One card opens the publish sheet,
 * whose entries lead to the editors, and the other goes straight to the recommendations. Below
 * them each kind of publication has its own list, followed by the drafts; a pressed row goes
 * through `open`, and its button through the shared item actions. Events tie the screen to the
 * rest of the app: some reload the adverts and the draft count or move to the drafts, and a change
 * of tab asks the lists to reload. The dialogs are driven through refs.
 */
import { type ComponentRef, useRef } from 'react';
import { ImageBackground, type ImageSourcePropType, StatusBar, StyleSheet, View } from 'react-native';
import { emit, useEvent } from '@/base/events';
import { images } from '@/base/images';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { BannerView } from '@/components/adverts/BannerView';
import { EmptyList } from '@/components/lists/EmptyList';
import { MedalFloatIaImage } from '@/components/MedalFloatIaImage';
import { useMediaPermission } from '@/components/pictures/useMediaPermission';
import { hasStatus } from '@/components/publications/audit';
import { idOf, type Kind, KINDS, nameOf, openPackage } from '@/components/publications/kinds';
import { PublicationList } from '@/components/publications/PublicationList';
import { BadgeTabBar } from '@/components/tabs/TabBars';
import { TabView } from '@/components/tabs/TabView';
import { getadvertRotateAd } from '@/services/advert';
import { getTotalDrafts } from '@/services/information';
import type { PublicationRow } from '@/services/publication';
import { passes } from '@/shell/access';
import { go } from '@/shell/go';
import type { Dialog } from '@/shell/Overlay';
import { OverTabBar } from '@/shell/OverTabBar';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { useAnswer } from '@/shell/useAnswer';
import { useUser } from '@/shell/user';
import { RowAction } from '../buttons';
import { pickVideo } from '../pickVideo';
import { PublishModal, ReasonModal } from './dialogs';
import { DraftList } from './DraftList';
import { useItemActions } from './useItemActions';

/**
 * The order here is the order of the tabs.
 */
const TAB_KINDS: Kind[] = ['article', 'note', 'course', 'package'];
/**
 * Pages count from 0 and the drafts come after the kinds, so with four kinds this is 4. It stays
 * right when a kind is added, as long as the drafts remain last.
 */
const DRAFTS_TAB = TAB_KINDS.length;
const ADVERT_SPACE = '7';

/**
 * A package opens whatever its status. The others open once approved, and before that a press does
 * nothing. Articles and notes share one page, which receives the work's id as `comboId`.
 */
function open(kind: Kind, row: PublicationRow) {
  if (kind === 'package') return openPackage(row);
  if (!hasStatus(row, 'approved')) return undefined;
  if (kind === 'course') return go.open('PostVideo', { courseId: idOf(row) });
  return go.open('ArticleData', {
    comboId: idOf(row),
    informationName: nameOf(row),
    createTime: row.createTime ?? '',
  });
}

interface CardProps {
  title: string;
  line: string;
  picture: ImageSourcePropType;
  onPress: () => void;
}

/**
 * The right to publish is checked at each press, before `onPress` runs, so neither the sheet nor
 * the recommendations open from a card without it.
 */
const EntryCard = ({ title, line, picture, onPress }: CardProps) => (
  <Touch style={layout.fill} onPress={() => passes('creator') && onPress()}>
    <ImageBackground source={picture} style={styles.card} imageStyle={layout.cover}>
      <Text style={styles.cardTitle}>{title}</Text>
      <Text style={styles.cardLine}>{line}</Text>
    </ImageBackground>
  </Touch>
);

export default function CreationCenter() {
  const userId = useUser('userId');
  const tabs = useRef<ComponentRef<typeof TabView>>(null);
  const publishSheet = useRef<Dialog>(null);
  const reason = useRef<Dialog<[reason: string]>>(null);
  const actions = useItemActions();
  const permission = useMediaPermission('用于在添加、制作、上传、发布视频等场景', '存储空间/照片权限说明');
  const adverts = useAnswer(() => getadvertRotateAd(ADVERT_SPACE), {
    reloadOn: ['ChangeLooks'],
    keepOnError: true,
  });
  // Keyed by the user, so one account's count is not taken for another's, and not requested while
  // nobody is logged in.
  const drafts = useAnswer(getTotalDrafts, {
    key: userId,
    enabled: !!userId,
    reloadOn: ['ChangeLooks'],
    keepOnError: true,
  });
  const banners = adverts.value?.adverts;
  // Without a user there is no TabView and the ref is null; the event then has no effect.
  useEvent('ChangeInitialPage', () => tabs.current?.goToPage(DRAFTS_TAB));

  // The sheet does not wait for the new count. It shows the last known one, or 0, until the answer
  // arrives.
  const showPublishSheet = () => {
    publishSheet.current?.show();
    void drafts.reload();
  };
  // Each step depends on the one before: a refused permission keeps the picker closed, and a
  // cancelled pick or an unsupported file yields undefined, so no form opens. The form itself
  // uploads the video.
  const startCourse = async () => {
    const video = (await permission.request('album')) && (await pickVideo());
    if (video) go.push('NewReleaseCourse', { video });
  };
  const openRecommended = () => go.open('SendRecommended');

  // Builds one tab for a kind. A missing audit reason becomes an empty string, because the dialog
  // takes a string. Rows under review get no actions button, so they can't be changed from here
  // until the review is over.
  const listTab = (kind: Kind) => ({
    label: KINDS[kind].label,
    page: (
      <PublicationList
        kind={kind}
        isDrafts={0}
        onOpen={(row) => open(kind, row)}
        onReason={({ auditReason }) => reason.current?.show(auditReason ?? '')}
        renderActions={(row) =>
          !hasStatus(row, 'inReview') && <RowAction name="更多" onPress={() => actions.show(kind, row)} />
        }
      />
    ),
  });

  const { creation } = images;
  return (
    <View style={styles.page}>
      <StatusBar barStyle="dark-content" />
      <View style={styles.cards}>
        <EntryCard
          title="原创发布"
          line="创作内容赚收益"
          picture={creation.original_card}
          onPress={showPublishSheet}
        />
        <EntryCard
          title="推荐发布"
          line="关注热点获流量"
          picture={creation.recommended_card}
          onPress={openRecommended}
        />
      </View>
      {!!banners?.length && <BannerView banners={banners} top={8} bottom={4} />}
      {/* The tab outlives a login, so the lists start afresh for each user. */}
      {userId ? (
        <TabView
          key={userId}
          ref={tabs}
          fixed
          eager
          Bar={BadgeTabBar}
          tabs={[...TAB_KINDS.map(listTab), { label: '草稿', page: <DraftList /> }]}
          onChange={() => emit('ReloadCourse')}
        />
      ) : (
        <EmptyList />
      )}
      <MedalFloatIaImage page="CreationCenter" />
      <OverTabBar>
        <PublishModal
          ref={publishSheet}
          entries={[
            { label: '发布课程', icon: creation.publish_course, press: () => void startCourse() },
            { label: '发布套餐', icon: creation.publish_package, press: () => go.open('SelectTemplate') },
            { label: '发布笔记', icon: creation.publish_note, press: () => go.open('SendEditNote') },
            { label: '发布文章', icon: creation.publish_article, press: () => go.open('EditArticle') },
          ]}
          tiles={[
            {
              label: `草稿箱(${drafts.value ?? 0})`,
              icon: images.base.icon_drafts,
              // Opens the separate drafts screen; the drafts tab behind the sheet stays as it is.
              press: () => go.open('MyDrafts'),
            },
            { label: '推荐发布', icon: images.curriculum.icon_recommend, press: openRecommended },
          ]}
        />
        <ReasonModal ref={reason} />
        {actions.dialogs}
        {permission.note}
      </OverTabBar>
    </View>
  );
}

/**
 * The page pads itself by the height of the status bar. On a card, `overflow: 'hidden'` is what
 * cuts the background picture to the rounded corners.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: Theme.statusBarHeight, backgroundColor: colors.white },
  cards: { flexDirection: 'row', gap: 9, paddingHorizontal: 15, paddingTop: 8, paddingBottom: 4 },
  card: {
    justifyContent: 'center',
    gap: 4,
    height: px2dp(84),
    paddingLeft: px2dp(14),
    borderRadius: 12,
    overflow: 'hidden',
  },
  cardTitle: { ...Theme.Semibold, fontSize: px2dp(18), color: colors.white },
  cardLine: { fontSize: px2dp(12), color: colors.white },
});
