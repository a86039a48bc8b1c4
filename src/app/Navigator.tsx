import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { track } from '@/platform/analytics';
import { navigator } from '@/shell/go';
import { linking } from './address';
import { Boundary } from './Boundary';
import { OnDemand } from './OnDemand';
import { screens } from './screens';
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
    onReady={() => {
      count();
      // A browser's history begins with the tabs, and only then with what lies above them.
      setTimeout(openWaiting);
    }}
    onStateChange={count}
  >
    <Stack.Navigator
      initialRouteName={root}
      screenOptions={{ headerShown: false }}
      screenLayout={({ children }) => <Boundary>{children}</Boundary>}
    >
      <Stack.Screen name="TabNav" component={TabNav} />
      {Object.entries(screens).map(([name, load]) => (
        <Stack.Screen key={name} name={name} options={{ gestureEnabled: !EDITORS.includes(name) }}>
          {() => <OnDemand load={load} />}
        </Stack.Screen>
      ))}
    </Stack.Navigator>
  </NavigationContainer>
);
