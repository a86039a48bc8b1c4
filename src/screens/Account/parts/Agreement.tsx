import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, layout } from '@/base/theme';
import { Check } from '@/components/forms/Check';
import { getApiProtocol } from '@/services/basics';
import { go } from '@/shell/go';
import { Text } from '@/shell/Text';
import { useAnswer } from '@/shell/useAnswer';

/** The registration agreement, and whether the user has ticked it. */
export function useAgreement(initiallyTicked = false) {
  const [ticked, setTicked] = useState(initiallyTicked);
  const { value } = useAnswer(() => getApiProtocol('1'));
  return { id: value?.id ?? '', ticked, toggle: () => setTicked(!ticked) };
}

interface Props {
  agreement: ReturnType<typeof useAgreement>;
  label?: string;
  link?: string;
  /** Also links to the privacy policy. */
  privacy?: boolean;
  /** Text between the two links. */
  separator?: string;
  light?: boolean;
}

export function AgreementLine({
  agreement: { id, ticked, toggle },
  label = '同意',
  link = '《Quorilex安全用户注册协议》',
  privacy = true,
  separator,
  light,
}: Props) {
  return (
    <View style={styles.line}>
      <Check
        label={label}
        size={16}
        checked={ticked}
        labelStyle={[styles.text, light && styles.light]}
        onPress={toggle}
      />
      <Text role="link" style={styles.link} onPress={() => go.open('Agreement', { protocolId: id })}>
        {link}
      </Text>
      {separator && <Text style={styles.text}>{separator}</Text>}
      {privacy && (
        <Text role="link" style={styles.link} onPress={() => go.open('UrlPrivate')}>
          《隐私协议》
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { ...layout.row, flexWrap: 'wrap', justifyContent: 'center', marginTop: 16 },
  text: { fontSize: 12, color: colors.secondary },
  light: { color: colors.white },
  link: { paddingVertical: 8, fontSize: 12, color: colors.deepBlue },
});
