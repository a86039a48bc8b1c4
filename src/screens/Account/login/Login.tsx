import { useEffect, useState } from 'react';
import {
  ActivityIndicator,
  Image,
  ImageBackground,
  type ImageSourcePropType,
  StyleSheet,
  View,
} from 'react-native';
import { sameCode } from '@/base/codes';
import { ONE_CLICK_KEY, REGISTER_AGREEMENT_URL, SLOGAN } from '@/base/config';
import { images } from '@/base/images';
import { isTeenMode } from '@/base/session';
import { UserDefaults } from '@/base/storage';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { NavBar } from '@/components/NavBar';
import { alipay } from '@/platform/alipay';
import { device } from '@/platform/device';
import { oneClick } from '@/platform/oneClick';
import { oneClickPage } from '@/platform/oneClickPage';
import { getPayIsOpen } from '@/services/basics';
import { getEquipmentCode, postOneLogin, postThirdLogin, type ThirdLogin } from '@/services/login';
import { RequestFailure } from '@/services/request';
import { Button } from '@/shell/Button';
import { Cancelled } from '@/shell/failureText';
import { toast } from '@/shell/feedback';
import { go } from '@/shell/go';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { useAnswer } from '@/shell/useAnswer';
import { useSubmit } from '@/shell/useSubmit';
import { AgreementLine, useAgreement } from '../parts/Agreement';
import {
  abandonProvider,
  authorise,
  NEEDS_PHONE,
  nextAttempt,
  type Provider,
  THIRD_TYPES,
} from '../parts/providers';
import { FULL_LOGIN, signIn } from '../parts/signIn';

type IconMethod = Exclude<Provider, 'wechat'> | 'password' | 'code' | 'visitor';
type Method = IconMethod | 'wechat' | 'oneClick';

const { newlogin } = images;
const ICONS: Record<IconMethod, [label: string, icon: ImageSourcePropType]> = {
  alipay: ['支付宝登录', newlogin.zfb],
  qq: ['QQ登录', newlogin.qq],
  apple: ['通过Apple登录', newlogin.apple_icon],
  password: ['密码登录', newlogin.pass_word],
  code: ['验证码登录', newlogin.phone],
  visitor: ['游客登录', newlogin.visitor],
};

/** The row of icons. On iOS, third-party logins are offered only while the payment switch is on. */
export function iconMethods(ios: boolean, paymentOpen: boolean, hasAlipay: boolean): IconMethod[] {
  if (!ios) return ['alipay', 'qq', 'password', 'code', 'visitor'];
  if (!paymentOpen) return ['password', 'code', 'visitor'];
  return [...(hasAlipay ? ['alipay' as const] : []), 'qq', 'password', 'code', 'apple', 'visitor'];
}

const needsPhone = ({ flag }: ThirdLogin) => sameCode(flag, NEEDS_PHONE);

/** The first login screen, which offers every method. */
export default function Login() {
  const agreement = useAgreement();
  const { value: payment } = useAnswer(getPayIsOpen);
  const [hasAlipay, setHasAlipay] = useState(false);
  const submit = useSubmit();
  const [pressed, setPressed] = useState<Method>();
  const running = submit.busy ? pressed : undefined;

  useEffect(() => {
    void alipay.isInstalled().then(setHasAlipay);
    void UserDefaults.objectForKey('urlState').then((consent) => {
      if (consent === 'yes') void oneClick.prepare(ONE_CLICK_KEY, oneClickPage(REGISTER_AGREEMENT_URL));
    });
  }, []);

  const registerProtocolId = agreement.id;
  const withProvider = (provider: Provider) => {
    const { onSuccess, onSuccessIfMounted } = signIn(FULL_LOGIN);
    const call = async () => {
      const thirdKey = await authorise(provider, submit.cancelIfLeft);
      return postThirdLogin({ thirdKey, thirdType: THIRD_TYPES[provider] });
    };
    return submit(call, {
      key: nextAttempt(),
      requires: (answer) => needsPhone(answer) || answer.usersLoginInfo?.token,
      onSuccess: (answer) => needsPhone(answer) || onSuccess(answer.usersLoginInfo!),
      onSuccessIfMounted: (answer) =>
        needsPhone(answer)
          ? go.open('NewBindPhone', { thirdId: answer.thirdId, registerProtocolId })
          : onSuccessIfMounted(answer.usersLoginInfo!),
    });
  };
  const withOneClick = async () => {
    const { outcome, token } = await oneClick.login();
    if (outcome === 'offline') throw new RequestFailure('请打开4G网络');
    if (outcome === 'missing') throw new RequestFailure('暂时无法一键登录，请使用其他方式');
    if (!token) throw new Cancelled();
    return postOneLogin({ loginToken: token, registerProtocolId });
  };

  const choose = (method: Method) => {
    const isReplaced = abandonProvider();
    if (method === 'password') return go.open('NewPwdLogin');
    if (method === 'code') return go.open('NewPhoneLogin');
    if (submit.busy && !isReplaced) return;
    // Apple and the carrier ask for consent themselves.
    if (method !== 'apple' && method !== 'oneClick' && !agreement.ticked) return toast('请先阅读并同意协议');
    setPressed(method);
    if (method === 'oneClick') return submit(withOneClick, signIn(FULL_LOGIN));
    if (method === 'visitor')
      return submit(getEquipmentCode, signIn({ ...FULL_LOGIN, offerEnterprise: false }));
    return withProvider(method);
  };

  const ios = device.os === 'ios';
  const paymentOpen = payment != null && !sameCode(payment, 0);
  // A visitor needs no password, and would so end a teen mode that has lost its login.
  const methods = iconMethods(ios, paymentOpen, hasAlipay).filter(
    (method) => method !== 'visitor' || !isTeenMode(),
  );
  return (
    <ImageBackground
      source={images.base.sign_bg}
      resizeMode="cover"
      imageStyle={layout.cover}
      style={[layout.fill, styles.page]}
    >
      <NavBar whiteBack color="transparent" leftIcon={images.base.white_back} style={styles.bar} />
      <View style={styles.brand}>
        <Image source={images.login.login_logo} style={styles.logo} />
        <Text style={styles.name}>Quorilex</Text>
        <Text style={styles.slogan}>{SLOGAN}</Text>
      </View>
      {(!ios || paymentOpen) && (
        <Touch aria-busy={running === 'wechat'} style={styles.wechat} onPress={() => void choose('wechat')}>
          {running === 'wechat' ? (
            <ActivityIndicator color={colors.title} style={styles.wechatIcon} />
          ) : (
            <Image source={newlogin.wechat} style={styles.wechatIcon} />
          )}
          <Text style={styles.wechatText}>微信登录</Text>
        </Touch>
      )}
      <Button
        size="large"
        title="一键登录"
        color="rgba(255,255,255,0.25)"
        busy={running === 'oneClick'}
        onPress={() => void choose('oneClick')}
      />
      <View style={styles.small}>
        {methods.map((method) => {
          const [label, icon] = ICONS[method];
          return (
            <Touch
              key={method}
              aria-label={label}
              aria-busy={running === method}
              style={styles.circle}
              onPress={() => void choose(method)}
            >
              {running === method ? (
                <ActivityIndicator color={colors.white} />
              ) : (
                <Image source={icon} style={styles.smallIcon} />
              )}
            </Touch>
          );
        })}
      </View>
      <AgreementLine light agreement={agreement} link="《Quorilex教育用户注册协议》" />
    </ImageBackground>
  );
}

const styles = StyleSheet.create({
  page: {
    paddingHorizontal: px2dp(30),
    paddingBottom: 20 + Theme.bottomBarHeight,
    backgroundColor: Theme.black,
  },
  bar: { marginHorizontal: -px2dp(30) },
  brand: { ...layout.centred, flex: 1, maxHeight: px2dp(280), marginBottom: 'auto' },
  logo: { width: 84, height: 84, borderRadius: 42 },
  name: { ...Theme.Semibold, marginTop: 16, fontSize: 26, color: colors.white },
  slogan: { marginTop: 8, fontSize: 14, color: 'rgba(255,255,255,0.8)' },
  wechat: {
    ...layout.row,
    justifyContent: 'center',
    gap: 8,
    height: 46,
    marginBottom: 14,
    borderRadius: 23,
    backgroundColor: colors.white,
  },
  wechatIcon: { width: 24, height: 24 },
  wechatText: { fontSize: 16, color: colors.title },
  small: { ...layout.row, justifyContent: 'space-evenly', marginTop: 30 },
  circle: {
    ...layout.centred,
    width: 44,
    height: 44,
    borderRadius: 22,
    backgroundColor: 'rgba(255,255,255,0.18)',
  },
  smallIcon: { width: 26, height: 26 },
});
