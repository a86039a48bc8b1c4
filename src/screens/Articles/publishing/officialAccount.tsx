/*
 * Offers publishing in the official account as an extra, provided the user has bound one. The hook
 * looks the binding up and decides whether a press moves the switch or opens the binding page; the
 * field shows the result under its heading.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { sameCode } from '@/base/codes';
import { images } from '@/base/images';
import { colors, px2dp } from '@/base/theme';
import { SwitchRow } from '@/components/forms/Switch';
import { getThirdInfo, OFFICIAL_ACCOUNT } from '@/services/user';
import { go } from '@/shell/go';
import { Text } from '@/shell/Text';
import { useAnswer } from '@/shell/useAnswer';

/** Whether to publish in the WeChat official account as well. Without one, the switch opens its binding page. */
export function useOfficialAccount() {
  const bindings = useAnswer(getThirdInfo);
  const [isOn, setOn] = useState(false);
  // The last matching binding counts; there is none while the bindings are still loading.
  const account = bindings.value?.findLast(({ thirdType }) => sameCode(thirdType, OFFICIAL_ACCOUNT));
  const onChange = (next: boolean) => {
    // Status 0 is treated like a missing binding. After the callback has fetched the bindings
    // again the switch is still off, and the user has to press once more.
    if (account && !sameCode(account.status, 0)) setOn(next);
    else go.open('WeixinWebView', { callBack: () => void bindings.reload() });
  };
  return { isOn, onChange };
}

export const OfficialAccountField = (props: ReturnType<typeof useOfficialAccount>) => (
  <>
    <Text style={styles.heading}>同时发布到第三方平台</Text>
    <SwitchRow {...props} label="公众号" icon={images.base.wechat_icon} />
  </>
);

const styles = StyleSheet.create({
  heading: { marginTop: 18, marginHorizontal: px2dp(15), fontSize: 13, color: colors.secondary },
});
