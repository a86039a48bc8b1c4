/*
 * Shows the team ranking on two boards that share one layout. The chosen entry of `BOARDS`
 * determines the request type, the column heading and the record field that a row prints.
 * `useFilter` holds the choice and supplies a key for `Members`, which loads the pages and swaps
 * the list for an invitation view when the first page is empty.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { Avatar } from '@/components/Avatar';
import { SmallPrint } from '@/components/cells/Row';
import { AutoFlatList } from '@/components/lists/PagedList';
import { PicturePage } from '@/components/PicturePage';
import { getRankingList, RANKING_TYPE, type RankingRecord } from '@/services/userShare';
import { Button } from '@/shell/Button';
import { go } from '@/shell/go';
import { pageOf } from '@/shell/pageOf';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { useFilter } from '@/shell/useFilter';
import { user } from '@/shell/user';
import { emptyIfFirst } from './emptyIfFirst';
import { userKey } from './rows';

/**
 * Everything that differs between the boards belongs in these entries, apart from the coin beside
 * the income heading. `as const` keeps each `field` a literal type, so the compiler can check
 * `member[field]` against `RankingRecord`. The tabs compare entries by identity, so `setBoard`
 * must be given one of these objects and not a copy.
 */
const BOARDS = [
  { type: RANKING_TYPE.income, label: '奖励榜', heading: '累计收益', field: 'accumulatedIncome' },
  { type: RANKING_TYPE.shares, label: '分享榜', heading: '分享数量（次)', field: 'shareCount' },
] as const;
type Board = (typeof BOARDS)[number];

/**
 * Ordered by rank, because the row index picks the medal.
 */
const MEDALS = [images.mine.icon_gold, images.mine.icon_silver, images.mine.icon_copper];

export default function Ranking() {
  // `reloadKey` becomes the React key of `Members`. When it changes, the component is mounted
  // anew, so neither the rows nor the empty flag of one board carries over to the next.
  const [board, setBoard, reloadKey] = useFilter<Board>(BOARDS[0]);
  return (
    <PicturePage
      picture={images.share.ranking_header}
      height={Theme.statusBarHeight + px2dp(216)}
      background={colors.deepBlue}
    >
      <View style={styles.header}>
        <Text role="heading" style={styles.title}>
          团队排行榜
        </Text>
      </View>
      <View style={styles.panel}>
        <View style={layout.row}>
          {BOARDS.map((one) => (
            <Touch
              key={one.type}
              role="tab"
              aria-selected={one === board}
              style={styles.tab}
              onPress={() => setBoard(one)}
            >
              {one === board && <View style={styles.highlight} />}
              <Text style={[styles.label, one === board && styles.current]}>{one.label}</Text>
            </Touch>
          ))}
        </View>
        <Members key={reloadKey} board={board} />
      </View>
    </PicturePage>
  );
}

/**
 * Its state is meant for a single board: `isEmpty` is set by the first page alone and is not reset
 * when the `board` prop changes, so the parent has to supply a new key.
 */
function Members({ board: { type, heading, field } }: { board: Board }) {
  const [isEmpty, setEmpty] = useState(false);
  const fetchPage = async (page: number) => {
    // The user id is read for each page at the time of the request. A failure goes to
    // `emptyIfFirst` with the page number; if that throws, the empty flag below stays untouched.
    const rows = await pageOf(getRankingList(10, page, type, user('userId'))).catch(emptyIfFirst(page, []));
    // Only the first page may decide. A later page without rows just marks the end: with 10
    // members on page 1 and none on page 2, the flag stays false and the rows remain visible.
    if (page === 1) setEmpty(!rows.length);
    return rows;
  };

  // This replaces the headings and the list together. With the list gone nothing here fetches
  // again, so the view stays until `Members` is mounted anew or the user goes back.
  if (isEmpty) {
    return (
      <View style={styles.empty}>
        <Image source={images.share.empty_team} style={styles.emptyPicture} />
        <Text style={styles.emptyText}>团队内暂无成员，快去邀请好友一起赚钱吧！</Text>
        <Button title="去分享" style={styles.button} onPress={go.back} />
      </View>
    );
  }
  // The headings reuse the `row`, `position` and `avatar` styles, so they stand above the matching
  // columns of `Member`. Changing a width or the gap in one place only would shift them apart.
  return (
    <>
      <View style={[styles.row, styles.headings]}>
        <View style={styles.position}>
          <SmallPrint>排名</SmallPrint>
        </View>
        <View style={styles.avatar}>
          <SmallPrint>用户</SmallPrint>
        </View>
        <View style={styles.valueHeading}>
          <SmallPrint>{heading}</SmallPrint>
          {type === RANKING_TYPE.income && <Image source={images.mine.quoricoin} style={styles.coin} />}
        </View>
      </View>
      <AutoFlatList
        style={styles.list}
        fetchData={fetchPage}
        keyExtractor={userKey}
        renderItem={({ item, index }) => <Member member={item} index={index} field={field} />}
      />
    </>
  );
}

/**
 * `MEDALS[index]` is undefined from index 3 on, so index 2 still gets a picture and index 3 shows
 * the number 4. The medal carries the rank as its label, since a picture alone tells a screen
 * reader nothing. A missing nickname gets a substitute in the label of the avatar, whereas the
 * visible name stays blank.
 */
const Member = ({
  member,
  index,
  field,
}: {
  member: RankingRecord;
  index: number;
  field: Board['field'];
}) => (
  <View style={styles.row}>
    <View style={styles.position}>
      {MEDALS[index] ? (
        <Image aria-label={`第${index + 1}名`} source={MEDALS[index]} style={styles.medal} />
      ) : (
        <Text style={styles.number}>{index + 1}</Text>
      )}
    </View>
    <Touch
      aria-label={`${member.userNickName ?? '用户'}的主页`}
      onPress={() => go.open('UserInformation', { userId: member.userId })}
    >
      <Avatar url={member.userHeadImg} size={40} />
    </Touch>
    <Text numberOfLines={1} style={styles.name}>
      {member.userNickName}
    </Text>
    <Text style={styles.value}>{member[field]}</Text>
  </View>
);

/**
 * `avatar` is as wide as the 40-point picture in a row, which centres its heading above it.
 * `highlight` covers 30 to 42 of the 56-point tab and is rendered before the label, so it lies
 * behind the lower part of the text like a marker stroke. In `valueHeading` and `name`, `flex: 1`
 * takes up the remaining width and keeps the values at the right edge.
 */
const styles = StyleSheet.create({
  header: { height: px2dp(216) - 68, paddingTop: px2dp(32), paddingLeft: 25 },
  title: { ...Theme.Semibold, fontSize: px2dp(32), color: colors.white },
  panel: { flex: 1, borderTopLeftRadius: 20, borderTopRightRadius: 20, backgroundColor: colors.white },
  tab: { ...layout.centred, flex: 1, height: 56 },
  highlight: {
    position: 'absolute',
    top: 30,
    width: 60,
    height: 12,
    borderRadius: 6,
    backgroundColor: '#FFE7A0',
  },
  label: { fontSize: 17 },
  current: { ...Theme.Semibold, color: colors.title },
  row: { ...layout.row, gap: 12, height: 60, paddingHorizontal: 20 },
  headings: { height: 30 },
  position: { alignItems: 'center', width: 32 },
  avatar: { alignItems: 'center', width: 40 },
  valueHeading: { ...layout.row, flex: 1, justifyContent: 'flex-end', gap: 3 },
  coin: { width: 14, height: 14 },
  list: { backgroundColor: colors.white },
  medal: { width: 28, height: 34 },
  number: { ...Theme.Medium, fontSize: 16, color: colors.secondary },
  name: { ...Theme.Semibold, flex: 1, fontSize: 15, color: colors.title },
  value: { ...Theme.Medium, fontSize: 16, color: colors.money },
  empty: { alignItems: 'center', gap: 16, paddingTop: 50, paddingHorizontal: 15 },
  emptyPicture: { width: 200, height: 150 },
  emptyText: { fontSize: 14, textAlign: 'center', color: colors.secondary },
  button: { width: 160, marginTop: 8 },
});
