/*
 * Introduces real-name verification with a banner and its benefits, and leads to the form. It
 * holds no state and loads nothing; the button tracks the start and opens Authentication.
 */
import { Image, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout, Theme } from '@/base/theme';
import { track } from '@/platform/analytics';
import { go } from '@/shell/go';
import { Text } from '@/shell/Text';
import { MainButton, RealNamePage } from './RealNamePage';

/**
 * The text is also the React key, so two benefits can't share one.
 */
const BENEFITS = [
  { text: '账号安全保障', icon: images.my.realname1 },
  { text: '优先服务特权', icon: images.my.realname2 },
  { text: '活动福利多多', icon: images.my.realname3 },
];

/**
 * Tracks the press itself, so it also counts users who never submit the form.
 */
function start() {
  track('mycenter_realname_start');
  go.open('Authentication');
}

export default function RealName() {
  return (
    <RealNamePage>
      <Image source={images.my.realname_bg} style={styles.banner} />
      {BENEFITS.map(({ text, icon }) => (
        <View key={text} style={styles.benefit}>
          <Image source={icon} style={styles.icon} />
          <Text style={styles.text}>{text}</Text>
        </View>
      ))}
      <MainButton title="开始认证" onPress={start} />
    </RealNamePage>
  );
}

const styles = StyleSheet.create({
  banner: { alignSelf: 'center', width: 200, height: 200, marginVertical: 36 },
  benefit: { ...layout.row, justifyContent: 'center', gap: 14, marginBottom: 20 },
  icon: { width: 40, height: 40 },
  text: { ...Theme.Medium, fontSize: 16, color: colors.title },
});
