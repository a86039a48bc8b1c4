import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { lazy, Suspense } from 'react';
import { emit } from '../base/events';
import { Image } from 'react-native';
import { images } from '../base/images';
import { colors } from '../base/theme';
import { go } from '../shell/go';
import type { Tab } from '../shell/routes';
import { fetchPiaoFu, fetchUserInfo, user } from '../shell/user';
import { useWaiting, waiting } from './waiting';

const Tabs = createBottomTabNavigator<Record<Tab, undefined>>();

const later = lazy(() => import('../screens/Start/Later'));
const { tab: icons } = images;
const TABS = [
  {
    name: 'Find',
    label: '发现',
    icon: icons.tab_icon_find_def,
    shown: icons.tab_icon_find_sel,
    screen: later,
  },
  { name: 'Watch', label: '看点', icon: icons.icon_watch_def, shown: icons.icon_watch_sel, screen: later },
  {
    name: 'CreationCenter',
    label: '创作中心',
    icon: icons.tab_icon_course_def,
    shown: icons.tab_icon_course_sel,
    screen: later,
  },
  {
    name: 'Mine',
    label: '个人中心',
    icon: icons.tab_icon_user_def,
    shown: icons.tab_icon_user_sel,
    screen: later,
  },
] as const;

// A red to greet the new year of 2024, until its festival was over.
const SHOWN_COLOUR = Date.now() < Date.UTC(2024, 1, 25) ? '#E15848' : colors.blue;

/** A tab of one's own needs a login, and creating also needs a phone number. */
function press(tab: Tab) {
  void fetchPiaoFu();
  const own = tab === 'CreationCenter' || tab === 'Mine';
  const signedIn = Boolean(user('token'));
  if (own && !signedIn) {
    waiting.tab = tab;
    go.open('PhoneLogin');
  } else if (tab === 'CreationCenter' && !user('phoneNo')) go.open('TouristNewBindPhone');
  else go.tab(tab);

  if (own && signedIn) emit('ChangeLooks');
  if (tab === 'Find' || (tab === 'Mine' && signedIn)) emit('NewsRefresh-tab');
  if (tab !== 'Mine') emit('hiddenBottom', { hidden: true });
  else if (signedIn) {
    emit('ModalOpen');
    emit('hiddenBottom', { hidden: false });
    void fetchUserInfo();
  }
}

export function TabNav() {
  useWaiting();
  return (
    <Tabs.Navigator
      screenOptions={{
        headerShown: false,
        tabBarActiveTintColor: SHOWN_COLOUR,
        tabBarInactiveTintColor: colors.text,
        tabBarStyle: { height: 56 },
        tabBarAllowFontScaling: false,
      }}
      screenLayout={({ children }) => <Suspense>{children}</Suspense>}
      screenListeners={({ route }) => ({
        tabPress: (event) => {
          event.preventDefault();
          press(route.name);
        },
      })}
    >
      {TABS.map(({ name, label, icon, shown, screen }) => (
        <Tabs.Screen
          key={name}
          name={name}
          component={screen}
          options={{
            tabBarLabel: label,
            tabBarIcon: ({ focused }) => (
              <Image source={focused ? shown : icon} style={{ width: 24, height: 24, marginBottom: 5 }} />
            ),
          }}
        />
      ))}
    </Tabs.Navigator>
  );
}
