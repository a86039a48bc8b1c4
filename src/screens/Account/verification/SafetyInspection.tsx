/*
 * Lets the user go on to a new password or a new phone once the server accepts a code for the
 * number stored with the account. The boxes report each change into `code`, and the button hands
 * that to `verify`, which checks the length, tracks the step and posts it. The route's `type`
 * decides which page follows.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, layout } from '@/base/theme';
import { track } from '@/platform/analytics';
import { postVerificationPhoneNo } from '@/services/user';
import { toast } from '@/shell/feedback';
import { go, useParams } from '@/shell/go';
import { Text } from '@/shell/Text';
import { useUser } from '@/shell/user';
import { useSubmit } from '@/shell/useSubmit';
import { AccountPage } from '../parts/AccountPage';
import { SubmitButton } from '../parts/fields';
import { PhoneVerification } from './PhoneVerification';

/** Verifies the bound phone before a password or the phone is changed. */
export default function SafetyInspection() {
  const { type } = useParams<'SafetyInspection'>();
  const phone = useUser('phoneNo');
  const [code, setCode] = useState('');
  const submit = useSubmit();
  const verify = () => {
    // Only `onChange` is passed to the boxes, so a press can come with an unfinished code. With 5
    // digits, the toast shows and neither the tracking nor the request happens.
    if (code.length !== 6) return toast('请输入验证码');
    track('mycenter_tool_loginpassword_next');
    return submit(() => postVerificationPhoneNo({ phone, verifyCode: code }), {
      // Any type but 'phone' ends at NewPwd, which receives it to tell its own cases apart.
      onSuccessIfMounted: () => (type === 'phone' ? go.open('BindPhone') : go.open('NewPwd', { type })),
    });
  };
  return (
    <AccountPage title="安全检测">
      <View style={styles.note}>
        <Text style={styles.badge}>i</Text>
        <Text style={styles.text}>为确保是你本人操作，请完成以下验证</Text>
      </View>
      <PhoneVerification phone={phone} onChange={setCode} />
      <SubmitButton color={colors.deepBlue} title="下一步" busy={submit.busy} onPress={verify} />
    </AccountPage>
  );
}

const styles = StyleSheet.create({
  note: { ...layout.row, marginBottom: 20 },
  badge: {
    width: 14,
    marginRight: 6,
    borderRadius: 7,
    backgroundColor: colors.deepBlue,
    fontSize: 10,
    lineHeight: 14,
    textAlign: 'center',
    color: colors.white,
  },
  text: { fontSize: 13, color: colors.secondary },
});
