/*
 * Draws groups of news entries, each a time above a white card, from fixed data. The number of
 * entries per group is the one thing that varies, to show cards of different heights.
 */
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout, Theme } from '@/base/theme';
import { Screen } from '@/components/Screen';
import { Text } from '@/shell/Text';
import { Blank } from './parts';

/**
 * Entry keys repeat from group to group, which is allowed since each card maps over its own list.
 */
const GROUPS = [
  { id: 1, entries: ['1', '2'] },
  { id: 2, entries: ['1'] },
  { id: 3, entries: ['1', '2', '3'] },
];

/** A static mock-up of `WatchPush`. */
export default function WatchNews() {
  // The title is held to one line, so a long one is cut off and the row keeps the height of its
  // picture.
  return (
    <Screen title="看点推送">
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        {GROUPS.map(({ id, entries }) => (
          <View key={id}>
            <Text style={styles.time}>12:11</Text>
            <View style={styles.card}>
              {entries.map((entry) => (
                <View key={entry} style={styles.entry}>
                  <Blank style={styles.picture} />
                  <View style={styles.details}>
                    <Text numberOfLines={1} style={styles.title}>
                      雨天骑车出门前，先检查这三个地方…
                    </Text>
                    <View style={layout.row}>
                      <Image source={images.base.pl_circle} style={styles.avatar} />
                      <Text style={styles.name}>Quorilex</Text>
                    </View>
                  </View>
                </View>
              ))}
            </View>
          </View>
        ))}
      </ScrollView>
    </Screen>
  );
}

/**
 * `details` stretches to the picture's height of 60 and spreads its two lines to the top and
 * bottom. The bottom padding keeps the last card clear of the system bar.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: colors.ground },
  content: { paddingBottom: Theme.bottomBarHeight },
  time: { marginVertical: 15, fontSize: 12, textAlign: 'center', color: colors.secondary },
  card: { marginHorizontal: 15, paddingHorizontal: 12, borderRadius: 6, backgroundColor: colors.white },
  entry: { flexDirection: 'row', paddingVertical: 12 },
  picture: { width: 106, height: 60 },
  details: { flex: 1, justifyContent: 'space-between', marginLeft: 10 },
  title: { fontSize: 15, color: colors.title },
  avatar: { width: 20, height: 20, borderRadius: 10 },
  name: { marginLeft: 6, fontSize: 12, color: colors.secondary },
});
