import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Suspense, use } from 'react';
import { track } from '../platform/analytics';
import { navigator } from '../shell/go';
import { linking } from './address';
import { Boundary } from './Boundary';
import { type Load, screens } from './screens';
import type { Root } from './start/start';
import { TabNav } from './TabNav';
import { openWaiting } from './waiting';

const Stack = createNativeStackNavigator<Record<string, object | undefined>>();

/** Left only by their own controls: a swipe would lose what was written. */
const EDITORS = [
  'ReleaseCourse1',
  'SelectTemplate',
  'NewReleaseCourse',
  'NewEditNote',
  'EditNote',
  'EditArticle',
];

const fetched = new Map<Load, ReturnType<Load>>();

function Page({ load }: { load: Load }) {
  const screen = fetched.get(load) ?? load();
  fetched.set(load, screen);
  const Screen = use(screen).default;
  return <Screen />;
}

let counted: string | undefined;

/** Every page counts once, when it opens. */
function count() {
  const page = navigator.getCurrentRoute();
  if (page && page.key !== counted) track(page.name);
  counted = page?.key;
}

export const Navigator = ({ root }: { root: Root }) => (
  <NavigationContainer
    ref={navigator}
    linking={linking(root)}
    documentTitle={{ formatter: () => 'Quorilex' }}
    onReady={openWaiting}
    onStateChange={count}
  >
    <Stack.Navigator
      initialRouteName={root}
      screenOptions={{ headerShown: false }}
      screenLayout={({ children }) => (
        <Boundary retry={() => fetched.clear()}>
          <Suspense>{children}</Suspense>
        </Boundary>
      )}
    >
      <Stack.Screen name="TabNav" component={TabNav} />
      {Object.entries(screens).map(([name, load]) => (
        <Stack.Screen key={name} name={name} options={{ gestureEnabled: !EDITORS.includes(name) }}>
          {() => <Page load={load} />}
        </Stack.Screen>
      ))}
    </Stack.Navigator>
  </NavigationContainer>
);
