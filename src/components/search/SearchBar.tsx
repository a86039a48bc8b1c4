/*
 * Builds the top bar of the search screens from a controlled text field and two kinds of button.
 * The typed text lives in the parent: it comes in as `text` and each edit goes back through
 * `onChange`. What stands at the right end is up to the parent too, passed as children, for which
 * `BarAction` is the text variant.
 */
import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, type TextInputProps, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { useClose } from '@/shell/go';
import { Pressable } from '@/shell/Pressable';
import { Text } from '@/shell/Text';
import { TextInput } from '@/shell/TextInput';
import { Touch } from '@/shell/Touch';

interface ButtonProps {
  label: string;
  icon: ImageSourcePropType;
  /**
   * Sizes the icon only. The button's height stays 44, so a small icon is still easy to hit.
   */
  size?: number;
  onPress: () => void;
}

/** Keeps the focus in the search field, which a browser would blur on the tap. */
export const BarButton = ({ label, icon, size = px2dp(24), onPress }: ButtonProps) => (
  <Pressable
    role="button"
    aria-label={label}
    style={styles.button}
    onPointerDown={(event) => event.preventDefault()}
    onPress={onPress}
  >
    <Image source={icon} style={{ width: size, height: size }} />
  </Pressable>
);

/** A text button at the right end of the bar. */
export const BarAction = ({ title, onPress }: { title: string; onPress?: () => void }) => (
  <Touch style={styles.action} onPress={onPress}>
    <Text style={styles.actionTitle}>{title}</Text>
  </Touch>
);

/**
 * The omitted props are the ones the bar controls itself; the other `TextInput` props pass through
 * to the field.
 */
interface Props extends Omit<TextInputProps, 'value' | 'onChange' | 'onChangeText' | 'style'> {
  /**
   * The field shows exactly this, so an edit that the parent does not store is not kept.
   */
  text: string;
  onChange?: (text: string) => void;
  /** Follows a title bar instead of replacing it. */
  belowTitle?: boolean;
  /**
   * The button appears only while there is text to clear.
   */
  clearable?: boolean;
  /** Follows the clear button's `onChange`. */
  onClear?: () => void;
  /** Rendered at the right end. */
  children: ReactNode;
}

/** Replaces the title bar: a back button and the search field. */
export function SearchBar({ text, onChange, belowTitle, clearable, onClear, children, ...field }: Props) {
  const close = useClose();
  // `belowTitle` drops both the back button and the room for the status bar, which the title bar
  // above already provides. In the field, the placeholder stands before the spread props and can
  // be overridden, while the style, value and change handler stand after them and cannot.
  return (
    <View style={belowTitle ? styles.row : styles.bar}>
      {!belowTitle && <BarButton label="返回" icon={images.base.go_back} onPress={close} />}
      <View style={styles.box}>
        <Image source={images.base.search_icon} style={styles.icon} />
        <TextInput
          placeholder="请输入搜索的内容"
          {...field}
          style={styles.input}
          value={text}
          onChangeText={onChange}
        />
        {clearable && !!text && (
          <BarButton
            label="清空"
            icon={images.base.search_icon_delete}
            size={16}
            onPress={() => {
              // Both handlers run in one press, before the parent renders again, so state captured
              // by `onClear` still holds the old text.
              onChange?.('');
              onClear?.();
            }}
          />
        )}
      </View>
      {children}
    </View>
  );
}

/**
 * Shared by the box and the input so that they stay equally high. Half of it, 17, makes the ends
 * of the box fully round.
 */
const HEIGHT = 34;

/**
 * The bar includes the status bar in its height: with a status bar of 44 it is 94 high, and the
 * padding leaves the same 50 that `row` has.
 */
const styles = StyleSheet.create({
  bar: {
    ...layout.row,
    height: Theme.statusBarHeight + 50,
    paddingTop: Theme.statusBarHeight,
    backgroundColor: colors.white,
  },
  row: { ...layout.row, height: 50, paddingLeft: 15 },
  action: { ...layout.centred, height: 44, paddingHorizontal: 15 },
  actionTitle: { fontSize: 15, color: colors.title },
  button: { ...layout.centred, height: 44, paddingHorizontal: px2dp(10) },
  box: {
    ...layout.row,
    flex: 1,
    height: HEIGHT,
    paddingLeft: 12,
    borderRadius: HEIGHT / 2,
    backgroundColor: colors.ground,
  },
  icon: { width: 16, height: 16 },
  input: { flex: 1, minWidth: 0, height: HEIGHT, marginHorizontal: 8, fontSize: 14 },
});
