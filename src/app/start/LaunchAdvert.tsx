/*
 * Shows the launch advert over the whole screen until it times out, is skipped or is tapped. All
 * three ways end in `close`, which lets `start` go on to the first page. A tap opens nothing here,
 * because no navigator is mounted yet; it leaves the advert in `waiting` for the tab bar to open.
 */
import { useEffect, useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { colors, layout, Theme } from '@/base/theme';
import type { TimedAdvert } from '@/services/advert';
import { reportAdvertTap } from '@/shell/content';
import { Pressable } from '@/shell/Pressable';
import { Text } from '@/shell/Text';
import { useCountdown } from '@/shell/useNow';
import { waiting } from '../waiting';

interface Props {
  advert: TimedAdvert;
  close: () => void;
}

export function LaunchAdvert({ advert, close }: Props) {
  // The end is fixed once, at mount, so redraws don't extend it. A duration of 3 ends 3000 ms
  // later and counts 3, 2, 1.
  const [until] = useState(() => Date.now() + advert.displayDuration * 1000);
  const left = useCountdown(until);
  useEffect(() => {
    if (left === 0) close();
  }, [left, close]);

  const open = () => {
    // A second tap can arrive before the advert is removed; the filled slot stops it from being
    // reported twice.
    if (waiting.advert) return;
    reportAdvertTap(advert);
    waiting.advert = advert;
    close();
  };
  return (
    <Pressable accessibilityLabel="广告" style={layout.fill} onPress={open}>
      <Image source={{ uri: advert.cover }} style={layout.cover} />
      <Pressable role="button" style={styles.skip} onPress={close}>
        <Text style={styles.label}>跳过广告{left}</Text>
      </Pressable>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  skip: {
    ...layout.centred,
    position: 'absolute',
    top: Theme.statusBarHeight + 25,
    right: 18,
    width: 76,
    height: 24,
    borderRadius: 12,
    backgroundColor: 'rgba(0,0,0,0.5)',
  },
  label: { fontSize: 12, color: colors.white },
});
