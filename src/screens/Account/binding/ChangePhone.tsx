/*
 * Shows the bound phone number and starts its replacement. The type 'phone' sends the user from
 * `SafetyInspection`, where the old number is checked, to `BindPhone` for the new one, and
 * `PhoneCode` completes the change.
 */
import { StyleSheet } from 'react-native';
import { colors } from '@/base/theme';
import { track } from '@/platform/analytics';
import { go } from '@/shell/go';
import { Text } from '@/shell/Text';
import { useUser } from '@/shell/user';
import { AccountPage } from '../parts/AccountPage';
import { SubmitButton } from '../parts/fields';

export default function ChangePhone() {
  const phone = useUser('phoneNo');
  return (
    <AccountPage title="更换手机号">
      <Text>你当前绑定的手机号为：</Text>
      <Text style={styles.phone}>{phone}</Text>
      <SubmitButton
        title="更换手机"
        onPress={() => {
          track('mycenter_tool_phonenumber_change');
          go.open('SafetyInspection', { type: 'phone' });
        }}
      />
    </AccountPage>
  );
}

const styles = StyleSheet.create({ phone: { marginTop: 10, fontSize: 22, color: colors.title } });
