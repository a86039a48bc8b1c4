/*
 * Offers pieces of the app that have no route of their own, so they can be viewed alone. LabelFeed
 * is paired with the sheet it needs, and the one-click login views are drawn in plain frames.
 * Curriculum and CarService are wrapped in signedIn, which renders them after a login has
 * finished.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { oneClickViews } from '@/app/oneClick';
import { colors } from '@/base/theme';
import type { ChipsProps } from '@/components/categories/Chips';
import { ChipSheet } from '@/components/categories/sheets';
import LabelFeed from '@/screens/Find/watch/LabelFeed';
import CarService from '@/screens/Life/stores/CarService';
import Curriculum from '@/screens/Mine/home/Curriculum';
import type { Dialog } from '@/shell/Overlay';
import { toastCall } from '../opened';
import { signedIn } from '../signedIn';

function LabelFeedSample() {
  // Links two siblings: LabelFeed passes its chips to showAll, and the ref forwards them as the
  // single argument of the sheet's show.
  const sheet = useRef<Dialog<[ChipsProps]>>(null);
  return (
    <View style={styles.page}>
      <LabelFeed showAll={(chips) => sheet.current?.show(chips)} onRefresh={toastCall('onRefresh')} />
      <ChipSheet ref={sheet} />
    </View>
  );
}

/** The app's own views on the carrier's login page, which gives each a frame. */
const OneClickViews = () => (
  <View style={styles.frames}>
    {Object.entries(oneClickViews).map(([name, OwnView]) => (
      <View key={name} style={styles.frame}>
        <OwnView />
      </View>
    ))}
  </View>
);

/** Screens that have no route; their links open the app's real screens. */
export const screens = {
  本机号码登录页: OneClickViews,
  LabelFeed: LabelFeedSample,
  Curriculum: signedIn(Curriculum),
  CarService: signedIn(CarService),
};

/**
 * Each login view gets a fixed height of 60 because its frame normally comes from the page that
 * hosts it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  frames: { flex: 1, justifyContent: 'center', gap: 20, padding: 20 },
  frame: { height: 60 },
});
