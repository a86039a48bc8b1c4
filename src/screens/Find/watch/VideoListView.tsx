/*
 * Plays one video above its details, and lets another be chosen from the recommendations without
 * opening a new page. The chosen id and the loaded video live together in `useVideo`, and its
 * answer feeds the player, the details, the recommendations and the share sheet. Tapping a
 * recommended row passes its id back to `choose`, which starts the next load while the current
 * video stays on screen. What is drawn below the player takes its id from the loaded video and not
 * from the choice, so the parts change together.
 */
import { useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import type { Code } from '@/base/codes';
import { VIDEO_SHARE_URL } from '@/base/config';
import { images } from '@/base/images';
import { colors, layout, Theme } from '@/base/theme';
import { Author, Avatar } from '@/components/Avatar';
import { CoverRow } from '@/components/Cover';
import { defaultVideoHeight, useFullScreen } from '@/components/player/useFullScreen';
import { isSystemIOS, SimpleVideoPlayer, statusBarHeight } from '@/components/player/VideoPlayer';
import { Share, type Sharing } from '@/components/sharing/Share';
import { useCollect } from '@/components/useCollect';
import { useAwake } from '@/platform/keepAwake';
import { postCommentList } from '@/services/comment';
import { getInformationDetails, getRecommendListPage, type InformationDetails } from '@/services/information';
import { Answered } from '@/shell/Answered';
import { go, useClose, useParams } from '@/shell/go';
import { mapData } from '@/shell/mapData';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { errorOf, useAnswer } from '@/shell/useAnswer';
import { useFilter } from '@/shell/useFilter';
import { useToast } from '@/shell/useToast';

/**
 * Carries the id that the details were requested with, so that comments, collecting and
 * recommendations keep to the video on screen while another one loads.
 */
type Video = InformationDetails & { id: Code };

/** The current video. A newly chosen one replaces it only once it has loaded. */
function useVideo(initialId: Code) {
  // The third value changes with each choice, even of the same id, and is 0 until the first one.
  const [id, choose, choiceCount] = useFilter(initialId);
  // The id is added as the answer arrives. Reading the chosen id separately would pair the old
  // video's details with the new id during a load.
  const answer = useAnswer(() => mapData(getInformationDetails(id), (video): Video => ({ ...video, id })), {
    key: choiceCount,
    // The heading, the collect action and the share link all need the name, so details without one
    // don't count as a video.
    requires: (video) => video.informationName,
    reloadOn: ['NewsRefresh'],
    keepOnError: true,
    keepPrevious: true,
  });
  // The failure view reports the first video; a later one leaves the previous on screen.
  useToast(choiceCount > 0 ? errorOf(answer) : undefined);
  // The choice itself stays in here; callers learn the id from the loaded video.
  return { answer, choose };
}

/** The web page that a share opens, for people without the app. */
function linkTo({ id, informationName, picUrlList }: Video) {
  // Just the last path segment of the first picture is sent: 'img/2/a.jpg' gives 'a.jpg', and a
  // video without pictures gives an empty text.
  const values = {
    title: informationName,
    thumbImageUrl: picUrlList?.[0]?.split('/').at(-1) ?? '',
    comboId: String(id),
  };
  // Encoding keeps a title from breaking up the query: 'A&B' becomes 'title=A%26B'.
  const query = Object.entries(values).map(([key, value]) => `${key}=${encodeURIComponent(value)}`);
  return `${VIDEO_SHARE_URL}?${query.join('&')}`;
}

interface AboutProps {
  video: Video;
  onShare: () => void;
}

/** The title, author, actions and fold-out intro. */
function About({ video, onShare }: AboutProps) {
  // The collect action, the comment count and the comments page all work from this one id.
  const { id, informationName: name } = video;
  // Nothing here resets the fold when the `video` prop changes to another one.
  const [isOpen, setOpen] = useState(false);
  const { collected, toggle } = useCollect({ kind: 'video', id, name, collected: video.isCollect });
  // Loaded for the count alone. Until it arrives, the button shows the `commentCount` that came
  // with the video.
  const comments = useAnswer(() => postCommentList({ commentType: 4, objId: id }), {
    key: id,
    keepOnError: true,
  });
  // The comments page gets the same type and id as the count request, so both speak of the same
  // comments.
  const openComments = () =>
    go.open('ContentListView', {
      courseName: name,
      objId: id,
      commentType: 4,
      // Handed to the comments page so that it can bring the count here up to date.
      callBack: () => void comments.reload(),
    });

  return (
    <>
      <Touch
        noFeedback
        aria-label={isOpen ? '收起简介' : '展开简介'}
        style={styles.head}
        onPress={() => setOpen(!isOpen)}
      >
        <Text role="heading" style={styles.name}>
          {name}
        </Text>
        <Image source={isOpen ? images.base.icon_up : images.base.icon_down} style={styles.fold} />
      </Touch>
      <View style={styles.author}>
        <Avatar url={video.offerPicUrl} size={30} />
        <Text numberOfLines={1} style={styles.authorName}>
          {video.offerUserName}
        </Text>
        <Touch aria-label={collected ? '取消收藏' : '收藏'} style={styles.action} onPress={toggle}>
          <Image
            source={collected ? images.video.icon_collect_h : images.video.icon_collect}
            style={styles.icon}
          />
        </Touch>
        <Touch aria-label="评论" style={styles.action} onPress={openComments}>
          <Image source={images.base.icon_comment} style={styles.icon} />
          <Text style={styles.count}>{comments.value?.count ?? video.commentCount}</Text>
        </Touch>
        <Touch aria-label="分享" style={styles.action} onPress={onShare}>
          <Image source={images.video.icon_share} style={styles.icon} />
        </Touch>
      </View>
      {isOpen && (
        <View style={styles.intro}>
          <View style={styles.introHead}>
            <Text>视频简介</Text>
            <Text style={styles.time}>{video.createTime}</Text>
          </View>
          <Text style={styles.content}>{video.content}</Text>
        </View>
      )}
    </>
  );
}

interface RecommendedProps {
  /** The current video. */
  id: Code;
  /**
   * Receives a row's `informationId`, which becomes the next video's id.
   */
  onChoose: (id: Code) => void;
}

function Recommended({ id, onChoose }: RecommendedProps) {
  // Keyed by the video on screen, so the list is asked for again once a chosen video has loaded,
  // not at the tap. The previous rows stay until the new ones are there.
  const { value: rows } = useAnswer(() => getRecommendListPage(4, id), {
    key: id,
    fallback: [],
    keepPrevious: true,
  });
  // The optional call covers an answer without rows, which draws nothing.
  return rows?.map((row) => (
    <Touch noFeedback key={row.informationId} style={styles.row} onPress={() => onChoose(row.informationId)}>
      <CoverRow url={row.picUrlList?.[0]} mark="play" style={styles.cover} title={row.informationName}>
        <Author of={row}>，{row.watchCount ?? 0}阅读</Author>
      </CoverRow>
    </Touch>
  ));
}

/**
 * Keeps the player outside the scroll view, so that it stays in place while the details and
 * recommendations scroll beneath it.
 */
export default function VideoListView() {
  const { comboId } = useParams<'VideoListView'>();
  const { answer, choose } = useVideo(comboId);
  // The size of the whole page goes to this hook through `onLayout`, and the hook's `player` props
  // go to the video. In full screen the strip behind the status bar is left out.
  const { isFullScreen, onLayout, player } = useFullScreen();
  // Empty until a video has loaded, because the share sheet is mounted with the video. That is why
  // showing it goes through an optional call.
  const share = useRef<Sharing>(null);
  const close = useClose();
  useAwake();

  // Undefined until the first video loads. With `keepPrevious` it then holds the last loaded one,
  // so the player isn't swapped for the black box at every choice.
  const video = answer.value;
  // Before there is a video, a black box of the default player height takes its place. It has a
  // back button of its own, since the one in the player isn't there yet. The failure view appears
  // below it, through `Answered`.
  return (
    <View style={styles.page} onLayout={onLayout}>
      {!isFullScreen && <View style={styles.statusBar} />}
      {video ? (
        <SimpleVideoPlayer
          {...player}
          videoURL={video.videoUrl ?? ''}
          poster={video.picUrlList?.[0]}
          onTapBackButton={close}
        />
      ) : (
        <View style={styles.empty}>
          <Touch aria-label="返回" style={styles.back} onPress={close}>
            <Image source={images.base.white_back} style={styles.icon} />
          </Touch>
        </View>
      )}
      <Answered answer={answer}>
        {(shown) => (
          <ScrollView style={layout.fill} contentContainerStyle={styles.below}>
            <About video={shown} onShare={() => share.current?.show()} />
            <Recommended id={shown.id} onChoose={choose} />
          </ScrollView>
        )}
      </Answered>
      {video && (
        <Share
          ref={share}
          subject={{
            kind: 'video',
            id: video.id,
            title: video.informationName,
            description: video.content ?? '',
            cover: video.picUrlList?.[0] ?? '',
            link: linkTo(video),
          }}
        />
      )}
    </View>
  );
}

/**
 * `empty` uses the player's default height, so that the content below doesn't jump when the video
 * replaces it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  statusBar: { height: isSystemIOS ? statusBarHeight : Theme.statusBarHeight },
  below: { paddingBottom: Theme.bottomBarHeight },
  empty: { height: defaultVideoHeight, backgroundColor: 'black' },
  back: { ...layout.centred, position: 'absolute', top: 20, left: 20, width: 44, height: 44 },
  icon: { width: 24, height: 24 },
  head: { ...layout.row, gap: 10, paddingTop: 14, paddingHorizontal: 15 },
  name: { flex: 1, fontSize: 16, lineHeight: 23, color: '#737373' },
  fold: { width: 14, height: 14 },
  author: { ...layout.row, paddingVertical: 8, paddingLeft: 15, paddingRight: 5 },
  authorName: { flex: 1, marginLeft: 8, fontSize: 14, color: colors.title },
  action: { ...layout.row, gap: 4, height: 44, paddingHorizontal: 10 },
  count: { fontSize: 12, color: colors.secondary },
  intro: {
    gap: 8,
    marginHorizontal: 15,
    marginBottom: 10,
    padding: 12,
    borderRadius: 6,
    backgroundColor: '#F7F7F7',
  },
  introHead: { ...layout.row, justifyContent: 'space-between' },
  time: { fontSize: 12, color: colors.secondary },
  content: { fontSize: 14, lineHeight: 22 },
  row: { paddingVertical: 8, paddingHorizontal: 15 },
  cover: { width: 106, height: 60 },
});
