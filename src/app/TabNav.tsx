/*
 * Draws the bottom tab bar and decides what a press on it does. The navigator's own reaction is
 * cancelled in favour of `press`, which switches the tab, or opens the login or the phone binding
 * instead, and tells the pages through events. A tab that has to wait for a login is parked in
 * `waiting`, which `useWaiting` serves. Each tab loads its code through `LazyScreen` inside a
 * boundary of its own, so a crash in one leaves the bar usable.
 */
import { type BottomTabBarButtonProps, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useEffect } from 'react';
import { Image } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { emit } from '@/base/events';
import { images } from '@/base/images';
import { colors } from '@/base/theme';
import { go, useParams } from '@/shell/go';
import { TabDialogs } from '@/shell/OverTabBar';
import { Pressable } from '@/shell/Pressable';
import type { Tab } from '@/shell/routes';
import { updateStatusBarStyle } from '@/shell/theme';
import { fetchPiaoFu, fetchUserInfo, user } from '@/shell/user';
import { Boundary } from './Boundary';
import { LazyScreen, preload } from './LazyScreen';
import { screens } from './screens';
import { useDeviceServices } from './useDeviceServices';
import { useWaiting, waiting } from './waiting';

/** Without the link that the default tab is in a browser, which a second tap would follow. */
const TabButton = ({ href: _href, ref: _ref, ...props }: BottomTabBarButtonProps) => <Pressable {...props} />;

const Tabs = createBottomTabNavigator<Record<Tab, object | undefined>>();

const { tab: icons } = images;
/**
 * The order here is the order in the bar. The loaders are created once, with the module, because
 * `LazyScreen` remembers the code by loader function. `as const` keeps the names literal, as the
 * typed navigator requires.
 */
const TABS = [
  {
    name: 'Find',
    label: '发现',
    icon: icons.tab_icon_find_def,
    activeIcon: icons.tab_icon_find_sel,
    // Part of the first download, unlike a lazy import, but still run only after the tab bar is drawn.
    load: async () => require('@/screens/Find/discover/Find'),
  },
  {
    name: 'Watch',
    label: '看点',
    icon: icons.icon_watch_def,
    activeIcon: icons.icon_watch_sel,
    load: () => import('@/screens/Find/watch/Watch'),
  },
  {
    name: 'CreationCenter',
    label: '创作中心',
    icon: icons.tab_icon_course_def,
    activeIcon: icons.tab_icon_course_sel,
    load: () => import('@/screens/Creation/publications/CreationCenter'),
  },
  {
    name: 'Mine',
    label: '个人中心',
    icon: icons.tab_icon_user_def,
    activeIcon: icons.tab_icon_user_sel,
    load: () => import('@/screens/Mine/home/Mine'),
  },
] as const;

// Red until the end of the 2024 New Year festival.
const ACTIVE_COLOR = Date.now() < Date.UTC(2024, 1, 25) ? '#E15848' : colors.blue;

/** The personal tabs need a login; the creation centre also needs a phone number. */
function press(tab: Tab) {
  updateStatusBarStyle(tab === 'Find' || tab === 'Mine' ? 'dark-content' : 'light-content');
  void fetchPiaoFu();
  const isPersonal = tab === 'CreationCenter' || tab === 'Mine';
  const signedIn = Boolean(user('token'));
  if (isPersonal && !signedIn) {
    // Must be set before the login opens, as nothing else remembers which tab was wanted.
    waiting.tab = tab;
    go.open('PhoneLogin');
  } else if (tab === 'CreationCenter' && !user('phoneNo')) go.open('TouristNewBindPhone');
  else go.tab(tab);

  // The events depend on the tab and the token, not on whether the tab was really switched. A
  // signed-in user without a phone number who presses `CreationCenter` gets the binding page, and
  // `ChangeLooks` and `hiddenBottom` are still sent.
  if (isPersonal && signedIn) emit('ChangeLooks');
  if (tab === 'Find' || (tab === 'Mine' && signedIn)) emit('NewsRefresh-tab');
  // Signed out, a press on `Mine` sends no `hiddenBottom` at all, since the login covers the page
  // that was showing.
  if (tab !== 'Mine') emit('hiddenBottom', { hidden: true });
  else if (signedIn) {
    emit('ModalOpen');
    emit('hiddenBottom', { hidden: false });
    void fetchUserInfo();
  }
}

/** The tab for the index of `go.resetToTabs`; 1 is the second page of the first tab. */
function firstTab(index?: number): Tab {
  // No index and 1 give `Find`, 2 gives `CreationCenter`, and 0 or any other number gives `Watch`.
  // For 1, `Find` also receives the index as a parameter, to choose its second page.
  if (index === undefined || index === 1) return 'Find';
  return index === 2 ? 'CreationCenter' : 'Watch';
}

/** Articles are opened most often, so their code is fetched ahead. */
function usePreloadArticle() {
  useEffect(() => {
    // A failure here is dropped on purpose: nothing is stored then, so opening an article loads
    // the code again and reports the error itself. The delay of a second leaves the first tab to
    // load before it.
    const timer = setTimeout(() => void preload(screens.ArticleDetail).catch(() => {}), 1000);
    return () => clearTimeout(timer);
  }, []);
}

export function TabNav() {
  // The navigator reads its initial route only when it mounts, so a new index takes effect only
  // with a newly mounted `TabNav`.
  const { index } = useParams<'TabNav'>();
  const { bottom } = useSafeAreaInsets();
  usePreloadArticle();
  useDeviceServices();
  useWaiting();
  return (
    <>
      <Tabs.Navigator
        initialRouteName={firstTab(index)}
        screenOptions={{
          headerShown: false,
          tabBarActiveTintColor: ACTIVE_COLOR,
          tabBarInactiveTintColor: colors.text,
          tabBarStyle: { height: 56 + bottom },
          tabBarAllowFontScaling: false,
          tabBarButton: (props) => <TabButton {...props} />,
        }}
        screenLayout={({ children }) => <Boundary isTab>{children}</Boundary>}
        screenListeners={({ route }) => ({
          tabPress: (event) => {
            // Without this the navigator would switch by itself, and a personal tab would show
            // before the login. `press` does the switch through `go.tab`.
            event.preventDefault();
            press(route.name);
          },
        })}
      >
        {TABS.map(({ name, label, icon, activeIcon, load }) => (
          <Tabs.Screen
            key={name}
            name={name}
            initialParams={name === 'Find' && index ? { index } : undefined}
            options={{
              tabBarLabel: label,
              tabBarIcon: ({ focused }) => (
                <Image
                  source={focused ? activeIcon : icon}
                  style={{ width: 24, height: 24, marginBottom: 5 }}
                />
              ),
            }}
          >
            {() => <LazyScreen load={load} />}
          </Tabs.Screen>
        ))}
      </Tabs.Navigator>
      <TabDialogs />
    </>
  );
}
