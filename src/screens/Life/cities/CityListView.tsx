/*
 * Shows cities in lettered sections below a header with the caller's city, and flashes a large
 * letter when the index reports one. The list keeps no selection: a tapped row goes straight to
 * `onSelectCity`, and the caller decides what follows. Its one piece of state is the last letter
 * with a running count, which mounts a new `LetterToast` for each report.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { LetterIndexList } from '@/components/contacts/LetterIndexList';
import type { CityGroup, CityRecord } from '@/services/life';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';

/** Fades in and out once. */
function LetterToast({ letter }: { letter: string }) {
  // Created lazily and kept in state, so that renders during one mount share the same value and
  // the effect does not restart.
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const fade = (toValue: number, duration: number, delay = 0) =>
      Animated.timing(opacity, { toValue, duration, delay, useNativeDriver: false });
    // Rises to 0.8 in 750 ms, rests for 500 ms and sinks to 0 in 1000 ms, 2250 ms in all. The view
    // then stays mounted but invisible, and its style lets touches through to the list.
    const animation = Animated.sequence([fade(0.8, 750), fade(0, 1000, 500)]);
    animation.start();
    // A new letter unmounts this toast, perhaps in the middle of its fade, so the running
    // animation is stopped here.
    return () => animation.stop();
  }, [opacity]);
  return (
    <Animated.View aria-hidden style={[styles.toast, { opacity }]}>
      <Text style={styles.letter}>{letter}</Text>
    </Animated.View>
  );
}

interface Props {
  /** In display order. */
  groups: CityGroup[];
  /** The caller's current city. */
  city?: string;
  onSelectCity: (city: CityRecord) => void;
}

export function CityListView({ groups, city, onSelectCity }: Props) {
  // The count is the toast's key: tapping the same letter twice gives keys 1 and 2, so the second
  // tap remounts the toast and replays the fade. At 0 no toast is rendered.
  const [tap, setTap] = useState({ letter: '', count: 0 });
  return (
    <View style={styles.list}>
      <LetterIndexList
        sections={groups.map(({ header, info }) => ({ title: header ?? '', data: info ?? [] }))}
        keyExtractor={(record) => record.city}
        titleHeight={40}
        titleIndent={24}
        header={
          <View style={styles.header}>
            <Text style={styles.label}>当前定位城市</Text>
            <View style={styles.current}>
              <Text numberOfLines={1}>{city}</Text>
            </View>
          </View>
        }
        renderRow={(record) => (
          <Touch style={styles.row} onPress={() => onSelectCity(record)}>
            <Text style={styles.city}>{record.city}</Text>
          </Touch>
        )}
        onLetter={(letter) => setTap({ letter, count: tap.count + 1 })}
      />
      {tap.count > 0 && <LetterToast key={tap.count} letter={tap.letter} />}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { ...layout.fill, paddingBottom: Theme.bottomBarHeight },
  header: { justifyContent: 'center', gap: 10, height: px2dp(82) + 25, paddingHorizontal: 16 },
  label: { fontSize: 13, color: colors.secondary },
  current: { ...layout.centred, width: 100, height: 40, borderRadius: 4, backgroundColor: colors.line },
  row: {
    justifyContent: 'center',
    height: 43,
    marginLeft: 16,
    marginRight: 26,
    borderBottomWidth: Theme.hairlineWidth,
    borderBottomColor: colors.line,
  },
  city: { fontSize: 16 },
  toast: {
    ...layout.centred,
    position: 'absolute',
    top: 200,
    alignSelf: 'center',
    width: 56,
    height: 56,
    borderRadius: 10,
    backgroundColor: Theme.black,
    pointerEvents: 'none',
  },
  letter: { fontSize: 26, color: colors.white },
});
