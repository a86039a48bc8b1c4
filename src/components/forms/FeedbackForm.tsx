/*
 * Collects a text in local state and posts it when the button is pressed. `submit` takes the
 * request together with the messages for its outcome, and `onSent` is passed on as its success
 * callback. The text is never cleared here, so after a refusal it is still there to send again.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { colors } from '@/base/theme';
import { postAddUserFeedback } from '@/services/user';
import { Button } from '@/shell/Button';
import { toast } from '@/shell/feedback';
import { useSubmit } from '@/shell/useSubmit';
import { TextArea } from './TextArea';

interface Props {
  placeholder: string;
  above?: ReactNode;
  below?: ReactNode;
  /** Toast after success. */
  done?: string;
  onSent: () => void;
}

/** Sends the platform a free text. */
export function FeedbackForm({ placeholder, above, below, done, onSent }: Props) {
  const [feedbackContent, setFeedbackContent] = useState('');
  const submit = useSubmit();
  const send = () => {
    // An empty text gets a hint and no request.
    if (!feedbackContent) return toast('您还没提出建议呢');
    // Nothing waits for the result: what follows is up to the options.
    void submit(() => postAddUserFeedback({ feedbackContent }), {
      spinner: true,
      done,
      refused: '提交失败',
      onSuccessIfMounted: onSent,
    });
  };
  return (
    <ScrollView keyboardShouldPersistTaps="handled" style={styles.page} contentContainerStyle={styles.form}>
      {above}
      <TextArea placeholder={placeholder} value={feedbackContent} onChangeText={setFeedbackContent} />
      {below}
      <Button title="提交" size="large" style={styles.button} onPress={send} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  form: { gap: 12, padding: 15 },
  button: { marginTop: 28 },
});
