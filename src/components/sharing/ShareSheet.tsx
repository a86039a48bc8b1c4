import { Image, type ImageSourcePropType, Pressable, StyleSheet, View } from 'react-native';
import { colors, layout, Theme } from '../../base/theme';
import type { Shown } from '../../shell/Overlay';
import { Text } from '../../shell/Text';

export interface ShareTarget {
  label: string;
  icon: ImageSourcePropType;
  /** What the screen is told. */
  code: string;
}

const GAP = 35;
const SIDE = (Theme.screenWidth - 175) / 4;

interface Props extends Shown {
  targets: ShareTarget[];
  onPress?: (code: string) => void;
  /** Stays open after a choice. */
  stays?: boolean;
}

export default function ShareSheet({ targets, onPress, stays, dismiss }: Props) {
  const choose = (code: string) => {
    onPress?.(code);
    if (!stays) dismiss();
  };
  return (
    <View style={styles.sheet}>
      <View style={styles.head}>
        <Text style={styles.title}>分享给好友</Text>
        <Pressable role="button" style={styles.cancel} onPress={dismiss}>
          <Text style={styles.secondary}>取消</Text>
        </Pressable>
      </View>
      <View style={[styles.targets, targets.length === 2 && styles.pair]}>
        {targets.map(({ label, icon, code }) => (
          <Pressable key={label} role="button" style={styles.target} onPress={() => choose(code)}>
            <Image source={icon} style={styles.icon} />
            <Text style={styles.label}>{label}</Text>
          </Pressable>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: {
    paddingBottom: 10 + Theme.bottomBarHeight,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: colors.white,
  },
  head: { ...layout.centred, height: 50 },
  title: { ...Theme.Semibold, fontSize: 16, color: colors.title },
  cancel: { ...layout.centred, position: 'absolute', right: 0, height: 50, paddingHorizontal: 15 },
  secondary: { fontSize: 14, color: colors.secondary },
  targets: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 16, paddingVertical: 12 },
  pair: { justifyContent: 'center', marginLeft: -GAP },
  target: { alignItems: 'center', width: SIDE, marginLeft: GAP },
  icon: { width: SIDE, height: SIDE, borderRadius: SIDE / 2 },
  label: { width: SIDE + GAP, marginTop: 8, fontSize: 12, textAlign: 'center' },
});
