/*
 * Lets the viewer of a course switch between its video and its audio. A course that has both gets
 * a navigation bar with two tabs in its centre, and any other course gets a black strip behind a
 * light status bar. The bar keeps no state: the parent passes the current medium in and learns of
 * a tap through `onChange`.
 */
import { StatusBar, StyleSheet, View } from 'react-native';
import { colors, layout, Theme } from '@/base/theme';
import { NavBar } from '@/components/NavBar';
import type { Medium } from '@/components/player/useMedia';
import type { CourseDetail } from '@/services/course';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { hasBothMedia } from './useCourse';

/**
 * The order here is the order of the tabs, so video comes first.
 */
const MEDIA: [Medium, string][] = [
  ['video', '视频'],
  ['audio', '音频'],
];

interface Props {
  course: CourseDetail;
  medium: Medium;
  /**
   * Called only with the other medium, as a tap on the chosen tab does nothing.
   */
  onChange: (medium: Medium) => void;
}

/** Above the media: the switch of a course with both video and audio, else a black status bar. */
export function MediumBar({ course, medium, onChange }: Props) {
  if (!hasBothMedia(course)) {
    return (
      <View style={styles.strip}>
        <StatusBar barStyle="light-content" />
      </View>
    );
  }
  const tabs = MEDIA.map(([one, label]) => (
    <Touch
      key={one}
      role="tab"
      aria-selected={one === medium}
      style={styles.tab}
      onPress={() => one !== medium && onChange(one)}
    >
      <Text style={[styles.label, one === medium && styles.chosen]}>{label}</Text>
    </Touch>
  ));
  return (
    <NavBar
      centerElement={
        <View role="tablist" style={layout.row}>
          {tabs}
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  strip: { height: Theme.statusBarHeight, backgroundColor: 'black' },
  tab: { justifyContent: 'center', height: 44, paddingHorizontal: 16 },
  label: { fontSize: 16, color: colors.secondary },
  chosen: { ...Theme.Semibold, color: colors.title },
});
