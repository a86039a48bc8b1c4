import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, layout } from '@/base/theme';
import { Text } from '@/shell/Text';
import { Check } from './Check';

interface Props {
  label: string;
  checked: boolean;
  onChange: (checked: boolean) => void;
  /** The title of the terms, and what opens them. */
  link: string;
  onOpen: () => void;
  /** For a dark background. */
  light?: boolean;
  /** Further `ConsentLink`s. */
  children?: ReactNode;
}

export const ConsentLink = ({ link, onOpen }: Pick<Props, 'link' | 'onOpen'>) => (
  <Text role="link" style={styles.link} onPress={onOpen}>
    {link}
  </Text>
);

/** The tick that accepts some terms, followed by a link to them. */
export const Consent = ({ label, checked, onChange, link, onOpen, light, children }: Props) => (
  <View style={styles.line}>
    <Check
      label={label}
      size={16}
      checked={checked}
      labelStyle={[styles.label, light && styles.light]}
      onPress={() => onChange(!checked)}
    />
    <ConsentLink link={link} onOpen={onOpen} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  line: { ...layout.row, flexWrap: 'wrap', justifyContent: 'center' },
  label: { fontSize: 12, color: colors.secondary },
  light: { color: colors.white },
  link: { paddingVertical: 8, fontSize: 12, color: colors.deepBlue },
});
