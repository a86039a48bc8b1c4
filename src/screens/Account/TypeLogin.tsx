/*
 * Offers three third-party accounts and a phone number as ways to log in, side by side in one row.
 * Pressing a third-party entry passes its code to `bind`, while the phone entry and the link below
 * only open other screens.
 */
import { Image, type ImageSourcePropType, Pressable, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { layout } from '@/base/theme';
import { go, useClose } from '@/shell/go';
import { Text } from '@/shell/Text';
import { AccountPage } from './parts/AccountPage';
import { FieldLink } from './parts/fields';
import { useBinding } from './parts/useBinding';

const { weixin_logo, qq, zfb, phone } = images.mine;
/**
 * The keys are the labels on screen, and `Object.entries` keeps their order, so reordering this
 * object reorders the buttons. `as const` makes each value a fixed pair, which lets the
 * destructuring below tell the code from the icon.
 */
const COMPANIES = { 微信: ['2', weixin_logo], QQ: ['1', qq], 支付宝: ['3', zfb] } as const;

/** A visitor chooses how he will come back to his account. */
export default function TypeLogin() {
  const bind = useBinding(useClose());
  return (
    <AccountPage heading="选择一种您常用的登录方式" line="设定后，可通过账号登录方式登录">
      <View style={styles.row}>
        {Object.entries(COMPANIES).map(([label, [company, icon]]) => (
          <Way key={label} label={label} icon={icon} onPress={() => void bind(company)} />
        ))}
        <Way label="手机号" icon={phone} onPress={() => go.open('YouKeNewBindPhone', { type: 'phone' })} />
      </View>
      <FieldLink words="已有账号？去" link="登录" onPress={() => go.open('Login')} />
    </AccountPage>
  );
}

interface WayProps {
  label: string;
  icon: ImageSourcePropType;
  onPress: () => void;
}

/**
 * `flex: 1` in the style gives each entry an equal share of the row, whatever the length of its
 * label.
 */
const Way = ({ label, icon, onPress }: WayProps) => (
  <Pressable role="button" style={styles.way} onPress={onPress}>
    <Image source={icon} style={styles.icon} />
    <Text style={styles.label}>{label}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginTop: 20 },
  way: { ...layout.centred, flex: 1, gap: 10 },
  icon: { width: 44, height: 44 },
  // Latin letters alone would stand lower.
  label: { lineHeight: 20 },
});
