/*
 * Two white bottom sheets with rounded top corners, which share their base style and an optional
 * close icon. `FormSheet` pads its sides and bottom and can shrink; `TitledSheet` adds a centred
 * heading and leaves padding to its caller. In both, the icon comes after the children, so it is
 * drawn above them.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { images } from '@/base/images';
import { colors, Theme } from '@/base/theme';
import { CloseIcon } from '@/components/dialogs/CloseIcon';
import { Text } from '@/shell/Text';
import { useBottomInset } from '@/shell/useBottomInset';

interface Props {
  /** Adds the close icon. */
  dismiss?: () => void;
  /**
   * Applied last, so it overrides the sheet's own styles, including the bottom padding of
   * `FormSheet`.
   */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A bottom sheet with a form. It shrinks when the keyboard leaves too little space. */
export function FormSheet({ dismiss, style, children }: Props) {
  // Added to a padding of 10: an inset of 34 gives 44.
  const inset = useBottomInset();
  return (
    <View style={[styles.sheet, styles.form, { paddingBottom: 10 + inset }, style]}>
      {children}
      {dismiss && <CloseIcon icon={images.base.gary_delete_icon} onPress={dismiss} />}
    </View>
  );
}

export const TitledSheet = ({ title, dismiss, style, children }: Props & { title: string }) => (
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
  form: { flexShrink: 1, paddingHorizontal: 15 },
  title: { ...Theme.Semibold, fontSize: 16, lineHeight: 50, textAlign: 'center', color: colors.title },
});
