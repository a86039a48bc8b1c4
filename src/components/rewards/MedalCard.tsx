import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { layout, px2dp, Theme } from '@/base/theme';
import { Card } from '@/components/dialogs/cards/Card';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';

export const GOLD = '#FFE8BB';

interface Props {
  height: number;
  /** The glow behind the medal, and its height. */
  shine: ImageSourcePropType;
  shineHeight: number;
  /** Darkens the page at once, before the backdrop has faded in. */
  dark?: boolean;
  close: () => void;
  children: ReactNode;
}

/** The dark card on which medals are shown. */
export const MedalCard = ({ height, shine, shineHeight, dark, close, children }: Props) => (
  <View style={[layout.fill, layout.centred, dark && styles.dark]}>
    <Card close={close} style={[styles.card, { height: px2dp(height) }]}>
      <Image source={shine} style={[styles.shine, { height: px2dp(shineHeight) }]} />
      {children}
    </Card>
  </View>
);

/** The row of buttons at the bottom of the card. */
export const MedalButtons = ({ children }: { children: ReactNode }) => (
  <View style={styles.buttons}>{children}</View>
);

interface ButtonProps {
  label: string;
  /** The secondary one of two buttons. */
  plain?: boolean;
  onPress: () => void;
}

export const MedalButton = ({ label, plain, onPress }: ButtonProps) => (
  <Touch style={[styles.button, plain && styles.plain]} onPress={onPress}>
    {!plain && <LinearGradient colors={['#FFF3D9', '#F1C06D']} style={layout.cover} />}
    <Text style={[styles.label, plain && styles.plainLabel]}>{label}</Text>
  </Touch>
);

const styles = StyleSheet.create({
  dark: { backgroundColor: 'rgba(0,0,0,0.8)' },
  card: { width: px2dp(295), backgroundColor: '#191B1F' },
  shine: { position: 'absolute', top: 0, width: px2dp(295) },
  buttons: { flexDirection: 'row', gap: px2dp(16), marginTop: 'auto', marginBottom: px2dp(22) },
  button: {
    ...layout.centred,
    minWidth: px2dp(118),
    height: 38,
    paddingHorizontal: 14,
    borderRadius: 19,
    overflow: 'hidden',
  },
  plain: { borderWidth: 1, borderColor: GOLD },
  label: { ...Theme.Semibold, fontSize: 15, color: '#5A3A0C' },
  plainLabel: { color: GOLD },
});
