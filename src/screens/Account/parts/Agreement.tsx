import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/base/theme';
import { Consent, ConsentLink } from '@/components/forms/Consent';
import { getApiProtocol, PROTOCOL_TYPE } from '@/services/basics';
import { go } from '@/shell/go';
import { Text } from '@/shell/Text';
import { useAnswer } from '@/shell/useAnswer';

/** The registration agreement, and whether the user has ticked it. */
export function useAgreement(initiallyTicked = false) {
  const [ticked, setTicked] = useState(initiallyTicked);
  const { value } = useAnswer(() => getApiProtocol(PROTOCOL_TYPE.user));
  return { id: value?.id ?? '', ticked, setTicked };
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
  agreement: { id, ticked, setTicked },
  label = '同意',
  link = '《Quorilex安全用户注册协议》',
  privacy = true,
  separator,
  light,
}: Props) {
  return (
    <View style={styles.line}>
      <Consent
        label={label}
        light={light}
        checked={ticked}
        onChange={setTicked}
        link={link}
        onOpen={() => go.open('Agreement', { protocolId: id })}
      >
        {separator && <Text style={styles.separator}>{separator}</Text>}
        {privacy && <ConsentLink link="《隐私协议》" onOpen={() => go.open('UrlPrivate')} />}
      </Consent>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { marginTop: 16 },
  separator: { fontSize: 12, color: colors.secondary },
});
