/*
 * Lets the user pick a city, hands it to the `callBack` given by the opener and then closes. The
 * text being typed lives in `keyword`, apart from `search`, the request last submitted, so typing
 * alone loads nothing. Submitting copies the text into `search`, whose count is the key under
 * which `useAnswer` loads.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { colors, layout, px2dp } from '@/base/theme';
import { SearchBar } from '@/components/search/SearchBar';
import { type CityRecord, getTotalCityQueryList } from '@/services/life';
import { Answered } from '@/shell/Answered';
import { useClose, useParams } from '@/shell/go';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { useAnswer } from '@/shell/useAnswer';
import { usePresence } from '@/shell/usePresence';
import { CityListView } from './cities/CityListView';

/** The city picker. */
export default function CityMyMap() {
  const { city, callBack } = useParams<'CityMyMap'>();
  const close = useClose();
  const { isFocused } = usePresence();
  const [keyword, setKeyword] = useState('');
  // Counted, so that repeating a search loads again.
  const [search, setSearch] = useState({ keyword, count: 0 });
  const answer = useAnswer(() => getTotalCityQueryList(search.keyword), { key: search.count, fallback: [] });

  // With an empty field the button reads "取消" but runs this same function, so it submits an empty
  // keyword, just like the first load.
  const startSearch = () => {
    Keyboard.dismiss();
    setSearch({ keyword, count: search.count + 1 });
  };
  const choose = (chosen: CityRecord) => {
    // A tap that arrives after the screen has lost focus is dropped; otherwise it could call back
    // and close a second time.
    if (!isFocused()) return;
    callBack?.(chosen);
    close();
  };

  return (
    <View style={styles.page}>
      <SearchBar text={keyword} returnKeyType="done" onChange={setKeyword}>
        <Touch style={styles.button} onPress={startSearch}>
          <Text style={styles.label}>{keyword ? '搜索' : '取消'}</Text>
        </Touch>
      </SearchBar>
      <Answered answer={answer}>
        {(groups) => groups.length > 0 && <CityListView param={groups} city={city} onSelectCity={choose} />}
      </Answered>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { ...layout.fill, backgroundColor: colors.white },
  button: { ...layout.centred, height: 44, paddingHorizontal: px2dp(15) },
  label: { fontSize: 15 },
});
