/*
 * Asks for consent to the privacy terms before the app goes on. It keeps no state: `agree`
 * resolves the promise that `start` awaits, and only then is the consent stored and the first
 * request sent. Refusing calls `exitApp` and stores nothing, so the next start asks again. The
 * full terms open outside the app, since this step comes before the navigator exists.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { PRIVACY_PAGE_URL } from '@/base/config';
import { colors, layout, Theme } from '@/base/theme';
import { device } from '@/platform/device';
import { Button } from '@/shell/Button';
import { openOutside } from '@/shell/openOutside';
import { Pressable } from '@/shell/Pressable';
import { Text } from '@/shell/Text';

/**
 * If the app is still running after a refusal, the notice stays on screen and can still be agreed
 * to.
 */
export const PrivacyNotice = ({ agree }: { agree: () => void }) => (
  <View style={[layout.fill, layout.centred, styles.backdrop]}>
    <View style={styles.card}>
      <Text style={styles.title}>个人信息保护指引</Text>
      <ScrollView style={layout.fill}>
        <Text style={styles.text}>
          感谢您下载Quorilex，我们将通过
          <Text role="link" style={styles.link} onPress={() => void openOutside(PRIVACY_PAGE_URL)}>
            《隐私协议》
          </Text>
          ，帮助你了解我们为你提供的服务，及收集、处理个人信息的方式。
        </Text>
        <Text style={styles.text}>
          1.
          当您注册、浏览、下单、评价或参加活动时，我们会收集您的姓名、通讯地址、电话、电子邮箱、订单详情、评价与反馈、投诉内容以及
          Cookie。为向您提供服务，这些信息可能会提供给我们的关联公司、供应商、服务商和合作伙伴。除非征得您的同意、为履行法定义务、应您本人要求或其他协议另有约定，我们将对您的个人信息严格保密。
        </Text>
      </ScrollView>
      <Button title="同意" style={styles.agree} onPress={agree} />
      <Pressable role="button" style={styles.refuse} onPress={device.exitApp}>
        <Text style={styles.refuseText}>拒绝</Text>
      </Pressable>
    </View>
  </View>
);

/**
 * The card is 485 high but shrinks to a lower window through `maxHeight`. The scroll view takes
 * what the title and the two buttons leave, so both answers stay visible while the text scrolls.
 */
const styles = StyleSheet.create({
  backdrop: { backgroundColor: Theme.black },
  card: {
    width: 319,
    height: 485,
    maxHeight: '100%',
    padding: 20,
    paddingBottom: 10,
    alignItems: 'center',
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  title: { ...Theme.Semibold, marginBottom: 14, fontSize: 18, color: colors.title },
  text: { marginBottom: 10, fontSize: 14, lineHeight: 23 },
  link: { color: colors.blue },
  refuse: { ...layout.centred, width: 200, height: 40 },
  agree: { width: 200, marginTop: 14 },
  refuseText: { fontSize: 14, color: colors.secondary },
});
