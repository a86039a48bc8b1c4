/*
 * Draws labelled switch rows and holds the state of the one for the official account. The hook
 * fetches the user's third-party bindings and lets the switch move only when one fits; its result
 * is spread into the field, which passes it on to the row. The switch starts off, and its state
 * lives as long as the component that calls the hook.
 */
import { useState } from 'react';
import { Image, type ImageSourcePropType, StyleSheet } from 'react-native';
import { sameCode } from '@/base/codes';
import { images } from '@/base/images';
import { colors, layout, px2dp } from '@/base/theme';
import { SwitchMark } from '@/components/forms/Switch';
import { getThirdInfo } from '@/services/user';
import { go } from '@/shell/go';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { useAnswer } from '@/shell/useAnswer';

const OFFICIAL_ACCOUNT = 11;

interface Switch {
  isOn: boolean;
  toggle: () => void;
}

/**
 * The whole row takes the press; the mark at its end is only given the state to show.
 */
export const SwitchRow = ({
  label,
  icon,
  isOn,
  toggle,
}: Switch & { label: string; icon?: ImageSourcePropType }) => (
  <Touch noFeedback role="switch" aria-checked={isOn} style={styles.row} onPress={toggle}>
    {icon && <Image source={icon} style={styles.icon} />}
    <Text style={styles.label}>{label}</Text>
    <SwitchMark isOn={isOn} />
  </Touch>
);

/** Whether to publish in the WeChat official account as well. Without one, the switch opens its binding page. */
export function useOfficialAccount(): Switch {
  const bindings = useAnswer(getThirdInfo);
  const [isOn, setOn] = useState(false);
  // If several bindings match, the last one counts. Until the bindings have arrived there is no
  // account, so a press then opens the binding page too.
  const account = bindings.value?.findLast(({ thirdType }) => sameCode(thirdType, OFFICIAL_ACCOUNT));
  const toggle = () => {
    // A binding with status 0 counts as none. The callback only fetches the bindings again;
    // turning the switch on takes another press.
    if (account && !sameCode(account.status, 0)) setOn(!isOn);
    else go.open('WeixinWebView', { callBack: () => void bindings.reload() });
  };
  return { isOn, toggle };
}

export const OfficialAccountField = (props: Switch) => (
  <>
    <Text style={styles.heading}>同时发布到第三方平台</Text>
    <SwitchRow {...props} label="公众号" icon={images.base.wechat_icon} />
  </>
);

const styles = StyleSheet.create({
  row: {
    ...layout.row,
    gap: 8,
    height: 54,
    marginHorizontal: px2dp(15),
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
  },
  icon: { width: 26, height: 26 },
  label: { flex: 1, fontSize: 15, color: colors.title },
  heading: { marginTop: 18, marginHorizontal: px2dp(15), fontSize: 13, color: colors.secondary },
});
