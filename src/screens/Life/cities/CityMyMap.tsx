/*
 * Picks a city for the caller: typed text waits in `keyword` until the button submits it to
 * `useFilter`, whose query and reload key drive `useAnswer`. The list appears once there is at
 * least one group, and a tapped city goes back through `callBack` before the screen closes.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { colors, layout } from '@/base/theme';
import { BarAction, SearchBar } from '@/components/search/SearchBar';
import { type CityRecord, getTotalCityQueryList } from '@/services/life';
import { Answered } from '@/shell/Answered';
import { useClose, useParams } from '@/shell/go';
import { useAnswer } from '@/shell/useAnswer';
import { useFilter } from '@/shell/useFilter';
import { usePresence } from '@/shell/usePresence';
import { CityListView } from './CityListView';

/** The city picker. */
export default function CityMyMap() {
  const { city, callBack } = useParams<'CityMyMap'>();
  const close = useClose();
  const { isFocused } = usePresence();
  const [keyword, setKeyword] = useState('');
  const [query, setQuery, reloadKey] = useFilter('');
  // Both the request and the fallback follow the submitted `query`, not `keyword`, so text still
  // being typed changes neither.
  const answer = useAnswer(() => getTotalCityQueryList(query), {
    key: reloadKey,
    // Only a search may find nothing.
    fallback: query ? [] : undefined,
  });

  // Also serves "取消": the label shows when the field is empty, and submitting '' removes the
  // filter.
  const startSearch = () => {
    Keyboard.dismiss();
    setQuery(keyword);
  };
  const choose = (chosen: CityRecord) => {
    // Ignores taps once the screen is no longer in focus, so that a quick second tap cannot call
    // back and close again.
    if (!isFocused()) return;
    callBack?.(chosen);
    close();
  };

  return (
    <View style={styles.page}>
      <SearchBar text={keyword} returnKeyType="done" onChange={setKeyword}>
        <BarAction title={keyword ? '搜索' : '取消'} onPress={startSearch} />
      </SearchBar>
      <Answered answer={answer}>
        {(groups) => groups.length > 0 && <CityListView groups={groups} city={city} onSelectCity={choose} />}
      </Answered>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { ...layout.fill, backgroundColor: colors.white },
});
