/*
 * Submits a complete SMS code for the phone number in the route, as soon as the boxes report one.
 * `verify` builds the options both purposes share, then lets the route's `type` choose: 'pwd'
 * checks the code and goes on to NewPwd, anything else changes the user's phone number and leaves
 * the account pages. `latestCode` ties the requests together, as several can be under way.
 */
import { useRef } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { colors } from '@/base/theme';
import { postUpdatePhoneNo, postVerificationPhoneNo } from '@/services/user';
import { UNEXPECTED_ANSWER } from '@/shell/failureText';
import { toast } from '@/shell/feedback';
import { go, useParams } from '@/shell/go';
import { fetchUserInfo } from '@/shell/user';
import { useSubmit } from '@/shell/useSubmit';
import { AccountPage } from '../parts/AccountPage';
import { leaveAccountPages } from '../parts/signIn';
import { PhoneVerification } from './PhoneVerification';

/** Verifies an SMS code, to reset a forgotten password or to bind a new phone. */
export default function PhoneCode() {
  const { phone, type } = useParams<'PhoneCode'>();
  const submit = useSubmit();
  // A ref, because the handler of an earlier request must read the newest code and not the value
  // from its own render.
  const latestCode = useRef('');
  const verify = (verifyCode: string) => {
    latestCode.current = verifyCode;
    const body = { phone, verifyCode };
    // With its own key, a corrected code doesn't wait for the answer to the wrong one.
    const options = {
      key: verifyCode,
      keepKeyboard: true,
      // If 111111 is followed by 123456, a late refusal of 111111 finds 123456 here and stays
      // silent, so it can't pass for the answer to the newer code.
      onRefused: ({ message }: { message: string }) => {
        if (latestCode.current === verifyCode) toast(message || UNEXPECTED_ANSWER);
      },
    };
    if (type === 'pwd') {
      return submit(() => postVerificationPhoneNo(body), {
        ...options,
        onSuccessIfMounted: () => go.open('NewPwd', { type: 'forgetPwd', phone }),
      });
    }
    return submit(() => postUpdatePhoneNo(body), {
      ...options,
      done: '修改成功',
      onSuccess: () => void fetchUserInfo(),
      onSuccessIfMounted: leaveAccountPages,
    });
  };
  return (
    <AccountPage heading="输入验证码" subtitle="验证码已发送至">
      <PhoneVerification sendOnMount phone={phone} onEnd={verify} />
      {submit.busy && <ActivityIndicator color={colors.blue} style={styles.indicator} />}
    </AccountPage>
  );
}

const styles = StyleSheet.create({ indicator: { marginTop: 24 } });
