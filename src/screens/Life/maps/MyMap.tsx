/*
 * Shows one button per map action, to check whether an app is installed or to open it with a fixed
 * route, and reports the outcome in a dialog. The table `ACTIONS` supplies both titles and work,
 * so a new entry there is enough for a new button.
 */
import { StyleSheet, View } from 'react-native';
import { px2dp } from '@/base/theme';
import { Screen } from '@/components/Screen';
import { Button } from '@/shell/Button';
import { ask } from '@/shell/feedback';
import { MapLauncher, Mode } from './MapLauncher';

const ROUTE = {
  slat: 39.92848272,
  slon: 116.39560823,
  sname: 'A',
  dlat: 39.98848272,
  dlon: 116.47560823,
  dname: 'B',
  mode: Mode.DRIVING,
};

const ACTIONS: Record<string, () => Promise<boolean | string>> = {
  是否安装高德地图: MapLauncher.isInstallAmap,
  是否安装腾讯地图: MapLauncher.isInstallQQMap,
  是否安装百度地图: MapLauncher.isInstallBaiDuMap,
  // The later keys override the names "A" and "B" from `ROUTE`; the coordinates stay.
  打开高德地图: () => MapLauncher.openAmap({ ...ROUTE, sname: '我的位置', dname: '终点' }),
  打开腾讯地图: () => MapLauncher.openQQMap(ROUTE),
  打开百度地图: () => MapLauncher.openBaiDuMap(ROUTE),
};

/**
 * Turns both outcomes into text: an installed check reads "true" or "false", and a rejection shows
 * its message.
 */
const report = async (outcome: Promise<boolean | string>) =>
  ask(await outcome.then(String, (error: Error) => error.message), undefined, '确定');

/** A page for trying the map apps on a phone. */
export default function MyMap() {
  return (
    <Screen title="我的地图">
      <View style={styles.buttons}>
        {Object.entries(ACTIONS).map(([title, run]) => (
          <Button key={title} title={title} size="large" variant="outline" onPress={() => report(run())} />
        ))}
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  buttons: { gap: 15, padding: px2dp(30) },
});
