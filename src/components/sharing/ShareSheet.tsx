/*
 * Lays out share targets as a wrapping row of round icons with labels, under a head that can close
 * the sheet. The caller supplies the targets and hears of a tap through `onPress`, so what a
 * target does is decided there. After a choice the sheet dismisses itself unless `staysOpen` is
 * set.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { layout, Theme } from '@/base/theme';
import { SheetHead } from '@/components/dialogs/SheetHead';
import type { Shown } from '@/shell/Overlay';
import { Pressable } from '@/shell/Pressable';
import { Text } from '@/shell/Text';

export type ShareTarget = 'wechat' | 'moments' | 'weibo' | 'contacts' | 'friends' | 'poster' | 'link';

export interface ShareOption<Target = ShareTarget> {
  label: string;
  icon: ImageSourcePropType;
  target: Target;
  /** Hidden when `type` is set. */
  isExtra?: boolean;
}

const GAP = 35;
/**
 * Four icons fit in a row: each has a gap on its left and one more gap remains on the right, so
 * 175 is five times `GAP`. A screen 375 wide gives (375 - 175) / 4 = 50.
 */
const SIDE = (Theme.screenWidth - 175) / 4;

interface Props<Target> extends Shown {
  targets: ShareOption<Target>[];
  onPress?: (target: Target) => void;
  type?: '1';
  /** Stays open after a choice. */
  staysOpen?: boolean;
}

export default function ShareSheet<Target>({ targets, onPress, type, staysOpen, dismiss }: Props<Target>) {
  const choose = (target: Target) => {
    onPress?.(target);
    if (!staysOpen) dismiss();
  };
  return (
    <View style={styles.sheet}>
      <SheetHead title="分享给好友" height={50} close="取消" dismiss={dismiss} />
      <View style={[styles.targets, targets.length === 2 && [styles.pair, type && styles.apart]]}>
        {targets
          .filter(({ isExtra }) => !type || !isExtra)
          .map(({ label, icon, target }) => (
            <Pressable key={label} role="button" style={styles.target} onPress={() => choose(target)}>
              <Image source={icon} style={styles.icon} />
              <Text style={styles.label}>{label}</Text>
            </Pressable>
          ))}
      </View>
    </View>
  );
}

/**
 * In a `pair`, the negative margin offsets the first target's left margin, which would push the
 * two off centre. `apart` adds 75 - 35 = 40 to the usual gap, so the icons stand 75 apart.
 */
const styles = StyleSheet.create({
  sheet: {
    ...layout.sheet,
    paddingBottom: 10 + Theme.bottomBarHeight,
  },
  targets: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 16, paddingVertical: 12 },
  pair: { justifyContent: 'center', marginLeft: -GAP },
  apart: { columnGap: 75 - GAP },
  target: { alignItems: 'center', width: SIDE, marginLeft: GAP },
  icon: { width: SIDE, height: SIDE, borderRadius: SIDE / 2 },
  label: { width: SIDE + GAP, marginTop: 8, fontSize: 12, textAlign: 'center' },
});
