/*
 * Shows the hub for earning by sharing: earned coins, the friend count, the top of the income
 * ranking and the ways to invite. Three independent requests feed it, so one can fail while the
 * others still show their figures. Failures are gathered into a single retry row. The child
 * components only display what they are given and open other screens.
 */
import { Image, StyleSheet, View } from 'react-native';
import type { Code } from '@/base/codes';
import { images } from '@/base/images';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { Avatar } from '@/components/Avatar';
import { BarLink } from '@/components/BarLink';
import { Row, SmallPrint } from '@/components/cells/Row';
import { MedalFloatIaImage } from '@/components/MedalFloatIaImage';
import { PicturePage } from '@/components/PicturePage';
import { RetryRow } from '@/components/RetryRow';
import { useInvitation } from '@/components/sharing/useInvitation';
import { ACCOUNT_TYPE, getAccountByType } from '@/services/userAccount';
import {
  getDistributorListPage,
  getRankingList,
  RANKING_TYPE,
  type RankingRecord,
} from '@/services/userShare';
import { Button } from '@/shell/Button';
import { go } from '@/shell/go';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { errorOf, useAnswer } from '@/shell/useAnswer';
import { useUser } from '@/shell/user';

/**
 * Read once when the module loads, since the table below needs the icons before any render.
 */
const { icon_givecourse, icon_shareactivy, icon_sharesee, icon_invite } = images.mine;

/**
 * One row is drawn per entry, in this order. The title doubles as the React key, so two entries
 * must not share one. Each `open` is wrapped in a function so that navigation happens on the
 * press, not while the table is being built.
 */
const WAYS_TO_INVITE = [
  {
    title: '赠送课程',
    line: '购买套餐并赠送好友',
    icon: icon_givecourse,
    open: () => go.open('SharingCourses'),
  },
  {
    title: '分享活动',
    line: '查看热门活动并分享给好友',
    icon: icon_shareactivy,
    open: () => go.open('ActivityCenter'),
  },
  { title: '分享看点', line: '查看热门看点并分享给好友', icon: icon_sharesee, open: () => go.resetToTabs(0) },
  {
    title: '邀请好友',
    line: '分享邀请链接给好友',
    icon: icon_invite,
    open: () => go.open('NewFriendDetails'),
  },
];

/**
 * Missing data and failed data look different on purpose: with no error, a null sum or total reads
 * "0", while an error reads "--". A user can thus tell an empty account from one that couldn't be
 * loaded.
 */
export default function ShareMoney() {
  // The hook supplies both the opener, used by the bar link, and the dialog element, which has to
  // stay rendered in the footer for the opener to have something to show.
  const invitation = useInvitation();
  const userId = useUser('userId');
  // All three answers are keyed by the user's id, so they belong to one account. Keep the key on
  // any request added here.
  const income = useAnswer(() => getAccountByType(ACCOUNT_TYPE.earnedCoins), { key: userId });
  const friends = useAnswer(() => getDistributorListPage(5, 1, true), { key: userId });
  // Asks for the first 4 rows by income. The rows reach the team card only when the friends answer
  // has a value too; otherwise the card gets an empty array and shows its replacement text.
  const ranking = useAnswer(() => getRankingList(4, 1, RANKING_TYPE.income, userId), { key: userId });
  // Keeps the answers themselves, not their messages, because the retry needs each `reload`. If
  // income and ranking fail, the row shows income's message, as the first in the array, and a
  // press reloads both but leaves the friends answer alone.
  const failed = [income, friends, ranking].filter(errorOf);
  return (
    <PicturePage
      scrolls
      picture={images.share.hub_header}
      height={Theme.statusBarHeight + 216}
      title="分享赚钱"
      right={<BarLink color={colors.white} title="邀请码" onPress={invitation.open} />}
      footer={
        <>
          <MedalFloatIaImage page="ShareMoney" />
          {invitation.dialog}
        </>
      }
    >
      <Income amount={errorOf(income) ? '--' : String(income.value?.amountSum ?? '0')} />
      <Team
        count={errorOf(friends) ? '--' : (friends.value?.total ?? '0')}
        leaders={(friends.value && ranking.value?.rows) ?? []}
        nobody={failed.length ? '--' : '暂无成员'}
      />
      {failed[0] && (
        <RetryRow
          message={errorOf(failed[0]) ?? ''}
          style={[styles.card, styles.failure]}
          onRetry={() => Promise.all(failed.map(({ reload }) => reload()))}
        />
      )}
      <View style={styles.card}>
        <View style={styles.heading}>
          <Text style={styles.headingText}>邀请方式</Text>
          <SmallPrint>与好友绑定关系，好友购课您赚钱</SmallPrint>
        </View>
        {WAYS_TO_INVITE.map(({ title, line, icon, open }) => (
          <Row
            key={title}
            leading={<Image source={icon} style={styles.icon} />}
            title={title}
            subtitle={line}
          >
            <Button title="去使用" size="small" onPress={open} />
          </Row>
        ))}
      </View>
    </PicturePage>
  );
}

/**
 * Takes a string because the length picks the font: "1234.56" has 7 characters and keeps the large
 * size, "12345.67" has 8 and gets the smaller one. The text is also held to one line and may
 * shrink, so the link beside it keeps its place.
 */
function Income({ amount }: { amount: string }) {
  return (
    <View style={styles.income}>
      <View style={layout.fill}>
        <Text style={styles.white}>我的收益</Text>
        <View style={styles.amountLine}>
          <Image source={images.mine.quoricoin} style={styles.coin} />
          <Text numberOfLines={1} style={[styles.amount, amount.length > 7 && styles.longAmount]}>
            {amount}
          </Text>
          <Touch hitSlop={12} onPress={() => go.open('IncomeDetail')}>
            <Text style={styles.white}>明细</Text>
          </Touch>
        </View>
      </View>
      <Button
        title="提现"
        variant="outline"
        size="small"
        color={colors.white}
        style={styles.withdraw}
        onPress={() => go.open('NewBalance')}
      />
    </View>
  );
}

/**
 * Both halves of the card get finished values; choosing between "0", "--" and real data is the
 * parent's job.
 */
interface TeamProps {
  count: Code;
  leaders: RankingRecord[];
  /** In place of missing leaders. */
  nobody: string;
}

/**
 * The left half always opens the friends list. The right half opens the ranking only when there
 * are leaders; with none, `onPress` is undefined and the replacement text takes the place of the
 * avatars.
 */
function Team({ count, leaders, nobody }: TeamProps) {
  return (
    <View style={[styles.card, styles.team]}>
      <Touch style={styles.half} onPress={() => go.open('FriendsList')}>
        <Text style={styles.count}>{count}</Text>
        <SmallPrint>赚钱好友</SmallPrint>
      </Touch>
      <View style={styles.divider} />
      <Touch style={styles.half} onPress={leaders.length ? () => go.open('Ranking') : undefined}>
        {leaders.length ? (
          <View style={layout.row}>
            {leaders.map((leader) => (
              <View key={leader.userId} style={styles.leader}>
                <Avatar url={leader.userHeadImg} size={30} />
              </View>
            ))}
            <Image source={images.share.more_members} style={styles.more} />
          </View>
        ) : (
          <Text style={[styles.count, styles.nobody]}>{nobody}</Text>
        )}
        <SmallPrint>排行榜</SmallPrint>
      </Touch>
    </View>
  );
}

/**
 * The overlapping avatars depend on matching numbers. A 30 avatar with a 2 border on both sides is
 * 34 wide, hence the radius of 17 and the 34 square for the closing image. A right margin of -15
 * leaves 19 of each avatar showing before the next one covers it.
 */
const styles = StyleSheet.create({
  income: {
    ...layout.row,
    alignItems: 'flex-end',
    gap: 12,
    height: 124,
    paddingBottom: 22,
    paddingHorizontal: 25,
  },
  white: { fontSize: 14, color: colors.white },
  amountLine: { ...layout.row, gap: 8, marginTop: 6 },
  coin: { width: 24, height: 24 },
  amount: { ...Theme.Semibold, flexShrink: 1, fontSize: px2dp(30), lineHeight: 40, color: colors.white },
  longAmount: { fontSize: px2dp(20) },
  withdraw: { width: 68, marginBottom: 6 },
  card: {
    marginHorizontal: 15,
    marginBottom: 12,
    paddingBottom: 10,
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  failure: { paddingHorizontal: 15, paddingTop: 10 },
  team: { ...layout.row, height: 96, paddingBottom: 0 },
  half: { ...layout.centred, flex: 1, gap: 6 },
  divider: { width: 1, height: 36, backgroundColor: colors.line },
  count: { ...Theme.Semibold, fontSize: 26, lineHeight: 34, color: colors.title },
  nobody: { fontSize: 16 },
  leader: { marginRight: -15, borderWidth: 2, borderColor: colors.white, borderRadius: 17 },
  more: { width: 34, height: 34 },
  heading: { gap: 4, padding: 20, paddingBottom: 6 },
  headingText: { ...Theme.Semibold, fontSize: 18, color: colors.title },
  icon: { width: 42, height: 42, borderRadius: 21 },
});
