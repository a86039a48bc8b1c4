/*
 * Shows a button that counts down seconds and is disabled meanwhile. A single state, the moment
 * `until` which it runs, drives it: the seconds left, the title and the call at the end all follow
 * from it. A press starts it only with the consent of `shouldStartCountdown`; without that
 * callback, the owner starts it through the ref.
 */
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { layout } from '@/base/theme';
import { Pressable } from '@/shell/Pressable';
import { Text } from '@/shell/Text';
import { useCountdown } from '@/shell/useNow';

export interface CountDownButton {
  /** Starts the countdown, unless it is already running. */
  startCountdown: () => void;
  stopCountdown: () => void;
}

interface Props {
  ref?: Ref<CountDownButton>;
  /** Seconds. */
  time?: number;
  title?: string;
  overTitle?: string;
  countingTitleTemplate?: string;
  /** Called on press; the countdown starts only if it returns true. */
  shouldStartCountdown?: () => boolean | void;
  onCountdownOver?: () => void;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  countingStyle?: StyleProp<ViewStyle>;
  countingTitleStyle?: StyleProp<TextStyle>;
  timeFontStyle?: StyleProp<TextStyle>;
}

/** The text before and after the number. A template like "{time}s" gets the standard resend text. */
function splitTemplate(template: string) {
  // "{time}s" splits into '' and 's' and is shown as 重新发送（60s）, while "剩{time}秒" keeps its own two
  // parts. Without "{time}", the number follows the whole template.
  const [before = '', after = ''] = template.split('{time}');
  return !before && after ? ['重新发送（', 's）'] : [before, after];
}

/** A button that can't be pressed again until its time has run out. */
export function CountDown({
  ref,
  time = 60,
  title = '获取验证码',
  overTitle = '重新获取',
  countingTitleTemplate = '{time}s',
  shouldStartCountdown,
  onCountdownOver,
  ...custom
}: Props) {
  // Undefined means never started and shows `title`. Any number that isn't in the future, such as
  // the 0 set by a stop, shows `overTitle`.
  const [until, setUntil] = useState<number>();
  const left = useCountdown(until);
  const counting = left > 0;

  const start = () => {
    // A second start would otherwise push the end further away.
    if (!counting) setUntil(Date.now() + time * 1000);
  };
  useImperativeHandle(ref, () => ({
    startCountdown: start,
    stopCountdown: () => {
      // Stopping an idle button would change its title and report an end that never had a start.
      if (counting) setUntil(0);
    },
  }));
  // Calls the callback of the latest render without making it a dependency, so a new function from
  // the parent doesn't run the effect again.
  const over = useEffectEvent(() => onCountdownOver?.());
  useEffect(() => {
    // Skips the first render, when nothing has run yet. An early stop also ends up here, so
    // `onCountdownOver` follows it too.
    if (until !== undefined && !counting) over();
  }, [until, counting]);

  const [before, after] = splitTemplate(countingTitleTemplate);
  return (
    <Pressable
      role="button"
      disabled={counting}
      style={[styles.button, custom.style, counting && [styles.counting, custom.countingStyle]]}
      onPress={() => {
        if (shouldStartCountdown?.()) start();
      }}
    >
      {counting ? (
        <Text style={[styles.text, custom.countingTitleStyle]}>
          {before}
          <Text style={[styles.text, custom.timeFontStyle]}>{left}</Text>
          {after}
        </Text>
      ) : (
        <Text style={[styles.text, custom.titleStyle]}>{until === undefined ? title : overTitle}</Text>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { ...layout.centred, height: 30, marginRight: 15, borderRadius: 2 },
  counting: { marginRight: 0 },
  text: { fontSize: 14, color: '#4E4E4E' },
});
