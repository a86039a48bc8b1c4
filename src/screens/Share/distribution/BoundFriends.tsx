import { useRef } from 'react';
import { View } from 'react-native';
import { colors, layout } from '@/base/theme';
import { AutoFlatList, type List } from '@/components/lists/PagedList';
import { NavBar } from '@/components/NavBar';
import type { DistributorRecord } from '@/services/userShare';
import { BoundFriendRow, boundFriendsPage, userKey } from './rows';

/** A screen that lists the bound friends; `suffix` follows each time of binding. */
export function BoundFriends({ title, suffix }: { title: string; suffix: string }) {
  const list = useRef<List<DistributorRecord>>(null);
  const reload = () => void list.current?.loadDataRef();
  return (
    <View style={layout.fill}>
      <NavBar title={title} />
      <AutoFlatList
        ref={list}
        style={{ backgroundColor: colors.white }}
        fetchData={boundFriendsPage}
        keyExtractor={userKey}
        renderItem={({ item }) => <BoundFriendRow friend={item} suffix={suffix} reload={reload} />}
      />
    </View>
  );
}
