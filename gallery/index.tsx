// Must come first: it installs the loader for lazy imports.
import 'expo';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useState } from 'react';
import { AppRegistry, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { LazyScreen } from '@/app/LazyScreen';
import { screens } from '@/app/screens';
import { TabNav } from '@/app/TabNav';
import { colors, layout, Theme } from '@/base/theme';
import { Rewards } from '@/components/rewards/rewards';
import { dragWithMouse } from '@/platform/mouse';
import { FeedbackHost } from '@/shell/FeedbackHost';
import { navigator } from '@/shell/go';
import { Text } from '@/shell/Text';
import { families } from './families';

/**
 * The loose parameter type accepts any route name, which the screens added in a loop below
 * require.
 */
const Stack = createNativeStackNavigator<Record<string, object | undefined>>();
/**
 * Flattens the families into one map from member name to component, which lets Gallery find a
 * sample without knowing its family. On a duplicate name the later family wins.
 */
const samples = Object.assign({}, ...Object.values(families)) as (typeof families)[string];

/** Every widget and dialog with sample data; "?show=ShareModal" opens one directly. */
function Gallery() {
  // The address supplies only the initial value; pressing a row changes the state and leaves the
  // address alone. Without "show" the value is null and the list appears, and a name that matches
  // no sample also falls back to the list.
  const [name, setName] = useState(new URLSearchParams(location.search).get('show'));
  const Sample = name && samples[name];
  if (Sample) return <Sample />;
  return (
    <ScrollView style={styles.list}>
      {Object.entries(families).map(([family, members]) => (
        <View key={family}>
          <Text style={styles.family}>{family}</Text>
          {Object.keys(members).map((member) => (
            <Pressable key={member} role="button" style={styles.row} onPress={() => setName(member)}>
              <Text>{member}</Text>
            </Pressable>
          ))}
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * Gallery is declared first, which makes it the initial route. The app's own screens are
 * registered beside it so that links inside samples have somewhere to go. Rewards and FeedbackHost
 * come after the navigator, so they stay mounted across navigation and are laid out outside any
 * screen.
 */
const Root = () => (
  <View style={layout.fill}>
    <NavigationContainer ref={navigator}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Gallery" component={Gallery} />
        <Stack.Screen name="TabNav" component={TabNav} />
        {Object.entries(screens).map(([name, load]) => (
          <Stack.Screen key={name} name={name}>
            {() => <LazyScreen load={load} />}
          </Stack.Screen>
        ))}
      </Stack.Navigator>
    </NavigationContainer>
    <Rewards />
    <FeedbackHost />
  </View>
);

const styles = StyleSheet.create({
  list: { backgroundColor: colors.white },
  family: { ...Theme.Semibold, padding: 15, fontSize: 16, color: colors.title },
  row: { paddingVertical: 10, paddingHorizontal: 15, borderTopWidth: 1, borderTopColor: colors.line },
});

// Registration must precede runApplication, which looks the component up by this name.
AppRegistry.registerComponent('main', () => Root);
// Only a browser has a document to mount into; on a phone the native side starts 'main' itself.
if (typeof document !== 'undefined') {
  dragWithMouse();
  AppRegistry.runApplication('main', { rootTag: document.getElementById('root') });
}
