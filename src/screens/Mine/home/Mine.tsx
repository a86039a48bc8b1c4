/*
 * Lays out the personal-centre tab, from the header icons down to the course feed, and owns the
 * data that its badges and adverts need. `Mine` passes the login state to `MinePage`, which loads
 * the message count and the unpaid orders for signed-in users only, while the adverts load for
 * visitors too. The two icons at the top open dialogs that are rendered at the end, inside
 * `OverTabBar`, so that they cover the tab bar. Taps on entries go through `openEntry`, which
 * checks access.
 */
import { Image, ScrollView, StatusBar, StyleSheet, View } from 'react-native';
import type { EventName } from '@/base/events';
import { images } from '@/base/images';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { BannerView } from '@/components/adverts/BannerView';
import { IconButton } from '@/components/IconButton';
import { MedalFloatIaImage } from '@/components/MedalFloatIaImage';
import { useInvitation } from '@/components/sharing/useInvitation';
import { getadvertRotateAd } from '@/services/advert';
import { getRecentlyBrowseRecord } from '@/services/goodsLook';
import { getOrderNum } from '@/services/goodsOrder';
import { getSearchAndMsg } from '@/services/homePage';
import { go } from '@/shell/go';
import { OverTabBar } from '@/shell/OverTabBar';
import { isLoading, useAnswer } from '@/shell/useAnswer';
import { isOrganisation, user, useUser } from '@/shell/user';
import { CourseFeed } from './CourseFeed';
import { HELP, openEntry, ORDER_MANAGEMENT, SERVICES } from './entries';
import { Identity } from './Identity';
import { EntryGrid, FeatureCards, OrganisationBanner } from './panels';
import { RealNameReminder } from './RealNameReminder';
import { useRedeem } from './useRedeem';

const ADVERT_SPACE = '20';
const UNPAID = '0';
const BADGE_EVENTS: EventName[] = ['NewsRefresh', 'NewsRefresh-tab'];

/** The tab stays mounted from one login to the next; the key drops all that belonged to the former user. */
export default function Mine() {
  const userId = useUser('userId');
  return <MinePage key={userId} isSignedIn={Boolean(userId)} />;
}

function MinePage({ isSignedIn }: { isSignedIn: boolean }) {
  const isOrganisationUser = isOrganisation(useUser('userLevel'));
  const mayPurchase = useUser('purchaseOrder') === '1';
  // Shared by both badge requests. A visitor sends neither, so the values stay undefined and
  // `Number(undefined)` gives NaN, which `badgeText` turns into no badge. With `keepOnError`, a
  // failed reload leaves the last count standing.
  const badgeOptions = { enabled: isSignedIn, reloadOn: BADGE_EVENTS, keepOnError: true };
  const home = useAnswer(getSearchAndMsg, badgeOptions);
  const unpaid = useAnswer(() => getOrderNum(UNPAID), badgeOptions);
  const banner = useAnswer(() => getadvertRotateAd(ADVERT_SPACE), {
    reloadOn: ['ChangeLooks'],
    keepOnError: true,
  });
  // Turns a null list into undefined, so `BannerView` gets the same value for "no list" as during
  // loading. Once loading is over, an empty list removes the banner altogether; the `!!` further
  // down keeps its length of 0 from being rendered as a child.
  const adverts = banner.value?.adverts ?? undefined;
  const redeem = useRedeem();
  const invitation = useInvitation();
  // `isRealName` is read at the press and not during rendering, so a change since the last render
  // counts. A value of '0' becomes 0 and leads to `TypeLogin` instead of the dialog.
  const openInvitation = () => (Number(user('isRealName')) ? invitation.open() : go.open('TypeLogin'));

  return (
    <View style={styles.page}>
      <StatusBar barStyle="dark-content" />
      <ScrollView showsVerticalScrollIndicator={false}>
        <Image source={images.mine.home_header} style={styles.header} />
        <View style={styles.icons}>
          <IconButton label="兑换码" icon={images.mine.redeem_code} onPress={redeem.open} />
          <IconButton label="邀请码" icon={images.mine.invitation_code} onPress={openInvitation} />
        </View>
        <Identity />
        {(isLoading(banner) || !!adverts?.length) && <BannerView banners={adverts} top={20} bottom={0} />}
        {isOrganisationUser && <OrganisationBanner />}
        <FeatureCards />
        <EntryGrid
          entries={isOrganisationUser && mayPurchase ? [ORDER_MANAGEMENT, ...SERVICES] : SERVICES}
          badges={{ 我的订单: Number(unpaid.value) }}
        />
        <EntryGrid entries={HELP} badges={{ 消息中心: Number(home.value?.msgCount) }} />
        <CourseFeed
          fetchHistory={() => getRecentlyBrowseRecord(3, 1)}
          openHistory={() => openEntry({ to: { route: 'WatchRecently' } })}
        />
      </ScrollView>
      <MedalFloatIaImage page="Mine" />
      <OverTabBar>
        {redeem.dialog}
        {invitation.dialog}
      </OverTabBar>
      <RealNameReminder />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.ground },
  header: { ...layout.cover, height: px2dp(260) },
  icons: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    marginTop: Theme.statusBarHeight,
    paddingRight: 5,
  },
});
