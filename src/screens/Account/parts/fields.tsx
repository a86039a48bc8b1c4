import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Image, Pressable, StyleSheet, type TextInputProps, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout } from '@/base/theme';
import { CodeInput } from '@/components/CodeInput';
import { CountDown, type CountDownButton } from '@/components/CountDown';
import { Text } from '@/shell/Text';
import { TextInput } from '@/shell/TextInput';
import { type SmsOptions, useSmsCode } from './useSmsCode';

interface FieldProps extends TextInputProps {
  /** Behind the text. */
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
  const [clear, setClear] = useState(false);
  const { eyes_open, eyes_close } = images.newlogin;
  const eye = (
    <Pressable
      role="button"
      aria-label={clear ? '隐藏密码' : '显示密码'}
      style={styles.eye}
      onPress={() => setClear(!clear)}
    >
      <Image source={clear ? eyes_open : eyes_close} style={styles.eyeIcon} />
    </Pressable>
  );
  return <Field secureTextEntry={!clear} end={eye} {...props} />;
}

interface SendProps extends SmsOptions {
  phone: string;
  /** Sends the first code without being asked. */
  atOnce?: boolean;
}

/** Sends a code to the phone and shows when the next one can be asked for. */
export function SendCode({ phone, atOnce, ...options }: SendProps) {
  const { left, send } = useSmsCode(phone, options);
  const begin = useEffectEvent(send);
  useEffect(() => {
    if (atOnce) begin();
  }, [atOnce]);
  return (
    <Pressable role="button" style={styles.send} onPress={send}>
      <Text style={[styles.sendText, left > 0 && styles.waiting]}>
        {left ? `重新发送(${left})` : '获取验证码'}
      </Text>
    </Pressable>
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

export const NO_PHONE: PhoneAndCode = { phone: '', code: '' };
export const filledIn = ({ phone, code }: PhoneAndCode) => phone.length === 11 && code !== '';

/** A phone number, and the code that was sent to it. */
export const PhoneFields = ({ value, onChange, ...options }: PhoneFieldsProps & SmsOptions) => (
  <>
    <Field
      placeholder="手机号"
      inputMode="numeric"
      autoComplete="tel"
      maxLength={11}
      value={value.phone}
      onChangeText={(phone) => onChange({ ...value, phone })}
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

/** The same in the older look, with a box for each digit. */
export function PhoneAndBoxes({ value, onChange }: PhoneFieldsProps) {
  const button = useRef<CountDownButton>(null);
  const { send } = useSmsCode(value.phone, { sent: () => button.current?.startCountdown() });
  return (
    <>
      <Field
        placeholder="输入手机号"
        inputMode="numeric"
        autoComplete="tel"
        maxLength={11}
        value={value.phone}
        onChangeText={(phone) => onChange({ ...value, phone })}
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
  words?: string;
  link: string;
  onPress: () => void;
}

/** A way out of the form, under its fields. */
export const FieldLink = ({ words, link, onPress }: LinkProps) => (
  <Text role="link" style={styles.linkLine} onPress={onPress}>
    {words}
    <Text style={styles.link}>{link}</Text>
  </Text>
);

interface SubmitProps {
  title: string;
  ready: boolean;
  /** In the darker blue. */
  deep?: boolean;
  onPress: () => void;
}

/** The main button of a form, inert until the form is filled in. */
export const SubmitButton = ({ title, ready, deep, onPress }: SubmitProps) => (
  <Pressable
    role="button"
    disabled={!ready}
    style={[styles.submit, ready && (deep ? styles.deep : styles.ready)]}
    onPress={onPress}
  >
    <Text style={[styles.submitText, ready && styles.readyText]}>{title}</Text>
  </Pressable>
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
  submit: { ...layout.centred, height: 46, marginTop: 36, borderRadius: 23, backgroundColor: colors.line },
  ready: { backgroundColor: colors.blue },
  deep: { backgroundColor: colors.deepBlue },
  submitText: { fontSize: 16, color: colors.disabled },
  readyText: { color: colors.white },
});
