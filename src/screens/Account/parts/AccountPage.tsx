import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { NavBar } from '@/components/NavBar';
import { Text } from '@/shell/Text';

interface Props {
  title?: string;
  heading?: string;
  /** Under the heading. */
  line?: string;
  children: ReactNode;
  /** At the lower edge of the page. */
  foot?: ReactNode;
  dialogs?: ReactNode;
}

/** A form of an account page. A tap beside its fields closes the keyboard. */
export const AccountPage = ({ title, heading, line, children, foot, dialogs }: Props) => (
  <View style={[layout.fill, styles.page]}>
    <NavBar title={title} />
    <ScrollView
      style={layout.fill}
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
      automaticallyAdjustKeyboardInsets
    >
      {heading && (
        <Text role="heading" style={styles.heading}>
          {heading}
        </Text>
      )}
      {line && <Text style={styles.line}>{line}</Text>}
      <View style={styles.form}>{children}</View>
      <View style={styles.foot}>{foot}</View>
    </ScrollView>
    {dialogs}
  </View>
);

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  content: { flexGrow: 1, paddingHorizontal: px2dp(30), paddingBottom: 20 + Theme.bottomBarHeight },
  heading: { ...Theme.Semibold, marginTop: 24, fontSize: 24, lineHeight: 34, color: colors.title },
  line: { marginTop: 8, fontSize: 13, lineHeight: 20, color: colors.secondary },
  form: { flexGrow: 1, marginTop: 24 },
  foot: { marginTop: 24 },
});
