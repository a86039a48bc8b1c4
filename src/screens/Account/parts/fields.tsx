import { type ComponentProps, type ReactNode, useRef, useState } from 'react';
import { Image, StyleSheet, type TextInputProps, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout, Theme } from '@/base/theme';
import { CodeInput } from '@/components/forms/CodeInput';
import { CountDown, type CountDownButton } from '@/components/forms/CountDown';
import { Button } from '@/shell/Button';
import { Text } from '@/shell/Text';
import { TextInput } from '@/shell/TextInput';
import { Touch } from '@/shell/Touch';
import { useOnMount } from '@/shell/useOnMount';
import { phoneDigits } from './rules';
import { type SmsOptions, useSmsCode } from './useSmsCode';

interface FieldProps extends TextInputProps {
  /** Shown at the right end. */
  end?: ReactNode;
}

export const Field = ({ end, ...input }: FieldProps) => (
  <View style={styles.field}>
    <TextInput
      aria-label={input.placeholder}
      autoCapitalize="none"
      autoCorrect={false}
      {...input}
      style={styles.input}
    />
    {end}
  </View>
);

/** Hides what is typed until the eye is pressed. */
export function PasswordField(props: TextInputProps) {
  const [visible, setVisible] = useState(false);
  const { eyes_open, eyes_close } = images.newlogin;
  const eye = (
    <Touch
      aria-label={visible ? '隐藏密码' : '显示密码'}
      style={styles.eye}
      onPress={() => setVisible(!visible)}
    >
      <Image source={visible ? eyes_open : eyes_close} style={styles.eyeIcon} />
    </Touch>
  );
  return <Field secureTextEntry={!visible} end={eye} {...props} />;
}

interface SendProps extends SmsOptions {
  phone: string;
  sendOnMount?: boolean;
}

/** Sends a code to the phone and counts down until the next one can be requested. */
export function SendCode({ phone, sendOnMount, ...options }: SendProps) {
  const { left, busy, send } = useSmsCode(phone, options);
  useOnMount(() => {
    if (sendOnMount) send();
  });
  return (
    <Touch style={styles.send} onPress={send}>
      <Text style={[styles.sendText, (busy || left > 0) && styles.waiting]}>
        {left ? `重新发送(${left})` : '获取验证码'}
      </Text>
    </Touch>
  );
}

interface BoxesProps {
  onChange?: (code: string) => void;
  /** Called with the complete code. */
  onEnd?: (code: string) => void;
}

/** Six boxes for a code, as wide as the form. */
export const CodeBoxes = (props: BoxesProps) => (
  <CodeInput maxLength={6} inputItemStyle={styles.box} {...props} />
);

interface PhoneAndCode {
  phone: string;
  code: string;
}

interface PhoneFieldsProps {
  value: PhoneAndCode;
  onChange: (value: PhoneAndCode) => void;
}

export const EMPTY_FORM: PhoneAndCode = { phone: '', code: '' };
export const filledIn = ({ phone, code }: PhoneAndCode) => phone.length === 11 && code !== '';

/** A phone number, and the code sent to it. */
export const PhoneFields = ({ value, onChange, ...options }: PhoneFieldsProps & SmsOptions) => (
  <>
    <Field
      placeholder="手机号"
      inputMode="numeric"
      autoComplete="tel"
      value={value.phone}
      onChangeText={(text) => onChange({ ...value, phone: phoneDigits(text) })}
    />
    <Field
      placeholder="验证码"
      inputMode="numeric"
      autoComplete="sms-otp"
      value={value.code}
      onChangeText={(code) => onChange({ ...value, code })}
      end={<SendCode phone={value.phone} {...options} />}
    />
  </>
);

/** The same fields for the older registration, with one box per digit. */
export function PhoneAndBoxes({ value, onChange }: PhoneFieldsProps) {
  const button = useRef<CountDownButton>(null);
  const { send } = useSmsCode(value.phone, { onSent: () => button.current?.startCountdown() });
  return (
    <>
      <Field
        placeholder="输入手机号"
        inputMode="numeric"
        autoComplete="tel"
        autoFocus={Theme.isIOS}
        value={value.phone}
        onChangeText={(text) => onChange({ ...value, phone: phoneDigits(text) })}
        end={
          <CountDown
            ref={button}
            style={styles.countDown}
            titleStyle={styles.sendText}
            shouldStartCountdown={send}
          />
        }
      />
      <View style={styles.boxes}>
        <CodeBoxes onChange={(code) => onChange({ ...value, code })} />
      </View>
    </>
  );
}

interface LinkProps {
  prefix?: string;
  link: string;
  onPress: () => void;
}

/** A link below the fields. */
export const FieldLink = ({ prefix, link, onPress }: LinkProps) => (
  <Text role="link" style={styles.linkLine} onPress={onPress}>
    {prefix}
    <Text style={styles.link}>{link}</Text>
  </Text>
);

/** The main button of a form. */
export const SubmitButton = (props: ComponentProps<typeof Button>) => (
  <Button size="large" style={styles.submit} {...props} />
);

const styles = StyleSheet.create({
  field: { ...layout.row, height: 56, borderBottomWidth: 1, borderBottomColor: colors.line },
  input: { flex: 1, minWidth: 0, height: '100%', fontSize: 16 },
  eye: { padding: 10, marginRight: -10 },
  eyeIcon: { width: 22, height: 22 },
  send: { paddingVertical: 10, paddingLeft: 12 },
  sendText: { fontSize: 14, color: colors.deepBlue },
  waiting: { color: '#4E4E4E' },
  countDown: { marginRight: 0 },
  boxes: { marginVertical: 16 },
  linkLine: { alignSelf: 'flex-end', paddingVertical: 14, fontSize: 13, color: colors.secondary },
  link: { fontSize: 13, color: colors.deepBlue },
  box: { flex: 1, width: 'auto', height: 'auto', aspectRatio: 1 },
  submit: { marginTop: 36 },
});
