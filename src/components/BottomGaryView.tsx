/*
 * Shows a bar that invites to tasks, controlled by two app events: one brings the task, the other
 * tells whether the focused tab allows the bar. It appears only when both agree. `emit` doesn't
 * keep events for later listeners, so the component has to be mounted before the task is
 * announced.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useEvent } from '@/base/events';
import { images } from '@/base/images';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { Button } from '@/shell/Button';
import { go } from '@/shell/go';
import { Pressable } from '@/shell/Pressable';
import { Text } from '@/shell/Text';

/** The task reminder above the tab bar. */
export function BottomGaryView() {
  // Only whether it is truthy matters; an event with an empty task also hides the bar.
  const [task, setTask] = useState<unknown>(false);
  // True at first, so that a task can show before any tab change is announced.
  const [isWanted, setWanted] = useState(true);
  useEvent('BottomGaryView', (event) => setTask(event.task));
  // Despite its name, `hidden` is true when the focused tab allows the bar.
  useEvent('hiddenBottom', ({ hidden }) => setWanted(hidden));
  // Leaving an allowed tab keeps the task, and the bar returns with the next allowed tab. Closing
  // drops the task, so the bar stays away until another event brings one.
  if (!task || !isWanted) return null;
  return (
    <>
      <Pressable role="button" aria-label="关闭" style={styles.close} onPress={() => setTask(false)}>
        <Image source={images.base.icon_delete_t} style={styles.closeIcon} />
      </Pressable>
      <View style={styles.bar}>
        <Image source={images.base.img_gift_task} style={styles.gift} />
        <Text style={styles.text}>做任务，得奖励，赢勋章</Text>
        <Button
          title="做任务"
          size="small"
          color={colors.deepBlue}
          style={styles.button}
          titleStyle={styles.label}
          onPress={() => go.open('NewMyMission')}
        />
      </View>
    </>
  );
}

/**
 * The bar spans 49 to 95 from the bottom, and the close button starts 8 above it. The gift is 53
 * high in a bar of 46, so it sticks out at the top; the left padding of 71 keeps the text clear of
 * it.
 */
const styles = StyleSheet.create({
  close: { position: 'absolute', right: 0, bottom: 103, alignItems: 'center', width: 50, height: 26 },
  closeIcon: { width: 26, height: 26, borderRadius: 13, backgroundColor: Theme.black26 },
  bar: {
    ...layout.row,
    position: 'absolute',
    bottom: 49,
    width: Theme.screenWidth,
    height: 46,
    paddingLeft: 71,
    paddingRight: 14,
    backgroundColor: 'rgba(20, 21, 23, 0.7)',
  },
  gift: { position: 'absolute', left: 12, bottom: 1, width: 60, height: 53 },
  text: { ...Theme.Semibold, flex: 1, fontSize: Math.min(16, px2dp(16)), color: colors.white },
  button: { width: 60, paddingHorizontal: 0 },
  label: { ...Theme.Semibold, fontSize: 14 },
});
