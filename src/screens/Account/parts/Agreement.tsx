import { useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout } from '@/base/theme';
import { getApiProtocol } from '@/services/basics';
import { go } from '@/shell/go';
import { Text } from '@/shell/Text';
import { useAnswer } from '@/shell/useAnswer';

/** The registration agreement, and whether the user has ticked it. */
export function useAgreement(tickedAtFirst = false) {
  const [ticked, setTicked] = useState(tickedAtFirst);
  const { value } = useAnswer(() => getApiProtocol('1'));
  return { id: value?.id ?? '', ticked, toggle: () => setTicked(!ticked) };
}

interface Props {
  agreement: ReturnType<typeof useAgreement>;
  words?: string;
  link?: string;
  /** Names the privacy policy too. */
  privacy?: boolean;
  /** Stands between the two names. */
  between?: string;
  light?: boolean;
}

export function AgreementLine({
  agreement: { id, ticked, toggle },
  words = '同意',
  link = '《Quorilex安全用户注册协议》',
  privacy = true,
  between,
  light,
}: Props) {
  const colour = light && styles.light;
  return (
    <View style={styles.line}>
      <Pressable
        role="checkbox"
        aria-checked={ticked}
        aria-label={words}
        style={styles.tick}
        onPress={toggle}
      >
        {ticked ? (
          <Image source={images.base.selete_icon} style={styles.circle} />
        ) : (
          <View style={[styles.circle, styles.empty]} />
        )}
        <Text style={[styles.text, colour]}>{words}</Text>
      </Pressable>
      <Text role="link" style={styles.link} onPress={() => go.open('Agreement', { protocolId: id })}>
        {link}
      </Text>
      {between && <Text style={styles.text}>{between}</Text>}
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
  tick: { ...layout.row, paddingVertical: 8 },
  circle: { width: 16, height: 16, marginRight: 6, borderRadius: 8 },
  empty: { borderWidth: 1, borderColor: colors.disabled },
  text: { fontSize: 12, color: colors.secondary },
  light: { color: colors.white },
  link: { paddingVertical: 8, fontSize: 12, color: colors.deepBlue },
});
