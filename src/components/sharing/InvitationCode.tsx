import { Image, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { layout } from '@/base/theme';
import { copy } from '@/platform/clipboard';
import { toast } from '@/shell/feedback';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { useUser } from '@/shell/user';

/** The user's own invitation code, with a button that copies it. */
export function InvitationCode() {
  const code = useUser('invitationCode');
  const copyCode = async () => toast((await copy(code)) ? '复制成功' : '复制失败');
  return (
    <View style={styles.line}>
      <Text>我的邀请码：{code}</Text>
      <Touch aria-label="复制邀请码" hitSlop={10} onPress={() => void copyCode()}>
        <Image source={images.mine.icon_copy_blue} style={styles.icon} />
      </Touch>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { ...layout.row, gap: 6 },
  icon: { width: 18, height: 18 },
});
