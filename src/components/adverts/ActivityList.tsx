/*
 * A paged list of activities, either all of them or those matching a search. Each page is fetched
 * by `fetchData`, converted to device time and drawn as `ActivityCell` rows that open the activity
 * when tapped. No `reload` is passed to the cells, so their countdowns change status by the clock
 * without a refetch.
 */
import { StyleSheet } from 'react-native';
import { colors } from '@/base/theme';
import { KeepFocus } from '@/components/forms/KeepFocus';
import { AutoFlatList } from '@/components/lists/PagedList';
import { getListPageToApp, getSearchListPageToApp } from '@/services/activity';
import { openContent } from '@/shell/content';
import { pageOf } from '@/shell/pageOf';
import { withLocalTimes, type TimedActivity } from './activities';
import { ActivityCell } from './ActivityCell';

interface Props {
  /** Lists only activities that match this search text. */
  name?: string;
  /** Changing it reloads the list. */
  reloadKey?: string;
}

const open = ({ id, activTypeId, styleUrl }: TimedActivity) =>
  openContent('activity', id, { activTypeId, styleUrl });

export function ActivityList({ name, reloadKey }: Props) {
  // Times are converted as soon as a page arrives, because the server's `nowTime` in it is already
  // ageing.
  const fetchData = async (page: number) => {
    // Only an undefined `name` selects the plain list; an empty string still goes to the search
    // call.
    const call = name === undefined ? getListPageToApp(10, page) : getSearchListPageToApp(10, page, name);
    return (await pageOf(call)).map(withLocalTimes);
  };
  return (
    <AutoFlatList
      fetchData={fetchData}
      reloadKey={reloadKey}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => (
        <KeepFocus>
          <ActivityCell item={item} detailBtn={open} />
        </KeepFocus>
      )}
      keyboardShouldPersistTaps="handled"
      style={styles.list}
      contentContainerStyle={styles.rows}
    />
  );
}

const styles = StyleSheet.create({ list: { backgroundColor: colors.ground }, rows: { paddingTop: 15 } });
