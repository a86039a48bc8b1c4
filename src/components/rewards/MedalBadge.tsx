/*
 * Draws a small pill with a medal's picture and name over a left-to-right gradient, whose two
 * colours are chosen by the medal's level.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { type Code, sameCode } from '@/base/codes';
import { layout } from '@/base/theme';
import { RemoteImage } from '@/platform/RemoteImage';
import { Text } from '@/shell/Text';

type Gradient = [from: string, to: string];
const GREY: Gradient = ['#636A73', '#33363D'];
const BRONZE: Gradient = ['#755A4B', '#2F241E'];
const GOLD: Gradient = ['#906C27', '#372B13'];
/**
 * A level that matches neither 1 nor 2 ends up gold, so gold is also the fallback for levels added
 * later.
 */
const badgeColors = (level?: Code) => (sameCode(level, 1) ? GREY : sameCode(level, 2) ? BRONZE : GOLD);

interface Props {
  of: { medalUrl?: string | null; medalName?: string | null; medalLevel?: Code };
}

/** The medal that a user wears, shown after the name. */
export const MedalBadge = ({ of: { medalUrl, medalName, medalLevel } }: Props) => (
  <LinearGradient
    colors={badgeColors(medalLevel)}
    start={{ x: 0, y: 0 }}
    end={{ x: 1, y: 0 }}
    style={styles.badge}
  >
    <RemoteImage url={medalUrl} style={styles.medal} />
    <Text style={styles.name}>{medalName}</Text>
  </LinearGradient>
);

/**
 * The picture is 18 high in a badge of 15, so it sticks out; clipping the badge would cut it off.
 */
const styles = StyleSheet.create({
  badge: { ...layout.row, height: 15, marginLeft: 8, paddingRight: 8, borderRadius: 7.5 },
  medal: { width: 18, height: 18, marginRight: 3, borderRadius: 9 },
  name: { fontSize: 9, lineHeight: 15, color: '#FFE9C4' },
});
