/*
 * Draws the content of a bottom sheet: a row of entries, then either a row of wide tiles or a
 * close button. Entries and tiles share one press path, which dismisses the sheet and then runs
 * the action of the chosen item. The dialog that hosts the sheet supplies `dismiss`.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout } from '@/base/theme';
import type { Shown } from '@/shell/Overlay';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { useBottomInset } from '@/shell/useBottomInset';

/**
 * The label is also the React key, so it must be unique within its row.
 */
interface Entry {
  label: string;
  icon: ImageSourcePropType;
  press: () => void;
}

export interface PublishSheetProps {
  entries: Entry[];
  /** Wide tiles below the entries; without them there is a close button. */
  tiles?: Entry[];
}

export default function PublishSheet({ entries, tiles, dismiss }: PublishSheetProps & Shown) {
  const inset = useBottomInset();
  // Dismissing comes first, so the sheet is already told to close when the action navigates or
  // opens something of its own.
  const choose = ({ press }: Entry) => {
    dismiss();
    press();
  };
  // The bottom inset is added to the fixed padding: an inset of 34 gives 58, and 0 leaves 24. An
  // empty `tiles` array still counts as given, so it draws an empty row and no close button; leave
  // the prop out to get the button.
  return (
    <View style={[styles.sheet, { paddingBottom: 24 + inset }]}>
      <View style={layout.row}>
        {entries.map((entry) => (
          <Touch key={entry.label} style={styles.entry} onPress={() => choose(entry)}>
            <Image source={entry.icon} style={styles.icon} />
            <Text style={styles.label}>{entry.label}</Text>
          </Touch>
        ))}
      </View>
      {tiles ? (
        <View style={styles.tiles}>
          {tiles.map((tile) => (
            <Touch key={tile.label} style={styles.tile} onPress={() => choose(tile)}>
              <Image source={tile.icon} style={styles.tileIcon} />
              <Text style={styles.label}>{tile.label}</Text>
            </Touch>
          ))}
        </View>
      ) : (
        <Touch aria-label="关闭" hitSlop={10} style={styles.close} onPress={dismiss}>
          <Image source={images.creation.publish_close} style={styles.closeIcon} />
        </Touch>
      )}
    </View>
  );
}

/**
 * Entries share the width equally through `flex: 1`, so their number can change without new sizes.
 */
const styles = StyleSheet.create({
  sheet: {
    gap: 24,
    paddingTop: 28,
    paddingHorizontal: 15,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: colors.white,
  },
  entry: { flex: 1, alignItems: 'center', gap: 10 },
  icon: { width: 50, height: 50 },
  label: { fontSize: 14, color: colors.title },
  tiles: { flexDirection: 'row', gap: 10 },
  tile: {
    ...layout.row,
    flex: 1,
    justifyContent: 'center',
    gap: 8,
    height: 52,
    borderRadius: 8,
    backgroundColor: colors.ground,
  },
  tileIcon: { width: 20, height: 20 },
  close: { alignSelf: 'center' },
  closeIcon: { width: 32, height: 32 },
});
