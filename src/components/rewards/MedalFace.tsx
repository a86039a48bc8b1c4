/*
 * Lays out a medal from top to bottom: its picture, name, second description, progress bar and the
 * condition for getting it. MedalFace draws the stock picture unless the caller passes its own
 * node, and takes the width of the bar from progress. MedalPicture also stands alone, for callers
 * that need the image without the text.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { RemoteImage } from '@/platform/RemoteImage';
import type { Medal } from '@/services/userMedal';
import { Text } from '@/shell/Text';
import { GOLD } from './MedalCard';

/** Progress towards a medal, from 0 to 1. */
export function progress({
  finishCnt,
  obtainConditionsCnt,
}: Pick<Medal, 'finishCnt' | 'obtainConditionsCnt'>) {
  // The counts may be strings, so both are converted before the division: '12' of '10' gives 1.2,
  // which is then cut to 1.
  const required = Number(obtainConditionsCnt);
  // A requirement of 0 gives an empty bar instead of a division by zero.
  return required > 0 ? Math.min(Math.max(Number(finishCnt) / required, 0), 1) : 0;
}

export const MedalPicture = ({ medal }: { medal: Pick<Medal, 'medalUrl' | 'medalName'> }) => (
  <RemoteImage url={medal.medalUrl} alt={medal.medalName} style={styles.picture} />
);

interface Props {
  medal: Medal;
  /** Replaces the medal's picture. */
  picture?: ReactNode;
}

/** A medal with its name, progress and condition. */
export const MedalFace = ({ medal, picture }: Props) => (
  <View style={styles.face}>
    {picture ?? <MedalPicture medal={medal} />}
    <Text style={styles.name}>{medal.medalName}</Text>
    <Text style={styles.line}>{medal.medalDesc2}</Text>
    <View style={styles.track}>
      <View style={[styles.done, { width: `${progress(medal) * 100}%` }]} />
      <Text style={styles.count}>
        {medal.finishCnt}/{medal.obtainConditionsCnt}
      </Text>
    </View>
    <Text style={styles.line}>获得条件：{medal.medalDesc}</Text>
  </View>
);

/**
 * The count follows the absolutely placed fill in the track, so it's drawn over it, and the
 * track's hidden overflow rounds the fill's square corners.
 */
const styles = StyleSheet.create({
  face: { alignItems: 'center', paddingTop: px2dp(34) },
  picture: { width: px2dp(134), height: px2dp(134) },
  name: { ...Theme.Semibold, marginTop: 16, fontSize: 20, lineHeight: 28, color: GOLD },
  line: { marginTop: 4, fontSize: 12, lineHeight: 18, color: GOLD, opacity: 0.8 },
  track: {
    ...layout.centred,
    width: 164,
    height: 14,
    marginTop: 12,
    marginBottom: 8,
    borderRadius: 7,
    backgroundColor: colors.white,
    overflow: 'hidden',
  },
  done: { position: 'absolute', left: 0, height: 14, backgroundColor: GOLD },
  count: { marginTop: 1, fontSize: 10, lineHeight: 14, color: '#5A3A0C' },
});
