// Must be first: it installs the loader for lazy imports.
import 'expo';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer, useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { lazy, Suspense } from 'react';
import { AppRegistry, Text, View } from 'react-native';

const Stack = createNativeStackNavigator();
const Tabs = createBottomTabNavigator();
/**
 * Loaded on first render, so the rows and their cells cost nothing when the empty app is measured.
 */
const Rows = lazy(() => import('./Rows'));

const Page = lazy(() => import('./Page'));

/**
 * The tabs have no `Page` of their own, so the navigation passes up to the stack around them.
 */
const Empty = () => {
  const { navigate } = useNavigation<{ navigate: (name: string) => void }>();
  return (
    <View>
      <Text onPress={() => navigate('Page')}>打开</Text>
    </View>
  );
};
/**
 * Without a fallback, the screen stays blank until the page's code has loaded.
 */
const LazyPage = () => (
  <Suspense>
    <Page />
  </Suspense>
);
/**
 * All four tabs share one component, which leaves little but the navigator's own work.
 */
const TabNav = () => (
  <Tabs.Navigator screenOptions={{ headerShown: false }}>
    {['a', 'b', 'c', 'd'].map((name) => (
      <Tabs.Screen key={name} name={name} component={Empty} />
    ))}
  </Tabs.Navigator>
);

/** An app with nothing in it but the navigator, which the real one is measured against. */
const Root = () => (
  <NavigationContainer>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="TabNav" component={TabNav} />
      <Stack.Screen name="Page" component={LazyPage} />
    </Stack.Navigator>
  </NavigationContainer>
);

const LongList = () => (
  <Suspense>
    <Rows />
  </Suspense>
);

// The query must be exactly `?rows` to get the long list; anything else gives the empty app.
AppRegistry.registerComponent('main', () => (location.search === '?rows' ? LongList : Root));
AppRegistry.runApplication('main', { rootTag: document.getElementById('root') });
