/*
 * Shows the user's superior if one is given, or else a form for entering a friend's invitation
 * code. The two cases are separate components, so the form's state and hooks exist only while the
 * form is shown. Submitting goes through `sendOnce` and, on success, reloads the user's data and
 * closes the card. Both cases also show the user's own code.
 */
import { useState } from 'react';
import { Image, Keyboard, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { Avatar } from '@/components/Avatar';
import { Card, CardButton } from '@/components/dialogs/cards/Card';
import { getRefresh } from '@/services/login';
import { getAddInvitationCode, type Superior } from '@/services/userShare';
import { Button } from '@/shell/Button';
import type { Shown } from '@/shell/Overlay';
import { dataOrThrow } from '@/shell/pageOf';
import { sendOnce } from '@/shell/sendOnce';
import { Text } from '@/shell/Text';
import { TextInput } from '@/shell/TextInput';
import { setValue } from '@/shell/traces';
import { fetchUserInfo, useUser } from '@/shell/user';
import { useSubmit } from '@/shell/useSubmit';
import { InvitationCode } from './InvitationCode';

/**
 * The argument decides the case once per opening; a successful binding closes the card and does
 * not switch it to the superior's details.
 */
export default function InvitationCard({ args: [superior], dismiss }: Shown<[superior?: Superior]>) {
  if (!superior) return <BindingForm dismiss={dismiss} />;
  // `!!` turns an empty phone number into false. An empty string itself would be rendered as text
  // directly inside a `View`, which React Native does not allow.
  return (
    <Card style={styles.card}>
      <Text style={styles.title}>我的上级好友</Text>
      <Avatar url={superior.headUrl} size={75} />
      <Text style={styles.name}>{superior.nickname}</Text>
      {!!superior.phoneNo && (
        <View style={styles.line}>
          <Image source={images.base.phone} style={styles.icon} />
          <Text>{superior.phoneNo}</Text>
        </View>
      )}
      <CardButton label="我知道了" onPress={dismiss} />
      <InvitationCode />
    </Card>
  );
}

/**
 * Asks the server for the current referrer and gives it as a string: 12 becomes "12", and a
 * missing or null id becomes "". `bind` hands this to `sendOnce` along with the request. A failed
 * answer throws, so it is not mistaken for having no referrer.
 */
const superiorId = setValue(async () => String((await dataOrThrow(getRefresh())).referrerId ?? ''));

function BindingForm({ dismiss }: { dismiss: () => void }) {
  const [code, setCode] = useState('');
  // Compared with the string "1", so any other value, including one not loaded yet, hides the
  // confirm button and leaves only the cancel button.
  const mayBind = useUser('invitationCode2') === '1';
  const submit = useSubmit();
  const bind = () =>
    void submit(() => sendOnce(getAddInvitationCode, code, superiorId), {
      done: '绑定成功',
      // Reloading the user does not depend on the card, so it belongs to the plain success
      // handler; closing matters only while the card is still mounted.
      onSuccess: () => void fetchUserInfo(),
      onSuccessIfMounted: dismiss,
    });
  // Puts the keyboard away first, as the field may still have the focus when the card closes.
  const cancel = () => {
    Keyboard.dismiss();
    dismiss();
  };
  return (
    <Card style={styles.card}>
      <Text style={styles.title}>好友关系邀请码</Text>
      <InvitationCode />
      <TextInput
        aria-label="好友的邀请码"
        placeholder="填写ta的邀请码，绑定好友关系"
        returnKeyType="done"
        style={styles.field}
        value={code}
        onChangeText={setCode}
      />
      <Text style={styles.note}>* 您只能拥有1个上级好友关系，且建立关系后不能解除。</Text>
      <View style={styles.buttons}>
        <Button title="先等等" variant="muted" style={layout.fill} onPress={cancel} />
        {mayBind && <Button title="确定" busy={submit.busy} style={layout.fill} onPress={bind} />}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { width: px2dp(310), gap: 14, paddingVertical: 24, paddingHorizontal: 15 },
  title: { ...Theme.Semibold, fontSize: 18, color: colors.title },
  name: { ...Theme.Medium, fontSize: 16, color: colors.title },
  line: { ...layout.row, gap: 6 },
  icon: { width: 18, height: 18 },
  field: {
    alignSelf: 'stretch',
    height: 44,
    borderRadius: 6,
    fontSize: 14,
    textAlign: 'center',
    backgroundColor: colors.ground,
  },
  note: { fontSize: 11, lineHeight: 18, color: colors.secondary },
  buttons: { flexDirection: 'row', alignSelf: 'stretch', gap: 12, marginTop: 4 },
});
