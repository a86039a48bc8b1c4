/*
 * Shows the search field with two groups of keywords below it, and passes the chosen word to
 * `onSearch`. The past words come from a store shared by the whole app, which is filled from the
 * device's storage on mount; the popular ones are requested. Typed and popular words go through
 * `search`, which records them first, whereas a past word goes straight to `onSearch`.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout, Theme } from '@/base/theme';
import { Chips } from '@/components/categories/Chips';
import { track } from '@/platform/analytics';
import { getHotSearchList } from '@/services/homePage';
import { useClose } from '@/shell/go';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { useAnswer } from '@/shell/useAnswer';
import { BarAction, SearchBar } from './SearchBar';
import { searchHistory, useSearchHistory } from './searchHistory';

interface KeywordsProps {
  title: string;
  /**
   * Each word is also the id of its chip, so the words should differ. The history ensures this by
   * removing the older copy when a word is added.
   */
  words: string[];
  /** Truncates each keyword to one line. */
  truncate?: boolean;
  onChoose: (word: string) => void;
  /** Rendered beside the title. */
  children?: ReactNode;
}

const Keywords = ({ title, words, truncate, onChoose, children }: KeywordsProps) => (
  <View style={styles.words}>
    <View style={[layout.row, styles.head]}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {children}
    </View>
    <Chips
      wrap
      lines={truncate ? 1 : undefined}
      items={words.map((word) => ({ id: word, label: word }))}
      onChoose={({ label }) => onChoose(label)}
    />
  </View>
);

/**
 * Also serves pages that have a title bar of their own, by way of `belowTitle`.
 */
interface Props {
  /** The field's initial text. */
  initial?: string;
  belowTitle?: boolean;
  /**
   * Receives the word as typed or as shown on the chip.
   */
  onSearch: (word: string) => void;
}

/** The search field with the user's history and the popular searches. */
export function SearchEntry({ initial = '', belowTitle, onSearch }: Props) {
  // `initial` is read on the first render only; changing it later leaves the field as it is.
  const [text, setText] = useState(initial);
  const history = useSearchHistory();
  const { value: hot } = useAnswer(getHotSearchList);
  const close = useClose();
  // `read` returns nothing, so the effect has no cleanup. Until the stored words arrive, the list
  // shows what the store already holds.
  useEffect(() => searchHistory.read(), []);

  // Adding a word that is already there moves it to the front: with "a, b", searching for "b"
  // gives "b, a". The storage write is queued, and `onSearch` does not wait for it.
  const search = (word: string) => {
    searchHistory.add(word);
    onSearch(word);
  };
  // One button serves two purposes: with text in the field it searches, and with an empty field it
  // closes the page. Choosing a past word skips `search`, so the order of the history stays as it
  // was.
  return (
    <ScrollView keyboardShouldPersistTaps="handled" style={styles.page}>
      <SearchBar autoFocus belowTitle={belowTitle} text={text} onChange={setText} returnKeyType="done">
        <BarAction title={text ? '搜索' : '取消'} onPress={() => (text ? search(text) : close())} />
      </SearchBar>
      {history.length > 0 && (
        <Keywords truncate title="历史搜索" words={history} onChoose={onSearch}>
          <Touch aria-label="清空历史搜索" style={styles.clear} onPress={searchHistory.clear}>
            <Image source={images.base.icon_trash} style={styles.trash} />
          </Touch>
        </Keywords>
      )}
      <Keywords
        title="热门搜索"
        words={(hot ?? []).map(({ content }) => content)}
        onChoose={(word) => {
          // Counts popular words only; typed and past words are not tracked here.
          track('search_hot');
          search(word);
        }}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  words: { paddingHorizontal: 15, paddingBottom: 15 },
  head: { justifyContent: 'space-between', height: 44 },
  title: { ...Theme.Semibold, fontSize: 16, color: colors.title },
  clear: { padding: 10, marginRight: -10 },
  trash: { width: 18, height: 18 },
});
