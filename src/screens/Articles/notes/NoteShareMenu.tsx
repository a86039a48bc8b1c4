/*
 * Shows a small menu with two ways to pass a note on, publishing it or sharing it with friends.
 * Both entries are built by the same helper, which closes the menu and then runs the callback
 * given for that entry.
 */
import { Image, ImageBackground, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout, Theme } from '@/base/theme';
import type { Shown } from '@/shell/Overlay';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';

export interface ShareMenuProps {
  onPublish: () => void;
  onShare: () => void;
}

export default function NoteShareMenu({ onPublish, onShare, dismiss }: ShareMenuProps & Shown) {
  const entry = (label: string, icon: ImageSourcePropType, choose: () => void) => (
    <Touch
      style={styles.entry}
      onPress={() => {
        // Closing comes first, so choose starts with the menu already told to go.
        dismiss();
        choose();
      }}
    >
      <Image source={icon} style={styles.icon} />
      <Text style={styles.label}>{label}</Text>
    </Touch>
  );
  return (
    <ImageBackground source={images.base.bg_issue} style={styles.menu}>
      {entry('分享到看点', images.articles.menu_watch, onPublish)}
      <View style={styles.line} />
      {entry('分享给好友', images.articles.menu_friends, onShare)}
    </ImageBackground>
  );
}

/**
 * The left offset puts the menu 19 from the right edge: 169 less its width of 150.
 */
const styles = StyleSheet.create({
  menu: {
    top: Theme.statusBarHeight + 39,
    left: Theme.screenWidth - 169,
    width: 150,
    height: 109,
    paddingTop: 9,
  },
  entry: { ...layout.row, flex: 1, justifyContent: 'center', gap: 10 },
  icon: { width: 20, height: 20 },
  label: { fontSize: 15, color: colors.white },
  line: { height: Theme.hairlineWidth, marginHorizontal: 15, backgroundColor: '#FFFFFF4D' },
});
