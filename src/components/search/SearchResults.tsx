/*
 * Lists search results page by page and, when a search finds nothing, puts suggestions below the
 * list. `fetchData` numbers each search so that only the latest one decides whether the
 * suggestions appear, and that number also serves as the key of `Guess`. Rows are wrapped with
 * keys as they arrive, which lets an advert be removed without depending on its position. Results
 * and suggestions each keep their own way of hiding, and both report the hidden advert.
 */
import { type ReactNode, useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { sameCode } from '@/base/codes';
import { images } from '@/base/images';
import { colors, layout, Theme } from '@/base/theme';
import { KeepFocus } from '@/components/forms/KeepFocus';
import { type List, SearchAutoFlatList, SearchMoreAutoFlatList } from '@/components/lists/PagedList';
import { withRowKeys, type KeyedRow } from '@/components/lists/rowKeys';
import type { AdvertItem, Mixed } from '@/services/advert';
import type { Answer } from '@/services/request';
import { reportAdvertHidden } from '@/shell/content';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { useAnswer } from '@/shell/useAnswer';
import { useSubmit } from '@/shell/useSubmit';

/** Here only 1 marks an advert; in the feeds everything but 0 does. */
export const isSearchAdvert = <Row,>(row: Mixed<Row>): row is { isAdvert: 1 } & AdvertItem =>
  sameCode(row.isAdvert, 1);

/** Renders a row; `hide` removes it and is meant for adverts. */
type Cell<Row> = (row: Mixed<Row>, hide: () => void, index: number) => ReactNode;

interface GuessProps<Row> {
  /** A grid instead of a list. */
  columns?: 2;
  /** Loads suggestions for an empty result; each call returns others. */
  guess: () => Promise<Answer<Mixed<Row>[] | null>>;
  /**
   * Its `hide` acts on the suggestions, not on the list of results.
   */
  guessCell: Cell<Row>;
}

interface Props<Row> extends GuessProps<Row> {
  /**
   * Pages count from 1, and page 1 is what marks a new search. An empty first page brings up the
   * suggestions, so it must be an empty array and not null.
   */
  fetch: (page: number) => Promise<Mixed<Row>[]>;
  /** Changing it repeats the search. */
  reloadKey: string;
  cell: Cell<Row>;
}

/** Paged search results mixed with adverts, or suggestions when there are none. */
export function SearchResults<Row>({ fetch, reloadKey, cell, ...guess }: Props<Row>) {
  // Gives access to `deleteData`, which takes out a single row without fetching again.
  const list = useRef<List<KeyedRow<Mixed<Row>>>>(null);
  // A ref, because the number must be current when read after an await, and changing it needs no
  // render.
  const newest = useRef(0);
  /** Sequence number of the latest search if it found nothing, else 0. */
  const [emptySearch, setEmptySearch] = useState(0);

  // Suppose search 3 is still loading when search 4 starts. If 3 then comes back empty, it no
  // longer equals `newest` and changes nothing; if 4 is empty, `emptySearch` becomes 4 and the
  // suggestions appear.
  const fetchData = async (page: number) => {
    // Later pages get false and leave the counter alone, so an empty page 2, the plain end of the
    // results, does not bring up suggestions.
    const number = page === 1 && ++newest.current;
    const rows = await fetch(page);
    if (number && number === newest.current) setEmptySearch(rows.length ? 0 : number);
    return withRowKeys(rows, page);
  };
  // Removes by key, since positions shift once rows have been taken out.
  const hide = ({ key, row }: KeyedRow<Mixed<Row>>) => {
    list.current?.deleteData(key);
    reportAdvertHidden(row as AdvertItem);
  };

  // The two lists are different components, so switching `columns` on a mounted screen would
  // discard the list and load it anew.
  const Rows = guess.columns ? SearchMoreAutoFlatList : SearchAutoFlatList;
  // The list stays mounted above the suggestions, so that a new `reloadKey` can still start a
  // search. Each further empty search changes the key of `Guess`, which mounts it afresh with new
  // suggestions and nothing hidden.
  return (
    <View style={styles.page}>
      <Rows
        ref={list}
        fetchData={fetchData}
        reloadKey={reloadKey}
        keyExtractor={({ key }) => key}
        renderItem={({ item, index }) => <KeepFocus>{cell(item.row, () => hide(item), index)}</KeepFocus>}
        keyboardShouldPersistTaps="handled"
        style={[!guess.columns && styles.white, emptySearch > 0 && styles.band]}
        contentContainerStyle={guess.columns ? styles.columns : styles.rows}
      />
      {emptySearch > 0 && <Guess key={emptySearch} {...guess} />}
    </View>
  );
}

/**
 * Shows the batch loaded on mount until the user asks for another, which then takes its place.
 */
function Guess<Row>({ columns, guess, guessCell }: GuessProps<Row>) {
  const { value: first } = useAnswer(guess);
  const [next, setNext] = useState<typeof first>();
  // Holds the row objects themselves and compares by identity, so a later batch with new objects
  // is unaffected.
  const [hidden, setHidden] = useState<Mixed<Row>[]>([]);
  const submit = useSubmit();

  // Keys are given before the hidden rows are filtered out, so hiding one does not change the list
  // from which the others' keys are made. The index given to `guessCell`, however, counts visible
  // rows only.
  const shown = withRowKeys(next ?? first ?? [], 1).filter(({ row }) => !hidden.includes(row));
  const hide = (row: Mixed<Row>) => {
    setHidden([...hidden, row]);
    reportAdvertHidden(row as AdvertItem);
  };
  // A null answer is stored as an empty array; stored as null, it would let `first` show again.
  // With no rows left, the button for another batch disappears too.
  const change = () =>
    submit(guess, { keepKeyboard: true, onSuccessIfMounted: (rows) => setNext(rows ?? []) });
  return (
    <KeepFocus style={styles.guess}>
      <Text role="heading" style={styles.title}>
        您可能想看
      </Text>
      <ScrollView keyboardShouldPersistTaps="handled">
        <View style={columns && styles.wrap}>
          {shown.map(({ key, row }, index) => (
            <View key={key}>{guessCell(row, () => hide(row), index)}</View>
          ))}
        </View>
        {shown.length > 0 && (
          <Touch style={styles.change} onPress={() => void change()}>
            <Image source={images.curriculum.reload} style={styles.reload} />
            <Text style={styles.label}>换一批</Text>
          </Touch>
        )}
      </ScrollView>
    </KeepFocus>
  );
}

/**
 * `columns` and `wrap` use the same side padding of 15, so tiles have equal room among the results
 * and the suggestions.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  white: { backgroundColor: colors.white },
  // Shrinks the empty list to its message, leaving the rest to the suggestions.
  band: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto', minHeight: 139, backgroundColor: colors.white },
  rows: { paddingTop: 15 },
  columns: { paddingTop: 15, paddingHorizontal: 15 },
  wrap: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 15 },
  guess: { flex: 1 },
  title: { ...Theme.Semibold, margin: 15, fontSize: 16, color: colors.title },
  change: {
    ...layout.row,
    alignSelf: 'center',
    gap: 6,
    padding: 15,
    paddingBottom: 15 + Theme.bottomBarHeight,
  },
  reload: { width: 16, height: 16 },
  label: { fontSize: 14, color: colors.text },
});
