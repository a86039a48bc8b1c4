/*
 * Shows the home tab: a search and message bar above two tabbed pages, with the popups on top. One
 * answer from `getSearchAndMsg` feeds the bar, the popups and the stored server settings, so a
 * single reload updates them all. That reload is started by either news event or by the classroom
 * page, which receives `refresh` as a callback. The chip sheet is placed over the tab bar and is
 * opened through a ref.
 */
import { lazy, Suspense, useEffect, useRef } from 'react';
import { Image, StatusBar, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import type { ChipsProps } from '@/components/categories/Chips';
import { ChipSheet } from '@/components/categories/sheets';
import { MedalFloatIaImage } from '@/components/MedalFloatIaImage';
import { MessageButton } from '@/components/MessageButton';
import { UnderlineTabBar } from '@/components/tabs/TabBars';
import { TabView } from '@/components/tabs/TabView';
import { track } from '@/platform/analytics';
import { getSearchAndMsg } from '@/services/homePage';
import { go, useParams } from '@/shell/go';
import type { Dialog } from '@/shell/Overlay';
import { OverTabBar } from '@/shell/OverTabBar';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { useAnswer } from '@/shell/useAnswer';
import { useServerSettings, user, useUser } from '@/shell/user';
import { HomePopups } from '../popups/HomePopups';
import { Recommendations } from './Recommendations';
import { SafetyClass } from './SafetyClass';

/**
 * The import starts when the element is first rendered; merely creating it in `pages` loads
 * nothing.
 */
const LabelFeed = lazy(() => import('../watch/LabelFeed'));

/** The third page has no tab yet, so it is never mounted. */
const TABS = ['推荐', '安全课堂'];

export default function Find() {
  const { index } = useParams<'TabNav'>();
  // `keepOnError` leaves the hint and the message count in place when a reload fails.
  const { value: home, reload } = useAnswer(getSearchAndMsg, {
    reloadOn: ['NewsRefresh', 'NewsRefresh-tab'],
    keepOnError: true,
  });
  useEffect(() => {
    // Nothing is stored until an answer is there, so the former setting survives until then. A
    // number such as 45 becomes '45', and a missing value becomes an empty string.
    if (home) useServerSettings.setState({ tryAndTime: String(home.tryAndTime ?? '') });
  }, [home]);

  const labelSheet = useRef<Dialog<[ChipsProps]>>(null);
  const showLabels = (chips: ChipsProps) => labelSheet.current?.show(chips);
  const refresh = () => void reload();
  // Matched to `TABS` by position, so both must keep the same order. A third label there would be
  // enough to mount the last page.
  const pages = [
    <Recommendations key="recommendations" />,
    <SafetyClass key="classroom" onRefresh={refresh} />,
    <Suspense key="labels">
      <LabelFeed showAll={showLabels} onRefresh={refresh} />
    </Suspense>,
  ];
  return (
    <View style={styles.page}>
      <StatusBar barStyle="dark-content" />
      <TopBar searchContent={home?.searchContent ?? ''} msgCount={home?.msgCount ?? 0} />
      <TabView
        fixed
        Bar={UnderlineTabBar}
        first={index === 1 ? 1 : 0}
        onChange={(page) => page === 0 && track('find_class')}
        tabs={TABS.map((label, position) => ({ label, page: pages[position] }))}
      />
      <MedalFloatIaImage page="Find" />
      <OverTabBar>
        <ChipSheet ref={labelSheet} />
      </OverTabBar>
      <HomePopups home={home} />
    </View>
  );
}

interface TopBarProps {
  /**
   * Empty until the first answer, and also when the server sends null, so that the label never
   * reads "null".
   */
  searchContent: string;
  msgCount: number;
}

/**
 * The badge uses the hook while rendering, whereas the button reads the user id when pressed, so
 * it leads to the messages or to the login according to the state at that moment.
 */
function TopBar({ searchContent, msgCount }: TopBarProps) {
  // After an offline sign-out, `msgCount` is still the former user's.
  const unread = useUser('userId') ? msgCount : 0;
  const search = () => {
    track('find_search');
    // Hands the hint on, so the search screen knows what was suggested here.
    go.open('Search', { searchContent });
  };
  return (
    <View style={styles.bar}>
      <Touch aria-label={`搜索 ${searchContent}`} style={styles.search} onPress={search}>
        <Image source={images.base.search_icon} style={styles.searchIcon} />
        <Text numberOfLines={1} style={styles.hint}>
          {searchContent}
        </Text>
      </Touch>
      <MessageButton unread={unread} onPress={() => go.open(user('userId') ? 'MessageCenter' : 'Login')} />
    </View>
  );
}

/**
 * Half of it is the corner radius, 17 points, which makes the ends of the search field fully
 * round.
 */
const HEIGHT = 34;

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: Theme.statusBarHeight, backgroundColor: colors.white },
  bar: { ...layout.row, height: px2dp(44), paddingLeft: 15 },
  search: {
    ...layout.row,
    flex: 1,
    height: HEIGHT,
    gap: 8,
    paddingHorizontal: 14,
    borderRadius: HEIGHT / 2,
    backgroundColor: '#F4F5F7',
  },
  searchIcon: { width: 16, height: 16 },
  hint: { flex: 1, fontSize: 14, color: colors.secondary },
});
