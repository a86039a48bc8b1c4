/*
 * Shows gifted courses in two tabs, those bought to give away and those received, below a summary
 * of invited friends. Each tab has its own answer, and a press on the tab reloads it. Claiming a
 * gift emits `giftsChanged`, which the lists and the friend summary listen for, so no list is
 * edited by hand after a claim.
 */
import { useState } from 'react';
import { Image, ImageBackground, StyleSheet, View } from 'react-native';
import { sameCode } from '@/base/codes';
import { emit } from '@/base/events';
import { images } from '@/base/images';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { Arrow } from '@/components/Arrow';
import { Avatar } from '@/components/Avatar';
import { SmallPrint } from '@/components/cells/Row';
import { Cover } from '@/components/Cover';
import { BottomBar } from '@/components/forms/BottomBar';
import { EmptyList } from '@/components/lists/EmptyList';
import { PicturePage } from '@/components/PicturePage';
import { useGiving } from '@/components/sharing/useGiving';
import { track } from '@/platform/analytics';
import {
  getGiveGain,
  getMyGivePcListPage,
  getMyObtainListPage,
  type GiftStockRecord,
  GIVE_TYPE,
} from '@/services/give';
import { getDistributorListPage } from '@/services/userShare';
import { Answered } from '@/shell/Answered';
import { Button } from '@/shell/Button';
import { toast } from '@/shell/feedback';
import { go, useParams } from '@/shell/go';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { useAnswer } from '@/shell/useAnswer';
import { useSubmit } from '@/shell/useSubmit';
import { nameOf } from '../distribution/rows';
import { GiveButton, hasCopies } from './GiveButton';

/**
 * Shared by the three answers on this screen. `as const` keeps the event name a literal type
 * instead of widening it to `string`. The same event is emitted when a gift is sent to a phone
 * contact, so that refreshes this screen as well.
 */
const RELOAD = { reloadOn: ['giftsChanged' as const], keepOnError: true };

const announceClaim = () => emit('giftsChanged');

/**
 * The visit is tracked before navigation starts.
 */
function openPackages() {
  track('mycenter_sharemoney_toshare');
  go.open('Setmeal');
}

export default function BlueShareMoney() {
  // The route only picks the first tab. After that `giveType` is local state, and a later change
  // of the parameter doesn't switch tabs.
  const startsReceived = sameCode(useParams<'BlueShareMoney'>().giveType, GIVE_TYPE.received);
  const [giveType, setGiveType] = useState(startsReceived ? GIVE_TYPE.received : GIVE_TYPE.bought);
  // Exactly one of the two lists is manual: the one whose tab isn't open at first. Opening on the
  // received tab makes this one manual and leaves the next automatic, which saves a request for a
  // tab that may never be viewed. Both ask for page 1 with 100 rows, and no further page is
  // fetched.
  const bought = useAnswer(() => getMyGivePcListPage(100, 1), { ...RELOAD, manual: startsReceived });
  const received = useAnswer(() => getMyObtainListPage(100, 1), { ...RELOAD, manual: !startsReceived });
  // Any outcome other than "done" is reported as a failed share.
  const giving = useGiving((outcome) => toast(outcome === 'done' ? '分享成功' : '分享失败'));
  const submit = useSubmit();
  const isReceived = giveType === GIVE_TYPE.received;
  // Ties each label to its type and its answer, so that a press can switch to the tab and reload
  // the right list together. `type` is also the React key.
  const tabs = [
    { label: '赠送课程', type: GIVE_TYPE.bought, list: bought },
    { label: '获赠课程', type: GIVE_TYPE.received, list: received },
  ];

  // Despite its name, `getGiveGain` carries out the claim, so it goes through `submit` rather than
  // `useAnswer`. An unknown outcome is announced like a success: the claim may have reached the
  // server, and reloading shows the real counts.
  const claim = ({ id }: GiftStockRecord) =>
    void submit(() => getGiveGain(id), {
      spinner: true,
      done: '领取成功',
      onSuccess: announceClaim,
      onUnknownOutcome: announceClaim,
    });

  return (
    <PicturePage
      scrolls
      picture={images.share.gift_header}
      height={Theme.statusBarHeight + 176}
      title="分享赚钱"
      footer={
        <>
          <BottomBar>
            <Image source={images.share.gift} style={styles.gift} />
            <Text style={[styles.heading, layout.fill]}>分享课程得好礼</Text>
            <Button title="去分享" style={styles.share} onPress={openPackages} />
          </BottomBar>
          {giving.dialog}
        </>
      }
    >
      <InvitedFriends />
      <View style={styles.tabs}>
        {tabs.map(({ label, type, list }) => (
          <Touch
            key={type}
            role="tab"
            aria-selected={type === giveType}
            style={[styles.tab, type === giveType && styles.underlined]}
            onPress={() => {
              setGiveType(type);
              // Needed for the list that started as manual. It also means that pressing the tab
              // already open refreshes it.
              void list.reload();
            }}
          >
            <Text style={type === giveType ? styles.currentLabel : styles.label}>{label}</Text>
          </Touch>
        ))}
        <View style={layout.fill} />
        <MoreLink title="课程记录" onPress={() => go.open('CourseNotes')} />
      </View>
      <Answered answer={isReceived ? received : bought}>
        {({ rows }) =>
          rows?.length ? (
            rows.map((stock) => (
              <StockCard
                key={stock.id}
                stock={stock}
                onClaim={isReceived ? () => claim(stock) : undefined}
                onGive={() => giving.give({ giveType, id: stock.id })}
              />
            ))
          ) : (
            <EmptyList />
          )
        }
      </Answered>
    </PicturePage>
  );
}

/**
 * Errors are not shown: without a value the count reads "0" and the avatars are left out. Up to 4
 * friends are requested for the avatars, while the number comes from the server's `total`. The
 * `!!` matters, because a length of 0 would otherwise be rendered as bare text outside a `Text`,
 * which React Native rejects.
 */
function InvitedFriends() {
  const friends = useAnswer(() => getDistributorListPage(4, 1, true), RELOAD).value;
  return (
    <View style={styles.friends}>
      <View style={styles.friendsHead}>
        <Text style={styles.heading}>
          已邀请<Text style={styles.total}>{friends?.total ?? '0'}</Text>个好友
        </Text>
        <MoreLink title="查看全部" onPress={() => go.open('FriendsList')} />
      </View>
      {!!friends?.rows?.length && (
        <View style={styles.avatars}>
          {friends.rows.map((friend) => (
            <View key={friend.userId} style={styles.friend}>
              <Avatar url={friend.headUrl} size={46} />
              <SmallPrint>{nameOf(friend)}</SmallPrint>
            </View>
          ))}
        </View>
      )}
    </View>
  );
}

const MoreLink = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Touch hitSlop={10} style={layout.row} onPress={onPress}>
    <Text style={styles.more}>{title}</Text>
    <Arrow />
  </Touch>
);

interface CardProps {
  stock: GiftStockRecord;
  /**
   * Left out for bought gifts, which have nothing to claim.
   */
  onClaim?: () => void;
  onGive: () => void;
}

/**
 * With an `onClaim` and 2 copies left, both the claim and the give button appear. At 0 copies the
 * claim button goes and the give button turns into a disabled label. Bought gifts show the give
 * button alone.
 */
const StockCard = ({ stock, onClaim, onGive }: CardProps) => (
  <ImageBackground source={images.share.gift_card} resizeMode="stretch" style={styles.card}>
    <Cover url={stock.goodsPicUrl} style={styles.cover} />
    <View style={styles.details}>
      <View style={styles.titleLine}>
        <Text numberOfLines={2} style={styles.name}>
          {stock.goodsName}
        </Text>
        <Text style={styles.counts}>
          {stock.payCount ?? 0}/{stock.surplusCount ?? 0}{' '}
        </Text>
      </View>
      <View style={styles.buttons}>
        {onClaim && hasCopies(stock) && (
          <Button title="领取" size="small" variant="outline" style={styles.claim} onPress={onClaim} />
        )}
        <GiveButton stock={stock} usedUp="已领完" onPress={onGive} />
      </View>
    </View>
  </ImageBackground>
);

/**
 * `tab` has a transparent 3-high border so that underlining changes only the colour and the label
 * doesn't jump. Cards are 20 narrower than the screen with a left margin of 10: on a 390 wide
 * screen that is 370, leaving 10 on the right.
 */
const styles = StyleSheet.create({
  heading: { ...Theme.Semibold, fontSize: 16, color: colors.title },
  total: { ...Theme.Semibold, fontSize: 20, color: colors.money },
  friends: {
    gap: 14,
    margin: 10,
    marginTop: 84,
    padding: 15,
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  more: { fontSize: 13, color: colors.secondary },
  friendsHead: { ...layout.row, justifyContent: 'space-between' },
  avatars: { flexDirection: 'row', justifyContent: 'center', gap: px2dp(15) },
  friend: { alignItems: 'center', flexShrink: 1, width: 70, gap: 6 },
  tabs: { ...layout.row, gap: px2dp(18), marginHorizontal: 15, marginBottom: 12 },
  tab: { justifyContent: 'center', height: 42, borderBottomWidth: 3, borderBottomColor: Theme.transparent },
  underlined: { borderBottomColor: colors.blue },
  label: { fontSize: 16 },
  currentLabel: { ...Theme.Semibold, fontSize: 18, color: colors.title },
  card: {
    ...layout.row,
    gap: 10,
    width: Theme.screenWidth - 20,
    height: 110,
    marginLeft: 10,
    marginBottom: 10,
    paddingHorizontal: 12,
  },
  cover: { width: 126, height: 70 },
  details: { flex: 1, justifyContent: 'space-between', height: 78 },
  titleLine: { flexDirection: 'row', gap: 6 },
  name: { flex: 1, fontSize: 15, lineHeight: 20, color: colors.title },
  counts: { fontSize: 14, lineHeight: 20, color: colors.blue },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 8 },
  claim: { backgroundColor: colors.white },
  gift: { width: 36, height: 36 },
  share: { width: 100 },
});
