import { Pressable, StyleSheet, View } from 'react-native';
import { colors, layout, Theme } from '../base/theme';
import { go } from '../shell/go';
import { Text } from '../shell/Text';

/** Views that the page of the one-click login places by their names. */
export const oneClickViews = {
  otherPhoneBtn: () => <Text style={styles.white}>其他号码登录</Text>,
  accountBtn: () => <Text style={styles.white}>账号登录</Text>,
  loginNavView: () => (
    <Pressable role="button" style={styles.white} onPress={() => go.push('PhoneRegister')}>
      <Text style={styles.right}>注册</Text>
    </Pressable>
  ),
  desName: () => (
    <View style={[styles.white, layout.centred, styles.head]}>
      <Text style={styles.name}>Quorilex</Text>
      <Text>学安全，用安全，传安全</Text>
    </View>
  ),
};

const styles = StyleSheet.create({
  white: { backgroundColor: colors.white },
  right: { textAlign: 'right' },
  head: { height: 60 },
  name: { ...Theme.Semibold, fontSize: 20, color: colors.title },
});
