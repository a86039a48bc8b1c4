/*
 * Shows the name of its own route above a fixed text, so one component can serve many routes.
 */
import { useRoute } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';
import { colors, layout, Theme } from '@/base/theme';
import { go } from '@/shell/go';
import { Text } from '@/shell/Text';

/** The placeholder for every screen that isn't built yet. */
export default function Later() {
  const { name } = useRoute();
  // The link back is left out while `TabNav` is the current route, since the screen is then a tab
  // and not a page opened on top of something.
  return (
    <View style={[layout.fill, layout.centred, styles.page]}>
      <Text style={styles.title}>{name}</Text>
      <Text>这个页面还在建设中</Text>
      {go.current() !== 'TabNav' && (
        <Pressable role="button" style={styles.back} onPress={go.back}>
          <Text style={styles.link}>返回</Text>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  title: { ...Theme.Semibold, marginBottom: 8, fontSize: 16, color: colors.title },
  back: { padding: 16 },
  link: { color: colors.blue },
});
