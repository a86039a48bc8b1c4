/*
 * Wraps the shared `FeedbackForm` in a titled screen and supplies its label, hint and success
 * text. It keeps no state of its own: the form is handed `close` as `onSent`, so leaving the
 * screen is tied to a sent message.
 */
import { StyleSheet } from 'react-native';
import { colors, Theme } from '@/base/theme';
import { FeedbackForm } from '@/components/forms/FeedbackForm';
import { Screen } from '@/components/Screen';
import { useClose } from '@/shell/go';
import { Text } from '@/shell/Text';

export default function Opinion() {
  const close = useClose();
  return (
    <Screen title="意见反馈">
      <FeedbackForm
        above={<Text style={styles.label}>请描述具体问题</Text>}
        placeholder="亲，我们非常重视您给我们提出宝贵的建议，帮助我们不断完善产品，谢谢！"
        done="提交成功"
        onSent={close}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({ label: { ...Theme.Semibold, fontSize: 16, color: colors.title } });
