import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { Screen } from '@/components/Screen';
import { Text } from '@/shell/Text';

interface Props {
  title?: string;
  heading?: string;
  subtitle?: string;
  children: ReactNode;
  footer?: ReactNode;
  dialogs?: ReactNode;
}

/** The layout of an account form. A tap outside its fields hides the keyboard. */
export const AccountPage = ({ title, heading, subtitle, children, footer, dialogs }: Props) => (
  <Screen title={title}>
    <ScrollView
      style={layout.fill}
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
    >
      {heading && (
        <Text role="heading" style={styles.heading}>
          {heading}
        </Text>
      )}
      {subtitle && <Text style={styles.subtitle}>{subtitle}</Text>}
      <View style={styles.form}>{children}</View>
      <View style={styles.footer}>{footer}</View>
    </ScrollView>
    {dialogs}
  </Screen>
);

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: px2dp(30), paddingBottom: 20 + Theme.bottomBarHeight },
  heading: { ...Theme.Semibold, marginTop: 24, fontSize: px2dp(24), lineHeight: 34, color: colors.title },
  subtitle: { marginTop: 8, fontSize: 13, lineHeight: 20, color: colors.secondary },
  form: { flexGrow: 1, marginTop: 24 },
  footer: { marginTop: 24 },
});
