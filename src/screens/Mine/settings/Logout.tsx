/*
 * Lists what must be settled before an account can be cancelled, and lets the user continue after
 * accepting the notice. Nothing is sent from here: the consent is local state that only unlocks
 * the button, and the button opens the customer service screen.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors, Theme } from '@/base/theme';
import { Consent } from '@/components/forms/Consent';
import { Screen } from '@/components/Screen';
import { Button } from '@/shell/Button';
import { go } from '@/shell/go';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';

/**
 * A title with an optional explanation. The fourth entry has none, so its `explanation` is
 * undefined and only the title is rendered. Titles serve as React keys and must differ.
 */
const CONDITIONS = [
  ['1.帐号处于安全状态', '帐号处于正常使用状态，无被盗风险'],
  [
    '2.帐号财产已结清',
    '没有资产、欠款、未结清的资金和虚拟权益，本帐号及通过本帐号接入的第三方中没有未完成或存在争议的服务',
  ],
  ['3.帐号权限解除', '帐号已解除与其他产品的授权登录或绑定关系'],
  ['4.帐号无任何纠纷，包括投诉举报'],
];

/** The conditions for cancelling the account; the help desk takes the application. */
export default function Logout() {
  const [isAccepted, setAccepted] = useState(false);
  // The inner Button has no `onPress`; the Touch around it does the navigation. Both need
  // `disabled`: one blocks the press, the other gives the button its disabled look.
  return (
    <Screen title="申请注销账户">
      <ScrollView contentContainerStyle={styles.text}>
        <Text style={styles.heading}>为保证你的帐号安全，在你提交的注销申请生效前，需同时满足以下条件:</Text>
        {CONDITIONS.map(([title, explanation]) => (
          <View key={title}>
            <Text style={styles.title}>{title}</Text>
            {explanation && <Text style={styles.explanation}>{explanation}</Text>}
          </View>
        ))}
      </ScrollView>
      <Consent
        label="我已阅读并同意"
        checked={isAccepted}
        onChange={setAccepted}
        link="《Quorilex注销须知》"
        onOpen={() => go.open('UrlLogout')}
      />
      {/* Wrapped, because this button doesn't dim while pressed. */}
      <Touch noFeedback disabled={!isAccepted} style={styles.next} onPress={() => go.open('MyCustomer')}>
        <Button title="下一步" size="large" disabled={!isAccepted} />
      </Touch>
    </Screen>
  );
}

/**
 * The more specific margins of `next` override its general 15, and the bottom one adds the height
 * of the system bar.
 */
const styles = StyleSheet.create({
  text: { gap: 22, padding: 15 },
  heading: { ...Theme.Semibold, fontSize: 17, lineHeight: 26, color: colors.title },
  title: { fontSize: 15, color: colors.title },
  explanation: { marginTop: 6, fontSize: 13, lineHeight: 20, color: colors.secondary },
  next: { margin: 15, marginTop: 8, marginBottom: 30 + Theme.bottomBarHeight },
});
