/*
 * Shows a submitted verification as pending or failed. The route's `attestationStatus` picks the
 * view, while the attestation record only supplies the reason for a failure. From the failed view
 * the user goes back to the form.
 */
import { Image, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, px2dp, Theme } from '@/base/theme';
import { realNameState } from '@/components/realName';
import { track } from '@/platform/analytics';
import { getUserAttestation } from '@/services/user';
import { go, useParams } from '@/shell/go';
import { Text } from '@/shell/Text';
import { useAnswer } from '@/shell/useAnswer';
import { MainButton, RealNamePage } from './RealNamePage';

function correct() {
  track('mycenter_realname_fail');
  go.open('Authentication');
}

/** The review's state: pending, or failed with its reason. */
export default function Examine() {
  // The status comes with the navigation, so the right view appears without waiting for the
  // request below. String also covers a number or a missing value.
  const { attestationStatus } = useParams<'Examine'>();
  // Called before the early return, because hooks must run in the same order on every render.
  const { value: record } = useAnswer(getUserAttestation);
  // Everything that isn't pending falls through to the failed view, so this screen must not be
  // opened for a verified user.
  if (realNameState(String(attestationStatus)) === 'pending') {
    return (
      <RealNamePage>
        <Image source={images.my.update_bg} style={styles.picture} />
        <Text style={styles.pending}>
          您的认证信息已提交，Quorilex将在1-5个工作日内审核完成，请耐心等待。
        </Text>
      </RealNamePage>
    );
  }
  // Until the record arrives, or when it has no reason, the line reads just `1、`.
  return (
    <RealNamePage>
      <Image source={images.my.realname_fail} style={styles.picture} />
      <Text style={styles.title}>认证失败</Text>
      <View style={styles.reasons}>
        <Text style={styles.label}>原因如下:</Text>
        <Text style={styles.reason}>{`1、${record?.auditReason ?? ''}`}</Text>
      </View>
      <MainButton title="去修改" onPress={correct} />
    </RealNamePage>
  );
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', width: 180, height: 180, marginTop: 50, marginBottom: 16 },
  pending: { marginHorizontal: 45, fontSize: 15, lineHeight: 24, textAlign: 'center' },
  title: { ...Theme.Semibold, marginBottom: 24, fontSize: 18, textAlign: 'center', color: colors.title },
  reasons: {
    gap: 8,
    marginHorizontal: px2dp(15),
    padding: 15,
    borderRadius: 6,
    backgroundColor: colors.ground,
  },
  label: { color: colors.secondary },
  reason: { lineHeight: 22 },
});
