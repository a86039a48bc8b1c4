/*
 * Shows the introduction pictures as full-screen pages that are swiped sideways, with dots for the
 * position. The last page alone has a button, which stores that the guide was seen and resets to
 * the tabs.
 */
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { UserDefaults } from '@/base/storage';
import { colors, px2dp, Theme } from '@/base/theme';
import { Button } from '@/shell/Button';
import { go } from '@/shell/go';

const { guidance1, guidance2, guidance3 } = images.home;
/**
 * The entry order is the page order, and the names serve as React keys.
 */
const PAGES = Object.entries({ guidance1, guidance2, guidance3 });
const { screenWidth: width, screenHeight: height } = Theme;

export default function GuidanceScreen() {
  // The page nearest to the scroll offset. With a width of 400, an offset of 590 gives
  // round(1.475) = 1 and 610 gives round(1.525) = 2, so the dot changes halfway through a swipe.
  const [shown, setShown] = useState(0);
  const leave = () => {
    // Not awaited: leaving doesn't wait for the storage.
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
            <Button variant="outline" size="small" title="立即体验" style={styles.button} onPress={leave} />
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
  button: { position: 'absolute', bottom: px2dp(66.5), width: px2dp(90), height: px2dp(30) },
  dots: { position: 'absolute', bottom: px2dp(23.5), flexDirection: 'row', gap: 12.5 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: '#D8D8D8' },
  current: { width: 28, backgroundColor: colors.blue },
});
