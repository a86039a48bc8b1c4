/*
 * Lists the account settings and picks the page behind a row from the user's phone number and, for
 * the payment password, from `isPaymentPwd` too. Turning recommendations off and signing out both
 * wait for a dialog that is shown through a ref. The recommendation switch and the environment
 * live in `UserDefaults`, under 'tuisong' and 'URL'. Signing out asks the server first, then
 * clears the user, emits two events and closes the screen.
 */
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { sameCode } from '@/base/codes';
import { ENVIRONMENTS } from '@/base/config';
import { emit } from '@/base/events';
import { clearUser, isTeenMode, loginToken } from '@/base/session';
import { UserDefaults } from '@/base/storage';
import { colors, px2dp, Theme } from '@/base/theme';
import { usePaymentPassword } from '@/components/checkout/usePaymentPassword';
import { notice, SignoutModal } from '@/components/dialogs/notices/notices';
import { ValueRow } from '@/components/forms/rows';
import { SwitchRow } from '@/components/forms/Switch';
import { Screen } from '@/components/Screen';
import { track } from '@/platform/analytics';
import { getExit } from '@/services/login';
import { Button } from '@/shell/Button';
import { toast } from '@/shell/feedback';
import { go, useClose } from '@/shell/go';
import type { Dialog } from '@/shell/Overlay';
import { Pressable } from '@/shell/Pressable';
import { fetchUserInfo, updateUserInfo, user, useUser } from '@/shell/user';

const RECOMMENDATION_HINT = '关闭后将无法看到个性化推荐内容';

/**
 * Both directions of the switch end here: turning off comes through the dialog, turning on
 * straight from the row. Resetting to the tabs removes the settings screen, so the row needs no
 * state change and reads the stored value when it is mounted again.
 */
function setRecommendations(isOn: boolean) {
  void UserDefaults.setObject('tuisong', isOn);
  go.resetToTabs(0);
}

const TurnOffModal = notice({ fadeOut: 170 }, ({ dismiss }) => ({
  text: RECOMMENDATION_HINT,
  buttons: [
    { label: '取消', press: dismiss },
    { label: '关闭推荐', press: () => setRecommendations(false) },
  ],
}));

async function toggleEnvironment() {
  // Any stored value other than the test one, including none at all, counts as production, so the
  // first long press switches to test. `isTest` describes the environment before the change, which
  // is why the toast names the opposite one.
  const isTest = (await UserDefaults.objectForKey('URL')) === ENVIRONMENTS.test;
  await UserDefaults.setObject('URL', isTest ? ENVIRONMENTS.production : ENVIRONMENTS.test);
  toast(isTest ? '修改为正式环境' : '修改为测试环境');
}

/** Only teen mode prevents it, which may have been switched on in another window or on another phone. */
async function signOut() {
  // Remembered so that, after the waits below, this login can be told from a later one.
  const token = loginToken();
  // A failed request turns into `undefined` instead of throwing, so being offline does not by
  // itself stop the sign-out.
  const answer = await getExit().catch(() => undefined);
  if (answer?.returnCode !== '0000') {
    const stored = await UserDefaults.objectForKey('USER_INFO');
    // The stored record goes first, as it can be newer than the one in memory. If it does not show
    // teen mode, the user is fetched anew, but only when the server did answer; after a failed
    // request no second one is made.
    if (stored && sameCode(stored.isJuvenile, 1)) updateUserInfo(stored);
    else if (answer) await fetchUserInfo();
    // Returns normally rather than throwing, so the caller still closes the screen while the user
    // stays signed in.
    if (isTeenMode()) return;
  }
  // Somebody may have signed in again while the request was running.
  if (loginToken() && loginToken() !== token) return;
  // Pages opened during the wait show this user's data too. An ended login has opened `Login`, which stays.
  if (loginToken()) go.toRoot();
  // The token may already be gone here. A login that ended during the wait skips `toRoot`, but its
  // user is still cleared and both events are still sent.
  clearUser();
  emit('hiddenBottom', { hidden: false });
  emit('NewsRefresh');
}

export default function Setting() {
  const phoneNo = useUser('phoneNo');
  const close = useClose();
  const turnOffDialog = useRef<Dialog>(null);
  const signOutDialog = useRef<Dialog>(null);
  const [isSigningOut, setSigningOut] = useState(false);
  const paymentPassword = usePaymentPassword();

  const openPhone = () => {
    track('mycenter_tool_phonenumber');
    go.open(phoneNo ? 'ChangePhone' : 'BindPhone');
  };
  const openLoginPassword = () => {
    track('mycenter_tool_loginpassword');
    if (phoneNo) go.open('SafetyInspection', { type: 'pwd' });
    else go.open('SetPwd', { text: '修改登录密码' });
  };
  // A phone number decides first: with one, `SafetyInspection` opens whatever `isPaymentPwd` says.
  // Without one, '0' starts the dialogs of `usePaymentPassword` on this screen, and any other
  // value leads to `SetPwd`.
  const openPaymentPassword = () => {
    track('mycenter_tool_paymentpassword');
    if (phoneNo) go.open('SafetyInspection', { type: 'paymentPwd' });
    else if (user('isPaymentPwd') === '0') paymentPassword.setFirst();
    else go.open('SetPwd', { text: '修改支付密码' });
  };
  const askToSignOut = () => {
    track('mycenter_tool_out');
    signOutDialog.current?.show();
  };
  // The busy flag is not reset, because `close` follows as soon as `signOut` resolves, even when
  // teen mode has prevented the sign-out.
  const confirmSignOut = () => {
    setSigningOut(true);
    void signOut().then(close);
  };

  return (
    <Screen grey title="设置">
      <ScrollView>
        <View style={styles.group}>
          <ValueRow label="手机号" value={phoneNo} onPress={openPhone} />
          <ValueRow label="账号与绑定" onPress={() => go.open('AccountBinding')} />
          <ValueRow label="登录密码" onPress={openLoginPassword} />
          <ValueRow label="支付密码" onPress={openPaymentPassword} />
          <RecommendationRow onTurnOff={() => turnOffDialog.current?.show()} />
        </View>
        <View style={styles.group}>
          <ValueRow label="注销账号" onPress={() => go.open('Logout')} />
        </View>
        <Pressable
          testID="environment-switch"
          accessible={false}
          focusable={false}
          style={styles.band}
          onLongPress={() => void toggleEnvironment()}
        />
      </ScrollView>
      <Button title="退出" size="large" busy={isSigningOut} style={styles.signOut} onPress={askToSignOut} />
      <TurnOffModal ref={turnOffDialog} />
      <SignoutModal ref={signOutDialog} onPress={confirmSignOut} />
      {paymentPassword.dialogs}
    </Screen>
  );
}

/**
 * Shows the stored switch without changing it on a tap. While it is on, a tap only calls
 * `onTurnOff`, so cancelling the dialog leaves the switch as it was; while it is off, a tap stores
 * the new value at once.
 */
function RecommendationRow({ onTurnOff }: { onTurnOff: () => void }) {
  const [isOn, setOn] = useState(true);
  useEffect(() => {
    // `??` keeps a stored `false`, which `||` would turn back into `true`. With nothing stored the
    // switch stays on, as it also does until the read has finished.
    void UserDefaults.objectForKey('tuisong').then((stored) => setOn(stored ?? true));
  }, []);
  return (
    <SwitchRow
      label="个性化推荐"
      hint={RECOMMENDATION_HINT}
      isOn={isOn}
      onChange={isOn ? onTurnOff : setRecommendations}
    />
  );
}

const styles = StyleSheet.create({
  group: { marginTop: 10, backgroundColor: colors.white },
  band: { height: px2dp(46), marginHorizontal: 20, cursor: 'auto' },
  signOut: { margin: 20, marginBottom: 30 + Theme.bottomBarHeight },
});
