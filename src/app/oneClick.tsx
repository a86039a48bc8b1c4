/*
 * Supplies the pieces of React Native content for a login page that is itself native: two labels,
 * a register button and a heading with the app's name. Only the register button handles a press
 * here.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SLOGAN } from '@/base/config';
import { colors, layout, Theme } from '@/base/theme';
import { go } from '@/shell/go';
import { Pressable } from '@/shell/Pressable';
import { Text } from '@/shell/Text';

/**
 * `flex: 1` makes the label fill whatever area its host gives it, with the text centred.
 */
const Label = ({ children }: { children: ReactNode }) => (
  <View style={styles.label}>
    <Text style={styles.small}>{children}</Text>
  </View>
);

/** Root views that the one-click login's native page embeds by name. */
export const oneClickViews = {
  otherPhoneBtn: () => <Label>其他号码登录</Label>,
  accountBtn: () => <Label>账号登录</Label>,
  // It navigates through `go`, because a root view of its own lies outside the navigator and has
  // no navigation context.
  loginNavView: () => (
    <Pressable role="button" style={styles.white} onPress={() => go.push('PhoneRegister')}>
      <Text style={styles.right}>注册</Text>
    </Pressable>
  ),
  desName: () => (
    <View style={[styles.white, layout.centred, styles.head]}>
      <Text style={styles.name}>Quorilex</Text>
      <Text style={styles.small}>{SLOGAN}</Text>
    </View>
  ),
};

const styles = StyleSheet.create({
  white: { backgroundColor: colors.white },
  label: { ...layout.centred, flex: 1, backgroundColor: colors.white },
  small: { fontSize: 12, color: colors.secondary },
  right: { textAlign: 'right', color: colors.secondary },
  head: { height: 60 },
  name: { ...Theme.Semibold, fontSize: 20, color: colors.title },
});
