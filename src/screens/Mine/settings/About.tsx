/*
 * Shows the app's version, links to its legal and company texts, and checks for updates. The
 * upgrade information is loaded when the screen opens, just to decide about the dot on the update
 * row. Pressing that row asks the server again and passes the fresh answer to UpdateModal, which
 * offers the download or only states the latest version.
 */
import { useRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { sameCode } from '@/base/codes';
import { APP_VERSION, COMPANY_NAME, RIGHTS_NOTICE, SLOGAN } from '@/base/config';
import { images } from '@/base/images';
import { colors, px2dp, Theme } from '@/base/theme';
import { notice } from '@/components/dialogs/notices/notices';
import { ValueRow } from '@/components/forms/rows';
import { Screen } from '@/components/Screen';
import { getUpgradeInfo, type UpgradeInfo } from '@/services/basics';
import { go } from '@/shell/go';
import { openOutside } from '@/shell/openOutside';
import type { Dialog } from '@/shell/Overlay';
import { Text } from '@/shell/Text';
import { useAnswer } from '@/shell/useAnswer';
import { useSubmit } from '@/shell/useSubmit';

/**
 * The upgrade information arrives as the argument of `show`, so the dialog keeps no copy of its
 * own.
 */
const UpdateModal = notice<object, [UpgradeInfo]>(
  { fadeOut: 170, tap: 'close' },
  ({ args: [{ upgrade, versions, downloadUrl }], dismiss }) => {
    // Closes the dialog before leaving the app, so that it isn't still open when the user comes
    // back.
    const download = () => {
      dismiss();
      void openOutside(downloadUrl);
    };
    // With an `upgrade` of 1 there are two buttons, and 确定 downloads. With another value 确定 is the
    // only button and just closes. A missing version leaves the text without a number.
    return {
      title: '检测更新',
      text: `当前最新版本${versions ?? ''}`,
      buttons: sameCode(upgrade, 1)
        ? [
            { label: '取消', press: dismiss },
            { label: '确定', press: download },
          ]
        : [{ label: '确定', press: dismiss }],
    };
  },
);

export default function About() {
  // Number comes first because the text '0' would be truthy by itself. 0, '0', null and a missing
  // answer all give false, and 1 or '1' gives true.
  const hasUpdate = Boolean(Number(useAnswer(getUpgradeInfo).value?.upgrade));
  const result = useRef<Dialog<[UpgradeInfo]>>(null);
  const submit = useSubmit();
  const checkForUpdate = () =>
    void submit(getUpgradeInfo, {
      // The dialog destructures the information, so an empty answer must not reach it.
      requires: (info) => info,
      // The dialog is part of this screen and can't be shown once the screen is gone.
      onSuccessIfMounted: (info) => result.current?.show(info),
    });
  return (
    <Screen title="关于我们">
      <Image source={images.base.qlx_logo} style={styles.logo} />
      <Text style={styles.slogan}>{SLOGAN}</Text>
      <ValueRow label="版本信息" value={APP_VERSION} style={styles.row} />
      <ValueRow
        label="检查更新"
        value={`当前版本${APP_VERSION} `}
        style={styles.row}
        onPress={checkForUpdate}
      >
        {hasUpdate && <View aria-label="有新版本" style={styles.dot} />}
      </ValueRow>
      <ValueRow label="关于我们" style={styles.row} onPress={() => go.open('AboutDetail')} />
      <ValueRow label="隐私保护政策" style={styles.row} onPress={() => go.open('Protection')} />
      <View style={styles.foot}>
        <Text style={styles.small}>{COMPANY_NAME}</Text>
        <Text style={styles.small}>{RIGHTS_NOTICE}</Text>
      </View>
      <UpdateModal ref={result} />
    </Screen>
  );
}

/**
 * The foot's automatic top margin takes up the free height and pushes it to the bottom edge.
 */
const styles = StyleSheet.create({
  logo: {
    alignSelf: 'center',
    width: px2dp(81),
    height: px2dp(81),
    marginTop: 40,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: px2dp(19),
  },
  slogan: { marginTop: 14, marginBottom: 36, fontSize: 15, textAlign: 'center' },
  row: { minHeight: 49 },
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: colors.alarm },
  foot: { alignItems: 'center', gap: 4, marginTop: 'auto', paddingBottom: 20 + Theme.bottomBarHeight },
  small: { fontSize: 11, color: colors.secondary },
});
