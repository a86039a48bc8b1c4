/*
 * Explains the mode and its limits, and leads on to setting the password once the terms are
 * ticked. Pressing the button sends a usage report first, because the server refuses it under the
 * same limits that would lock the teen home. The answer decides the next page: the password, the
 * binding of a phone, or a message here.
 */
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { NO_PHONE } from '@/base/codes';
import { images } from '@/base/images';
import { colors, layout, Theme } from '@/base/theme';
import { Consent } from '@/components/forms/Consent';
import { Screen } from '@/components/Screen';
import { Button } from '@/shell/Button';
import { UNEXPECTED_ANSWER } from '@/shell/failureText';
import { toast } from '@/shell/feedback';
import { go } from '@/shell/go';
import { Text } from '@/shell/Text';
import { usePresence } from '@/shell/usePresence';
import { useSubmit } from '@/shell/useSubmit';
import { Rules } from './parts/Rules';
import { reportUse } from './parts/usage';

/**
 * For display only. The limits are applied by the server and reach the app as return codes, so a
 * change here changes no behaviour.
 */
const LIMITS = [
  {
    title: '时间锁 40分钟',
    text: '单日使用时长超过40分钟，需输入密码才能继续使用',
    icon: images.teenagers.time_lock,
  },
  { title: '禁用时间 22：00-6：00', text: '该时间段内无法使用Quorilex', icon: images.teenagers.night_lock },
];

/** Introduces teen mode. It can't be switched on while its own limits would lock the app. */
export default function Teenagers() {
  const [isAgreed, setAgreed] = useState(false);
  const submit = useSubmit();
  // The page can stay mounted under another one, so being mounted doesn't prove that the user is
  // still looking at it.
  const { isFocused } = usePresence();

  // The very report that the teen home sends each minute. At 23:00 it is refused, and the user
  // stays here with the server's message instead of entering a locked mode.
  const enable = () =>
    void submit(reportUse, {
      // A late answer must not open the password page over one the user has gone to meanwhile.
      onSuccessIfMounted: () => isFocused() && go.open('JuvenilePwd'),
      // A missing phone number leads to the binding page, which replaces this one, so going back
      // from there skips the introduction. Other refusals show their message, or a general text if
      // it is empty, even when the page has lost focus.
      onRefused: ({ returnCode, message }) => {
        if (returnCode !== NO_PHONE) toast(message || UNEXPECTED_ANSWER);
        else if (isFocused()) go.replace('TouristNewBindPhone');
      },
    });

  return (
    <Screen title="青少年模式">
      <ScrollView contentContainerStyle={styles.content}>
        <Image source={images.teenagers.img_yuong} style={styles.picture} />
        <Rules />
        {LIMITS.map(({ title, text, icon }) => (
          <View key={title} style={styles.limit}>
            <Image source={icon} style={styles.icon} />
            <View style={layout.fill}>
              <Text style={styles.title}>{title}</Text>
              <Text style={styles.note}>{text}</Text>
            </View>
          </View>
        ))}
      </ScrollView>
      <View style={styles.foot}>
        <Button
          title="启用青少年模式"
          size="large"
          disabled={!isAgreed}
          busy={submit.busy}
          onPress={enable}
        />
        <Consent
          label="我已同意"
          checked={isAgreed}
          onChange={setAgreed}
          link="《Quorilex青少年模式功能使用条款》"
          onOpen={() => go.open('TeenagerAgreement')}
        />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { padding: 15 },
  picture: { alignSelf: 'center', width: 204, height: 127, marginBottom: 28 },
  limit: {
    ...layout.row,
    gap: 12,
    marginTop: 10,
    padding: 15,
    borderRadius: 6,
    backgroundColor: colors.ground,
  },
  icon: { width: 40, height: 40 },
  title: { ...Theme.Semibold, marginBottom: 3, fontSize: 15, color: colors.title },
  note: { fontSize: 12, lineHeight: 18, color: colors.secondary },
  foot: { gap: 4, paddingHorizontal: 15, paddingBottom: 12 + Theme.bottomBarHeight },
});
