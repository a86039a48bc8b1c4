/*
 * Draws a full-screen card with the new version, its scrollable description and one download
 * button. The card has no way to close it: `start` returns once it has shown this step, so neither
 * the advert nor the tabs follow. A press ends the login and hands the download address to the
 * system.
 */
import { ImageBackground, ScrollView, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { clearUser } from '@/base/session';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import type { Upgrade } from '@/services/basics';
import { Button } from '@/shell/Button';
import { openOutside } from '@/shell/openOutside';
import { Text } from '@/shell/Text';

/** Blocks the app until the new version is installed. */
export function ForcedUpgrade({ upgrade }: { upgrade: Upgrade }) {
  // The login is cleared before the address opens, so the user is signed out even if opening
  // fails. The card stays, and the button can be pressed again.
  const download = () => {
    clearUser();
    void openOutside(upgrade.downloadUrl);
  };
  return (
    <View style={[layout.fill, layout.centred, styles.background]}>
      <ImageBackground source={images.base.update_bg} style={styles.card}>
        <Text style={styles.title}>升级{upgrade.newVersions}新版本</Text>
        <ScrollView style={styles.about}>
          <Text style={styles.text}>{upgrade.describes}</Text>
        </ScrollView>
        <Button title="立即升级" style={styles.button} onPress={download} />
      </ImageBackground>
    </View>
  );
}

const styles = StyleSheet.create({
  background: { backgroundColor: Theme.grayColor },
  card: {
    width: px2dp(292),
    height: px2dp(407),
    paddingTop: px2dp(202),
    paddingBottom: px2dp(24),
    alignItems: 'center',
  },
  title: { ...Theme.Semibold, fontSize: 18, color: colors.title },
  about: { alignSelf: 'stretch', marginVertical: 12, marginHorizontal: px2dp(28) },
  text: { fontSize: 14, lineHeight: 22 },
  button: { width: px2dp(184), height: px2dp(40) },
});
