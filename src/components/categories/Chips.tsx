/*
 * Draws single-choice chips in a scrolling row or wrapped, and a bar that pairs the row with a
 * button. No selection is stored here: the highlight follows `chosen`, and a press hands the whole
 * item to `onChoose`, so the parent must pass a new `chosen` to move it. The scrolling layout goes
 * through `Strip`, which asks for chips by index.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Image, StyleSheet, View } from 'react-native';
import { type Code, sameCode } from '@/base/codes';
import { images } from '@/base/images';
import { colors, layout } from '@/base/theme';
import { Strip } from '@/components/tabs/Strip';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';

export interface Chip {
  id: Code;
  label: string;
}

export interface ChipsProps {
  items: Chip[];
  chosen?: Code;
  onChoose: (item: Chip) => void;
  /** Fills the selected chip with a gradient. */
  shaded?: boolean;
}

interface Props extends ChipsProps {
  wrap?: boolean;
  /** Maximum lines of text per chip. */
  lines?: number;
}

/** Single-choice chips, in one scrolling row or wrapped. */
export function Chips({ items, chosen, onChoose, shaded, wrap, lines }: Props) {
  // Serves both layouts. The gradient comes before the label so that the text is painted over it,
  // and the chip's hidden overflow clips it to the rounded ends.
  const chip = (item: Chip) => {
    const isChosen = sameCode(item.id, chosen);
    return (
      <Touch
        key={item.id}
        noFeedback
        aria-selected={isChosen}
        style={[styles.chip, isChosen && styles.chosen]}
        onPress={() => onChoose(item)}
      >
        {isChosen && shaded && (
          <LinearGradient
            colors={['#6CC3FF', colors.deepBlue]}
            start={[0, 0]}
            end={[1, 0]}
            style={layout.cover}
          />
        )}
        <Text numberOfLines={lines} style={[styles.label, isChosen && styles.white]}>
          {item.label}
        </Text>
      </Touch>
    );
  };
  if (wrap) return <View style={styles.lines}>{items.map(chip)}</View>;
  // `Strip` works with positions, so the chosen id is turned into an index: the third chip gives
  // 2, and an id that matches no item gives -1.
  return (
    <Strip
      keys={items.map(({ id }) => String(id))}
      chosen={items.findIndex(({ id }) => sameCode(id, chosen))}
      contentContainerStyle={styles.line}
    >
      {(index) => chip(items[index]!)}
    </Strip>
  );
}

/**
 * Whatever is not `open` or `onMore` is handed on to `Chips`. `wrap` is not among these props, so
 * the bar's chips stay in one row.
 */
interface BarProps extends ChipsProps {
  /** The panel with all chips is open, so the row is hidden. */
  open?: boolean;
  /**
   * Runs for a press in either state, so the owner decides from its own `open` value whether to
   * show or hide the panel.
   */
  onMore: () => void;
}

/** A row of chips with a button that shows them all. */
export const ChipBar = ({ open = false, onMore, ...chips }: BarProps) => (
  <View style={[layout.row, styles.bar]}>
    <View style={layout.fill}>{!open && <Chips {...chips} />}</View>
    <Touch aria-label={open ? '收起' : '展开'} style={styles.more} onPress={onMore}>
      <Image source={open ? images.base.close_btn : images.home.more_icon} style={styles.icon} />
    </Touch>
  </View>
);

/**
 * Half of this is the corner radius, 14, which makes a chip of minimum height fully round at both
 * ends.
 */
const HEIGHT = 28;

const styles = StyleSheet.create({
  line: { ...layout.row, flexGrow: 1, gap: 10, paddingHorizontal: 15 },
  lines: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  chip: {
    ...layout.centred,
    minHeight: HEIGHT,
    maxWidth: 170,
    paddingVertical: 5,
    paddingHorizontal: 14,
    borderRadius: HEIGHT / 2,
    backgroundColor: '#EEF3F9',
    overflow: 'hidden',
  },
  chosen: { backgroundColor: colors.deepBlue },
  label: { fontSize: 13, color: '#74787D' },
  white: { color: colors.white },
  bar: { height: 48 },
  more: { ...layout.centred, width: 46, height: 48 },
  icon: { width: 16, height: 16 },
});
