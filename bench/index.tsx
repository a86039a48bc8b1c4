// Stays first: brings the loader that the list is fetched with.
import 'expo';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { lazy, Suspense } from 'react';
import { AppRegistry, View } from 'react-native';

const Stack = createNativeStackNavigator();
const Tabs = createBottomTabNavigator();
const Rows = lazy(() => import('./Rows'));

const Empty = () => <View />;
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
    </Stack.Navigator>
  </NavigationContainer>
);

const Rolling = () => (
  <Suspense>
    <Rows />
  </Suspense>
);

AppRegistry.registerComponent('main', () => (location.search === '?rows' ? Rolling : Root));
AppRegistry.runApplication('main', { rootTag: document.getElementById('root') });
