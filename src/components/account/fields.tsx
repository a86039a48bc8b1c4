/*
 * Form fields for signing in by phone: a bordered text input, a password variant, a phone-and-code
 * pair, a side link and a submit button. `PasswordField` and `PhoneFields` both build on `Field`
 * and put their extra control into its `end` slot. The phone and code live with the caller:
 * `PhoneFields` reports edits through `onChange`, and `filledIn` tells whether the pair is
 * complete enough to pass as `ready` to `SubmitButton`. Only the password's visibility and the
 * resend countdown are kept in here.
 */
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Image, Pressable, StyleSheet, type TextInputProps, View } from 'react-native';
import { images } from '../../base/images';
import { colors, layout } from '../../base/theme';
import { Text } from '../../shell/Text';
import { TextInput } from '../../shell/TextInput';
import { useSmsCode } from './useSmsCode';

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
  // True while the password is readable. It starts hidden on each mount.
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
  // The caller's props are spread last, so a `secureTextEntry` or `end` passed in would replace
  // the toggle's own.
  return <Field secureTextEntry={!clear} end={eye} {...props} />;
}

interface SendProps {
  phone: string;
  /** Sends the first code without being asked. */
  atOnce?: boolean;
}

/** Sends a code to the phone and shows when the next one can be asked for. */
export function SendCode({ phone, atOnce }: SendProps) {
  const { left, send } = useSmsCode(phone);
  // Gives the effect the newest `send` without making it a dependency, so typing another phone
  // number does not send a code by itself.
  const begin = useEffectEvent(send);
  // Fires on mount when `atOnce` is set, and again only if `atOnce` turns from false to true.
  useEffect(() => {
    if (atOnce) begin();
  }, [atOnce]);
  // With `left` at 42 the label reads 重新发送(42) in the waiting colour; at 0 it goes back to 获取验证码.
  return (
    <Pressable role="button" style={styles.send} onPress={send}>
      <Text style={[styles.sendText, left > 0 && styles.waiting]}>
        {left ? `重新发送(${left})` : '获取验证码'}
      </Text>
    </Pressable>
  );
}

interface PhoneAndCode {
  phone: string;
  code: string;
}

interface PhoneFieldsProps {
  value: PhoneAndCode;
  /**
   * Receives the whole pair with one field changed, so the caller can store it as it is.
   */
  onChange: (value: PhoneAndCode) => void;
}

/**
 * A shared starting value. The fields copy it before changing anything, so it stays empty for the
 * next form.
 */
export const NO_PHONE: PhoneAndCode = { phone: '', code: '' };
/**
 * Counts characters, not digits: ten characters fail and eleven pass, while the code may have any
 * length above zero.
 */
export const filledIn = ({ phone, code }: PhoneAndCode) => phone.length === 11 && code !== '';

/** A phone number, and the code that was sent to it. */
export const PhoneFields = ({ value, onChange }: PhoneFieldsProps) => (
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
      end={<SendCode phone={value.phone} />}
    />
  </>
);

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
  onPress: () => void;
}

/** The main button of a form, inert until the form is filled in. */
export const SubmitButton = ({ title, ready, onPress }: SubmitProps) => (
  <Pressable role="button" disabled={!ready} style={[styles.submit, ready && styles.ready]} onPress={onPress}>
    <Text style={[styles.submitText, ready && styles.readyText]}>{title}</Text>
  </Pressable>
);

/**
 * The eye's negative right margin cancels its padding, so the touch area grows by 10 while the
 * icon stays flush with the end of the field.
 */
const styles = StyleSheet.create({
  field: { ...layout.row, height: 56, borderBottomWidth: 1, borderBottomColor: colors.line },
  input: { flex: 1, height: '100%', fontSize: 16 },
  eye: { padding: 10, marginRight: -10 },
  eyeIcon: { width: 22, height: 22 },
  send: { paddingVertical: 10, paddingLeft: 12 },
  sendText: { fontSize: 14, color: colors.deepBlue },
  waiting: { color: colors.secondary },
  linkLine: { alignSelf: 'flex-end', paddingVertical: 14, fontSize: 13, color: colors.secondary },
  link: { fontSize: 13, color: colors.deepBlue },
  submit: { ...layout.centred, height: 46, marginTop: 36, borderRadius: 23, backgroundColor: colors.line },
  ready: { backgroundColor: colors.deepBlue },
  submitText: { fontSize: 16, color: colors.disabled },
  readyText: { color: colors.white },
});
