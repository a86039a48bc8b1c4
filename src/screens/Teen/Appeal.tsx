/*
 * Takes the user's reason in a feedback form and, once it is sent, covers the page with a notice
 * whose button leads back to the teen home.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { colors } from '@/base/theme';
import { FeedbackForm } from '@/components/forms/FeedbackForm';
import { Screen } from '@/components/Screen';
import { go } from '@/shell/go';
import { Text } from '@/shell/Text';
import { BlockingNotice } from './parts/BlockingNotice';

const NOTE =
  '* 请详细填写您的修改密码申诉理由，如申诉成功系统将为您重置密码，并将重置后的密码发送到您的消息中心，您持新密码可进行青少年模式切换';

/** Asks the platform to reset a forgotten guardian password. */
export default function Appeal() {
  // Never set back: the notice stays until its button resets the stack. That mounts a new teen
  // home, which reports use again at once.
  const [isSent, setSent] = useState(false);
  return (
    <Screen title="改密申诉">
      <FeedbackForm
        placeholder="请填写您的改密申诉理由"
        below={<Text style={styles.note}>{NOTE}</Text>}
        onSent={() => setSent(true)}
      />
      {isSent && (
        <BlockingNotice
          text="您的改密申诉已提交，请耐心等待申诉结果"
          button="返回首页"
          onPress={() => go.resetTo('Adolescent')}
        />
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({ note: { fontSize: 12, lineHeight: 19, color: colors.secondary } });
