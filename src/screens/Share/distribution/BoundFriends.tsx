/*
 * Renders the paged list behind the friend screens, which pass in only a title and a suffix. Rows
 * come from `boundFriendsPage`, and each gets a `reload` that refreshes the whole list.
 */
import { useRef } from 'react';
import { colors } from '@/base/theme';
import { AutoFlatList, type List } from '@/components/lists/PagedList';
import { Screen } from '@/components/Screen';
import type { DistributorRecord } from '@/services/userShare';
import { BoundFriendRow, boundFriendsPage, userKey } from './rows';

/** A screen that lists the bound friends; `suffix` follows each time of binding. */
export function BoundFriends({ title, suffix }: { title: string; suffix: string }) {
  const list = useRef<List<DistributorRecord>>(null);
  // The ref is read at the time of the call, so a reload requested after the list has unmounted
  // does nothing.
  const reload = () => void list.current?.loadDataRef();
  return (
    <Screen title={title}>
      <AutoFlatList
        ref={list}
        style={{ backgroundColor: colors.white }}
        fetchData={boundFriendsPage}
        keyExtractor={userKey}
        renderItem={({ item }) => <BoundFriendRow friend={item} suffix={suffix} reload={reload} />}
      />
    </Screen>
  );
}
