/*
 * Combines an invitation banner with the paged list of bound friends in a single scrolling view.
 * `usePaging` owns the rows and the loading state, while the header, the rows and the footer draw
 * one white panel between them. The banner button opens the share sheet for a signed-in user, and
 * the chosen target goes to `invite`. A row can ask for `refresh`, the same function that pulling
 * down calls.
 */
import { useRef } from 'react';
import { Image, ImageBackground, StyleSheet, View } from 'react-native';
import { SHARE_LOGO_URL } from '@/base/config';
import { images } from '@/base/images';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { ListFooter } from '@/components/lists/PagedList';
import { PullToRefresh } from '@/components/lists/PullToRefresh';
import { RowsView } from '@/components/lists/RowsView';
import { usePaging } from '@/components/lists/usePaging';
import { PicturePage } from '@/components/PicturePage';
import { InvitationCode } from '@/components/sharing/InvitationCode';
import { invitationLink } from '@/components/sharing/invitationLink';
import { sharePage } from '@/components/sharing/sharePage';
import type { ShareTarget } from '@/components/sharing/ShareSheet';
import { ShareModal1 } from '@/components/sharing/sheets';
import { passes } from '@/shell/access';
import { Button } from '@/shell/Button';
import type { Dialog } from '@/shell/Overlay';
import { Text } from '@/shell/Text';
import { BoundFriendRow, boundFriendsPage, userKey } from './rows';

/**
 * The link is built for each share and not once when the module loads, so it does not get stuck at
 * a value from before the sign-in.
 */
const invite = (target: ShareTarget) =>
  sharePage(target, {
    title: '我在Quorilex等你~',
    description: '现在加入Quorilex即可获得海量免费课程',
    thumbImageUrl: SHARE_LOGO_URL,
    webpageUrl: invitationLink(),
  });

export default function NewFriendDetails() {
  const sheet = useRef<Dialog>(null);
  // Not `AutoFlatList`: its empty and failure views would replace the banner.
  const { state, refresh, more } = usePaging({
    fetchData: boundFriendsPage,
    identify: userKey,
    // A page with fewer than ten rows counts as the last one: 10 rows keep the paging going, 9 end
    // it. With exactly 20 friends a third, empty page is needed to find the end. The limit has to
    // agree with the page size that `boundFriendsPage` requests.
    judgeNoMoreData: (rows) => rows.length < 10,
  });
  // A failure needs the panel even without rows, because the footer that receives the state and
  // `more` sits inside it. During a first load without rows, or when there are no friends, the
  // banner stands alone.
  const hasPanel = state.rows.length > 0 || !!state.failed;
  // `onEndReached` does nothing after a failure, so scrolling at the end cannot repeat a failing
  // request over and over; `more` stays available to the footer. The pull-down spinner follows
  // only the 'first' loading state, which keeps it hidden while further pages load.
  // `passes('signedIn')` comes before the sheet, so it stays closed when that check fails.
  return (
    <PicturePage
      picture={images.share.invitation_sky}
      height={Theme.screenHeight}
      title="分享赚钱"
      background={colors.deepBlue}
      footer={<ShareModal1 ref={sheet} onPress={(target) => void invite(target)} />}
    >
      <RowsView
        style={layout.fill}
        data={state.rows}
        keyExtractor={userKey}
        refreshControl={<PullToRefresh refreshing={state.loading === 'first'} onRefresh={refresh} />}
        onEndReached={() => state.failed || more()}
        ListHeaderComponent={
          <View>
            <Banner onInvite={() => passes('signedIn') && sheet.current?.show()} />
            {hasPanel && (
              <View style={[styles.panel, styles.panelTop]}>
                <ImageBackground source={images.share.title_ribbon} style={styles.ribbon}>
                  <Text style={styles.ribbonText}>我的好友</Text>
                </ImageBackground>
              </View>
            )}
          </View>
        }
        renderItem={({ item }) => (
          <View style={styles.panel}>
            <BoundFriendRow friend={item} suffix=" 绑定" reload={refresh} />
          </View>
        )}
        ListFooterComponent={
          hasPanel ? (
            <View style={[styles.panel, styles.panelBottom]}>
              <ListFooter state={state} more={more} />
            </View>
          ) : null
        }
      />
    </PicturePage>
  );
}

/**
 * The picture is positioned absolutely and comes first among the children, so the slogan, the code
 * and the button are drawn over it.
 */
const Banner = ({ onInvite }: { onInvite: () => void }) => (
  <View style={styles.banner}>
    <Image source={images.share.invitation_banner} style={styles.picture} />
    <Text style={styles.slogan}>邀好友 赚Quoricoin</Text>
    <View style={styles.code}>
      <InvitationCode />
    </View>
    <Button
      title="立即邀请"
      size="large"
      color="#FF9130"
      style={styles.button}
      titleStyle={Theme.Semibold}
      onPress={onInvite}
    />
  </View>
);

/**
 * The banner is the scaled picture plus 70 unscaled points. If `px2dp` returned its input, it
 * would be 380 high, the picture would end at 322, and the button, pushed down by its automatic
 * top margin, would end at 356, across the lower edge of the picture. The panel styles share one
 * side margin, without which header, rows and footer would not look like a single card.
 */
const styles = StyleSheet.create({
  banner: { alignItems: 'center', height: px2dp(310) + 70, paddingTop: px2dp(12) },
  picture: { position: 'absolute', top: px2dp(12), width: px2dp(375), height: px2dp(310) },
  slogan: { ...Theme.Semibold, fontSize: px2dp(30), color: colors.white },
  code: {
    marginTop: 12,
    paddingVertical: 6,
    paddingHorizontal: 16,
    borderRadius: 18,
    backgroundColor: colors.white,
  },
  button: { width: px2dp(250), marginTop: 'auto', marginBottom: 24 },
  panel: { marginHorizontal: 15, backgroundColor: colors.white },
  panelTop: { alignItems: 'center', paddingBottom: 4, borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  panelBottom: {
    marginBottom: 20,
    borderBottomLeftRadius: 16,
    borderBottomRightRadius: 16,
  },
  ribbon: { ...layout.centred, width: 170, height: 36 },
  ribbonText: { ...Theme.Semibold, fontSize: 16, color: '#8A4B08' },
});
