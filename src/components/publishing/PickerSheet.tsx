/*
 * Shows a sheet with a search field, the items picked so far as chips, and a paged list of results
 * with an add button each. It owns only the typed text and the current search; the picks belong to
 * the parent, which changes them in `onAdd` and `onRemove` and passes them back. A submitted
 * search changes `words`, which the list's `fetchData` hands to the parent's `search` together
 * with the page number. `hasSuggestions` decides what an empty field means, both for the button
 * beside it and for the list.
 */
import { useState } from 'react';
import { Image, Keyboard, StyleSheet, View } from 'react-native';
import type { Code } from '@/base/codes';
import { images } from '@/base/images';
import { colors, layout, Theme } from '@/base/theme';
import { AutoFlatList } from '@/components/lists/PagedList';
import { Button } from '@/shell/Button';
import { toast } from '@/shell/feedback';
import { Pressable } from '@/shell/Pressable';
import { Text } from '@/shell/Text';
import { TextInput } from '@/shell/TextInput';
import { Touch } from '@/shell/Touch';
import { useBottomInset } from '@/shell/useBottomInset';
import { useFilter } from '@/shell/useFilter';
import { Chip, ChipRow } from './Chip';

interface Props<Item> {
  title: string;
  placeholder: string;
  /** The toast for a search without words; by default the placeholder. */
  whenNoWords?: string;
  /**
   * The line above the chips; both callers use it to say how many more items fit.
   */
  hint: string;
  /**
   * Shown as chips in this order. The ids serve as React keys, so the parent must keep duplicates
   * out.
   */
  picks: Item[];
  nameOf: (item: Item) => string;
  /** A page of what a search finds; `words` is empty before the first search. */
  search: (words: string, page: number) => Promise<Item[]>;
  /**
   * Before the first search the list shows one page of suggestions. Emptying the field doesn't bring them back,
   * and the button beside it then reads "取消".
   */
  hasSuggestions?: boolean;
  /** The widest that a chip may be. */
  chipWidth?: number;
  /** A tap above the sheet closes it. */
  closesOutside?: boolean;
  /**
   * Called for each press on an add button, even when the item is already picked or the limit is
   * reached; the parent must refuse those itself.
   */
  onAdd: (item: Item) => void;
  onRemove: (item: Item) => void;
  /**
   * Does not close the sheet: the parent dismisses it, or keeps it open if the picks won't do.
   */
  onConfirm: () => void;
  onClose: () => void;
}

/** The body of a full-screen dialog in which items are searched for and collected as chips. */
export function PickerSheet<Item extends { id: Code }>(props: Props<Item>) {
  // The remaining props are read from `props` where they are used.
  const { title, placeholder, hint, picks, nameOf, hasSuggestions, onClose } = props;
  const inset = useBottomInset();
  // Follows each keystroke, while `words` below changes only through `searchFor`. Until the user
  // submits, the list therefore still belongs to the previous search.
  const [typed, setTyped] = useState('');
  // `reloadKey` goes to the list and `words` into each page request, so further pages belong to
  // the same search as the first. With suggestions and empty `words`, loading more is switched
  // off, because they are a single page.
  const [words, searchFor, reloadKey] = useFilter('');

  // Runs for the button beside the field, and for the keyboard's done key only if something is
  // typed. An empty field thus brings up the toast from the button alone.
  const submit = () => {
    Keyboard.dismiss();
    if (typed) searchFor(typed);
    else if (!hasSuggestions) toast(props.whenNoWords ?? placeholder);
  };
  const change = (text: string) => {
    setTyped(text);
    // Typing alone never searches. With suggestions, clearing the field stops here too and leaves
    // the present results in the list.
    if (text || hasSuggestions) return;
    Keyboard.dismiss();
    // Without suggestions, clearing the field goes straight back to the unfiltered list, with no
    // submit needed.
    searchFor('');
  };

  // The area above the sheet is always rendered, since it also sets the sheet's distance from the
  // top; without `closesOutside` a tap on it does nothing. In the list,
  // `keyboardShouldPersistTaps="handled"` lets the first tap on an add button count while the
  // keyboard is open, instead of only closing it.
  return (
    <>
      <Pressable
        accessible={false}
        style={styles.above}
        onPress={props.closesOutside ? onClose : undefined}
      />
      <View style={[styles.sheet, { paddingBottom: inset }]}>
        <View style={styles.head}>
          <Touch aria-label="关闭" style={styles.headButton} onPress={onClose}>
            <Image source={images.base.close_btn} style={styles.icon} />
          </Touch>
          <Text style={styles.title}>{title}</Text>
          <Touch style={styles.headButton} onPress={props.onConfirm}>
            <Text style={styles.link}>确认</Text>
          </Touch>
        </View>
        <View style={styles.searchRow}>
          <View style={styles.field}>
            <Image source={images.base.search_icon} style={styles.icon} />
            <TextInput
              value={typed}
              placeholder={placeholder}
              returnKeyType="done"
              style={styles.input}
              onChangeText={change}
              onSubmitEditing={() => typed && submit()}
            />
          </View>
          <Touch style={styles.headButton} onPress={submit}>
            <Text style={styles.link}>{hasSuggestions && !typed ? '取消' : '搜索'}</Text>
          </Touch>
        </View>
        <View style={styles.picks}>
          <Text style={styles.hint}>{hint}</Text>
          <ChipRow>
            {picks.map((item) => (
              <Chip
                key={item.id}
                selected
                role="button"
                label={nameOf(item)}
                style={{ maxWidth: props.chipWidth ?? 160 }}
                onPress={() => props.onRemove(item)}
              />
            ))}
          </ChipRow>
        </View>
        <AutoFlatList
          reloadKey={reloadKey}
          enableLoadMore={!hasSuggestions || !!words}
          keyboardShouldPersistTaps="handled"
          style={styles.list}
          fetchData={(page) => props.search(words, page)}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => (
            <View style={styles.row}>
              <Text numberOfLines={1} style={styles.name}>
                {nameOf(item)}
              </Text>
              <Button title="添加" size="small" style={styles.add} onPress={() => props.onAdd(item)} />
            </View>
          )}
        />
      </View>
    </>
  );
}

/**
 * Both `headButton`s in the head are 60 wide, which keeps the title between them centred.
 * `searchRow` has a margin only on the left because a third one fills its right end.
 */
const styles = StyleSheet.create({
  // Gives way to the sheet when the keyboard leaves too little space.
  above: { flexShrink: 1, height: 141, minHeight: Theme.statusBarHeight },
  sheet: { ...layout.sheet, flex: 1, minHeight: 280 },
  head: { ...layout.row, height: 52 },
  headButton: { ...layout.centred, alignSelf: 'stretch', width: 60 },
  title: { ...Theme.Semibold, flex: 1, fontSize: 16, textAlign: 'center', color: colors.title },
  link: { fontSize: 15, color: colors.blue },
  icon: { width: 18, height: 18 },
  searchRow: { ...layout.row, marginLeft: 15 },
  field: {
    ...layout.row,
    flex: 1,
    gap: 6,
    height: 36,
    paddingHorizontal: 12,
    borderRadius: 18,
    backgroundColor: colors.line,
  },
  input: { flex: 1, alignSelf: 'stretch', minWidth: 0, fontSize: 14 },
  picks: { paddingHorizontal: 15, borderBottomWidth: 1, borderBottomColor: colors.line },
  hint: { marginVertical: 12, fontSize: 12, color: colors.secondary },
  list: { backgroundColor: colors.white },
  row: { ...layout.row, gap: 12, height: 52, paddingHorizontal: 15 },
  name: { ...Theme.Semibold, flex: 1, fontSize: 15, color: colors.title },
  add: { width: 60 },
});
