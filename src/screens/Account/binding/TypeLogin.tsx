/*
 * Shows three providers and a phone number as login methods in one row. A provider is bound
 * through `bindProvider`, which gets `close` for leaving the screen, while the phone entry and the
 * link only open other screens. One `submit` is shared by all providers, so `pressed` has to
 * record whose button shows the spinner.
 */
import { useState } from 'react';
import { ActivityIndicator, Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout } from '@/base/theme';
import { go, useClose } from '@/shell/go';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { useSubmit } from '@/shell/useSubmit';
import { AccountPage } from '../parts/AccountPage';
import { FieldLink } from '../parts/fields';
import { abandonProvider, type Provider, THIRD_TYPES } from '../parts/providers';
import { bindProvider } from './bindProvider';

const { weixin_logo, qq, zfb, phone } = images.mine;
/**
 * The order here is the order on screen. The provider name serves as the React key, as the value
 * of `pressed` and for looking up the code in `THIRD_TYPES`.
 */
const PROVIDERS: [provider: Provider, label: string, icon: ImageSourcePropType][] = [
  ['wechat', '微信', weixin_logo],
  ['qq', 'QQ', qq],
  ['alipay', '支付宝', zfb],
];

/** Lets a visitor attach a login method to their account. */
export default function TypeLogin() {
  const submit = useSubmit();
  const close = useClose();
  // Not reset when a request ends, so it means something only together with `submit.busy`.
  const [pressed, setPressed] = useState<Provider>();
  const bind = (provider: Provider) => {
    // Called on every press and before the busy check, so a provider app that was left without an
    // answer doesn't lock the other buttons. If `submit` is busy with anything else, the press is
    // ignored.
    const isReplaced = abandonProvider();
    if (submit.busy && !isReplaced) return;
    // Set after the check, so an ignored press doesn't move the spinner to the wrong button.
    setPressed(provider);
    void bindProvider(submit, THIRD_TYPES[provider], close);
  };
  return (
    <AccountPage heading="选择一种您常用的登录方式" subtitle="设定后，可通过账号登录方式登录">
      <View style={styles.row}>
        {PROVIDERS.map(([provider, label, icon]) => (
          <Method
            key={provider}
            label={label}
            icon={icon}
            busy={submit.busy && provider === pressed}
            onPress={() => bind(provider)}
          />
        ))}
        <Method label="手机号" icon={phone} onPress={() => go.open('YouKeNewBindPhone', { type: 'phone' })} />
      </View>
      <FieldLink prefix="已有账号？去" link="登录" onPress={() => go.open('Login')} />
    </AccountPage>
  );
}

interface MethodProps {
  label: string;
  icon: ImageSourcePropType;
  /**
   * Optional because the phone entry opens a screen and has no request to wait for.
   */
  busy?: boolean;
  onPress: () => void;
}

/**
 * The spinner takes the icon's style of 44 by 44, so the label and the row keep their place while
 * a request runs.
 */
const Method = ({ label, icon, busy, onPress }: MethodProps) => (
  <Touch aria-busy={busy} style={styles.method} onPress={onPress}>
    {busy ? (
      <ActivityIndicator color={colors.blue} style={styles.icon} />
    ) : (
      <Image source={icon} style={styles.icon} />
    )}
    <Text style={styles.label}>{label}</Text>
  </Touch>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginTop: 20 },
  method: { ...layout.centred, flex: 1, gap: 10 },
  icon: { width: 44, height: 44 },
  // Aligns the Latin label with the Chinese ones.
  label: { lineHeight: 20 },
});
