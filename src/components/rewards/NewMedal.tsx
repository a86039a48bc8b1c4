/*
 * Congratulates the user on a new medal, which spins and grows into place when the card appears.
 * One animated value, turn, drives both the scale and the rotation. Either button closes the card
 * before it goes on to the medal page or to the share callback.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { images } from '@/base/images';
import { px2dp } from '@/base/theme';
import { go } from '@/shell/go';
import type { Shown } from '@/shell/Overlay';
import { Text } from '@/shell/Text';
import { GOLD, MedalButton, MedalButtons, MedalCard } from './MedalCard';
import { MedalPicture } from './MedalFace';
import { MedalName } from './MedalName';

export type NewMedalArgs = [medalUrl: string, medalName: string, secondLine: string];

export interface NewMedalProps {
  shareBtn?: (...medal: NewMedalArgs) => void;
}

export default function NewMedal({ args, shareBtn, dismiss }: NewMedalProps & Shown<NewMedalArgs>) {
  // The third argument, secondLine, isn't shown here, but share passes it on with the other two.
  const [medalUrl, medalName] = args;
  // The lazy initialiser creates the value once, so later renders don't restart the animation.
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.spring(turn, { toValue: 1, friction: 5, tension: 30, useNativeDriver: false }).start();
  }, [turn]);

  const share = () => {
    dismiss();
    shareBtn?.(...args);
  };
  const openMine = () => {
    dismiss();
    go.open('MyMedal');
  };
  // The spring overshoots, and the interpolation isn't clamped, so the medal swings past the front
  // before it rests: at 1.1 it stands at 18 degrees.
  const rotateY = turn.interpolate({ inputRange: [0, 1], outputRange: ['-180deg', '0deg'] });
  return (
    <MedalCard height={406} shine={images.base.hdxz_bg} shineHeight={406} dark close={dismiss}>
      <Animated.View
        style={[styles.medal, { transform: [{ perspective: 800 }, { scale: turn }, { rotateY }] }]}
      >
        <MedalPicture medal={{ medalUrl, medalName }} />
      </Animated.View>
      <Text style={styles.text}>恭喜您获得一枚新勋章</Text>
      <MedalName name={medalName} />
      <MedalButtons>
        <MedalButton plain label="查看勋章" onPress={openMine} />
        <MedalButton label="分享勋章" onPress={share} />
      </MedalButtons>
    </MedalCard>
  );
}

const styles = StyleSheet.create({
  medal: { marginTop: px2dp(60) },
  text: { marginTop: px2dp(26), marginBottom: 12, fontSize: 14, color: GOLD },
});
