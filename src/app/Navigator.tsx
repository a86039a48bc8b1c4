import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { StatusBar } from 'react-native';
import { navigator } from '@/shell/go';
import { KeyboardAvoiding } from '@/shell/KeyboardAvoiding';
import { linking } from './address';
import { Boundary } from './Boundary';
import { LazyScreen } from './LazyScreen';
import { screens } from './screens';
import type { Root } from './start/start';
import { TabNav } from './TabNav';
import { guardRouter, leaveOtherMode } from './teenMode';

const Stack = createNativeStackNavigator<Record<string, object | undefined>>();

/** No swipe back on these: it would lose unsaved text. */
const EDITORS = [
  'ReleaseCourse1',
  'SelectTemplate',
  'NewReleaseCourse',
  'NewEditNote',
  'EditNote',
  'EditArticle',
];

export const Navigator = ({ root }: { root: Root }) => (
  <NavigationContainer
    ref={navigator}
    linking={linking(root)}
    documentTitle={{ formatter: () => 'Quorilex' }}
    // The mode may have changed while the first page was being drawn.
    onReady={leaveOtherMode}
  >
    <Stack.Navigator
      initialRouteName={root}
      UNSTABLE_router={guardRouter}
      // iOS 26 swipes back from anywhere by default, which would take over drags on sliders.
      screenOptions={{ headerShown: false, fullScreenGestureEnabled: false }}
      screenLayout={({ children }) => (
        <KeyboardAvoiding>
          {/* A screen that sets no colour would keep that of the screen below it. */}
          <StatusBar barStyle="dark-content" />
          <Boundary>{children}</Boundary>
        </KeyboardAvoiding>
      )}
    >
      <Stack.Screen name="TabNav" component={TabNav} />
      {Object.entries(screens).map(([name, load]) => (
        <Stack.Screen key={name} name={name} options={{ gestureEnabled: !EDITORS.includes(name) }}>
          {() => <LazyScreen load={load} />}
        </Stack.Screen>
      ))}
    </Stack.Navigator>
  </NavigationContainer>
);
