import { useState } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { UserDefaults } from '@/base/storage';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { go } from '@/shell/go';
import { Text } from '@/shell/Text';

const { guidance1, guidance2, guidance3 } = images.home;
const PAGES = Object.entries({ guidance1, guidance2, guidance3 });
const { screenWidth: width, screenHeight: height } = Theme;

export default function GuidanceScreen() {
  const [shown, setShown] = useState(0);
  const leave = () => {
    void UserDefaults.setObject('SHOW_APP_GUIDANCE', '1');
    go.resetToTabs();
  };
  return (
    <ScrollView
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={50}
      onScroll={({ nativeEvent }) => setShown(Math.round(nativeEvent.contentOffset.x / width))}
    >
      {PAGES.map(([name, picture], page) => (
        <View key={name} style={styles.page}>
          <Image source={picture} style={styles.picture} />
          {page === PAGES.length - 1 && (
            <Pressable role="button" style={styles.button} onPress={leave}>
              <Text style={styles.label}>立即体验</Text>
            </Pressable>
          )}
          <View style={styles.dots}>
            {PAGES.map(([dot], index) => (
              <View key={dot} style={[styles.dot, index === shown && styles.current]} />
            ))}
          </View>
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { width, height, alignItems: 'center' },
  picture: { position: 'absolute', width, height },
  button: {
    ...layout.centred,
    position: 'absolute',
    bottom: px2dp(66.5),
    width: px2dp(90),
    height: px2dp(30),
    borderWidth: 1,
    borderRadius: px2dp(15),
    borderColor: colors.blue,
  },
  label: { fontSize: 14, color: colors.blue },
  dots: { position: 'absolute', bottom: px2dp(23.5), flexDirection: 'row', gap: 12.5 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: '#D8D8D8' },
  current: { width: 28, backgroundColor: colors.blue },
});
