/*
 * Shows one article's statistics: a header filled from the route's parameters and, below it, four
 * tabs of reader activity. The counts are fetched first, since each tab's label carries its
 * number; `tabsOf` then pairs each count with a paged list that does its own fetching. Three of
 * the lists share one row layout, and comments have their own.
 */
import { Image, StyleSheet, View } from 'react-native';
import type { Code } from '@/base/codes';
import { images } from '@/base/images';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { Avatar } from '@/components/Avatar';
import { ContentCell } from '@/components/comments/ContentCell';
import { ServiceList, type ServiceListProps } from '@/components/lists/ServiceList';
import { NavBar } from '@/components/NavBar';
import { BadgeTabBar } from '@/components/tabs/TabBars';
import { TabView } from '@/components/tabs/TabView';
import type { ArticleCounts, Reader } from '@/services/articles';
import { getCollectInforListPage } from '@/services/collect';
import { getListPageComment } from '@/services/comment';
import { getAboutRecordCount } from '@/services/information';
import { getUserAnswerRecords } from '@/services/userAnswer';
import { getShareRecordListPage } from '@/services/userShare';
import { Answered } from '@/shell/Answered';
import { go, useParams } from '@/shell/go';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { useAnswer } from '@/shell/useAnswer';

const ARTICLE_COMMENTS = 3;

/**
 * Serves the tabs for collecting, sharing and answering. The score is compared with null so that a
 * score of 0 still shows as 0分; a plain truth test would leave a bare 0 outside `Text`, which
 * React Native rejects. An empty name falls back to 匿名用户.
 */
const readerCell = ({ headUrl, userName, createTime, score }: Reader) => (
  <View style={styles.reader}>
    <Avatar url={headUrl} size={30} />
    <View style={layout.fill}>
      <Text numberOfLines={1} style={styles.name}>
        {userName || '匿名用户'}
      </Text>
      <Text style={styles.time}>{createTime}</Text>
    </View>
    {score != null && <Text style={styles.score}>{score}分</Text>}
  </View>
);

/**
 * `Row` makes the `fetch` and `cell` of one list agree on their row type, while the results of
 * different tabs fit in one array. The comma after it keeps the parser from reading a JSX tag. A
 * null count shows as zero, so `tab('收藏', null, …)` is labelled 收藏(0).
 */
const tab = <Row,>(name: string, count: Code | null, { fetch, cell }: ServiceListProps<Row>) => ({
  label: `${name}(${count ?? 0})`,
  page: <ServiceList fetch={fetch} cell={cell} style={styles.list} />,
});

/**
 * The services take their arguments in different orders: comments and shares want the 10 and the
 * page before the id, the other two want the id first. Check the order when copying a line from
 * one tab to another.
 */
const tabsOf = (id: Code, counts: ArticleCounts) => [
  tab('评论', counts.commentCount, {
    fetch: (page) => getListPageComment(10, page, id, ARTICLE_COMMENTS),
    cell: (thread) => (
      <View style={styles.comment}>
        <ContentCell item={thread} type="纯展示" />
      </View>
    ),
  }),
  tab('收藏', counts.collectCount, {
    fetch: (page) => getCollectInforListPage(id, 10, page),
    cell: readerCell,
  }),
  tab('转发', counts.shareCount, { fetch: (page) => getShareRecordListPage(10, page, id), cell: readerCell }),
  tab('答题', counts.answerCount, { fetch: (page) => getUserAnswerRecords(id, 10, page), cell: readerCell }),
];

/** Who has commented on, collected, shared and answered one of the creator's articles. */
export default function ArticleData() {
  const { comboId, informationName, createTime } = useParams<'ArticleData'>();
  // Only the panel waits for this answer; the title, the date and the link to the full text come
  // from the route and show at once. Once the tabs exist, a list that fails to load leaves the
  // others usable.
  const counts = useAnswer(() => getAboutRecordCount(comboId), { key: comboId });
  return (
    <View style={layout.fill}>
      <View style={styles.header}>
        <Image source={images.articles.statistics_bg} style={layout.cover} />
        <NavBar whiteBack color="transparent" leftIcon={images.base.white_back} />
        <View style={styles.titleRow}>
          <Text role="heading" numberOfLines={2} style={styles.title}>
            {informationName}
          </Text>
          <Touch style={styles.whole} onPress={() => go.open('ArticleDetail', { comboId })}>
            <Text style={styles.wholeLabel}>全文</Text>
            <Image source={images.articles.forward_white} style={styles.arrow} />
          </Touch>
        </View>
        {!!createTime && <Text style={styles.published}>发表时间 {createTime}</Text>}
      </View>
      <View style={styles.panel}>
        <Answered answer={counts}>
          {(value) => <TabView Bar={BadgeTabBar} tabs={tabsOf(comboId, value)} />}
        </Answered>
      </View>
    </View>
  );
}

/**
 * The panel's margin of -20 draws it over the header, whose bottom padding of 40 leaves 20 visible
 * below the text. Its `overflow` clips the lists to the rounded corners.
 */
const styles = StyleSheet.create({
  header: { paddingBottom: 40, backgroundColor: '#515C71' },
  titleRow: { ...layout.row, gap: 15, marginTop: 6, marginHorizontal: px2dp(15) },
  title: { ...Theme.Semibold, flex: 1, fontSize: 19, lineHeight: 27, color: colors.white },
  whole: {
    ...layout.row,
    gap: 2,
    height: 28,
    paddingLeft: 15,
    borderLeftWidth: 1,
    borderLeftColor: '#FFFFFF4D',
  },
  wholeLabel: { fontSize: 14, color: colors.white },
  arrow: { width: 14, height: 14 },
  published: { marginTop: 10, marginHorizontal: px2dp(15), fontSize: 12, color: '#CFD5DF' },
  panel: {
    flex: 1,
    marginTop: -20,
    paddingTop: 4,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: colors.white,
    overflow: 'hidden',
  },
  list: { backgroundColor: colors.white },
  comment: { marginHorizontal: 15 },
  reader: {
    ...layout.row,
    gap: 10,
    height: 62,
    marginHorizontal: 15,
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
  },
  name: { ...Theme.Semibold, fontSize: 14, color: colors.title },
  time: { marginTop: 3, fontSize: 11, color: colors.secondary },
  score: { ...Theme.Semibold, fontSize: 16, color: colors.deepBlue },
});
