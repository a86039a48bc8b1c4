/*
 * Draws a bottom sheet from a description: an optional head, scrolling rows and an optional foot.
 * The `describe` prop turns the component's own props into `Choices`, and `look` picks the styles
 * that are laid over the common ones. The sheet's one piece of state is the marked box. Closing
 * after a choice is left to the `press` handlers, which the description supplies.
 */
import { useState } from 'react';
import {
  Image,
  type ImageSourcePropType,
  ScrollView,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { images } from '@/base/images';
import { colors, layout, Theme } from '@/base/theme';
import { RemoteImage } from '@/platform/RemoteImage';
import type { Shown } from '@/shell/Overlay';
import { Pressable } from '@/shell/Pressable';
import { Text } from '@/shell/Text';

interface Row {
  /**
   * Also the row's React key, so labels must differ within one sheet.
   */
  label: string;
  icon?: ImageSourcePropType;
  /** Drawn in blue. */
  isCurrent?: boolean;
  /**
   * Must close the sheet itself if the choice should end it.
   */
  press: () => void;
}

/**
 * Rebuilt at every render of the sheet, so its handlers see the current props.
 */
export interface Choices {
  /** A floating panel, a plain list, a filter's values, a menu with pictures, or boxes with one selected. */
  look: 'panel' | 'list' | 'filter' | 'menu' | 'boxes';
  /**
   * Without a title the whole head is left out, including `picture` and the close icon.
   */
  title?: string;
  picture?: string;
  /** Has a close icon beside its title. */
  closable?: boolean;
  rows: Row[];
  /** The box that is selected at first. */
  selected?: number;
  /**
   * Stays below the scrolling rows, so it remains in view when the list is long.
   */
  foot?: Row;
}

/**
 * The other props pass through untyped here; the factory that supplies `describe` knows their real
 * type.
 */
interface Props extends Pick<Shown, 'dismiss'> {
  /** Called with all props of this component. */
  describe: (props: never) => Choices;
}

export default function RowSheet(props: Props) {
  // The cast is needed because `describe` takes `never`, which lets descriptions with different
  // props share this component.
  const { look, title, picture, closable, rows, selected, foot } = props.describe(props as never);
  // `selected` counts just when the sheet mounts; later changes don't move the mark. Undefined
  // marks the first box, but -1 passes through `??` and marks none.
  const [marked, setMarked] = useState(selected ?? 0);
  const style = looks[look];
  const boxed = look === 'boxes';
  return (
    <View style={[styles.sheet, style.sheet]}>
      {!!title && (
        <View style={styles.head}>
          {!!picture && <RemoteImage url={picture} style={styles.picture} />}
          <Text numberOfLines={2} style={styles.title}>
            {title}
          </Text>
          {closable && (
            <Pressable role="button" aria-label="关闭" hitSlop={12} onPress={props.dismiss}>
              <Image source={images.base.close_btn} style={styles.close} />
            </Pressable>
          )}
        </View>
      )}
      <ScrollView bounces={false} style={[styles.rows, style.rows]}>
        {rows.map(({ label, icon, isCurrent, press }, index) => {
          // `marked` is updated in every look, but it shows just in boxes. Other looks highlight a
          // label through `isCurrent`.
          const isMarked = boxed && index === marked;
          return (
            <Pressable
              key={label}
              role={boxed ? 'radio' : 'button'}
              aria-checked={boxed ? isMarked : undefined}
              style={({ pressed }) => [
                styles.row,
                style.row,
                index > 0 && style.next,
                pressed && styles.pressed,
                isMarked && styles.marked,
              ]}
              onPress={() => {
                // Moves the mark at once, without waiting for the parent to pass anything back.
                setMarked(index);
                press();
              }}
            >
              {icon && <Image source={icon} style={styles.icon} />}
              <Text
                numberOfLines={1}
                style={[styles.label, style.label, (isMarked || isCurrent) && styles.blue]}
              >
                {label}
              </Text>
            </Pressable>
          );
        })}
      </ScrollView>
      {foot && (
        <Pressable
          role="button"
          style={({ pressed }) => [styles.row, style.row, style.foot, pressed && styles.pressed]}
          onPress={foot.press}
        >
          <Text style={[styles.label, styles.blue, style.footLabel]}>{foot.label}</Text>
        </Pressable>
      )}
    </View>
  );
}

/**
 * The common base. Each look's styles come later in the style arrays, so they win where both set a
 * value. The sheet takes at most 80% of the available height, and longer lists scroll.
 */
const styles = StyleSheet.create({
  sheet: {
    ...layout.sheet,
    maxHeight: '80%',
    paddingBottom: Theme.bottomBarHeight,
  },
  head: { ...layout.row, gap: 12, padding: 15 },
  title: { ...Theme.Semibold, flex: 1, fontSize: 16, lineHeight: 22, color: colors.title },
  picture: { width: 111, height: 63, borderRadius: 6, backgroundColor: colors.ground },
  close: { width: 20, height: 20 },
  rows: { flexGrow: 0 },
  row: { ...layout.centred, flexDirection: 'row', paddingHorizontal: 15 },
  icon: { width: 30, height: 30, marginRight: 12 },
  label: { fontSize: 16 },
  blue: { color: colors.blue },
  marked: { borderColor: colors.blue, backgroundColor: '#EDF7FF' },
  pressed: { opacity: 0.6 },
});

/**
 * As `next`, it is skipped for the first row, so three rows get two dividers. As `foot`, it
 * separates the foot from the rows.
 */
const line = { borderTopWidth: 1, borderTopColor: colors.line };
/**
 * Spread into the foot of `menu` and `boxes`, where its height of 44 replaces the row height that
 * the foot also receives.
 */
const button = { marginHorizontal: 15, marginVertical: 10, height: 44, borderRadius: 22 };

/**
 * `row` and `foot` are required because the foot is drawn with both: in `panel` it gets its height
 * of 54 from `row` and its margin and corners from `foot`. In `menu` the foot has to set
 * `justifyContent` again, or its label would be aligned to the left like the rows.
 */
interface Look {
  sheet?: ViewStyle;
  rows?: ViewStyle;
  row: ViewStyle;
  next?: ViewStyle;
  label?: TextStyle;
  foot: ViewStyle;
  footLabel?: TextStyle;
}

/** The styles that differ between the looks. */
const looks: Record<Choices['look'], Look> = {
  panel: {
    sheet: { margin: 8, backgroundColor: Theme.transparent },
    rows: { borderRadius: 12, backgroundColor: colors.white },
    row: { height: 54 },
    next: line,
    foot: { marginTop: 8, borderRadius: 12, backgroundColor: colors.white },
  },
  list: {
    row: { height: 60 },
    next: line,
    label: { fontSize: 18 },
    foot: line,
    footLabel: { fontSize: 18 },
  },
  filter: { row: { height: 54 }, foot: line, footLabel: { color: colors.secondary } },
  menu: {
    row: { justifyContent: 'flex-start', height: 54 },
    foot: { ...button, justifyContent: 'center', backgroundColor: colors.line },
    footLabel: { color: colors.text },
  },
  boxes: {
    rows: { paddingHorizontal: 15 },
    row: {
      height: 44,
      borderWidth: 1,
      borderColor: colors.ground,
      borderRadius: 6,
      backgroundColor: colors.ground,
    },
    next: { marginTop: 10 },
    foot: { ...button, marginTop: 15, backgroundColor: colors.blue },
    footLabel: { color: colors.white },
  },
};
