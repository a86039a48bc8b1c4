/*
 * Shows the signed-in user's own invitation code beside an icon that copies it to the clipboard.
 */
import { Image, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { layout } from '@/base/theme';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { useUser } from '@/shell/user';
import { copyText } from './copyText';

/** The user's own invitation code, with a button that copies it. */
export function InvitationCode() {
  // The text and the copy button use this same value, so what is copied is the bare code, without
  // the label in front of it.
  const code = useUser('invitationCode');
  return (
    <View style={styles.line}>
      <Text>我的邀请码：{code}</Text>
      <Touch aria-label="复制邀请码" hitSlop={10} onPress={() => void copyText(code)}>
        <Image source={images.mine.icon_copy_blue} style={styles.icon} />
      </Touch>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { ...layout.row, gap: 6 },
  icon: { width: 18, height: 18 },
});
