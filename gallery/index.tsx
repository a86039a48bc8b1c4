// Stays first: brings the loader that dialogs are fetched with.
import 'expo';
import { NavigationContainer, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useState } from 'react';
import { AppRegistry, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { screens } from '@/app/screens';
import { colors, layout, Theme } from '@/base/theme';
import { dragWithMouse } from '@/platform/mouse';
import { FeedbackHost } from '@/shell/FeedbackHost';
import { go, navigator } from '@/shell/go';
import { Text } from '@/shell/Text';
import { families } from './families';

const Stack = createNativeStackNavigator<Record<string, object | undefined>>();
const samples = Object.assign({}, ...Object.values(families)) as (typeof families)[string];

/** Every widget and dialog with sample data; "?show=ShareModal" opens one at once. */
function Gallery() {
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

/** Stands for every page that a sample opens. */
function Opened() {
  const { name, params } = useRoute();
  return (
    <Pressable role="button" style={[layout.fill, layout.centred, styles.page]} onPress={go.back}>
      <Text>
        {name} {JSON.stringify(params)}
      </Text>
    </Pressable>
  );
}

const Root = () => (
  <View style={layout.fill}>
    <NavigationContainer ref={navigator}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Gallery" component={Gallery} />
        {['TabNav', ...Object.keys(screens)].map((name) => (
          <Stack.Screen key={name} name={name} component={Opened} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
    <FeedbackHost />
  </View>
);

const styles = StyleSheet.create({
  list: { backgroundColor: colors.white },
  family: { ...Theme.Semibold, padding: 15, fontSize: 16, color: colors.title },
  row: { paddingVertical: 10, paddingHorizontal: 15, borderTopWidth: 1, borderTopColor: colors.line },
  page: { backgroundColor: colors.white },
});

AppRegistry.registerComponent('main', () => Root);
if (typeof document !== 'undefined') {
  dragWithMouse();
  AppRegistry.runApplication('main', { rootTag: document.getElementById('root') });
}
