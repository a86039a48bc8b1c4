/*
 * Shows two course lists one above the other: those watched recently and a batch of suggestions
 * mixed with adverts. The history's request and its full page come from the parent through Props,
 * while the suggestions are fetched here. Taps on courses, on the browse link and on the button
 * for a new batch are reported to onAction first and then carried out, so the parent can record
 * them without knowing what they do.
 */
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout } from '@/base/theme';
import { isAdvert, useHideAdverts } from '@/components/adverts/useHideAdverts';
import { LatelyCell } from '@/components/cells/collected';
import { SectionHead } from '@/components/cells/SectionHead';
import { VideoCell1 } from '@/components/cells/tiles';
import type { Mixed } from '@/services/advert';
import { type Course, getInterestedList } from '@/services/course';
import type { Answer, Page } from '@/services/request';
import { openAdvert, openContent } from '@/shell/content';
import { toast } from '@/shell/feedback';
import { go } from '@/shell/go';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { errorOf, useAnswer } from '@/shell/useAnswer';
import { useUser } from '@/shell/user';

/**
 * The parent maps each of these to an event name, so a new action needs an entry there too.
 */
export type FeedAction = 'browse' | 'history' | 'recommendation' | 'nextBatch';

interface Props {
  fetchHistory: () => Promise<Answer<Page<Course>>>;
  openHistory: () => void;
  /** Called before a tap takes effect, for analytics. */
  onAction?: (action: FeedAction) => void;
}

export const CourseFeed = (props: Props) => (
  <View style={styles.feed}>
    <RecentlyWatched {...props} />
    <Recommendations onAction={props.onAction} />
  </View>
);

function RecentlyWatched({ fetchHistory, openHistory, onAction }: Props) {
  // Without a user id the history is not requested; the heading stays.
  const enabled = Boolean(useUser('userId'));
  // rows has three states, drawn differently below: undefined shows neither list nor hint, an
  // empty array shows the hint with a link to browse, and a filled one shows the strip.
  const rows = useAnswer(fetchHistory, { enabled, reloadOn: ['ChangeLooks'], keepOnError: true }).value?.rows;
  const browse = () => {
    onAction?.('browse');
    go.tab('Find');
  };
  const watch = ({ courseId }: Course) => {
    onAction?.('history');
    openContent('course', courseId);
  };
  // The heading opens the history in each state, but its "more" mark appears only when there are
  // rows.
  return (
    <>
      <Touch role="link" onPress={openHistory}>
        <SectionHead title="最近观看" more={rows?.length ? openHistory : undefined} />
      </Touch>
      {rows?.length === 0 && (
        <View style={styles.empty}>
          <Text style={styles.secondary}>还没有看过任何视频哦</Text>
          <Touch hitSlop={10} onPress={browse}>
            <Text style={styles.link}>去看看</Text>
          </Touch>
        </View>
      )}
      {!!rows?.length && (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
          {rows.map((course) => (
            <LatelyCell key={course.courseId} item={course} onPress={watch} />
          ))}
        </ScrollView>
      )}
    </>
  );
}

/**
 * One shared array, so useHideAdverts receives the same reference on each render without an
 * answer. A literal [] would be a new value every time.
 */
const NO_ROWS: Mixed<Course>[] = [];

function Recommendations({ onAction }: Pick<Props, 'onAction'>) {
  const batch = useAnswer(() => getInterestedList(10, 1, false), { keepOnError: true });
  // The grid draws from shown, not from the batch itself, so an advert hidden by the user leaves
  // at once without a new request.
  const { shown, hide } = useHideAdverts(batch.value?.rows ?? NO_ROWS, 6);
  const open = (item: Mixed<Course>) => {
    onAction?.('recommendation');
    // The check also narrows the type: past it the item is a course and has a courseId.
    if (isAdvert(item)) openAdvert(item);
    else openContent('course', item.courseId);
  };
  const nextBatch = async () => {
    onAction?.('nextBatch');
    // Reads the answer that reload returns, since batch still belongs to the render in which the
    // button was tapped. Failure becomes a toast.
    const problem = errorOf(await batch.reload());
    if (problem) toast(problem);
  };
  // Adverts and courses have separate ids that may be equal, so advert keys carry a prefix: advert
  // 7 is "advert 7" and course 7 is 7. The hide callback does nothing for a course.
  return (
    <>
      <SectionHead title="可能感兴趣的课程" />
      <View style={styles.grid}>
        {shown.map((item, index) => (
          <VideoCell1
            key={isAdvert(item) ? `advert ${item.advertId}` : item.courseId}
            item={item}
            index={index}
            onPress={open}
            hiddenBtn={() => isAdvert(item) && hide(item)}
          />
        ))}
      </View>
      <Touch style={styles.nextBatch} onPress={() => void nextBatch()}>
        <Image source={images.curriculum.reload} style={styles.icon} />
        <Text>换一批</Text>
      </Touch>
    </>
  );
}

const styles = StyleSheet.create({
  feed: { marginTop: 12, borderTopLeftRadius: 16, borderTopRightRadius: 16, backgroundColor: colors.white },
  empty: { alignItems: 'center', gap: 8, paddingVertical: 14 },
  secondary: { color: colors.secondary },
  link: { color: colors.blue },
  strip: { gap: 10, paddingHorizontal: 15, paddingBottom: 5 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingLeft: 15 },
  nextBatch: {
    ...layout.row,
    justifyContent: 'center',
    gap: 6,
    height: 50,
    marginHorizontal: 15,
    borderTopWidth: 1,
    borderTopColor: colors.line,
  },
  icon: { width: 16, height: 16 },
});
