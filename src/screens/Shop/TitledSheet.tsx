/*
 * Lays out a white sheet with rounded top corners, a centred heading and whatever content it is
 * given. It holds no state, and closing is left to the caller.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors, Theme } from '@/base/theme';
import { CloseIcon } from '@/components/dialogs/CloseIcon';
import { Text } from '@/shell/Text';

interface Props {
  title: string;
  /** Adds the close icon. */
  dismiss?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * The caller's style comes last and so wins over the defaults. Without dismiss there is no icon,
 * and the sheet has to be closed some other way.
 */
export const TitledSheet = ({ title, dismiss, style, children }: Props) => (
  <View style={[styles.sheet, style]}>
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    {children}
    {dismiss && <CloseIcon onPress={dismiss} />}
  </View>
);

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 16, borderTopRightRadius: 16, backgroundColor: colors.white },
  title: { ...Theme.Semibold, fontSize: 16, lineHeight: 50, textAlign: 'center', color: colors.title },
});
