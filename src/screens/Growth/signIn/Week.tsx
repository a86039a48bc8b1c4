/*
 * Draws a week of sign-ins as seven icons with labels, joined by a line behind them. The line is
 * rendered first so that the icons cover it.
 */
import { Image, StyleSheet, View } from 'react-native';
import { sameCode } from '@/base/codes';
import { images } from '@/base/images';
import { colors, layout } from '@/base/theme';
import type { SignInState } from '@/services/signIn';
import { Text } from '@/shell/Text';

/** Seven days on a line; any other number of days draws nothing. */
export function Week({ days }: { days?: SignInState['timeList'] }) {
  // Also true for undefined, so the caller can pass the status before it has loaded.
  if (days?.length !== 7) return null;
  // Seven days have six gaps, hence `slice(1)`: each segment takes the colour of the day at its
  // right end. If only the third day is signed, the second segment is coloured. `dateTimesName` is
  // the key in both rows and must differ from day to day.
  return (
    <View style={layout.row}>
      <View style={styles.line}>
        {days.slice(1).map(({ isSignIn, dateTimesName }) => (
          <View key={dateTimesName} style={[styles.segment, !!Number(isSignIn) && styles.signedSegment]} />
        ))}
      </View>
      {days.map(({ isSignIn, dateTimesName }) => {
        const isSigned = sameCode(isSignIn, 1);
        return (
          <View key={dateTimesName} style={styles.day}>
            <Image
              alt={isSigned ? '当天已签' : '当天未签'}
              source={isSigned ? images.my.sign_h : images.my.sign_grey}
              style={styles.icon}
            />
            <Text style={[styles.label, isSigned && styles.signedLabel]}>{dateTimesName}</Text>
          </View>
        );
      })}
    </View>
  );
}

/**
 * With seven equal columns, half a column is 100 / 14, about 7%. The line's top of 12 plus half
 * its height of 4 gives 14, the middle of the 28 high icons; a new icon size needs a new `top`.
 */
const styles = StyleSheet.create({
  // From the middle of the first column to the middle of the last.
  line: { position: 'absolute', top: 12, left: '7%', right: '7%', flexDirection: 'row' },
  segment: { flex: 1, height: 4, backgroundColor: '#F0F0F0' },
  signedSegment: { backgroundColor: '#D8EEFF' },
  day: { flex: 1, alignItems: 'center', gap: 8 },
  icon: { width: 28, height: 28 },
  label: { fontSize: 11, lineHeight: 16, color: colors.secondary },
  signedLabel: { color: colors.deepBlue },
});
