/*
 * Draws a course's title, a row of actions and a strip of cards for the packages it is in. It
 * holds no state of its own: sharing goes back to the page through onShare, while other actions
 * open screens through go. The page's media is passed on to the collect and quiz actions, so they
 * work on the same player that the page shows.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Code } from '@/base/codes';
import { images } from '@/base/images';
import { colors, layout, Theme } from '@/base/theme';
import { Author } from '@/components/Avatar';
import { priceFor } from '@/components/cells/cards';
import { Cover, GoodsTag } from '@/components/Cover';
import type { Media } from '@/components/player/useMedia';
import { Price } from '@/components/Price';
import type { Combo } from '@/services/combo';
import type { CourseDetail } from '@/services/course';
import { go } from '@/shell/go';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { useUser } from '@/shell/user';
import { Action, Actions, CollectAction, CourseTitle, Divider } from '../parts/CourseInfo';
import { openQuiz } from '../parts/openQuiz';
import { hasQuiz, originText } from '../parts/useCourse';

export type ContainingPackage = Combo & { courseNum?: Code };

/**
 * The price depends on the user's level, so the card reads it from the user store. The id of the
 * open course goes along to PackageDetail with that of the package.
 */
function PackageCard({ item, courseId }: { item: ContainingPackage; courseId: Code }) {
  const userLevel = useUser('userLevel');
  return (
    <Touch style={styles.card} onPress={() => go.open('PackageDetail', { comboId: item.comboId, courseId })}>
      <Cover url={item.picUrlList?.[0]} mark="play" style={styles.cover}>
        <GoodsTag kind="package" />
      </Cover>
      <View style={styles.beside}>
        <Text numberOfLines={1} style={styles.name}>
          {item.comboName}
        </Text>
        <Author of={item} size={18} />
        <View style={styles.footer}>
          <Text style={styles.count}>共{item.courseNum ?? 0}节</Text>
          <Price size={16}>{priceFor(item, userLevel)}</Price>
        </View>
      </View>
    </Touch>
  );
}

interface Props {
  course: CourseDetail;
  /**
   * While this is undefined the strip is empty but keeps its height of 128, so the tabs below
   * don't jump when the cards arrive.
   */
  packages?: ContainingPackage[];
  /**
   * Lets the collect action pause the video before it leads to the login.
   */
  media: Media;
  onShare: () => void;
}

/** What scrolls away above the tabs: the title, the actions and the packages that contain the course. */
export function CourseHeader({ course, packages, media, onShare }: Props) {
  // Counts that are missing show as 0. The vote button depends on activUrl alone, so activId needs
  // a fallback for a course that has the one without the other.
  const { courseId, courseName, watchCount, createTime, shareCount, activId = '', activUrl } = course;
  return (
    <>
      <CourseTitle
        name={courseName}
        facts={`${watchCount ?? 0}次观看 | ${originText(course)} | ${createTime ?? ''}`}
      />
      <Actions>
        <Action
          icon={images.video.icon_share}
          name="分享"
          label={String(shareCount ?? 0)}
          onPress={onShare}
        />
        <CollectAction course={course} beforeLogin={media.pauseVideo} />
        <Action
          icon={images.video.icon_note}
          label="笔记"
          onPress={() => go.open('MyNote', { goodsId: courseId, goodsType: '1', courseName })}
        />
        {hasQuiz(course) && (
          <Action icon={images.video.icon_measure} label="测一测" onPress={() => openQuiz(courseId, media)} />
        )}
        {!!activUrl && (
          <Action
            icon={images.video.icon_vote}
            label="投票"
            onPress={() => go.open('ActivityCenterDetail', { activId, styleUrl: activUrl })}
          />
        )}
      </Actions>
      <Divider />
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
        contentContainerStyle={styles.cards}
      >
        {packages?.map((item) => (
          <PackageCard key={item.comboId} item={item} courseId={courseId} />
        ))}
      </ScrollView>
      <Divider />
    </>
  );
}

/**
 * A card is 290 wide with 10 of padding on each side, which leaves 270. The cover takes 124 and
 * the gap 10, so the text beside it gets 136. With the cover's 78 and the padding, a card is at
 * least 98 high and fits the strip's 128.
 */
const styles = StyleSheet.create({
  strip: { height: 128 },
  cards: { alignItems: 'center', gap: 10, paddingHorizontal: 15 },
  card: {
    flexDirection: 'row',
    gap: 10,
    width: 290,
    padding: 10,
    borderRadius: 6,
    backgroundColor: colors.ground,
  },
  cover: { width: 124, height: 78 },
  beside: { flex: 1, justifyContent: 'space-between' },
  name: { ...Theme.Semibold, fontSize: 14, color: colors.title },
  footer: { ...layout.row, justifyContent: 'space-between' },
  count: { fontSize: 12, color: colors.secondary },
});
