import type { ReactNode } from 'react';
import { ActivityIndicator, Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { images } from '@/base/images';
import { colors, layout, Theme } from '@/base/theme';
import { Picture } from '@/components/Picture';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';

interface Props {
  /** The accessible name, and the text of the empty tile unless there is a `hint`. */
  label: string;
  hint?: string;
  /** Replaces the plus sign of the empty tile. */
  icon?: ReactNode;
  url?: string | null;
  /** Its picture is being uploaded. */
  busy?: boolean;
  onPress?: () => void;
  /** Must set the size. */
  style: StyleProp<ViewStyle>;
  /** Drawn over the tile. */
  children?: ReactNode;
}

/** A place in a form for an uploaded picture. */
export const PictureTile = ({ label, hint = label, icon, url, busy, onPress, style, children }: Props) => (
  <Touch aria-label={label} aria-busy={busy} style={[styles.tile, style]} onPress={onPress}>
    {url ? (
      <Picture url={url} style={layout.cover} />
    ) : (
      <>
        {icon ?? <Image source={images.base.none_add_icon} style={styles.icon} />}
        {!!hint && <Text style={styles.hint}>{hint}</Text>}
      </>
    )}
    {children}
    {busy && (
      <View style={[layout.cover, layout.centred, styles.busy]}>
        <ActivityIndicator color={colors.white} />
      </View>
    )}
  </Touch>
);

const styles = StyleSheet.create({
  tile: { ...layout.centred, gap: 8, borderRadius: 6, backgroundColor: '#F3F7FB', overflow: 'hidden' },
  icon: { width: 24, height: 24 },
  hint: { marginHorizontal: 12, fontSize: 12, lineHeight: 18, textAlign: 'center', color: colors.secondary },
  busy: { backgroundColor: Theme.black30 },
});
