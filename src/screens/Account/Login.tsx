/*
 * Offers the ways to log in and takes each to a session or to a further page. Platform, payment
 * setting and installed apps decide which buttons appear. `choose` sends a pressed button to its
 * page or, once the agreement is ticked, to the visitor's or another company's login. Requests run
 * through `submit`, and their records end in `signIn` or `finishSignIn`, except that an unknown
 * outside account goes to the phone binding first.
 */
import { useEffect, useState } from 'react';
import {
  Image,
  ImageBackground,
  type ImageSourcePropType,
  Pressable,
  StatusBar,
  StyleSheet,
  View,
} from 'react-native';
import { sameCode } from '@/base/codes';
import { ONE_CLICK_KEY, REGISTER_AGREEMENT_URL, SLOGAN } from '@/base/config';
import { images } from '@/base/images';
import { UserDefaults } from '@/base/storage';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { alipay } from '@/platform/alipay';
import { device } from '@/platform/device';
import { oneClick } from '@/platform/oneClick';
import { oneClickPage } from '@/platform/oneClickPage';
import { getPayIsOpen } from '@/services/basics';
import { getEquipmentCode, postOneLogin, postThirdLogin } from '@/services/login';
import { RequestFailure } from '@/services/request';
import { spinner, toast } from '@/shell/feedback';
import { go } from '@/shell/go';
import { Text } from '@/shell/Text';
import { Cancelled, useAnswer } from '@/shell/useAnswer';
import { useSubmit } from '@/shell/useSubmit';
import { AgreementLine, useAgreement } from './parts/Agreement';
import { authorise, type Company } from './parts/outside';
import { finishSignIn, signIn } from './parts/signIn';

/**
 * A company is known by its digit, the same code that the server gets as `thirdType`.
 */
type Way = Company | 'password' | 'code' | 'visitor';

const { newlogin } = images;
/**
 * WeChat has an entry because the type demands every way, though `smallWays` leaves it out: it has
 * a large button of its own.
 */
const ICONS: Record<Way, [label: string, icon: ImageSourcePropType]> = {
  '3': ['支付宝登录', newlogin.zfb],
  '1': ['QQ登录', newlogin.qq],
  '2': ['微信登录', newlogin.weixin],
  '4': ['通过Apple登录', newlogin.apple_icon],
  password: ['密码登录', newlogin.pass_word],
  code: ['验证码登录', newlogin.phone],
  visitor: ['游客登录', newlogin.visitor],
};

/** The ways in below the two large buttons. Apple allows other companies only where it allows their payment. */
export function smallWays(ios: boolean, outsideOpen: boolean, hasAlipay: boolean): Way[] {
  // Outside iOS neither the payment setting nor the check for Alipay plays a part.
  if (!ios) return ['3', '1', 'password', 'code', 'visitor'];
  // Apple's own login goes too, as no other company's login is offered beside it.
  if (!outsideOpen) return ['password', 'code', 'visitor'];
  // With Alipay installed this gives six ways, starting with '3'; without it five, starting with
  // '1'.
  return [...(hasAlipay ? ['3' as const] : []), '1', 'password', 'code', '4', 'visitor'];
}

/** Where everybody is led who isn't signed in. */
export default function Login() {
  const agreement = useAgreement();
  const { value: payment } = useAnswer(getPayIsOpen);
  // False until the check has answered, so on iOS the Alipay button can appear a little later than
  // the others.
  const [hasAlipay, setHasAlipay] = useState(false);
  const submit = useSubmit();

  useEffect(() => {
    void alipay.isInstalled().then(setHasAlipay);
    // One-click login is prepared only if the stored consent is 'yes'.
    void UserDefaults.objectForKey('urlState').then((consent) => {
      if (consent === 'yes') void oneClick.prepare(ONE_CLICK_KEY, oneClickPage(REGISTER_AGREEMENT_URL));
    });
  }, []);

  const registerProtocolId = agreement.id;
  // Asks the company for the user's key first, then the server who that is. With flag 0 or no user
  // record the account isn't linked yet, so `thirdId` travels to the phone binding; otherwise the
  // record signs the user in.
  const outside = (company: Company) =>
    submit(async () => spinner(postThirdLogin({ thirdKey: await authorise(company), thirdType: company })), {
      then: ({ flag, thirdId, usersLoginInfo }) =>
        sameCode(flag, 0) || !usersLoginInfo
          ? go.open('NewBindPhone', { thirdId, registerProtocolId })
          : signIn(usersLoginInfo),
    });
  // Gets a token from the one-click service and trades it for a login record. Both throws below
  // end the attempt before the server is asked.
  const withPhoneNumber = () =>
    submit(
      async () => {
        const { outcome, token } = await oneClick.login();
        // This case must come before the check of the token, or it would pass for a cancelled
        // login.
        if (outcome === 'missing') throw new RequestFailure('请打开4G网络');
        // No token for any other reason counts as the user's own withdrawal.
        if (!token) throw new Cancelled();
        return spinner(postOneLogin({ loginToken: token, registerProtocolId }));
      },
      { then: (record) => signIn(record) },
    );
  // The record that comes back for the device serves as the login, with no form to fill in.
  const asVisitor = () =>
    submit(getEquipmentCode, {
      spinner: true,
      // Goes straight to `finishSignIn` with a fixed identity, so this path asks for no choice
      // between person and enterprise.
      then: (record) => finishSignIn(record, { identity: 'person', coupons: true, done: '登录成功' }),
    });

  // The two ways with pages of their own leave before the agreement is checked. The large WeChat
  // button comes through here too, as '2', and so needs the tick.
  const choose = (way: Way) => {
    if (way === 'password') return go.open('NewPwdLogin');
    if (way === 'code') return go.open('NewPhoneLogin');
    // Apple asks for the user's consent itself.
    if (way !== '4' && !agreement.ticked) return toast('请先阅读并同意协议');
    // Only the visitor and the companies' digits are left here, which lets the type narrow to
    // `Company`.
    return way === 'visitor' ? asVisitor() : outside(way);
  };

  const ios = device.os === 'ios';
  // While the setting is loading or couldn't be had, it counts as closed: on iOS the outside
  // logins stay hidden until a value other than 0 arrives.
  const outsideOpen = payment != null && !sameCode(payment, 0);
  return (
    <ImageBackground
      source={images.base.sign_bg}
      resizeMode="cover"
      imageStyle={styles.ground}
      style={[layout.fill, styles.page]}
    >
      <StatusBar barStyle="light-content" />
      <Pressable role="button" aria-label="返回" style={styles.back} onPress={go.back}>
        <Image source={images.base.white_back} style={styles.backIcon} />
      </Pressable>
      <View style={styles.brand}>
        <Image source={images.login.login_logo} style={styles.logo} />
        <Text style={styles.name}>Quorilex</Text>
        <Text style={styles.slogan}>{SLOGAN}</Text>
      </View>
      {(!ios || outsideOpen) && (
        <Pressable role="button" style={[styles.button, styles.wechat]} onPress={() => void choose('2')}>
          <Image source={newlogin.wechat} style={styles.wechatIcon} />
          <Text style={styles.wechatText}>微信登录</Text>
        </Pressable>
      )}
      <Pressable
        role="button"
        style={[styles.button, styles.oneClick]}
        onPress={() => void withPhoneNumber()}
      >
        <Text style={styles.oneClickText}>一键登录</Text>
      </Pressable>
      <View style={styles.small}>
        {smallWays(ios, outsideOpen, hasAlipay).map((way) => {
          const [label, icon] = ICONS[way];
          return (
            <Pressable
              key={way}
              role="button"
              aria-label={label}
              style={styles.circle}
              onPress={() => void choose(way)}
            >
              <Image source={icon} style={styles.smallIcon} />
            </Pressable>
          );
        })}
      </View>
      <AgreementLine light agreement={agreement} link="《Quorilex教育用户注册协议》" />
    </ImageBackground>
  );
}

const styles = StyleSheet.create({
  ground: { width: '100%', height: '100%' },
  page: {
    paddingHorizontal: px2dp(30),
    paddingBottom: 20 + Theme.bottomBarHeight,
    backgroundColor: Theme.black,
  },
  back: { alignSelf: 'flex-start', marginTop: Theme.statusBarHeight, marginLeft: -10, padding: 10 },
  backIcon: { width: 24, height: 24 },
  brand: { ...layout.centred, flex: 1, maxHeight: px2dp(280), marginBottom: 'auto' },
  logo: { width: 84, height: 84, borderRadius: 42 },
  name: { ...Theme.Semibold, marginTop: 16, fontSize: 26, color: colors.white },
  slogan: { marginTop: 8, fontSize: 14, color: 'rgba(255,255,255,0.8)' },
  button: { ...layout.row, justifyContent: 'center', height: 46, marginBottom: 14, borderRadius: 23 },
  wechat: { gap: 8, backgroundColor: colors.white },
  wechatIcon: { width: 24, height: 24 },
  wechatText: { fontSize: 16, color: colors.title },
  oneClick: { backgroundColor: 'rgba(255,255,255,0.25)' },
  oneClickText: { fontSize: 16, color: colors.white },
  small: { ...layout.row, justifyContent: 'space-evenly', marginTop: 16 },
  circle: {
    ...layout.centred,
    width: 44,
    height: 44,
    borderRadius: 22,
    backgroundColor: 'rgba(255,255,255,0.18)',
  },
  smallIcon: { width: 26, height: 26 },
});
