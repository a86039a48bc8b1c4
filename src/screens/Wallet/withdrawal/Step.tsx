/*
 * Draws a step as a row: a rail with the icon and the line to the next step, and beside it the
 * name with its notes. The row stretches the rail to the height of the texts, and two equal
 * segments share what the icon leaves, which is how half of the line can be highlighted.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { colors, layout } from '@/base/theme';
import { Text } from '@/shell/Text';

/**
 * Empty or null `lines` are dropped, so callers can pass a field that has no value yet, such as an
 * audit time.
 */
interface StepProps {
  icon: ImageSourcePropType;
  name: string;
  color?: string;
  /** Small grey lines below the name. */
  lines?: (string | null | undefined)[];
  /** How much of the line to the next step is highlighted; the last step has none. */
  connector?: 'half' | 'full';
}

/** One step of a withdrawal's progress. */
export const Step = ({ icon, name, color = colors.blue, lines, connector }: StepProps) => (
  <View style={styles.step}>
    <View style={styles.rail}>
      <Image source={icon} style={styles.icon} />
      {connector && (
        <>
          <View style={[styles.line, styles.highlighted]} />
          <View style={[styles.line, connector === 'full' && styles.highlighted]} />
        </>
      )}
    </View>
    <View style={[layout.fill, connector && styles.spaced]}>
      <Text style={[styles.name, { color }]}>{name}</Text>
      {lines?.filter(Boolean).map((line) => (
        <Text key={line} style={styles.note}>
          {line}
        </Text>
      ))}
    </View>
  </View>
);

/**
 * With a one-line name, one note and a connector the texts are 24 + 20 + 22 = 66 high; less the
 * icon's 24, each segment gets 21.
 */
const styles = StyleSheet.create({
  step: { flexDirection: 'row', gap: 12 },
  rail: { alignItems: 'center' },
  icon: { width: 24, height: 24 },
  line: { flex: 1, width: 2, backgroundColor: '#E5E5E5' },
  highlighted: { backgroundColor: colors.blue },
  spaced: { paddingBottom: 22 },
  name: { fontSize: 15, lineHeight: 24 },
  note: { fontSize: 13, lineHeight: 20, color: colors.secondary },
});
