/*
 * Draws the "my courses" page: a title bar with two buttons, three entries, an optional banner and
 * the CourseFeed. Most of its work is joining navigation to analytics: tracked wraps a handler
 * together with its event, and CourseFeed's actions are turned into events through FEED_EVENTS.
 * Redeeming a code is delegated to useRedeem, whose open handler goes to a button and whose dialog
 * this page has to render.
 */
import { Image, ScrollView, StatusBar, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout, Theme } from '@/base/theme';
import { BannerView } from '@/components/adverts/BannerView';
import { IconButton } from '@/components/IconButton';
import { earningRoute } from '@/components/jump';
import { track } from '@/platform/analytics';
import { getMyCourseRotateAd } from '@/services/advert';
import { getRecentlyLookListPage } from '@/services/course';
import { go } from '@/shell/go';
import { Text } from '@/shell/Text';
import { useTheme } from '@/shell/theme';
import { Touch } from '@/shell/Touch';
import { tracked } from '@/shell/tracked';
import { useAnswer } from '@/shell/useAnswer';
import { useOnMount } from '@/shell/useOnMount';
import { user } from '@/shell/user';
import { CourseFeed, type FeedAction } from './CourseFeed';
import { useRedeem } from './useRedeem';

/**
 * Typed over the whole FeedAction union, so adding an action without an event name fails to
 * compile.
 */
const FEED_EVENTS: Record<FeedAction, string> = {
  browse: 'mycourse_towatch',
  history: 'mycourse_watch_click',
  recommendation: 'mycourse_push_click',
  nextBatch: 'mycourse_push_change',
};

/**
 * Built once when the module loads, so anything that depends on the user has to be read inside a
 * handler. The last entry does this: isRealName is looked up at the tap, and '1' opens MyPost,
 * while '0', an empty value or undefined gives 0 or NaN and opens TypeLogin.
 */
const ENTRIES = [
  {
    name: '我的课程',
    icon: images.newmine.icon_mycourse,
    open: tracked('mycourse_purchased', () => go.open('PurchasedCourses')),
  },
  {
    name: '我的收藏',
    icon: images.newmine.icon_myollect,
    open: tracked('mycourse_collect', () => go.open('Collection')),
  },
  {
    name: '我发布的',
    icon: images.newmine.icon_mynotes,
    corner: images.mine.money_bag,
    open: tracked('mycourse_publish', () =>
      Number(user('isRealName')) ? go.open('MyPost') : go.open('TypeLogin'),
    ),
  },
];

/** The former "my courses" tab. */
export default function Curriculum() {
  // It has no route, so the navigator doesn't report its opening.
  useOnMount(() => track('Curriculum'));
  // Undefined until the answer arrives; the banner is left out then and also for an empty list.
  const adverts = useAnswer(getMyCourseRotateAd).value?.adverts;
  // The callback records the submit event; opening the dialog has its own event on the button.
  const redeem = useRedeem(() => track('mycourse_exchange_submit'));
  // The dialog stands outside the ScrollView, so it does not scroll with the content. earningRoute
  // is called at the tap rather than during render, so its result is current. The feed asks for
  // the first page of three watched courses, and the full list is a separate screen.
  return (
    <View style={styles.page}>
      <StatusBar barStyle={useTheme(({ barStyle }) => barStyle)} />
      <View style={styles.bar}>
        <View style={layout.fill}>
          <Text role="heading" style={styles.title}>
            我的课程
          </Text>
          <View style={styles.underline} />
        </View>
        <IconButton
          label="分享赚钱"
          icon={images.my.sharemoney_icon}
          onPress={() => go.open(earningRoute())}
        />
        <IconButton
          label="兑换码"
          icon={images.mine.redeem_code}
          onPress={tracked('mycourse_exchange', redeem.open)}
        />
      </View>
      <ScrollView>
        <View style={styles.entries}>
          {ENTRIES.map(({ name, icon, corner, open }) => (
            <Touch key={name} style={styles.entry} onPress={open}>
              <Image source={icon} style={styles.icon} />
              <Text>{name}</Text>
              {corner && <Image source={corner} style={styles.corner} />}
            </Touch>
          ))}
        </View>
        {!!adverts?.length && <BannerView noTag banners={adverts} bottom={0} />}
        <CourseFeed
          fetchHistory={() => getRecentlyLookListPage(3, 1, false)}
          openHistory={tracked('mycourse_viewlist', () => go.open('WatchRecently'))}
          onAction={(action) => track(FEED_EVENTS[action])}
        />
      </ScrollView>
      {redeem.dialog}
    </View>
  );
}

/**
 * The page pads itself by the status bar's height to keep the title clear of it. The corner
 * picture is placed from the middle of its entry: in one 100 wide it starts at 50 + 12 = 62 and
 * overlaps the icon, which spans 30 to 70.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: Theme.statusBarHeight, backgroundColor: colors.white },
  bar: { ...layout.row, paddingLeft: 15, paddingRight: 5 },
  title: { ...Theme.Semibold, fontSize: 19, color: colors.title },
  underline: { width: 30, height: 4, marginTop: 3, borderRadius: 2, backgroundColor: colors.deepBlue },
  entries: { flexDirection: 'row', margin: 15, borderRadius: 12, backgroundColor: colors.ground },
  entry: { flex: 1, alignItems: 'center', gap: 8, paddingVertical: 18 },
  icon: { width: 40, height: 40 },
  corner: { position: 'absolute', top: 6, left: '50%', width: 24, height: 24, marginLeft: 12 },
});
